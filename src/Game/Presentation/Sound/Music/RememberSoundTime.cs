namespace Quarn.Presentation;

/// <summary>Lets the music on its node go on where it was when the child last left this scene.</summary>
public sealed class RememberSoundTime : Component, IUpdate
{
    sealed class SavedTimes : Dictionary<(string Scene, SoundClip? Clip), float>;

    SoundSource? source;
    (string Scene, SoundClip? Clip) key;

    protected override void Start()
    {
        source = Node.Need<SoundSource>();
        key = (Game.Scenes.Active.Title, source.Clip);
        if (Game.State<SavedTimes>().TryGetValue(key, out var time)) source.Time = time;
    }

    // Noted in every step, because the source has stopped by the time that the scene goes.
    public void Update(float dt)
    {
        if (source is not null) Game.State<SavedTimes>()[key] = source.Time;
    }
}
