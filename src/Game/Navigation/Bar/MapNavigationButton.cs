namespace Quarn.Navigation;

/// <summary>A district's picture in the bar. A tap scrolls the bar to it, and so the map.</summary>
public sealed class MapNavigationButton : Component
{
    [Authored] public SvgMeshInterface Icon = null!;

    public VornButton Button => Node.Need<VornButton>();

    public void Init(MapQuickNavigation quickNavigation, int index, District district)
    {
        Node.Name = $"{district.Name} button";
        Icon.Drawing = district.NavigationBarMeshReference;
        Button.Tapped += () => quickNavigation.ScrollToIndex(index);
    }
}
