namespace Quarn.Core;

/// <summary>Something that lies open over a place. Escape closes it first, and leaves the place only the next time.</summary>
public interface IClosesOnEscape
{
    /// <returns>Whether it was open.</returns>
    bool TryClose();
}
