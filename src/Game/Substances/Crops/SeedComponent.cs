namespace Quarn.Substances;

/// <summary>Makes an item a seed or fertiliser.</summary>
public sealed class SeedComponent : VornComponent
{
    [Authored] public bool Enabled;
    [Authored] public bool IsFertilizer;

    /// <summary>Which of the town's crops grows from the seed.</summary>
    [Authored] public int CropCacheIndex;

    /// <summary>The ids of the produce that has grown from the seed.</summary>
    public IReadOnlyList<IDcomponent> ProduceHashes { get; set; } = [];
}

public readonly record struct SerializableSeed(List<IDcomponent> ProduceHashes)
{
    public static SerializableSeed Empty { get; } = new([]);

    public static SerializableSeed Of(SeedComponent seed) => new([.. seed.ProduceHashes]);

    public SerializableSeed Exchange(SaveData file) => new(file.Ids(ProduceHashes));

    public void Load(SeedComponent seed) => seed.ProduceHashes = [.. ProduceHashes];
}
