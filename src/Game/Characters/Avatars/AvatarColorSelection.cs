namespace Quarn.Characters;

/// <summary>A swatch, and the shade that was picked on it.</summary>
public readonly record struct AvatarColorSelection(AvatarColorSwatch ColorSwatch, float LerpAmount)
{
    public Color GetColor() => ColorSwatch.ShadeAt(LerpAmount);
}
