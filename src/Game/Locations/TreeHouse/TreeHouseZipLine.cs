namespace Quarn.Locations;

/// <summary>Sends a seat to the other end of a line whenever a button is switched. Where the seat is, is not saved.</summary>
public sealed class TreeHouseZipLine : ComponentContainer, IUpdate
{
    public enum SideEnum { Left, Right }

    const float SteepestTilt = 5f;

    [Authored] public EffectObject[] Buttons = [];

    /// <summary>The seat's height above the left end, along the line from 0 to 1.</summary>
    [Authored] public Curve ZipLineCurve = null!;

    [Authored] public Node LeftPos = null!, RightPos = null!;

    /// <summary>Runs on the line. The swinging car is on it or below it.</summary>
    [Authored] public Node Seat = null!;

    /// <summary>Line lengths a second.</summary>
    [Authored] public float SpeedMult = 1f;

    [Authored] public PlayRandomClip ZipLineSfx = new();

    AmusementParkRollercoasterCar car = null!;
    float moveDelta;
    float currentSpeed;

    /// <summary>Where the seat is, or is going.</summary>
    [Reported] public SideEnum CurrentSide { get; private set; }

    [Reported] public bool IsRiding => currentSpeed != 0f;

    public void Update(float dt)
    {
        if (!IsRiding) return;

        moveDelta += dt * currentSpeed;
        if (moveDelta is <= 0f or >= 1f) Arrive();
        else MoveSeat();
    }

    protected override void Created()
    {
        base.Created();
        car = Seat.GetInChildren<AmusementParkRollercoasterCar>()!;
        foreach (var button in Buttons) button.Tappable.OnSwitched += StartZipLine;
    }

    void StartZipLine(bool silently, bool remotely)
    {
        if (silently || IsRiding) return;

        CurrentSide = CurrentSide == SideEnum.Left ? SideEnum.Right : SideEnum.Left;
        currentSpeed = CurrentSide == SideEnum.Right ? SpeedMult : -SpeedMult;
        ZipLineSfx.Play();
    }

    void MoveSeat()
    {
        var place = new Vector2(Maths.Lerp(LeftPos.X, RightPos.X, moveDelta), LeftPos.Y + ZipLineCurve.Evaluate(moveDelta));
        var motion = place - Seat.Position2D;
        if (motion == Vector2.Zero) return;

        // The line's slope and the car's push are the same both ways.
        var rightward = Vector2.Normalize(motion) * MathF.Sign(currentSpeed);
        Seat.Position2D = place;
        Seat.LocalAngle = Math.Clamp(float.RadiansToDegrees(MathF.Atan2(rightward.Y, rightward.X)), -SteepestTilt, SteepestTilt);
        car.UpdateSpeedVector(rightward * SpeedMult);
    }

    void Arrive()
    {
        moveDelta = Math.Clamp(moveDelta, 0f, 1f);
        currentSpeed = 0f;
        car.UpdateSpeedVector(Vector2.Zero);
    }
}
