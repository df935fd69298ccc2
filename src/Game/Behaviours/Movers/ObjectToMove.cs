namespace Quarn.Behaviours;

/// <summary>One of the parts that an <see cref="ObjectMover"/> slides, and its way there and back.</summary>
public sealed class ObjectToMove
{
    [Authored] public Node ObjectTransform = null!;
    [Authored] public Vector2 MoveToLocalPosition;

    // Seconds that this part waits on top of the mover's own delay.
    [Authored] public float MoveForthDelay;
    [Authored] public float MoveBackDelay;

    Vector2 home, from, to;
    float progress;

    public bool HasArrived => progress >= 1f;

    Vector2 Place
    {
        get => ObjectTransform.LocalXY;
        set => ObjectTransform.LocalXY = value;
    }

    internal void RememberHome() => home = Place;

    internal void Put(bool moved) => Place = moved ? MoveToLocalPosition : home;

    /// <summary>Starts a move from where the part is now, even if that is halfway.</summary>
    internal void SetOut(bool forth)
    {
        from = Place;
        to = forth ? MoveToLocalPosition : home;
        progress = 0f;
    }

    /// <summary>Moves on by a share of the whole time. Without a curve, the part eases out.</summary>
    internal void Advance(float share, Curve? curve)
    {
        progress = MathF.Min(progress + share, 1f);
        Place = curve is null ? Maths.Lerp(Place, to, progress) : Vector2.Lerp(from, to, curve.Evaluate(progress));
    }
}
