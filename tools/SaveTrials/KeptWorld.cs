using System.IO.Compression;
using System.Text;
using Quarn.ContentBuilder;

namespace Quarn.SaveTrials;

/// <summary>A saved world, played with in every place, and what each place shows of it. It stands for the children's.</summary>
public static class KeptWorld
{
    const string Archive = "world.zip";
    const int Looks = 4;

    static readonly Folder Tests = new(Path.Join(Project.Find().Root, "tests"));
    static readonly Folder Kept = Tests.Sub("KeptWorld");

    public static Folder Unpack(Folder data)
    {
        ZipFile.ExtractToDirectory(Path.Join(Kept.Location, Archive), data.Location);
        return data;
    }

    /// <summary>The facts that must hold after entering the place.</summary>
    public static IEnumerable<string> FactsOf(string place) => Kept.TryRead($"{place}.txt") is { } text
        ? Census.Read(Encoding.UTF8.GetString(text))
        : throw new FileNotFoundException(
            $"{place} has no text in tests/KeptWorld yet. This writes it: tools/SaveTrials/run census {place}");

    /// <summary>Plays a new world in place of the kept one.</summary>
    internal static int Keep()
    {
        var data = PlayNew(Trials.NewFolder("kept"));
        Kept.Delete(Archive);
        Directory.CreateDirectory(Kept.Location);
        ZipFile.CreateFromDirectory(data.Location, Path.Join(Kept.Location, Archive), CompressionLevel.SmallestSize, false);
        return TakeCensus([]);
    }

    /// <summary>Plays with everything in every place, and gives each file a last good copy.</summary>
    internal static Folder PlayNew(Folder data)
    {
        using var session = new Session(Trials.WithServer(data));
        var robot = new Robot(session, (_, _) => { });
        session.Launch();
        robot.Play(Encoding.UTF8.GetString(Tests.Read("Robot/town/family-day.robot")));
        foreach (var place in Titles.OfPlaces(Trials.Content)) robot.Play($"goto \"{place}\"\nrummage\nmonkey 90\nwait 10");
        foreach (var place in Titles.OfPlaces(Trials.Content)) robot.Play($"goto \"{place}\"\nmonkey 10\nwait 10");
        return data;
    }

    /// <summary>Writes down what is the same at every look: not what chance, the clock or a running machine changes.</summary>
    /// <param name="places">Titles. None stands for the whole town.</param>
    internal static int TakeCensus(string[] places)
    {
        var town = Titles.OfPlaces(Trials.Content).ToList();
        if (places.Except(town).FirstOrDefault() is { } unknown)
        {
            Console.Error.WriteLine($"There is no place \"{unknown}\".{Spelling.Suggest(unknown, town)}");
            return 2;
        }

        foreach (var place in places is [] ? town : [.. places])
        {
            var facts = Enumerable.Range(1, Looks).Select(seed => Look(place, seed)).Aggregate((a, b) => [.. a.Intersect(b)]);
            Kept.Write($"{place}.txt", Encoding.UTF8.GetBytes(Census.Write(facts)));
        }
        return 0;
    }

    static List<string> Look(string place, int seed)
    {
        using var visit = new Visit(Unpack(Trials.NewFolder("kept")), place, seed);
        visit.Wait(seed - 1);
        return Census.Take();
    }
}
