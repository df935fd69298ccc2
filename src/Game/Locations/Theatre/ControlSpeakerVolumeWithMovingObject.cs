namespace Quarn.Locations;

/// <summary>Lets a fader set the volume of the loop that its item plays while it is on.</summary>
public sealed class ControlSpeakerVolumeWithMovingObject : Component, ILateUpdate, IChecksContent
{
    [Authored] public Node MovingObject = null!;

    /// <summary>The fader's local x at silence, and at the loop's authored volume.</summary>
    [Authored] public float MovingFromX, MovingToX = 1f;

    (AudioParams? Sound, float Volume) applied;

    [Reported]
    public float Volume =>
        Maths.Clamp01(Loop.Parameters.Volume * (MovingObject.LocalX - MovingFromX) / (MovingToX - MovingFromX));

    PlaySoundLoop Loop => field ??= Node.Need<Item>().Tappable.OnSoundLoop;

    public void CheckContent(Action<string> complain)
    {
        if (MovingFromX == MovingToX) complain("MovingFromX and MovingToX must differ.");
    }

    public void LateUpdate(float dt)
    {
        // Set only at a change, so that the loop can fade out when the place is left.
        if (Loop.AudioParams is not { Source: { } source } sound || applied == (sound, Volume)) return;

        source.Volume = Volume;
        applied = (sound, Volume);
    }
}
