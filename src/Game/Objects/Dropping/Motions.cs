using static Quarn.Attachment.TemporaryFlyingObject;

namespace Quarn.Objects;

/// <summary>
/// The timed motions that a thing offers to the rest of the game. Each is a counted routine of the thing, so a new
/// lift stops it and a change of scene waits for it. Behind the loading screen they take no time.
/// </summary>
public sealed class Motions(PlaysetObject thing)
{
    const float UsualThrow = 1.65f; // A throw longer than this takes proportionally more time.
    const int ArcPieces = 8;
    const float SameSpot = 0.01f;

    /// <summary>Called when the motion ends by itself, and then forgotten.</summary>
    public Action<PlaysetObject>? PostBounce, PostMoveAccelerated, PostMoveToPivotAndRotate, PostLerpAngle;

    /// <summary>
    /// Called when a throw ends by itself. Unlike the others it is not forgotten: listeners unsubscribe themselves.
    /// </summary>
    public Action<PlaysetObject>? PostArc;

    Node Node => thing.Node;

    /// <summary>How long a throw along this curve takes, if a short one takes <paramref name="flyTime"/>.</summary>
    public static float SecondsOfThrow(Vector2 start, Vector2 control, Vector2 goal, float flyTime) =>
        flyTime * MathF.Max(1f, ApproxBezierLength(start, control, goal, ArcPieces) / UsualThrow);

    /// <summary>A hop on the spot, half as high as <paramref name="heightOffset"/>.</summary>
    public Routine Bounce(ComponentContainer? thingToBounceOn, float flyTime, float heightOffset) =>
        thing.StartCountedRoutine(Hop(thingToBounceOn, flyTime, heightOffset));

    /// <summary>A throw between two points of the parent's space.</summary>
    /// <param name="instantSortAtLerptime">The share of the way after which the thing leaves the start's z for its own.</param>
    public Routine ArcToGoal(ComponentContainer? thingArcingTo, Vector3 startPos, Vector2 point, float flyTime,
        float heightOffset, bool bounce, bool playSound, float instantSortAtLerptime) =>
        thing.StartCountedRoutine(
            Throw(thingArcingTo, startPos, point, flyTime, heightOffset, bounce, playSound, instantSortAtLerptime));

    /// <summary>Turns the shorter way round.</summary>
    /// <param name="rotateScaleTransform">Turns only what is seen of the thing.</param>
    public Routine LerpAngle(float angle, float lerpTime, bool useWorldSpace = false, bool rotateScaleTransform = false) =>
        thing.StartCountedRoutine(Turn(Allowed(angle), lerpTime, useWorldSpace, rotateScaleTransform));

    /// <summary>Turns to a world angle, and moves the thing so that its pivot point ends at the parent's origin.</summary>
    /// <param name="swing">How far the parent is turned from its rest; the angle is reached when it is back.</param>
    public Routine MoveToPivotAndRotate(
        float targetRotation, Vector2 pivot, float swing = 0f, SoundClip? onReachedAudio = null) =>
        thing.StartCountedRoutine(TurnAround(Allowed(targetRotation) + swing, pivot, onReachedAudio));

    /// <summary>Whether <see cref="MoveToPivotAndRotate"/> has nothing to do, or is about to end just so.</summary>
    public bool IsAtPivot(float targetRotation, Vector2 pivot, float swing)
    {
        var angle = InParent(Allowed(targetRotation) + swing);
        var (place, localAngle) = thing.Destination ?? (Node.LocalXY, Node.LocalAngle);
        return Maths.NearlySameAngle(localAngle, angle) && Vector2.Distance(place, PlaceOnPivot(pivot, angle)) < SameSpot;
    }

    internal void GlideToFinger(float seconds) => thing.StartCountedRoutine(Glide(seconds));

    internal void ForgetCallbacks() =>
        PostBounce = PostMoveAccelerated = PostMoveToPivotAndRotate = PostLerpAngle = PostArc = null;

    internal void CallOnce(ref Action<PlaysetObject>? callback)
    {
        var call = callback;
        callback = null;
        call?.Invoke(thing);
    }

    static IEnumerable<float> Progress(float seconds) => RoutineUtils.ZeroToOne(LoadingManager.ScreenIsFading ? 0f : seconds);

    float Allowed(float angle) => thing.RotationLocked ? thing.RotationLockedValue : angle;

    float InParent(float worldAngle) => worldAngle - (Node.Parent?.Angle ?? 0f);

    Vector2 Raised(Vector2 local, float height) => local + (Node.Parent?.VectorToLocal(new(0f, height)) ?? new(0f, height));

    /// <summary>The local place at which the thing, turned so, has its pivot on the parent's origin.</summary>
    Vector2 PlaceOnPivot(Vector2 pivot, float angle)
    {
        using var trial = new Trial(Node);
        Node.LocalAngle = angle;
        var grip = Node.PointToWorld(pivot * new Vector2(thing.ScaleComponent.Mirrored ? -1f : 1f, 1f));
        return Node.LocalXY - (Node.Parent?.PointToLocal(grip) ?? Vector2.Zero);
    }

    IEnumerator<Wait> Glide(float seconds)
    {
        thing.Falling = true;
        var start = Node.Position2D;
        foreach (var t in RoutineUtils.ZeroToOne(seconds))
        {
            Node.Position2D = Vector2.Lerp(start, thing.MoveTo, t);
            if (t < 1f) yield return Wait.NextStep;
        }
        thing.Drag.IsDragging = true;
        thing.Falling = false;
    }

    IEnumerator<Wait> Hop(ComponentContainer? ground, float seconds, float height)
    {
        if (LoadingManager.ScreenIsFading || ground.HasTag(Tag.NoBounceSurface)) yield break;
        if (ground is WorldSurface surface && !surface.LetsBounce(thing)) yield break;

        thing.Falling = true;
        var (spot, control) = (Node.LocalXY, Raised(Node.LocalXY, height));
        thing.Destination = (spot, Node.LocalAngle);
        foreach (var t in RoutineUtils.ZeroToOne(seconds / (ground.GravityMod() * thing.GravityMod())))
        {
            Node.LocalXY = t < 1f ? BezierPos(spot, control, spot, t) : spot;
            if (t < 1f) yield return Wait.NextStep;
        }
        thing.Falling = false;
        CallOnce(ref PostBounce);
    }

    IEnumerator<Wait> Throw(ComponentContainer? aim, Vector3 start, Vector2 goal, float seconds, float height,
        bool bounce, bool playSound, float sortAt)
    {
        thing.Falling = true;
        thing.Destination = (goal, Node.LocalAngle);
        var depth = Node.LocalPosition.Z;
        var control = Raised((start.XY + goal) / 2f, height);
        seconds = SecondsOfThrow(start.XY, control, goal, seconds) / aim.GravityMod();
        foreach (var t in Progress(seconds))
        {
            Node.LocalPosition = BezierPos(start.XY, control, goal, t).WithZ(t >= sortAt ? depth : start.Z);
            yield return Wait.NextStep;
        }

        if (playSound) thing.PlayDropSound();
        thing.Falling = false;
        if (bounce && aim is not null) Bounce(aim, Fall.ShortestBounce, Fall.LowestBounce);
        thing.Stain(aim as Container, delay: 0f);
        PostArc?.Invoke(thing);
    }

    IEnumerator<Wait> Turn(float angle, float seconds, bool inWorld, bool onlyWhatIsSeen)
    {
        var turned = !onlyWhatIsSeen ? Node : thing.ScaleComponent.Enabled ? thing.ScaleComponent.ScaleTransform : null;
        if (turned is null) yield break;

        var start = inWorld ? turned.Angle : turned.LocalAngle;
        foreach (var t in Progress(seconds))
        {
            var now = t < 1f ? Maths.LerpAngle(start, angle, t) : angle;
            if (inWorld) turned.Angle = now;
            else turned.LocalAngle = now;
            yield return Wait.NextStep;
        }
        CallOnce(ref PostLerpAngle);
    }

    IEnumerator<Wait> TurnAround(float worldAngle, Vector2 pivot, SoundClip? sound)
    {
        thing.Falling = true;
        var start = Node.LocalXY;
        var startAngle = Node.LocalAngle;
        var goalAngle = InParent(worldAngle);
        thing.Destination = (PlaceOnPivot(pivot, goalAngle), goalAngle);
        foreach (var t in Progress(thing.RotateLerpTime))
        {
            if (Node.Parent is null) yield break;

            Node.LocalAngle = Maths.LerpAngle(startAngle, goalAngle, t);
            Node.LocalXY = Vector2.Lerp(start, PlaceOnPivot(pivot, Node.LocalAngle), t);
            yield return Wait.NextStep;
        }

        if (sound is not null) AudioManager.Play(AudioParams.Create(sound, Node));
        thing.Falling = false;
        CallOnce(ref PostMoveToPivotAndRotate);
    }
}
