namespace Quarn.Behaviours;

/// <summary>Turns, scales and fades its node by curves from 0 to 1, round after round. Each curve is optional.</summary>
public sealed class TransformCurves : Component, ILateUpdate
{
    /// <summary>Rounds a second.</summary>
    [Authored] public float Speed = 1f;

    [Authored] public Curve? RotationZ, ScaleX, ScaleY;

    /// <summary>Of the renderer on this node.</summary>
    [Authored] public Curve? Alpha;

    Renderer? renderer;
    float progress;

    protected override void TurnedOn() => progress = 0f;

    protected override void Start() => renderer = Node.Get<Renderer>();

    public void LateUpdate(float dt)
    {
        if (RotationZ is not null) Node.LocalAngle = RotationZ.Evaluate(progress);
        if (ScaleX is not null) Node.LocalScaleX = ScaleX.Evaluate(progress);
        if (ScaleY is not null) Node.LocalScaleY = ScaleY.Evaluate(progress);
        if (Alpha is not null) renderer?.Color = renderer.Color with { A = Alpha.Evaluate(progress) };

        progress += dt * Speed;
        if (progress > 1f) progress = 0f;
    }
}
