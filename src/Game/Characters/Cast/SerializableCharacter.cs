namespace Quarn.Characters;

/// <summary>The record of a character. The pose is not saved: it follows from the seat or bed that it is loaded onto.</summary>
public sealed class SerializableCharacter : SerializablePlaysetObject
{
    const int FirstVersionWithAge = 13;

    public SerializableHealthComponent Health { get; } = new();

    public double InteractedWithTimeStamp { get; private set; }

    public bool ShouldSpawnDefaultClothes { get; set; }

    public AgeSetting Age { get; private set; }

    Character Character => (Character)Live;

    public override RecordType GetUniqueID() => RecordType.Character;

    /// <summary>A random time stamp, older than any real one, so that each new world has its cast in another order.</summary>
    public void DrawFirstTimeStamp() => InteractedWithTimeStamp = Game.Random.Range(1f, 100f);

    public override void Write(SaveDataWriter writer)
    {
        Health.Write(writer);
        writer.WriteDouble(InteractedWithTimeStamp);
        writer.WriteBool(ShouldSpawnDefaultClothes);
        writer.WriteInt((int)Age);
        base.Write(writer);
    }

    public override void Read(SaveDataReader reader)
    {
        reader.RequireKnownVersion();
        Health.Read(reader);
        InteractedWithTimeStamp = reader.ReadDouble();
        ShouldSpawnDefaultClothes = reader.ReadBool();
        Age = reader.Version >= FirstVersionWithAge ? (AgeSetting)reader.ReadInt() : AgeSetting.None;
        base.Read(reader);
    }

    public override void Save()
    {
        Health.Save(Character.Health);
        InteractedWithTimeStamp = Character.InteractedWithTimeStamp;
        Age = Character.Age;
        base.Save();
    }

    public override void Load()
    {
        Health.Load(Character.Health);
        Character.InteractedWithTimeStamp = InteractedWithTimeStamp;
        Age = Character.Age;
        base.Load();
        if (ShouldSpawnDefaultClothes) Character.MyClothingSpot.SpawnDefaultClothes();
        ShouldSpawnDefaultClothes = false;
    }

    /// <summary>A carried baby spawns once the character that carries it is in play.</summary>
    public override bool ShouldSpawn() => HoldingCharacter is null
        ? OvraSerialization.IsInOpenScene(Header.CurrentScene)
        : OvraSerialization.Instance.FindInPlay(HoldingCharacter) is not null;

    public override Node? SpawnInstance() => CharacterPool.Instance.MakeRoom() ? base.SpawnInstance() : null;

    /// <summary>
    /// An extra (a character authored in a location, not in the cast) has no category, and is filed in its scene like a thing.
    /// </summary>
    protected override (string? Scene, CategoryID Category) FindWhereabouts()
    {
        var scene = !Game.World.IsPlaying && Character.Place is { } place ? place : base.FindWhereabouts().Scene;
        var isExtra = Character.MySaveState.OriginalScene is not (PlaysetPlugin.SideWalkTitle or IDcomponent.Instantiated);
        return (scene, isExtra ? CategoryID.None : Character.Category);
    }
}
