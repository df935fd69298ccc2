/*
 * Steers the claw by held buttons and lets its wrist swing like a pendulum. Holding a button
 * changes State and ClawSpeed, Update turns that speed into movement of the arm, and each movement
 * pushes the wrist the other way. LateUpdate then fits the cable and the motor's sound to the arm.
 * State gives the arm to one user at a time: steering and grabbing both begin only from Idle, and
 * during a grab the routine moves the arm instead of Update. Start has to come first, as it takes
 * the limits from the authored arm.
 */
namespace Quarn.Locations;

/// <summary>Two buttons steer a claw over a basket of prizes, and the third makes it grab one and drop it outside.</summary>
public sealed partial class AmusementParkClawMachine : ComponentContainer, IUpdate, ILateUpdate
{
    public enum EState { Idle, MoveLeft, MoveRight, Grab }

    const int FewestPrizes = 3;
    const float SecondsPerRefill = 0.3f, CapsuleWidth = 0.7f;
    const float ClawMaxSpeed = 1f, Acceleration = 5f, Braking = 10f;

    // The wrist's pendulum, in degrees and seconds.
    const float SwingPerUnit = 600f, SwingSpring = 6000f, SwingFriction = 90f, FastestSwing = 50f, SwingPace = 1.4f;

    /// <summary>Each has a MeshAnimator on its node, whose frame 1 is pressed.</summary>
    [Authored] public TouchInputParser ButtonMoveLeft = null!, ButtonMoveRight = null!, ButtonGrab = null!;

    /// <summary>The part between the jaws that a prize is attached to.</summary>
    [Authored] public ComponentContainer GrabbedItemContainer = null!;

    [Authored] public Container ItemsBasket = null!;

    /// <summary>Its spawner fills up the basket when few prizes are left.</summary>
    [Authored] public Item Refills = null!;

    /// <summary>The arm is authored at the middle of its way, and at its highest.</summary>
    [Authored] public Node ClawArm = null!, ClawWrist = null!, ClawFront = null!, ClawBack = null!;

    /// <summary>A sibling of the arm, drawn one unit long below its pivot. It is stretched down to the arm.</summary>
    [Authored] public Node? ClawCable;

    [Authored] public float ClawHorizontalMovementSpan, ClawLowestYPos, ClawArmDispenseXPos;
    [Authored] public float ClawFrontOpenRotation, ClawBackOpenRotation;
    [Authored] public PlaySoundLoop LoopSfx = new();
    [Authored] public PlayRandomClip ClawRotateLeft = new(), GrabSfx = new(), DropSfx = new();

    float clawMinX, clawMaxX, clawHighestYPos;
    float clawWristAngularSpeed;
    /// <summary>
    /// Off while a routine sets the wrist's angle itself.
    /// </summary>
    bool clawPhysicsEnabled = true;
    float motorVolume;

    [Reported] public EState State { get; private set; }

    [Reported] public float ClawSpeed { get; private set; }

    bool IsSteered => State is EState.MoveLeft or EState.MoveRight;

    public void Update(float dt)
    {
        // Brakes during a grab as well, so no old speed is left when the arm is handed back. From
        // full speed it takes 0.1 seconds.
        if (!IsSteered) ClawSpeed = Maths.MoveTowards(ClawSpeed, 0f, Braking * dt);
        if (State != EState.Grab) MoveArm(dt);
        if (clawPhysicsEnabled) SwingWrist(dt);
    }

    public void LateUpdate(float dt)
    {
        if (LoopSfx.AudioParams?.Source is { } motor)
        {
            // The motor sounds higher the lower the arm hangs, from 1 at the top to 1.2 at
            // ClawLowestYPos.
            motor.Pitch = Maths.Lerp(1f, 1.2f, Maths.InverseLerp(clawHighestYPos, ClawLowestYPos, ClawArm.LocalY));
            motor.Volume = motorVolume;
        }
        if (ClawCable is null) return;

        ClawCable.LocalX = ClawArm.LocalX;
        // The scale is the distance between the two pivots: a cable at 3 and an arm at 1 give 2.
        ClawCable.LocalScale = ClawCable.LocalScale with { Y = ClawCable.LocalY - ClawArm.LocalY };
    }

    protected override void Start()
    {
        base.Start();
        // Half the span to each side of the authored place: an arm at 0 with a span of 4 runs from
        // -2 to 2.
        clawMinX = ClawArm.LocalX - ClawHorizontalMovementSpan / 2f;
        clawMaxX = ClawArm.LocalX + ClawHorizontalMovementSpan / 2f;
        clawHighestYPos = ClawArm.LocalY;

        Steer(ButtonMoveLeft, EState.MoveLeft);
        Steer(ButtonMoveRight, EState.MoveRight);
        ButtonGrab.OnPick += PressGrabButton;

        // The place was left while the claw carried this prize.
        if (GrabbedItemContainer.Node.GetInChildren<Item>() is { } prize) Perform(Drop(prize));
        else Run(FillUp());
    }

    static void ShowPressed(TouchInputParser button, bool isPressed) => button.Node.Get<MeshAnimator>()?.Jump(isPressed ? 1 : 0);

    void Steer(TouchInputParser button, EState direction)
    {
        button.OnHold += (_, _) => HandleHoldMoveButton(button, direction);
        button.OnRelease += HandleReleaseMoveButton;
        // A touch that is taken away must end the steering too, or State would stay on this
        // direction and block the other buttons.
        button.OnForceRelease += HandleReleaseMoveButton;
    }

    void HandleHoldMoveButton(TouchInputParser button, EState direction)
    {
        // The first button held claims State, and the other is ignored by the check below until
        // State is Idle again. From rest, full speed takes 0.2 seconds.
        if (State == EState.Idle)
        {
            State = direction;
            ShowPressed(button, true);
            StartMotor();
        }
        if (State != direction) return;

        var fullSpeed = direction == EState.MoveLeft ? -ClawMaxSpeed : ClawMaxSpeed;
        ClawSpeed = Maths.MoveTowards(ClawSpeed, fullSpeed, Acceleration * Game.Time.Delta);
    }

    void HandleReleaseMoveButton(Touch touch, bool insideTouchArea)
    {
        // Keeps a late release from ending a grab. Otherwise either button's release ends the
        // steering, and a button still held claims State again at its next hold.
        if (!IsSteered) return;

        State = EState.Idle;
        ShowPressed(ButtonMoveLeft, false);
        ShowPressed(ButtonMoveRight, false);
    }

    void PressGrabButton(Touch touch, bool insideTouchArea)
    {
        if (State != EState.Idle) return;

        ShowPressed(ButtonGrab, true);
        StartMotor();
        Perform(Grab());
    }

    IEnumerator<Wait> FillUp()
    {
        // Waits for the restored contents before counting, or prizes yet to be loaded would be
        // taken for missing.
        yield return Place.UntilRestored;
        // Counts again before each spawn, and stops early when the spawner has none left.
        while (ItemsBasket.Contents.Count < FewestPrizes && Refills.SpawnerComponent.RemainingSpawnCount > 0)
        {
            Refills.Node.X = ContainerFit.FreestX(ItemsBasket, CapsuleWidth);
            Refills.SpawnerComponent.SpawnObject();
            yield return Wait.Seconds(SecondsPerRefill);
        }
    }

    void StartMotor()
    {
        if (!LoopSfx.IsPlaying) LoopSfx.Play();
    }

    void MoveArm(float dt)
    {
        var x = Math.Clamp(ClawArm.LocalX + ClawSpeed * dt, clawMinX, clawMaxX);
        // Uses the distance really moved, not ClawSpeed, so the wrist gets no push while the arm
        // is held at an end of its track. A move of 0.02 takes 12 off the wrist's speed.
        clawWristAngularSpeed -= (x - ClawArm.LocalX) * SwingPerUnit;
        ClawArm.LocalX = x;
        motorVolume = MathF.Abs(ClawSpeed);
    }

    void SwingWrist(float dt)
    {
        var angle = MathUtils.NormalizeAngle(ClawWrist.LocalAngle);
        // The sine pulls the wrist back towards 0 from either side, and friction then wears the
        // speed down without reversing it. The angle moves by the new speed, not the old one,
        // which helps to keep the swing from building up by itself. With the limit of 50 and the
        // pace of 1.4, the wrist turns at most 70 degrees a second.
        var speed = clawWristAngularSpeed - MathF.Sin(float.DegreesToRadians(angle)) * SwingSpring * dt;
        clawWristAngularSpeed = Math.Clamp(Maths.MoveTowards(speed, 0f, SwingFriction * dt), -FastestSwing, FastestSwing);
        ClawWrist.LocalAngle = angle + clawWristAngularSpeed * SwingPace * dt;
    }
}
