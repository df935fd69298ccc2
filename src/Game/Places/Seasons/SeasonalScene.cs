namespace Quarn.Places;

/// <summary>Shows a place's decorations for the running season, and lets the child put them away.</summary>
public sealed class SeasonalScene : Component, IUpdate
{
    /// <summary>Of those that run, only the first counts.</summary>
    [Authored] public List<SeasonInfo> AvailableSeasons = [];

    Renderer[] decorations = [];
    SeasonalToggleButton? button;

    [Reported] public bool SeasonVisible { get; private set; }

    public SeasonInfo? GetFirstAvailableActiveSeason() => AvailableSeasons.Find(season => season.GetActiveState());

    public string? GetCurrentSeasonID() => GetFirstAvailableActiveSeason()?.RemoteConfigBooleanKey;

    /// <param name="flash">The change is hidden behind a flash of the screen.</param>
    public void Refresh(bool flash)
    {
        var running = GetFirstAvailableActiveSeason();
        foreach (var season in AvailableSeasons)
            if (season != running) season.SetVisible(false);
        if (running is null) return;

        SeasonVisible = running.GetEnabledState();
        if (flash && PlaySceneUI.Instance is { } screen) screen.FlashScreen(() => Show(running));
        else Show(running);
    }

    public void ToggleVisibility()
    {
        if (GetFirstAvailableActiveSeason() is not { } running) return;

        running.SetEnabledState(!running.GetEnabledState());
        Refresh(flash: true);
        Facade.TrackEvent(
            "Decoration Button Click", ("context", SeasonVisible ? "Enable" : "Disable"),
            ("Location Name", Game.Scenes.Active.Title), ("Button", $"{running.RemoteConfigBooleanKey} Button"));
    }

    // The button is there only where a tap on it changes what the child sees.
    void IUpdate.Update(float dt) => button?.Node.Active = AreDecorationsInView();

    protected override void TurnedOn() => OvraSerialization.Instance.OnLoadedAll += RefreshAtOnce;

    protected override void Start() => RefreshAtOnce();

    protected override void TurnedOff() => OvraSerialization.Instance.OnLoadedAll -= RefreshAtOnce;

    // Again after the load, which leaves a prop active or not as it was saved.
    void RefreshAtOnce() => Refresh(flash: false);

    void Show(SeasonInfo season)
    {
        season.SetVisible(SeasonVisible);
        decorations = [.. season.Decorations.SelectMany(node => node.GetAllInChildren<Renderer>(includeInactive: true))];
        button = PlaySceneUI.Instance?.SeasonalToggleButton;
        button?.Refresh(this);
    }

    bool AreDecorationsInView()
    {
        if (Game.MainCamera?.WorldRect is not { } view) return false;

        foreach (var decoration in decorations)
            if (view.Overlaps(decoration.Bounds.Rect)) return true;

        return false;
    }
}
