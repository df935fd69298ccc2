namespace Quarn.Behaviours;

/// <summary>Mirrors an effect whole with its owner: else only the paths are mirrored, and the specks fly backwards.</summary>
public sealed class ParticleCircleShapeMirrorFixer : ParticleAddOn, IUpdate
{
    /// <summary>-1 if the nodes above this one mirror it, else 1.</summary>
    public int GetWorldScaleXSign() => Node.Parent?.Scale.X < 0f ? -1 : 1;

    protected override void Start() => Node.LocalScaleX = MathF.Abs(Node.LocalScaleX);

    public void Update(float dt) => Particles.MirrorsShape = GetWorldScaleXSign() < 0;
}
