namespace Quarn.Characters;

/// <summary>Makes an item dye the hair that it is held to.</summary>
public sealed class HairDyer : VornComponent
{
    const float SecondsBetweenEffects = 0.5f;

    [Authored] public bool Enabled;
    [Authored] public CollisionArea? HairDetectionArea;
    [Authored] public OptionalColor DyeColor;
    [Authored] public float TimeToDye;

    /// <summary>False for a bottle that washes dye out.</summary>
    [Authored] public bool IsActualDye = true;

    [Authored] public Template? OnChangeParticles;

    HairSpot? touched;
    float touchedAt;

    public void Start()
    {
        if (!Enabled) return;

        if (HairDetectionArea is null) Log.Error($"{Node.Name}'s HairDyer is missing its HairDetectionArea!");
        ((Item)Owner).OnCarryEnded += () => touched = null;
    }

    public void OnHold()
    {
        if (!Enabled) return;

        if (touched is not null && WouldDye(touched))
        {
            if (Game.Time.Now - touchedAt >= TimeToDye) Dye(touched);
            return;
        }

        touched = null;
        touchedAt = Game.Time.Now;
        foreach (var hair in HairSpot.AllHairSpots)
            if (WouldDye(hair) && (touched is null || hair.Node.Z <= touched.Node.Z)) touched = hair;
    }

    bool WouldDye(HairSpot hair) =>
        HairDetectionArea?.Touches(hair.Hairea) == true && hair.CanBeDyed && hair.CurrentColor != DyeColor.Color;

    void Dye(HairSpot hair)
    {
        var type = IsActualDye ? HairSpot.DyeTypeEnum.Real : HairSpot.DyeTypeEnum.Washable;
        if (!hair.ChangeColor(DyeColor.Color, type, react: true)) return;

        touched = null;
        var last = Game.State<LastEffect>();
        if (Game.Time.Now - last.At < SecondsBetweenEffects) return;

        last.At = Game.Time.Now;
        Makeover.Show(OnChangeParticles, hair.Node, DyeColor.Color);
        Makeover.PlayChangeSound(Node);
    }

    /// <summary>Shared by all dyers, so that two children at work do not make twice the noise.</summary>
    sealed class LastEffect
    {
        public float At { get; set; } = float.NegativeInfinity;
    }
}
