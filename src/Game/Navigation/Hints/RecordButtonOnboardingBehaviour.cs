namespace Quarn.Navigation;

/// <summary>With the hints on, hides the record button on the first visits to places, and brings it in on the third.</summary>
public sealed class RecordButtonOnboardingBehaviour : Component
{
    [Authored] public VornButton RecordButton = null!;

    const int VisitOfReveal = 3;
    const float ShowDelay = 2f;

    protected override void Start()
    {
        var visit = LocalAppMetrics.LocationLoadCount;
        if (!Onboarding.ShouldPlayFTUE || visit > VisitOfReveal) return;

        RecordButton.Node.Active = false;
        if (visit == VisitOfReveal) this.CallAfter(ShowDelay, () => ButtonReveal.Play(RecordButton));
    }
}
