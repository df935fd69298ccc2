using System.Text.Json.Nodes;

namespace Quarn.SaveTrials;

/// <summary>The game that gets killed. It tells what it found, then plays, and tells each world before saving it.</summary>
static class Victim
{
    public const string Command = "victim";
    public const string AllOverTown = "town";
    public const int Saves = 3;
    public const string Found = "found", Saving = "saving", Saved = "saved", Error = "error";

    // A token changes between the files of two closed places with every save: half a save would show two of it, or none.
    static readonly string[] ClosedPlaces = ["Attic", "Cellar"];
    static readonly IDcomponent Token = new("Attic", 1);

    // What a television shows is not saved, only its disc and its switch. A pet that was woken on its bed sleeps there again.
    static readonly string[] FleetingValues =
    [
        nameof(Sliding.MoveVelocity), nameof(WindowsOneByOne.LitWindows), "Body/Screen/", $"{nameof(Pet)}.{nameof(Pet.IsAsleep)}",
    ];

    static WorldRecords Records => OvraSerialization.Instance.Records;

    public static int Live(Folder data, string place, int seed)
    {
        Log.Written += entry =>
        {
            // The trial swaps files, which the game is right to complain of.
            if (entry.IsError && !entry.Message.Contains("another scene"))
                Console.WriteLine($"{Error} {entry.Message.ReplaceLineEndings(" ")}");
        };
        var random = new Random(seed);
        var isInTown = place == AllOverTown;
        if (isInTown) place = random.GetItems<string>([.. Titles.OfPlaces(Trials.Content)], 1)[0];
        var visit = new Visit(data, place, seed);
        string Describe() => string.Join('\t', (isInTown ? CallTheRoll() : DescribePlace()).Concat(WhereTheTokenIs()));
        Console.WriteLine($"{Found} {Describe()}");

        for (var saves = 0; saves < Saves; saves++)
        {
            if (isInTown)
            {
                visit.PlayWildly();
            }
            else
            {
                KeepAllFromBeingUsedUp();
                KeepScreensFromTaps();
                visit.Play(moves: 3, random);
            }
            MoveToken();
            Console.WriteLine($"{Saving} {Describe()}");
            OvraSerialization.Instance.SaveWorld(isPause: true);
            OvraSerialization.Instance.WaitUntilWritten();
            Console.WriteLine(Saved);
        }

        Console.ReadLine(); // Until it is killed, or whoever should do that is gone.
        return 0;
    }

    // What is eaten, binned, unwrapped or cooked comes back at the next start, which would then find more than was saved.
    static void KeepAllFromBeingUsedUp()
    {
        foreach (var item in Game.Scenes.FindAll<Item>(includeInactive: true))
            item.Trashable.Enabled = item.Combine.Enabled = item.WrappingComponent.Enabled = false;
    }

    // The film that a tap on a screen chooses is not saved.
    static void KeepScreensFromTaps()
    {
        foreach (var screen in Game.Scenes.FindAll<TvAnimation>()) screen.Node.Get<TouchInputParser>()?.On = false;
    }

    static void MoveToken()
    {
        var token = Records.FindSerializableInAnyDictionary(Token, out var store) as SerializableBaseCC
            ?? new() { Header = { IDComponent = Token } };
        token.LocalPosition += Vector2.UnitX;
        token.Header.CurrentScene = ClosedPlaces.First(title => title != store?.Title);
        Records.File(token);
    }

    static IEnumerable<string> WhereTheTokenIs() =>
        ClosedPlaces.Select(title => $"{title}: {(Records[title].Find(Token) as SerializableBaseCC)?.LocalPosition.X}");

    static IEnumerable<string> CallTheRoll()
    {
        var rollCall = new RollCall();
        foreach (var fault in rollCall.Take()) Log.Error(fault);
        return [$"{rollCall.People} people"];
    }

    /// <summary>The living things as the robot sees them, from front to back.</summary>
    static IEnumerable<string> DescribePlace() => Inspection.State()["things"]!.AsArray()
        .OrderBy(Depth).ThenBy(thing => (string?)thing!["name"]).Select(WhatIsSaved)
        .Append($"camera: {Game.MainCamera!.Node.X:0.00}");

    // What is shut away has no depth; its order shows in what its box holds.
    static double Depth(JsonNode? thing) => (bool)thing!["on"]! ? (double)thing["position"]![2]! : double.MaxValue;

    static IEnumerable<Node> NodesOf(JsonNode thing) => Things.All.Where(node =>
        node.Parent?.Path == (string?)thing["parent"] && node.AuthoredName == (string?)thing["name"]);

    static string WhatIsSaved(JsonNode? thing)
    {
        if (NodesOf(thing!).Any(node => node.GetInParents<SwayBackAndForth>() is not null))
            return $"{thing!["name"]} swings on {thing["parent"]}";

        thing!["position"]!.AsArray().RemoveAt(2);
        var values = thing["values"]!.AsObject();
        foreach (var name in values.Select(value => value.Key).Where(name => FleetingValues.Any(name.Contains)).ToList())
            values.Remove(name);

        // Arms never hang quite still, so what they carry is measured from its holder.
        if (NodesOf(thing).FirstOrDefault(node => node.GetInParents<Hand>() is not null) is { } carried)
        {
            var facing = Vector2.UnitX.Turned(carried.LocalAngle);
            thing["position"] = new JsonArray(carried.LocalX, carried.LocalY, facing.X, facing.Y);
        }

        // A container that is shut away is off for the moment only, which is not saved.
        var text = thing.ToJsonString();
        return (bool)thing["on"]! ? text : text.Replace("IsEnabled\":\"false", "IsEnabled\":\"true");
    }
}
