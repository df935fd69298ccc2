namespace Quarn.SaveTrials;

/// <summary>Starts game after game, each after one mishap. Nothing may be wiped or doubled, and saving must go on.</summary>
sealed class MishapTrial(Dictionary<string, byte[]> world, Random random, Action<string> fail)
{
    const string Attic = "Attic";

    readonly string[] saves = [.. world.Keys.Where(name => name.Contains(".dat"))];
    readonly string[] joined = [.. world.Keys.Where(name => name.EndsWith(".dat") && !IsStore(name))];
    readonly string[] titles = [.. world.Keys.Where(IsStore).Select(name => FilePaths.SceneTitleOf(name)!).Distinct()];

    // Every state that a record has in a file or in a last good copy.
    ILookup<IDcomponent, string>? states;

    public string Try(Folder data)
    {
        string[] allNames = [.. world.Keys, .. saves.Select(name => $"{name}.new"), StateIO.CommitFile, FilePaths.PutAside];
        var mishap = random.Next(8) switch
        {
            0 => Mishaps.DamagePreferences(data, random),
            1 => Mishaps.Swap(data, saves, random),
            2 => Mishaps.CopyOver(data, saves, random),
            3 => Mishaps.PutFolderInPlace(data, allNames, random),
            4 => Mishaps.LoseCounter(data),
            _ => Mishaps.DamageFile(data, random.Next(2) == 0 ? saves : joined, random),
        };

        var token = new SerializableBaseCC { Header = { IDComponent = new(Attic, 1), CurrentScene = Attic } };
        for (var start = 0; start < 2; start++)
        {
            using var game = new Game(new(Trials.Content, data));
            GameManager.Instance.StartUp();
            var records = OvraSerialization.Instance.Records;
            Check(records, mishap);
            if (start > 0 && records[Attic].Find(token.Id) is null) fail($"Nothing was saved after {mishap}.");

            records.File(token);
            OvraSerialization.Instance.SaveOutsidePlaces();
        }
        return $"{mishap}: nothing wiped or doubled, and saving goes on";
    }

    static bool IsStore(string name) => name.StartsWith(FilePaths.ActiveStates);

    static string StateOf(SerializableInternalCC record) => Convert.ToHexString(SaveDataWriter.ToBytes(record.Write));

    void Check(WorldRecords records, string mishap)
    {
        states ??= world.Where(file => IsStore(file.Key)).SelectMany(Trials.RecordsIn).ToLookup(record => record.Id, StateOf);
        var stores = Array.ConvertAll(titles, title => records[title]);
        var found = stores.SelectMany(store => store.Records).ToLookup(record => record.Id);
        foreach (var known in states)
        {
            var copies = found[known.Key].ToList();

            // What was made, used up or moved with the last save is in one newest or last good file only, and may go with it.
            if (copies.Count == 0 && (known.Count() == 1 || HasMoved(known.Key))) continue;

            if (copies.Count != 1) fail($"{known.Key} is there {copies.Count} times after {mishap}.");
            else if (known.Count() > 1 && !known.Contains(StateOf(copies[0])) && !HasMoved(known.Key))
                fail($"{known.Key} was wiped after {mishap}.");
        }

        foreach (var keepsake in Keepsakes.Missing()) fail($"{keepsake} was lost or changed after {mishap}.");
        var next = new IDcomponent(IDcomponent.Instantiated, OvraSerialization.Instance.GetNewInstantiatedID());
        if (found.Contains(next)) fail($"{next} was given out twice after {mishap}.");
    }

    // One that changed stores with the last save is in neither when the newer store falls back. An authored one begins anew.
    bool HasMoved(IDcomponent id) => world
        .Where(file => IsStore(file.Key) && Trials.RecordsIn(file).Exists(record => record.Id == id))
        .DistinctBy(file => FilePaths.SceneTitleOf(file.Key)).Count() > 1;
}
