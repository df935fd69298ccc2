/*
 * Counts taps on two groups of buttons. A tap runs Step, which moves the units through
 * StepTappable and, if they have just wrapped, hands the same step to CarryIntoTens. The tens wrap
 * by themselves, so the counter goes from its highest value to zero and back. The buttons are
 * subscribed in TurnedOn and released in TurnedOff, which must stay in pairs.
 */
namespace Quarn.Behaviours;

/// <summary>A counter of one or two digits, with buttons for more and less. It wraps around in both directions.</summary>
public sealed class IncreaseDecreaseTapper : ComponentContainer
{
    /// <summary>The units: one frame for each value.</summary>
    [Authored] public StepTappableObject StepTappable = new();

    [Authored] public TouchInputParser[] TouchParsersIncrease = [];
    [Authored] public TouchInputParser[] TouchParsersDecrease = [];

    // The tens, if there are any.
    [Authored] public MeshAnimator? SecondaryAnimator;
    [Authored] public MeshAnimationAsset? SecondaryAnimation;

    [Authored] public PlayRandomClip OnIncreaseSound = new();
    [Authored] public PlayRandomClip OnDecreaseSound = new();

    public int SingularDigit { get => StepTappable.CurrentFrame; set => StepTappable.CurrentFrame = value; }

    public int TenDigit { get; set; }

    [Reported] public int Count => TenDigit * UnitCount + SingularDigit;

    /// <summary>
    /// Also the worth of one ten: with ten frames, a TenDigit of 4 and 2 units make a Count of 42.
    /// Without an animation it is 0, and the tens add nothing.
    /// </summary>
    int UnitCount => StepTappable.Animation?.Frames.Count ?? 0;

    public override SerializableInternalCC ConstructSerializableObject() => new SerializableIncreaseDecreaseTapper();

    public override void CheckContent(Action<string> complain)
    {
        base.CheckContent(complain);
        if (TouchParsersIncrease is [] || TouchParsersDecrease is [])
            complain("IncreaseDecreaseTapper is missing TouchParsers and will be sad and angry!");
    }

    protected override void TurnedOn()
    {
        base.TurnedOn();
        foreach (var button in TouchParsersIncrease) button.OnRelease += OnReleasedIncrease;
        foreach (var button in TouchParsersDecrease) button.OnRelease += OnReleasedDecrease;
        StepTappable.Enable();
    }

    protected override void Start()
    {
        base.Start();
        StepTappable.Start();
        // A step of 0 leaves a TenDigit that is in range as it is, but makes the animator show it.
        CarryIntoTens(0);
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        foreach (var button in TouchParsersIncrease) button.OnRelease -= OnReleasedIncrease;
        foreach (var button in TouchParsersDecrease) button.OnRelease -= OnReleasedDecrease;
        StepTappable.Disable();
    }

    void OnReleasedIncrease(Touch touch, bool insideTouchArea)
    {
        if (touch.IsTap) Step(1, unitsAfterWrap: 0, OnIncreaseSound);
    }

    void OnReleasedDecrease(Touch touch, bool insideTouchArea)
    {
        if (touch.IsTap) Step(-1, unitsAfterWrap: UnitCount - 1, OnDecreaseSound);
    }

    void Step(int by, int unitsAfterWrap, PlayRandomClip sound)
    {
        StepTappable.OnTap(by);
        // The units show a wrap by where they land: with ten frames, 9 to 0 on the way up carries
        // 1, and 0 to 9 on the way down carries -1.
        if (SingularDigit == unitsAfterWrap) CarryIntoTens(by);
        sound.Stop();
        sound.Play();
    }

    void CarryIntoTens(int by)
    {
        if (SecondaryAnimator is null || SecondaryAnimation is not { Frames.Count: > 0 and var count }) return;

        // Adding count keeps the remainder from going negative: with ten frames, 0 - 1 + 10 gives
        // 9, and 9 + 1 + 10 gives 0.
        TenDigit = (TenDigit + by + count) % count;
        SecondaryAnimator.Hold(SecondaryAnimation, TenDigit);
    }
}
