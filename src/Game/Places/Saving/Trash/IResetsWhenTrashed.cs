namespace Quarn.Places;

/// <summary>On a template's root: hears that a thing made from it was thrown away, also in a closed place.</summary>
public interface IResetsWhenTrashed
{
    /// <summary>Called on the template's own sleeping component, since the thing may have no node.</summary>
    void Reset();
}
