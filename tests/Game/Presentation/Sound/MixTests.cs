/*
 * Measures the loudness of the game's real content and holds it to limits relative to the tunes of
 * the places. A level is the loudness of a clip plus its volume in decibels, and most limits are
 * counted from the average of the tunes. Reached gathers the components to be judged and
 * AssertSoft reports those that are too loud. The last two tests play sounds instead, to check how
 * a tune gives way to a radio and how pitch varies.
 */
using Quarn.ContentBuilder;

namespace Quarn.Tests;

/// <summary>How loud sounds are against the tunes of the places. "./build mix" prints more.</summary>
public sealed class MixTests : IDisposable
{
    /// <summary>
    /// This and the four limits below are differences in decibels.
    /// </summary>
    const float MostBetweenTunes = 2f;
    const float MostOverTunes = 3f;
    const float MostForALift = 10f;
    const float MostByItself = 7f; // Most taps are some 14 over the tunes.
    const float LeastForATap = 5f; // Louder than any machine that runs on and on.

    readonly TestGame game = TestGame.In("""
        Music: { is: "Day and night music", day: home-tune, night: home-night-tune }
        Radio: {}
        """);
    /// <summary>
    /// Must stand after the game, since initializers run in order and Tunes reads the game's
    /// content. Sorted from soft to loud, so the first and last entries are the extremes.
    /// </summary>
    readonly List<(string Name, float Level)> tunes = [.. Tunes().AsParallel().OrderBy(tune => tune.Level)];

    public void Dispose() => game.Dispose();

    [Fact]
    public void All_places_are_equally_loud_by_day_and_by_night() => Assert.True(
        tunes[^1].Level - tunes[0].Level <= MostBetweenTunes,
        $"The tunes differ too much:\n{string.Join('\n', tunes)}");

    [Fact]
    public void No_loop_covers_the_tune_of_a_place()
    {
        var loops = Reached<PlaySoundLoop>().Where(loop => loop.Enabled).SelectMany(
            loop => loop.AudioClips.Append(loop.AudioClip ?? loop.Parameters.Clip),
            (loop, clip) => (clip, loop.Parameters.Volume));
        // Leaves out missing clips and those with beats, so only loops without a beat are judged.
        AssertSoft(loops.Where(loop => loop.clip is { Beats: 0 })!, MostOverTunes);
    }

    [Fact]
    public void What_sounds_again_and_again_by_itself_is_softer_than_what_is_tapped()
    {
        var animals = Reached<Ambience>().SelectMany(
            ambience => ambience.ShortEffectsDay.Concat(ambience.ShortEffectsNight), (ambience, clip) => (clip, ambience.Volume));
        var cues = Game.Content.AllSettings<Film>().SelectMany(film => film.Sounds).ToList();
        // Pairs every cue with each volume that a player uses, whichever film that player shows. A
        // cue without a volume counts as 1.
        var films = Reached<FilmPlayer>().Select(player => player.Volume).Distinct().SelectMany(
            _ => cues, (volume, cue) => (cue.Sound, volume * (cue.Volume ?? 1f)));
        var bites = Reached<FishingRodBehaviour>().Select(rod => rod.BiteSound).SelectMany(
            bite => bite.AudioClips, (bite, clip) => (clip, bite.Parameters.Volume));
        // These taps happen without a child, so they are held to this limit as well as to the one
        // for taps.
        var selfTaps = Reached<AutomaticStatelessTap>()
            .Select(tap => tap.Node.Need<EffectObject>().StatelessTappable.TapSounds).SelectMany(
                tap => tap.AudioClips, (tap, clip) => (clip, tap.Parameters.Volume));
        AssertSoft([.. animals, .. films, .. bites, .. selfTaps], MostByItself);
    }

    [Fact]
    public void What_answers_a_tap_is_heard_over_the_tune()
    {
        var taps = Reached<StatelessTappableObject>().Where(tap => tap.Enabled).Select(tap => tap.TapSounds);
        var switches = Reached<TappableObject>().Where(toggle => toggle.Enabled)
            .SelectMany(toggle => new[] { toggle.TurnOnSound, toggle.TurnOffSound });
        var limit = tunes.Average(tune => tune.Level) + LeastForATap;
        // Disabled sounds are passed over, and a clip used often at one volume is measured once.
        var tooSoft = taps.Concat(switches).Where(sound => sound.Enabled)
            .SelectMany(sound => sound.AudioClips, (sound, clip) => (Clip: clip, sound.Parameters.Volume)).Distinct()
            .Where(sound => Ear.OfSound(sound.Clip) + Ear.Decibels(sound.Volume) < limit)
            .Select(sound => sound.Clip.Name).ToList();
        Assert.Empty(tooSoft);
    }

    [Fact]
    public void What_is_heard_at_every_lift_is_soft() => Assert.All(
        ["pick-up-hard", "pick-up-soft", "put-down-glass", "character-pick-up", "character-grab", "character-drop", "take-down"],
        sound => Assert.InRange(
            Ear.OfSound(SoundClip.FromText(sound, Game.Content)) - tunes.Average(tune => tune.Level), 0f, MostForALift));

    [Fact]
    public void The_tune_of_a_place_gives_way_to_a_radio_and_comes_back_after_it()
    {
        var tune = game.Get<SoundSource>("Music");
        var fullVolume = tune.Volume;
        var radio = AudioParams.Create(SoundClip.FromText("radio-tune", Game.Content), game.Find("Radio"), loop: true);
        AudioManager.Play(radio);
        // The tune is gone within half a second, but takes two to return: half the volume after 60
        // steps and all of it after 121, the odd step making sure that the end is reached.
        game.Step(31);
        Assert.Equal(0f, tune.Volume);

        AudioManager.Stop(radio);
        game.Step(60);
        Assert.Equal(fullVolume / 2f, tune.Volume, 0.02f);
        game.Step(61);
        Assert.Equal(fullVolume, tune.Volume);

        game.Find("Radio").X = 10f; // Soft, and at the edge of the view.
        AudioManager.Play(AudioParams.Create(
            radio.Clip, game.Find("Radio"), volume: 0.45f, force2D: false, loop: true, maxDistance: 20f));
        game.Step(31);
        Assert.Equal(0f, tune.Volume);

        // The radio still plays here. Five units more are enough for the tune to return, so
        // distance counts and not only whether a radio is on.
        game.Find("Radio").X = 15f;
        game.Step(121);
        Assert.Equal(fullVolume, tune.Volume);
    }

    [Fact]
    public void A_voice_is_never_quite_the_same_twice_and_a_note_is_always_in_tune()
    {
        // Chance picks the pitch, and all five plays have to differ. The note must be at exactly 1
        // each time.
        Assert.Equal(5, Pitches("giggle-kid").Distinct().Count());
        Assert.All(Pitches("xylophone-1"), pitch => Assert.Equal(1f, pitch));

        List<float> Pitches(string sound) => [.. Enumerable.Range(0, 5).Select(_ =>
        {
            var play = AudioParams.Create(SoundClip.FromText(sound, Game.Content), game.Find("Radio"));
            AudioManager.Play(play);
            // Read at once, while the sound still has its source: the next play on the same
            // emitter may take it away.
            return play.Source!.Pitch;
        })];
    }

    void AssertSoft(IEnumerable<(SoundClip Clip, float Volume)> sounds, float mostOverTunes)
    {
        // With tunes at -20 on average and 3 allowed, the limit is -17. A clip of -10 at half
        // volume, some 6 less, comes to -16 and is reported as 1 over.
        var limit = tunes.Average(tune => tune.Level) + mostOverTunes;
        var tooLoud = sounds.Distinct()
            .Select(sound => (sound.Clip.Name, sound.Volume, Over: Ear.OfSound(sound.Clip) + Ear.Decibels(sound.Volume) - limit))
            .Where(sound => sound.Over > 0f).OrderByDescending(sound => sound.Over).ToList();

        Assert.True(tooLoud.Count == 0, $"Lower the volume of these sounds:\n{string.Join('\n', tooLoud)}");
    }

    /// <summary>With those of the start screen and the map, by which a family sets the volume, and the creator's.</summary>
    static IEnumerable<(string Name, float Level)> Tunes()
    {
        // Single makes the test fail if the start screen has no such music or more than one, and
        // so does the next line for the creator.
        var title = Game.Content.AuthoredTree("Start").GetAllInChildren<TitleMusic>().Single();
        var creator = Game.Content.AuthoredTree("CharacterCreator").GetAllInChildren<MapMusic>().Single();
        // Houses may list the same place, which would otherwise weigh twice in the average.
        var places = Game.Content.AllSettings<MapHouse>().SelectMany(house => house.Locations).Distinct().Append("GlobalMap");
        return places.SelectMany(place => Game.Content.AuthoredTree(place).GetAllInChildren<DayAndNightMusic>())
            .SelectMany(
                music => new[] { music.DaySource, music.NightSource }, (music, source) => (Tune: source.Clip!, music.MaxVolume))
            .Append((Tune: title.LoopClip, title.Node.Need<FadingMusic>().MaxVolume))
            .Append((Tune: creator.Node.Need<SoundSource>().Clip!, creator.MaxVolume))
            .Select(music => (music.Tune.Name, Ear.OfTune(music.Tune) + Ear.Decibels(music.MaxVolume)));
    }

    /// <summary>
    /// Follows the content from the templates and from the scenes, then keeps what is of the wanted
    /// type. Each call makes the whole walk again.
    /// </summary>
    static IEnumerable<T> Reached<T>()
    {
        var reach = new ContentReach();
        reach.Follow(Game.Content.Templates);
        reach.Follow(Game.Content.SceneTitles.Select(Game.Content.AuthoredTree));
        return reach.Found.OfType<T>();
    }
}
