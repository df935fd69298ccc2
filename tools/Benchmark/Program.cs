using System.Diagnostics;
using Quarn;
using Quarn.Benchmark;
using Quarn.ContentBuilder;
using Quarn.Desktop;

const int Moving = 30;
const float SecondsToWarmUp = 20f;
const float SecondsToMeasure = 60f;

Log.Written += entry => Console.Error.Write(entry.IsError ? $"{entry}\n" : "");
var data = new Folder(Directory.CreateTempSubdirectory("quarn-").FullName);
var platform = Crowd.AddTo(new(ContentPack.Open(Project.Find().PackFile), data));

using (var window = new GameWindow("Quarn benchmark", 1920, 1080))
using (var session = new Session(platform, new RobotDisplay(window)))
{
    Game.Scenes.Load(Crowd.Title);
    session.Wait(1f);
    var things = Game.Scenes.FindAll<Item>();
    var inView = things.OrderBy(thing => MathF.Abs(thing.Node.X - Game.MainCamera!.Node.X)).ToList();
    foreach (var thing in inView.Take(Moving)) thing.Node.Add<Stroller>();

    session.Wait(SecondsToWarmUp);
    Measure(session, "A third of the place in view");
    Game.MainCamera!.Size *= 3f;
    Measure(session, "All of it in view");
    Sun.SetDay(false);
    Measure(session, "All of it in view, at night");

    Console.WriteLine($"Dropping a thing: {Drop(session, inView[Moving..]):0.000} ms at the median");
    OvraSerialization.Instance.SaveWorld(isPause: true);
    var figures = session.Stats.Take(session.Display);
    Console.WriteLine($"Entering: {figures["loadMs"]} ms, of which the state {figures["loadStateMs"]} ms. Saving: {figures["saveMs"]} ms.");
}
data.Delete("");

static void Measure(Session session, string what)
{
    session.Wait(5f);
    session.Stats.Reset();
    session.Wait(SecondsToMeasure);
    var figures = session.Stats.Take(session.Display);
    Console.WriteLine($"{what}: {figures["frameMs"]!["median"]} ms at the median, {figures["frameMs"]!["p99"]} ms at the 99th of 100, "
        + $"{figures["allocatedBytesPerFrame"]} bytes a frame, {figures["draws"]} draws, {figures["triangles"]} triangles, {figures["memoryMb"]} MB");
}

static double Drop(Session session, List<Item> things)
{
    List<double> times = [];
    foreach (var thing in things.Take(101))
    {
        thing.Node.Y = 2f;
        var began = Stopwatch.GetTimestamp();
        thing.BoxCastDown();
        times.Add(Stopwatch.GetElapsedTime(began).TotalMilliseconds);
        session.Wait(0.2f);
    }
    return times.Order().ElementAt(times.Count / 2);
}
