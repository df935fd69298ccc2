namespace Quarn.Characters;

/// <summary>Makes an item dye the hair that it is held to, or wash it.</summary>
public sealed class HairDyer : VornComponent
{
    const float SecondsBetweenEffects = 0.5f;

    [Authored] public bool Enabled;
    [Authored] public CollisionArea? HairDetectionArea;

    /// <summary>Without one, the item is a shampoo, which brings back the natural colour.</summary>
    [Authored] public OptionalColor DyeColor;

    [Authored] public float TimeToDye;

    /// <summary>False for dye that running water washes out.</summary>
    [Authored] public bool IsActualDye = true;

    [Authored] public Template? OnChangeParticles;

    HairSpot? touched, dyed;
    float touchedAt;

    public void Start()
    {
        if (!Enabled) return;

        if (HairDetectionArea is null) Log.Error($"{Node.Name}'s HairDyer is missing its HairDetectionArea!");
        ((Item)Owner).OnCarryEnded += () => touched = dyed = null;
    }

    public void OnHold()
    {
        if (!Enabled) return;

        if (touched is not null && !WouldDye(touched)) touched = null;
        if (dyed is not null && !Touches(dyed)) dyed = null;

        // Two heads in reach keep taking the count from each other, so that neither is dyed by mistake.
        foreach (var hair in HairSpot.AllHairSpots)
        {
            if (!WouldDye(hair)) continue;

            if (hair != touched)
            {
                touched = hair;
                touchedAt = Game.Time.Now;
            }
            else if (Game.Time.Now - touchedAt >= TimeToDye) Dye(hair);
        }
    }

    bool Touches(HairSpot hair) => HairDetectionArea?.Touches(hair.Hairea) == true;

    // Two bottles held to one head each dye it once. Else they would take turns for ever.
    bool WouldDye(HairSpot hair) =>
        hair != dyed && Touches(hair)
        && (DyeColor.HasValue ? hair.CanBeDyed && hair.CurrentColor != DyeColor.Color : hair.IsDyed);

    void Dye(HairSpot hair)
    {
        var type = IsActualDye ? HairSpot.DyeTypeEnum.Real : HairSpot.DyeTypeEnum.Washable;
        if (!DyeColor.HasValue) hair.RevertColor();
        else if (!hair.ChangeColor(DyeColor.Color, type, react: true)) return;

        touched = null;
        dyed = hair;
        var last = Game.State<LastEffect>();
        if (Game.Time.Now - last.At < SecondsBetweenEffects) return;

        last.At = Game.Time.Now;
        Makeover.Show(OnChangeParticles, hair.Node, DyeColor);
        Makeover.PlayChangeSound(Node);
    }

    /// <summary>Shared by all dyers, so that two children at work do not make twice the noise.</summary>
    sealed class LastEffect
    {
        public float At { get; set; } = float.NegativeInfinity;
    }
}
