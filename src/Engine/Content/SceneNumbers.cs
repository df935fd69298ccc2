using System.Buffers.Binary;
using System.Security.Cryptography;
using System.Text;

namespace Quarn.Engine;

/// <summary>
/// The numbers by which saved games know the things of one scene. A number follows from the thing's path as written, so
/// authors who work side by side never draw from one counter. The scene's lock file, if it has one, holds older numbers.
/// </summary>
sealed class SceneNumbers
{
    /// <summary>Smaller numbers are those of lock files, and those that authors choose.</summary>
    const uint FirstFromPath = 100_000;

    readonly Dictionary<string, uint> locked = [];

    public SceneNumbers(ContentPack pack, string title)
    {
        var text = Encoding.UTF8.GetString(pack.TryRead($"scenes/{title}.lock") ?? []);
        foreach (var line in text.Split('\n', StringSplitOptions.TrimEntries))
            if (line.Split(' ', 2) is [var first, var path] && uint.TryParse(first, out var number)) locked[path] = number;
    }

    /// <summary>
    /// The node's number. Ask before "under" moves any node, so that a cup re-authored from table to shelf keeps its number.
    /// </summary>
    public uint NumberOf(Node node)
    {
        var path = SavedPath(node);
        if (ChosenNumber(node) is not { } chosen) return locked.TryGetValue(path, out var number) ? number : FromPath(path);

        var text = node.OwnText!["savedAs"]!;
        if (chosen is 0 or >= FirstFromPath) throw text.Mistake($"Choose a number from 1 to {FirstFromPath - 1}.");
        if (locked.FirstOrDefault(line => line.Value == chosen && line.Key != path).Key is { } owner)
            throw text.Mistake($"Saved games know \"{owner}\" by the number {chosen}. Choose another.");
        return chosen;
    }

    static uint? ChosenNumber(Node node) =>
        node.OwnText?["savedAs"] is Word { Form: WordForm.Bare } word && uint.TryParse(word.Text, out var number) ? number : null;

    // The path below the scene's top, with the old names of what was renamed.
    static string SavedPath(Node node)
    {
        var name = ChosenNumber(node) is null ? node.OwnText?["savedAs"]?.AsText() ?? node.Name : node.Name;
        if (name.StartsWith('/')) return name[1..];

        return node.Parent is { Parent: not null } parent ? $"{SavedPath(parent)}/{name}" : name;
    }

    // Never uint.MaxValue, which save files write for "no id".
    static uint FromPath(string path) => FirstFromPath
        + BinaryPrimitives.ReadUInt32LittleEndian(MD5.HashData(Encoding.UTF8.GetBytes(path))) % (uint.MaxValue - FirstFromPath);
}
