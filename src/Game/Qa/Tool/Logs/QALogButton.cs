/*
 * Pairs a headline button with a text of details: Show fills both and hides the details, and each
 * tap on the button then toggles them. Showing another entry folds them again.
 */
namespace Quarn.Qa;

/// <summary>One message of the <see cref="LogConsole"/>, in the colour of its level.</summary>
[MadeByCode]
public sealed class QALogButton : Component
{
    [Authored] public QAButton LogButton = null!;
    [Authored] public VornTextView StackTraceMessage = null!;

    public void Show(LogEntry entry)
    {
        LogButton.Set(LogText.Headline(entry), ToggleStackTrace, ToolColors.Of(entry));
        StackTraceMessage.Text = LogText.Details(entry);
        HideText();
    }

    public void HideText() => StackTraceMessage.Node.Active = false;

    public void ToggleStackTrace() => StackTraceMessage.Node.Active = !StackTraceMessage.Node.Active;
}
