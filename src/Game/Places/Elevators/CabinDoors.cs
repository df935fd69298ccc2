namespace Quarn.Places;

/// <summary>What shuts the cabin of an <see cref="Elevator"/>: sliding doors, a gate, or nothing. On is open.</summary>
public sealed class CabinDoors : VornComponent
{
    const float SecondsWithNothingToShut = 0.5f;

    /// <summary>Sliding doors: a prop whose toggle works its mover.</summary>
    [Authored] public EffectObject? DoorMover;

    /// <summary>A gate whose toggle plays its frames.</summary>
    [Authored] public SceneObject? AnimatedDoor;

    /// <summary>Further gates, which shut and open with it on a ride.</summary>
    [Authored] public SceneObject[] ExtraAnimatedDoors = [];

    /// <summary>Other parts of the cabin that take no touches during a ride.</summary>
    [Authored] public TouchInputParser[] OtherMovers = [];

    /// <summary>How long the doors stay shut before the cabin leaves, and after it has arrived.</summary>
    [Authored] public float PostCloseDoorTime = 1f;

    public bool AreMoving => DoorMover is { Mover.IsMoving: true };

    /// <summary>Locks and shuts the doors, and ends when the cabin may leave.</summary>
    public IEnumerator<Wait> Shut()
    {
        var hasDoorsToShut = DoorMover is { Tappable.IsOn: true } || AnimatedDoor is not null;
        SetLocked(true);
        SetOpen(false, silently: false);
        yield return Wait.While(() => AreMoving);
        yield return Wait.Seconds(hasDoorsToShut ? PostCloseDoorTime : SecondsWithNothingToShut);
    }

    public void ShutAtOnce() => SetOpen(false, silently: true);

    public void Open() => SetOpen(true, silently: false);

    public void SetLocked(bool isLocked)
    {
        DoorMover?.TouchParser?.SetTouchBusy(this, isLocked);
        AnimatedDoor?.TouchParser?.SetTouchBusy(this, isLocked);
        foreach (var door in ExtraAnimatedDoors) door.TouchParser?.SetTouchBusy(this, isLocked);
        foreach (var parser in OtherMovers) parser.SetTouchBusy(this, isLocked);
    }

    void SetOpen(bool isOpen, bool silently)
    {
        Switch(DoorMover?.Tappable);
        Switch(AnimatedDoor?.Tappable);
        foreach (var door in ExtraAnimatedDoors) Switch(door.Tappable);

        void Switch(TappableObject? door)
        {
            if (door is not null && door.IsOn != isOpen) door.SetOn(isOpen, silently);
        }
    }
}
