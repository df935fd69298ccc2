namespace Quarn.Tests;

/// <summary>The titles of the shipped places.</summary>
public static class Town
{
    public static IEnumerable<string> PlacesAndTryingRooms => TestGame.Shipped.List("travellers/")
        .Select(file => Path.GetFileNameWithoutExtension(file)).Where(title => title != PlaysetPlugin.SideWalkTitle);

    /// <summary>Those that a child can enter.</summary>
    public static IEnumerable<string> Places =>
        PlacesAndTryingRooms.Where(title => !title.StartsWith("Try") && title is not ("Yard" or "Playroom"));
}
