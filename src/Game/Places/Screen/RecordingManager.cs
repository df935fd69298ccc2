namespace Quarn.Places;

/// <summary>The game records no video, so this takes the record button off a place's screen.</summary>
public sealed class RecordingManager : Component
{
    [Authored] public Node RecordButton = null!;

    protected override void Start() => RemoveRecordButton();

    void RemoveRecordButton() => RecordButton.Active = false;
}
