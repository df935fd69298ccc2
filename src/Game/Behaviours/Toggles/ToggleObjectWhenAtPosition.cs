namespace Quarn.Behaviours;

/// <summary>Hides things while its node is at a position, and shows them while it is not; or the other way round.</summary>
public sealed class ToggleObjectWhenAtPosition : PositionWatcher
{
    [Authored] public ComponentContainer[] ToggleObject = [];
    [Authored] public bool ShowAtPosition;

    protected override void Follow(bool isAtPosition)
    {
        foreach (var thing in ToggleObject) thing.OrNull()?.Node.SetActiveAndRestack(isAtPosition == ShowAtPosition);
    }
}
