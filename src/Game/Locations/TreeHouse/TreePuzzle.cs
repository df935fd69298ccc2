namespace Quarn.Locations;

/// <summary>Keeps a prop switched on for as long as every switch of the tree is in its right state.</summary>
public sealed class TreePuzzle : ComponentContainer
{
    public readonly record struct PuzzleSwitch(
        [property: Authored] ComponentContainer SwitchObject, [property: Authored] TappableObject.StateEnum CorrectState)
    {
        public TappableObject Tappable => SwitchObject.GetPart<TappableObject>()!;
    }

    [Authored] public PuzzleSwitch[] PuzzleSwitches = [];

    /// <summary>All its toggles are switched.</summary>
    [Authored] public ComponentContainer TappableToTrigger = null!;

    [Reported] public bool IsSolved => Array.TrueForAll(PuzzleSwitches, static each => each.Tappable.State == each.CorrectState);

    protected override void Start()
    {
        base.Start();
        UpdateOnOffState();
        foreach (var each in PuzzleSwitches) each.Tappable.OnSwitched += (_, _) => UpdateOnOffState();
    }

    void UpdateOnOffState()
    {
        foreach (var part in TappableToTrigger.MyComponents)
            if (part is TappableObject toggle && toggle.IsOn != IsSolved) toggle.SetOn(IsSolved, silently: false, remotely: true);
    }
}
