/*
 * Checks when the map's banner and gift tooltip show, where the tooltip sits, and how a staged
 * scene ends early. The two hints depend on each other: the tooltip waits until the banner is
 * done, so tests of the tooltip register a tap on the banner first. Saved progress carries over
 * from visit to visit within one test, while the scene's objects are loaded anew.
 */
namespace Quarn.Tests;

public sealed class MapHintTests : IDisposable
{
    readonly OnTheMap map = new();

    /// <summary>
    /// Looked up at each use, because Revisit replaces the scene and with it the banner.
    /// </summary>
    Node Banner => map.Game.Get<FTUEBannerBehaviour>("Creator button").Banner;

    GiftTooltip Tooltip => map.Game.Get<GiftTooltip>("Gift tooltip");

    public void Dispose() => map.Dispose();

    [Fact]
    public void The_banner_unfolds_on_four_visits_and_only_then_may_the_gift_tooltip_show()
    {
        map.Game.Robot.Play("map houses all");
        for (var visit = 1; visit <= 5; visit++)
        {
            map.Game.WaitUntil("it is nearly time", () => Game.Time.SinceSceneLoad > 2.05f);
            Assert.False(Banner.Active);
            map.Game.Step(15);
            Assert.Equal(visit < 5, Banner.Active);
            // On the first four visits this also waits out the whole limit, which proves that the
            // tooltip stays away.
            Assert.Equal(visit == 5, TooltipShows());
            Revisit();
        }

        Assert.Equal("post-banner", KeepBannerInfoAcrossScenes.GetCCBannerLastSavedProgressAsString());
    }

    [Fact]
    public void A_tap_on_the_banner_leads_to_the_creator_and_ends_the_banner_for_good()
    {
        map.Game.Robot.Play("wait 3\ntap \"Cloth\"\nexpect place \"CharacterCreator\"\ngoto \"GlobalMap\"\nwait 3");
        Assert.False(Banner.Active);
    }

    [Theory]
    [InlineData(false, true, 0, true, false)]
    [InlineData(true, false, 0, true, false)]
    [InlineData(true, true, 5, true, false)]
    [InlineData(true, true, 4, true, true)]
    [InlineData(true, true, 4, false, true)]
    public void The_gift_tooltip_sits_on_the_bent_post_office(bool hasBeenHere, bool online, int received, bool music, bool shows)
    {
        map.Game.Get<GlobeMapOnboardingController>("Buttons").CCShortcutBanner.RegisterTap();
        Game.Preferences.Set(AudioManager.MusicPreference, music ? 1 : 0);
        Web.Network.IsSwitchedOff = !online;
        // Four opened gifts still let the tooltip show, five do not; 0 marks none.
        foreach (var gift in GiftLibrary.Instance.Gifts.TakeLast(received))
            GiftSerializationManager.Instance.SaveGift(gift.Name, GiftSaveState.GiftState.Opened, Game.Time.Local, isReset: true);
        if (hasBeenHere) Revisit();
        map.Game.Robot.Play("map houses all");
        Assert.Equal(shows, TooltipShows());
        if (!shows) return;

        map.Game.Step();
        var walls = Things.Find("Post office house/Walls").Need<Renderer>();
        // The point is taken 5.2 above the flat walls and then bent as they are, since the tooltip
        // has to follow the house as it is drawn.
        var roof = walls.Bend!.Value.Apply(walls.Node.Position2D + new Vector2(0f, 5.2f));
        Assert.Equal(0f, Vector2.Distance(roof, Tooltip.Node.Position2D), 0.01f);
        map.JumpTo(0.2f);
        Assert.False(Tooltip.IsShown);
    }

    [Fact]
    public void In_a_narrow_window_the_gift_tooltip_is_seen_whole_and_a_tap_on_its_end_enters_the_post_office()
    {
        map.Game.Get<GlobeMapOnboardingController>("Buttons").CCShortcutBanner.RegisterTap();
        Game.Screen.WindowSize = new(800f, 600f);
        map.Game.Robot.Play("language fr");
        // The map is loaded again under the new window size and language.
        Revisit();
        Assert.True(TooltipShows());
        map.Game.Step(60);
        var (words, view) = (Tooltip.Words.WorldRect, Game.MainCamera!.WorldRect);
        // The words must be at least 3 wide and end inside the view.
        Assert.InRange(words.Max.X, words.Min.X + 3f, view.Max.X);

        var end = Game.MainCamera.WorldToView(words.Max - new Vector2(0.5f, words.Height / 2f));
        // The tap counts its height from the opposite edge, hence 1 - y. Invariant formatting
        // keeps a decimal point whatever the culture.
        map.Game.Robot.Play(FormattableString.Invariant($"tap {end.X} {1f - end.Y}\nwait 1\nexpect place \"PostOffice\""));
    }

    [Fact]
    public void Losing_the_focus_ends_the_staged_scene_with_everybody_there()
    {
        Onboarding.ShouldPlayFTUE = true;
        SceneExit.EnterAsFromMap("TryHints");
        // Mina has to be hidden first, or finding her active at the end would prove nothing.
        map.Game.WaitUntil("the scene has begun", () => OnePerScene<OpenPlayOnboardingBehaviour>.Find() is { IsRunning: true }
            && !map.Game.Find("Mina").Active);
        map.Game.World.App.SetFocused(false);
        map.Game.Step();
        Assert.True(map.Game.Find("Mina").Active && map.Game.Find("Back button").Active);
        Assert.False(TouchParserManager.Instance.BlockAllInputs);
    }

    /// <summary>
    /// Moves the game on until the tooltip shows or the limit of 6 is reached; a false answer has
    /// used up the whole wait.
    /// </summary>
    bool TooltipShows() => map.Game.Session.StepUntil(() => Tooltip.IsShown, 6f);

    void Revisit() => map.Game.Robot.Play("goto \"FlatMap\"\ngoto \"GlobalMap\"");
}
