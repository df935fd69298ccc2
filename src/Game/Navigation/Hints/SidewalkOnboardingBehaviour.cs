namespace Quarn.Navigation;

/// <summary>With the hints on, hides the shelf's button on the first visit to a place, and pops it up on the second.</summary>
public sealed class SidewalkOnboardingBehaviour : Component
{
    /// <summary>Is flattened to hide the button.</summary>
    [Authored] public Node? SidewalkButtonAnchor;

    [Authored] public Template? AppearPoof;

    const int VisitOfReveal = 2;
    const float ShowDelay = 2f;
    const float ShowDuration = 0.25f;
    const float PunchDuration = 0.2f;

    [Reported] public bool IsHidden => SidewalkButtonAnchor?.LocalScaleY == 0f;

    protected override void Start()
    {
        var visit = LocalAppMetrics.LocationLoadCount;
        if (!Onboarding.ShouldPlayFTUE || visit > VisitOfReveal || SidewalkButtonAnchor is not { } anchor) return;

        anchor.LocalScaleY = 0f;
        if (visit == VisitOfReveal) Run(Reveal(anchor));
    }

    IEnumerator<Wait> Reveal(Node anchor)
    {
        yield return Wait.Seconds(ShowDelay);

        AppearPoof?.Instantiate(anchor.Parent).Position = anchor.Position - Vector3.UnitZ;
        AudioManager.Play(ResourcePackageGeneral.Instance?.Sfx_HairChange);
        yield return anchor.TweenScale(Vector3.One, ShowDuration).With(Ease.BackOut);

        anchor.PunchScale(1.05f, PunchDuration, vibrato: 3, elasticity: 1f);
    }
}
