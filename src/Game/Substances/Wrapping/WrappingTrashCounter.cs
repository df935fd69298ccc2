namespace Quarn.Substances;

/// <summary>Marks a scrap of wrapping paper, of which a place holds only a few.</summary>
public sealed class WrappingTrashCounter : VornComponent
{
    public const int MaxSpawnCount = 5;

    [Authored] public bool Enabled;

    public static int SpawnedCount => Scraps.Count;

    static List<WrappingTrashCounter> Scraps => Game.State<List<WrappingTrashCounter>>();

    /// <summary>True half of the time while there is room for a scrap, but never for a holder on the sidewalk.</summary>
    public static bool IsSpawnAllowed(Character? holder) =>
        SpawnedCount < MaxSpawnCount && Game.Random.Value > 0.5f
        && (holder is null || !Character.IsOnShelf(holder.Node));

    public void Enable()
    {
        if (Enabled) Scraps.Add(this);
    }

    public void Disable() => Scraps.Remove(this);
}
