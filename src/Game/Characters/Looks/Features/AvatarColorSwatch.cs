namespace Quarn.Characters;

public enum AvatarColorCategory { None, Skin, Eyebrows, Nose, Freckles, Wrinkles, Blush, Hair, FacialHair }

/// <summary>A colour that looks choose from, and what it is meant for.</summary>
public sealed class AvatarColorSwatch : NamedColor
{
    [Authored] public AvatarColorCategory Category;
}
