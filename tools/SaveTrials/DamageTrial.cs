/*
 * Plays one world, holds its files in memory, and then loads copies of it, each with one file
 * damaged or one mishap done to it. Run picks the place and the file, Try writes the damaged copy
 * and starts a game on it, and Expect works out from the whole bytes which records must come back.
 * The fields place and world tie these together: place must be set before Try, and world keeps the
 * undamaged bytes throughout. A failure sets hasFailed, which ends the loop after the current
 * round and makes the exit code 1.
 */
using System.Diagnostics;

namespace Quarn.SaveTrials;

/// <summary>Starts game after game in one process, each with one damaged file. All the rest must be there.</summary>
sealed class DamageTrial
{
    const int MostMegabytes = 500;

    static readonly TimeSpan Hang = TimeSpan.FromSeconds(30);
    static readonly string[] Places = [.. Titles.OfPlaces(Trials.Content)];

    /// <summary>
    /// The fixed seed gives the same row of random numbers in each run. MishapTrial draws from this
    /// generator too, so an added draw shifts all later choices.
    /// </summary>
    readonly Random random = new(1);
    readonly Dictionary<string, byte[]> world = [];
    readonly Dictionary<IDcomponent, string> homes = []; // The newest file that each record is in.
    readonly List<string> outcomes = [];
    readonly RollCall rollCall = new();
    string place = Places[0];
    bool hasFailed;

    string PlaceFile => FilePaths.ActiveStatePathForScene(place);

    public int Run(int files)
    {
        Log.Written += entry =>
        {
            if (entry.Level == LogLevel.Exception) Fail(entry.ToString());
        };
        var played = KeptWorld.PlayNew(Trials.NewFolder("damage"));
        Keepsakes.Put(played);
        foreach (var name in played.List()) world[name] = played.Read(name);
        foreach (var file in world.Where(file => file.Key.StartsWith(FilePaths.ActiveStates) && file.Key.EndsWith(".dat")))
            foreach (var record in Trials.RecordsIn(file)) homes[record.Id] = file.Key;

        // Has no due time until the loop sets one. Each round sets it anew, so the limit is for
        // one round and not for the whole run. FailFast ends the process even while the main
        // thread hangs in a load.
        using var watchdog = new System.Threading.Timer(
            _ => Environment.FailFast($"A load has taken more than {Hang.TotalSeconds} s."));
        string[] saves = [.. world.Keys.Where(name => name.EndsWith(".dat"))];
        var mishaps = new MishapTrial(world, random, Fail);
        for (var i = 0; i < files && !hasFailed; i++)
        {
            watchdog.Change(Hang, Timeout.InfiniteTimeSpan);
            place = Places[random.Next(Places.Length)];
            // One round in eight may hit any .dat file of the world; the others hit the file of
            // the place that is about to be entered.
            var name = random.Next(8) == 0 ? saves[random.Next(saves.Length)] : PlaceFile;
            // Rounds 3, 7, 11 and so on go to MishapTrial, which uses neither the place nor the
            // name drawn above.
            if (i % 4 == 3) outcomes.Add(mishaps.Try(CopyOfWorld()));
            else Try(name, Damage.Do(world[name], random));
            GC.Collect(); // So that the peak is that of one load.
        }

        var megabytes = Process.GetCurrentProcess().PeakWorkingSet64 / (1024 * 1024);
        Trials.Tally(outcomes);
        Console.WriteLine($"At most {megabytes} MB of memory.");
        return hasFailed || megabytes > MostMegabytes ? 1 : 0;
    }

    /// <summary>
    /// Compares records by the bytes they are written as, so a difference in any saved field
    /// counts. A record that was not found is never the same.
    /// </summary>
    static bool IsSame(SerializableInternalCC expected, SerializableInternalCC? found) =>
        found is not null && SaveDataWriter.ToBytes(expected.Write).SequenceEqual(SaveDataWriter.ToBytes(found.Write));

    // A thing that came with the last save is not in the last good copy: if its record was hit, its parts stay behind unused.
    static IEnumerable<IDcomponent> WholesAndTheirParts(List<SerializableInternalCC> records) => records
        .OfType<SerializableBaseCC>().SelectMany(whole => whole.Hierarchy.Append(whole.Id))
        .Intersect(records.Select(record => record.Id));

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

    /// <summary>
    /// Judges twice: first the records as read from disk, then the things in play once the place
    /// has been entered and has run three steps. A record can be read well and still fail to become
    /// a thing.
    /// </summary>
    void Try(string name, byte[] damaged)
    {
        var data = CopyOfWorld();
        File.WriteAllBytes(Path.Join(data.Location, name), damaged);

        // When another file was hit, the place's own file goes in whole, so all of its records are
        // expected and only the outcome text differs.
        var (outcome, expected) = Expect(name == PlaceFile ? damaged : world[PlaceFile]);
        outcomes.Add(name == PlaceFile ? outcome : "another file was damaged: the place is whole");

        using var game = new Game(new(Trials.Content, data));
        GameManager.Instance.StartUp();
        var store = OvraSerialization.Instance.Records[place];
        foreach (var record in expected.Where(record => !IsSame(record, store.Find(record.Id))))
            Fail($"{record} was not read as it was saved.");

        Game.Scenes.Load(place);
        for (var step = 0; step < 3; step++) game.Step();
        foreach (var id in WholesAndTheirParts(expected).Where(id => OvraSerialization.Instance.FindInPlay(id) is null))
            Fail($"{id} is missing in {place}.");
        rollCall.Take().ForEach(fault => Fail($"{fault} after {name} was damaged."));

        // Leaves the files as they are, for a look when it failed.
        Game.Scenes.Load(SceneLoader.EmptyTitle);
        game.Step();
    }

    // Judged by comparing with the whole file, not by checksums.
    (string Outcome, List<SerializableInternalCC> Records) Expect(byte[] damaged)
    {
        var whole = world[PlaceFile];
        var table = RecordTable.Of(whole, place)!;
        var records = RecordsOf(PlaceFile);
        // A cut that spares the records and the four bytes after them loses nothing, so this case
        // must come before the test of the length, which would send it to the last good copy.
        if (damaged.AsSpan().SequenceEqual(whole.AsSpan(0, table.RecordsEnd + sizeof(uint))))
            return ("only the table was cut off: all is there", records);

        // The length is tested first because IsWhole takes ranges of the whole file, which could
        // lie beyond the end of a shorter one.
        if (damaged.Length != whole.Length || !IsWhole(..table.Place(0)) || !IsWhole(table.RecordsEnd..))
        {
            // A record whose newest home is another file is not expected from the older copy. If a
            // thing moved from this place to another with the last save, homes names the other
            // file and HasStayed drops it here.
            var lastGood = RecordsOf(PlaceFile + StateIO.LastGoodEnding);
            return ("head or table damaged: the last good copy", lastGood.FindAll(HasStayed));
        }

        var older = RecordsOf(PlaceFile + StateIO.LastGoodEnding).ToDictionary(record => record.Id);
        // With three records and a flipped bit in the second, the first and third are expected
        // from this file and the second from the last good copy. If that copy lacks it, the null
        // is filtered out below and nothing is expected.
        var mended = records.Select((record, i) =>
            IsWhole(table.Place(i)..(table.Place(i) + table.Length(i))) ? record : older.GetValueOrDefault(record.Id));
        return ("records damaged: only those are from the last good copy", [.. mended.OfType<SerializableInternalCC>()]);

        bool HasStayed(SerializableInternalCC record) => homes.GetValueOrDefault(record.Id, PlaceFile) == PlaceFile;

        bool IsWhole(Range range) => damaged.AsSpan(range).SequenceEqual(whole.AsSpan(range));
    }

    /// <summary>
    /// Reads the undamaged bytes in world, never the files that a game is running on.
    /// </summary>
    List<SerializableInternalCC> RecordsOf(string file) => SceneFile.Read(world[file], place).Records;

    void Fail(string why)
    {
        hasFailed = true;
        Console.WriteLine($"FAILED: {why}");
    }
}
