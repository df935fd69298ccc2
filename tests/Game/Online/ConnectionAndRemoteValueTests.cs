/*
 * Checks how the state of the connection and remote values switch nodes of a scene on and off.
 * Robot commands fake the server, the network and some of the values; the other values come from
 * the date, a local file or the mockup. A node takes up its remote value when its scene is loaded,
 * so the tests that look at one set the value first and then load or enter the scene.
 */
namespace Quarn.Tests;

public sealed class ConnectionAndRemoteValueTests
{
    const string Scene = """
        Icon: { active: false }
        Switch: { OnlineCallbackActiveStateHandler: { SceneObjectsActiveOnState: Online, SceneObjects: "/Icon" } }
        Snowman: { RemoteConfigObjectToggle: { BooleanKeys: WINTER_FESTIVAL } }
        """;

    [Fact]
    public void One_good_probe_is_online_and_a_lost_network_is_offline_at_once()
    {
        using var game = TestGame.In(Scene);
        var icon = game.Find("Icon");
        game.Robot.Play("server fail \"/probe/1\"\nserver silence \"/probe/2\"\nwait 0.1\nnetwork off");
        Assert.False(icon.Active);
        game.Robot.Play("network on\nwait 0.9");
        Assert.False(icon.Active);
        game.Robot.Play("wait 0.2");
        Assert.True(icon.Active);

        // Probe 1 still fails and probe 2 is still silent, so once probe 3 fails too there is no
        // good answer left. The verdict has to wait for the silent probe: 39.1 s after the network
        // came back the icon is still on, at 40.6 s it is off.
        game.Robot.Play("server fail \"/probe/3\"\nwait 38");
        Assert.True(icon.Active);
        game.Robot.Play("wait 1.5"); // The silent probe of the check at 30 s has had its 10 s.
        Assert.False(icon.Active);
    }

    /// <summary>
    /// 29 February and 1 March lie on either side of a change of season, and 1 January shows that
    /// the season of November runs on across the new year.
    /// </summary>
    [Theory]
    [InlineData("2026-01-01", "WINTER_FESTIVAL")]
    [InlineData("2028-02-29", "WINTER_FESTIVAL")]
    [InlineData("2026-03-01", "LANTERN_FESTIVAL")]
    [InlineData("2026-11-15", "WINTER_FESTIVAL")]
    public void Exactly_one_season_is_on(string date, string season)
    {
        using var game = new TestGame((platform, _) => platform with { StartTime = DateTimeOffset.Parse(date) });
        var seasons = PlaysetPlugin.CurrentApp.Product.Seasons.Select(start => start.Key);
        Assert.Equal([season], seasons.Where(key => RemoteConfigManager.Instance.TryGetValue(key, out bool isOn) && isOn));
    }

    [Fact]
    public void A_faked_value_or_the_local_file_counts_from_the_next_visit()
    {
        using var game = TestGame.In(Scene);
        game.Robot.Play("remote \"WINTER_FESTIVAL\" 1");
        Assert.False(game.Find("Snowman").Active);
        Assert.True(ShowsOnNextVisit());
        game.Robot.Play("remote reset");
        Assert.False(ShowsOnNextVisit());

        Game.Platform.Data.Write(HostRemoteConfigs.FileName, """{ "WINTER_FESTIVAL": true }"""u8);
        Assert.True(ShowsOnNextVisit());
        Game.Platform.Data.Write(HostRemoteConfigs.FileName, "{ junk"u8);
        Assert.False(ShowsOnNextVisit());
        // The robot's 1 counts as true, but a 1 in the file is no Boolean. That there is a single
        // error here also shows that the unreadable file before it logged none.
        Game.Platform.Data.Write(HostRemoteConfigs.FileName, """{ "WINTER_FESTIVAL": 1 }"""u8);
        Assert.False(ShowsOnNextVisit());
        Assert.Contains("faulty type: Boolean", Assert.Single(game.TakeErrors()));

        bool ShowsOnNextVisit()
        {
            Game.Scenes.Load("Test");
            game.Step();
            return game.Find("Snowman").Active;
        }
    }

    [Fact]
    public void A_saved_prop_follows_its_remote_value_from_visit_to_visit()
    {
        using var world = new SavedWorld(
            """Wreath: { is: "Test fixture", RemoteConfigObjectToggle: { BooleanKeys: WREATHS } }""");
        Assert.False(world["Wreath"].Node.Active);
        // The second true matters: a prop that was saved while it was off must still come back
        // when its value does.
        foreach (var isOn in new[] { true, false, true })
        {
            MockupRemoteConfigs.RefreshConfigValue("WREATHS", isOn);
            RemoteConfigManager.Instance.SetToMockupMode(true, refresh: true);
            world.Enter("Garden");
            world.Enter("Kitchen");
            Assert.Equal(isOn, world["Wreath"].Node.Active);
        }
    }
}
