namespace Quarn.Tests;

/// <summary>Two small places on one data folder, played by game after game, whose content may change between them.</summary>
public sealed class SavedWorld : IDisposable
{
    public const string Templates = """
        "Test fixture": { ComponentContainer: { DepthSorting: { SortingType: Base } }, CollisionArea: {} }
        "Test cupboard": {
          is: "Test fixture"
          children: { Upper: { at: [0, 2], ComponentContainer: {} }, Lower: { ComponentContainer: {} } }
        }
        "Test cup": {
          Item: { ForceTransferableBetweenLocations: true, Drag: { Enabled: true }, ScaleComponent: { ScaleTransform: Inside } }
          CollisionArea: {}
          children: { Inside: { at: [0, 0.5], ComponentContainer: {} } }
        }
        "Test tray": { is: "Test cup", children: { Inside: { children: { Spoon: { is: "Test cup", at: [0.25, 0] } } } } }
        """;

    public const string Kitchen = """
        Corner: { at: [10, 0], children: { Stool: { is: "Test fixture", at: [1, -1] }, Jug: { is: "Test cup", at: [2, -2] } } }
        Cupboard: { is: "Test cupboard", at: [-3, 0] }
        Mug: { is: "Test cup", under: "/Cupboard/Upper", at: [0.5, 0], angle: 20 }
        Cup: { is: "Test cup", at: [1, -3] }
        Tray: { is: "Test tray", at: [4, -3] }
        """;

    const string Basics = """Loader: { LoadWorldHandler: {} }, Camera: { at: [0, 0, -10], Camera: {} }""";

    readonly TemporaryFolder data = new();
    readonly Dictionary<string, string> files = [];
    readonly List<LogEntry> log = [];
    readonly string kitchenBasics;
    Game? game;

    public SavedWorld(string kitchen = Kitchen, string? templates = null, string basics = Basics)
    {
        kitchenBasics = basics;
        Log.Written += Note;
        SetVersion(1);
        files["scenes/Garden.quarn"] = $$"""{{Basics}}, Bench: { is: "Test fixture" }""";
        Author(kitchen, templates);
        Start("Kitchen");
    }

    public StubbornFolder Data => data.Folder;

    public ListeningHost Host { get; } = new();

    public WorldRecords Records => OvraSerialization.Instance.Records;

    public static List<ComponentContainer> Things =>
        Game.Scenes.FindAll<ComponentContainer>(includeInactive: true).FindAll(thing => thing.IsBaseObject);

    public ComponentContainer this[string path] =>
        Game.Scenes.FindAll<ComponentContainer>(includeInactive: true)
            .Single(thing => $"/{thing.Node.Path}".EndsWith($"/{path}"));

    public static bool Has(string name) => Things.Exists(thing => thing.Node.Name == name);

    /// <summary>Everything that a child could tell apart, in the order from front to back.</summary>
    public static string[] Picture() => [.. Things.OrderBy(thing => thing.Node.Z).Select(thing =>
        $"{thing.Node.Name} {thing.Id} in {thing.Holder?.Id} " +
        $"at {thing.Node.X:0.000} {thing.Node.Y:0.000} turned {thing.Node.Angle:0.0} {(thing.Node.Active ? "on" : "off")}")];

    /// <summary>Counts from the next start.</summary>
    public void Author(string kitchen, string? templates = null)
    {
        files["scenes/Kitchen.quarn"] = $"{kitchenBasics}\n{kitchen}";
        files["templates/test/test.quarn"] = templates ?? Templates;
    }

    /// <summary>Counts from the next start.</summary>
    public void SetVersion(int version) => files["settings/product.quarn"] = $$"""
        product: {
          kind: ProductInfo, ConfigurationId: test, Version: {{version}}, Scenes: ["Locations/Kitchen", "Locations/Garden"]
        }
        """;

    public void Start(string place = "Kitchen")
    {
        Launch();
        Enter(place);
    }

    /// <summary>As F5 does.</summary>
    public void StartWithChangedContent()
    {
        var earlier = Game.Content.Pack;
        Launch();
        MovedInContent.BeginAnew(earlier);
        Enter("Kitchen");
    }

    public void Quit()
    {
        game?.Dispose();
        game = null;
    }

    public void Enter(string place)
    {
        LoadWorldHandler.Current?.Save(isPause: false);
        Game.Scenes.Load(place);
        Step(3);
    }

    public void Step(int steps = 1)
    {
        for (var i = 0; i < steps; i++) game!.Step();
    }

    public void Put(string thing, string? on, float x, float y)
    {
        var moved = this[thing];
        moved.AttachTo(on is null ? null : this[on].Node);
        moved.Node.Position2D = new(x, y);
        moved.DepthSorting.Sort();
        Step();
    }

    /// <summary>The errors logged so far, which then no longer fail the test.</summary>
    public string[] TakeErrors()
    {
        lock (log)
        {
            string[] errors = [.. log.Where(entry => entry.IsError).Select(entry => entry.ToString())];
            log.Clear();
            return errors;
        }
    }

    public void Dispose()
    {
        Quit();
        Log.Written -= Note;
        data.Dispose();
        if (TakeErrors() is [_, ..] errors) Assert.Fail(string.Join('\n', errors.Take(5)));
    }

    void Launch()
    {
        Quit();
        game = new(new(TestGame.Build(Data, [.. files.Select(file => (file.Key, file.Value))]), Data)
        {
            Host = Host,
            Kinds = TestGame.Kinds,
        });
        GameManager.Instance.StartUp();
    }

    void Note(LogEntry entry)
    {
        lock (log) log.Add(entry);
    }
}
