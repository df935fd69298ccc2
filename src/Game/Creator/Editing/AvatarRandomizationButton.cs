namespace Quarn.Creator;

/// <summary>The dice. Its window shows the character that the next tap gives.</summary>
public sealed class AvatarRandomizationButton : VornButton
{
    const float PopSeconds = 0.3f;

    [Authored] public AvatarPicture Window = null!;
    [Authored] public Node Dice = null!;
    [Authored] public AnimateShowHide ShowHide = null!;

    public AvatarFeatureSet FeatureSet { get; private set; }

    static AvatarDraft Draft => AvatarInterfaceManager.Instance.Draft;

    public void SetShown(bool isShown) => ShowHide.ShouldBeVisible = WantsTouches = isShown;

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
        ReRollFeatureSet();
        Dice.LocalAngle = 170f;
        Dice.TweenAngle(0f, PopSeconds).With(Ease.BackOut);
        AudioManager.Play(AvatarInterfaceManager.Instance.Sounds.SFX_ButtonRandom);
    }
}
