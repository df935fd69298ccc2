namespace Quarn.Qa;

/// <summary>The root of the developers' tool: shows one page at a time, and the two side windows.</summary>
/// <remarks>Its node stays active while the tool is hidden, so what a page repeats on it goes on.</remarks>
[MadeByCode]
public sealed class QAToggler : Component, IUpdate
{
    const int TabsInARow = 5;
    const float SlowestChangeOfScene = 0.25f;

    [Authored] public Node Windows = null!;
    [Authored] public Node LogConsole = null!;
    [Authored] public Node ObjectDebugWindow = null!;

    /// <summary>Its children are the pages, and their names the tabs.</summary>
    [Authored] public Node Pages = null!;

    [Authored] public VornView Tabs = null!;
    [Authored] public VornTextView PageText = null!;

    [Reported] public int CurrentPage { get; private set; }

    [Reported]
    public bool IsShown
    {
        get => Windows.Active;
        set => Windows.Active = Node.Need<Canvas>().On = value;
    }

    [Operation] public void TurnPage() => TurnPage(CurrentPage + 1);

    [Operation] public void TurnBackPage() => TurnPage(CurrentPage - 1);

    [Operation] public void ToggleConsole() => LogConsole.Active = !LogConsole.Active;

    [Operation] public void ToggleObjectDebugWindow() => ObjectDebugWindow.Active = !ObjectDebugWindow.Active;

    [Operation] public void DisableQATool() => IsShown = false;

    public void Update(float dt)
    {
        // A change of scene blocks the tool's buttons too, and would never end while time stands still.
        if (LoadingManager.LockGuiInteractions && World.Time.Scale < SlowestChangeOfScene) World.Time.Scale = 1f;
    }

    protected override void Start()
    {
        var tabs = new QAHelper(Tabs);
        tabs.Row(TabsInARow);
        foreach (var (index, page) in Pages.Children.Index())
            tabs.QAButton(page.Name, () => TurnPage(index)).ChosenWhile(() => CurrentPage == index);
        TurnPage(0);
    }

    void TurnPage(int wanted)
    {
        CurrentPage = (wanted + Pages.Children.Count) % Pages.Children.Count;
        foreach (var (index, page) in Pages.Children.Index()) page.Active = index == CurrentPage;
        PageText.Text = $"{CurrentPage + 1}>";
    }
}
