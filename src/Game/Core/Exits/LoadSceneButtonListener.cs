/*
 * On a tap, looks the authored title up in the product's scene list and leaves through SceneExit,
 * which settles and saves the place first.
 */
namespace Quarn.Core;

/// <summary>Makes the screen button beside it lead to a scene of the catalogue.</summary>
public sealed class LoadSceneButtonListener : Component, IVornButtonListener, IChecksContent
{
    [Authored] public string SceneName = "";

    public void CheckContent(Action<string> complain)
    {
        if (SceneName == "") complain("Scene variable not set!");
    }

    public void ButtonTapped(VornButton button)
    {
        if (SceneName == "" || LoadingManager.LockGuiInteractions) return;

        // Only listed scenes pass: GetPlaysetScene would also accept the two that are never
        // loaded.
        if (PlaysetPlugin.CurrentApp.FindScene(SceneName) is not null) SceneExit.LeaveFor(SceneName);
        else Log.Error($"Error getting scene! There is no \"{SceneName}\".");
    }

    protected override void Created() => Node.Need<VornButton>().AddListener(this);
}
