using System.Diagnostics;
using Quarn.ContentBuilder;
using Quarn.Server;

namespace Quarn.SaveTrials;

/// <summary>What all trials need.</summary>
static class Trials
{
    public static ContentPack Content { get; } = ContentPack.Open(Project.Find().PackFile);

    /// <summary>An empty folder under out/, which stays for a look when a trial fails.</summary>
    public static Folder NewFolder(string name)
    {
        var trials = new Folder(Path.Join(Project.Find().Root, "out", "save-trials"));
        trials.Delete(name);
        return trials.Sub(name);
    }

    /// <summary>With a stand-in server, whose own files are not among the game's.</summary>
    public static Platform WithServer(Folder data) => new(Content, data)
    {
        Network = Network.InProcess(new StandInServer(Content, NewFolder("server"), () => Game.Time.Local)),
    };

    /// <summary>This program once more, with its input and output in the caller's hands.</summary>
    public static Process StartOwnProcess(params string[] arguments) =>
        Process.Start(new ProcessStartInfo("dotnet", [typeof(Trials).Assembly.Location, .. arguments])
        {
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
        })!;

    public static void Tally(IEnumerable<string> outcomes)
    {
        foreach (var (outcome, count) in outcomes.Order().CountBy(outcome => outcome)) Console.WriteLine($"{count,5} {outcome}");
    }

    public static List<SerializableInternalCC> RecordsIn(KeyValuePair<string, byte[]> file)
    {
        var title = FilePaths.SceneTitleOf(file.Key)!;
        return SceneFile.Read(file.Value, title, hasCameraPositions: title == PlaysetPlugin.CacheSceneTitle).Records;
    }
}
