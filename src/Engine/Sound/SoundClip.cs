using System.Runtime.InteropServices;

namespace Quarn.Engine;

/// <summary>A finished sound of one channel. Content names it by its recipe's name.</summary>
public sealed class SoundClip : IFromText<SoundClip>
{
    public const string Extension = ".clip";

    /// <summary>Changes with what the files hold, so that the builder makes them anew.</summary>
    public const int FileVersion = 2;

    sealed record Recording(ReadOnlyMemory<byte> Bytes, int Beats, int SampleRate, float PitchSpread);

    readonly Func<Recording> load;
    Recording? recording;

    public SoundClip(string name, short[] samples, int beats = 0, int sampleRate = Mixer.SampleRate, float pitchSpread = 0f)
    {
        Name = name;
        load = () => new Recording(MemoryMarshal.AsBytes(samples.AsSpan()).ToArray(), beats, sampleRate, pitchSpread);
    }

    /// <summary>The file is read when the clip is first needed.</summary>
    public SoundClip(string name, Func<byte[]> readFile)
    {
        Name = name;
        load = () => Parse(readFile());
    }

    public string Name { get; }

    public ReadOnlySpan<short> Samples => MemoryMarshal.Cast<byte, short>(SampleBytes.Span);

    public int SampleCount => Samples.Length;

    /// <summary>Samples a second, at normal pitch. Music has fewer than the mixer, for it holds nothing shrill.</summary>
    public int SampleRate => Loaded.SampleRate;

    /// <summary>In seconds, at normal pitch.</summary>
    public float Length => (float)SampleCount / SampleRate;

    /// <summary>
    /// How many beats a piece of music has from end to end; 0 for other sounds. The joke of a tune begins so many beats before
    /// the tune's end.
    /// </summary>
    public int Beats => Loaded.Beats;

    /// <summary>How far a play's pitch may be off, up or down: a voice or a step is never quite the same twice.</summary>
    public float PitchSpread => Loaded.PitchSpread;

    /// <summary>The samples, two bytes each. A tune has megabytes, so they are never copied.</summary>
    internal ReadOnlyMemory<byte> SampleBytes => Loaded.Bytes;

    Recording Loaded => recording ??= load();

    public static SoundClip FromText(string text, ContentLibrary content) => content.Shared(SoundShelf.Of).Get(text);

    public byte[] ToBytes()
    {
        using var file = new MemoryStream();
        using var writer = new BinaryWriter(file);
        writer.Write(Beats);
        writer.Write(SampleRate);
        writer.Write(PitchSpread);
        writer.Write(SampleCount);
        writer.Write(PackedSamples.Pack(Samples));
        return file.ToArray();
    }

    /// <summary>Reads the file now, while a place loads, or a long sound would hold up the frame in which it begins.</summary>
    public void Preload() => _ = Loaded;

    /// <summary>Frees the samples until they are next needed. Voices that are playing them play on.</summary>
    public void Unload() => recording = null;

    public override string ToString() => Name;

    static Recording Parse(byte[] bytes)
    {
        using var file = new MemoryStream(bytes);
        using var reader = new BinaryReader(file);
        var (beats, sampleRate, pitchSpread, sampleCount) =
            (reader.ReadInt32(), reader.ReadInt32(), reader.ReadSingle(), reader.ReadInt32());
        var samples = GC.AllocateUninitializedArray<byte>(sampleCount * sizeof(short));
        PackedSamples.Unpack(file, MemoryMarshal.Cast<byte, short>(samples.AsSpan()));
        return new Recording(samples, beats, sampleRate, pitchSpread);
    }
}
