/*
 * Takes the new entries from the scene trigger's inbox on each update, adds a row for each and
 * scrolls to the end. A row selects itself on arrival, through the same function that its button
 * calls when tapped.
 */
namespace Quarn.Qa;

/// <summary>The tool's log page: the latest messages in their order, and the details of the selected one.</summary>
[MadeByCode]
public sealed class LogViewer : Component, IUpdate
{
    public const int MostRows = 250;

    [Authored] public VornScrollView List = null!;
    [Authored] public Template LogEntryTemplate = null!;
    [Authored] public VornTextView StackTraceText = null!;

    readonly Queue<(LogEntry Entry, Node Node)> rows = [];
    Node? selected;

    public IEnumerable<LogEntry> Entries => rows.Select(row => row.Entry);

    public void Update(float dt)
    {
        var news = Game.State<QASceneTrigger>().Inbox.TakeAll();
        if (news.Length == 0) return;

        foreach (var entry in news) AddRow(entry);
        VornUIManager.UpdateUI();
        // Reads the content's height, so the layout must be updated just before. Content of 900 in
        // a list of 600 gives -300; content shorter than the list gives 0.
        List.ScrollToPosition(new(0f, MathF.Min(0f, List.Size.Y - List.GetContentView().Size.Y)), animated: false);
    }

    void AddRow(LogEntry entry)
    {
        if (rows.Count == MostRows) rows.Dequeue().Node.DestroyAtOnce();

        var row = LogEntryTemplate.Instantiate(List.GetContentView().Node);
        var button = row.Need<QAButton>();
        button.Set(LogText.Headline(entry), Select, ToolColors.Of(entry));
        rows.Enqueue((entry, row));
        Select();

        void Select()
        {
            // The row selected before may have been destroyed to make room, so it is checked
            // before its mark is taken off.
            selected.OrNull()?.Find("Mark")!.Active = false;
            selected = row;
            selected.Find("Mark")!.Active = true;
            StackTraceText.Text = LogText.Details(entry);
        }
    }
}
