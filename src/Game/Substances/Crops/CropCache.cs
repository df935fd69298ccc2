namespace Quarn.Substances;

/// <summary>One kind of plant: how it grows, and what hangs on it in the end.</summary>
public sealed class Crop : IChecksContent
{
    public readonly record struct SerializedTransform(
        [property: Authored] Vector2 LocalPosition, [property: Authored] float LocalRotation);

    [Authored] public MeshAnimationAsset? Animation;

    /// <summary>The frames that one watering plays.</summary>
    [Authored] public int FramesPerStep = 6;

    [Authored] public Template? ProduceTemplateReference;
    [Authored] public SerializedTransform[] ProduceTransforms = [];

    /// <summary>The produce is seen only when it is pulled out: potatoes.</summary>
    [Authored] public bool InvisibleProduce;

    public int LastStage => Animation!.Frames.Count / FramesPerStep - 1;

    public int FrameOf(int stage) => (stage + 1) * FramesPerStep - 1;

    public void CheckContent(Action<string> complain)
    {
        if (Animation is null || FramesPerStep <= 0 || Animation.Frames.Count % FramesPerStep != 0)
            complain("A crop's Animation needs a whole number of steps of FramesPerStep frames.");
        if (ProduceTemplateReference?.Root.Get<Item>() is null || ProduceTransforms.Length == 0)
            complain("A crop needs an item as its produce, and at least one place for it.");
    }
}

/// <summary>The crops of the whole town, since seeds and pots travel. Saves hold their indices: new ones go at the end.</summary>
public sealed class CropCache : Asset
{
    [Authored] public Crop[] AllCrops = [];

    public static CropCache Instance => Game.Content.Settings<CropCache>("Data/Crops");

    /// <summary>Null for an index that names no crop.</summary>
    public static Crop? Find(int index) => Instance.AllCrops.ElementAtOrDefault(index);
}
