namespace Quarn.Presentation;

/// <summary>A scene's fixed sets of flat and placed sources, and the rules for who must give one up.</summary>
sealed class SourcePool
{
    const int FlatCount = 4;
    const int PlacedCount = 15;

    readonly List<SoundSource> flat;
    readonly List<SoundSource> placed = [];

    public SourcePool(Node home)
    {
        flat = home.GetAll<SoundSource>();
        if (flat.Count == 0) flat.AddRange(Enumerable.Range(0, FlatCount).Select(_ => home.Add<SoundSource>()));
        for (var number = 1; number <= PlacedCount; number++)
            placed.Add(home.CreateChild($"3D audio{number}").Add<SoundSource>());
    }

    /// <summary>It may still be playing. None when all are busy with more important sounds.</summary>
    public SoundSource? SourceFor(AudioParams sound) => sound.Emitter is null
        ? Idle(flat) ?? LeastImportantFlat(loopsToo: false) ?? LeastImportantFlat(loopsToo: true)
        : Idle(placed) ?? NextInRank(sound.Priority, loopsToo: false) ?? NextInRank(sound.Priority, loopsToo: true);

    static SoundSource? Idle(List<SoundSource> sources) => sources.Find(static source => !source.IsPlaying);

    SoundSource? LeastImportantFlat(bool loopsToo)
    {
        SoundSource? found = null;
        foreach (var source in flat)
            if ((loopsToo || !source.Loop) && (found is null || source.Priority >= found.Priority)) found = source;
        return found;
    }

    /// <summary>Of those that matter no more than the new sound, the nearest in rank; the last of equals.</summary>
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
