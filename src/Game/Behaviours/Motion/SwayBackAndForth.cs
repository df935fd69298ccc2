namespace Quarn.Behaviours;

/// <summary>Turns its node by a curve, which it plays forwards and backwards for ever.</summary>
public sealed class SwayBackAndForth : Component, ILateUpdate
{
    /// <summary>Degrees over seconds.</summary>
    [Authored] public Curve SwayCurve = new();

    [Authored] public float TimeOffset;

    public void LateUpdate(float dt) =>
        Node.LocalAngles = new(0f, 0f, SwayCurve.Evaluate(Maths.PingPong(Game.Time.Now + TimeOffset, SwayCurve.Duration)));
}
