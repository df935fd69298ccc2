namespace Quarn.Locations;

/// <summary>Tells the beats of the tune that its item plays while it is on.</summary>
public sealed class SpeakerBeats : MusicBeats
{
    AudioParams? followed;

    PlaySoundLoop Loop => field ??= Node.Need<Item>().Tappable.OnSoundLoop;

    public override void Update(float dt)
    {
        if (Loop.AudioParams is not { Source: { IsPlaying: true } source } sound) return;

        if (sound != followed) Follow(source);
        followed = sound;
        base.Update(dt);
    }

    // There is no source to measure until the speaker plays.
    protected override void Start() { }
}
