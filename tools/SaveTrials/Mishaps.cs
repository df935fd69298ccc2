/*
 * Changes files in a data folder as accidents outside the game would, and returns a short text
 * that the trials put in their outcomes. The methods hold no state: the caller hands over the
 * folder, the names to choose from and the random generator, and no game should be running on the
 * folder meanwhile.
 */
namespace Quarn.SaveTrials;

/// <summary>What a person or a sync program does to the data folder. Each says what it did.</summary>
static class Mishaps
{
    const string Preferences = "preferences.json";

    public static string DamagePreferences(Folder data, Random random)
    {
        if (data.TryRead(Preferences) is not { Length: > 8 } bytes) return "no preferences to damage";

        // Half the time the last bit of a digit, which leaves them readable and says the opposite.
        var digits = Enumerable.Range(0, bytes.Length).Where(i => char.IsAsciiDigit((char)bytes[i])).ToArray();
        // Flipping the lowest bit of an ASCII digit gives another digit: 0 and 1 change places, as
        // do 8 and 9.
        if (random.Next(2) == 0 && digits.Length > 0) bytes[digits[random.Next(digits.Length)]] ^= 1;
        else bytes = Damage.Do(bytes, random);
        data.Write(Preferences, bytes);
        return "preferences damaged";
    }

    public static string DamageFile(Folder data, string[] names, Random random)
    {
        var name = names[random.Next(names.Length)];
        data.Write(name, Damage.Do(data.Read(name), random));
        return $"a file of {name.Split('/')[0]} damaged";
    }

    public static string LoseCounter(Folder data)
    {
        foreach (var name in (string[])[Preferences, FilePaths.SaveMetaData, FilePaths.SaveMetaData + StateIO.LastGoodEnding])
            data.Delete(name);
        return "preferences and meta data lost";
    }

    /// <summary>
    /// Needs at least two names of files that exist, and leaves the caller's array shuffled. The
    /// third name keeps the first file from being lost when the second takes its place.
    /// </summary>
    public static string Swap(Folder data, string[] names, Random random)
    {
        random.Shuffle(names);
        data.Move(names[0], "swapping");
        data.Move(names[1], names[0]);
        data.Move("swapping", names[1]);
        return "two files swapped";
    }

    public static string CopyOver(Folder data, string[] names, Random random)
    {
        random.Shuffle(names);
        data.Write(names[0], data.Read(names[1]));
        return "one file copied over another";
    }

    /// <summary>
    /// The file goes first, as a file and a folder cannot share a name. Writing an empty file below
    /// that name then creates the folder.
    /// </summary>
    public static string PutFolderInPlace(Folder data, string[] names, Random random)
    {
        var name = names[random.Next(names.Length)];
        data.Delete(name);
        data.Write($"{name}/in the way", []);
        return "a folder in the place of a file";
    }
}
