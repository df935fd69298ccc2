namespace Quarn.Qa;

/// <summary>The titles of the places in a pack, which can be asked for before any game runs.</summary>
public static class Titles
{
    public static IEnumerable<string> OfPlacesAndTryingRooms(ContentPack content) => content.List("travellers/")
        .Select(file => Path.GetFileNameWithoutExtension(file)).Where(title => title != PlaysetPlugin.SideWalkTitle);

    /// <summary>Those that a child can enter.</summary>
    public static IEnumerable<string> OfPlaces(ContentPack content) =>
        OfPlacesAndTryingRooms(content).Where(title => !title.StartsWith("Try") && title is not ("Yard" or "Playroom"));
}
