namespace Quarn.Places;

/// <summary>The sky behind a window's pane, always in the colours of the open sky.</summary>
public sealed class WindowSky : SkyGradient, IUpdate
{
    public void Update(float dt) => Sun.GetInstance()?.Colors.Paint(this, Sun.DayToNight);
}
