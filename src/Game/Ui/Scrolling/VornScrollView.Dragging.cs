namespace Quarn.Ui;

// One finger, or the wheel, moves the content.
public partial class VornScrollView : IVornResponder
{
    const float RubberBandYield = 0.55f;
    const float VelocitySmoothing = 0.5f;
    const float WheelRate = 14f;

    [Authored] public bool WantsTouches = true;

    /// <summary>How far one notch of the wheel scrolls. A paged view turns one page.</summary>
    [Authored] public float WheelStep = 1.2f;

    int? finger;
    VornPositionData drag; // In this view's own space.
    Vector2 grabbedAt;
    float notchesToPage;

    /// <summary>The smoothed velocity of the finger in the last drag.</summary>
    public Vector2 UserScrollVelocity { get; private set; }

    public TouchType GetRespondsToTouchTypesMask() =>
        (ShouldScrollHorizontal ? TouchType.HorizontalPan : 0) | (ShouldScrollVertical ? TouchType.VerticalPan : 0);

    public bool WantsTouch(Vector2 touchPosition) => WantsTouches && !IsUserScrolling;

    public bool ShouldDelayTouchesInSubviews() => Axes != Vector2.Zero;

    public void TouchBegan(VornInternalTouch touch)
    {
        if (!WantsTouches || IsExternallyDriven || IsUserScrolling) return;

        ScrollState = State.UserScrolling;
        finger = touch.TouchID;
        UserScrollVelocity = Vector2.Zero;
        drag = VornPositionData.StartingAt(LocalPointOf(touch.Position));

        // A button in the list gives way only to a swipe, and on a computer that stalls, all of that may come in this step.
        grabbedAt = LocalPointOf(touch.ScreenPositionData.PreviousPosition) - WithoutSoftClamp(ContentPosition);
        FollowFinger();
    }

    public void TouchUpdated(VornInternalTouch touch)
    {
        if (finger != touch.TouchID) return;

        drag = drag.MovedTo(LocalPointOf(touch.Position));
        FollowFinger();
        UserScrollVelocity = Vector2.Lerp(UserScrollVelocity, drag.Translation / Clock.StepSeconds * Axes, VelocitySmoothing);
        ScrollVelocity = UserScrollVelocity;
    }

    public void TouchEnded(VornInternalTouch touch)
    {
        if (finger != touch.TouchID) return;

        finger = null;
        if (!IsUserScrolling) return;

        ScrollState = ShouldSnap ? State.Snapping : State.Decelerating;
        if (IsSnapping) CurrentPage = GetClosestPage(adjustForSpeed: true);
    }

    public void TouchCancelled(VornInternalTouch touch)
    {
        if (finger == touch.TouchID) ScrollVelocity = Vector2.Zero;
        TouchEnded(touch);
    }

    /// <summary>False when it cannot go that way. A row follows the ordinary wheel too, for most mice have no other.</summary>
    /// <param name="notches">As <see cref="Input.Wheel"/>.</param>
    internal bool TryTurnWheel(Vector2 notches)
    {
        if (!ShouldScrollVertical) notches = new(notches.X - notches.Y, 0f);
        notches *= Axes;
        if (notches == Vector2.Zero || !WantsTouches || IsUserScrolling || IsExternallyDriven) return false;

        var isUnderWay = ScrollState == State.MovingToTarget;
        if (IsPaged) TurnPages(Vector2.Dot(notches, PageDirection), isUnderWay || IsSnapping);
        else
        {
            var target = (isUnderWay ? targetUIPosition : ContentPosition) - notches * WheelStep;
            MoveToTarget(target - ContentOverflow(target), WheelRate);
        }
        return true;
    }

    void FollowFinger() => MoveContent(StyleSoftClamp(drag.CurrentPosition - grabbedAt));

    // A touch pad sends small parts of a notch.
    void TurnPages(float notches, bool isUnderWay)
    {
        notchesToPage += notches;
        var pages = (int)notchesToPage;
        notchesToPage -= pages;
        if (pages != 0) ScrollToPage((isUnderWay ? CurrentPage : GetClosestPage(adjustForSpeed: false)) + pages, animated: true);
    }

    Vector2 LocalPointOf(Vector2 screenPosition) => Node.PointToLocal(TransformTouchPosition(screenPosition));

    /// <summary>The rubber band: beyond an end the content follows less and less, and never by its whole length.</summary>
    Vector2 StyleSoftClamp(Vector2 position)
    {
        var overflow = ContentOverflow(position);
        var length = Vector2.Max(GetContentView().ScaledSize, new(1e-3f));
        var stretched = overflow * RubberBandYield / (Vector2.Abs(overflow) * RubberBandYield / length + Vector2.One);
        return Vector2.Lerp(ContentPosition, position - overflow + stretched, Axes);
    }

    /// <summary>Where a finger would have had to pull it, so that content which is caught springing back does not jump.</summary>
    Vector2 WithoutSoftClamp(Vector2 position)
    {
        var stretched = ContentOverflow(position);
        var length = Vector2.Max(GetContentView().ScaledSize, new(1e-3f));
        var slack = Vector2.Max(Vector2.One - Vector2.Abs(stretched) / length, new(0.01f));
        return position - stretched + stretched / (RubberBandYield * slack);
    }
}
