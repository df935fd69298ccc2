namespace Quarn.Navigation;

/// <summary>One stretch of the map: its scenery, and what stands on each of its plots.</summary>
public sealed class District : IChecksContent
{
    /// <summary>The name under which the preferences store the last visited district.</summary>
    [Authored] public string Name = "";

    /// <summary>Has a <see cref="GlobeDistrict"/> on its root, and a <see cref="MapLocationSlot"/> for each plot.</summary>
    [Authored] public Template Template = null!;

    /// <summary>What fills a plot for as long as it has no house.</summary>
    [Authored] public Dictionary<string, Template> PlaceholderTiles = [];

    /// <summary>The houses that lead to locations, by the name of their plot. Each comes from a <see cref="MapHouse"/>.</summary>
    public Dictionary<string, Template> DefaultBuildings => field ??= Game.Content.AllSettings<MapHouse>()
        .Where(house => house.District == Name).DistinctBy(house => house.Plot)
        .ToDictionary(house => house.Plot, house => house.Template);

    public IEnumerable<string> Plots =>
        Template?.Root.GetAllInChildren<MapLocationSlot>(includeInactive: true).Select(slot => slot.Node.Name) ?? [];

    /// <summary>The titles of the scenes that the district's houses lead to.</summary>
    public IEnumerable<string> Locations => DefaultBuildings.Values
        .SelectMany(building => building.Root.GetAllInChildren<MapLocationButton>(includeInactive: true))
        .Select(button => button.SceneTitle);

    public void CheckContent(Action<string> complain)
    {
        if (Template?.Root.Get<GlobeDistrict>() is null)
        {
            complain($"The district \"{Name}\" needs a Template with a GlobeDistrict.");
            return;
        }

        foreach (var plot in PlaceholderTiles.Keys.Except(Plots))
            complain($"The district \"{Name}\" has no plot \"{plot}\".{Spelling.Suggest(plot, Plots)}");
    }

    public override string ToString() => Name;

    internal GlobeDistrict Build(Node strip)
    {
        var node = Template.Instantiate(strip);
        node.Name = Name;
        foreach (var slot in node.GetAllInChildren<MapLocationSlot>())
            if (FillingOf(slot.Node.Name) is { } filling) slot.Place(filling.Instantiate(slot.Node));

        var district = node.Need<GlobeDistrict>();
        district.Init(this);
        return district;
    }

    Template? FillingOf(string plot) => DefaultBuildings.GetValueOrDefault(plot) ?? PlaceholderTiles.GetValueOrDefault(plot);
}
