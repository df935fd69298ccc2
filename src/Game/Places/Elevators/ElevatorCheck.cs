/*
 * Compares a place's first elevator with the settings of all locations and with the cabins
 * authored for its other floors, and complains at that elevator's node. The floors are the
 * locations that share its elevator scene name, so MistakesOf gives up early without a valid one.
 * DifferenceTo looks into another cabin only once the name and a button both tie it to this one.
 */
namespace Quarn.Places;

/// <summary>The floors of a location agree on their elevator, so that no ride loses its way or its riders.</summary>
sealed class ElevatorCheck : IPlaceCheck
{
    public void Check(CheckedPlace place)
    {
        var elevators = place.All<Elevator>();
        foreach (var extra in elevators.Skip(1)) place.Complain(extra.Node, "A place can have only one Elevator.");
        if (elevators is not [var elevator, ..]) return;

        foreach (var mistake in MistakesOf(elevator, place.Title)) place.Complain(elevator.Node, mistake);
    }

    static IEnumerable<string> MistakesOf(Elevator elevator, string title)
    {
        if (PlaysetPlugin.GetPlaysetScene(title)?.ElevatorSceneName is not { } store || !PlaysetScene.IsElevatorScene(store))
        {
            yield return $"The settings of \"{title}\" need ElevatorScenes: [\"...ElevatorScene\"], the same on all floors.";
            yield break;
        }

        foreach (var floor in PlaysetPlugin.Locations)
        {
            var hasButton = Array.Exists(elevator.Buttons, button => button.LeadsTo(floor.Title));
            // A location with another elevator scene is no floor of this one, so it matters only
            // if a button leads there.
            if (floor.ElevatorSceneName != store)
            {
                if (hasButton)
                    yield return $"A button leads to \"{floor.Title}\", whose settings need ElevatorScenes: [{store}].";
            }
            else if (!hasButton) yield return $"\"{floor.Title}\" is a floor of {store}, but none of the Buttons leads there.";
            else if (floor.Title != title && DifferenceTo(elevator, floor.Title) is { } difference) yield return difference;
        }
    }

    static string? DifferenceTo(Elevator elevator, string floor)
    {
        if (Game.Content.AuthoredTree(floor).GetInChildren<Elevator>(includeInactive: true) is not { } other)
            return $"A button leads to \"{floor}\", which has no Elevator.";
        // The order counts as well as the titles: a ride hands its starting floor on as an index
        // into Buttons, and the next cabin compares that with its own index to tell up from down.
        if (!FloorsOf(elevator).SequenceEqual(FloorsOf(other)))
            return $"Its Buttons list {string.Join(", ", FloorsOf(elevator))}, "
                + $"and those of \"{floor}\" {string.Join(", ", FloorsOf(other))}. All floors need the same.";

        // Records name the seat by a number of the elevator scene, which must mean something on every floor.
        var lacksSeat = elevator.Seat is not null && other.Seat is null;
        // Only a seat missing over there is reported; one missing here falls to the check of that
        // other floor.
        return lacksSeat ? $"Its sitter would find no Seat in the cabin of \"{floor}\"." : null;
    }

    static IEnumerable<string> FloorsOf(Elevator elevator) => elevator.Buttons.Select(button => button.SceneToLoad);
}
