namespace Quarn.Qa;

/// <summary>Opens and closes the developers' tool at its keys. Only a game that is run from a checkout has one.</summary>
public sealed class QASceneTrigger : IDisposable
{
    const string TemplateName = "QATool";

    QAToggler? tool;

    /// <summary>Listens from the game's first step on, so that the log page also shows what led to opening the tool.</summary>
    public LogInbox Inbox { get; } = new(LogViewer.MostRows);

    public void WatchKey()
    {
        // Far apart, so that no small hand presses both.
        if (Game.World.Input.WentDown(Key.F12) && Game.World.Input.IsHeld(Key.LeftShift)) TriggerTemplate();
    }

    public void Dispose() => Inbox.Dispose();

    void TriggerTemplate()
    {
        if (tool.Exists()) tool.IsShown = !tool.IsShown;
        else
        {
            tool = Game.Content.Template(TemplateName).Instantiate().Need<QAToggler>();
            tool.Node.SurviveSceneChanges();
        }
    }
}
