namespace Quarn.Places;

/// <summary>Fades a drawing in or out as the sky turns.</summary>
public sealed class FadeOnSunSwitchState : Component, IUpdate
{
    [Authored] public SvgMeshInterface Svg = null!;
    [Authored] public bool ShowAtNight;
    [Authored] public float TargetOpacity = 1f;

    public void Update(float dt) => Svg.SetAlpha(TargetOpacity * (ShowAtNight ? Sun.DayToNight : 1f - Sun.DayToNight));
}
