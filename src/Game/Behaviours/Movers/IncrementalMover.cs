/*
 * Turns button events into a speed, and speed into height. While a button is held, its hold events
 * add to or take from chairSpeed; each Update moves the part by that speed and clamps it to
 * PositionRange. Letting go of either button sets the speed to 0.
 */
namespace Quarn.Behaviours;

/// <summary>Raises or lowers a part, ever faster, while one of two buttons is held: a barber's chair.</summary>
public sealed class IncrementalMover : Component, IUpdate, IChecksContent
{
    const float Acceleration = 5f;
    const float TopSpeed = 5f;

    /// <summary>The limits of the part's local y.</summary>
    [Authored] public RangeFloat PositionRange;

    [Authored] public HoldButton UpButton = null!, DownButton = null!;
    [Authored] public Node MoveTransform = null!;

    float chairSpeed;

    [Reported] public float Height => MoveTransform.LocalPosition.Y;

    public void CheckContent(Action<string> complain)
    {
        if (UpButton is null || DownButton is null || MoveTransform is null)
            complain("An IncrementalMover needs an UpButton, a DownButton and a MoveTransform.");
    }

    public void Update(float dt)
    {
        var height = Math.Clamp(Height + chairSpeed * dt, PositionRange.Min, PositionRange.Max);
        // A part authored outside the range is pulled to the nearest limit here, even with no
        // button held.
        if (height != Height) MoveTransform.LocalXY = MoveTransform.LocalXY with { Y = height };
    }

    protected override void TurnedOn()
    {
        UpButton.HoldButtonOnHold += Raise;
        DownButton.HoldButtonOnHold += Lower;
        UpButton.HoldButtonOnRelease += Halt;
        DownButton.HoldButtonOnRelease += Halt;
    }

    protected override void TurnedOff()
    {
        UpButton.HoldButtonOnHold -= Raise;
        DownButton.HoldButtonOnHold -= Lower;
        UpButton.HoldButtonOnRelease -= Halt;
        DownButton.HoldButtonOnRelease -= Halt;
        // The release events no longer arrive once unsubscribed, so a leftover speed would move
        // the part again when turned back on.
        Halt();
    }

    void Raise() => Accelerate(Acceleration);

    void Lower() => Accelerate(-Acceleration);

    void Halt() => chairSpeed = 0f;

    /// <summary>
    /// A hold event in a step of 0.02 seconds adds 0.1, so fifty of them reach the top speed.
    /// </summary>
    void Accelerate(float by) => chairSpeed = Math.Clamp(chairSpeed + by * Game.Time.Delta, -TopSpeed, TopSpeed);
}
