/*
 * Checks which clips sound after a call to the audio helpers, by reading the names of the active
 * sounds from AudioManager. Some tests send events through AudioHelper to a node of a small world;
 * others build a sound container by hand, wake it with the Fridge's EffectObject and play it.
 * Several depend on how many steps have passed, since sounds are held back just after a load and
 * loops end after a time.
 */
namespace Quarn.Tests;

public sealed class SoundHelperTests : IDisposable
{
    /// <summary>
    /// Duck has a sound of its own for Pickup alone, so its DropDown shows the way back to the
    /// sound of the material.
    /// </summary>
    readonly TestGame game = TestGame.In("""
        Packages: { is: "General package" }
        Water: { is: "Water package" }
        Cup: {}
        Duck: { AudioParams: { Parameters: duck-squeak, SoundEvent: Pickup } }
        Fridge: { EffectObject: {}, SoundLooper: { Sound: fridge-hum } }
        """);

    static IEnumerable<string> Playing => AudioManager.AllActiveParams.Select(sound => sound.Clip!.Name);

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData("Cup", SoundEvents.Pickup, AudioTypeEnum.Soft, "pick-up-soft")]
    [InlineData("Cup", SoundEvents.DropDown, AudioTypeEnum.Hard, "pick-up-hard")]
    [InlineData("Cup", SoundEvents.DropDown, AudioTypeEnum.GlassLike, "put-down-glass")]
    [InlineData("Cup", SoundEvents.Pickup, AudioTypeEnum.None, null)]
    [InlineData("Cup", SoundEvents.Tap, AudioTypeEnum.Hard, null)]
    [InlineData("Duck", SoundEvents.Pickup, AudioTypeEnum.Light, "duck-squeak")]
    [InlineData("Duck", SoundEvents.DropDown, AudioTypeEnum.Light, "pick-up-light")]
    public void A_thing_has_its_own_sound_or_its_materials_but_none_just_after_a_load(
        string thing, SoundEvents soundEvent, AudioTypeEnum material, string? expected)
    {
        AudioHelper.PlayEventSound(game.Find(thing), soundEvent, material);
        // No step has passed since the load, so even a row that expects a clip must be silent
        // here. 61 steps later, just over a second, the same call is heard.
        Assert.Empty(Playing);

        game.Step(61);
        AudioHelper.PlayEventSound(game.Find(thing), soundEvent, material);
        // SingleOrDefault gives null for silence and throws if two sounds play, so a row also
        // proves that one event starts no second sound.
        Assert.Equal(expected, Playing.SingleOrDefault());
    }

    /// <summary>
    /// In water the material still chooses between the light and the hard splash, and None gives
    /// silence. Outside, the same None gives the landing sound, because that one comes from the
    /// swimmer and not from a material.
    /// </summary>
    [Theory]
    [InlineData(SoundEvents.Pickup, AudioTypeEnum.Hard, true, true, "pick-up-from-water")]
    [InlineData(SoundEvents.Pickup, AudioTypeEnum.Hard, true, false, "pick-up-from-water-bottom")]
    [InlineData(SoundEvents.DropDown, AudioTypeEnum.Soft, true, true, "drop-in-water-light")]
    [InlineData(SoundEvents.DropDown, AudioTypeEnum.Wet, true, true, "drop-in-water-hard")]
    [InlineData(SoundEvents.DropDown, AudioTypeEnum.None, true, true, null)]
    [InlineData(SoundEvents.DropDown, AudioTypeEnum.None, false, true, "character-drop")]
    public void A_swimmer_splashes_in_water_and_lands_on_its_feet_outside(
        SoundEvents soundEvent, AudioTypeEnum material, bool inWater, bool floats, string? expected)
    {
        var swimmer = game.Find("Cup").Add(new Swimmer { IsInWater = inWater, Floats = floats });
        game.Step(61);
        AudioHelper.PlayEventSound(swimmer.Node, soundEvent, material);

        Assert.Equal(expected, Playing.SingleOrDefault());
    }

    [Fact]
    public void A_random_clip_waits_for_its_last_one_and_gets_round_to_all()
    {
        var sound = PlayRandomClip.FromText("pop plop tap", Game.Content);
        sound.Awake(game.Get<EffectObject>("Fridge"));
        sound.Play(2);
        // The clip at index 2, "tap", is still sounding, so this call for "pop" must change
        // nothing.
        sound.Play(0);
        Assert.Equal(["tap"], Playing);

        var heard = new HashSet<string>();
        for (var i = 0; i < 30; i++)
        {
            // Without this Stop the next Play would be ignored while the last clip sounds, and the
            // set would never grow past one name.
            sound.Stop();
            sound.Play();
            heard.Add(Playing.Single());
        }

        Assert.Equal(3, heard.Count);
    }

    [Fact]
    public void A_motor_follows_its_intensity_on_one_source_and_starts_again_when_it_was_stopped()
    {
        var motor = new LoopingAudioIntensityContainer
        {
            Source = { Clip = SoundClip.FromText("fridge-hum", Game.Content), Loop = true },
            IntensityToPitchEvaluator = Curve.Line(0f, 1f, 1f, 3f),
        };
        motor.SetIntensity(0.25f);
        var source = motor.Audio!.Source!;
        motor.SetIntensity(0.5f);
        // The line from 1 to 3 gives 2 at its middle. The source was fetched before the second
        // SetIntensity, so new values on it prove that no other source was started.
        Assert.Equal((0.5f, 2f), (source.Volume, source.Pitch));

        // The sound is stopped behind the motor's back, so the next SetIntensity has to notice
        // that and start it anew.
        AudioManager.Stop(motor.Audio);
        motor.SetIntensity(1f);
        Assert.Equal(["fridge-hum"], Playing);
    }

    [Fact]
    public void A_second_radio_joins_in_where_the_first_is_unless_that_has_stopped()
    {
        var (first, second) = (Radio("Cup"), Radio("Duck"));
        first.Play();
        game.Step(120);
        second.Play(delay: 0.2f);
        game.Step(60);
        // The first radio had a lead of two seconds and the second a delay of 0.2, so equal times
        // mean that the second took over the first one's place.
        Assert.Equal(first.AudioParams!.Source!.Time, second.AudioParams!.Source!.Time, 0.001f);

        first.Stop();
        // Both must be silent, or the first would join the second again instead of starting at 0.
        AudioManager.Stop(second.AudioParams);
        first.Play();
        Assert.Equal(0f, first.AudioParams!.Source!.Time);
    }

    [Fact]
    public void The_music_switch_silences_only_the_loops_that_are_music()
    {
        Game.Preferences.Set(AudioManager.MusicPreference, 0);
        Radio("Cup").Play();
        Radio("Duck", plays: "fridge-hum").Play();

        Assert.Equal(["fridge-hum"], Playing);
    }

    [Fact]
    public void A_looper_is_quiet_at_load_and_then_plays_three_rounds_for_each_switching_on()
    {
        var looper = game.Get<SoundLooper>("Fridge");
        looper.StartLooping(false, false);
        Assert.Empty(Playing);

        game.Step(3);
        looper.StartLooping(false, false);
        // With the 10 steps below this makes 365, about 6.1 seconds: the loop still sounds at 355
        // and its three rounds are over by the end.
        game.Step(355);
        Assert.Single(Playing);
        game.Step(10);
        // A start without a stop before it is no new switching on, so the rounds that have run out
        // do not begin again.
        looper.StartLooping(false, false);
        Assert.Empty(Playing);

        looper.StopLooping(false, false);
        looper.StartLooping(false, false);
        Assert.Single(Playing);
    }

    [Fact]
    public void A_sound_that_does_not_exist_is_a_mistake_in_content() =>
        Assert.Contains("\"kwack\"", Assert.Throws<ContentException>(() => SoundClip.FromText("kwack", Game.Content)).Message);

    /// <summary>
    /// Builds a loop that sounds from the given node. The key is the same for every radio made
    /// here, which is what lets one find the place of another, and "plays" can swap the tune for a
    /// loop that is not music.
    /// </summary>
    PlaySoundLoop Radio(string node, string plays = "radio-tune")
    {
        var radio = PlaySoundLoop.FromText(plays, Game.Content);
        radio.FollowOverride = game.Find(node);
        radio.Sync.Key = "radio";
        radio.Awake(game.Get<EffectObject>("Fridge"));
        return radio;
    }

    /// <summary>
    /// Gives PlayEventSound fixed answers about water, so that a row can choose them without any
    /// real water in the world.
    /// </summary>
    sealed class Swimmer : Component, ICanBeInWater, ILandsOnFeet
    {
        public bool IsInWater { get; init; }

        public bool Floats { get; init; }

        public bool ShouldIFloat() => Floats;
    }
}
