namespace Quarn.Presentation;

/// <summary>A component whose poof sounds fade along with the music.</summary>
public interface IHasPoofVolume
{
    float PoofVolume { get; set; }
}

/// <summary>Fades the start screen's music in, and out again when asked.</summary>
public sealed class FadingMusic : Component, IUpdate
{
    [Authored] public float MaxVolume = 1f;

    /// <summary>Volume per second.</summary>
    [Authored] public float FadeSpeed = 0.5f;

    SoundSource source = null!;
    IHasPoofVolume? poofs;
    float fullPoofVolume;
    bool isFadingOut;

    public void FadeIn(float fadeSpeed)
    {
        FadeSpeed = fadeSpeed;
        isFadingOut = false;
    }

    public void FadeOut(float fadeSpeed)
    {
        FadeSpeed = fadeSpeed;
        isFadingOut = true;
    }

    [Operation]
    public void FadeOut() => FadeOut(FadeSpeed);

    protected override void Created()
    {
        source = Node.Need<SoundSource>();
        source.Volume = 0f;
    }

    protected override void Start() => Run(FindPoofs());

    public void Update(float dt)
    {
        if (!source.IsPlaying) return;

        source.Volume = Faded(source.Volume, MaxVolume, dt);
        poofs?.PoofVolume = Faded(poofs.PoofVolume, fullPoofVolume, dt);
    }

    // The parade is only made when the scene starts.
    IEnumerator<Wait> FindPoofs()
    {
        yield return Wait.NextStep;
        poofs = Game.Scenes.Find<IHasPoofVolume>();
        fullPoofVolume = poofs?.PoofVolume ?? 0f;
    }

    float Faded(float volume, float full, float dt) => Maths.MoveTowards(volume, isFadingOut ? 0f : full, dt * FadeSpeed);
}
