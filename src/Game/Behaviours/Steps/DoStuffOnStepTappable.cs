namespace Quarn.Behaviours;

/// <summary>Something that runs while a <see cref="StepTappableObject"/> is at certain steps.</summary>
public interface IStepTappableAction
{
    void DoAction();

    void StopAction();
}

/// <summary>Runs actions on the chosen steps of a prop or an item, and stops them on all others.</summary>
public sealed class DoStuffOnStepTappable : Component
{
    /// <summary>The prop or item whose steps are watched; by default this node.</summary>
    [Authored] public Node? StepTappableObject;

    [Authored] public int[] TriggerIndices = [];

    /// <summary>Nodes that carry an <see cref="IStepTappableAction"/>.</summary>
    [Authored] public Node[] ActionObjects = [];

    StepTappableObject stepper = null!;

    protected override void Created()
    {
        var carrier = StepTappableObject ?? Node;
        stepper = carrier.Get<EffectObject>()?.StepTappable ?? carrier.Need<Item>().StepTappable;
    }

    protected override void TurnedOn() => stepper.OnTapped += CheckTapForAction;

    protected override void Start() => CheckTapForAction();

    protected override void TurnedOff() => stepper.OnTapped -= CheckTapForAction;

    void CheckTapForAction()
    {
        var isTriggered = TriggerIndices.Contains(stepper.CurrentFrame);
        foreach (var carrier in ActionObjects)
        {
            if (isTriggered) carrier.Get<IStepTappableAction>()?.DoAction();
            else carrier.Get<IStepTappableAction>()?.StopAction();
        }
    }
}
