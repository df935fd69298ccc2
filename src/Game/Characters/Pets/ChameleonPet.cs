/*
 * Recolours a pet's body and pattern according to what its mouth takes in. Eating and drinking
 * raise mouth events, whose handlers either switch on the rainbow or call BeginShift, which stores
 * the target colours and starts the ShiftColor routine. Update turns the hues while the rainbow is
 * on. Both ways paint through SetChameleonColors, which also records the current colours, and the
 * next step or shift starts from those. The handlers let only one of the two run: a rainbow meal
 * stops the routine, and a new shift ends the rainbow.
 */
namespace Quarn.Characters;

/// <summary>A pet that takes the colours of what it eats and drinks.</summary>
public sealed class ChameleonPet : Pet
{
    const float SecondsBeforeShift = 1f, ShortestPhase = 0.25f;
    const float SlownessOfBody = 15f, SlownessOfPattern = 20f; // Seconds for each squared unit of colour distance.
    const float PatternStepFromDrink = 0.2f;
    const float RainbowHuePerSecond = 0.15f, RainbowRichness = 0.9f, RichnessPerSecond = 0.1f;

    static readonly Tag Rainbow = new("Rainbow");

    Routine? shiftColorRoutine;

    /// <summary>The colours of body and pattern that it is heading for. These are saved, not those shown.</summary>
    public Color TargetPrimaryColor { get; set; } = new Color32(87, 217, 158);

    public Color TargetSecondaryColor { get; set; } = new Color32(255, 217, 80);

    [Reported] public bool IsRainbow { get; set; }

    public Color CurrentPrimaryColor { get; private set; }

    public Color CurrentSecondaryColor { get; private set; }

    public override SerializableInternalCC ConstructSerializableObject() => new SerializableChameleonPet();

    public override void Update(float dt)
    {
        base.Update(dt);
        if (IsRainbow)
            SetChameleonColors(UpdateRainbowColor(CurrentPrimaryColor, dt), UpdateRainbowColor(CurrentSecondaryColor, dt));
    }

    protected override void TurnedOn()
    {
        base.TurnedOn();
        MyMouth?.OnEat += HandleMouthEat;
        MyMouth?.OnDrink += HandleMouthDrink;
        // Before Start has run, the painting is left to Start. A rainbow pet keeps its current
        // colours, because its targets still date from before the rainbow.
        if (HasStarted && !IsRainbow) SetChameleonColors(TargetPrimaryColor, TargetSecondaryColor); // A shut lid ends a shift.
    }

    protected override void Start()
    {
        base.Start();
        // Needed for a rainbow pet too: it fills the current colours from which Update turns the
        // hue.
        SetChameleonColors(TargetPrimaryColor, TargetSecondaryColor);
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        MyMouth?.OnEat -= HandleMouthEat;
        MyMouth?.OnDrink -= HandleMouthDrink;
    }

    static float BezierBlend(float progress) => progress * progress * (3f - 2f * progress);

    static float QuadEaseOut(float progress) => 1f - (1f - progress) * (1f - progress);

    /// <summary>
    /// Grows with the square of the distance, and equal colours still take 0.25 s. A distance of
    /// 0.5 takes 0.25 * 15 + 0.25 = 4 s for the body.
    /// </summary>
    static float SecondsBetween(ColorHSV from, ColorHSV to, float slowness) =>
        MathF.Pow(ColorHSV.HeuristicDistance(from, to), 2f) * slowness + ShortestPhase;

    static Color UpdateRainbowColor(Color color, float dt)
    {
        var (hue, sat, val) = ColorHSV.From(color);
        // Hue wraps, so 0.95 becomes 0.1 after one second, while a dull or dark colour gains
        // richness by 0.1 a second up to 0.9.
        return new ColorHSV(
            Maths.Repeat(hue + RainbowHuePerSecond * dt, 1f),
            Maths.MoveTowards(sat, RainbowRichness, RichnessPerSecond * dt),
            Maths.MoveTowards(val, RainbowRichness, RichnessPerSecond * dt)).ToColor();
    }

    void SetChameleonColors(Color body, Color pattern)
    {
        (CurrentPrimaryColor, CurrentSecondaryColor) = (body, pattern);
        Skin.SetBodyColor(body, UserType.Skin);
        Skin.SetBodyColor(pattern, UserType.Hair);
    }

    void HandleMouthEat(ComponentContainer eaten)
    {
        if (eaten.HasTag(Rainbow))
        {
            // A shift left running would paint over the rainbow at each step.
            shiftColorRoutine?.Stop();
            IsRainbow = true;
        }
        else if (eaten.GetPart<TrashableComponent>() is { } food) BeginShift(food.FoodPrimary, food.FoodSecondary);
    }

    void HandleMouthDrink(Liquid liquid)
    {
        var (hue, sat, val) = ColorHSV.From(liquid.LiquidColor);
        // A drink has one colour, so the pattern's is derived from it: hue 0.9 wraps round to 0.1,
        // and saturation 0.95 stops at 1.
        var pattern = new ColorHSV(
            Maths.Repeat(hue + PatternStepFromDrink, 1f),
            Maths.Clamp01(sat + PatternStepFromDrink),
            Maths.Clamp01(val + PatternStepFromDrink));
        BeginShift(liquid.LiquidColor, pattern.ToColor());
    }

    /// <summary>
    /// The targets change at once, before anything shows, and are made opaque even if the food or
    /// drink is translucent.
    /// </summary>
    void BeginShift(Color body, Color pattern)
    {
        shiftColorRoutine?.Stop();
        IsRainbow = false;
        (TargetPrimaryColor, TargetSecondaryColor) = (body with { A = 1f }, pattern with { A = 1f });
        shiftColorRoutine = Run(ShiftColor());
    }

    // First the whole animal turns to the new body colour, then the pattern comes out of it.
    IEnumerator<Wait> ShiftColor()
    {
        var (oldBody, oldPattern) = (ColorHSV.From(CurrentPrimaryColor), CurrentSecondaryColor);
        var (newBody, newPattern) = (ColorHSV.From(TargetPrimaryColor), ColorHSV.From(TargetSecondaryColor));
        yield return Wait.Seconds(SecondsBeforeShift);

        foreach (var t in RoutineUtils.ZeroToOne(SecondsBetween(oldBody, newBody, SlownessOfBody)))
        {
            var body = ColorHSV.Lerp(oldBody, newBody, BezierBlend(t)).ToColor();
            // The pattern runs ahead, three quarters of the way to the body colour at half time,
            // and meets it at the end, where the next phase begins.
            SetChameleonColors(body, Color.Lerp(oldPattern, body, QuadEaseOut(t)));
            yield return Wait.NextStep;
        }

        foreach (var t in RoutineUtils.ZeroToOne(SecondsBetween(newBody, newPattern, SlownessOfPattern)))
        {
            SetChameleonColors(TargetPrimaryColor, ColorHSV.Lerp(newBody, newPattern, BezierBlend(t)).ToColor());
            yield return Wait.NextStep;
        }

        // Lands exactly on the targets, whatever the last step and the HSV conversion gave.
        SetChameleonColors(TargetPrimaryColor, TargetSecondaryColor);
    }
}
