namespace Quarn.Locations;

/// <summary>Keeps a prop switched on for as long as every switch of the tree is in its right state.</summary>
public sealed class TreePuzzle : ComponentContainer
{
    /// <param name="RightLight">Shines while the switch is in its right state.</param>
    public readonly record struct PuzzleSwitch(
        [property: Authored] ComponentContainer SwitchObject, [property: Authored] TappableObject.StateEnum CorrectState,
        [property: Authored] StepLight? RightLight = null)
    {
        public TappableObject Tappable => SwitchObject.GetPart<TappableObject>()!;

        public bool IsRight => Tappable.State == CorrectState;
    }

    [Authored] public PuzzleSwitch[] PuzzleSwitches = [];

    /// <summary>All its toggles are switched.</summary>
    [Authored] public ComponentContainer TappableToTrigger = null!;

    [Reported] public bool IsSolved => Array.TrueForAll(PuzzleSwitches, static each => each.IsRight);

    protected override void Start()
    {
        base.Start();
        UpdateOnOffState();
        foreach (var each in PuzzleSwitches) each.Tappable.OnSwitched += (_, _) => UpdateOnOffState();
    }

    void UpdateOnOffState()
    {
        foreach (var each in PuzzleSwitches) each.RightLight?.Show(each.IsRight);
        foreach (var part in TappableToTrigger.MyComponents)
            if (part is TappableObject toggle && toggle.IsOn != IsSolved) toggle.SetOn(IsSolved, silently: false, remotely: true);
    }
}
