using System.Diagnostics;
using System.Text;

namespace Quarn.SaveTrials;

/// <summary>Times a place of 600 things. Each start is a new process, so that its first visit meets cold code.</summary>
static class SpeedTrial
{
    public const string Command = "visit";

    const string Title = "Crowd";
    const string Shipped = "shipped";
    const int Things = 600;
    const int Steps = 2000;

    static readonly string[] Templates = ["Red apple", "Teddy", "Wooden tray", "Red ball", "Banana", "Red chair"];

    static ContentPack Content => Trials.Content.With([($"scenes/{Title}.quarn", () => Encoding.UTF8.GetBytes(Crowd()))]);

    public static int Run()
    {
        var data = Trials.NewFolder("speed");
        using (new Game(new(Content, data) { IsPlaying = false }))
            foreach (var (name, read) in DefaultStates.Make([Title])) data.Sub(Shipped).Write(name, read());

        for (var start = 0; start < 3; start++)
        {
            using var game = Trials.StartOwnProcess(Command, data.Location);
            Console.WriteLine(game.StandardOutput.ReadToEnd());
        }
        return 0;
    }

    public static int Visit(Folder data)
    {
        Log.Written += entry => Console.Write(entry.IsError ? $"{entry}\n" : "");
        var shipped = data.Sub(Shipped);
        var states = shipped.List().Select(name => (name, new Func<byte[]>(() => shipped.Read(name))));
        using var game = new Game(new(Content.With(states), data));
        var world = OvraSerialization.Instance;
        foreach (var visit in (string[])["First visit ", "Second visit"])
        {
            Game.Scenes.Load(Title);
            for (var step = 0; step < 10; step++) game.Step();

            world.SaveWorld(isPause: false);
            var (load, save) = (world.LastLoadTime.TotalMilliseconds, world.LastSaveTime.TotalMilliseconds);
            Console.WriteLine($"{visit}: {world.ComponentContainersInPlay.Count} records, load {load:0} ms, save {save:0} ms");
        }
        TimeDragging(world.ComponentContainersInPlay.Values.OfType<Item>().First().DepthSorting);
        return 0;
    }

    static string Crowd() => string.Join('\n', Enumerable.Range(0, Things)
        .Select(i => (Number: i, Template: Templates[i % Templates.Length], X: 1 + i * 0.1, Y: i % 13 * 0.1 - 5.6))
        .Select(thing => $$"""Thing{{thing.Number}}: { is: "{{thing.Template}}", at: [{{thing.X}}, {{thing.Y}}] }""")
        .Prepend("""Place: { is: "Play scene", right: 64 }"""));

    static void TimeDragging(DepthSort dragged)
    {
        dragged.ForceToFront = true;
        var (began, allocated) = (Stopwatch.GetTimestamp(), GC.GetAllocatedBytesForCurrentThread());
        for (var step = 0; step < Steps; step++)
        {
            dragged.Node.Y = step % 100 * 0.1f - 5f;
            dragged.Sort();
            SceneDepthHandler.Instance.LateUpdate(Clock.StepSeconds);
        }
        var (took, garbage) = (Stopwatch.GetElapsedTime(began), GC.GetAllocatedBytesForCurrentThread() - allocated);
        Console.WriteLine($"Sorting in a drag: {took.TotalMilliseconds / Steps:0.000} ms and {garbage / Steps} bytes a step");
    }
}
