/*
 * Looks up the open place's title in the catalogue and complains at the root of its first
 * LoadWorldHandler; a place without one is passed over.
 */
namespace Quarn.Places;

/// <summary>A place that the catalogue lacks cannot be entered.</summary>
sealed class CatalogueCheck : IPlaceCheck
{
    public void Check(CheckedPlace place)
    {
        if (PlaysetPlugin.GetPlaysetScene(place.Title) is null && place.All<LoadWorldHandler>() is [var loader, ..])
            place.Complain(loader.Node.Root, "The catalogue lacks this place. Write "
                + $"\"Locations/{place.Title}\": {{ kind: {nameof(PlaysetSceneMetadata)} }} into a file in settings/places.");
    }
}
