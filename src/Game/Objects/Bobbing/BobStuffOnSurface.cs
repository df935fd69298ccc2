namespace Quarn.Objects;

/// <summary>Bobs what lies on the surface beside it, as a trampoline or a fish tank does. Heavy things may sink.</summary>
public class BobStuffOnSurface : Component, ILateUpdate
{
    public enum ClampModeEnum { ClampWithinCollider, ClampToTop }

    const float SinkPerStep = 0.02f;
    const float DipSpeed = 7f; // Shares a second of the way down to the draught.
    const float SecondsOfStart = 1f; // What is there from the start bobs out of step.

    [Authored] public bool BobX;
    [Authored] public bool BobY = true;
    [Authored] public float BobHeight = 1f;

    /// <summary>Radians a second.</summary>
    [Authored] public float BobSpeed = 1f;

    /// <summary>Whether the whole wave stays inside the collider, or things bob around its top.</summary>
    [Authored] public ClampModeEnum ClampMode;

    /// <summary>People and pets show <see cref="FacialExpression"/> while they bob, and do not blink.</summary>
    [Authored] public bool ForceFacialExpression;

    [Authored] public FaceExpressionEnum FacialExpression;

    /// <summary>What floats lies as deep below the collider's top as it would in a pool, and does not stand on it.</summary>
    [Authored] public bool HasDraught;

    [Authored] public bool IsSinkingEnabled;
    [Authored] public float SinkSpeed = 1f;

    readonly List<Bobber> bobbers = [];
    readonly HeldFaces faces = new();
    DepthSort sorter = null!;
    Collider? collider;
    float turnedOnAt;
    bool isPaused;

    public void SetIsPaused(bool paused) => isPaused = paused;

    public void ChangeFacialExpressionSettings(bool forceExpression, FaceExpressionEnum expression)
    {
        ForceFacialExpression = forceExpression;
        FacialExpression = expression;
        foreach (var bobber in bobbers)
        {
            faces.Release(bobber.Thing);
            if (bobber is { Origin: not null, Sinks: false }) HoldFaces(bobber.Thing);
        }
    }

    /// <summary>The local place around which a thing bobs or to which it sinks, and its angle.</summary>
    public (Vector2 Place, float Angle)? RestingPlaceOf(PlaysetObject thing) =>
        bobbers.Find(bobber => bobber.Thing == thing)?.Origin is { } origin ? (origin, thing.Node.LocalAngle) : null;

    public virtual void LateUpdate(float dt)
    {
        if (isPaused) return;

        bobbers.RemoveAll(static bobber => !bobber.Thing.Exists());
        foreach (var bobber in bobbers)
        {
            var thing = bobber.Thing;
            var node = thing.Node;
            if (node.Parent != Node || thing.Falling || thing.IsBeingTouched) continue;

            var origin = bobber.Origin ??= SetUp(bobber);
            if (bobber.Sinks)
            {
                node.LocalY = MathF.Max(node.LocalY - SinkPerStep * SinkSpeed, origin.Y);
                continue;
            }

            bobber.Phase += BobSpeed * dt;
            bobber.Lift = Maths.Lerp(bobber.Lift, 0f, DipSpeed * dt);
            var offset = MathF.Sin(bobber.Phase) * BobHeight;
            node.LocalXY = new(BobX ? origin.X - offset : node.LocalX, BobY ? origin.Y + bobber.Lift - offset : node.LocalY);
        }
    }

    protected override void TurnedOn()
    {
        turnedOnAt = Game.Time.Now;
        collider = Node.Get<Collider>();
        sorter = Node.Need<ComponentContainer>().DepthSorting;
        sorter.OnAttachPost += OnAttachToSurface;
        sorter.OnDetachPost += OnDetachFromSurface;
        sorter.OnAttachedToChildPost += OnAttachToChildOfSurface;
        sorter.OnDetachedFromChildPre += faces.Release;
    }

    protected override void TurnedOff()
    {
        sorter.OnAttachPost -= OnAttachToSurface;
        sorter.OnDetachPost -= OnDetachFromSurface;
        sorter.OnAttachedToChildPost -= OnAttachToChildOfSurface;
        sorter.OnDetachedFromChildPre -= faces.Release;
    }

    void OnAttachToSurface(ComponentContainer attached)
    {
        if (attached is PlaysetObject thing) bobbers.Add(new(thing, sinks: IsSinkingEnabled && !thing.ShouldIFloat()));
    }

    void OnDetachFromSurface(ComponentContainer thing)
    {
        bobbers.RemoveAll(bobber => bobber.Thing == thing);
        faces.Release(thing);
    }

    void OnAttachToChildOfSurface(ComponentContainer thing)
    {
        if (bobbers.Exists(bobber => !bobber.Sinks && thing.Node.IsWithin(bobber.Thing.Node))) HoldFaces(thing);
    }

    void HoldFaces(ComponentContainer thing)
    {
        if (ForceFacialExpression) faces.Hold(thing, FacialExpression);
    }

    Vector2 SetUp(Bobber bobber)
    {
        var thing = bobber.Thing;
        if (!bobber.Sinks) HoldFaces(thing);
        if (Game.Time.Now - turnedOnAt < SecondsOfStart) bobber.Phase = Game.Random.Range(0f, MathF.Tau);

        var height = RestingHeight(thing, bobber.Sinks);
        if (HasDraught) bobber.Lift = thing.Node.LocalY - height;
        return thing.Node.LocalXY with { Y = height };
    }

    float RestingHeight(PlaysetObject thing, bool sinks)
    {
        var y = thing.Node.LocalY;
        if (collider is null) return y;

        var aboveFoot = thing.Node.Y - thing.UprightFootprint.Min.Y;
        if (sinks) return MathF.Min(y, LocalHeight(collider.EdgeAt(thing.Node.X, Vertical.Up) + aboveFoot));
        if (BobHeight <= 0f) return y;
        if (ClampMode == ClampModeEnum.ClampToTop) return LocalHeight(collider.Bounds.Max.Y + aboveFoot);

        // In water that is too shallow for the whole wave, the thing keeps below the top.
        var (bottom, top) = (LocalHeight(collider.Bounds.Min.Y), LocalHeight(collider.Bounds.Max.Y));
        return MathF.Min(MathF.Max(y, bottom + BobHeight), top - MathF.Max(BobHeight, HasDraught ? DraughtOf(thing) : 0f));
    }

    static float DraughtOf(PlaysetObject thing) => thing.UprightFootprint.Height * thing.Water.WaterFloatHeight;

    float LocalHeight(float worldY) => Node.PointToLocal(new Vector2(Node.X, worldY)).Y;

    sealed class Bobber(PlaysetObject thing, bool sinks)
    {
        public PlaysetObject Thing => thing;

        public bool Sinks => sinks;

        /// <summary>Null until the thing has landed.</summary>
        public Vector2? Origin { get; set; }

        public float Phase { get; set; }

        /// <summary>How far the thing still is above its origin, after it has landed on the top.</summary>
        public float Lift { get; set; }
    }
}
