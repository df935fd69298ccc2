namespace Quarn.Locations;

/// <summary>A dance floor. At each flash, other tiles light up in a new colour. They are the drawings below it.</summary>
public sealed class DiscoPixelPartyManager : Component, IUpdate, IChecksContent
{
    const float SecondsPerFlash = 0.45f;
    const int Seeds = 1000;

    [Authored] public Color[] Colors = [];

    /// <summary>The lit tiles' alpha, by the seconds since the flash.</summary>
    [Authored] public Curve ColorFadeCurve = Curve.Constant(1f);

    /// <summary>The share of the tiles that is lit, by the seconds since the flash.</summary>
    [Authored] public Curve RateCurve = Curve.Constant(0.5f);

    float sinceFlash;
    int seed;
    Color currentColor;

    [Reported] public int FlashCount { get; private set; }

    List<SvgMeshInterface> Tiles => field ??= Node.GetAllInChildren<SvgMeshInterface>();

    public void CheckContent(Action<string> complain)
    {
        if (Colors is []) complain("A dance floor needs Colors.");
    }

    public void Update(float dt)
    {
        sinceFlash += dt;
        if (sinceFlash >= SecondsPerFlash) NewFlash();

        var lit = currentColor with { A = ColorFadeCurve.Evaluate(sinceFlash) };
        var rate = RateCurve.Evaluate(sinceFlash);
        for (var i = 0; i < Tiles.Count; i++)
        {
            Tiles[i].SetVisible(LotOf(i) < rate);
            Tiles[i].SetColor(lit);
        }
    }

    protected override void TurnedOn() => NewFlash();

    void NewFlash()
    {
        sinceFlash = 0f;
        seed = Game.Random.Range(0, Seeds);
        currentColor = Game.Random.Pick(Colors);
        FlashCount++;
    }

    // A number from 0 to 1 that looks random, and stays the same for a tile until the next flash.
    float LotOf(int tile) => Maths.Repeat(MathF.Sin(seed * 0.731f + tile * 12.9898f) * 437.585f, 1f);
}
