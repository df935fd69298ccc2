namespace Quarn.Behaviours;

/// <summary>Lets the inside of the prop on its node grow out while that is on, and shrink away with all it holds.</summary>
public sealed class ContentMover : Component, IChecksContent
{
    const float SmallestScale = 0.01f; // Under a scale of 0, the things inside would lose their places.

    /// <summary>The inside, authored as it is when open.</summary>
    [Authored] public Node Contents = null!;

    [Authored] public float CloseOffsetX, CloseOffsetY;
    [Authored] public float CloseTime, OpenTime;
    [Authored] public float CloseScale;

    /// <summary>The containers take nothing more once the closing begins, not only when it has ended.</summary>
    [Authored] public bool ShouldDisableContainersImmediately;

    /// <summary>The opening over time; the closing is its reverse. Without a curve, both ease in.</summary>
    [Authored] public Curve? AnimCurve;

    EffectObject target = null!;
    Vector2 startPosition, startScale;
    Routine? moveRoutine;

    /// <summary>0 when closed and 1 when open; a curve may overshoot.</summary>
    [Reported] public float Openness { get; private set; } = 1f;

    public void CheckContent(Action<string> complain)
    {
        if (Contents is null || Node.Get<EffectObject>() is null)
            complain("A ContentMover needs Contents, and a prop on its node.");
    }

    protected override void Created()
    {
        target = Node.Need<EffectObject>();
        startPosition = Contents.LocalXY;
        startScale = Contents.LocalScale.XY;
    }

    protected override void TurnedOn()
    {
        target.Tappable.OnSwitched += OnSwitched;
        if (HasStarted) OnSwitched(silently: true, remotely: false);
    }

    protected override void Start() => OnSwitched(silently: true, remotely: false);

    protected override void TurnedOff() => target.Tappable.OnSwitched -= OnSwitched;

    void OnSwitched(bool silently, bool remotely)
    {
        var opens = target.Tappable.IsOn;
        moveRoutine?.Stop();
        moveRoutine = Run(MoveContents(silently ? 0f : opens ? OpenTime : CloseTime, hide: !opens));
    }

    IEnumerator<Wait> MoveContents(float seconds, bool hide)
    {
        var containers = Contents.GetAllInChildren<Container>(includeInactive: true);
        if (!hide) containers.ForEach(container => container.SetContentsActive(true));
        else if (ShouldDisableContainersImmediately) containers.ForEach(container => container.SetEnabled(false));

        // A curve always spans the whole way, so a movement that was turned round joins it part of the way along.
        var (from, to) = (AnimCurve is null ? Openness : hide ? 1f : 0f, hide ? 0f : 1f);
        for (var elapsed = Maths.InverseLerp(from, to, Openness) * seconds; elapsed < seconds;)
        {
            elapsed += Game.Time.Delta;
            Show(float.Lerp(from, to, ApplyEasing(Maths.Clamp01(elapsed / seconds), moveBackward: hide)));
            yield return Wait.NextStep;
        }

        Show(to);
        if (hide) containers.ForEach(container => container.SetContentsActive(false));
    }

    float ApplyEasing(float progress, bool moveBackward) =>
        AnimCurve is null ? Ease.CubicIn.At(progress)
        : moveBackward ? 1f - AnimCurve.Evaluate(1f - progress)
        : AnimCurve.Evaluate(progress);

    void Show(float openness)
    {
        Openness = openness;
        Contents.LocalXY = startPosition + new Vector2(CloseOffsetX, CloseOffsetY) * (1f - openness);
        Contents.LocalScale = (startScale * MathF.Max(float.Lerp(CloseScale, 1f, openness), SmallestScale)).WithZ(1f);
    }
}
