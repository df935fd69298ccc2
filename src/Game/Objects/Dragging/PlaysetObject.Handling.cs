namespace Quarn.Objects;

// From finger down to rest: each step may be changed by items and characters. The README beside this tells them in order.
public partial class PlaysetObject
{
    /// <summary>
    /// Whether the release that is being handled is a tap. Any press that ends before the lift is one; a thing that cannot be
    /// dragged never lifts, and is tapped like a fixed prop.
    /// </summary>
    public bool IsTap(Touch release) =>
        !Drag.Enabled ? release.IsTap : HoldStart ? release.IsJab : release.Phase == TouchPhase.Ended;

    /// <inheritdoc cref="Grip.IsBackIn"/>
    public bool IsBackIn(Hand hand) => grip.IsBackIn(hand);

    /// <summary>Lets a kind of thing refuse a surface that would otherwise take it.</summary>
    public virtual bool MayRestOn(WorldSurface surface) => true;

    /// <summary>Looks for the surface below and falls onto it.</summary>
    public void BoxCastDown() => WorldCollisionDetector.SmartCollide(default);

    /// <summary>Falls out of a hand, in front of which it was sorted.</summary>
    public void LetFall()
    {
        grip.SortInFront(false);
        BoxCastDown();
    }

    /// <summary>Falls like <see cref="BoxCastDown"/>, but beside what lies there already, and into no bin or seat.</summary>
    public void FallInView() => Fall.BeginInView(FallPurpose.HandedOut);

    /// <returns>Whether the thing is now on its way to one of the hits.</returns>
    public virtual bool FindRelevantSurface(ReadOnlySpan<CollisionHit> hits, bool goingUp, FallPurpose purpose)
    {
        if (SurfaceChoice.Choose(this, hits, goingUp) is not { } chosen) return false;

        MoveToCollider(chosen.Point, chosen.Surface.SurfaceCollider, purpose);
        return true;
    }

    /// <summary>Lets the thing fall onto a surface: straight down, or as near as the surface's ends allow.</summary>
    /// <param name="point">
    /// Only its height counts: how far back on the surface the thing will stand. Any height beyond the surface means its edge.
    /// </param>
    public virtual void MoveToCollider(Vector2 point, SurfaceCollider surface, FallPurpose purpose = default) =>
        Fall.Begin(point, surface, purpose);

    public virtual Vector2 GetBedPos(Collider collider, Vector2 newPos, DirectionX bedDirection) =>
        StandingPlace(collider, newPos);

    public virtual Vector2 GetSitPos(Collider collider, Vector2 newPos, SurfaceType surfaceType) =>
        StandingPlace(collider, newPos);

    public virtual void BedReact(
        DirectionX bedDirection, bool animateFace, bool rotate, bool animateArms, bool playSoundAndParticles)
    {
    }

    public virtual void GoToBed(DirectionX bedDirection) => Motions.LerpAngle(SurfaceRotation, RotateLerpTime);

    public void OnLandedOnSurface(WorldSurface surface) => OnObjectLandedOnSurface?.Invoke(surface);

    /// <summary>
    /// Where the thing would stand on a collider, turned to its <see cref="SurfaceRotation"/>: at the point's height, or the
    /// collider's nearest.
    /// </summary>
    internal Vector2 StandingPlace(Collider collider, Vector2 point)
    {
        using var trial = new Trial(Node);
        Node.LocalAngle = collider.Node.Scale.X < 0f ? -SurfaceRotation : SurfaceRotation; // Mirrored ground mirrors the angle.
        var (front, back) = (collider.Bounds.Min.Y - HidingPlaces.MostBeyondEdge, collider.Bounds.Max.Y);
        return WorldCollisionDetector.GetClampedPosition(collider, point with { Y = Math.Clamp(point.Y, front, back) });
    }

    internal void RaiseCarried(Touch touch, bool isFirstStep) => OnCarried?.Invoke(touch, isFirstStep);

    /// <summary>Called when a drag takes the thing out of water or off ice. From then on it is carried as usual.</summary>
    internal void LiftClear() => grip.LiftClear();

    /// <summary>Turns the thing to the angle at which a finger carries it.</summary>
    protected internal virtual void TurnAsCarried() => Motions.LerpAngle(0f, RotateLerpTime);

    /// <summary>Called when the thing lands in water, but not when it is loaded there.</summary>
    protected internal virtual void OnAttachToWater(WorldSurface water) { }

    /// <summary>Called when the thing touches down.</summary>
    protected internal virtual void OnHitSurface() { }

    protected virtual void OnPick(Touch touch, bool insideTouchArea) => grip.Pick(touch);

    protected virtual void OnHold(Touch touch, bool insideTouchArea)
    {
        if (Game.Time.Now >= HoldTime) grip.Carry(touch);
    }

    protected virtual void OnMove(Touch touch, bool insideTouchArea) => grip.Carry(touch);

    protected virtual void OnRelease(Touch touch, bool insideTouchArea)
    {
        if (!HoldStart)
        {
            // A thing that is tapped on its way down stays sorted by where it will land.
            if (!Falling) grip.SortInFront(false);
            return;
        }

        grip.LetGo();
        if (!grip.PutBack(touch) && !MiddleOnRelease(touch)) LetFall();
    }

    /// <summary>Called when the finger is taken from the thing. Counts as a release unless overridden.</summary>
    protected virtual void OnForceRelease(Touch touch, bool insideTouchArea) => OnRelease(touch, insideTouchArea);

    /// <summary>
    /// Called in a release, before the fall. Return true if something took the thing, so that it does not fall.
    /// </summary>
    protected virtual bool MiddleOnRelease(Touch touch) => false;
}
