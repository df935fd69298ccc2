namespace Quarn.Characters;

/// <summary>What food can do to whoever eats it. Things carry the names as tags, and records hold the numbers.</summary>
public enum HealthState
{
    Disease1 = 5, Disease2, Disease3, Disease4, Disease5, Disease6, Disease7,
    Cure1, Cure2, Cure3, Cure4, Cure5, Cure6, Cure7, CureAllDiseases,
}
