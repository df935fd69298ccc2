namespace Quarn.Behaviours;

/// <summary>Heats a cooking container at the steps at which a flame burns.</summary>
public sealed class HeatStepTappableAction : Component, IStepTappableAction
{
    public void DoAction() => Node.Need<Container>().TurnOnCooking(true);

    public void StopAction() => Node.Need<Container>().TurnOnCooking(false);
}
