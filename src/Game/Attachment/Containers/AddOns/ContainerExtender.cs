namespace Quarn.Attachment;

/// <summary>
/// Sets where a container's particles appear, and locks an item's step taps while the container is filled: a tap then makes
/// the contents hop.
/// </summary>
public sealed class ContainerExtender : Component
{
    [Authored] public WorldSurface.MoveParticlesEnum MoveParticlesTo;

    /// <summary>Any thing that leaves frees the item, even if others remain.</summary>
    [Authored] public Item? StepTappableToDisableWhenHasContent;

    Container Container => field ??= Node.Need<Container>();

    protected override void Created() => Container.MoveParticlesTo = MoveParticlesTo;

    protected override void TurnedOn()
    {
        Container.DepthSorting.OnAttachPost += DisableStepTappable;
        Container.DepthSorting.OnDetachPre += EnableStepTappable;
        StepTappableToDisableWhenHasContent?.StepTappable.OnRefused += ShowWhatIsInTheWay;
    }

    protected override void TurnedOff()
    {
        Container.DepthSorting.OnAttachPost -= DisableStepTappable;
        Container.DepthSorting.OnDetachPre -= EnableStepTappable;
        StepTappableToDisableWhenHasContent?.StepTappable.OnRefused -= ShowWhatIsInTheWay;
    }

    void DisableStepTappable(ComponentContainer thing) => StepTappableToDisableWhenHasContent?.StepTappable.MyEnabled = false;

    void EnableStepTappable(ComponentContainer thing) => StepTappableToDisableWhenHasContent?.StepTappable.MyEnabled = true;

    void ShowWhatIsInTheWay() => Container.PlayShakeAnimation();
}
