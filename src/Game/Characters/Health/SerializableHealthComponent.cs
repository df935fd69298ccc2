namespace Quarn.Characters;

/// <summary>The diseases in the record of a character or pet.</summary>
public sealed class SerializableHealthComponent
{
    public List<Tag> CurrentDiseaseTags { get; private set; } = [];

    public void Exchange(SaveData file) =>
        CurrentDiseaseTags = file.List(CurrentDiseaseTags, static (file, tag) => file.Enum(tag));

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
