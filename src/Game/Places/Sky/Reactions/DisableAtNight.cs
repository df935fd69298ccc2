namespace Quarn.Places;

/// <summary>Lets another component work only by day.</summary>
public sealed class DisableAtNight : Component, IUpdate
{
    [Authored] public Component TargetComponent = null!;

    public void Update(float dt) => TargetComponent.On = Sun.IsDay;
}
