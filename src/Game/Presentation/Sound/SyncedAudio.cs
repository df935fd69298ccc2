namespace Quarn.Presentation;

/// <summary>Keeps the loops of several things in step: two radios play one tune. Content may write just the key.</summary>
public sealed class SyncedAudio : IFromText<SyncedAudio>
{
    sealed class Groups : Dictionary<string, List<AudioParams>>;

    /// <summary>Sounds with the same key are in step. Without one a sound is on its own.</summary>
    [Authored] public string Key = "";

    AudioParams? started;

    List<AudioParams> Group
    {
        get
        {
            var groups = Game.State<Groups>();
            return groups.GetValueOrDefault(Key) ?? (groups[Key] = []);
        }
    }

    public static SyncedAudio FromText(string text, ContentLibrary content) => new() { Key = text };

    public void OnAudioStart(AudioParams sound)
    {
        if (Key == "") return;

        var group = Group;
        group.RemoveAll(member => member == sound || !member.IsPlaying);
        if (group.MaxBy(member => member.Clip?.Length)?.Source is { } leader && sound is { Source: { } source, Clip: { } clip })
            source.Time = (leader.Time - leader.DelayLeft + source.DelayLeft) % clip.Length;
        group.Add(sound);
        started = sound;
    }

    public void OnAudioStop()
    {
        if (started is not null) Group.Remove(started);
        started = null;
    }
}
