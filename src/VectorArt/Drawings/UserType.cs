namespace Quarn.VectorArt;

/// <summary>What a shape is, so that the game can tint or light it by itself. Authored as <c>data-type</c>.</summary>
public enum UserType : byte
{
    Default,
    Skin,
    Hair,
    Freckle,
    Tattoo,
    Scar,
    Blush,
    Wrinkle,
    Nose,
    Background,
    GlowNightOnly,
    Glow,
    NightOnly,

    /// <summary>With <see cref="Accent"/>, the two colours of scenery that an author may choose.</summary>
    Paint,
    Accent,
}
