/*
 * Mirrors a colour selection on a slider and turns its movement into a change of the draft.
 * SliderMoved leaves the stored selection alone; only Show replaces it.
 */
namespace Quarn.Creator;

/// <summary>The slider that picks a shade between the two colours of the chosen swatch.</summary>
public sealed class AvatarColorSliderController : Component, IVornSliderListener
{
    [Authored] public VornSlider Slider = null!;
    [Authored] public GradientTrack Track = null!;
    [Authored] public List<Renderer> Knob = [];

    AvatarColorSelection shown;

    public float Height => Slider.Size.Y + Slider.GetUIPosition().Y;

    public void Show(AvatarColorSelection selection)
    {
        var swatch = selection.ColorSwatch;
        if (swatch != shown.ColorSwatch) Track.SetGradient(swatch.ColorA, swatch.ColorB);
        // Stored before the slider is set, so that a move reported for that value equals the
        // stored amount and is ignored, not applied again.
        shown = selection;
        Slider.Value = selection.LerpAmount;
        SetKnobColor(selection.GetColor());
    }

    public void SliderMoved(VornSlider slider)
    {
        var creator = AvatarInterfaceManager.Instance;
        if (slider.Value == shown.LerpAmount || creator.State != InterfaceState.Customization) return;

        // Starts from an empty set, so that the change carries this colour alone.
        var change = default(AvatarFeatureSet);
        change.SelectColor(shown with { LerpAmount = slider.Value });
        creator.Draft.ApplyFeatureSet(change);
    }

    protected override void Created() => Slider.AddListener(this);

    void SetKnobColor(Color color)
    {
        foreach (var part in Knob) part.Color = color;
    }
}
