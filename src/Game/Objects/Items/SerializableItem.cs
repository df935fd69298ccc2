namespace Quarn.Objects;

/// <summary>The record of an item: its parts, where it came from, and whether it travels.</summary>
public class SerializableItem : SerializablePlaysetObject
{
    const int FirstVersionWithUpsideDown = 1;

    readonly ItemPartRecords parts = new();

    /// <summary>The spawner or dispenser that handed the item out.</summary>
    public IDcomponent? SpawnedFrom { get; private set; }

    public int SpawnedFromIndex { get; private set; } = -1;

    public bool IsTransferableBetweenLocations { get; private set; }

    public bool HasUsedStartWrapping { get; private set; }

    public bool IsSeed { get; private set; }

    public IDcomponent? GrownFromSeedID { get; private set; }

    public bool GoUpsideDown { get; private set; }

    Item Item => (Item)Live;

    public override RecordType GetUniqueID() => RecordType.Item;

    public override void Write(SaveDataWriter writer)
    {
        parts.Write(writer);
        writer.WriteId(SpawnedFrom);
        writer.WriteInt(SpawnedFromIndex);
        writer.WriteBool(IsTransferableBetweenLocations);
        writer.WriteBool(HasUsedStartWrapping);
        writer.WriteBool(IsSeed);
        writer.WriteId(GrownFromSeedID);
        writer.WriteBool(GoUpsideDown);
        base.Write(writer);
    }

    public override void Read(SaveDataReader reader)
    {
        reader.RequireKnownVersion();
        parts.Read(reader);
        SpawnedFrom = reader.ReadID();
        SpawnedFromIndex = reader.ReadInt();
        IsTransferableBetweenLocations = reader.ReadBool();
        HasUsedStartWrapping = reader.ReadBool();
        IsSeed = reader.ReadBool();
        GrownFromSeedID = reader.ReadIDComponentOrLegacyHash();
        GoUpsideDown = reader.Version >= FirstVersionWithUpsideDown && reader.ReadBool();
        base.Read(reader);
    }

    public override void Save()
    {
        parts.Save(Item);
        SpawnedFrom = (Item.DispensedComponent.DispensedFrom ?? Item.SpawnedFrom?.Owner)?.MySaveState.MyID ?? SpawnedFrom;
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
        parts.Load(Item);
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

    public override void Reset()
    {
        HasUsedStartWrapping = false;
        base.Reset();
    }

    void LinkToSource()
    {
        Item.MySaveState.SpawnedFrom = SpawnedFrom;
        var source = OvraSerialization.Instance.FindInPlay(SpawnedFrom);
        if (source is Item spawner) Item.SpawnedFrom = spawner.SpawnerComponent;
        else Item.DispensedComponent.DispensedFrom = source;
    }
}
