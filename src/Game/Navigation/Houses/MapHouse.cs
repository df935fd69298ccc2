/*
 * Ties a house's template to a named plot in a district. Whether the house stands is read from the
 * template itself: its entrance buttons name scenes, and the catalogue must have them all.
 * CheckContent tests the same data for authors and reports mistakes through the callback.
 */
namespace Quarn.Navigation;

/// <summary>A location's house on a plot. It replaces the placeholder once the catalogue lists the location.</summary>
public sealed class MapHouse : Asset, IChecksContent
{
    [Authored] public string District = "";
    [Authored] public string Plot = "";
    [Authored] public Template Template = null!;

    /// <summary>The locations that are reached from inside, such as the upper floors.</summary>
    [Authored] public List<string> InnerLocations = [];

    /// <summary>
    /// One missing entrance is enough to keep the house away, but a missing inner location is not.
    /// The developers' switch overrides this.
    /// </summary>
    public bool IsStanding => DistrictHub.ShowsEveryHouse || MissingEntrance is null;

    public IEnumerable<string> Locations => Entrances.Concat(InnerLocations);

    /// <summary>
    /// Walks the template's nodes at each read, inactive buttons included. Without a template there
    /// are no entrances.
    /// </summary>
    IEnumerable<string> Entrances =>
        Template?.Root.GetAllInChildren<MapLocationButton>(includeInactive: true).Select(button => button.SceneTitle) ?? [];

    string? MissingEntrance => Entrances.FirstOrDefault(title => PlaysetPlugin.CurrentApp.FindScene(title) is null);

    /// <summary>
    /// District, plot and entrance are checked in turn, and only the first that fails is reported,
    /// since each check needs the one before. A missing entrance is accepted while a placeholder
    /// tile fills the plot.
    /// </summary>
    public void CheckContent(Action<string> complain)
    {
        if (Template is null) complain("Say which Template the house is.");

        var districts = DistrictHub.Instance.Districts;
        if (DistrictHub.Instance.GetDistrictWithName(District) is not { } district)
            complain($"There is no district \"{District}\".{Spelling.Suggest(District, districts.Select(other => other.Name))}");
        else if (!district.Plots.Contains(Plot))
            complain($"The district \"{District}\" has no plot \"{Plot}\".{Spelling.Suggest(Plot, district.Plots)}");
        else if (MissingEntrance is { } title && !district.PlaceholderTiles.ContainsKey(Plot))
            complain($"The catalogue has no \"{title}\", and nothing fills the plot meanwhile."
                + Spelling.Suggest(title, Game.Content.SceneTitles));

        // Of two houses on one plot, only the later in the list complains, and it names the first.
        var first = Game.Content.AllSettings<MapHouse>().First(house => house.District == District && house.Plot == Plot);
        if (first != this) complain($"\"{first.Name}\" stands on this plot already.");
    }
}
