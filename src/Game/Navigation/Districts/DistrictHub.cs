namespace Quarn.Navigation;

/// <summary>All districts of the map, from left to right. A new player's map opens at the first.</summary>
public sealed class DistrictHub : Asset
{
    public const string ResourcePath = "Data/Quarn/district_hub";

    [Authored] public List<District> Districts = [];

    public static DistrictHub Instance => Game.Content.Settings<DistrictHub>(ResourcePath);

    /// <summary>For developers: every house stands, also those whose location is not in the catalogue.</summary>
    public static bool ShowsEveryHouse
    {
        get => Game.State<Preview>().IsOn;
        set => Game.State<Preview>().IsOn = value;
    }

    public District? GetDistrictWithName(string name) => Districts.Find(district => district.Name == name);

    public District? GetDistrictOfLocation(string title) => Districts.Find(district => district.Locations.Contains(title));

    sealed class Preview
    {
        public bool IsOn;
    }
}
