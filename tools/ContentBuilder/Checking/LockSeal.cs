/*
 * Compares each listed lock file with its SHA-256 checksum, and adds a problem for one that is
 * missing, differs or is not in the list. A missing list is itself a problem and ends the check,
 * as nothing is left to compare with.
 */
using System.Security.Cryptography;
using System.Text;

namespace Quarn.ContentBuilder;

/// <summary>Refuses a lock file that is lost, changed or made anew: other numbers would scramble every saved world.</summary>
public static class LockSeal
{
    const string Checksums = "scenes/locks.sha256";
    const string Advice = "Saved games depend on it, so restore it from version control.";

    public static void Check(Folder content, ContentProblems problems)
    {
        if (content.TryRead(Checksums) is not { } list)
        {
            Refuse(Checksums, $"This file is lost. {Advice}");
            return;
        }

        // A line "ab12  park.lock" becomes the key scenes/park.lock with the checksum ab12. Two
        // spaces must part them; lines without, such as an empty last one, are skipped. A name
        // that is listed twice passes with either checksum.
        var checksums = Encoding.UTF8.GetString(list).Split('\n').Select(line => line.Split("  ", 2))
            .Where(words => words.Length == 2).ToLookup(words => $"scenes/{words[1]}", words => words[0]);
        foreach (var checksum in checksums)
        {
            if (content.TryRead(checksum.Key) is not { } bytes) Refuse(checksum.Key, $"This lock file is lost. {Advice}");
            else if (!checksum.Contains(Convert.ToHexStringLower(SHA256.HashData(bytes))))
                Refuse(checksum.Key, $"This lock file was changed or made anew. {Advice} To rename a thing, use \"savedAs\".");
        }
        foreach (var name in content.List().Where(name => Path.GetExtension(name) == ".lock" && !checksums.Contains(name)))
            Refuse(name, "New things need no lock file: their ids follow from their names. Delete it.");

        void Refuse(string name, string message) => problems.Add(new($"content/{name}", 0), message);
    }
}
