namespace Quarn.Substances;

/// <summary>A component on an item that wants to know when the item comes out of a present.</summary>
public interface IGift
{
    void OnUnwrapped();
}
