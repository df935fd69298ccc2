/*
 * Checks the game together with its server and the host it runs on: tiles, promotion, news,
 * settings, the parents page, and the pictures and links they show. Most tests run in an
 * OnlineGame, which answers the game's requests from the shipped server files or from files the
 * test puts in their place. It records the requests, the addresses opened outside and the
 * clipboard, so a test can play robot commands and then compare these with what is on screen.
 * Facade opens pages directly where the gate is not the point.
 */
using System.Text.Json.Nodes;
using Quarn.Bramkit;
using SkiaSharp;

namespace Quarn.Tests;

public sealed class HostTests
{
    static SoundListener Listener => Game.World.Listener;

    /// <summary>
    /// The visible tiles in a fixed order, by the first three letters of each: "SetParPro" when all
    /// three show, "" when none does.
    /// </summary>
    static string Tiles => string.Concat(new[] { "Settings", "Parents", "Promotion" }
        .Where(name => Things.Named($"{name} tile").Any(tile => tile.ActiveInTree)).Select(name => name[..3]));

    /// <summary>
    /// The recorded request shows that the picture was really asked of the server and not just that
    /// the script ran through.
    /// </summary>
    [Fact]
    public void The_round_of_pages_also_works_over_sockets()
    {
        using var game = new OnlineGame(overSockets: true);
        game.Test.Session.Launch();
        game.Play(File.ReadAllText(Path.Join(TestGame.Project.Root, "tests", "Robot", "corner", "pages.robot")));
        Assert.Contains("GET /pictures/moving-in.png", game.Requests);
    }

    [Fact]
    public void Tiles_come_after_a_moment_and_hide_under_the_popup_and_both_gates()
    {
        using var game = new OnlineGame();
        // Set before the start screen is entered, because the reset button is there only if this
        // is known when the screen loads.
        Game.Preferences.Set(StartUpSteps.ShowResetButtonKey, 1);
        SceneExit.EnterAsFromMap("Start");
        game.Test.WaitUntil("tiles come", () => Tiles != "");
        Assert.Equal(0.8f, Game.Time.SinceSceneLoad, 0.05f);

        foreach (var (open, close) in new[]
            { ("Reset button", "key Escape"), ("Settings button", "key Escape"), ("Parents tile", "key Escape") })
        {
            // Gives the tiles time to come back after the Escape of the round before.
            game.Play("wait 0.7");
            Assert.Equal("SetParPro", Tiles);
            game.Play($"tap \"{open}\"\nwait 0.5");
            Assert.Equal("", Tiles);
            game.Play(close);
        }
        Assert.False(Game.World.App.WantsToQuit);
    }

    [Fact]
    public void The_promotion_is_loaded_again_after_two_minutes_and_never_while_it_is_off()
    {
        using var game = new OnlineGame();
        game.Play("goto \"Start\"\nwait 1");
        // Returns the count of all loads so far, not of new ones. The promotion is looked at when
        // the game is resumed, so time alone would not do. The first call stays just under 120 s
        // after the load at the start and still finds 1; two more seconds make it 2.
        int LoadsAfter(float seconds)
        {
            Game.Time.PassRealTime(seconds);
            Game.World.App.NoticeResumed();
            game.Test.Step(5);
            return game.Requests.Count(request => request == "POST /api/titleTile");
        }
        Assert.Equal([1, 2], [LoadsAfter(118f), LoadsAfter(2f)]);

        Game.Preferences.Set(Controller.PromoPrefsKey, 0);
        game.Requests.Clear();
        game.Play("restart\nexpect place \"Start\"\nwait 1");
        LoadsAfter(200f);
        Assert.DoesNotContain("POST /api/appList", game.Requests);
        Assert.Equal("SetPar", Tiles);
    }

    /// <summary>
    /// The service fails only when the answer names no picture at all. An address that leaves the
    /// shipped folder or points to a local file still counts as complete; it is the fetch that
    /// refuses it. So Complete does not promise a picture.
    /// </summary>
    [Theory]
    [InlineData("""{ "page_url": "/" }""", ServiceState.Error, false)]
    [InlineData("""{ "page_url": "/", "image_url": "%streamingAssetsPath%/pictures/night.png" }""", ServiceState.Complete, true)]
    [InlineData(
        """{ "page_url": "/", "image_url": "%streamingAssetsPath%/../settings/product.quarn" }""",
        ServiceState.Complete, false)]
    [InlineData("""{ "page_url": "/", "image_url": "file:///etc/passwd" }""", ServiceState.Complete, false)]
    public void A_promotion_needs_its_picture_and_can_name_no_local_file(string answer, ServiceState state, bool canBeFetched)
    {
        using var game = new OnlineGame(files: ("server/promotion.json", answer));
        Facade.OnApplicationStart();
        game.Test.Step(3);
        var service = Controller.Instance.Service;
        using var picture = Web.Get(service.PromoData?.ImageUrl ?? "");
        Assert.Equal((state, canBeFetched), (service.State, picture.Error is null));
    }

    /// <summary>
    /// The last case blocks a name that the game does not write, to show that the warning comes
    /// from a failed write and not from the block.
    /// </summary>
    [Theory]
    [InlineData("preferences.json", true)]
    [InlineData(StateIO.CommitFile, true)]
    [InlineData("nothing", false)]
    public void The_parents_page_tells_that_nothing_can_be_saved(string unwritable, bool isTold)
    {
        using var game = new OnlineGame();
        game.Play("goto \"Start\"\nwait 1");
        // Writes left over from the start must be done before the block, so that the one error
        // counted below comes from the writes that follow it.
        Game.Preferences.Flush();
        using var block = TemporaryFolder.Block(Game.Platform.Data, unwritable);
        Game.Preferences.Set("launches", 3);
        Game.Preferences.Flush();
        OvraSerialization.Instance.SaveOutsidePlaces();
        OvraSerialization.Instance.WaitUntilWritten();
        Assert.Equal(isTold ? 1 : 0, game.Test.TakeErrors().Length);

        game.Play("""
            tap "Parents button"
            wait 1.2
            tap "Key 1"
            tap "Key 9"
            tap "Key 8"
            tap "Key 4"
            expect "Page paragraph" exists
            """);
        Assert.Equal(isTold, Things.Named("Page warning").Any());
    }

    [Fact]
    public void The_music_follows_its_switch_at_once_and_the_rest_when_the_settings_page_closes()
    {
        using var game = new OnlineGame();
        game.Play("goto \"Start\"\nwait 1");
        var music = game.Test.Get<SoundSource>("Music");
        // Each round flips the three switches, first off and then on. While the page is open the
        // music has already followed, but the parents button still shows the old value; after
        // Escape all agree.
        foreach (var isOn in new[] { false, true })
        {
            Facade.ShowSettings();
            game.Play("wait 0.5\ntap \"music_enabled\"\ntap \"parents_enabled\"\ntap \"ovramix_enabled\"");
            game.Play("tap \"server_address/Field\"\ntype \"ab\"\nkey Return\nwait 0.2");
            // Music stops at once but is given 2 s to begin again.
            game.Play($"wait {(isOn ? 2 : 0)}");
            Assert.Equal((isOn, !isOn), (music.IsPlaying, game.Test.Find("Parents button/Face").Active));

            game.Play("key Escape\nwait 0.3");
            var shown = (music.IsPlaying, game.Test.Find("Parents button/Face").Active, Things.Named("News picture").Any());
            Assert.Equal(((isOn, isOn, isOn), isOn ? "SetParPro" : "SetPro"), (shown, Tiles));
        }
        // The field keeps its text between visits, so the second "ab" is added to the first, and
        // the scheme is put in front. One session shows that closing the settings does not count
        // as a new start.
        Assert.Equal(("http://abab", 1), (Game.Preferences.GetText(Web.AddressPreference), LocalAppMetrics.SessionCount));
    }

    /// <summary>
    /// Blanks around an address are cut off and a missing scheme becomes http. In "localhost:18999"
    /// the part before the colon could be taken for a scheme, yet it must be read as a host.
    /// Another scheme or a blank inside is refused, and the preference stays as it was.
    /// </summary>
    [Theory]
    [InlineData("localhost:18999", "http://localhost:18999")]
    [InlineData(" https://play.example/quarn ", "https://play.example/quarn")]
    [InlineData("ftp://play.example", null)]
    [InlineData("my server", null)]
    public void A_server_address_is_completed_or_refused_in_words_and_then_the_old_one_stays(string typed, string? kept)
    {
        using var game = new OnlineGame();
        game.Play("goto \"Start\"\nwait 1");
        Facade.ShowSettings();
        game.Play($"wait 0.5\ntap \"server_address/Field\"\ntype \"{typed}\"\nwait 0.1");
        var label = game.Test.World.Scenes.FindAll<AddressSettingRow>().Single().Label;
        Assert.Equal(kept is null, label.Text == "SETTING_address_refused");
        // Return takes the address, if it is a good one. The "x" typed afterwards is dropped by
        // Escape, so it must not turn up in the preference.
        game.Play("key Return\ntap \"server_address/Field\"\ntype \"x\"\nkey Escape\nwait 0.3");
        Assert.True(Facade.IsModalOpen, "The first Escape only leaves the field, with its old text.");
        game.Play("key Escape\nwait 0.3");
        Assert.Equal((false, kept ?? ""), (Facade.IsModalOpen, Game.Preferences.GetText(Web.AddressPreference)));
    }

    [Fact]
    public void The_promotion_s_button_plays()
    {
        using var game = new OnlineGame();
        // The tiles take about 0.8 s to come, hence the longer wait before the tap.
        game.Play("goto \"Start\"\nwait 1.5\ntap \"Promotion tile\"\nwait 0.5\ntap \"Page link\"\nexpect place \"GlobalMap\"");
    }

    /// <summary>
    /// The music switch stays ahead of the name, but its default of false gives way to true. The
    /// switches that the product does not list are added at the end, where the promotion's also
    /// goes here, with PromoEnabled false. A setting of an unknown type is left out.
    /// </summary>
    [Fact]
    public void The_games_own_switches_begin_on_and_keep_the_places_that_the_product_gives_them()
    {
        using var game = new TestGame();
        AndroidSettings.RegisterSettings(new()
        {
            PromoEnabled = false,
            Settings =
            [
                new("cross_promotion_enabled", SettingType.Toggle, "true"), new("music_enabled", SettingType.Toggle, "false"),
                new("name", SettingType.String, "Jo"), new("odd", SettingType.Unknown, ""),
            ],
        });
        var settings = JsonNode.Parse(AndroidSettings.GetSettingsString())!.AsArray();
        Assert.Equal(
            "music_enabled true, name Jo, ovramix_enabled true, parents_enabled true, cross_promotion_enabled true",
            string.Join(", ", settings.Select(setting => $"{setting!["Name"]} {setting["DefaultValue"]}")));
    }

    [Fact]
    public void A_page_fades_the_sound_in_twenty_steps_and_Escape_only_closes_it()
    {
        using var game = new OnlineGame();
        game.Play("goto \"Start\"\nwait 1");
        foreach (var (action, end) in new[] { ("tap \"Promotion tile\"", 0f), ("key Escape", 1f) })
        {
            HashSet<float> volumes = [Listener.Mixer.Volume];
            game.Play(action);
            // The condition is never true, so this runs for the full 1.5 s and notes the volume at
            // every step. The set keeps each value once: the volume before the action and twenty
            // new ones make 21. A jump, or a fade that took too long, would change the count or
            // the end.
            game.Test.Session.StepUntil(() => volumes.Add(Listener.Mixer.Volume) && false, 1.5f);
            Assert.Equal((21, end), (volumes.Count, Listener.Mixer.Volume));
        }
        Assert.False(Game.World.App.WantsToQuit || Facade.IsModalOpen);
    }

    /// <summary>
    /// A link needs a known place and a position that is a number. One far too large, as 1e30, is
    /// still a number and is held at the edge of the background; with NaN or no position the link
    /// leads to the start.
    /// </summary>
    [Theory]
    [InlineData("nubinews://;gotoscene;Home;12.5", "Home")]
    [InlineData("nubinews://;gotoscene;Home;1e30", "Home")]
    [InlineData("nubinews://;gotoscene;Home", "Start")]
    [InlineData("nubinews://;gotoscene;Home;NaN", "Start")]
    [InlineData("nubinews://;gotoscene;Nowhere;1", "Start")]
    [InlineData("nubinews://;gotoscene;Yard;1", "Start")]
    [InlineData("appjump;elsewhere", "Start")]
    public void A_link_in_the_news_leads_to_a_place_on_the_map_or_else_to_the_start(string message, string place)
    {
        using var game = new OnlineGame(files: NewsWith($"\"message\": \"{message}\""));
        game.Play($"goto \"NubiNews\"\ntap \"Page link\"\nexpect place \"{place}\"\nwait 0.5");
        var camera = Game.MainCamera!;
        // 500 stands for any position beyond the right end; the range brings it back to the last
        // one at which the camera's view still fits.
        var atRightEnd = ScrollingBackground.GetInstance()?.Range.KeepInside(500f, camera.WorldRect.Width) ?? 0f;
        Assert.Equal(place != "Home" ? 0f : message.EndsWith("1e30") ? atRightEnd : 12.5f, camera.Node.X, 0.001f);
        Assert.Equal(1f, Listener.Mixer.Volume);
    }

    /// <summary>
    /// The file address gets through the gate with a right swipe and still opens nothing. In all
    /// three cases the news page stays open behind.
    /// </summary>
    [Theory]
    [InlineData("https://example.invalid/", true, 1)]
    [InlineData("https://example.invalid/", false, 0)]
    [InlineData("file:///bin/sh", true, 0)]
    public void An_outside_address_opens_only_behind_the_gate_and_only_if_it_is_a_web_address(string url, bool passes, int opened)
    {
        using var game = new OnlineGame(files: NewsWith($"\"url\": \"{url}\""));
        game.Play("goto \"NubiNews\"\ntap \"Page link\"\nwait 0.1");
        if (passes) GateTests.Swipe(game.Test, rightWay: true);
        else game.Play("key Escape");
        game.Play("wait 1");
        Assert.Equal((opened, true), (game.Host.Opened.Count, Facade.IsModalOpen));
    }

    [Theory]
    [InlineData("junk")]
    [InlineData("fail")]
    public void A_page_that_does_not_come_says_so_and_can_be_left(string fault)
    {
        using var game = new OnlineGame();
        game.Play($"server {fault}\ngoto \"NubiNews\"\nexpect \"Page viewer\" state HasFailed true");
        game.Play("tap \"Close\"\nexpect place \"Start\"\nwait 1\nexpect \"News picture\" missing");
    }

    [Fact]
    public void The_shipped_pages_name_only_texts_and_pictures_that_exist()
    {
        using var game = new OnlineGame();
        var pack = Game.Content.Pack;
        Assert.All(pack.List("server/pages/").Select(file => Page.Read(pack.Read(file))!), page =>
        {
            // A text that is missing comes back as its own key, so a result equal to the key means
            // that the page names a text that does not exist.
            Assert.All(page.Texts, key => Assert.NotEqual(key, Locale.GetLocalizedString(key!)));
            Assert.True(pack.Has($"server/pictures/{Path.GetFileName(page.Picture)}"));
        });
    }

    /// <summary>
    /// The view is 3 by 3 and the longer side fills it: 400 by 200 is scaled by 3/400 to 3 by 1.5.
    /// A picture one pixel over the limit is not shown, but the loading sign must go away all the
    /// same.
    /// </summary>
    [Theory]
    [InlineData(400, 200, 3f, 1.5f)]
    [InlineData(200, 400, 1.5f, 3f)]
    [InlineData(PictureFile.LongestSide + 1, 1, 0f, 0f)]
    public void A_picture_keeps_its_shape_in_its_view_unless_it_is_too_large(int width, int height, float shownX, float shownY)
    {
        using var bitmap = new SKBitmap(width, height);
        var png = bitmap.Encode(SKEncodedImageFormat.Png, 100).ToArray();
        using var game = new TestGame(
            (platform, _) => platform with { Content = platform.Content.With([("server/test.png", () => png)]) },
            ("templates/test.quarn", "Frame: { is: \"Web picture\", width: 3, height: 3 }"));
        var image = Game.Content.Template("Frame").Instantiate().Need<WebImage>();
        image.Load("shipped:/test.png");
        game.Step(2);
        Assert.Equal((new(shownX, shownY), false), (image.Image.Bounds.Size.XY, image.Loader.Active));
    }

    [Theory]
    [InlineData(0.5f, true)]
    [InlineData(1f, false)]
    public void The_fifth_quick_tap_on_the_parents_page_shows_and_copies_the_id_of_the_reports(float apart, bool opens)
    {
        using var game = new OnlineGame();
        game.Play("goto \"Start\"");
        Facade.OpenWebView(PlaysetPlugin.CurrentApp.Product.ParentsUrl);
        game.Test.Step(30);
        for (var tap = 0; tap < 5; tap++)
        {
            Assert.Null(game.Host.Clipboard);
            // Fixed before the tap, so that the steps the tap itself takes count towards the pause
            // and the taps begin exactly 0.5 s or 1 s apart.
            var next = Game.Time.StepNumber + (int)(apart * Clock.StepsPerSecond);
            game.Play("tap \"Support button\"");
            game.Test.Step(next - Game.Time.StepNumber);
        }
        var popup = game.Test.Find("Support popup");
        Assert.Equal((opens, opens ? LogTrail.InstallationId : null), (popup.Active, game.Host.Clipboard));
        Assert.Contains(LogTrail.InstallationId, LogTrail.GenerateMessage());
        if (opens) game.Play("tap \"Close support\"");
        Assert.False(popup.Active);
    }

    /// <summary>
    /// Replaces the news page by one with a single link. The argument is put in as raw JSON, so it
    /// must be a whole member such as "url": "…"; with $$ the single braces are plain text.
    /// </summary>
    static (string, string) NewsWith(string link) =>
        ("server/pages/news.json", $$"""{ "title": "News", "links": [{ "text": "Go", {{link}} }] }""");
}
