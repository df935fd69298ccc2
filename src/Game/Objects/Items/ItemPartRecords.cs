/*
 * Carries the state of an item's parts between the live item and a save file. Save copies the
 * parts into the records, Load puts the records back into the parts, and Exchange passes the
 * records through the file, so saving means Save and then Exchange, loading Exchange and then
 * Load. A part needs its line in all three methods, or its state is lost on the way. Keeps stands
 * apart and only looks a field name up in a fixed list.
 */
namespace Quarn.Objects;

/// <summary>The records of an item's parts. All are always written; that of a disabled part keeps what it had.</summary>
public sealed class ItemPartRecords
{
    // The saved values that content can set, named as content names them.
    static readonly string[] AuthoredValues =
    [
        "Tappable.State", "Tappable.MyEnabled", "StepTappable.CurrentFrame", "ScaleComponent.Mirrored",
        "LiquidHolder.Unfillable", "LiquidHolder.LiquidComponent.CombineID", "LiquidHolder.LiquidComponent.LiquidColor",
        "LiquidHolder.LiquidComponent.ClearAmount", "LiquidHolder.LiquidComponent.SmokeAmount",
        "LiquidHolder.LiquidComponent.FizzAmount", "LiquidHolder.LiquidComponent.FoamAmount",
        "LiquidHolder.LiquidComponent.ContainsScience",
    ];

    SerializableRandomizeFrame randomizeFrame;
    SerializableScale scale;
    SerializableLightSource light;
    /// <summary>
    /// Spawner and seed start from Empty, the other records from their type's default. That is what
    /// gets written for a part that was never enabled and never read from a file.
    /// </summary>
    SerializableObjectSpawner spawner = SerializableObjectSpawner.Empty;
    SerializableTappableObject tappable;
    SerializableStepTappableObject stepTappable;
    SerializableCookable cookable;
    SerializableLiquidContainer liquid;
    SerializableCombineable combineable;
    SerializableTrashableComponent trashable;
    SerializableSeed seed = SerializableSeed.Empty;
    SerializableClothing clothing;
    SerializableDispenseObject dispensed;

    /// <summary>
    /// Settable from outside, as Clothing is, so a record can be changed between Exchange and Load
    /// without touching the item.
    /// </summary>
    public SerializableObjectSpawner Spawner { get => spawner; set => spawner = value; }

    public SerializableClothing Clothing { get => clothing; set => clothing = value; }

    public SerializableSeed Seed => seed;

    /// <summary>
    /// Matches the whole dotted name, case included: "Tappable.State" is kept, "State" alone is
    /// not. The names are plain text, so renaming a field elsewhere does not change them here.
    /// </summary>
    public static bool Keeps(string field) => AuthoredValues.Contains(field);

    /// <summary>
    /// Takes no item and checks no Enabled, so the record of a disabled part passes through the
    /// file as well.
    /// </summary>
    public void Exchange(SaveData file)
    {
        light = light.Exchange(file);
        spawner = spawner.Exchange(file);
        tappable = tappable.Exchange(file);
        stepTappable = stepTappable.Exchange(file);
        cookable = cookable.Exchange(file);
        liquid = liquid.Exchange(file);
        combineable = combineable.Exchange(file);
        randomizeFrame = randomizeFrame.Exchange(file);
        trashable = trashable.Exchange(file);
        scale = scale.Exchange(file);
        seed = seed.Exchange(file);
        clothing = clothing.Exchange(file);
        dispensed = dispensed.Exchange(file);
    }

    public void Save(Item item)
    {
        if (item.LightComponent is { } lamp) light = SerializableLightSource.Of(lamp);
        if (item.SpawnerComponent.Enabled) spawner = SerializableObjectSpawner.Of(item.SpawnerComponent);
        if (item.Tappable.Enabled) tappable = SerializableTappableObject.Of(item.Tappable);
        if (item.StepTappable.Enabled) stepTappable = SerializableStepTappableObject.Of(item.StepTappable);
        if (item.CookableComponent.Enabled) cookable = SerializableCookable.Of(item.CookableComponent);
        if (item.LiquidHolder.Enabled) liquid = SerializableLiquidContainer.Of(item.LiquidHolder);
        if (item.Combine.Enabled) combineable = SerializableCombineable.Of(item.Combine);
        if (item.RandomizeFrameComponent.Enabled) randomizeFrame = SerializableRandomizeFrame.Of(item.RandomizeFrameComponent);
        if (item.Trashable.Enabled) trashable = SerializableTrashableComponent.Of(item.Trashable);
        if (item.ScaleComponent.Enabled) scale = SerializableScale.Of(item.ScaleComponent);
        if (item.Seed.Enabled) seed = SerializableSeed.Of(item.Seed);
        // Built from the whole item, while Load hands over only the component.
        if (item.ClothingComponent.Enabled) clothing = SerializableClothing.Of(item);
        // Needs no check, as an item creates its DispensedComponent itself and cannot replace it.
        dispensed = SerializableDispenseObject.Of(item.DispensedComponent);
    }

    /// <summary>
    /// Asks the live item which parts are enabled. If Cookable is disabled, its record is read by
    /// Exchange, skipped here, skipped again by Save, and written back unchanged by the next
    /// Exchange.
    /// </summary>
    public void Load(Item item)
    {
        if (item.LightComponent is { } lamp) light.Load(lamp);
        if (item.SpawnerComponent.Enabled) spawner.Load(item.SpawnerComponent);
        if (item.Tappable.Enabled) tappable.Load(item.Tappable);
        if (item.StepTappable.Enabled) stepTappable.Load(item.StepTappable);
        if (item.CookableComponent.Enabled) cookable.Load(item.CookableComponent);
        if (item.LiquidHolder.Enabled) liquid.Load(item.LiquidHolder);
        if (item.Combine.Enabled) combineable.Load(item.Combine);
        if (item.RandomizeFrameComponent.Enabled) randomizeFrame.Load(item.RandomizeFrameComponent);
        if (item.Trashable.Enabled) trashable.Load(item.Trashable);
        if (item.ScaleComponent.Enabled) scale.Load(item.ScaleComponent);
        if (item.Seed.Enabled) seed.Load(item.Seed);
        if (item.ClothingComponent.Enabled) clothing.Load(item.ClothingComponent);
        dispensed.Load(item.DispensedComponent);
    }
}
