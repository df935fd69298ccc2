namespace Quarn.Places;

/// <summary>
/// The floor of an elevator's cabin. Every floor of the location has a cabin of its own; what can travel and stands in one is
/// saved under the location's elevator scene, and so is found in the cabin of whichever floor opens next.
/// </summary>
public class Elevator : WorldSurface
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

    /// <summary>The cabin's seat: the fixed container on its first child.</summary>
    public ComponentContainer? GetSeat() =>
        Node.Children.Count > 0 && Node.Children[0].Get<ComponentContainer>() is { IsMadeFromRecord: false } seat ? seat : null;

    public override void CheckContent(Action<string> complain)
    {
        base.CheckContent(complain);
        if (MySaveState.OriginalScene is not { } floor) return;

        if (PlaysetPlugin.GetPlaysetScene(floor)?.ElevatorSceneName is not { } title || !PlaysetScene.IsElevatorScene(title))
            complain($"The settings of \"{floor}\" need ElevatorScenes: [\"...ElevatorScene\"], the same on all floors.");
    }

    /// <summary>The id by which records know the cabin's floor or seat; null for any other container.</summary>
    internal static IDcomponent? ConstantIdOf(ComponentContainer part)
    {
        if (SceneTitle is not { } title) return null;

        return part == Current ? new(title, FloorId) : part == Current!.GetSeat() ? new(title, SeatId) : null;
    }

    internal static ComponentContainer? FindConstant(IDcomponent id) =>
        !IDIsElevatorConstant(id) || id.OriginalScene != SceneTitle ? null : id.SceneID == FloorId ? Current : Current!.GetSeat();

    /// <summary>Whether the thing, or what carries it, can travel and stands on the cabin's floor or seat.</summary>
    internal static bool IsRiding(ComponentContainer thing)
    {
        for (var node = thing.Node; node.Parent is { } parent; node = parent)
            if (parent.Get<ComponentContainer>() is { } ground && ConstantIdOf(ground) is not null)
                return node.Get<ComponentContainer>() is { IsMadeFromRecord: true };
        return false;
    }
}
