namespace Quarn.Navigation;

/// <summary>All districts of the map, from left to right. A new player's map opens at the first.</summary>
public sealed class DistrictHub : Asset
{
    public const string ResourcePath = "Data/Quarn/district_hub";

    [Authored] public List<District> Districts = [];

    public static DistrictHub Instance => Game.Content.Settings<DistrictHub>(ResourcePath);

    public District? GetDistrictWithName(string name) => Districts.Find(district => district.Name == name);

    public District? GetDistrictOfLocation(string title) => Districts.Find(district => district.Locations.Contains(title));
}
