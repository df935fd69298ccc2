/*
 * Steers a boat toward the finger that holds it, while Update bobs the hull and leans its parts
 * whether it is held or not. OnHold and OnMove both pass through MoveBoat, which builds up speed
 * and shifts the node; OnMove also sets targetWaterRotation, the angle that Tilt eases the parts
 * toward. OnRelease zeroes both, so the boat halts at once but its parts swing back over the
 * following steps.
 */
namespace Quarn.Locations;

/// <summary>A boat that a finger steers sideways between two limits. It gathers speed slowly, bobs, and leans.</summary>
public sealed class FishingBoat : PlaysetObject
{
    const float OriginalYPos = -3.6f, MaxBobDistance = 0.2f;
    const float BobAmp = 0.0025f; // Units a step.
    const float SecondsToFullSpeed = 10f, LongestStep = 0.5f;
    const float LookAhead = 3f; // The place scrolls as if the boat were this much further on.
    const float MaxWaterTilt = 1.5f, TiltSecondsTimesDegrees = 0.25f;

    [Authored] public float MinX, MaxX;

    /// <summary>The foam: a part that goes along with the boat, but does not bob.</summary>
    [Authored] public Node WaterLine = null!;

    /// <summary>The parts that lean.</summary>
    [Authored] public Node[] RotTransforms = [];

    /// <summary>Funnel smoke and spray, which play while the boat is held.</summary>
    [Authored] public ParticleSystem[] OnHoldParticles = [];

    [Authored] public PlaySoundLoop OnHoldSound = new();
    [Authored] public PlayRandomClip StartSound = new();
    [Authored] public PlayRandomClip StopSound = new();

    /// <summary>
    /// The share of the remaining distance that one MoveBoat call covers, from 0 to 1. With 4 units
    /// to go, 0.1 gives a step of 0.4; 0.2 would give 0.8, which LongestStep cuts to 0.5.
    /// </summary>
    float speed;
    float directionSign = 1f;
    float targetWaterRotation, waterTiltVel;
    float waterLevel;

    public override void Update(float dt)
    {
        base.Update(dt);
        // The sine is added to the present height, so the bob builds up from step to step; the
        // clamp keeps it between -3.8 and -3.4.
        Node.Position2D = new(
            Math.Clamp(Node.X, MinX, MaxX),
            Math.Clamp(Node.Y + MathF.Sin(Game.Time.Now) * BobAmp, OriginalYPos - MaxBobDistance, OriginalYPos + MaxBobDistance));
        WaterLine.Y = waterLevel;
        foreach (var part in RotTransforms) Tilt(part, dt);
    }

    protected override void Created()
    {
        base.Created();
        waterLevel = OriginalYPos + WaterLine.LocalXY.Y;
    }

    protected override void Start()
    {
        base.Start();
        ScrollingBackground.ReleaseFallthrough(TouchParser);
        Node.Y = OriginalYPos;
        DepthSorting.Sort(); // It was saved, and sorted, in mid-bob.
    }

    protected override void OnPick(Touch touch, bool insideTouchArea)
    {
        base.OnPick(touch, insideTouchArea);
        StartSound.Play();
        OnHoldSound.Play(StartSound.ClipLength);
        foreach (var particles in OnHoldParticles) particles.Play();
    }

    protected override void OnHold(Touch touch, bool insideTouchArea) => MoveBoat(touch);

    protected override void OnMove(Touch touch, bool insideTouchArea)
    {
        MoveBoat(touch);
        targetWaterRotation = SurfaceRotation + Math.Clamp(touch.Movement.X, -MaxWaterTilt, MaxWaterTilt);
    }

    protected override void OnRelease(Touch touch, bool insideTouchArea)
    {
        speed = 0f;
        targetWaterRotation = 0f;
        base.OnRelease(touch, insideTouchArea);
        Drag.Release();
        OnHoldSound.Stop();
        // After a short hold the start clip is still sounding, and the stop clip is left out.
        if (!StartSound.IsPlaying) StopSound.Play();
        foreach (var particles in OnHoldParticles) particles.Stop();
    }

    void MoveBoat(Touch touch)
    {
        var distance = TouchParser!.WorldPointOf(touch).X - Node.X;
        speed = MathF.Min(speed + Game.Time.Delta / SecondsToFullSpeed, 1f);
        var step = Math.Clamp(distance * speed, -LongestStep, LongestStep);
        // A turn still takes this step, but the next call builds up speed from 0 again. A step of
        // 0 counts as rightward.
        if (SignOf(step) != directionSign)
        {
            directionSign = SignOf(step);
            speed = 0f;
        }

        Node.X = Math.Clamp(Node.X + step, MinX, MaxX);
        Drag.AutoScroll(new(Node.X + SignOf(distance) * LookAhead, Node.Y));
    }

    void Tilt(Node part, float dt)
    {
        // The smoothing time is 0.25 / gap: 0.5 s for half a degree, 0.25 s for one. A gap of 0
        // would divide by zero, hence the return.
        var gap = MathF.Abs(Maths.DeltaAngle(part.LocalAngle, targetWaterRotation));
        if (gap == 0f) return;

        part.LocalAngle =
            Maths.SmoothDampAngle(part.LocalAngle, targetWaterRotation, ref waterTiltVel, TiltSecondsTimesDegrees / gap, dt);
    }

    static float SignOf(float value) => value < 0f ? -1f : 1f;
}
