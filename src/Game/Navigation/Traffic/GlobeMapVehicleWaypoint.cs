namespace Quarn.Navigation;

/// <summary>The value is the speed limit, in world units a second.</summary>
public enum RoadType { None = 0, Alley = 1, DirtRoad = 2, Street = 4, Highway = 5 }

public enum WaypointOccupation { None = 0, Earmarked = 1, Occupied = 2 }

/// <summary>A point of a district's roads. All points of one network are children of the same node.</summary>
public sealed class GlobeMapVehicleWaypoint : Component, IChecksContent
{
    [Authored] public RoadType Type;

    /// <summary>Vehicles keep half of it to the right of the road's middle.</summary>
    [Authored] public float RoadWidth = 0.4f;

    [Authored] public float ProbabilityOfUsingWaitTime = 1f;
    [Authored] public RangeFloat WaitTimeRange;
    [Authored] public bool ShouldOnlyAllowOneVehicleToPass;

    /// <summary>The points that a vehicle can drive to from here.</summary>
    [Authored] public List<GlobeMapVehicleWaypoint> ConnectedWaypoints = [];

    public GlobeMapVehicleWaypointFollower? CurrentlyAllowedVehicle { get; private set; }

    public WaypointOccupation OccupationStatus { get; private set; }

    public float SpeedLimit => (int)Type;

    /// <summary>In the network's own space, which does not change while the map scrolls.</summary>
    public Vector2 Place => Node.LocalXY;

    public void CheckContent(Action<string> complain)
    {
        foreach (var other in ConnectedWaypoints)
        {
            if (other.Node.Parent != Node.Parent) complain($"\"{other.Node.Name}\" belongs to another network of roads.");
            else if (!other.ConnectedWaypoints.Contains(this)) complain($"\"{other.Node.Name}\" has no road back to this point.");
        }
    }

    public float GetRandomizedWaitTime() =>
        Game.Random.Value < ProbabilityOfUsingWaitTime ? WaitTimeRange.GetRandomValueInRange() : 0f;

    internal bool IsOpenTo(GlobeMapVehicleWaypointFollower vehicle) =>
        CurrentlyAllowedVehicle is null || CurrentlyAllowedVehicle == vehicle;

    internal void Earmark(GlobeMapVehicleWaypointFollower vehicle)
    {
        if (!ShouldOnlyAllowOneVehicleToPass || OccupationStatus != WaypointOccupation.None) return;

        CurrentlyAllowedVehicle = vehicle;
        OccupationStatus = WaypointOccupation.Earmarked;
    }

    internal void Enter(GlobeMapVehicleWaypointFollower vehicle)
    {
        if (OccupationStatus != WaypointOccupation.Earmarked) return;

        if (!IsOpenTo(vehicle))
            Log.Error($"{vehicle.Node.Name} went into a waypoint earmarked by {CurrentlyAllowedVehicle}! This shouldn't happen!");
        OccupationStatus = WaypointOccupation.Occupied;
    }

    internal void Leave(GlobeMapVehicleWaypointFollower vehicle)
    {
        if (OccupationStatus != WaypointOccupation.Occupied) return;

        if (!IsOpenTo(vehicle))
            Log.Error($"{vehicle.Node.Name} tried to leave its occupied waypoint, but it was already earmarked by "
                + $"{CurrentlyAllowedVehicle}! This shouldn't happen!");
        CurrentlyAllowedVehicle = null;
        OccupationStatus = WaypointOccupation.None;
    }
}
