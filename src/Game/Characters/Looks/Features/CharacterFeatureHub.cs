namespace Quarn.Characters;

/// <summary>All features that the settings describe, found by their ids. Of two with one id, the first counts.</summary>
public sealed class CharacterFeatureHub
{
    readonly OrderedDictionary<FeatureId, CharacterFeatureAsset> features = [];
    readonly ContentLibrary content;

    CharacterFeatureHub(ContentLibrary content)
    {
        this.content = content;
        foreach (var feature in content.AllSettings<CharacterFeatureAsset>()) features.TryAdd(feature.FeatureId, feature);
    }

    public UsualLooks Usual => field ??= content.Settings<UsualLooks>("Data/Character/UsualLooks");

    public static CharacterFeatureHub GetSharedInstance() => Of(Game.Content);

    public static CharacterFeatureHub Of(ContentLibrary content) =>
        content.Shared(static content => new CharacterFeatureHub(content));

    public CharacterFeatureAsset? GetCharacterFeature(FeatureId id) => features.GetValueOrDefault(id);

    /// <summary>In the order in which they were written, which is also the order in which they are offered.</summary>
    public IReadOnlyList<CharacterFeatureAsset> GetAllCharacterFeatures() => features.Values;

    public IEnumerable<CharacterFeatureHairAsset> Haircuts(CharacterHairCategoryEnum style) =>
        features.Values.OfType<CharacterFeatureHairAsset>().Where(hair => hair.HairCategory == style);

    /// <param name="index">Its place among the haircuts of that style, from 0.</param>
    public CharacterFeatureHairAsset? GetCharacterFeatureHair(CharacterHairCategoryEnum style, int index) =>
        Haircuts(style).ElementAtOrDefault(index);

    public CharacterFeatureClothesAsset? GetCharacterFeatureClothes(Template? template) =>
        Named(template) as CharacterFeatureClothesAsset;

    public CharacterFeatureItemAsset? GetCharacterFeatureItem(Template? template) => Named(template) as CharacterFeatureItemAsset;

    WornFeatureAsset? Named(Template? template) =>
        features.Values.OfType<WornFeatureAsset>().FirstOrDefault(feature => feature.Name == template?.Name);
}
