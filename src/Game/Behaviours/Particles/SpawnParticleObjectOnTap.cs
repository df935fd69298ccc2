namespace Quarn.Behaviours;

/// <summary>Makes a copy of an effect at each tap on a button. The effect must remove itself.</summary>
public sealed class SpawnParticleObjectOnTap : Component
{
    [Authored] public Template? ParticleTemplate;

    /// <summary>The effect's parent. Without one the effect stands by itself, at this node's place.</summary>
    [Authored] public Node? SpawnTransform;

    [Authored] public EffectObject Button = null!;

    protected override void TurnedOn() => Button.StatelessTappable.OnTapped += SprayWater;

    protected override void TurnedOff() => Button.StatelessTappable.OnTapped -= SprayWater;

    void SprayWater()
    {
        if (ParticleTemplate?.Instantiate(SpawnTransform) is not { } effect) return;

        effect.Position = (SpawnTransform ?? Node).Position;
        effect.Angle = 0f;
    }
}
