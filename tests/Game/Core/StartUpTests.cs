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

        if (isTouched) travel.Tap(100f, 100f);
        travel.Game.WaitUntil("the overlay comes", () => LoadingManager.IsLoadingScreenVisible);
        Assert.Equal(introSeconds, Game.Time.Now, 0.05f);
        Assert.Equal("Start", travel.Arrive());
    }

    [Fact]
    public void Only_a_new_version_or_a_wish_begins_the_world_anew()
    {
        using var travel = new Travel();
        var steps = new StartUpSteps(Game.Preferences, travel, new NoHost());
        steps.Run(":v:1"); // The first run ever looks the same as one whose preferences were lost.
        steps.Run(":v:1");
        Assert.Empty(travel.Asked);

        steps.Run(":v:2");
        steps.Run(":v:2");
        Assert.Single(travel.Asked);

        Game.Preferences.Set(StartUpSteps.ResetRequestedKey, 1);
        steps.Run(":v:2");
        steps.Run(":v:2");
        Assert.Equal(["destroy", "destroy"], travel.Asked);
    }

    [Fact]
    public void A_crash_is_reported_once_and_switches_keep_their_places()
    {
        using var travel = new Travel();
        var host = new Device(null);
        Game.Preferences.Set(StartUpSteps.CrashKey, "Out of jam");
        Game.Preferences.Set(AudioManager.MusicPreference, 0);
        for (var run = 0; run < 2; run++) new StartUpSteps(Game.Preferences, travel, host).Run(":v:1");
        Assert.Equal(["App Crashed: Out of jam"], host.Events);
        Assert.False(AudioManager.AllowedToPlayMusic());
    }

    [Theory]
    [InlineData(3499, true)]
    [InlineData(3500, false)]
    [InlineData(null, false)]
    public void Little_memory_makes_a_low_end_device(int? megabytes, bool isLowEnd)
    {
        using var data = new TemporaryFolder();
        using var game = new Game(new(TestGame.Shipped, data.Folder) { Host = new Device(megabytes) });
        Assert.Equal(isLowEnd, GameManager.IsLowEndDevice);
    }

    sealed record Device(int? SystemMemoryMegabytes) : IHost
    {
        public List<string> Events { get; } = [];

        public long? MemoryLimitBytes => null;

        public void TrackEvent(string name, params ReadOnlySpan<(string Key, object Value)> parameters) =>
            Events.Add($"{name}: {parameters[0].Value}");
    }
}
