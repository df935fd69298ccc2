/*
 * Shows one of two doors, a locked and an unlocked one, depending on whether the digits of all
 * buttons match. A press raises OnIncrementNumber, and UpdateButtonGraphics then redraws the
 * digits and runs UnlockSafe or LockSafe step by step with the buttons locked. Start, and a later
 * TurnedOn, take the silent path through ShowAtOnce instead. Whether the safe is unlocked is not
 * stored: IsUnlocked works it out from the buttons at each reading.
 */
namespace Quarn.Locations;

/// <summary>A safe that is unlocked for as long as all its buttons show the right digit.</summary>
public sealed class NumberCombinationSafe : ComponentContainer
{
    public const int DigitCount = 10;

    const float OutOfReach = 100f;

    /// <summary>The looks of the digits 0 to 9.</summary>
    [Authored] public DigitLooks[] NumberAnimations = [];

    [Authored] public NumberButton[] Buttons = [];

    /// <summary>The door while it is locked. Its toggle is on then, and turning it off draws the bolts.</summary>
    [Authored] public EffectObject DoorLock = null!;

    /// <summary>The door while it is unlocked. Its toggle is on while it stands open.</summary>
    [Authored] public EffectObject Door = null!;

    [Authored] public ComponentContainer Contents = null!;

    Routine? change;

    [Reported] public bool IsUnlocked => Array.TrueForAll(Buttons, button => button.IsRight);

    [Reported] public string Reading => string.Concat(Buttons.Select(button => button.SelectedNumber));

    public override SerializableInternalCC ConstructSerializableObject() => new SerializableNumberCombinationSafe();

    public override void CheckContent(Action<string> complain)
    {
        base.CheckContent(complain);
        if (NumberAnimations.Length != DigitCount) complain($"A safe needs {DigitCount} NumberAnimations.");
        foreach (var (index, button) in Buttons.Index())
        {
            if (button.Button.Get<TouchInputParser>() is null) complain("Button needs a TouchInputParser!");
            if (button.Button.GetAllInChildren<MeshAnimator>(includeInactive: true) is [])
                complain("Button needs a MeshAnimator!");
            // An unlock number outside the list gives null here as well, so it is reported instead
            // of throwing.
            if (NumberAnimations.ElementAtOrDefault(button.UnlockNumber)?.AnimationUnlocked is null)
                complain(
                    $"Button #{index} is missing an unlocked state animation for its unlock number ({button.UnlockNumber})!");
        }
    }

    protected override void TurnedOn()
    {
        base.TurnedOn();
        foreach (var button in Buttons)
        {
            button.Enable();
            button.OnIncrementNumber += OnIncrementNumber;
        }
        if (HasStarted) UpdateButtonGraphics(silently: true); // It may have been hidden while it was locking or unlocking.
    }

    protected override void Start()
    {
        base.Start();
        UpdateButtonGraphics(silently: true);
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        foreach (var button in Buttons)
        {
            button.Disable();
            button.OnIncrementNumber -= OnIncrementNumber;
        }
    }

    void OnIncrementNumber() => UpdateButtonGraphics(silently: false);

    void UpdateButtonGraphics(bool silently)
    {
        foreach (var button in Buttons)
        {
            // IsUnlocked covers the whole code, so one press can change the look of all the
            // digits. The unlocked look is asked for only when each button shows its own
            // UnlockNumber, which is why other digits may lack it.
            button.UpdateAnimationAsset(NumberAnimations[button.SelectedNumber].GetAnimation(IsUnlocked));
            button.RightLight?.Show(button.IsRight);
        }
        // A routine still under way would go on moving the doors against the new state.
        change?.Stop();
        if (silently) ShowAtOnce();
        else change = Run(WithButtonsLocked(IsUnlocked ? UnlockSafe() : LockSafe()));
    }

    /// <summary>
    /// Wraps the steps so that the buttons are freed again when the steps end, and also when one of
    /// them throws.
    /// </summary>
    IEnumerator<Wait> WithButtonsLocked(IEnumerator<Wait> steps)
    {
        foreach (var button in Buttons) button.Lock();
        try
        {
            while (steps.MoveNext()) yield return steps.Current;
        }
        finally
        {
            foreach (var button in Buttons) button.Unlock();
        }
    }

    /// <summary>
    /// The bolts are drawn while the locked door is still showing, and only then do the doors
    /// change places.
    /// </summary>
    IEnumerator<Wait> UnlockSafe()
    {
        if (DoorLock.Tappable.IsOn) DoorLock.Tappable.TurnOff();
        while (IsPlaying(DoorLock, DoorLock.Tappable.TurnOffSound)) yield return Wait.NextStep;
        ShowDoor(isUnlocked: true);
    }

    /// <summary>
    /// The reverse order: the open door shuts first, then the locked door takes its place and
    /// shoots its bolts. If the safe was at rest and locked already, as after a change from one
    /// wrong digit to another, both toggles are left alone.
    /// </summary>
    IEnumerator<Wait> LockSafe()
    {
        if (Door.Tappable.IsOn) Door.Tappable.TurnOff();
        while (Door.Node.Active && Door.Tappable.Animator is { IsPlaying: true }) yield return Wait.NextStep;
        ShowDoor(isUnlocked: false);
        if (!DoorLock.Tappable.IsOn) DoorLock.Tappable.TurnOn();
        while (IsPlaying(DoorLock, DoorLock.Tappable.TurnOnSound)) yield return Wait.NextStep;
    }

    void ShowAtOnce()
    {
        // While the safe is unlocked its door is left as it is, so one that stood open stays open.
        if (!IsUnlocked) Door.Tappable.TurnOff(silently: true);
        ShowDoor(IsUnlocked);
        DoorLock.Tappable.SetOn(!IsUnlocked, silently: true);
    }

    void ShowDoor(bool isUnlocked)
    {
        DoorLock.Node.Active = !isUnlocked;
        Door.Node.Active = isUnlocked;
        // The contents are not switched off while the safe is locked, only moved away to a LocalY
        // of 100.
        Contents.Node.LocalY = isUnlocked ? 0f : OutOfReach;
        Contents.Restack();
    }

    static bool IsPlaying(EffectObject part, PlayRandomClip sound) =>
        part.Tappable.Animator is { IsPlaying: true } || sound.IsPlaying;

    /// <summary>A digit's frames, resting and pressed. Only the digits of the code need an unlocked look.</summary>
    public sealed class DigitLooks
    {
        [Authored] public MeshAnimationAsset AnimationLocked = null!;
        [Authored] public MeshAnimationAsset? AnimationUnlocked;

        public MeshAnimationAsset GetAnimation(bool isUnlocked) => isUnlocked ? AnimationUnlocked! : AnimationLocked;
    }
}
