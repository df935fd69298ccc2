namespace Quarn.Behaviours;

/// <summary>A needle that rises in a second and trembles while its item is on, and sinks back in a second.</summary>
public sealed class GaugeBehaviour : Component, IUpdate
{
    [Authored] public Node GaugeTransform = null!;
    [Authored] public float StartRotation, TargetRotation;

    /// <summary>The least and the most degrees that trembling adds.</summary>
    [Authored] public Vector2 FlickerMinMax;

    TappableObject toggle = null!;
    float secondsOn, secondsOff = 1f;
    float lastAngleWhileOn;

    public void Update(float dt)
    {
        if (toggle.IsOn)
        {
            secondsOn += dt;
            secondsOff = 0f;
            var tremble = Game.Random.Range(FlickerMinMax.X, FlickerMinMax.Y);
            lastAngleWhileOn = Maths.Lerp(StartRotation, TargetRotation, secondsOn) + tremble;
            GaugeTransform.LocalAngle = lastAngleWhileOn;
        }
        else
        {
            secondsOn = 0f;
            secondsOff += dt;
            GaugeTransform.LocalAngle = Maths.Lerp(lastAngleWhileOn, StartRotation, secondsOff);
        }
    }

    protected override void Created() => toggle = Node.Need<Item>().Tappable;
}
