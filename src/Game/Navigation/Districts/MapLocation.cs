namespace Quarn.Navigation;

/// <summary>A house that can be built up on its plot before the child's eyes. It belongs on the house's root.</summary>
public sealed class MapLocation : Component
{
    /// <summary>Has a <see cref="MapLocationAnimation"/> on its root.</summary>
    [Authored] public Template Scaffold = null!;

    MapLocationAnimation? building;

    public bool IsBeingBuilt => building is { IsFinished: false };

    /// <param name="delay">Seconds for which the plot stands empty first.</param>
    public void BuildUp(float delay = 0f)
    {
        if (IsBeingBuilt) return;

        building = Scaffold.Instantiate(Node.Parent).Need<MapLocationAnimation>();
        building.Prepare(Node, delay);
    }
}
