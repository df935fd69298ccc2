namespace Quarn.Characters;

/// <summary>The diseases in the record of a character or pet.</summary>
public sealed class SerializableHealthComponent
{
    public List<Tag> CurrentDiseaseTags { get; } = [];

    public void Write(SaveDataWriter writer)
    {
        writer.WriteInt(CurrentDiseaseTags.Count);
        foreach (var tag in CurrentDiseaseTags) writer.WriteInt((int)tag);
    }

    public void Read(SaveDataReader reader)
    {
        CurrentDiseaseTags.Clear();
        for (var left = reader.ReadCount(sizeof(int)); left > 0; left--) CurrentDiseaseTags.Add((Tag)reader.ReadInt());
    }

    public void Save(HealthComponent health)
    {
        CurrentDiseaseTags.Clear();
        CurrentDiseaseTags.AddRange(health.Diseases);
    }

    public void Load(HealthComponent health)
    {
        health.ApplyCure(Tag.CureAllDiseases, silently: false);
        foreach (var tag in CurrentDiseaseTags.Where(HealthComponent.IsDisease)) health.AddHealthState(tag, silently: true);
        health.LoadDiseases();
    }
}
