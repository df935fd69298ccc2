/*
 * Writes clips to bytes and reads them back, expecting equal samples, beats and rate.
 */
using Quarn.Engine;

namespace Quarn.Tests;

public class SoundClipTests
{
    /// <summary>
    /// From the lowest to the highest value is 65535, more than a short can hold.
    /// </summary>
    static readonly short[] Leaping = [short.MinValue, short.MaxValue, short.MinValue, short.MinValue, 0, short.MaxValue, -1];

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(7)]
    public void A_file_gives_back_every_sample_however_they_leap(int count)
    {
        var clip = new SoundClip("made", Leaping[..count], beats: 8, sampleRate: 22050);
        var read = new SoundClip("read", clip.ToBytes);

        Assert.Equal(clip.Samples, read.Samples);
        Assert.Equal((8, 22050), (read.Beats, read.SampleRate));
    }
}
