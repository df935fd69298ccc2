namespace Quarn.Core;

/// <summary>Saves older than version 20 referred to other things by a hash of their id. This finds the id again.</summary>
public static class LegacyIdHashes
{
    const int FirstPrime = 17;
    const int SecondPrime = 31;

    public static int GetLegacyIDHashCode(IDcomponent id) =>
        unchecked((FirstPrime * SecondPrime + GetLegacyStringHashCode(id.OriginalScene ?? "")) * SecondPrime + (int)id.SceneID);

    public static int GetLegacyStringHashCode(string text) =>
        text.Aggregate(0, (hash, unit) => unchecked(hash * SecondPrime + unit));

    /// <summary>The id for an old hash. Scene ids are small, so the scene that yields the smallest one is right.</summary>
    public static IDcomponent? ReverseIDHash(int hash, IEnumerable<string> sceneTitles) => hash == 0
        ? null
        : sceneTitles.Append(IDcomponent.Instantiated)
            .Select(title => new IDcomponent(title, unchecked((uint)(hash - GetLegacyIDHashCode(new(title, 0))))))
            .MinBy(id => id.SceneID);
}
