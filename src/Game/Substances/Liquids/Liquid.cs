namespace Quarn.Substances;

/// <summary>What a cup or a tap holds: a colour, a kind, and how much of it is clear, smokes, fizzes and foams.</summary>
public sealed class Liquid : VornComponent
{
    [Authored] public CombineIDEnum CombineID = CombineIDEnum.None;
    [Authored] public Color LiquidColor;
    [Authored] public Color[] ExtraColors = [];
    [Authored] public int ClearAmount;
    [Authored] public int SmokeAmount;
    [Authored] public int FizzAmount;
    [Authored] public int FoamAmount;

    /// <summary>It reacts when it is boiled.</summary>
    [Authored] public bool ContainsScience;

    /// <summary>A source that gives something else at every pour.</summary>
    [Authored] public bool GoCrazy;

    [Authored] public float BoilTime = 3f;
    [Authored] public Node? ParticleTransform;
    [Authored] public float ParticleWidth = 1f;
    [Authored] public bool UseParticleColorOverride;
    [Authored] public Color ParticleColorOverride;

    public int AllAmount => ClearAmount + SmokeAmount + FizzAmount + FoamAmount;
}
