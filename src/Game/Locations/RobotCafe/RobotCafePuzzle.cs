namespace Quarn.Locations;

/// <summary>Opens the secret door while every picture button shows its third picture, and remembers the pictures.</summary>
public sealed class RobotCafePuzzle : ComponentContainer
{
    const int RightPicture = 2;

    [Authored] public AnimationSwitcher[] PuzzleButtons = [];

    /// <summary>On is open.</summary>
    [Authored] public EffectObject SecretDoor = null!;

    /// <summary>The door's lock: on while it is shut.</summary>
    [Authored] public EffectObject? DoorButton;

    /// <summary>An effect that removes itself.</summary>
    [Authored] public Template? RevealParticles;

    /// <summary>Answers a button that has turned to its right picture.</summary>
    [Authored] public PlayRandomClip RightPictureSound = new();

    [Reported]
    public bool IsSolved =>
        Array.TrueForAll(PuzzleButtons, static button => button.CurrentAnimationIndex == RightPicture);

    public override SerializableInternalCC ConstructSerializableObject() => new SerializableRobotCafePuzzle();

    protected override void Created()
    {
        base.Created();
        foreach (var button in PuzzleButtons) button.SwitchedAnimation += ButtonPressed;
    }

    protected override void Start()
    {
        base.Start();
        foreach (var button in PuzzleButtons) button.SwitchInstant(button.CurrentAnimationIndex);
        SetDoor(IsSolved, silently: true); // The last picture may have been saved while it was still turning.
    }

    void ButtonPressed(AnimationSwitcher button, int index)
    {
        if (index == RightPicture) RightPictureSound.Play();
        if (SecretDoor.Tappable.IsOn != IsSolved) SetDoor(IsSolved, silently: false);
    }

    void SetDoor(bool isOpen, bool silently)
    {
        SecretDoor.Tappable.SetOn(isOpen, silently, remotely: true);
        DoorButton?.Tappable.SetOn(!isOpen, silently, remotely: true);
        if (isOpen && !silently) RevealParticles?.BurstAt(SecretDoor.Node.Position2D);
    }
}
