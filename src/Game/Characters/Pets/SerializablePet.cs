namespace Quarn.Characters;

/// <summary>The record of a pet: its diseases and its mud. Sleep is not saved: it follows from the bed.</summary>
public class SerializablePet : SerializableItem
{
    readonly SerializableHealthComponent health = new();
    SerializableDirtComponent dirt = SerializableDirtComponent.Clean;

    Pet Pet => (Pet)Live;

    public override int GetUniqueID() => 28;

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

    protected override void Exchange(SaveData file)
    {
        health.Exchange(file);
        dirt = dirt.Exchange(file);
        base.Exchange(file);
    }
}
