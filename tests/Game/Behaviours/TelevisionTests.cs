namespace Quarn.Tests;

public sealed class TelevisionTests
{
    const string Tv = """TV: { is: Television, at: [0, -4.5] }""";

    [Fact]
    public void A_film_plays_each_cue_once_a_round_and_reports_every_end()
    {
        using var game = PropScene.With("""
            Screen: { FilmPlayer: { Shape: "Playset/monitor-glass", Film: { Seconds: 1, Sounds: [[0, pop], [0.5, plop]] } } }
            """);
        var player = game.Get<FilmPlayer>("Screen");
        var (ends, heard) = (0, new HashSet<AudioParams>());
        player.Ended += () => player.Loop = ++ends < 2;

        player.Play();
        for (var step = 0; step < 300; step++)
        {
            game.Step();
            heard.UnionWith(AudioManager.AllActiveParams.Where(sound => sound.Emitter == player.Node));
        }

        Assert.Equal((3, 6, false), (ends, heard.Count, player.IsPlaying));
    }

    [Theory]
    [InlineData(5)]
    [InlineData(200)]
    public void A_tv_that_is_switched_off_stays_dark_and_silent(int stepsAfterTheDisc)
    {
        using var game = PropScene.With($$"""{{Tv}}, Disc: { is: "Frog disc", at: [4, -5] }""");
        var (player, screen) = (game.Get<DiscSpot>("Player"), game.Get<TvAnimation>("Screen"));
        game.Get<Item>("Disc").AttachTo(player.Node);
        game.Step(stepsAfterTheDisc);
        Assert.False(game.Get<Renderer>("Disc/Body").On);

        player.TappableObject.SwitchState();
        game.Step(60);

        Assert.Null(screen.Showing);
        Assert.False(screen.LightComponent!.IsTurnedOn);
        Assert.DoesNotContain(AudioManager.AllActiveParams, sound => sound.Emitter == screen.Node);
        Assert.True(game.Get<Renderer>("Disc/Body").On);
    }

    [Fact]
    public void Neither_a_tap_during_the_turn_on_sound_nor_a_scroll_changes_the_film()
    {
        using var game = PropScene.With("""
            Monitor: {
              is: Monitor, shows: "Films/Fish", tap: "Films/Frog"
              children: { Body: { children: { Screen: { TvAnimation: { TurnOnSound: "jukebox-march" } } } } }
            }
            """);

        game.Robot.Play("""
            tap "Screen"
            tap "Screen"
            expect "Screen" state Showing Films/Frog
            down 1 "Screen"
            move 1 0.55 0.45 0.5
            up 1
            wait 0.2
            expect "Screen" state Showing Films/Frog
            """);
    }

    [Fact]
    public void A_once_only_film_returns_to_the_looping_one_unless_another_has_been_chosen()
    {
        using var game = PropScene.With("""Monitor: { is: Monitor, shows: "Films/Cell" }""");
        var screen = game.Get<TvAnimation>("Screen");

        screen.PlayOnceVideoAndReturnToNormal(Film.Named("Films/Empty slide"));
        Assert.Equal("Films/Empty slide", screen.Showing?.Name);
        game.Step(300);
        Assert.Equal(("Films/Cell", true), (screen.Showing?.Name, screen.MediaPlayer.IsPlaying));

        screen.PlayOnceVideoAndReturnToNormal(Film.Named("Films/Empty slide"));
        screen.PlayDisc(Film.Named("Films/Germ"), playSound: false);
        game.Step(300);
        Assert.Equal(("Films/Germ", true), (screen.Showing?.Name, screen.MediaPlayer.IsPlaying));
    }

    [Fact]
    public void A_disc_that_is_thrown_away_in_the_player_leaves_room_for_the_next()
    {
        using var game = PropScene.With($$"""
            {{Tv}}
            First: { is: "Frog disc", under: "/TV/Body/Player" }
            Second: { is: "Cat disc", at: [4, -5] }
            """);

        game.Robot.Play("""
            discard "First"
            drag "Second" "TV/Player"
            expect "TV/Screen" state Showing Films/Pancake
            """);
    }

    [Fact]
    public void The_glow_takes_colours_and_stays_within_its_swing()
    {
        using var game = PropScene.With("""Glow: { is: "Screen glow", active: true, scale: 2 }""");
        HashSet<Color> colors = [];

        for (var step = 0; step < 600; step++)
        {
            game.Step();
            Assert.InRange(game.Find("Glow").LocalScale.X, 2f * 0.825f, 2f * 1.175f);
            colors.Add(game.Get<Renderer>("Glow").Color);
        }

        Assert.True(colors.Count(color => color.A > 0f) > 100);
    }
}
