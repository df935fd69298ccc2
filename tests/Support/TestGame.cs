using System.Text;
using Quarn.ContentBuilder;
using Quarn.Server;

[assembly: CollectionBehavior(DisableTestParallelization = true)] // Only one game can run at a time.

namespace Quarn.Tests;

/// <summary>A whole game without window, sound device or clock. A logged error that the test did not take fails it.</summary>
public sealed class TestGame : IDisposable
{
    public static readonly ContentKinds Kinds = new(typeof(Game).Assembly, typeof(TestGame).Assembly);

    readonly TemporaryFolder data = new();
    readonly List<LogEntry> errors = [];

    /// <param name="files">Content beside the game's own, such as ("templates/test.quarn", "...").</param>
    public TestGame(params (string Name, string Text)[] files) : this((platform, _) => platform, files) { }

    /// <param name="change">Gives the game another host, date or way to its server.</param>
    public TestGame(Func<Platform, StandInServer, Platform> change, params (string Name, string Text)[] files)
    {
        Log.Written += Note;
        var content = Build(data.Folder, files);
        Server = new(content, data.Folder.Sub(StandInServer.FolderName), () => Game.Time.Local);
        Platform platform = new(content, data.Folder) { Kinds = Kinds, Network = Network.InProcess(Server) };
        Session = new(change(platform with { HasDevelopersTool = true }, Server));
    }

    public static Project Project { get; } = Project.Find();

    /// <summary>The content as the last build packed it.</summary>
    public static ContentPack Shipped => field ??= ContentPack.Open(Project.PackFile);

    public StandInServer Server { get; }

    public Session Session { get; }

    /// <summary>Its reports go into the game's data folder.</summary>
    public Robot Robot => field ??= new(Session, (name, bytes) => data.Folder.Write(name, bytes));

    public World World => Game.World;

    /// <summary>A game that stands in a small scene of these roots, which have had their first step.</summary>
    public static TestGame In(string roots, string templates = "")
    {
        var game = new TestGame(("scenes/Test.quarn", roots), ("templates/test.quarn", templates));
        Game.Scenes.Load("Test");
        game.Step();
        return game;
    }

    public static ContentPack With(ContentPack pack, params (string Name, string Text)[] files) =>
        pack.With(files.Select(file => (file.Name, new Func<byte[]>(() => Encoding.UTF8.GetBytes(file.Text)))));

    /// <summary>The shipped content with these files, and with the default states of the scenes among them.</summary>
    public static ContentPack Build(Folder data, params (string Name, string Text)[] files)
    {
        if (files.Length == 0) return Shipped;

        // A test's "scenes/Title.quarn" replaces the whole of a shipped scene, also one that is a folder.
        var scenes = files.Where(file => file.Name.StartsWith("scenes/")).Select(file => Path.ChangeExtension(file.Name, null));
        var pack = With(scenes.Aggregate(TestArt.AddTo(Shipped), (rest, scene) => rest.Without($"{scene}/")), files);
        var titles = scenes.Select(scene => scene.Split('/')[1]);
        return DefaultStates.AddTo(new(pack, data) { Kinds = Kinds, Problems = new() }, titles);
    }

    /// <summary>The first node of the active scene whose path ends so.</summary>
    public Node Find(string path) => World.Scenes.Active.Roots
        .SelectMany(root => root.Walk(includeInactive: true))
        .First(node => $"/{node.Path}".EndsWith($"/{path}"));

    public T Get<T>(string path) where T : class => Find(path).Need<T>();

    public void Step(int steps = 1)
    {
        for (var i = 0; i < steps; i++) Session.Step();
    }

    public void WaitUntil(string what, Func<bool> holds, float seconds = 10f) =>
        Assert.True(Session.StepUntil(holds, seconds), $"Waited in vain until {what}.");

    /// <summary>The errors logged so far, which then no longer fail the test.</summary>
    public string[] TakeErrors()
    {
        lock (errors)
        {
            string[] messages = [.. errors.Select(error => error.Message)];
            errors.Clear();
            return messages;
        }
    }

    public void Dispose()
    {
        Session.Dispose();
        Log.Written -= Note;
        data.Dispose();
        if (errors.Count > 0) Assert.Fail($"{errors.Count} errors were logged:\n{string.Join('\n', errors.Take(5))}");
    }

    void Note(LogEntry entry)
    {
        lock (errors)
            if (entry.IsError) errors.Add(entry);
    }
}
