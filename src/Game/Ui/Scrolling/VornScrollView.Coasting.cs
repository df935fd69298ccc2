namespace Quarn.Ui;

// What the content does by itself: it coasts, springs back, or glides to a target.
public partial class VornScrollView
{
    const float TargetRate = 5f;
    const float NearlyNothingSquared = 1e-5f;

    /// <summary>The share of its speed that coasting content still has after a second.</summary>
    [Authored] public float Deceleration = 0.05f;

    /// <summary>The smooth time of the spring that pulls it back to an end or onto a page, in seconds.</summary>
    [Authored] public float Elasticity = 0.18f;

    Vector2 targetUIPosition;
    float targetRate;

    /// <summary>Of the content's UI position, in units a second.</summary>
    public Vector2 ScrollVelocity { get; set; }

    Vector2 Overflow => ShouldSnap ? PageOverflow() : ContentOverflow(ContentPosition);

    bool IsInPlace => Overflow.LengthSquared() <= NearlyNothingSquared;

    void Rest()
    {
        ScrollState = State.Idle;
        ScrollVelocity = UserScrollVelocity = Vector2.Zero;
    }

    void UpdateDeceleration(float dt)
    {
        if (IsPagedWithInertia && ShouldSnap)
        {
            CurrentPage = GetClosestPage(adjustForSpeed: true);
            ScrollState = State.Snapping;
        }

        var position = ContentPosition;
        var velocity = ScrollVelocity * Axes;
        var overflow = Overflow;
        Advance(ref position.X, ref velocity.X, overflow.X, dt);
        Advance(ref position.Y, ref velocity.Y, overflow.Y, dt);
        ScrollVelocity = velocity;
        MoveContent(position);

        // The speed also passes through zero where thrown content turns round, beyond its end.
        if (!(IsDecelerating || IsSnapping) || velocity.LengthSquared() > NearlyNothingSquared || !IsInPlace) return;

        MoveContent(ContentPosition - Overflow);
        Rest();
    }

    void Advance(ref float position, ref float speed, float overflow, float dt)
    {
        if (Maths.Nearly(position, position - overflow))
        {
            speed *= MathF.Pow(Deceleration, dt);
            position += speed * dt;
        }
        else position = Maths.SmoothDamp(position, position - overflow, ref speed, Elasticity, dt);
    }

    void MoveToTarget(Vector2 target, float rate)
    {
        ScrollState = State.MovingToTarget;
        targetUIPosition = target;
        targetRate = rate;
    }

    void ApproachTarget(float dt)
    {
        var way = (targetUIPosition - ContentPosition) * Axes;
        ScrollVelocity = way * targetRate;
        if (way.LengthSquared() > NearlyNothingSquared) MoveContent(ContentPosition + ScrollVelocity * dt);
        else
        {
            Rest();
            MoveContent(Vector2.Lerp(ContentPosition, targetUIPosition, Axes));
        }
    }
}
