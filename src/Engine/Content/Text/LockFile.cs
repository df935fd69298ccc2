using System.Security.Cryptography;
using System.Text;

namespace Quarn.Engine;

/// <summary>Ties names to the numbers or GUIDs that saves hold. Lines are only ever added, so none is given out twice.</summary>
public sealed class LockFile
{
    const string Heading = "# Saved games hold these. Never delete a line; when you rename something, rename it here too.";

    readonly OrderedDictionary<string, string> idsByName = [];
    readonly HashSet<string> ids = [];
    uint highestNumber;

    internal LockFile(ContentPack pack, string name, Action<ContentException> report)
    {
        Name = name;
        var lines = Encoding.UTF8.GetString(pack.TryRead(name) ?? []).Split('\n', StringSplitOptions.TrimEntries);
        foreach (var (index, line) in lines.Index().Where(line => line.Item is not ("" or ['#', ..])))
        {
            if (line.Split(' ', 2) is [var id, var owner] && !ids.Contains(id) && !idsByName.ContainsKey(owner)) Keep(owner, id);
            else report(new($"\"{line}\" is broken or repeats an earlier line. Delete it.", new($"content/{name}", index + 1)));
        }
    }

    /// <summary>Its name in the pack.</summary>
    public string Name { get; }

    /// <summary>Something was given a number or GUID that the file does not hold yet.</summary>
    public bool IsOutOfDate { get; private set; }

    public string Text => string.Concat(idsByName.Select(entry => $"{entry.Value} {entry.Key}\n").Prepend(Heading + "\n"));

    internal uint NumberOf(string path) => uint.Parse(idsByName.GetValueOrDefault(path) ?? Give(path, $"{highestNumber + 1}"));

    // Made from the name, so that two authors who add the same template, or move one to another folder, agree.
    internal string GuidOf(string template) => idsByName.GetValueOrDefault(template)
        ?? Give(template, Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(template))));

    string Give(string name, string id)
    {
        IsOutOfDate = true;
        Keep(name, id);
        return id;
    }

    void Keep(string name, string id)
    {
        idsByName.Add(name, id);
        ids.Add(id);
        if (uint.TryParse(id, out var number)) highestNumber = Math.Max(highestNumber, number);
    }
}
