/*
 * Carries uncured diseases, in the order caught, between a HealthComponent and its save record.
 */
namespace Quarn.Characters;

/// <summary>The diseases in the record of a character or pet.</summary>
public sealed class SerializableHealthComponent
{
    public List<HealthState> CurrentDiseaseTags { get; private set; } = [];

    public void Exchange(SaveData file) =>
        CurrentDiseaseTags = file.List(CurrentDiseaseTags, static (file, disease) => file.Enum(disease));

    public void Save(HealthComponent health)
    {
        CurrentDiseaseTags.Clear();
        CurrentDiseaseTags.AddRange(health.Diseases);
    }

    public void Load(HealthComponent health)
    {
        // This only marks the old diseases, but marked ones no longer block catching the same
        // disease again below.
        health.ApplyCure(HealthState.CureAllDiseases, silently: false);
        foreach (var disease in CurrentDiseaseTags.Where(HealthComponent.IsDisease))
            health.AddHealthState(disease, silently: true);
        // Comes last, because each disease added restarts the colour fade at 0.
        health.LoadDiseases();
    }
}
