namespace Quarn.Core;

/// <summary>Makes its node's screen button lead to a scene of the catalogue.</summary>
public sealed class LoadSceneButtonListener : Component, IChecksContent
{
    [Authored] public string SceneName = "";

    public void CheckContent(Action<string> complain)
    {
        if (SceneName == "") complain("Scene variable not set!");
    }

    protected override void Created() => Node.Need<PointerTarget>().Clicked += ButtonTapped;

    void ButtonTapped()
    {
        if (SceneName == "" || LoadingManager.LockGuiInteractions) return;

        if (PlaysetPlugin.CurrentApp.FindScene(SceneName) is not null) SceneExit.LeaveFor(SceneName);
        else Log.Error($"Error getting scene! There is no \"{SceneName}\".");
    }
}
