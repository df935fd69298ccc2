namespace Quarn.Core;

/// <summary>Rocks its node to and fro about the authored angle, for ever.</summary>
public sealed class Rocking : Component, IUpdate
{
    [Authored] public float Degrees = 5f;
    [Authored] public float Seconds = 2f;

    float restingAngle;

    public void Update(float dt) =>
        Node.LocalAngle = restingAngle + Degrees * MathF.Sin(MathF.Tau * Game.Time.SinceSceneLoad / Seconds);

    protected override void Start() => restingAngle = Node.LocalAngle;
}
