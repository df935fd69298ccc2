/*
 * Checks how the town on the map follows from the catalogue, and how its houses, its opening spin
 * and its district bar answer to a finger. Settings files handed to OnTheMap stand in for shipped
 * ones, which turns the house of Home into a building site. The tests with the bar compare two
 * views of one state, since the bar's page and the map's looped index must agree.
 */
namespace Quarn.Tests;

public sealed class TownTests
{
    [Fact]
    public void A_house_stands_as_soon_as_the_catalogue_has_its_location()
    {
        // The two games run one after the other: with the replaced file Home has no district, and
        // with the shipped files its house stands.
        using (new OnTheMap(("settings/places/home.quarn", ""))) Assert.Null(DistrictHub.Instance.GetDistrictOfLocation("Home"));
        using (new OnTheMap()) Assert.NotNull(Things.Find("Home house").Get<MapLocation>());
    }

    [Fact]
    public void A_building_site_answers_a_tap_with_a_wobble_and_leads_nowhere()
    {
        using var map = new OnTheMap(("settings/places/home.quarn", ""));
        var site = Things.Find("Home site").Need<SkewableMapObject>();
        map.Game.Robot.Play("tap \"Home site\"");
        map.Game.WaitUntil("it wobbles", () => site.Tension > 0.04f, 0.3f);
        Assert.False(LoadingManager.LockGuiInteractions);
    }

    [Fact]
    public void Every_house_takes_a_finger_on_its_door_and_its_middle_at_rest_in_a_narrow_window()
    {
        using var map = new OnTheMap();
        Game.Screen.WindowSize = new(800f, 600f);
        // Goes away and comes back, so that the map is opened anew in the narrow window.
        map.Game.Robot.Play("goto \"FlatMap\"\ngoto \"GlobalMap\"");
        Assert.Equal(4f / 3f, Game.Screen.Aspect, 0.001f);
        var houses = 0;
        for (var index = 0; index < map.Map.DistrictManager.Districts.Count; index++)
        {
            map.JumpTo(index);
            foreach (var button in map.District(index).Node.GetAllInChildren<MapLocationButton>())
            {
                houses++;
                // The first point is the door, the second lies 2.5 up from the foot of the button.
                // PointToWorld takes the bend of the map into account.
                foreach (var point in new[] { button.ZoomTransform!.Position2D, button.Node.PointToWorld(new Vector2(0f, 2.5f)) })
                {
                    var view = Game.MainCamera!.WorldToView(point);
                    // The view counts Y from the bottom but the robot from the top, so a view
                    // height of 0.2 becomes 0.8.
                    map.Game.Robot.Play(FormattableString.Invariant($"down 1 {view.X} {1f - view.Y}"));
                    Assert.True(button.Squash.State == Squash.StateEnum.Pushed, $"{button.SceneTitle} is out of reach.");
                    // Slides off to the top before lifting, so that the house is not entered. This
                    // can drag the map, hence the jump back before the next point.
                    map.Game.Robot.Play("move 1 0.5 0.02 0.05\nup 1");
                    map.JumpTo(index);
                }
            }
        }

        // Compares with the catalogue, so that a house without a button, or a loop that found
        // none, does not pass unnoticed.
        Assert.Equal(Game.Content.AllSettings<MapHouse>().Count(), houses);
    }

    [Fact]
    public void While_the_globe_spins_in_no_house_takes_a_tap_and_leaving_keeps_the_district()
    {
        using var map = new OnTheMap();
        map.Game.Robot.Play("goto \"Start\"\ntap \"Play button\"\nexpect place \"GlobalMap\"");
        // Picks a moment when Home passes the middle while the globe still turns, so the tap would
        // hit the house if houses took taps.
        map.Game.WaitUntil("Home is nearly there", () => MathF.Abs(map.District(0).X) < 2f);
        Assert.True(map.Map.IsSpinningIn);
        map.Game.Robot.Play("tap 0.5 0.4\nwait 1\nexpect place \"GlobalMap\"");

        map.Game.Robot.Play("goto \"Start\"\ntap \"Play button\"\nexpect place \"GlobalMap\"");
        // Leaves while another district is nearest. What is stored must still be the district the
        // spin was heading for, not the one passing by.
        Assert.NotEqual("Suburb", map.Map.DistrictManager.Closest.Data.Name);
        map.Game.Robot.Play("key Escape");
        Assert.Equal("Suburb", Game.Preferences.GetText(GlobeMapController.LastVisitedKey));
    }

    [Fact]
    public void Dragging_the_bar_moves_the_map_in_the_same_steps_and_wobbles_the_houses()
    {
        using var map = new OnTheMap();
        map.Game.Robot.Play("tap \"Street sign\"\nwait 2\ndown 1 0.7 0.9");
        var bar = Things.Find("District bar").Need<VornScrollView>();
        var home = Things.Find("Home house").Need<SkewableMapObject>();
        var tension = 0f;
        var changes = 0;
        map.Map.DistrictManager.DistrictChanged += () => changes++;
        // Moves the finger in small steps until the bar is past the middle between pages 1 and 2.
        // The bound on x ends the loop if the bar does not follow.
        for (var x = 0.7f; bar.GetPagePosition() < 1.5f && x > 0f; x -= 0.005f)
        {
            map.Game.Robot.Play(FormattableString.Invariant($"move 1 {x} 0.9 0.01"));
            Assert.Equal(bar.GetPagePosition(), map.Map.DistrictManager.LoopedIndex, 0.001f);
            tension = MathF.Max(tension, home.Tension);
        }

        // Also proves that the loop ended because of the page and not at the edge of the window;
        // the last move may overshoot by up to 0.1.
        Assert.InRange(map.Map.DistrictManager.LoopedIndex, 1.5f, 1.6f);
        Assert.True(tension > 0.05f);
        // Holding still before lifting takes the speed out of the finger, so the bar settles on
        // the nearest page: from just over 1.5 to 2. On the way the district changed twice, from 0
        // to 1 and from 1 to 2.
        map.Game.Robot.Play("wait 0.3\nup 1\nwait 3");
        Assert.Equal(2f, map.Map.DistrictManager.LoopedIndex, 0.0001f);
        Assert.Equal(2, changes);
    }

    [Fact]
    public void The_open_bar_covers_nothing_that_was_in_view()
    {
        using var map = new OnTheMap();
        var before = Game.MainCamera!.WorldRect;
        map.Game.Robot.Play("tap \"Street sign\"\nwait 3");

        var (after, bar) = (Game.MainCamera.WorldRect, Things.Find("District bar").Need<VornScrollView>());
        // Turns the bar's height into world units through its share of the canvas: a bar a fifth
        // as high as the canvas covers a fifth of the view.
        var covered = after.Height * bar.ScaledSize.Y / bar.Node.GetInParents<Canvas>()!.Size.Y;
        Assert.Equal(before.Max.Y, after.Max.Y, 0.001f);
        // The view must grow downwards by just what the bar hides, while its top edge stays.
        Assert.Equal(before.Min.Y, after.Min.Y + covered, 0.001f);
    }
}
