namespace Quarn.Characters;

/// <summary>The number by which looks and saves know a feature. Content writes the feature's name, or "none".</summary>
public readonly record struct FeatureId(int Value) : IFromText<FeatureId>
{
    public static FeatureId None => default;

    /// <summary>In a look that overrides another: removes the feature.</summary>
    public static FeatureId Clear => new(-1);

    public static FeatureId FromText(string text, ContentLibrary content) =>
        text == "none" ? None : new(content.Settings<CharacterFeatureAsset>(text).ID);

    public FeatureId OverriddenBy(FeatureId other) => other == None ? this : other == Clear ? None : other;
}
