namespace Quarn.Ui;

[Flags]
public enum ScrollDirection { Horizontal = 1, Vertical = 2 }

public interface IVornScrollListener
{
    /// <param name="movement">The change of the content's UI position.</param>
    void OnScrollPerformed(Vector2 movement);
}

/// <summary>Shows a part of its one child view, which can be dragged, thrown, turned by the wheel and snapped to pages.</summary>
/// <remarks>A scroll position is how far the content's upper left has gone: right is positive x, down negative y.</remarks>
public partial class VornScrollView : VornView
{
    public enum State { Idle = 0, UserScrolling = 1, Decelerating = 2, Snapping = 3, MovingToTarget = 4, ExternallyDriven = 5 }

    [Authored] public ScrollDirection ScrollDirection = ScrollDirection.Vertical;

    /// <summary>The content has no ends, and pages have no first or last.</summary>
    [Authored] public bool IsInfiniteScrolling;

    readonly List<IVornScrollListener> listeners = [];
    VornView? contentView;
    Vector2 previousContentSize;
    Vector2 previousOwnSize;

    public State ScrollState { get; private set; }

    public bool IsIdle => ScrollState == State.Idle;

    public bool IsUserScrolling => ScrollState == State.UserScrolling;

    public bool IsDecelerating => ScrollState == State.Decelerating;

    public bool IsSnapping => ScrollState == State.Snapping;

    public bool IsExternallyDriven => ScrollState == State.ExternallyDriven;

    public bool ShouldScrollHorizontal => ScrollDirection.HasFlag(ScrollDirection.Horizontal) && Travel.X > 0f;

    public bool ShouldScrollVertical => ScrollDirection.HasFlag(ScrollDirection.Vertical) && Travel.Y > 0f;

    /// <summary>How much larger the content is than this view.</summary>
    Vector2 Travel => GetContentView().ScaledSize - Size;

    /// <summary>1 on the axes that scroll, else 0.</summary>
    Vector2 Axes => new(ShouldScrollHorizontal ? 1f : 0f, ShouldScrollVertical ? 1f : 0f);

    /// <summary>The content's UI position when its upper left lies on this view's.</summary>
    Vector2 Beginning => Travel * (GetContentView().Anchor.Normalized - Vector2.UnitY);

    Vector2 ContentPosition => GetContentView().GetUIPosition();

    public override void CheckContent(Action<string> complain)
    {
        base.CheckContent(complain);
        if (Node.Children is not [var only] || only.Get<VornView>() is null)
            complain("Scroll views should have only a content view as child");
    }

    public VornView GetContentView() => contentView ??= Node.Children[0].Need<VornView>();

    public void AddListener(IVornScrollListener? listener)
    {
        if (listener is not null) listeners.Add(listener);
    }

    public void RemoveListener(IVornScrollListener? listener) => listeners.Remove(listener!);

    public Vector2 GetScrollPosition() => (Beginning - ContentPosition) * Axes;

    public Vector2 TransformScrollToUIPosition(Vector2 scrollPosition) => (Beginning - scrollPosition) * Axes;

    /// <summary>At once, it yields beyond the ends as it does to a finger, and springs back.</summary>
    public void ScrollToPosition(Vector2 scrollPosition, bool animated)
    {
        var target = TransformScrollToUIPosition(scrollPosition);
        if (animated) MoveToTarget(target, TargetRate);
        else
        {
            if (ScrollState == State.MovingToTarget) Rest();
            MoveContent(StyleSoftClamp(target));
            if (IsIdle && !IsInPlace) ScrollState = State.Decelerating;
        }
    }

    public void ScrollToTop(bool animated) => ScrollToPosition(Vector2.Zero, animated);

    public void ResetScroll()
    {
        finger = null;
        Rest();
        CurrentPage = 0;
        MoveContent(Vector2.Zero);
    }

    /// <summary>While it is, the caller moves the content. Afterwards the content stays where it is.</summary>
    public void SetExternallyDriven(bool externallyDriven)
    {
        finger = null;
        if (externallyDriven) ScrollState = State.ExternallyDriven;
        else
        {
            Rest();
            CurrentPage = GetClosestPage(adjustForSpeed: true);
        }
    }

    public override void Update(float dt)
    {
        base.Update(dt);

        // By the step, not by game time: lists work while the game stands still.
        if (IsDecelerating || IsSnapping) UpdateDeceleration(Clock.StepSeconds);
        else if (ScrollState == State.MovingToTarget && finger is null) ApproachTarget(Clock.StepSeconds);
    }

    protected override void ChildrenLaidOut()
    {
        if (IsIdle) KeepContentInView();
    }

    void MoveContent(Vector2 position)
    {
        var movement = position - ContentPosition;
        GetContentView().SetUIPosition(position);
        for (var i = 0; movement != Vector2.Zero && i < listeners.Count; i++) listeners[i].OnScrollPerformed(movement);
    }

    /// <summary>How far the content lies beyond its ends at this UI position.</summary>
    Vector2 ContentOverflow(Vector2 position)
    {
        if (IsInfiniteScrolling) return Vector2.Zero;

        var travel = Vector2.Max(Travel, Vector2.Zero);
        var (lowest, highest) = (Beginning - travel * Vector2.UnitX, Beginning + travel * Vector2.UnitY);
        return (position - Vector2.Clamp(position, lowest, highest)) * Axes;
    }

    void KeepContentInView()
    {
        if (previousContentSize == GetContentView().Size && previousOwnSize == Size) return;

        (previousContentSize, previousOwnSize) = (GetContentView().Size, Size);
        var position = ContentPosition - ContentOverflow(ContentPosition);

        // Content that has shrunk to fit can no longer be dragged back.
        if (ScrollDirection.HasFlag(ScrollDirection.Horizontal) && !ShouldScrollHorizontal) position.X = 0f;
        if (ScrollDirection.HasFlag(ScrollDirection.Vertical) && !ShouldScrollVertical) position.Y = 0f;
        if (!IsInfiniteScrolling) MoveContent(position);
    }
}
