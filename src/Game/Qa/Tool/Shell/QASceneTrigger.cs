namespace Quarn.Qa;

/// <summary>Opens and closes the developers' tool at its key. Only a game that is run from a checkout has one.</summary>
public sealed class QASceneTrigger : IDisposable
{
    public const Key ToolKey = Key.F1;

    const string TemplateName = "QATool";

    QAToggler? tool;

    /// <summary>Listens from the game's first step on, so that the log page also shows what led to opening the tool.</summary>
    public LogInbox Inbox { get; } = new(LogViewer.MostRows);

    public void WatchKey()
    {
        if (Game.World.Input.WentDown(ToolKey)) TriggerTemplate();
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
