/*
 * Renders and measures the chosen recipes, then writes one list of clips in three ways: a report,
 * a picture and a WAV file. The order of that list ties them together. Table reckons where each
 * clip starts from the lengths before it and GapSeconds, and WriteWav must lay down the same clips
 * and gaps in the same order, or the times in the report point to the wrong sounds.
 */
using System.Runtime.InteropServices;
using Quarn.SoundMaker;

namespace Quarn.ContentBuilder;

/// <summary>For judging sounds: all of them in one WAV file, a picture of their waveforms, and a table of figures.</summary>
public static class SoundSheet
{
    const float GapSeconds = 0.4f;

    /// <summary>Takes the sounds whose names contain <paramref name="filter"/>.</summary>
    public static void Write(string soundsFolder, string folder, string filter, ContentProblems problems)
    {
        // AsOrdered keeps the order of the recipes despite the parallel rendering, and OrderBy is
        // stable, so clips of one kind stay in that order from run to run.
        List<Measurement> clips =
        [
            .. SoundCompiler.ReadRecipes(soundsFolder, problems).Where(recipe => recipe.Name.Contains(filter))
                .AsParallel().AsOrdered().Select(recipe => Measurement.Of(recipe, Synthesizer.Render(recipe)))
                .AsSequential().OrderBy(clip => clip.Recipe.Kind),
        ];
        // A clip with a complaint is reported but still goes into all three files.
        foreach (var clip in clips.Where(clip => clip.Complaint is not null))
            problems.Add(clip.Recipe.Where, $"\"{clip.Recipe.Name}\" {clip.Complaint}");

        Directory.CreateDirectory(folder);
        File.WriteAllLines(Path.Combine(folder, "report.txt"), Summary(clips).Concat(Table(clips)));
        File.WriteAllBytes(Path.Combine(folder, "waveforms.png"), WaveformPicture.Draw(clips));
        WriteWav(Path.Combine(folder, "all.wav"), clips);
    }

    /// <summary>
    /// Without clips there are no groups and so no lines; Min and Max never meet an empty group.
    /// </summary>
    static IEnumerable<string> Summary(List<Measurement> clips) => clips.GroupBy(clip => clip.Recipe.Kind).Select(kind =>
        $"{kind.Key,-9}{kind.Count(),4} clips, loudness {kind.Min(c => c.Level):F1} to {kind.Max(c => c.Level):F1} dB, " +
        $"highest peak {kind.Max(c => c.Peak):F1} dB, at most {kind.Max(c => c.ShrillShare):P2} above 6 kHz");

    static IEnumerable<string> Table(List<Measurement> clips)
    {
        yield return "";
        yield return "in WAV  name                        kind      seconds  loudness   peak   >6 kHz  tablet  "
            + "quiet start, end  seam";
        var at = TimeSpan.Zero;
        foreach (var (recipe, clip, level, peak, shrill, loss, quietStart, quietEnd, seam) in clips)
        {
            yield return $@"{at:mm\:ss}   {recipe.Name,-28}{recipe.Kind,-10}{clip.Length,7:F2}{level,10:F1}{peak,7:F1}" +
                $"{shrill,9:P2}{-loss,8:F1}{1000 * quietStart,7:F0} ms{1000 * quietEnd,5:F0} ms{seam,6:F2}";
            // After a first clip of 1.6 s the next starts at 1.6 + 0.4 = 2.0 s, shown as 00:02.
            at += TimeSpan.FromSeconds(clip.Length + GapSeconds);
        }
    }

    static void WriteWav(string file, List<Measurement> clips)
    {
        // BinaryWriter writes as many bytes as the type has, and these header fields take two
        // each, so they must stay short. The sizes and rates are int and take four.
        const short Pcm = 1, Channels = 1, BytesPerSample = 2;
        var gap = new short[Synthesizer.Samples(GapSeconds)];
        // Clips are written at the mixer's rate: one at half that rate counts twice. This must
        // equal what AsPlayed returns, since the sizes go into the header before any samples.
        var sampleCount = clips.Sum(clip => clip.Clip.SampleCount * (Mixer.SampleRate / clip.Clip.SampleRate) + gap.Length);
        var size = BytesPerSample * sampleCount;

        using var wav = new BinaryWriter(File.Create(file));
        wav.Write("RIFF"u8);
        // The size of all that follows this field: 36 more bytes of header and the samples.
        wav.Write(36 + size);
        wav.Write("WAVEfmt "u8);
        // The length of the format block, from Pcm to the bits per sample.
        wav.Write(16);
        wav.Write(Pcm);
        wav.Write(Channels);
        wav.Write(Mixer.SampleRate);
        wav.Write(Mixer.SampleRate * BytesPerSample);
        wav.Write(BytesPerSample);
        wav.Write((short)(8 * BytesPerSample));
        wav.Write("data"u8);
        wav.Write(size);
        foreach (var samples in clips.SelectMany(clip => new[] { Measurement.AsPlayed(clip.Clip), gap }))
            wav.Write(MemoryMarshal.AsBytes(samples.AsSpan()));
    }
}
