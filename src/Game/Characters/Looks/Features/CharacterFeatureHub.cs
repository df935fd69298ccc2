namespace Quarn.Characters;

/// <summary>All features in the settings, by id. If two share an id, the first counts.</summary>
public sealed class CharacterFeatureHub
{
    readonly OrderedDictionary<FeatureId, CharacterFeatureAsset> features = [];

    CharacterFeatureHub(ContentLibrary content)
    {
        foreach (var feature in content.AllSettings<CharacterFeatureAsset>()) features.TryAdd(new(feature.ID), feature);
    }

    public static CharacterFeatureHub GetSharedInstance() => Of(Game.Content);

    public static CharacterFeatureHub Of(ContentLibrary content) =>
        content.Shared(static content => new CharacterFeatureHub(content));

    public CharacterFeatureAsset? GetCharacterFeature(FeatureId id) => features.GetValueOrDefault(id);

    /// <summary>The features in the order in which the settings list them.</summary>
    public IReadOnlyList<CharacterFeatureAsset> GetAllCharacterFeatures() => features.Values;
}
