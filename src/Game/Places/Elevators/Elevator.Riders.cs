namespace Quarn.Places;

// Every floor of the location has a cabin of its own. What can travel and stands in one is saved under the location's elevator
// scene, and so is found in the cabin of whichever floor opens next.
public sealed partial class Elevator
{
    // Records name the cabin's floor and seat by these numbers of the elevator scene, which mean the same on every floor.
    const uint FloorId = 1;
    const uint SeatId = 2;

    /// <summary>The open place's cabin; null if it has none.</summary>
    public static Elevator? Current => OnePerScene<Elevator>.Find();

    /// <summary>The title under which the open place's riders are saved; null in a place without a cabin.</summary>
    public static string? SceneTitle => Current is null ? null : PlaysetPlugin.CurrentScene?.ElevatorSceneName;

    public static bool IDIsElevatorConstant(IDcomponent id) =>
        id is { SceneID: FloorId or SeatId, OriginalScene: { } title } && PlaysetScene.IsElevatorScene(title);

    /// <summary>The id by which records know the cabin's floor or seat; null for any other container.</summary>
    internal static IDcomponent? ConstantIdOf(ComponentContainer part)
    {
        if (SceneTitle is not { } title) return null;

        return part == Current ? new(title, FloorId) : part == Current!.Seat ? new(title, SeatId) : null;
    }

    internal static ComponentContainer? FindConstant(IDcomponent id) =>
        !IDIsElevatorConstant(id) || id.OriginalScene != SceneTitle ? null : id.SceneID == FloorId ? Current : Current!.Seat;

    /// <summary>Whether the thing, or what carries it, can travel and stands on the cabin's floor or seat.</summary>
    internal static bool IsRiding(ComponentContainer thing)
    {
        for (var node = thing.Node; node.Parent is { } parent; node = parent)
            if (parent.Get<ComponentContainer>() is { } ground && ConstantIdOf(ground) is not null)
                return node.Get<ComponentContainer>() is { IsMadeFromRecord: true };
        return false;
    }
}
