using System.Runtime.InteropServices;

namespace Quarn.Engine;

/// <summary>A finished sound: one channel at the mixer's rate. Content names it by its recipe's name.</summary>
public sealed class SoundClip : IFromText<SoundClip>
{
    public const string Extension = ".clip";

    sealed record Recording(short[] Samples, int Beats);

    readonly Func<Recording> load;
    Recording? recording;

    public SoundClip(string name, short[] samples, int beats = 0)
    {
        Name = name;
        load = () => new Recording(samples, beats);
    }

    /// <summary>The file is read when the clip is first needed.</summary>
    public SoundClip(string name, Func<byte[]> readFile)
    {
        Name = name;
        load = () => Parse(readFile());
    }

    public string Name { get; }

    public short[] Samples => Loaded.Samples;

    public int SampleCount => Samples.Length;

    /// <summary>In seconds, at normal pitch.</summary>
    public float Length => (float)SampleCount / Mixer.SampleRate;

    /// <summary>How many beats a tune has from end to end; 0 for other sounds.</summary>
    public int Beats => Loaded.Beats;

    Recording Loaded => recording ??= load();

    public static SoundClip FromText(string text, ContentLibrary content) => content.Shared(SoundShelf.Of).Get(text);

    public byte[] ToBytes() => [.. BitConverter.GetBytes(Beats), .. MemoryMarshal.AsBytes(Samples.AsSpan())];

    /// <summary>Frees the samples until they are next needed. Voices that are playing them play on.</summary>
    public void Unload() => recording = null;

    public override string ToString() => Name;

    static Recording Parse(byte[] file) =>
        new(MemoryMarshal.Cast<byte, short>(file.AsSpan(sizeof(int))).ToArray(), BitConverter.ToInt32(file));
}
