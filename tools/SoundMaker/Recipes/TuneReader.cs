/*
 * Reads a tune in two passes over one TuneReader, made afresh for each tune. First the options set
 * the tempo, beats and swing, and the lines fill the chords and parts in the order they are
 * written. Only then does Play lay out the notes, since the tune's length and the chord under a
 * beat depend on lines that may come later. Play walks a part's steps, Strike makes the notes of
 * one step, and Seconds turns beats into time. The joke parts are left out of the tune and become
 * a recipe of their own.
 */
namespace Quarn.SoundMaker;

/// <summary>Turns the chords and parts of a tune into layers, one for each note.</summary>
sealed class TuneReader
{
    const float StrumSeconds = 0.012f;
    const float OffbeatLevel = 0.8f;

    /// <summary>
    /// The line is kept because mistakes in a step are found only in Play, and should still be
    /// reported where the step stands.
    /// </summary>
    sealed record Bar(string[] Steps, RecipeLine Line);

    sealed record Part(Layer Instrument, int LowestNote, List<Bar> Bars, SourceLine Where, bool IsJoke)
    {
        public int FirstBar => Bars.FindIndex(bar => bar.Steps.Any(step => step != "."));
    }

    readonly List<Chord[]> chords = [];
    readonly List<Part> parts = [];
    float tempo = 100f;
    int beatsInBar = 4;
    float swing;

    // A whole number of samples, so that the beats never drift against the play position.
    double BeatSeconds => Math.Round(60.0 / tempo * Recipe.MusicSampleRate) / Recipe.MusicSampleRate;

    /// <summary>The tune, and its joke if it has one.</summary>
    public static Recipe[] Read(Recipe recipe, List<Option> options, List<RecipeLine> lines)
    {
        var tune = new TuneReader();
        recipe = options.Aggregate(recipe, tune.TakeOption);
        foreach (var line in lines) line.Read(_ => tune.TakeLine(line));

        // The longest part or chord sequence sets the length, and shorter ones repeat. The
        // appended chord count also keeps Max from failing on a tune without parts.
        var bars = tune.parts.Select(part => part.Bars.Count).Append(tune.chords.Count).Max();
        var beats = bars * tune.beatsInBar;
        var notes = tune.Play(tune.parts.Where(part => !part.IsJoke), bars);
        // For example, 8 bars of 4 beats at tempo 120 give 32 beats and a loop of about 16
        // seconds.
        recipe = recipe with { Kind = SoundKind.Music, Beats = beats, Loop = beats * tune.BeatSeconds, Layers = notes };
        return tune.parts.Exists(part => part.IsJoke) ? [recipe, tune.JokeOf(recipe, bars)] : [recipe];
    }

    /// <summary>It begins with the first bar in which it is heard, and ends by itself.</summary>
    Recipe JokeOf(Recipe tune, int bars)
    {
        var joke = parts.FindAll(part => part.IsJoke);
        // Whole bars are cut, so the joke still starts on a bar of the tune. If it is first heard
        // in the fourth bar of 4 beats, start is 12, and each note moves 12 beats earlier.
        var start = beatsInBar * joke.Min(part => part.FirstBar);
        return tune with
        {
            Name = $"{tune.Name}-joke",
            Kind = SoundKind.Joke,
            Beats = tune.Beats - start,
            Loop = 0,
            Layers = [.. Play(joke, bars).Select(note => note with { At = note.At - (float)(start * BeatSeconds) })],
        };
    }

    Recipe TakeOption(Recipe recipe, Option option)
    {
        switch (option.Key)
        {
            case "tempo": tempo = option.Between(30f, 240f); break;
            case "beats": beatsInBar = (int)option.Between(1f, 12f); break;
            case "swing": swing = option.Share; break;
            case "room": return recipe with { Room = option.Share };
            default: throw option.Unknown();
        }

        return recipe;
    }

    RecipeLine TakeLine(RecipeLine line)
    {
        // Several "chords" lines follow on from each other. A line that is neither chords nor a
        // heading belongs to the latest part.
        if (line.Words is ["chords", .. var names])
            chords.AddRange(Bars(names).Select(bar => bar.Select(Chord.Parse).ToArray()));
        else if (line.Words is [("part" or "joke") and var role, var instrument, .. var words])
            parts.Add(ReadPart(instrument, [.. Option.ParseAll(words)], line.Where) with { IsJoke = role == "joke" });
        else if (parts.Count > 0)
            parts[^1].Bars.AddRange(Bars(line.Words).Select(steps => new Bar(steps, line)));
        else
            throw new ContentException("Notes need a line such as \"part marimba\" above them.");

        return line;
    }

    static Part ReadPart(string instrument, List<Option> options, SourceLine where)
    {
        // Option is a struct, so without a "from" Find gives an empty one whose Value is null, and
        // C4 is used.
        var lowest = options.Find(option => option.Key == "from").Value ?? "C4";
        var layer = Instruments.Named(instrument).With(options.Where(option => option.Key != "from"));
        return new Part(layer, Pitch.Note(lowest), [], where, IsJoke: false);
    }

    /// <summary>A line that begins with "4*" is played four times.</summary>
    static IEnumerable<string[]> Bars(string[] words) => words is [[.. var times, '*'], .. var repeated]
        ? Enumerable.Repeat(Bars(repeated), (int)Option.Number(times, 1f, 200f)).SelectMany(bars => bars)
        : string.Join(' ', words).Split('|').Select(RecipeLine.WordsOf).Where(steps => steps.Length > 0);

    List<Layer> Play(IEnumerable<Part> played, int bars) => [.. played.SelectMany(part => Play(part, bars))];

    List<Layer> Play(Part part, int bars)
    {
        // An 8-bar tune takes parts of 1, 2, 4 or 8 bars, but not 3. Zero is tested first, as the
        // remainder would fail on it.
        if (part.Bars.Count == 0 || bars % part.Bars.Count != 0)
            throw new ContentException($"The {part.Bars.Count} bars of this part do not go into the tune's {bars}.", part.Where);

        var notes = new List<Layer>();
        var sounding = 0; // The notes from this one on are held by a "-".
        for (var number = 0; number < bars; number++)
        {
            var (steps, line) = part.Bars[number % part.Bars.Count];
            for (var step = 0; step < steps.Length; step++)
            {
                // Steps share their bar evenly. The fourth of 8 steps in the third bar of 4 beats
                // falls on 4 * (2 + 3/8) = 9.5.
                var beat = beatsInBar * (number + (double)step / steps.Length);
                if (steps[step] != "-")
                {
                    // A rest adds no notes, so a "-" after it holds nothing. The index outlives
                    // the bar, so a "-" that opens the next bar goes on holding.
                    sounding = notes.Count;
                    notes.AddRange(line.Read(_ => Strike(part, steps[step], beat)));
                }

                var end = Seconds(beat + (double)beatsInBar / steps.Length);
                for (var i = sounding; i < notes.Count; i++) notes[i] = HeldUntil(notes[i], end);
            }
        }

        return notes;
    }

    /// <summary>
    /// Ringing notes keep their own length. The floor matters when a strummed note starts after a
    /// very short step has ended.
    /// </summary>
    static Layer HeldUntil(Layer note, float end) => note.Rings ? note : note with { Length = Math.Max(0.01f, end - note.At) };

    List<Layer> Strike(Part part, string step, double beat)
    {
        var played = part.Instrument with { At = Seconds(beat) };
        if (beat % 1 != 0) played = played with { Level = played.Level.Times(OffbeatLevel) };
        if (step == ".") return [];
        // It is played without a pitch of its own, and ringing keeps HeldUntil from cutting it to
        // the step.
        if (step == "x") return [played with { Rings = true }];

        // Chords and single notes are merged before sorting, so the strum runs upwards through
        // them all: three notes start 0, 12 and 24 milliseconds after the step.
        var notes = step.Split('+').SelectMany(word => Notes(word, part.LowestNote, beat)).Order().Select(Pitch.Hertz);
        return [.. notes.Select((hertz, i) => played with { At = played.At + i * StrumSeconds, Pitches = [new(hertz)] })];
    }

    /// <summary>
    /// The part's lowest note matters only to chords and degrees. A named note is played just as
    /// written.
    /// </summary>
    IEnumerable<int> Notes(string word, int lowest, double beat) => word switch
    {
        "c" => ChordAt(beat).Notes(lowest),
        [>= '0' and <= '9', ..] => [ChordAt(beat).Degree(word, lowest)],
        _ => [Pitch.Note(word)],
    };

    Chord ChordAt(double beat)
    {
        if (chords.Count == 0) throw new ContentException("This part follows the chords, but the tune has no \"chords\" line.");

        // The chords of a bar share it evenly, and the sequence repeats. With 4 beats and two
        // chords in each bar, beat 6 is 1.5 bars in: the second bar's second chord. Bars drops
        // empty bars, so there is a chord to find.
        var bars = beat / beatsInBar;
        var bar = chords[(int)bars % chords.Count];
        return bar[(int)(bars % 1 * bar.Length)];
    }

    /// <summary>Full swing moves the middle of a beat to two thirds of it.</summary>
    float Seconds(double beat) => (float)((beat + swing / 3 * (0.5 - Math.Abs(beat % 1 - 0.5))) * BeatSeconds);
}
