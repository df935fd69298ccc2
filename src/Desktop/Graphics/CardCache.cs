namespace Quarn.Desktop;

/// <summary>Something that has a copy on the graphics card.</summary>
abstract class CardCopy : IDisposable
{
    /// <summary>The version of the original that the card holds; null before the first upload.</summary>
    protected int? Version { get; set; }

    public bool WasUsed { get; set; }

    public abstract void Dispose();
}

/// <summary>
/// Keeps copies on the graphics card while they are drawn. Unused ones are freed by <see cref="Sweep"/>, without being told.
/// </summary>
sealed class CardCache<TOriginal, TCopy>(Func<TCopy> make) where TOriginal : class where TCopy : CardCopy
{
    readonly Dictionary<TOriginal, TCopy> copies = [];

    public TCopy CopyOf(TOriginal original)
    {
        if (!copies.TryGetValue(original, out var copy)) copies[original] = copy = make();
        copy.WasUsed = true;
        return copy;
    }

    /// <summary>Frees what was not drawn since the last sweep.</summary>
    public void Sweep()
    {
        foreach (var (original, copy) in copies)
        {
            if (!copy.WasUsed && copies.Remove(original)) copy.Dispose();
            copy.WasUsed = false;
        }
    }
}
