/*
 * Checks that beats keep in step with the source that plays the tune. The test object is itself
 * the beat listener: a beat that reaches it is stored with the source's time at that moment, and
 * the tests compare this list with counts worked out by hand. Time passes in game steps, 60 to the
 * second, so 75 steps are 1.25 seconds of music.
 */
namespace Quarn.Tests;

public sealed class MusicTests : IDisposable, IBeatListener
{
    // The radio's tune has two beats a second.
    readonly TestGame game = TestGame.In("""
        Music: { SoundSource: { Clip: radio-tune, Loop: true, PlaysWhenTurnedOn: true }, MusicBeats: {}, RememberSoundTime: {} }
        """);

    readonly List<(int Beat, float Time)> beats = [];

    /// <summary>
    /// Field initialisers run before this body, so the game that Clock looks in already exists.
    /// </summary>
    public MusicTests() => Clock.AddListener(this);

    MusicBeats Clock => game.Get<MusicBeats>("Music");

    SoundSource Source => game.Get<SoundSource>("Music");

    void IBeatListener.Beat(int beatCount) => beats.Add((beatCount, Source.Time));

    public void Dispose() => game.Dispose();

    [Fact]
    public void Beats_count_to_eight_in_step_with_the_tune_and_across_its_seam()
    {
        game.WaitUntil("the tune has gone round", () => beats.Count == 80, seconds: 41f);

        Assert.Equal(Enumerable.Range(1, 80).Select(n => n % 8), beats.Select(beat => beat.Beat));
        // Eight beats of half a second make 4 seconds: beat 3 heard at 5.51 gives 1.51 - 1.5 =
        // 0.01, which is in range.
        Assert.All(beats, beat => Assert.InRange(beat.Time % 4f - 0.5f * beat.Beat, -0.001f, 0.02f));
    }

    [Fact]
    public void There_are_no_beats_while_music_is_switched_off()
    {
        Game.Preferences.Set(AudioManager.MusicPreference, 0);
        game.Step(120);

        Assert.Empty(beats);
    }

    [Fact]
    public void A_pause_keeps_the_place_and_a_reset_begins_with_the_first_beat()
    {
        game.Step(75);
        var place = Source.Time;
        Clock.Pause(true);
        game.Step(60);
        Clock.Pause(false);
        Assert.Equal((true, place), (Source.IsPlaying, Source.Time));

        beats.Clear();
        Clock.DoReset(2f);
        game.Step(115);
        Assert.False(Source.IsPlaying);
        game.Step(10);
        // 125 steps are 2.08 seconds, so after the delay of 2 there is time for beat 0 but not for
        // the next one.
        Assert.Equal(0, Assert.Single(beats).Beat);
    }

    [Fact]
    public void Music_goes_on_where_it_was_when_its_scene_was_left()
    {
        game.Step(750);
        Game.Scenes.Load("Test");
        game.Step();

        Assert.Equal(12.5f, Source.Time, 0.05f);
    }

    [Fact]
    public void A_dancer_steps_on_its_own_beats_only()
    {
        Game.World.CreateNode("Dancer").Add(new Dancer { EveryNthBeat = 4, BeatOffset = 1, Step = () => beats.Add((-1, 0f)) });
        game.Step(4 * 60);

        // Four seconds hold eight beats, and 1 and 5 leave 1 when divided by 4. The -1 must come
        // after the beat's own entry, so the order of the listeners counts too.
        Assert.Equal([1, -1, 2, 3, 4, 5, -1, 6, 7, 0], beats.Select(beat => beat.Beat));
    }

    sealed class Dancer : OnBeat
    {
        public Action? Step { get; init; }

        protected override void Act() => Step?.Invoke();
    }
}
