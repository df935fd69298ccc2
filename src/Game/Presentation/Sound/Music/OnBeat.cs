namespace Quarn.Presentation;

/// <summary>Does something on every nth beat of the music, for as long as it is on.</summary>
public abstract class OnBeat : Component, IBeatListener
{
    /// <summary>By default the scene's music.</summary>
    [Authored] public MusicBeats? Music;

    /// <summary>0 means once in a loop.</summary>
    [Authored] public int EveryNthBeat = 1;

    [Authored] public int BeatOffset;

    protected override void TurnedOn()
    {
        Music ??= Game.Scenes.Find<MusicBeats>();
        Music?.AddListener(this);
    }

    protected override void TurnedOff() => Music?.RemoveListener(this);

    public void Beat(int beatCount)
    {
        if ((EveryNthBeat == 0 ? beatCount : beatCount % EveryNthBeat) == BeatOffset) Act();
    }

    protected abstract void Act();
}
