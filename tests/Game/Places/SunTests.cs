/*
 * Checks what changes with the sun: light, stars, windows, animals, sounds and music, and besides
 * them the seasonal decorations. Most tests describe a small scene as text for TestGame.In, start
 * a turn with TheSun.Toggle and then advance the game themselves, as time only passes in steps. A
 * turn lasts TurnSteps at normal speed and proportionally less with a speedModifier, so tests step
 * a little beyond it before they look at the result. The first Toggle of a game leads into the
 * night.
 */
namespace Quarn.Tests;

public class SunTests
{
    /// <summary>
    /// Ends with a line break so that each test can append its own entries.
    /// </summary>
    const string Place = """Place: { is: "Play scene", right: 30 }""" + "\n";
    const int TurnSteps = 3 * Clock.StepsPerSecond;

    static Sun TheSun => Sun.GetInstance()!;

    [Fact]
    public void The_sky_turns_half_round_always_the_same_way_and_the_light_follows_without_a_jump()
    {
        using var game = TestGame.In(Place + """Sun: { is: "Sun and moon" }""");
        var (wheel, lighting) = (game.Find("Wheel"), SceneLighting.Instance!);

        foreach (var toDay in (bool[])[false, true])
        {
            var turned = 0f;
            TheSun.Toggle();
            for (var step = 0; step < TurnSteps + 3; step++)
            {
                var (angle, light) = (wheel.LocalAngle, lighting.GlobalLightColor);
                // A second toggle in mid-turn must change nothing. If it turned the wheel back,
                // the angle would grow and the sum would miss -180.
                if (step == 30) TheSun.Toggle();
                game.Step();
                Assert.InRange(Maths.DeltaAngle(angle, wheel.LocalAngle), -2f, 0.001f);
                // Compares all colour channels of two neighbouring steps, so a sudden change in
                // any of them fails.
                Assert.InRange(Vector4.Distance(light.Channels, lighting.GlobalLightColor.Channels), 0f, 0.05f);
                turned += Maths.DeltaAngle(angle, wheel.LocalAngle);
            }

            Assert.Equal(-180f, turned, 0.1f);
            Assert.Equal((toDay, toDay ? 1f : 0f), (Sun.IsDay, lighting.GlobalLightLevel));
            Assert.Equal(toDay ? 0f : 1f, game.Get<StarField>("Stars").Color.A);
        }
    }

    [Fact]
    public void Windows_light_at_different_steps_and_all_by_the_end_of_the_turn()
    {
        using var game = TestGame.In(Place + """
            House: { is: "Town house" }
            Skyline: { SvgMeshInterface: { Drawing: "Map/far-city" }, WindowsOneByOne: {} }
            """);
        var windows = Game.Scenes.FindAll<SunStateRendererController>();
        var skyline = game.Get<WindowsOneByOne>("Skyline");
        // Sets keep each number of lit windows once, so their size tells in how many stages the
        // lights came on.
        HashSet<int> houseCounts = [], skylineCounts = [];

        TheSun.Toggle();
        for (var step = 0; step < TurnSteps + 3; step++)
        {
            game.Step();
            houseCounts.Add(windows.Count(window => window.IsShown));
            skylineCounts.Add(skyline.LitWindows);
        }

        // The house must show 0 and 4 lit windows and at least two other counts in between, which
        // rules out that all of them switch in one step.
        Assert.Superset(new HashSet<int> { 0, 4 }, houseCounts);
        Assert.True(houseCounts.Count > 3 && skylineCounts.Count > 20);
        Assert.All(windows, window => Assert.True(window.Svgs[0] is { On: true, IsUnlit: true }));
    }

    [Fact]
    public void The_aurora_shows_on_about_four_nights_of_ten()
    {
        using var game = TestGame.In(Place + "Aurora: { is: Aurora, width: 20 }");
        var (aurora, nights) = (game.Get<AuroraBorealis>("Ribbon"), 0);
        // 600 turns alternate between night and day, which makes the 300 nights that the share
        // below is divided by.
        for (var turn = 0; turn < 600; turn++)
        {
            // At this speed a turn is over within the two steps that follow.
            TheSun.Toggle(speedModifier: 1000f);
            game.Step(2);
            if (aurora.IsShown) nights++;
            Assert.False(Sun.IsDay && aurora.IsShown);
        }

        // Chance decides, so 96 to 144 nights will do where 120 would be exactly four of ten.
        Assert.InRange(nights / 300f, 0.32f, 0.48f);
    }

    [Fact]
    public void What_waits_for_the_night_comes_at_the_end_of_dusk_and_goes_at_the_beginning_of_dawn()
    {
        using var game = TestGame.In(Place + """
            Bat: { ToggleDependingOnSunState: { AffectedObjects: Body, WaitForSunTransitionNight: true }, children: { Body: {} } }
            """);
        var bat = game.Find("Bat/Body");

        TheSun.Toggle();
        // Stops two steps before the end of dusk, when the bat must still be hidden; four more
        // steps go just past it.
        game.Step(TurnSteps - 2);
        Assert.False(bat.Active);
        game.Step(4);
        Assert.True(bat.Active);

        TheSun.Toggle();
        // One step into dawn is enough to hide it, unlike at dusk, where the whole turn has to
        // pass.
        game.Step();
        Assert.False(bat.Active);
    }

    [Theory]
    [MemberData(nameof(GoodPlaceTests.Places), MemberType = typeof(GoodPlaceTests))]
    public void Night_is_a_tap_away_in_every_view_outside_and_near_it_inside(string place)
    {
        using var game = new TestGame();
        // A place that is not open passes without being visited.
        if (!GoodPlace.IsOpenToChildren(place)) return;

        game.Robot.Play($"goto \"{place}\"");
        // Each view at fault adds a line, so one failure names them all.
        var complaint = string.Join('\n', Sunless.Views(game));
        Assert.True(complaint.Length == 0, complaint);
    }

    [Fact]
    public void A_butterfly_spends_the_night_on_its_perch()
    {
        using var game = TestGame.In(Place + "Butterfly: { is: Butterfly, perch: [1, -3], at: [9, 2] }");
        TheSun.Toggle();
        game.Step(TurnSteps + 2);
        // The perch is relative to the butterfly: [9, 2] plus [1, -3] gives (10, -1).
        Assert.Equal(new(10f, -1f), Vector2.Round(game.Find("Butterfly/Air/Body").Position2D));
    }

    [Fact]
    public void A_butterfly_sits_on_what_is_carried_to_it_and_then_flies_home()
    {
        using var game = TestGame.In(Place + """
            Butterfly: { is: Butterfly, perch: [1, -3], at: [9, 2] }
            Net: { is: "Butterfly net", at: [6, -4] }
            """);
        // Only the wings fly to the net; the body stays behind and marks the home they return to.
        var (wings, home) = (game.Find("Butterfly/Air/Body/Wings"), game.Find("Butterfly/Air/Body"));

        game.Robot.Play("""
            down 1 "Net"
            move 1 "Butterfly" 0.5
            move 1 world 5 0 0.5
            wait 1
            """);
        Assert.InRange(Vector2.Distance(wings.Position2D, game.Find("Net").Position2D), 0f, 2f);

        game.Robot.Play("up 1");
        game.WaitUntil("the butterfly is home", () => wings.Position2D == home.Position2D);
    }

    [Fact]
    public void The_ambience_cross_fades_over_exactly_the_turn()
    {
        using var game = TestGame.In(Place + """Outdoors: { is: "Birds and crickets" }""");
        var ambience = game.Get<AmbienceDayAndNight>("Outdoors");
        // Kept from before the toggle, because Current is already the night's sound while the
        // birds fade out.
        var birds = ambience.Current!;

        TheSun.Toggle(speedModifier: 2f);
        // Double speed halves the turn, so a quarter of TurnSteps is its middle, where both sounds
        // are at half volume.
        game.Step(TurnSteps / 4);
        Assert.Equal(0.5f, birds.Source!.Volume, 0.03f);
        Assert.Equal(0.5f, ambience.Current!.Source!.Volume, 0.03f);

        game.Step(TurnSteps / 4 + 2);
        Assert.Equal((false, false, 1f), (TheSun.IsRotating, birds.IsPlaying, ambience.Current.Source.Volume));
    }

    [Fact]
    public void Short_sounds_of_an_ambience_do_not_wait_for_each_other()
    {
        using var game = TestGame.In(Place + """
            Harbour: { Ambience: { ShortEffectsDay: [gull-cries, bird-1, bird-2], MinIntervalDay: 0.1, MaxIntervalDay: 0.1 } }
            """);
        // With 0.1 between the starts, the next sound is due while the last one still plays.
        game.WaitUntil("two sound at once", () => AudioManager.AllActiveParams.Count(sound => sound.IsPlaying) > 1);
    }

    [Fact]
    public void Both_tunes_run_in_step_and_go_on_in_the_next_scene()
    {
        using var game = TestGame.In(Place + """Music: { is: "Day and night music", day: home-tune, night: home-night-tune }""");
        var music = game.Get<DayAndNightMusic>("Music");
        Assert.Equal((0.5f, 0f), (music.DaySource.Volume, music.NightSource.Volume));
        // Tunes of unequal length would drift apart with each lap.
        Assert.Equal(music.DaySource.Clip!.SampleCount, music.NightSource.Clip!.SampleCount);

        TheSun.Toggle();
        game.Step(TurnSteps + 60);
        Assert.Equal((0f, 0.5f), (music.DaySource.Volume, music.NightSource.Volume));
        Assert.Equal(music.DaySource.Time, music.NightSource.Time, 0.001f);

        Game.Scenes.Load("Test");
        game.Step(30);
        // Fetched again, since the new scene has its own music object.
        music = game.Get<DayAndNightMusic>("Music");
        // The turn of 3 seconds and 60 + 30 steps make 4.5 seconds at 60 steps a second; a tune
        // that began anew would be near 0.5.
        Assert.Equal(4.5f, music.NightSource.Time, 0.1f);
        // Half of the full 0.5, as the music is still fading in after 30 steps.
        Assert.Equal(0.25f, music.NightSource.Volume, 0.02f);
    }

    [Fact]
    public void A_tune_has_its_joke_in_every_third_lap_and_on_the_beat()
    {
        using var game = TestGame.In(Place + """
            Music: { is: "Day and night music", day: factory-tune, night: factory-night-tune, joke: factory-tune-joke }
            """);
        var music = game.Get<DayAndNightMusic>("Music");
        var (tune, joke) = (music.DaySource, music.JokeSource);
        var start = tune.Clip!.Length * 30 / 32; // The sneeze comes in the last but one of 32 bars.

        // Each round is one shortened lap: jump to just before the joke's bar, step across its
        // start, then jump to just before the end and step into the next lap.
        Assert.Equal([false, false, true, false, false, true], Enumerable.Range(0, 6).Select(_ =>
        {
            tune.Time = start - 0.05f;
            game.Step(6);
            var isHeard = joke.IsPlaying;
            // The joke must be as far into its clip as the tune is past the start of the bar.
            if (isHeard) Assert.Equal(tune.Time - start, joke.Time, 0.001f);
            // Otherwise a joke that is still sounding would be counted in the next lap too.
            joke.Stop();
            tune.Time = tune.Clip.Length - 0.05f;
            game.Step(6);
            return isHeard;
        }));
    }

    [Theory]
    [InlineData("LANTERN_FESTIVAL", true)]
    [InlineData("WINTER_FESTIVAL", false)]
    public void Decorations_and_their_button_need_their_season_and_change_only_under_the_full_flash(string key, bool runs)
    {
        using var game = TestGame.In(Place + $$"""
            Seasons: { SeasonalScene: { AvailableSeasons: { RemoteConfigBooleanKey: {{key}}, Decorations: "/Garland" } } }
            Garland: { is: "Lantern garland" }
            """);
        game.Step(2);
        var garland = game.Find("Garland");
        Assert.Equal((runs, runs), (garland.Active, game.Find("Season button").Active));
        // Scrolls the view far away from the button, which has to hide it even in season.
        ScrollingBackground.GetInstance()!.MoveIt(-100f);
        game.Step();
        Assert.False(game.Find("Season button").Active);

        game.Get<SeasonalScene>("Seasons").ToggleVisibility();
        // The garland is still there right after the call, as only the flash has begun; out of
        // season neither is active.
        Assert.Equal((runs, runs), (garland.Active, game.Find("Flash").Active));
        if (!runs) return;

        game.WaitUntil("the garland is gone", () => !garland.Active);
        // The garland may vanish only when the flash covers everything, so its alpha must have
        // reached 1 by then.
        Assert.InRange(game.Get<SpriteRenderer>("Flash").Color.A, 1f, 1.1f);
    }
}
