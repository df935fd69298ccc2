namespace Quarn.Core;

/// <summary>Leads back to the map, on a tap or on Escape.</summary>
public sealed class BackButton : Component, IUpdate
{
    const float BigScale = 1.2f;
    const float SquashedScale = 0.8f;
    const float GrowthRate = 5f;

    PointerTarget target = null!;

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
        Node.LocalScale = Maths.Lerp(Node.LocalScale, new(target.IsPointedAt ? BigScale : 1f), dt * GrowthRate);
        if (World.Input.WentDown(Key.Escape) && !LoadingManager.LockGuiInteractions) Leave();
    }

    protected override void Created()
    {
        target = Node.Need<PointerTarget>();
        target.Clicked += OnRelease;
    }

    // Leaves for the map, or for the start screen in a product without a map.
    static void Leave() =>
        SceneExit.LeaveFor((PlaysetPlugin.Map ?? PlaysetPlugin.StartScene)?.Title ?? PlaysetPlugin.GlobalMapTitle);

    void OnRelease()
    {
        if (LoadingManager.LockGuiInteractions) return;

        Guarded.Raise(BackButtonPressed, "going back");
        Guarded.Raise(Game.State<Listeners>().Pressed, "going back");
        Node.LocalScale = new(SquashedScale);
        AudioManager.Play(ResourcePackageGeneral.Instance?.Sfx_GUIButtonBack);
        Leave();
    }

    sealed class Listeners
    {
        public Action? Pressed { get; set; }
    }
}
