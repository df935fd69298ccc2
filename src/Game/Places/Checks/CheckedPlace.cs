namespace Quarn.Places;

/// <summary>The open place of a game that does not play: all nodes are created, travellers too, and none started.</summary>
public sealed class CheckedPlace
{
    /// <summary>A node with this tag, and all below it, is laid out against the rules on purpose.</summary>
    const string FreeLayoutTag = "FreeLayout";

    static readonly List<IPlaceCheck> Checks =
    [
        .. typeof(IPlaceCheck).Assembly.GetTypes()
            .Where(type => type.IsClass && type.IsAssignableTo(typeof(IPlaceCheck)))
            .Select(type => (IPlaceCheck)Activator.CreateInstance(type)!),
    ];

    readonly ContentProblems problems;

    CheckedPlace(ContentProblems problems) => this.problems = problems;

    public string Title { get; } = Game.Scenes.Active.Title;

    /// <summary>None in the list of the cast.</summary>
    public ScrollingBackground? Scrolling { get; } = Game.Scenes.Find<ScrollingBackground>();

    public Camera? Camera => field ??= All<Camera>().Find(camera => camera.IsMain);

    /// <summary>All that the view can show, with the hidden part of the place where it has one.</summary>
    public Rect? Extent => Scrolling?.TouchArea?.WorldRect is { } usual
        ? usual.Including(Scrolling.AlternativeTouchArea?.WorldRect ?? usual)
        : null;

    public static void RunChecks(ContentProblems problems)
    {
        var place = new CheckedPlace(problems);
        foreach (var check in Checks) check.Check(place);
    }

    /// <summary>Also those that are switched off.</summary>
    public List<T> All<T>() where T : class
    {
        List<T> found = [];
        foreach (var root in Game.Scenes.Active.Roots) root.GetAllInChildren(includeInactive: true, found);
        return found;
    }

    /// <summary>Those to which the rules of layout apply.</summary>
    public List<T> LaidOut<T>() where T : Component => All<T>().FindAll(component => !HasFreeLayout(component.Node));

    /// <summary>The author is shown the line in the place's own files, also for a part that a template brought.</summary>
    public void Complain(Node node, string message) =>
        problems.Add(node.Source, $"{(node.Scene is null ? node.Path : $"{Title}/{node.Path}")}: {message}");

    static bool HasFreeLayout(Node? node) => node is not null && (node.Tag == FreeLayoutTag || HasFreeLayout(node.Parent));
}
