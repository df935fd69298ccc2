namespace Quarn.Desktop;

/// <summary>Something that has a copy on the graphics card.</summary>
abstract class CardCopy : IDisposable
{
    /// <summary>The version of the original that the card holds; null before the first upload.</summary>
    protected int? Version { get; set; }

    /// <summary>The number of the last picture that showed it.</summary>
    public int LastPicture { get; set; }

    public abstract void Dispose();
}

/// <summary>
/// Keeps copies on the graphics card while they are drawn. Unused ones are freed by <see cref="Sweep"/>, without being told.
/// </summary>
sealed class CardCache<TOriginal, TCopy>(Func<TCopy> make) where TOriginal : class where TCopy : CardCopy
{
    readonly Dictionary<TOriginal, TCopy> copies = [];

    public TCopy CopyOf(TOriginal original, int picture)
    {
        if (!copies.TryGetValue(original, out var copy)) copies[original] = copy = make();
        copy.LastPicture = picture;
        return copy;
    }

    /// <summary>Frees what was last drawn before this picture.</summary>
    public void Sweep(int picture)
    {
        foreach (var (original, copy) in copies)
            if (copy.LastPicture < picture && copies.Remove(original)) copy.Dispose();
    }
}
