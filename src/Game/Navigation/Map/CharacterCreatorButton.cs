namespace Quarn.Navigation;

/// <summary>The map's shortcut into the character creator.</summary>
public sealed class CharacterCreatorButton : BaseButton
{
    [Authored] public string SceneName = "";

    /// <summary>Null in a product without a creator.</summary>
    public PlaysetScene? Creator => PlaysetPlugin.GetPlaysetScene(SceneName);

    public event Action? Leaving;

    protected override void Action()
    {
        if (Creator is not { } creator) return;

        Leaving?.Invoke();
        TouchParserManager.Instance.ReleaseAll();
        LoadingManager.TransitionToScene(creator);
    }
}
