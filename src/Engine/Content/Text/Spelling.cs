namespace Quarn.Engine;

public static class Spelling
{
    /// <summary>' Did you mean "lid-blue"?' for the end of a message, or nothing when no name comes close.</summary>
    public static string Suggest(string wrong, IEnumerable<string> names)
    {
        var nearest = names.MinBy(name => Distance(wrong, name));
        return nearest is not null && Distance(wrong, nearest) <= 2 + wrong.Length / 4 ? $" Did you mean \"{nearest}\"?" : "";
    }

    static int Distance(string a, string b)
    {
        var row = Enumerable.Range(0, b.Length + 1).ToArray();
        foreach (var letter in a)
        {
            var diagonal = row[0]++;
            for (var i = 1; i <= b.Length; i++)
            {
                var swapped = diagonal + (char.ToLowerInvariant(letter) == char.ToLowerInvariant(b[i - 1]) ? 0 : 1);
                diagonal = row[i];
                row[i] = Math.Min(swapped, Math.Min(row[i], row[i - 1]) + 1);
            }
        }
        return row[^1];
    }
}
