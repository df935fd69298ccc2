namespace Quarn.Locations;

/// <summary>A paint pot, brush or size button: its prop, when switched on, chooses what fingers paint with.</summary>
/// <remarks>Of the buttons with one purpose under one parent, only the chosen one is on, and it takes no further taps.</remarks>
public sealed class DrawSurfaceButton : Component
{
    public enum PurposeEnum { SetColor = 0, SetBrush = 1, SetSize = 2 }

    /// <summary>The surfaces that it acts on; when none are named, all of the place.</summary>
    [Authored] public DrawSurface[] Whiteboards = [];

    [Authored] public PurposeEnum Purpose;
    [Authored] public Color32 Color;
    [Authored] public int BrushIndex;
    [Authored] public int SizeIndex;

    /// <summary>The paint in the pot.</summary>
    [Authored] public SvgMeshInterface? RendererToColor;

    /// <summary>What shows the chosen colour, such as the tips of the brushes.</summary>
    [Authored] public SvgMeshInterface[] RenderersToColorWhenTurnedOn = [];

    TappableObject? Toggle => Node.Get<EffectObject>()?.Tappable;

    protected override void TurnedOn() => Toggle?.OnTurnedOn += OnTurnedOn;

    protected override void Start() => RendererToColor?.SetColor(Color);

    protected override void TurnedOff() => Toggle?.OnTurnedOn -= OnTurnedOn;

    // Also when silent: that is how the chosen tools come back after a load.
    void OnTurnedOn(bool silently, bool remotely)
    {
        if (Whiteboards.Length == 0) Whiteboards = [.. DrawSurface.AllDrawSurfaces];
        foreach (var renderer in RenderersToColorWhenTurnedOn) renderer.SetColor(Color);
        foreach (var surface in Whiteboards)
        {
            if (Purpose == PurposeEnum.SetColor) surface.PaintColor = Color;
            else if (Purpose == PurposeEnum.SetBrush) surface.CurrentBrushIndex = BrushIndex;
            else surface.CurrentSizeIndex = SizeIndex;
        }
        if (!silently) SwitchRivalsOff();
        Toggle!.MyEnabled = false;
    }

    void SwitchRivalsOff()
    {
        if (Node.Parent is not { } row) return;

        foreach (var node in row.Children)
        {
            if (node.Get<DrawSurfaceButton>() is not { Toggle.IsOn: true } rival) continue;
            if (rival == this || rival.Purpose != Purpose) continue;

            rival.Toggle.MyEnabled = true;
            rival.Toggle.TurnOff(silently: true);
        }
    }
}
