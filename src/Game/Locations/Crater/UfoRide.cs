/*
 * Turns the wheel each step by the lever's curve value times a gravity factor and a momentum, then
 * hangs the couch at its slot again. StartRide and StopRide do not move anything: they flip
 * IsRunning and restart sinceSwitch, from which Momentum works out the easing in or the rocking.
 * The lever may move at any time, because its value is stored apart and read anew in each step.
 */
namespace Quarn.Locations;

/// <summary>Swings a level couch round on an arm, and has one photo taken of each ride. Stopped, it rocks to rest.</summary>
public sealed class UfoRide : ComponentContainer, IUpdate
{
    const float PhotoHeight = 4.32f;
    const float FastestAngle = 45f; // Draw the arm so that it hangs down at this angle.
    const float RockingStrength = 0.4f;
    const int LastBeamParticles = 3;

    [Authored] public float AccelerationDuration = 1f, WobbleDuration = 1f;

    /// <summary>The arm, and further parts that turn with it.</summary>
    [Authored] public Node WheelFrame = null!;

    [Authored] public Node[] Sticks = [];

    /// <summary>The point of the arm at which the couch hangs.</summary>
    [Authored] public Node BasketSlot = null!;

    [Authored] public Node Couch = null!;
    [Authored] public RideButtons Buttons = new();
    [Authored] public InputSlider SpeedSlider = null!;

    /// <summary>By the lever's value, the share of <see cref="SpeedMultiplier"/>, which is in degrees a second.</summary>
    [Authored] public Curve SpeedMappingCurve = Curve.Line(0f, 0f, 1f, 1f);

    [Authored] public float SpeedMultiplier;
    [Authored] public CameraTrigger CameraTrigger = null!;
    [Authored] public Node ScreenshotPosition = null!;
    [Authored] public ParticleSystem BeamParticles = null!;
    [Authored] public SoundClip? StartSfx, StopSfx, LoopSfx;

    /// <summary>What the three sounds share.</summary>
    [Authored] public AudioParameters AudioParameters = new();

    float speed;
    /// <summary>
    /// Infinite until the first switch, so a ride that has not run yet counts as long settled and
    /// Update leaves it alone.
    /// </summary>
    float sinceSwitch = float.PositiveInfinity;
    bool photoTaken = true;
    AudioParams? loop;

    [Reported] public bool IsRunning { get; private set; }

    public float CurrentAngle => Maths.WrapAngle(WheelFrame.LocalAngle);

    float LoopPitch => Maths.Lerp(0.5f, 1.2f, SpeedMappingCurve.Evaluate(speed));

    /// <summary>
    /// Ranges from 1.2 at FastestAngle to 0.8 on the opposite side, so the pace changes within each
    /// turn.
    /// </summary>
    float GravityModifier => 1f + 0.2f * MathF.Cos(float.DegreesToRadians(CurrentAngle - FastestAngle));

    /// <summary>
    /// While running it eases out: halfway through AccelerationDuration it is 1 - 0.5 * 0.5 = 0.75.
    /// After a stop it is a settling swing scaled by 0.4, which Update still multiplies by the
    /// lever's curve value.
    /// </summary>
    float Momentum => IsRunning
        ? 1f - MathF.Pow(1f - Maths.Clamp01(sinceSwitch / AccelerationDuration), 2f)
        : Settling.Elastic(Maths.Clamp01(sinceSwitch / WobbleDuration)) * RockingStrength;

    public void Update(float dt)
    {
        sinceSwitch += dt;
        if (!IsRunning && sinceSwitch >= WobbleDuration) return;

        RotateRide(CurrentAngle + SpeedMappingCurve.Evaluate(speed) * SpeedMultiplier * GravityModifier * Momentum * dt);
        // Rocking steps get here too, so a ride stopped before its photo can still have it taken
        // while it settles.
        if (photoTaken || Couch.Position2D.Y <= PhotoHeight) return;

        photoTaken = true;
        CameraTrigger.TakePhoto(ScreenshotPosition.Position2D);
    }

    public void RotateRide(float targetAngle)
    {
        // Must be worked out before the wheel is set, since CurrentAngle reads the wheel. The
        // sticks get the difference, not the angle itself, and so keep their own offsets. The
        // couch comes last because the slot moves with the arm.
        var turn = targetAngle - CurrentAngle;
        WheelFrame.LocalAngle = targetAngle;
        foreach (var stick in Sticks) stick.LocalAngle = Maths.WrapAngle(stick.LocalAngle + turn);
        Couch.Position2D = BasketSlot.Position2D;
    }

    public override SerializableInternalCC ConstructSerializableObject() => new SerializableUfoRide();

    protected override void TurnedOn()
    {
        base.TurnedOn();
        Buttons.Enable(StartRide, StopRide);
        SpeedSlider.OnValueChanged += SetSpeed;
    }

    protected override void Start()
    {
        base.Start();
        SetSpeed(SpeedSlider.SliderValue);
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        Buttons.Disable();
        SpeedSlider.OnValueChanged -= SetSpeed;
        AudioManager.Stop(loop);
    }

    void SetSpeed(float value)
    {
        speed = value;
        loop?.Source?.Pitch = AudioParameters.Pitch * LoopPitch;
    }

    void StartRide(bool silently)
    {
        // A second start would overwrite loop, and the first loop could then no longer be stopped.
        if (IsRunning) return;

        IsRunning = true;
        photoTaken = false;
        sinceSwitch = 0f;
        BeamParticles.Play();
        AudioManager.Play(CreateAudioParamsForClip(StartSfx));
        loop = CreateAudioParamsForClip(LoopSfx);
        AudioManager.Play(loop);
    }

    void StopRide(bool silently)
    {
        if (!IsRunning) return;

        IsRunning = false;
        sinceSwitch = 0f;
        BeamParticles.Stop();
        BeamParticles.Emit(LastBeamParticles);
        AudioManager.Play(CreateAudioParamsForClip(StopSfx));
        AudioManager.Stop(loop);
    }

    AudioParams CreateAudioParamsForClip(SoundClip? clip)
    {
        // Only the loop's pitch follows the lever; the other clips keep the authored one.
        var loops = clip == LoopSfx;
        var pitch = AudioParameters.Pitch * (loops ? LoopPitch : 1f);
        return AudioParams.Create(Node, AudioParameters with { Clip = clip, Loop = loops, Pitch = pitch });
    }
}
