/*
 * Keeps one random look ready in FeatureSet: Start draws the first, and a tap applies the look on
 * show to the shared draft, then draws its successor.
 */
namespace Quarn.Creator;

/// <summary>The dice, in a drawer behind the palette. Its window shows the character that the next tap gives.</summary>
public sealed class AvatarRandomizationButton : VornButton
{
    const float RollSeconds = 0.3f, SlideSeconds = 0.5f;
    const float ShownX = -2.33f, HiddenX = 1f;

    [Authored] public AvatarPicture Window = null!;
    [Authored] public Node Dice = null!;

    public AvatarFeatureSet FeatureSet { get; private set; }

    static AvatarDraft Draft => AvatarInterfaceManager.Instance.Draft;

    public void SetShown(bool isShown)
    {
        // Touches stop at once when hiding, not after the slide.
        WantsTouches = isShown;
        this.DOMoveX(isShown ? ShownX : HiddenX, SlideSeconds);
    }

    public void ReRollFeatureSet()
    {
        FeatureSet = Draft.Randomizer.RandomizeFeatureSet(AvatarRandomization.RandomAge());
        Window.ShowFigure(FeatureSet.CharacterFeatureSet);
    }

    protected override void Start()
    {
        base.Start();
        Window.UpdateStencilProperties(CreatorStencils.Dice);
        ReRollFeatureSet();
        Tapped += Roll;
    }

    void Roll()
    {
        AvatarInterfaceManager.Instance.Mannequin.Smile();
        Draft.ApplyRandomizedFeatureSet(FeatureSet);
        // Only after the old look is applied, since this replaces FeatureSet; in the other order
        // the tap would give a look that the window had not shown.
        ReRollFeatureSet();
        Dice.LocalAngle = 170f;
        Dice.TweenAngle(0f, RollSeconds).With(Ease.BackOut);
        AudioManager.Play(AvatarInterfaceManager.Instance.Sounds.SFX_ButtonRandom);
    }
}
