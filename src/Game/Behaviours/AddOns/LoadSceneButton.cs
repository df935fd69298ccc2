/*
 * Listens to the prop's stateless tap while it is turned on, and hands the authored scene name to
 * SceneExit when one comes.
 */
namespace Quarn.Behaviours;

/// <summary>Makes a prop, such as a door, lead to another scene when it is tapped.</summary>
public sealed class LoadSceneButton : Component, IChecksContent
{
    [Authored] public string SceneName = "";

    /// <summary>
    /// An EffectObject on the node wins over a SceneObject; with neither this is null, and
    /// subscribing does nothing.
    /// </summary>
    StatelessTappableObject? Tappable =>
        Node.Get<EffectObject>()?.StatelessTappable ?? Node.Get<SceneObject>()?.StatelessTappable;

    public void CheckContent(Action<string> complain)
    {
        if (Tappable is not { Enabled: true }) complain("A LoadSceneButton needs a prop whose StatelessTappable is enabled.");
        if (!World.Content.SceneTitles.Contains(SceneName)) complain($"There is no scene \"{SceneName}\" to lead to.");
    }

    protected override void TurnedOn() => Tappable?.OnTapped += OnTap;

    protected override void TurnedOff() => Tappable?.OnTapped -= OnTap;

    void OnTap() => SceneExit.LeaveFor(SceneName);
}
