namespace Quarn.Objects;

/// <summary>The record of an item: its parts, where it came from, and whether it travels.</summary>
public class SerializableItem : SerializablePlaysetObject
{
    const int FirstVersionWithUpsideDown = 1;

    public ItemPartRecords Parts { get; } = new();

    /// <summary>The spawner or dispenser that handed the item out.</summary>
    public IDcomponent? SpawnedFrom { get; private set; }

    public int SpawnedFromIndex { get; private set; } = -1;

    public bool IsTransferableBetweenLocations { get; private set; }

    public bool HasUsedStartWrapping { get; private set; }

    public bool IsSeed { get; private set; }

    public IDcomponent? GrownFromSeedID { get; private set; }

    public bool GoUpsideDown { get; private set; }

    /// <summary>The item was handed out by a spawner or dispenser, or grew from a seed.</summary>
    public bool IsSpawnedFromOther => SpawnedFrom is not null || GrownFromSeedID is not null;

    /// <summary>The item is clothing, and somebody has it on.</summary>
    public bool IsWorn => Parts.Clothing is { IsClothing: true, IsWorn: true };

    Item Item => (Item)Live;

    public override int GetUniqueID() => 2;

    /// <summary>Whether this is a seed of which some produce has not been thrown away yet.</summary>
    public bool HasProduceSomewhere() =>
        IsSeed && Parts.Seed.ProduceHashes.Any(produce => OvraSerialization.Instance.Records.Cache.Find(produce) is null);

    public void TakeOff() => Parts.Clothing = Parts.Clothing with { IsWorn = false };

    public override void Save()
    {
        Parts.Save(Item);
        SpawnedFrom = (Item.DispensedComponent.DispensedFrom ?? Item.SpawnedFrom?.Owner)?.Id
            ?? Item.MySaveState.SpawnedFrom ?? SpawnedFrom;
        SpawnedFromIndex = Item.SpawnedFromIndex;
        IsTransferableBetweenLocations = Item.IsTransferableBetweenLocations(recurse: true);
        HasUsedStartWrapping = Item.StartWrappedTemplateReference is null;
        IsSeed = Item.Seed.Enabled;
        GrownFromSeedID = Item.GrownFromSeedID;
        GoUpsideDown = Item.GoUpsideDown;
        base.Save();
    }

    public override void Load()
    {
        if (IsParentMissing) TakeOff();
        Parts.Load(Item);
        Item.SpawnedFromIndex = SpawnedFromIndex;
        Item.GrownFromSeedID = GrownFromSeedID;
        Item.GoUpsideDown = GoUpsideDown;
        if (HasUsedStartWrapping) Item.StartWrappedTemplateReference = null;
        if (GoUpsideDown) ZRot = 180f;
        if (SpawnedFrom is not null) LinkToSource();
        base.Load();
    }

    /// <summary>A travelling item is spawned from its record, unless the character that holds it is not in play.</summary>
    public override bool ShouldSpawn() =>
        IsTransferableBetweenLocations
        && (HoldingCharacter is null || OvraSerialization.Instance.FindInPlay(HoldingCharacter) is not null);

    public override void Migrate(int fromVersion, SerializableInternalCC originalSICC)
    {
        if (fromVersion < FirstVersionWithUpsideDown) GoUpsideDown = ((SerializableItem)originalSICC).GoUpsideDown;
        base.Migrate(fromVersion, originalSICC);
    }

    public override void Reset()
    {
        HasUsedStartWrapping = false;
        base.Reset();
    }

    protected override void Exchange(SaveData file)
    {
        Parts.Exchange(file);
        SpawnedFrom = file.Id(SpawnedFrom);
        SpawnedFromIndex = file.Int(SpawnedFromIndex);
        IsTransferableBetweenLocations = file.Bool(IsTransferableBetweenLocations);
        HasUsedStartWrapping = file.Bool(HasUsedStartWrapping);
        IsSeed = file.Bool(IsSeed);
        GrownFromSeedID = file.IdOrLegacyHash(GrownFromSeedID);
        if (!file.IsOlderThan(FirstVersionWithUpsideDown)) GoUpsideDown = file.Bool(GoUpsideDown);
        base.Exchange(file);
    }

    void LinkToSource()
    {
        Item.MySaveState.SpawnedFrom = SpawnedFrom;
        var source = OvraSerialization.Instance.FindInPlay(SpawnedFrom);
        if (source is Item spawner) Item.SpawnedFrom = spawner.SpawnerComponent;
        else Item.DispensedComponent.DispensedFrom = source as Dispenser;
    }
}
