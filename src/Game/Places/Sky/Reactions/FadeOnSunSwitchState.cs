namespace Quarn.Places;

/// <summary>Fades a drawing or a halo in or out as the sky turns.</summary>
public sealed class FadeOnSunSwitchState : Component, IUpdate
{
    [Authored] public Renderer Target = null!;
    [Authored] public bool ShowAtNight;
    [Authored] public float TargetOpacity = 1f;

    public void Update(float dt) =>
        Target.Color = Target.Color with { A = TargetOpacity * (ShowAtNight ? Sun.DayToNight : 1f - Sun.DayToNight) };
}
