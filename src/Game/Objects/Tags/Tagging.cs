namespace Quarn.Objects;

/// <summary>Tag queries that also work on null, and on things without tags.</summary>
public static class Tagging
{
    public static bool HasTag(this ComponentContainer? thing, Tag tag) => thing?.TagBehaviour?.Tags.Contains(tag) ?? false;

    public static bool HasAnyTag(this ComponentContainer? thing, IReadOnlyList<Tag> tags) =>
        thing?.TagBehaviour?.MatchesTagInSet(tags) ?? false;

    /// <inheritdoc cref="TagBehaviour.GetGravityMod"/>
    public static float GravityMod(this ComponentContainer? thing) => thing?.TagBehaviour?.GetGravityMod() ?? 1f;

    /// <summary>
    /// Whether the place accepts the thing's tags. A list of accepted tags decides alone; refused ones count only without it.
    /// </summary>
    public static bool AcceptsTagsOf(this ComponentContainer place, ComponentContainer thing) =>
        place.AcceptableTagsBehaviour is { } accepted
            ? thing.HasAnyTag(accepted.AcceptableTags)
            : place.UnAcceptableTagsBehaviour is not { } refused || !thing.HasAnyTag(refused.UnAcceptableTags);
}
