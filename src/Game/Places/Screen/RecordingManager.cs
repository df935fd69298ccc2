namespace Quarn.Places;

/// <summary>Stands where video recording would: the game records nothing, so this takes the record button off the screen.</summary>
public sealed class RecordingManager : Component
{
    [Authored] public Node RecordButton = null!;

    protected override void Start() => RecordButton.Active = false;
}
