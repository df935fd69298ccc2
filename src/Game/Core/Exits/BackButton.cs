namespace Quarn.Core;

/// <summary>Leads back to the map, on a tap or on Escape.</summary>
public sealed class BackButton : Component, IUpdate, IVornButtonListener
{
    /// <summary>Raised for a tap, not for the key.</summary>
    public event Action? BackButtonPressed;

    /// <summary>Like <see cref="BackButtonPressed"/>, but for any back button.</summary>
    public static event Action? StaticBackButtonPressed
    {
        add => Game.State<Listeners>().Pressed += value;
        remove => Game.State<Listeners>().Pressed -= value;
    }

    public void Update(float dt)
    {
        if (!World.Input.WentDown(Key.Escape) || LoadingManager.LockGuiInteractions) return;

        if (!Game.Scenes.FindAll<IClosesOnEscape>().Exists(static open => open.TryClose())) Leave();
    }

    public void ButtonTapped(VornButton button)
    {
        if (LoadingManager.LockGuiInteractions) return;

        Guarded.Raise(BackButtonPressed, "going back");
        Guarded.Raise(Game.State<Listeners>().Pressed, "going back");
        button.SpringBack();
        AudioManager.Play(ResourcePackageGeneral.Instance?.Sfx_GUIButtonBack);
        Leave();
    }

    protected override void Created() => Node.Need<VornButton>().AddListener(this);

    // Leaves for the map, or for the start screen in a product without a map.
    static void Leave() =>
        SceneExit.LeaveFor((PlaysetPlugin.Map ?? PlaysetPlugin.StartScene)?.Title ?? PlaysetPlugin.GlobalMapTitle);

    sealed class Listeners
    {
        public Action? Pressed { get; set; }
    }
}
