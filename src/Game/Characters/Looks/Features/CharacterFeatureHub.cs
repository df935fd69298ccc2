namespace Quarn.Characters;

/// <summary>All features that the settings describe, found by their ids. Of two with one id, the first counts.</summary>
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

    /// <summary>In the order in which they were written.</summary>
    public IReadOnlyList<CharacterFeatureAsset> GetAllCharacterFeatures() => features.Values;
}
