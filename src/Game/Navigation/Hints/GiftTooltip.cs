namespace Quarn.Navigation;

/// <summary>A bubble that pops up on the post office's roof, and goes when the roof is scrolled away.</summary>
public sealed class GiftTooltip : Component, ILateUpdate
{
    [Authored] public Node Bubble = null!;

    /// <summary>The bubble's touch area, which grows to the right with its words.</summary>
    [Authored] public CollisionArea Words = null!;

    const float LargestSize = 1.45f;
    const float MarginOfView = 0.3f;
    const float SmallestScale = 0.004f;
    const float SecondsToShow = 0.35f;
    const float SecondsToHide = 0.2f;
    const float Overshoot = 1.2f;
    const float FarthestDrift = 4f;

    Node? anchor;
    Vector2 shownAt;

    public bool IsShown { get; private set; }

    // After the anchor has been bent.
    protected override int UpdateOrder => StepOrders.UiLayout;

    public void Show(Node at)
    {
        anchor = at;
        shownAt = at.Position2D;
        Node.Position2D = shownAt;
        IsShown = true;
        Bubble.StopTweens();
        if (!Bubble.Active) Bubble.LocalScaleXY = new(SmallestScale);
        Bubble.Active = true;
        Bubble.Tween("width", () => Bubble.LocalScaleX, x => Bubble.LocalScaleX = x, 1f, SecondsToShow)
            .With(Ease.BackOut, Overshoot);
        Bubble.Tween("height", () => Bubble.LocalScaleY, y => Bubble.LocalScaleY = y, 1f, SecondsToShow)
            .With(Ease.BackOut, Overshoot).After(0.1f);
        Bubble.PunchAngle(-3f, 0.6f, vibrato: 5, elasticity: 1f);
    }

    public void Hide()
    {
        if (!IsShown) return;

        IsShown = false;
        Bubble.StopTweens();
        Bubble.TweenScale(Vector3.UnitZ, SecondsToHide).With(Ease.BackIn).Then(() => Bubble.Active = false);
    }

    protected override void Created() => Bubble.Active = false;

    public void LateUpdate(float dt)
    {
        if (!Bubble.Active) return;

        if (anchor.Exists()) Node.Position2D = anchor.Position2D;
        FitIntoView();
        if (!anchor.Exists() || !anchor.ActiveInTree || Vector2.Distance(anchor.Position2D, shownAt) > FarthestDrift) Hide();
    }

    // A narrow window has less room beside the post office than the words take in some languages.
    void FitIntoView()
    {
        var room = Game.MainCamera!.WorldRect.Max.X - MarginOfView - Node.X;
        Node.LocalScaleXY = new(Math.Clamp(room / Words.BoxTestRect.Max.X, SmallestScale, LargestSize));
    }
}
