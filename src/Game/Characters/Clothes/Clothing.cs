namespace Quarn.Characters;

/// <summary>Makes an item something to wear. So far it keeps its state; nobody changes clothes yet.</summary>
public sealed class Clothing : VornComponent
{
    public enum ClothesTagEnum { None, Skeleton, Pregnant, CodeUnlock, GlowInTheDark, HideLegs, IceSkates }

    [Authored] public bool Enabled;
    [Authored] public ClothesTagEnum ClothesTag;
    [Authored] public bool ForBabies;
    [Authored] public MeshAnimationAsset? ShirtAnimation;
    [Authored] public MeshAnimationAsset? BackClothesAnimation;
    [Authored] public MeshAnimationAsset? LeftSleeveAnimation;
    [Authored] public MeshAnimationAsset? RightSleeveAnimation;
    [Authored] public MeshAnimationAsset? LeftPantAnimation;
    [Authored] public MeshAnimationAsset? RightPantAnimation;

    public bool IsWorn { get; set; }

    public void Start() { }

    public void UnFold() { }

    public void Fold() { }

    public bool Dress() => false;
}

public readonly record struct SerializableClothing(bool IsClothing, bool IsWorn, Clothing.ClothesTagEnum ClothesTag)
{
    public static SerializableClothing Of(Clothing clothes) => new(clothes.Enabled, clothes.IsWorn, clothes.ClothesTag);

    public static SerializableClothing Read(SaveDataReader reader) =>
        new(reader.ReadBool(), reader.ReadBool(), (Clothing.ClothesTagEnum)reader.ReadInt());

    public void Write(SaveDataWriter writer)
    {
        writer.WriteBool(IsClothing);
        writer.WriteBool(IsWorn);
        writer.WriteInt((int)ClothesTag);
    }

    public void Load(Clothing clothes)
    {
        clothes.Enabled = IsClothing;
        clothes.IsWorn = IsWorn;
        clothes.ClothesTag = ClothesTag;
    }
}
