namespace Quarn.Characters;

public enum AvatarColorCategory { None, Skin, Eyebrows, Nose, Freckles, Wrinkles, Blush, Hair, FacialHair }

/// <summary>A range of shades for one part of a look. A look that names the swatch gets the middle shade.</summary>
public sealed class AvatarColorSwatch : NamedColor, IChecksContent
{
    [Authored] public AvatarColorCategory Category;
    [Authored] public Color ColorA = Color.White, ColorB = Color.White;

    /// <summary>It follows from the name. A renamed swatch writes its old id here, for the sake of saved looks.</summary>
    [Authored]
    public int ID
    {
        get => field != 0 ? field : field = (int)Crc32.Of(Name);
        set;
    }

    public override Color Color => ShadeAt(0.5f);

    public Color ShadeAt(float lerpAmount) => Color.Lerp(ColorA, ColorB, Maths.Clamp01(lerpAmount));

    public void CheckContent(Action<string> complain)
    {
        if (AvatarColorSwatchHub.GetSharedInstance().FindByID(ID) is { } first && first != this)
            complain($"Two assets with the same ID {ID}: {Name} and {first.Name}");
    }
}
