/*
 * Empties its own inbox on each update and adds a button for each message not yet listed, with the
 * message text as the key. The inbox is made when the component turns on and disposed when it
 * turns off, so messages are gathered only in between.
 */
namespace Quarn.Qa;

/// <summary>A side window that lists each different message once, while it is shown. A tap unfolds the stack trace.</summary>
[MadeByCode]
public sealed class LogConsole : Component, IUpdate
{
    const int MostMessages = 250;

    [Authored] public Node ContentPanel = null!;
    [Authored] public Template LogButtonTemplate = null!;

    readonly OrderedDictionary<string, QALogButton> qaLogs = [];
    LogInbox? inbox;

    [Reported] public int Count => qaLogs.Count;

    [Operation]
    public void ClearLogs()
    {
        foreach (var button in qaLogs.Values) button.Node.Destroy();
        qaLogs.Clear();
    }

    [Operation]
    public void HideStackTrace()
    {
        foreach (var button in qaLogs.Values) button.HideText();
    }

    public void Update(float dt)
    {
        foreach (var entry in inbox!.TakeAll())
            if (!qaLogs.ContainsKey(entry.Message)) Add(entry);
    }

    protected override void TurnedOn() => inbox = new(MostMessages);

    /// <summary>
    /// Ends the inbox's subscription to the log, which would otherwise go on filling it.
    /// </summary>
    protected override void TurnedOff() => inbox?.Dispose();

    void Add(LogEntry entry)
    {
        // At 250 the entry listed longest makes room, and its message can then be listed anew.
        if (qaLogs.Count == MostMessages)
        {
            qaLogs.GetAt(0).Value.Node.Destroy();
            qaLogs.RemoveAt(0);
        }
        var button = qaLogs[entry.Message] = LogButtonTemplate.Instantiate(ContentPanel).Need<QALogButton>();
        button.Show(entry);
    }
}
