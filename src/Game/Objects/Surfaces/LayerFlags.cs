namespace Quarn.Objects;

/// <summary>Bit n is the layer n of nodes. Casts and cameras share them.</summary>
[Flags]
public enum LayerFlags
{
    Default = 1 << 0,
    TransparentFX = 1 << 1,
    IgnoreRaycast = 1 << 2,
    Water = 1 << 4,
    UI = 1 << 5,
    Shelf = 1 << 8,
    Bed = 1 << 9,
    Stack = 1 << 10,
    Trashbin = 1 << 11,
    CashSpot = 1 << 12,
    Chair = 1 << 13,
    Normal = 1 << 14,
    CharacterFloor = 1 << 15,
    IgnoreMirror = 1 << 16,
    QA = 1 << 17,
    Locked = 1 << 18,
    Ice = 1 << 19,
}

public static class Layers
{
    /// <summary>The layers on which a vehicle with a character on it cannot be put down.</summary>
    public const LayerFlags ForbiddenWithCharacterAttached =
        LayerFlags.Shelf | LayerFlags.Bed | LayerFlags.Stack | LayerFlags.Trashbin | LayerFlags.CashSpot | LayerFlags.Chair;

    public static bool Holds(this LayerFlags mask, int layer) => ((int)mask >> layer & 1) != 0;

    /// <summary>The number of the highest layer in the mask; -1 for none.</summary>
    public static int Number(this LayerFlags flag) => flag > 0 ? int.Log2((int)flag) : -1;
}
