using System.Text.Json.Nodes;

namespace Quarn.SaveTrials;

/// <summary>The game that gets killed. It tells what it found, then plays, and tells each world before saving it.</summary>
static class Victim
{
    public const string Command = "victim";
    public const int Saves = 3;
    public const string Found = "found", Saving = "saving", Saved = "saved", Error = "error";

    // A token changes between the files of two closed places with every save: half a save would show two of it, or none.
    static readonly string[] ClosedPlaces = ["Attic", "Cellar"];
    static readonly IDcomponent Token = new("Attic", 1);

    static WorldRecords Records => OvraSerialization.Instance.Records;

    public static int Live(Folder data, string place, int seed)
    {
        Log.Written += entry =>
        {
            // The trial swaps files, which the game is right to complain of.
            if (entry.IsError && !entry.Message.Contains("another scene"))
                Console.WriteLine($"{Error} {entry.Message.ReplaceLineEndings(" ")}");
        };
        var (visit, random) = (new Visit(data, place, seed), new Random(seed));
        Console.WriteLine($"{Found} {Describe()}");

        for (var saves = 0; saves < Saves; saves++)
        {
            KeepAllFromBeingUsedUp();
            visit.Play(moves: 3, random);
            MoveToken();
            Console.WriteLine($"{Saving} {Describe()}");
            OvraSerialization.Instance.SaveWorld(isPause: true);
            OvraSerialization.Instance.WaitUntilWritten();
            Console.WriteLine(Saved);
        }

        Console.ReadLine(); // Until it is killed, or whoever should do that is gone.
        return 0;
    }

    // What is eaten, binned or cooked comes back at the next start, which would then find more than was saved.
    static void KeepAllFromBeingUsedUp()
    {
        foreach (var item in Game.Scenes.FindAll<Item>(includeInactive: true))
            item.Trashable.Enabled = item.Combine.Enabled = false;
    }

    static void MoveToken()
    {
        var token = Records.FindSerializableInAnyDictionary(Token, out var store) as SerializableBaseCC
            ?? new() { Header = { IDComponent = Token } };
        token.LocalPosition += Vector2.UnitX;
        token.Header.CurrentScene = ClosedPlaces.First(title => title != store?.Title);
        Records.File(token);
    }

    /// <summary>The living things as the robot sees them, from front to back, and where the token is.</summary>
    static string Describe()
    {
        var things = Inspection.State()["things"]!.AsArray().OrderBy(Depth).ThenBy(thing => (string?)thing!["name"])
            .Select(WhatIsSaved);
        var tokens =
            ClosedPlaces.Select(title => $"{title}: {(Records[title].Find(Token) as SerializableBaseCC)?.LocalPosition.X}");
        return string.Join('\t', things.Concat(tokens).Append($"camera: {Game.MainCamera!.Node.X:0.00}"));
    }

    // What is shut away has no depth; its order shows in what its box holds.
    static double Depth(JsonNode? thing) => (bool)thing!["on"]! ? (double)thing["position"]![2]! : double.MaxValue;

    static Node? FindCarried(JsonNode thing) => Things.All.FirstOrDefault(node =>
        node.Parent?.Path == (string?)thing["parent"] && Things.NameOf(node) == (string?)thing["name"]
        && node.GetInParents<Hand>() is not null);

    static string WhatIsSaved(JsonNode? thing)
    {
        thing!["position"]!.AsArray().RemoveAt(2);

        // Arms never hang quite still, so what they carry is measured from its holder.
        if (FindCarried(thing) is { } node)
        {
            var facing = Vector2.UnitX.Turned(node.LocalAngle);
            thing["position"] = new JsonArray(node.LocalX, node.LocalY, facing.X, facing.Y);
        }

        // A container that is shut away is off for the moment only, which is not saved.
        var text = thing.ToJsonString();
        return (bool)thing["on"]! ? text : text.Replace("IsEnabled\":\"false", "IsEnabled\":\"true");
    }
}
