/*
 * Checks how AudioManager shares a fixed number of sources among sounds, and when it starts,
 * replaces, fades and ends them. A sound is an AudioParams: it holds a source while it is active
 * and loses it when it ends or is cut, so the tests read Source and IsPlaying to see who won. A
 * lower priority number means a more important sound. Sounds with an emitter are placed and sounds
 * without one are flat, and each kind has its own limit.
 */
namespace Quarn.Tests;

public sealed class AudioManagerTests : IDisposable
{
    const int PlacedSources = 15;

    /// <summary>
    /// One second long at half of full amplitude, so lengths can be read off as seconds and mixed
    /// samples have to be doubled.
    /// </summary>
    static readonly SoundClip Second = new("second", [.. Enumerable.Repeat((short)16384, Mixer.SampleRate)]);

    readonly TestGame game = TestGame.In("Camera: { Camera: {} }  Thing: {}");

    Node Thing => game.Find("Thing");

    public void Dispose() => game.Dispose();

    [Fact]
    public void One_clip_sounds_once_on_one_emitter_unless_duplicates_are_allowed()
    {
        var first = Play(Thing);
        var second = Play(Thing);
        var elsewhere = Play(NewEmitter());
        var duplicate = AudioParams.Create(Second, Thing);
        AudioManager.Play(duplicate, allowDuplicates: true);

        // The second play on the same emitter took over from the first, while the other emitter
        // and the allowed duplicate add to it.
        Assert.Null(first.Source);
        Assert.Equal([second, elsewhere, duplicate], AudioManager.AllActiveParams);

        AudioHelper.StopEventSound(Thing, SoundEvents.Custom);
        Assert.Equal([elsewhere], AudioManager.AllActiveParams);
    }

    [Theory]
    [InlineData(0.5f, 1f, 1.5f)]
    [InlineData(0f, 0.8f, 1.25f)]
    [InlineData(0f, 2f, 0.5f)]
    public void A_single_sound_is_heard_to_its_end_at_any_pitch_and_time_scale(float delay, float pitch, float seconds)
    {
        // Slows game time only. The expected lengths are real seconds: the delay plus 1 / pitch,
        // as in 1 / 0.8 = 1.25.
        Game.Time.Scale = 0.25f;
        var start = Game.Time.Real;
        var sound = AudioParams.Create(Second, Thing, delay: delay, pitch: pitch);
        AudioManager.Play(sound);

        game.WaitUntil("it is over", () => sound.Source is null);

        Assert.Equal(seconds, Game.Time.Real - start, 0.04f);
    }

    [Fact]
    public void A_sound_played_again_before_its_end_is_heard_in_full()
    {
        var sound = Play(Thing);
        game.Step(36);
        AudioManager.Play(sound);

        // 91 steps after the first play and 55 after the second: an end still timed from the first
        // play would have come at step 60. Eight more steps pass the new end.
        game.Step(55);
        Assert.True(sound.IsPlaying);
        game.Step(8);
        Assert.Null(sound.Source);
    }

    [Fact]
    public void When_all_sources_are_busy_single_sounds_give_way_before_loops_and_important_ones_never()
    {
        var loops = Enumerable.Range(0, PlacedSources - 1).Select(_ => Play(NewEmitter(), priority: 100, loop: true)).ToList();
        var single = Play(NewEmitter(), priority: 120);

        // All 15 sources are taken and 121 ranks below everything playing, so it is refused. Then
        // 50 takes the source of the 120, and 60, finding only loops at 100 below it, takes that
        // of the last loop.
        Assert.False(Play(NewEmitter(), priority: 121).IsPlaying);
        Assert.True(Play(NewEmitter(), priority: 50).IsPlaying);
        Assert.Null(single.Source);
        Assert.All(loops, loop => Assert.True(loop.IsPlaying));

        Assert.True(Play(NewEmitter(), priority: 60).IsPlaying);
        Assert.Equal([loops[^1]], loops.Where(loop => !loop.IsPlaying));
    }

    [Fact]
    public void Of_forty_sounds_at_once_the_most_important_play_and_a_later_one_cuts_the_next_in_rank()
    {
        // 17 and 40 share no factor, so the priorities are 0, 2, 4 up to 78, once each in mixed
        // order. The best fifteen are 0 to 28.
        var sounds = Enumerable.Range(0, 40).Select(i => Play(NewEmitter(), priority: 2 * (i * 17 % 40))).ToList();
        var mostImportant = sounds.OrderBy(sound => sound.Parameters.Priority).Take(PlacedSources).ToList();
        Assert.All(mostImportant, sound => Assert.True(sound.IsPlaying));

        game.Step();
        Play(NewEmitter(), priority: 9);
        // The later sound of 9 cuts the 10, the nearest below it, and not the 28, which is the
        // least important one playing.
        Assert.Equal(10, Assert.Single(mostImportant, sound => !sound.IsPlaying).Parameters.Priority);
    }

    [Fact]
    public void The_least_important_flat_sound_gives_way()
    {
        List<AudioParams> sounds = [Play(null, 10), Play(null, 200), Play(null, 250, loop: true), Play(null, 50), Play(null, 60)];

        // Four of the five can play. The 200 goes and not the 250, because the 250 is a loop.
        Assert.Equal([true, false, true, true, true], sounds.Select(sound => sound.IsPlaying));
    }

    [Fact]
    public void A_finished_sound_does_not_stop_the_next_one_on_its_source()
    {
        // Four times the pitch ends the clip after a quarter of a second. Its source is then free
        // for the loop, and nothing left over from the quick sound may stop that loop later.
        var quick = AudioParams.Create(Second, Thing, pitch: 4f);
        AudioManager.Play(quick);
        game.WaitUntil("it has run out", () => !quick.IsPlaying);
        var loop = Play(NewEmitter(), loop: true);

        game.Step(120);

        Assert.True(loop.IsPlaying);
    }

    [Fact]
    public void Sources_come_back_when_their_emitters_are_destroyed()
    {
        // Priority 0 keeps the sounds from being cut by rank, so only the loss of their emitters
        // can free the sources.
        for (var i = 0; i < PlacedSources; i++) Play(NewEmitter(), priority: 0, loop: true).Emitter!.Destroy();
        game.Step(2);

        Assert.Empty(AudioManager.AllActiveParams);
        Assert.True(Play(Thing).IsPlaying);
    }

    [Fact]
    public void A_loop_asks_with_more_weight_the_second_time()
    {
        var loop = Play(Thing, loop: true);
        Assert.Equal(127, loop.Source!.Priority);

        AudioManager.Play(loop);
        Assert.Equal(20, loop.Source!.Priority);
    }

    [Fact]
    public void A_new_fade_replaces_the_old_and_stops_the_sound_on_time()
    {
        var loop = Play(Thing, loop: true);
        AudioManager.FadeClipToVolume(loop, 0.9f, 0.2f, stop: true);
        // Has to cancel the fade before it, which would have stopped the loop after 12 steps. Half
        // of the new second leaves a volume of 0.5.
        AudioManager.FadeOutAndStopAllClips(1f);

        game.Step(30);
        Assert.Equal(0.5f, loop.Source!.Volume, 0.01f);
        game.Step(31);
        Assert.Null(loop.Source);
    }

    [Theory]
    [InlineData(0f, false, 1f, 1f)]
    [InlineData(31.5f, false, 0.2f, 0.5f)]
    [InlineData(-31.5f, false, 0.5f, 0.2f)]
    [InlineData(60f, false, 0f, 0f)]
    [InlineData(60f, true, 1f, 1f)]
    public void A_placed_sound_follows_its_emitter_and_fades_evenly_with_distance(float x, bool flat, float left, float right)
    {
        AudioManager.Play(AudioParams.Create(Second, Thing, force2D: flat));
        // Both are moved by 100, so the result depends on the distance between them and not on the
        // place in the world.
        game.Find("Camera").X = 100f;
        Thing.X = 100f + x;
        game.Step();

        var stereo = new float[4096];
        Game.World.Listener.Volume = 1f;
        Game.World.Listener.Mixer.Mix(stereo);

        // The buffer alternates left and right, so its last two samples are one pair, taken after
        // any change at the start of the mix.
        Assert.Equal(left, 2f * stereo[^2], 0.01f);
        Assert.Equal(right, 2f * stereo[^1], 0.01f);
    }

    [Fact]
    public void Mute_silences_all_but_those_who_ignore_it()
    {
        AudioManager.IsMuted = true;
        var sound = Play(Thing);
        Assert.False(sound.IsPlaying);

        // The same parameters can be played after a refusal.
        AudioManager.Play(sound, ignoreMute: true);
        Assert.True(sound.IsPlaying);
    }

    [Fact]
    public void Sounds_end_with_their_scene_and_the_next_scene_has_sources_of_its_own()
    {
        var loop = Play(Thing, loop: true);
        var source = loop.Source!;
        Game.Scenes.Load("Test");
        // The load has been asked for but takes effect at the next step. In between, Stop no
        // longer reaches the old loop, which sounds on until that step ends it.
        AudioManager.Stop(loop);
        Assert.True(loop.IsPlaying);

        game.Step();

        Assert.False(source.IsPlaying);
        Assert.Empty(AudioManager.AllActiveParams);
        Assert.True(Play(Thing).IsPlaying);
    }

    static Node NewEmitter() => Game.World.CreateNode("Emitter");

    /// <summary>
    /// Returns the sound even if it got no source, so that callers can ask who was refused. Without
    /// an emitter it is flat.
    /// </summary>
    static AudioParams Play(Node? emitter, int priority = AudioParameters.UsualPriority, bool loop = false)
    {
        var sound = new AudioParams { Parameters = new() { Clip = Second, Priority = priority, Loop = loop }, Emitter = emitter };
        AudioManager.Play(sound);
        return sound;
    }
}
