/*
 * Checks the mixer, its voices and the feeder that passes sound on to a device, by looking at the
 * samples that come out. Play adds a voice to the shared mixer, and Listen mixes a stretch of
 * time, returns it and appends it to heard, so that a test can look for jumps across several
 * calls. Time moves in two ways: by mixing, or by PassTime, which moves voices on while no device
 * plays them. The feeder tests put a Loudspeaker in place of real hardware and let its buffer run
 * empty by hand.
 */
using Quarn.Engine;

namespace Quarn.Tests;

public class MixerTests
{
    const int Rate = Mixer.SampleRate;

    // A steady level is the hardest signal to switch without a click: any step in the output is the mixer's own.
    static readonly SoundClip Steady = new("steady", [.. Enumerable.Repeat((short)16384, Rate)]);
    static readonly SoundClip Rising = new("rising", [.. Enumerable.Range(0, 20000).Select(i => (short)i)]);

    readonly Mixer mixer = new();
    readonly List<float> heard = [];

    /// <summary>
    /// The silence put into heard first makes the start of a sound part of the later search for
    /// clicks.
    /// </summary>
    public MixerTests() => Listen(0.1f);

    /// <summary>
    /// The level of 0.5 may change by 0.003 a frame at most, so each way of going silent has to
    /// fade over at least 167 frames, and still reach exactly zero within the tenth of a second.
    /// </summary>
    [Theory]
    [InlineData("stop")]
    [InlineData("volume")]
    [InlineData("listener")]
    [InlineData("pause")]
    public void Falling_silent_never_clicks(string how)
    {
        var voice = Play(Steady, loop: true);
        Assert.Equal(0.5f, Listen(0.1f)[^1], 0.001f);

        if (how == "stop") voice.Stop();
        if (how == "volume") voice.Set(0f, 0f, 1f, loop: true);
        if (how == "listener") mixer.Volume = 0f;
        if (how == "pause") mixer.IsPaused = true;

        Assert.Equal(0f, Listen(0.1f)[^1]);
        Assert.InRange(LargestStep(heard), 0f, 0.003f);
    }

    [Fact]
    public void Forty_loud_sounds_at_once_are_turned_down_and_not_clipped()
    {
        // One tone peaks at 25000 / 32768, about 0.76, so forty together would reach about 30.
        // Each has a clip of its own. A peak above 0.8 shows that they do add up.
        for (var i = 0; i < 40; i++) Play(Tone());

        var mix = Listen(0.5f);

        Assert.InRange(mix.Max(Math.Abs), 0.8f, 0.99f);
        Assert.InRange(LargestStep(mix), 0f, 0.06f); // The tone's own slope is 0.05 of its height.
    }

    [Fact]
    public void Ten_equal_sounds_of_one_step_are_as_loud_as_the_loudest_of_them()
    {
        var tone = Tone();
        // The same clip is started ten times before anything is mixed, at volumes from 0.1 to 1.
        // The peak stays at the 0.76 of the loudest.
        for (var i = 1; i <= 10; i++) Play(tone, volume: i / 10f);
        Assert.Equal(0.76f, Listen(0.005f).Concat(Listen(0.1f)).Max(Math.Abs), 0.01f);

        // Started later, the same clip counts as a sound of its own and is added on top.
        Play(tone, volume: 0.2f);
        Assert.InRange(Listen(0.1f).Max(Math.Abs), 0.8f, 0.99f);
    }

    /// <summary>
    /// A tenth of a second is 4410 samples at normal pitch. The clip has 20000, so at pitch 5 the
    /// place is 22050 - 20000 = 2050, and backwards from 1000 it is 1000 - 4410 + 20000 = 16590.
    /// </summary>
    [Theory]
    [InlineData(1f, 0, 4410)]
    [InlineData(2.5f, 0, 11025)]
    [InlineData(-1f, 10000, 5590)]
    [InlineData(5f, 0, 2050)]
    [InlineData(-1f, 1000, 16590)]
    public void A_loop_gets_as_far_by_the_clock_as_it_does_when_heard(float pitch, int start, int expected)
    {
        var mixed = Play(Rising, loop: true, pitch, start);
        var mix = Listen(0.1f);
        Assert.Equal(expected, mixed.Position);
        // Each sample of this clip has its own index as value, so the level heard tells the place.
        // At pitch 5, 64 frames are 320 samples, which the tolerance has to cover.
        Assert.Equal(expected, mix[^1] * short.MaxValue, 400f); // The limiter looks 64 frames ahead.

        var unheard = Play(Rising, loop: true, pitch, start);
        mixer.PassTime(0.1f);
        Assert.Equal(expected, unheard.Position);
    }

    [Fact]
    public void A_clip_at_half_the_rate_takes_its_time_and_is_filled_in_smoothly()
    {
        var voice = Play(new SoundClip("slow", [.. Enumerable.Range(0, 20000).Select(i => (short)i)], sampleRate: Rate / 2));
        var mix = Listen(0.1f);

        Assert.Equal(2205, voice.Position);
        // The clip rises by 1 a sample and each sample lasts two frames, so in-between values give
        // steps of 0.5. Repeated samples would give steps of 0 and 1.
        Assert.InRange(LargestStep(mix[1000..]) * short.MaxValue, 0.45f, 0.55f);
    }

    [Fact]
    public void A_delayed_sound_counts_as_playing_from_the_start_and_ends_by_itself()
    {
        var voice = new Voice(Steady, delaySeconds: 0.5f);
        mixer.Add(voice);

        Assert.Equal(0f, Listen(0.49f).Max());
        Assert.True(voice.IsPlaying);
        // The clip lasts one second after its delay, so it still sounds at 1.49 seconds and is
        // over at 1.51.
        Assert.Equal(0.5f, Listen(1f)[^1], 0.001f);
        Listen(0.02f);
        Assert.False(voice.IsPlaying);
    }

    [Fact]
    public void A_pause_keeps_the_place()
    {
        var voice = Play(Steady);
        mixer.IsPaused = true;
        // The place is read only after this, as the voice may still move while it fades out.
        Listen(0.05f);
        var place = voice.Position;

        Listen(2f);
        mixer.PassTime(2f);

        Assert.Equal(place, voice.Position);
    }

    [Fact]
    public void A_lost_device_hands_over_to_the_clock_and_is_taken_again()
    {
        var device = new Loudspeaker();
        var feeder = new SoundFeeder(mixer, device);
        var voice = Play(Steady, loop: true);

        feeder.Serve(0);
        // With the device open, passing time does not move the voice: it stands where the reserve
        // that was written ends.
        mixer.PassTime(0.1f);
        var reserve = device.WaitingFrames;
        Assert.Equal(reserve, voice.Position);

        device.IsPresent = false;
        feeder.Serve(1);
        // Nothing has been taken since the start, so the feeder gives the device up and cannot
        // open it again. From then on the clock moves the voice by 4410 samples.
        feeder.Serve(4);
        mixer.PassTime(0.1f);
        Assert.False(device.IsOpen);
        Assert.Equal(reserve + 4410, voice.Position);

        device.IsPresent = true;
        feeder.Serve(7);
        // Closing emptied the device, so opening it again takes one more full reserve from the
        // voice.
        Assert.Equal(reserve + 4410 + reserve, voice.Position);

        feeder.Serve(10); // It has taken nothing for three seconds.
        Assert.False(mixer.IsHeard);
    }

    /// <summary>
    /// A helping is the 256 frames the device takes at once. The reserve grows or shrinks until it
    /// covers one turn, but stays at 2 helpings when the volume is zero, as there is nothing to
    /// hear.
    /// </summary>
    [Theory]
    [InlineData(1, 1f)]
    [InlineData(4, 1f)]
    [InlineData(4, 0f)]
    public void The_reserve_settles_on_what_the_device_takes_between_two_turns_unless_nothing_is_heard(int helpings, float volume)
    {
        var device = new Loudspeaker();
        var feeder = new SoundFeeder(mixer, device);
        mixer.Volume = volume;

        var dropouts = PlayTenMinutes(from: 0, helpings);
        Assert.Equal(volume > 0f ? helpings : 2, device.WaitingFrames / device.HelpingFrames);
        if (volume == 0f) return;

        // Some dropouts are allowed while the reserve is still growing. With one helping a turn it
        // has to shrink to 1 without any.
        Assert.InRange(dropouts, 0, helpings - 1);
        Assert.Equal(0, PlayTenMinutes(from: 600, 1));
        Assert.Equal(1, device.WaitingFrames / device.HelpingFrames);

        int PlayTenMinutes(int from, int helpingsInATurn)
        {
            var (missed, wanted) = (0, helpingsInATurn * device.HelpingFrames);
            for (var second = from; second < from + 600; second++)
            {
                // The shortage is counted before the device takes its share and before the feeder
                // fills it up. A closed device misses nothing.
                if (device.IsOpen && device.WaitingFrames < wanted) missed++;
                device.WaitingFrames = Math.Max(0, device.WaitingFrames - wanted);
                feeder.Serve(second);
            }
            return missed;
        }
    }

    /// <summary>
    /// Compares each sample with the next, so the signal needs at least two: the maximum of nothing
    /// throws.
    /// </summary>
    static float LargestStep(IReadOnlyList<float> signal) => signal.Zip(signal.Skip(1), (a, b) => Math.Abs(a - b)).Max();

    static SoundClip Tone() => new("tone", [.. Enumerable.Range(0, Rate).Select(i => (short)(25000 * Math.Sin(i * 0.05)))]);

    Voice Play(SoundClip clip, bool loop = false, float pitch = 1f, int start = 0, float volume = 1f)
    {
        var voice = new Voice(clip, start);
        voice.Set(volume, volume, pitch, loop);
        mixer.Add(voice);
        return voice;
    }

    /// <summary>The left ear.</summary>
    float[] Listen(float seconds)
    {
        var stereo = new float[2 * (int)MathF.Round(seconds * Rate)];
        // Blocks hold 256 values, or 128 stereo frames, and the last one may be shorter. A tenth
        // of a second is 8820 values: 34 full blocks and one of 116.
        for (var i = 0; i < stereo.Length; i += 256) mixer.Mix(stereo.AsSpan(i, Math.Min(256, stereo.Length - i)));
        float[] left = [.. stereo.Where((_, i) => i % 2 == 0)];
        heard.AddRange(left);
        return left;
    }

    /// <summary>
    /// Nothing is taken from it by itself: WaitingFrames falls only when a test lowers it or on
    /// Close. IsPresent matters only to TryOpen, so a device that is open stays open when it goes
    /// missing.
    /// </summary>
    sealed class Loudspeaker : ISoundDevice
    {
        public bool IsOpen { get; private set; }
        public bool IsPresent { get; set; } = true;
        public int HelpingFrames => 256;
        public int WaitingFrames { get; set; }

        public bool TryOpen() => IsOpen = IsPresent;
        public void Write(ReadOnlySpan<float> stereo) => WaitingFrames += stereo.Length / 2;
        public void Close()
        {
            IsOpen = false;
            WaitingFrames = 0;
        }
    }
}
