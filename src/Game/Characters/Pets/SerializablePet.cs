namespace Quarn.Characters;

/// <summary>The record of a pet: its diseases and its mud. Sleep is not saved: it follows from the bed.</summary>
public class SerializablePet : SerializableItem
{
    readonly SerializableHealthComponent health = new();
    SerializableDirtComponent dirt = SerializableDirtComponent.Clean;

    Pet Pet => (Pet)Live;

    public override RecordType GetUniqueID() => RecordType.Pet;

    public override void Write(SaveDataWriter writer)
    {
        health.Write(writer);
        dirt.Write(writer);
        base.Write(writer);
    }

    public override void Read(SaveDataReader reader)
    {
        health.Read(reader);
        dirt = SerializableDirtComponent.Read(reader);
        base.Read(reader);
    }

    public override void Save()
    {
        health.Save(Pet.Health);
        dirt = SerializableDirtComponent.Of(Pet.Dirtiness);
        base.Save();
    }

    public override void Load()
    {
        health.Load(Pet.Health);
        dirt.Load(Pet.Dirtiness);
        base.Load();
    }
}
