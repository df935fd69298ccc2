using System.Runtime.InteropServices;

namespace Quarn.Engine;

/// <summary>A finished sound: one channel at the mixer's rate. Content names it by its recipe's name.</summary>
public sealed class SoundClip : IFromText<SoundClip>
{
    public const string Extension = ".clip";

    sealed record Recording(ReadOnlyMemory<byte> Bytes, int Beats);

    readonly Func<Recording> load;
    Recording? recording;

    public SoundClip(string name, short[] samples, int beats = 0)
    {
        Name = name;
        load = () => new Recording(MemoryMarshal.AsBytes(samples.AsSpan()).ToArray(), beats);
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

    /// <summary>In seconds, at normal pitch.</summary>
    public float Length => (float)SampleCount / Mixer.SampleRate;

    /// <summary>How many beats a tune has from end to end; 0 for other sounds.</summary>
    public int Beats => Loaded.Beats;

    /// <summary>The samples as they lie in the file. A tune has ten megabytes, so they are never copied.</summary>
    internal ReadOnlyMemory<byte> SampleBytes => Loaded.Bytes;

    Recording Loaded => recording ??= load();

    public static SoundClip FromText(string text, ContentLibrary content) => content.Shared(SoundShelf.Of).Get(text);

    public byte[] ToBytes() => [.. BitConverter.GetBytes(Beats), .. SampleBytes.Span];

    /// <summary>Reads the file now, while a place loads, so that a long sound does not hold up the frame in which it begins.</summary>
    public void Preload() => _ = Loaded;

    /// <summary>Frees the samples until they are next needed. Voices that are playing them play on.</summary>
    public void Unload() => recording = null;

    public override string ToString() => Name;

    static Recording Parse(byte[] file) => new(file.AsMemory(sizeof(int)), BitConverter.ToInt32(file));
}
