using System.Diagnostics;

namespace Quarn.SaveTrials;

/// <summary>Starts game after game in one process, each with one damaged file. All the rest must be there.</summary>
sealed class DamageTrial
{
    const string Yard = "Yard";
    const int MostMegabytes = 500;

    static readonly TimeSpan Hang = TimeSpan.FromSeconds(30);
    static readonly string YardFile = FilePaths.ActiveStatePathForScene(Yard);

    readonly Random random = new(1);
    readonly Dictionary<string, byte[]> world = [];
    readonly List<string> outcomes = [];
    bool hasFailed;

    public int Run(int files)
    {
        Log.Written += entry =>
        {
            if (entry.Level == LogLevel.Exception) Fail(entry.ToString());
        };
        PlayTwoVisits();

        using var watchdog = new System.Threading.Timer(
            _ => Environment.FailFast($"A load has taken more than {Hang.TotalSeconds} s."));
        string[] others = [.. world.Keys.Where(name => name.EndsWith(".dat") && name != YardFile)];
        var mishaps = new MishapTrial(world, random, Fail);
        for (var i = 0; i < files && !hasFailed; i++)
        {
            watchdog.Change(Hang, Timeout.InfiniteTimeSpan);
            var name = random.Next(8) == 0 ? others[random.Next(others.Length)] : YardFile;
            if (i % 4 == 3) outcomes.Add(mishaps.Try(CopyOfWorld()));
            else Try(name, Damage.Do(world[name], random));
        }

        var megabytes = Process.GetCurrentProcess().PeakWorkingSet64 / (1024 * 1024);
        Trials.Tally(outcomes);
        Console.WriteLine($"At most {megabytes} MB of memory.");
        return hasFailed || megabytes > MostMegabytes ? 1 : 0;
    }

    static bool IsSame(SerializableInternalCC expected, SerializableInternalCC? found) =>
        found is not null && SaveDataWriter.ToBytes(expected.Write).SequenceEqual(SaveDataWriter.ToBytes(found.Write));

    void PlayTwoVisits()
    {
        var data = Trials.NewFolder("damage");
        for (var visit = 0; visit < 2; visit++)
        {
            foreach (var title in (string[])["Home", Yard])
            {
                using var place = new Visit(data, title);
                place.Play(moves: 40, random);
            }
        }
        foreach (var name in data.List()) world[name] = data.Read(name);
    }

    Folder CopyOfWorld()
    {
        var data = Trials.NewFolder("damage");
        foreach (var (file, bytes) in world)
        {
            var path = Path.Join(data.Location, file);
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            File.WriteAllBytes(path, bytes);
        }
        return data;
    }

    void Try(string name, byte[] damaged)
    {
        var data = CopyOfWorld();
        File.WriteAllBytes(Path.Join(data.Location, name), damaged);

        var (outcome, expected) = Expect(name == YardFile ? damaged : world[YardFile]);
        outcomes.Add(name == YardFile ? outcome : "another file was damaged: the yard is whole");

        using var game = new Game(new(Trials.Content, data));
        GameManager.Instance.StartUp();
        var store = OvraSerialization.Instance.Records[Yard];
        foreach (var record in expected.Where(record => !IsSame(record, store.Find(record.Id))))
            Fail($"{record} was not read as it was saved.");

        Game.Scenes.Load(Yard);
        for (var step = 0; step < 3; step++) game.Step();
        foreach (var record in expected.Where(record => OvraSerialization.Instance.FindInPlay(record.Id) is null))
            Fail($"{record} is missing.");

        // Leaves the files as they are, for a look when it failed.
        Game.Scenes.Load(SceneLoader.EmptyTitle);
        game.Step();
    }

    // Judged by comparing with the whole file, not by checksums.
    (string Outcome, List<SerializableInternalCC> Records) Expect(byte[] damaged)
    {
        var whole = world[YardFile];
        var (table, records) = (RecordTable.Of(whole, Yard)!, RecordsOf(YardFile));
        if (damaged.AsSpan().SequenceEqual(whole.AsSpan(0, table.RecordsEnd + sizeof(uint))))
            return ("only the table was cut off: all is there", records);

        if (damaged.Length != whole.Length || !IsWhole(..table.Place(0)) || !IsWhole(table.RecordsEnd..))
            return ("head or table damaged: the last good copy", RecordsOf(YardFile + StateIO.LastGoodEnding));

        var older = RecordsOf(YardFile + StateIO.LastGoodEnding).ToDictionary(record => record.Id);
        var mended = records.Select((record, i) =>
            IsWhole(table.Place(i)..(table.Place(i) + table.Length(i))) ? record : older.GetValueOrDefault(record.Id));
        return ("records damaged: only those are from the last good copy", [.. mended.OfType<SerializableInternalCC>()]);

        bool IsWhole(Range range) => damaged.AsSpan(range).SequenceEqual(whole.AsSpan(range));
    }

    List<SerializableInternalCC> RecordsOf(string file) => SceneFile.Read(world[file], Yard).Records;

    void Fail(string why)
    {
        hasFailed = true;
        Console.WriteLine($"FAILED: {why}");
    }
}
