namespace Quarn.Presentation;

/// <summary>Shows a drawing in the light of its place. Colours, water and masks stay through every change of drawing.</summary>
public sealed class SvgMeshInterface : SVGMeshComponent
{
    const string IgnoreWaterTag = "IgnoreWater";

    /// <summary>Neither night nor lamps change the drawing, as for buttons, the sky and things that shine.</summary>
    [Authored] public bool IsUnlit;

    /// <summary>A wall or floor, too large for one light colour: lamps throw soft pools on it.</summary>
    [Authored] public bool IsScenery;

    [Authored] public PlaysetLitObject Lit = new();

    float? alphaOfColor;

    public void SetVisible(bool visible) => On = visible;

    /// <summary>Multiplies the colour of all shapes, except those whose user type has an alternate colour.</summary>
    public void SetColor(Color color)
    {
        Color = color;
        alphaOfColor = null;
    }

    /// <summary>Sets the alpha until the drawing next changes, which restores the colour's own alpha.</summary>
    public void SetAlpha(float alpha)
    {
        alphaOfColor ??= Color.A;
        Color = Color with { A = alpha };
    }

    /// <summary>Multiplies the shapes of one user type, in this drawing and all later ones.</summary>
    public void SetAlternateColor(Color color, UserType userType) => (Palette ??= new())[(int)userType] = color;

    public Color? GetAlternateColor(UserType userType) => Palette?[(int)userType];

    public void SetFadeToWhiteProgress(float progress) => FadeToWhite = progress;

    public void UpdateLightShader(bool useLighting) => IsUnlit = !useLighting;

    /// <summary>Cuts the drawing off below a world y, or with a tint only dims it there. Null makes it dry.</summary>
    public void SetWater(float? height, Color? tint = null)
    {
        WaterLine = Node.Tag != IgnoreWaterTag ? height : null;
        WaterTint = tint;
    }

    // A renderer turned on at the very end of a step is drawn once before AboutToBeDrawn, and must not flash bright at night.
    protected override void TurnedOn() => Lighting = IsUnlit ? Lighting.Unlit : Lighting.Global;

    protected override void DrawingChanged()
    {
        if (alphaOfColor is { } alpha) SetColor(Color with { A = alpha });
    }

    protected override void AboutToBeDrawn()
    {
        if (IsUnlit) Lighting = Lighting.Unlit;
        else if (IsScenery) Lighting = Lit.UseObjectLighting ? Lighting.PerPixel : Lighting.Far;
        else Lit.Shine(this);
    }
}
