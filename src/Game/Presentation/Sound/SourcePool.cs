namespace Quarn.Presentation;

/// <summary>A scene's fixed sets of flat and placed sources, and the rules for which sound must give its source up.</summary>
sealed class SourcePool
{
    const int FlatCount = 4;
    const int PlacedCount = 15;

    readonly List<SoundSource> flat;
    readonly List<SoundSource> placed = [];
    readonly Dictionary<SoundSource, int> lentAtStep = [];

    public SourcePool(Node home)
    {
        flat = home.GetAll<SoundSource>();
        if (flat.Count == 0) flat.AddRange(Enumerable.Range(0, FlatCount).Select(_ => home.Add<SoundSource>()));
        for (var number = 1; number <= PlacedCount; number++)
            placed.Add(home.CreateChild($"3D audio{number}").Add<SoundSource>());
    }

    /// <summary>A source for the sound, which may still be playing another. Null when all play more important sounds.</summary>
    public SoundSource? Lend(AudioParams sound)
    {
        var priority = sound.Parameters.Priority;
        var source = sound.Emitter is null
            ? Idle(flat) ?? LeastImportant(flat, loopsToo: false) ?? LeastImportant(flat, loopsToo: true)
            : Idle(placed) ?? TakeOver(priority, loopsToo: false) ?? TakeOver(priority, loopsToo: true);
        if (source is not null) lentAtStep[source] = Game.Time.StepNumber;
        return source;
    }

    static SoundSource? Idle(List<SoundSource> sources) => sources.Find(static source => !source.IsPlaying);

    static SoundSource? LeastImportant(List<SoundSource> sources, bool loopsToo)
    {
        SoundSource? found = null;
        foreach (var source in sources)
            if ((loopsToo || !source.Loop) && (found is null || source.Priority >= found.Priority)) found = source;
        return found;
    }

    // The source of the sound next in rank. If that sound began in this step, the least important gives way instead, so that of
    // sounds that begin together the most important all play.
    SoundSource? TakeOver(int priority, bool loopsToo)
    {
        var next = NextInRank(priority, loopsToo);
        var hasJustBegun = next is not null && lentAtStep.GetValueOrDefault(next) == Game.Time.StepNumber;
        return hasJustBegun ? LeastImportant(placed, loopsToo) : next;
    }

    /// <summary>
    /// Among the sources no more important than the new sound, the one nearest to it in priority; of equals, the last.
    /// </summary>
    SoundSource? NextInRank(int priority, bool loopsToo)
    {
        SoundSource? found = null;
        foreach (var source in placed)
        {
            var mayBeCut = (loopsToo || !source.Loop) && source.Priority >= priority;
            if (mayBeCut && (found is null || source.Priority <= found.Priority)) found = source;
        }

        return found;
    }
}
