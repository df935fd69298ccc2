/*
 * Draws the icon for the running season and hands taps to the SeasonalScene that last called
 * Refresh. That call stores the scene and its icon pair, which the press, highlight and tap
 * handlers read, so it has to come before them. A tap runs ToggleVisibility, which comes back to
 * Refresh through the scene's Show.
 */
namespace Quarn.Places;

/// <summary>The screen button that shows and hides a season's decorations. It is there only while a season runs.</summary>
public sealed class SeasonalToggleButton : Component
{
    public readonly record struct SeasonalIconHolder(
        [property: Authored] string SeasonalID,
        [property: Authored] Drawing OnIcon,
        [property: Authored] Drawing OffIcon);

    [Authored] public List<SeasonalIconHolder> Icons = [];
    [Authored] public SvgMeshInterface IconMesh = null!;

    SeasonalScene scene = null!;
    SeasonalIconHolder icons;

    public void Refresh(SeasonalScene seasonalScene)
    {
        scene = seasonalScene;
        icons = GetIconsForSeason(scene.GetCurrentSeasonID());
        // SeasonalScene.Update sets this again later, by whether a decoration is in view.
        Node.Active = true;
        ShowState();
    }

    public SeasonalIconHolder GetIconsForSeason(string? seasonID)
    {
        foreach (var holder in Icons)
            if (holder.SeasonalID == seasonID) return holder;

        Log.Warning($"Seasonal ID toggle button not implemented for {seasonID}");
        // An unknown season gets the first entry's icons, so the list needs at least one.
        return Icons[0];
    }

    // Under a finger the icon already shows what a tap would bring.
    protected override void Created()
    {
        var button = Node.Need<StateChangeCallbackButton>();
        button.OnPressed += () => ShowIcon(!scene.SeasonVisible);
        button.OnHighlighted += ShowState;
        button.OnNormal += ShowState;
        button.Tapped += OnRelease;
    }

    void ShowState() => ShowIcon(scene.SeasonVisible);

    void ShowIcon(bool isOn) => IconMesh.SetMesh(isOn ? icons.OnIcon : icons.OffIcon);

    void OnRelease()
    {
        if (!LoadingManager.LockGuiInteractions) scene.ToggleVisibility();
    }
}
