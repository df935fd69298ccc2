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

    /// <summary>The district's picture on the street sign and in the bar.</summary>
    [Authored] public Drawing? NavigationBarMeshReference;

    /// <summary>The houses that stand in the district. The others wait for their locations.</summary>
    public IEnumerable<MapHouse> DefaultBuildings =>
        Game.Content.AllSettings<MapHouse>().Where(house => house.District == Name && house.IsStanding);

    public IEnumerable<string> Plots =>
        Template?.Root.GetAllInChildren<MapLocationSlot>(includeInactive: true).Select(slot => slot.Node.Name) ?? [];

    /// <summary>The titles of the scenes that the district's houses lead to.</summary>
    public IEnumerable<string> Locations => DefaultBuildings.SelectMany(house => house.Locations);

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
        {
            var house = DefaultBuildings.FirstOrDefault(house => house.Plot == slot.Node.Name);
            var filling = house?.Template ?? PlaceholderTiles.GetValueOrDefault(slot.Node.Name);
            if (filling is not null) slot.Place(filling.Instantiate(slot.Node), house);
        }

        var district = node.Need<GlobeDistrict>();
        district.Init(this);
        return district;
    }
}
