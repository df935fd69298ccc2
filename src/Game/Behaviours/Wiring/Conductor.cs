namespace Quarn.Behaviours;

/// <summary>A tap on the prop on its node makes a choir of other props react in turn, so that their sounds are a tune.</summary>
public sealed class Conductor : Component, IChecksContent
{
    /// <summary>A singer, and the seconds until the next one. Content writes ["/Carrot", 0.4].</summary>
    public readonly record struct Note([property: Authored] EffectObject Singer, [property: Authored] float Seconds);

    /// <summary>Seconds from the tap to the first note.</summary>
    [Authored] public float Delay;

    [Authored] public Note[] Song = [];

    EffectObject prop = null!;
    Routine? singing;

    public void CheckContent(Action<string> complain)
    {
        if (Node.Get<EffectObject>() is null || Song is [])
            complain("A Conductor needs a Song, and an EffectObject on its own node.");
        if (Song.Any(note => note.Singer is not { StatelessTappable.Enabled: true }))
            complain("Each singer of a Conductor's Song needs a StatelessTappable.");
    }

    protected override void Created() => prop = Node.Need<EffectObject>();

    protected override void TurnedOn() => prop.StatelessTappable.OnTapped += Begin;

    protected override void TurnedOff() => prop.StatelessTappable.OnTapped -= Begin;

    void Begin()
    {
        singing?.Stop();
        singing = Run(Sing());
    }

    IEnumerator<Wait> Sing()
    {
        if (Delay > 0f) yield return Wait.Seconds(Delay);
        foreach (var (singer, seconds) in Song)
        {
            singer.StatelessTappable.OnTap();
            yield return Wait.Seconds(seconds);
        }
    }
}
