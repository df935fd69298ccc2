using static Quarn.Characters.LegAnimator;

namespace Quarn.Objects;

/// <summary>
/// Catches what is let go over the <see cref="MovementCurve"/> beside it, and sends it along that curve into a pool. People
/// ride it sitting, with their hands up.
/// </summary>
public sealed class WaterSlide : Component, IChecksContent
{
    const float StartSpeed = 1.5f;
    const float SlidingPull = 5f; // Slow enough to watch the rider's face.
    const float SpeedOntoSlide = 14f;
    const int SpotsToTry = 30;
    const float PlentyOfRoom = 3f;

    // How far below the curve a foot is still lifted onto it. People are held by the body, so their feet hang lower.
    const float ReachForThings = 0.9f, ReachForPeople = 2.4f;

    [Authored] public WorldSurface Pool = null!;

    /// <summary>Riders come up somewhere in this part of the pool, away from those who swim there.</summary>
    [Authored] public CollisionArea SplashArea = null!;

    [Authored] public PlayRandomClip RideSound = new();

    static List<WaterSlide> Live => Game.State<List<WaterSlide>>();

    MovementCurve Curve => field ??= Node.Need<MovementCurve>();

    public void CheckContent(Action<string> complain)
    {
        if (Pool is not { Type: SurfaceType.Water } || SplashArea is null || Node.Get<MovementCurve>() is null)
            complain("A water slide needs a MovementCurve, a water as its Pool, and a SplashArea.");
    }

    /// <returns>Whether a slide lies below the thing, and has taken it.</returns>
    internal static bool TryCatch(PlaysetObject thing)
    {
        foreach (var slide in Live)
        {
            if (!slide.Catches(thing)) continue;

            thing.Fall.BeginByDetour(slide.FindRoom(thing), slide.Pool.SurfaceCollider, slide.Ride(thing));
            return true;
        }
        return false;
    }

    protected override void TurnedOn() => Live.Add(this);

    protected override void TurnedOff() => Live.Remove(this);

    bool Catches(PlaysetObject thing) =>
        thing.IsLive && Curve.ShouldSlide(thing.Node.Position2D) && thing.WorldCollisionDetector.IsInLayerMask(Pool.Node)
        && thing.Node.Y > Curve.HeightAt(thing.Node.X) - (thing is Character ? ReachForPeople : ReachForThings);

    /// <summary>
    /// Of some random spots, the one that is farthest from all who swim there, or are on their way. Only in a crowd it lies back
    /// beside the slide.
    /// </summary>
    Vector2 FindRoom(PlaysetObject thing)
    {
        var best = default(Vector2);
        var most = -1f;
        for (var i = 0; i < SpotsToTry; i++)
        {
            var spot = Game.Random.PointIn(SplashArea.WorldRect);
            var room = PlentyOfRoom - MathF.Max(0f, Curve.EndX - spot.X);
            foreach (var other in Character.AllInScene)
                if (other != thing && IsBathing(other))
                    room = MathF.Min(room, MathF.Abs((other.Falling ? other.MoveTo : other.Node.Position2D).X - spot.X));
            if (room > most) (best, most) = (spot, room);
        }
        return best;
    }

    bool IsBathing(Character other) =>
        other.Fall.MovingToSurface == Pool.SurfaceCollider || Immersion.BatherAround(other.Node) is not null;

    IEnumerator<Wait> Ride(PlaysetObject thing)
    {
        var node = thing.Node;
        var rider = thing as Character;
        var lane = rider is null ? 0f : -rider.SitDetectionArea.LocalRect.Max.Y;
        var speed = StartSpeed;

        RideSound.PlayAt(Node);
        rider?.Legs.Animate(LegStateEnum.Sitting);
        rider?.HandsUp();
        rider?.Reactions.OnThrilled();
        try
        {
            while (node.X < Curve.EndX)
            {
                var dt = Game.Time.Delta;
                var height = Curve.HeightAt(node.X) + lane;
                node.Y = Maths.MoveTowards(node.Y, height, SpeedOntoSlide * dt);
                if (Maths.Nearly(node.Y, height))
                {
                    speed += SlidingPull * dt;
                    node.Position2D = Curve.GetNextPosition(node.Position2D, speed * dt, lane);
                }
                yield return Wait.NextStep;
            }
        }
        finally
        {
            // Also when a finger catches the rider on the way.
            rider.OrNull()?.Legs.Animate(LegStateEnum.Standing);
            rider.OrNull()?.HandsDown();
        }

        thing.Fall.StartSpeed = speed;
        thing.Fall.RestartFrom(node.Position2D);
    }
}
