namespace Quarn.Presentation;

/// <summary>A cartoon: drawings that move along curves, and sounds on cue. See the README beside this.</summary>
public sealed class Film : Asset, IChecksContent
{
    /// <summary>Content writes [time, sound], and then a volume if that is not 1.</summary>
    public readonly record struct Cue(
        [property: Authored] float Time, [property: Authored] SoundClip Sound, [property: Authored] float? Volume);

    [Authored] public float Seconds;

    /// <summary>From back to front. Their names are for the author only.</summary>
    [Authored] public Dictionary<string, FilmActor> Actors = [];

    [Authored] public Cue[] Sounds = [];

    /// <summary>Loops for as long as the film plays.</summary>
    [Authored] public SoundClip? Background;

    /// <summary>The size of every film's picture, around (0, 0).</summary>
    public static Vector2 Size => new(4.8f, 3f);

    /// <exception cref="ContentException">There is no such film.</exception>
    public static Film Named(string name) => Game.Content.Settings<Film>(name);

    public void CheckContent(Action<string> complain)
    {
        if (Seconds <= 0f) complain("A film needs its length in Seconds.");
        foreach (var cue in Sounds.Where(cue => cue.Time < 0f || cue.Time >= Seconds))
            complain($"The sound at {cue.Time} s lies outside the film, and would never be heard.");
    }

    public override string ToString() => Name;
}
