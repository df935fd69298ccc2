namespace Quarn.Locations;

/// <summary>Turns its wearer icy blue and white-haired, and freezes what the wearer is given.</summary>
public sealed class FrostHat : Component, IUpdate
{
    const float SecondsToTint = 5f;
    const float SecondsToFreeze = 1f;

    static readonly Color IcySkin = new(0.659f, 0.875f, 0.996f, 1f);

    /// <summary>The block of ice for things in the wearer's hands.</summary>
    [Authored] public Template Wrapper = null!;

    Character? wearer;

    /// <summary>From 0 to 1. The tint is only shown: the wearer's look and dye stay as they are, also in a save.</summary>
    [Reported] public float Frost { get; private set; }

    Item Hat => field ??= Node.Need<Item>();

    public void Update(float dt)
    {
        var now = (Hat.Holder as HatSpot)?.Owner as Character;
        if (now != wearer)
        {
            TakeOff(react: true);
            if (now is not null) PutOn(now);
        }
        if (wearer is null) return;

        Frost = MathF.Min(1f, Frost + dt / SecondsToTint);
        Tint(wearer);
    }

    protected override void TurnedOff() => TakeOff(react: false);

    static bool CanFreeze(Item item) => item.IsLive
        && item.Holder is null or Hand or WorldSurface or Container
        && item is { CanBeWrapped: true, BringsAnimal: false };

    void PutOn(Character character)
    {
        wearer = character;
        foreach (var arm in wearer.Arms.Both) arm.Hand.OnReceiveObject += OnTakenInHand;

        if (Hat.IsSettling) Frost = 1f;
        else wearer.Reactions.Feel(FaceExpressionEnum.Surprised, 2f);
    }

    void TakeOff(bool react)
    {
        Frost = 0f;
        if (wearer.Exists())
        {
            Tint(wearer);
            foreach (var arm in wearer.Arms.Both) arm.Hand.OnReceiveObject -= OnTakenInHand;
            if (react) wearer.Reactions.Feel(FaceExpressionEnum.Happy, 1.2f);
        }
        wearer = null;
    }

    void Tint(Character character)
    {
        var look = character.FeatureSet;
        character.PartHelper.Rig.SetColors(look with { SkinColor = Color.Lerp(look.SkinColor.Color, IcySkin, Frost).Rounded() });
        character.FrontHairSpot.ShowColors(whiteness: Frost);
    }

    void OnTakenInHand(PlaysetObject thing)
    {
        if (thing is not Item { IsSettling: false } item || IceHole.IsIceWrapper(item)) return;

        item.StatelessTappable.TapSounds.Play();
        wearer!.Reactions.Feel(FaceExpressionEnum.Blink, SecondsToFreeze);
        Run(FreezeLater(item, wearer));
    }

    // A thing that the child has taken back meanwhile freezes once it has been put down.
    IEnumerator<Wait> FreezeLater(Item item, Character character)
    {
        yield return Wait.Seconds(SecondsToFreeze);
        while (item.Exists() && (item.IsInTheAir || item.IsBeingTouched)) yield return Wait.NextStep;
        if (!item.Exists() || !CanFreeze(item)) yield break;

        WrappingSpot.CreateWrapper(item, Wrapper, delayed: false, useItemRotation: false, playFx: true);
        character.OrNull()?.Reactions.Feel(FaceExpressionEnum.Happy, 0.4f);
    }
}
