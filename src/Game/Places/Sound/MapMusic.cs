namespace Quarn.Places;

/// <summary>The music of the map or of a place. It obeys the music switch, and bounces things to its beat in turn.</summary>
public class MapMusic : MusicBeats
{
    [Authored] public float MaxVolume = 1f;
    [Authored] public List<Squash> Squashes = [];

    int nextSquash;

    protected override void Start()
    {
        base.Start();
        Source.Volume = MaxVolume;
    }

    public override void Update(float dt)
    {
        KeepPlaying();
        base.Update(dt);
    }

    protected virtual void KeepPlaying()
    {
        if (!AudioManager.AllowedToPlayMusic()) Source.Stop();
        else if (!Source.IsPlaying && !TempDisabled) Source.Play();
    }

    protected override void OnUpdate()
    {
        if (DoubleBeatLength > 0f) Sway.GlobalSwayAlpha = Time % DoubleBeatLength / DoubleBeatLength;
    }

    protected override void Beat(int beat)
    {
        if (Squashes.Count > 0) Squashes[nextSquash++ % Squashes.Count].DoSquash();
    }
}
