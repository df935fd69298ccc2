/*
 * Ties a house template to a plot by two names, and its content check reports a missing template,
 * a name that matches nothing and a plot claimed twice.
 */
namespace Quarn.Navigation;

/// <summary>Puts a location's house on a plot of the map, in place of the plot's placeholder.</summary>
public sealed class MapHouse : Asset, IChecksContent
{
    [Authored] public string District = "";
    [Authored] public string Plot = "";
    [Authored] public Template Template = null!;

    public void CheckContent(Action<string> complain)
    {
        if (Template is null) complain("Say which Template the house is.");

        var districts = DistrictHub.Instance.Districts;
        if (DistrictHub.Instance.GetDistrictWithName(District) is not { } district)
            complain($"There is no district \"{District}\".{Spelling.Suggest(District, districts.Select(other => other.Name))}");
        else if (!district.Plots.Contains(Plot))
            complain($"The district \"{District}\" has no plot \"{Plot}\".{Spelling.Suggest(Plot, district.Plots)}");

        // Relies on this house being among the settings, because First throws when nothing
        // matches. Of several houses on one plot, all but the first complain.
        var first = Game.Content.AllSettings<MapHouse>().First(house => house.District == District && house.Plot == Plot);
        if (first != this) complain($"\"{first.Name}\" stands on this plot already.");
    }
}
