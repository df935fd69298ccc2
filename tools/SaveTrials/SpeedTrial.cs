using System.Diagnostics;
using System.Text;

namespace Quarn.SaveTrials;

/// <summary>Times a place of 600 things. The first visit is the one that counts most: there the code is still cold.</summary>
static class SpeedTrial
{
    const string Title = "Crowd";
    const int Things = 600;
    const int Steps = 2000;

    static readonly string[] Templates = ["Red apple", "Teddy", "Wooden tray", "Red ball", "Banana", "Red chair"];

    public static int Run()
    {
        Log.Written += entry => Console.Write(entry.IsError ? $"{entry}\n" : "");
        var data = Yard.NewFolder("speed");
        var platform = new Platform(Yard.Content.With([($"scenes/{Title}.quarn", () => Encoding.UTF8.GetBytes(Crowd()))]), data);
        platform = platform with { Content = DefaultStates.AddTo(platform, [Title]) };

        for (var start = 1; start <= 3; start++)
        {
            using var game = new Game(platform);
            Game.Scenes.Load(Title);
            for (var step = 0; step < 10; step++) game.Step();

            var world = OvraSerialization.Instance;
            world.SaveWorld(isPause: true);
            Console.WriteLine($"Start {start}: {world.ComponentContainersInPlay.Count} records, " +
                $"loaded in {world.LastLoadTime.TotalMilliseconds:0.0} ms, saved in {world.LastSaveTime.TotalMilliseconds:0.0} ms");
            if (start == 3) TimeDragging(world.ComponentContainersInPlay.Values.OfType<Item>().First().DepthSorting);
        }
        return 0;
    }

    static string Crowd() => string.Join('\n', Enumerable.Range(0, Things)
        .Select(i => $$"""Thing{{i}}: { is: "{{Templates[i % Templates.Length]}}", at: [{{1 + i * 0.1}}, {{-5.6 + i % 13 * 0.1}}] }""")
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
        Console.WriteLine($"Sorting a dragged thing: {took.TotalMilliseconds / Steps:0.000} ms and {garbage / Steps} bytes a step");
    }
}
