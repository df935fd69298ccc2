namespace Quarn.Behaviours;

/// <summary>Whether the player is on. Its disc is saved as an item that is attached to it.</summary>
public sealed class SerializableDiscSpot : SerializableInternalCC
{
    SerializableTappableObject tappable;

    TappableObject Toggle => ((DiscSpot)Live).TappableObject;

    public override RecordType GetUniqueID() => RecordType.DiscSpot;

    public override void Write(SaveDataWriter writer)
    {
        tappable.Write(writer);
        base.Write(writer);
    }

    public override void Read(SaveDataReader reader)
    {
        tappable = SerializableTappableObject.Read(reader);
        base.Read(reader);
    }

    public override void Save()
    {
        tappable = SerializableTappableObject.Of(Toggle);
        base.Save();
    }

    public override void Load()
    {
        tappable.Load(Toggle);
        base.Load();
    }
}
