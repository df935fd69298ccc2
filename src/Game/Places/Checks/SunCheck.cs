using Quarn.Navigation;

namespace Quarn.Places;

/// <summary>The child can turn day to night in every place that a house leads to.</summary>
sealed class SunCheck : IPlaceCheck
{
    public void Check(CheckedPlace place)
    {
        if (place.All<SkyWheel>().Count == 0 && place.All<Sun>() is [var sun, ..] && HasHouse(place.Title))
            place.Complain(sun.Node.Root, "The child has no sun to tap here. Add a Window, or a \"Sun and moon\" outdoors.");
    }

    static bool HasHouse(string title) => Game.Content.AllSettings<MapHouse>()
        .Any(house => house.Template.Root.GetInChildren<MapLocationButton>(includeInactive: true)?.SceneTitle == title);
}
