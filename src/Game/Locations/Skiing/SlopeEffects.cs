/*
 * Turns the moments of a ski run into sound, spray and gestures. Sounds play at the skier's node,
 * while all puffs go through Throw, which shares one particle system. Nothing is remembered
 * between calls, and the rider is looked up afresh each time.
 */
namespace Quarn.Locations;

/// <summary>The spray, the sounds and the cheers of the runs on a <see cref="SkiSlope"/>.</summary>
public sealed class SlopeEffects : VornComponent
{
    /// <summary>
    /// Gates the push-off sound and the carving puff alike: a speed of 1.9 gives neither, exactly 2
    /// is enough.
    /// </summary>
    const float SlowestHeard = 2f;
    const float SecondsOfJoy = 2f;
    const int PuffsOfLanding = 12;

    /// <summary>One system for all skiers, which emits only on request.</summary>
    [Authored] public ParticleSystem? Spray;

    [Authored] public PlayRandomClip PushOffSound = new(), TakeOffSound = new(), TouchDownSound = new();

    internal static void RaiseHands(PlaysetObject skier, bool up) => RiderOf(skier)?.Arms.SetHandsUp(up);

    internal void PushOff(PlaysetObject skier, float speed)
    {
        if (speed >= SlowestHeard) PushOffSound.PlayAt(skier.Node);
    }

    internal void Carve(Vector2 foot, float speed)
    {
        if (speed >= SlowestHeard) Throw(foot, 1);
    }

    internal void TakeOff(PlaysetObject skier)
    {
        TakeOffSound.PlayAt(skier.Node);
        // Skis without a rider are still heard, but nobody cheers.
        if (RiderOf(skier) is not { } rider) return;

        rider.HandsUp();
        rider.Reactions.Whee.Play();
        rider.Reactions.Feel(FaceExpressionEnum.Happy, SecondsOfJoy);
    }

    internal void TouchDown(PlaysetObject skier, Vector2 foot)
    {
        TouchDownSound.PlayAt(skier.Node);
        Throw(foot, PuffsOfLanding);
        RaiseHands(skier, false);
    }

    static Character? RiderOf(PlaysetObject skier) => skier.Node.GetInChildren<Character>();

    void Throw(Vector2 from, int puffs)
    {
        if (Spray is null) return;

        // Must come before Emit, since the system still stands where the last puffs were thrown.
        Spray.Node.Position2D = from;
        Spray.Emit(puffs);
    }
}
