namespace Quarn.Characters;

/// <summary>Washes chalk out of hair that is wet for long enough, with foam all the while.</summary>
sealed class HairRinse
{
    const float SecondsToClean = 2f;

    readonly HairSpot hair;
    readonly Wetness wetness = new();
    float beganAt;
    ParticleSystem? foam;

    public HairRinse(HairSpot hair)
    {
        this.hair = hair;
        wetness.OnWet += Begin;
        wetness.OnDry += () => foam?.Stop();
    }

    // After an interruption, a new rinse starts from zero, and only when the foam has died out.
    bool IsRinsable => hair.DyeType == HairSpot.DyeTypeEnum.Washable && (wetness.IsWet || foam?.IsAlive() != true);

    public void Update()
    {
        wetness.Update(IsRinsable ? hair.Hairea : null);
        if (wetness.IsWet && Game.Time.Now - beganAt >= SecondsToClean) Finish();
    }

    public void Interrupt() => wetness.Update(null);

    void Begin()
    {
        beganAt = Game.Time.Now;
        foam ??= Makeover.Show(ResourcePackageGeneral.Instance?.Pfx_HairCleaning, hair.Node)?.Get<ParticleSystem>();
        foam?.Play();
    }

    void Finish()
    {
        foam?.Node.Destroy();
        foam = null;
        hair.WashOut();
        Makeover.Show(ResourcePackageGeneral.Instance?.Pfx_SparklePoofQuick, hair.Node, hair.CurrentColor);
        Makeover.PlayChangeSound(hair.Node);
    }
}
