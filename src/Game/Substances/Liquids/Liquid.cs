namespace Quarn.Substances;

/// <summary>What a cup or a tap holds: a colour, a kind, and how much of it is clear, smokes, fizzes and foams.</summary>
public sealed class Liquid : VornComponent
{
    public enum ParticleType { Smoke, Fizz, Foam }

    const float LongestBoil = 3f;
    const float ShortestBoil = 1f;
    const int LargestTastyAmount = 3;
    const int LargestRandomAmount = 4;

    [Authored] public CombineIDEnum CombineID = CombineIDEnum.None;
    [Authored] public Color LiquidColor;

    /// <summary>Each pour from a source brings one of these, or its own colour.</summary>
    [Authored] public Color[] ExtraColors = [];

    [Authored] public int ClearAmount;
    [Authored] public int SmokeAmount;
    [Authored] public int FizzAmount;
    [Authored] public int FoamAmount;

    /// <summary>The liquid reacts when it is boiled. Other liquids just boil away.</summary>
    [Authored] public bool ContainsScience;

    /// <summary>A source that gives something else at every pour.</summary>
    [Authored] public bool GoCrazy;

    /// <summary>Where bubbles and steam rise from, if not from the owner's foot.</summary>
    [Authored] public Node? ParticleTransform;

    [Authored] public float ParticleWidth = 1f;
    [Authored] public bool UseParticleColorOverride;
    [Authored] public Color ParticleColorOverride;

    // All colours poured in since the last Clear. A sum, because a fountain pours at every step.
    Vector4 addedColors;
    int addedColorCount;

    public int AllAmount => ClearAmount + SmokeAmount + FizzAmount + FoamAmount;

    /// <summary>One can wash with it. Drinks, sodas and potions are no water, but water may have any colour.</summary>
    public bool IsWater => CombineID == CombineIDEnum.None && !ContainsScience && ExtraColors.Length == 0;

    /// <summary>Seconds on the heat until the liquid reacts. Smoke shortens the time.</summary>
    public float BoilTime =>
        SmokeAmount <= 0 ? LongestBoil : MathF.Max(ShortestBoil, LongestBoil * (AllAmount - SmokeAmount) / AllAmount);

    /// <summary>So much has been mixed that whoever drinks it pulls a face.</summary>
    public bool IsBadBlend => AllAmount > LargestTastyAmount;

    /// <summary>The liquid is boiling away, and cannot be poured out.</summary>
    public bool IsReacting { get; internal set; }

    public Color ParticleColor => UseParticleColorOverride ? ParticleColorOverride : (LiquidColor + Color.White * 2f) * (1f / 3f);

    public int AmountOf(ParticleType type) => type switch
    {
        ParticleType.Smoke => SmokeAmount,
        ParticleType.Fizz => FizzAmount,
        _ => FoamAmount,
    };

    /// <summary>Whether this is just what one pour of the other brings, in whichever of its colours.</summary>
    public bool IsEqualTo(Liquid other) =>
        (LiquidColor == other.LiquidColor || other.ExtraColors.Contains(LiquidColor))
        && ClearAmount == other.ClearAmount && SmokeAmount == other.SmokeAmount
        && FizzAmount == other.FizzAmount && FoamAmount == other.FoamAmount;

    /// <summary>Mixes another liquid into this one. The same liquid twice changes neither colour nor amounts.</summary>
    public void Add(Liquid poured)
    {
        if (ClearAmount == 0) CombineID = poured.CombineID;
        else if (CombineID != poured.CombineID) CombineID = CombineIDEnum.None;
        ContainsScience |= poured.ContainsScience;

        if (poured.GoCrazy) poured.Randomize();
        else if (IsEqualTo(poured)) return;

        MixColor(poured.GoCrazy || poured.ExtraColors.Length == 0 ? poured.LiquidColor : poured.SelectColor());
        ClearAmount += poured.ClearAmount;
        SmokeAmount += poured.SmokeAmount;
        FizzAmount += poured.FizzAmount;
        FoamAmount += poured.FoamAmount;
    }

    public void Clear()
    {
        CombineID = CombineIDEnum.None;
        ContainsScience = false;
        LiquidColor = Color.Clear;
        ClearAmount = SmokeAmount = FizzAmount = FoamAmount = 0;
        addedColors = Vector4.Zero;
        addedColorCount = 0;
    }

    public void Randomize() => Randomize(new(Game.Random.Value, Game.Random.Value, Game.Random.Value));

    public void Randomize(Color specificColor)
    {
        LiquidColor = specificColor with { A = Game.Random.Range(0.75f, 1f) };
        ClearAmount = RandomAmount();
        SmokeAmount = RandomAmount();
        FizzAmount = RandomAmount();
        FoamAmount = RandomAmount();
        if (AllAmount == 0) ClearAmount = 1;
    }

    static int RandomAmount() => Game.Random.Range(0, LargestRandomAmount + 1);

    Color SelectColor()
    {
        var extra = Game.Random.Range(-1, ExtraColors.Length);
        return extra < 0 ? LiquidColor : ExtraColors[extra];
    }

    void MixColor(Color poured)
    {
        // An authored or loaded liquid counts as one pour.
        if (addedColorCount == 0 && AllAmount > 0)
        {
            addedColors = LiquidColor.Channels;
            addedColorCount = 1;
        }
        addedColors += poured.Channels;
        addedColorCount++;
        if (LiquidColor != poured) LiquidColor = LiquidColor == Color.Clear ? poured : Color.From(addedColors / addedColorCount);
    }
}
