/*
 * Follows the game from launch to the start screen and checks the decisions made on the way: when
 * the intro ends, whether the jingle plays, when the saved world is discarded, and how crashes and
 * scarce memory are handled. Tests of the launch run a whole game through Travel, while those of
 * StartUpSteps call Run directly with a version key and look at what was asked of the world save
 * or sent to the host.
 */
namespace Quarn.Tests;

public sealed class StartUpTests
{
    [Theory]
    [InlineData(false, 2.55f)]
    [InlineData(true, 0.55f)]
    public void The_launch_leads_through_the_intro_to_the_start_screen(bool isTouched, float introSeconds)
    {
        using var travel = new Travel();
        travel.Game.Session.Launch();
        travel.Game.Step(30);
        Assert.Equal(("Intro", 1f), (PlaysetPlugin.CurrentSceneName, Game.World.Listener.Volume));

        // A touch cuts the intro short: the overlay is then due at 0.55 seconds of game time
        // instead of 2.55.
        if (isTouched) travel.Tap(100f, 100f);
        travel.Game.WaitUntil("the overlay comes", () => LoadingManager.IsLoadingScreenVisible);
        Assert.Equal(introSeconds, Game.Time.Now, 0.05f);
        Assert.Equal("Start", travel.Arrive());
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(1, true)]
    public void The_jingle_is_silent_when_music_is_switched_off(int music, bool isHeard)
    {
        using var travel = new Travel();
        // The preference has to be set before the launch, as the jingle starts with the intro.
        Game.Preferences.Set(AudioManager.MusicPreference, music);
        travel.Game.Session.Launch();
        travel.Game.Step(4);
        Assert.Equal(isHeard, travel.Game.Get<SoundSource>("Intro").IsPlaying);
    }

    [Fact]
    public void Only_a_new_version_or_a_wish_begins_the_world_anew()
    {
        using var travel = new Travel();
        var steps = new StartUpSteps(Game.Preferences, travel);
        steps.Run(":v:1"); // No saves, or none that can be read.
        travel.SavedWorldKey = ":v:1";
        Game.Preferences.Set(StartUpSteps.HasRunKey + ":v:1", 0);
        steps.Run(":v:1");
        Assert.Empty(travel.Asked);

        // The saved world still has key :v:1 here, so running :v:2 asks for "destroy". The wish
        // then asks for "destroy all" although the key matches, and the repeated run adds nothing
        // because the wish is used up.
        steps.Run(":v:2");
        travel.SavedWorldKey = ":v:2";
        Game.Preferences.Set(StartUpSteps.ResetRequestedKey, 1);
        steps.Run(":v:2");
        steps.Run(":v:2");
        Assert.Equal(["destroy", "destroy all"], travel.Asked);
    }

    [Fact]
    public void A_crash_is_reported_once_and_switches_keep_their_places()
    {
        var host = new ListeningHost();
        using var game = new TestGame((platform, _) => platform with { Host = host });
        Game.Preferences.Set(StartUpSteps.CrashKey, "Out of jam");
        Game.Preferences.Set(AudioManager.MusicPreference, 0);
        // The second run stands for the next start: it must not send the crash again, and the
        // music switch must still be off.
        for (var run = 0; run < 2; run++) new StartUpSteps(Game.Preferences, OvraSerialization.Instance).Run(":v:1");
        Assert.Equal(
            ["[In App]-App Crashed: Out of jam"], host.Events.Select(sent => $"{sent.Name}: {sent.Parameters["reason"]}"));
        Assert.False(AudioManager.AllowedToPlayMusic());
    }

    [Theory]
    [InlineData(3499, true)]
    [InlineData(3500, false)]
    [InlineData(null, false)]
    public void Little_memory_makes_a_low_end_device(int? megabytes, bool isLowEnd)
    {
        using var data = new TemporaryFolder();
        var host = new ListeningHost { SystemMemoryMegabytes = megabytes };
        using var game = new Game(new(TestGame.Shipped, data.Folder) { Host = host });
        Assert.Equal(isLowEnd, GameManager.IsLowEndDevice);
    }

    [Fact]
    public void Past_the_hosts_memory_limit_the_game_tidies_up_once_a_visit_and_plays_on()
    {
        // A limit of one byte is exceeded from the start, so the warning depends only on how often
        // the game chooses to give it.
        using var game = new TestGame((platform, _) => platform with { Host = new ListeningHost { MemoryLimitBytes = 1 } });
        var complaints = new List<string>();
        Log.Written += Note;
        for (var visit = 0; visit < 2; visit++)
        {
            SceneExit.EnterAsFromMap("Start");
            for (var step = 0; step < 12 * Clock.StepsPerSecond; step++) game.Step();
        }
        Log.Written -= Note;
        Assert.Equal(["Memory is running low.", "Memory is running low."], complaints);

        void Note(LogEntry entry)
        {
            // Every entry above or below the plain message level is kept, so an unexpected warning
            // or error fails the test too.
            if (entry.Level != LogLevel.Message) complaints.Add(entry.Message);
        }
    }
}
