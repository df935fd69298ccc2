/*
 * Runs the game in a real window on Crowd's scene, with its data in a temporary folder, and prints
 * times for frames, drops, entering and saving. The measurements build on each other: the
 * strollers keep walking, the camera stays wide and the night stays on for all that follows, so
 * changing their order changes what the figures mean. The data folder is deleted only after the
 * session and the window are disposed.
 */
using System.Diagnostics;
using Quarn;
using Quarn.Benchmark;
using Quarn.ContentBuilder;
using Quarn.Desktop;

const int Moving = 30;
const int Drops = 101;
const float SecondsToWarmUp = 20f;
const float SecondsToMeasure = 60f;

CodeWarmUp.Begin();
Log.Written += entry => Console.Error.Write(entry.IsError ? $"{entry}\n" : "");
var data = new Folder(Directory.CreateTempSubdirectory("quarn-").FullName);
var platform = Crowd.AddTo(new(ContentPack.Open(Project.Find().PackFile), data));

using (var window = new GameWindow("Quarn benchmark", new(1920, 1080)))
using (var session = new Session(platform, new RobotDisplay(window)))
{
    Game.Scenes.Load(Crowd.Title);
    session.Wait(1f);
    var camera = Game.MainCamera!;
    // The nearest things get the strollers, so that they move within the first, narrow view. The
    // drops take the things after them, which no Stroller moves meanwhile.
    var nearestFirst = Game.Scenes.FindAll<Item>().OrderBy(thing => MathF.Abs(thing.Node.X - camera.Node.X)).ToList();
    foreach (var thing in nearestFirst.Take(Moving)) thing.Node.Add<Stroller>();

    TimeFrames(session, "A third of the place in view");
    camera.Size *= 3f;
    TimeFrames(session, "All of it in view");
    Sun.SetIsDay(false);
    TimeFrames(session, "All of it in view, at night");
    TimeDrops(session, nearestFirst.Skip(Moving).Take(Drops));

    OvraSerialization.Instance.SaveWorld(isPause: true);
    var figures = session.Stats.Take(session.Display);
    Console.WriteLine($"Entering: {figures["loadMs"]} ms, of which the saved state {figures["loadStateMs"]} ms");
    Console.WriteLine($"Saving: {figures["saveMs"]} ms");
}
data.Delete("");

static void TimeFrames(Session session, string what)
{
    session.Wait(SecondsToWarmUp);
    // Drops what was counted while warming up, so that the figures cover only the 60 seconds that
    // follow.
    session.Stats.Reset();
    session.Wait(SecondsToMeasure);
    var figures = session.Stats.Take(session.Display);
    var frame = figures["frameMs"]!;
    Console.WriteLine($"{what}: {frame["median"]} ms at the median, {frame["p99"]} ms at the 99th of 100, "
        + $"{figures["allocatedBytesPerFrame"]} bytes a frame, {figures["draws"]} draws, {figures["memoryMb"]} MB");
}

static void TimeDrops(Session session, IEnumerable<Item> things)
{
    List<double> times = [];
    foreach (var thing in things)
    {
        thing.Node.Y = 2f;
        var began = Stopwatch.GetTimestamp();
        thing.BoxCastDown();
        times.Add(Stopwatch.GetElapsedTime(began).TotalMilliseconds);
        session.Wait(0.2f);
    }
    times.Sort();
    // With 101 sorted times the median is times[50], and times[^2] is times[99], which leaves out
    // only the slowest.
    Console.WriteLine($"Dropping a thing: {times[times.Count / 2]:0.000} ms at the median, {times[^2]:0.000} ms at the 99th");
}
