namespace Quarn.Characters;

/// <summary>All features that the settings describe, found by their ids. Of two with one id, the first counts.</summary>
public sealed class CharacterFeatureHub
{
    readonly OrderedDictionary<FeatureId, CharacterFeatureAsset> features = [];

    // What can be worn, but is not in the settings: the cat on somebody's head, a street cone. The creator shows it on those who
    // have it, and offers it to nobody.
    readonly Dictionary<FeatureId, CharacterFeatureItemAsset> unlisted = [];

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

    ILookup<FeatureId, Template> TemplatesById => field ??= content.Templates.ToLookup(IdOf);

    public CharacterFeatureAsset? GetCharacterFeature(FeatureId id)
    {
        if (id == FeatureId.None || id == FeatureId.Clear) return null;

        return features.GetValueOrDefault(id) ?? unlisted.GetValueOrDefault(id) ?? Unlisted(TemplatesById[id].FirstOrDefault());
    }

    /// <summary>In the order in which they were written, which is also the order in which they are offered.</summary>
    public IReadOnlyList<CharacterFeatureAsset> GetAllCharacterFeatures() => features.Values;

    public IEnumerable<CharacterFeatureHairAsset> Haircuts(CharacterHairCategoryEnum style) =>
        features.Values.OfType<CharacterFeatureHairAsset>().Where(hair => hair.HairCategory == style);

    /// <param name="index">Its place among the haircuts of that style, from 0.</param>
    public CharacterFeatureHairAsset? GetCharacterFeatureHair(CharacterHairCategoryEnum style, int index) =>
        Haircuts(style).ElementAtOrDefault(index);

    public CharacterFeatureClothesAsset? GetCharacterFeatureClothes(Template? template) =>
        Named(template) as CharacterFeatureClothesAsset;

    /// <summary>Any thing that can be worn on the head or the face has one.</summary>
    public CharacterFeatureItemAsset? GetCharacterFeatureItem(Template? template) =>
        Named(template) as CharacterFeatureItemAsset ?? Unlisted(template);

    static FeatureId IdOf(Template template) => new((int)Crc32.Of(template.Name));

    CharacterFeatureItemAsset? Unlisted(Template? template)
    {
        if (template?.Root.Get<Item>()?.Attachable is not { } worn || !(worn.AttachToHead || worn.AttachToFace)) return null;
        if (unlisted.TryGetValue(IdOf(template), out var known)) return known;

        return unlisted[IdOf(template)] = new()
        {
            ID = IdOf(template).Value,
            TemplateReference = template,
            Category = worn.AttachToHead ? CharacterFeatureCategoryEnum.Hat : CharacterFeatureCategoryEnum.Mask,
            Metadata = new() { IsAvailableInCharacterCreator = false },
        };
    }

    WornFeatureAsset? Named(Template? template) =>
        features.Values.OfType<WornFeatureAsset>().FirstOrDefault(feature => feature.Name == template?.Name);
}
