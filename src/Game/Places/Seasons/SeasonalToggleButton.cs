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

    SeasonalScene? seasonalScene;

    public void Refresh(SeasonalScene scene)
    {
        seasonalScene = scene;
        Node.Active = true;
        var icons = GetIconsForSeason(scene.GetCurrentSeasonID());
        IconMesh.SetMesh(scene.SeasonVisible ? icons.OnIcon : icons.OffIcon);
    }

    public SeasonalIconHolder GetIconsForSeason(string? seasonID)
    {
        foreach (var holder in Icons)
            if (holder.SeasonalID == seasonID) return holder;

        Log.Warning($"Seasonal ID toggle button not implemented for {seasonID}");
        return Icons[0];
    }

    protected override void Created() => Node.Need<GenericButton>().Clicked += OnRelease;

    void OnRelease()
    {
        if (!LoadingManager.LockGuiInteractions) seasonalScene?.ToggleVisibility();
    }
}
