namespace Quarn.Characters;

public enum AvatarColorCategory { None, Skin, Eyebrows, Nose, Freckles, Wrinkles, Blush, Hair, FacialHair }

/// <summary>A colour that a look can choose, and the category that it is meant for.</summary>
public sealed class AvatarColorSwatch : NamedColor
{
    [Authored] public AvatarColorCategory Category;
}
