namespace Quarn.Locations;

/// <summary>A hatch in the stage. At a tap it sinks with all that stands on it, waits, and shoots up again.</summary>
public sealed class Trapdoor : EffectObject
{
    const float Depth = 5.6f; // Deep enough for a grown-up in a top hat.
    const float SecondsDown = 1.1f;
    const float SecondsBelow = 0.7f;
    const float SecondsUp = 0.55f;

    [Authored] public WorldSurface Platform = null!;

    /// <summary>The height above the pivot below which the platform and its load are hidden.</summary>
    [Authored] public float RimHeight;

    [Authored] public ParticleSystem Smoke = null!;
    [Authored] public ParticleSystem Confetti = null!;
    [Authored] public PlayRandomClip SinkSound = new();
    [Authored] public PlayRandomClip RiseSound = new();

    Routine? trick;

    [Reported] public bool IsPerforming => trick is { IsRunning: true };

    protected override void Created()
    {
        base.Created();
        StatelessTappable.OnTapped += Perform;
    }

    void Perform()
    {
        if (!IsPerforming) trick = StartCountedRoutine(Trick());
    }

    IEnumerator<Wait> Trick()
    {
        var home = Platform.Node.LocalY;
        var load = Platform.Node.GetAllInChildren<TouchInputParser>();
        SetUnderWay(load, true);
        SinkSound.Play();
        Smoke.Restart();
        yield return Run(Travel(home, home - Depth, SecondsDown, static t => t * t));
        yield return Wait.Seconds(SecondsBelow);

        RiseSound.Play();
        yield return Run(Travel(home - Depth, home, SecondsUp, static t => 1f - (1f - t) * (1f - t)));
        Confetti.Restart();
        WaterCut.Clear(Platform.Node);
        SetUnderWay(load, false);
    }

    // The hidden load lies behind the hall's floor, where a finger that means to scroll would pull it out.
    void SetUnderWay(List<TouchInputParser> load, bool isUnderWay)
    {
        Platform.IsEnabled = !isUnderWay;
        foreach (var parser in load) parser.OrNull()?.SetTouchBusy(this, isUnderWay);
    }

    IEnumerator<Wait> Travel(float from, float to, float seconds, Func<float, float> ease)
    {
        for (var progress = 0f; progress < 1f;)
        {
            progress = MathF.Min(progress + Game.Time.Delta / seconds, 1f);
            Platform.Node.LocalY = float.Lerp(from, to, ease(progress));
            WaterCut.CutBelow(Platform.Node, Node.Y + RimHeight);
            yield return Wait.NextStep;
        }
    }
}
