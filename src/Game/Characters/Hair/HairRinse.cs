namespace Quarn.Characters;

/// <summary>Washes dye out of hair that is held under running water for long enough, with foam all the while.</summary>
sealed class HairRinse(HairSpot hair)
{
    const float SecondsToClean = 2f;

    LiquidSource? water;
    float beganAt;
    ParticleSystem? foam;

    public void Update()
    {
        if (hair is not { DyeType: HairSpot.DyeTypeEnum.Washable, Hairea: { } area }) Interrupt();
        else if (water is null) TryBegin(area);
        else if (!RunsOver(water, area)) Interrupt();
        else if (Game.Time.Now - beganAt >= SecondsToClean) Finish();
    }

    /// <summary>Ends the rinse. A new one starts from zero, and only after the foam has died out.</summary>
    public void Interrupt()
    {
        water = null;
        foam?.Stop();
    }

    static bool RunsOver(LiquidSource source, CollisionArea area) => source.IsTurnedOn && area.Touches(source.ContainerArea);

    void TryBegin(CollisionArea area)
    {
        if (foam?.IsAlive() == true) return;

        foreach (var source in LiquidSource.AllLiquidSources)
            if (RunsOver(source, area)) water = source;
        if (water is null) return;

        beganAt = Game.Time.Now;
        foam ??= Makeover.Show(ResourcePackageGeneral.Instance?.Pfx_HairCleaning, hair.Node)?.Get<ParticleSystem>();
        foam?.Play();
    }

    void Finish()
    {
        water = null;
        foam?.Node.Destroy();
        foam = null;
        hair.WashOut();
        Makeover.Show(ResourcePackageGeneral.Instance?.Pfx_SparklePoofQuick, hair.Node, hair.CurrentColor);
        Makeover.PlayChangeSound(hair.Node);
    }
}
