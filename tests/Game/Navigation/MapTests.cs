/*
 * Drives the shipped map with simulated fingers and game steps and checks what results: which
 * districts are shown, where a drag comes to rest, how houses bend and wobble, and which scene a
 * tap leads to. xUnit builds a new instance of the class for each case, so each one starts on a
 * freshly opened map and disposes of it afterwards. A test places the view with JumpTo or plays a
 * finger script, then steps or waits in game time until the state it wants to judge is there.
 * Positions are in world units, and neighbouring districts lie GlobeDistrict.Width apart.
 */
namespace Quarn.Tests;

public sealed class MapTests : IDisposable
{
    const float Width = GlobeDistrict.Width;

    readonly OnTheMap map = new();

    public void Dispose() => map.Dispose();

    [Theory]
    [InlineData("Home", "Suburb")]
    [InlineData("home", null)]
    public void A_location_belongs_to_the_district_of_its_house(string title, string? district) =>
        Assert.Equal(district, DistrictHub.Instance.GetDistrictOfLocation(title)?.Name);

    [Theory]
    [InlineData(0)]
    [InlineData(-1)]
    [InlineData(402)]
    public void Three_districts_are_shown_wherever_the_view_is(int loopedIndex)
    {
        // The index may lie outside the list because the map is a loop. With six districts, -1
        // means the last one and 402, which is 67 rounds, means the first again.
        map.JumpTo(loopedIndex);
        var loop = map.Map.DistrictManager.Loop;
        Assert.Equal(3, map.Map.DistrictManager.Districts.Count(district => district.IsShown));
        // The view's own district must lie at X 0 and its neighbours one width to either side.
        // Unlooped turns a looped index into one for the list, so 402 - 1 becomes 5.
        Assert.All([-1, 0, 1], side => Assert.Equal(side * Width, map.District(loop.Unlooped(loopedIndex + side)).X, 0.01f));
    }

    [Theory]
    [InlineData(0, 0.2f, 0.8f, 0)] // Slow and short: back to where it was.
    [InlineData(0, 0.15f, 0.1f, 1)] // A flick.
    [InlineData(0, 0.8f, 2f, 1)] // Slow, but past the half.
    [InlineData(0, 0.8f, 0.2f, 2)] // Too long for a flick: it glides.
    [InlineData(100, 0.15f, 0.1f, 101)]
    public void A_drag_ends_with_a_district_in_the_middle(int from, float share, float seconds, int to)
    {
        map.JumpTo(from);
        var ends = 0;
        // Subscribed after the jump, so that nothing the jump raises is counted as the end of the
        // drag.
        map.Scroller.OnScrollEnd += () => ends++;
        // The finger moves left by the share of the view, which carries the map forward. Distance
        // and speed both decide: 0.15 in 0.1 s is 1.5 views a second and turns one district, while
        // 0.2 in 0.8 s is only 0.25 and falls back.
        map.Game.Robot.Play($"down 1 0.9 0.95\nmove 1 {0.9f - share} 0.95 {seconds}\nup 1");
        map.ComeToRest();
        Assert.Equal(to * Width, map.Scroller.Position, 0.001f);
        Assert.Equal(1, ends);
    }

    [Fact]
    public void The_newest_finger_leads_and_the_map_does_not_jump_when_it_lifts()
    {
        // Finger 2 came down last and holds still, so the 0.2 that finger 1 travels must not move
        // the map.
        map.Game.Robot.Play("down 1 0.9 0.95\ndown 2 0.2 0.95\nmove 1 0.7 0.95 0.2\nwait 0.5");
        Assert.Equal(0f, map.Scroller.Position);

        var tenthOfView = Game.MainCamera!.WorldRect.Width / 10f;
        // Finger 2 leads for a tenth of the view, then finger 1 takes over for another tenth,
        // which makes two. Finger 1 must count from where it is at the takeover: measured from
        // where it went down, 0.9 to 0.6 would add three tenths instead of one.
        map.Game.Robot.Play("move 2 0.1 0.95 0.2\nup 2\nmove 1 0.6 0.95 0.2\nwait 0.5");
        Assert.Equal(2f * tenthOfView, map.Scroller.Position, 0.1f);
    }

    [Fact]
    public void Losing_the_focus_over_a_house_enters_nothing_and_lets_the_map_go()
    {
        // The script leaves the finger down, so only the loss of focus can end the press. A locked
        // interface would show that entering the house had begun.
        map.Game.Robot.Play("down 1 \"Home house\"");
        map.Game.World.App.SetFocused(false);
        map.Game.Step(2);
        Assert.False(LoadingManager.LockGuiInteractions);
        map.ComeToRest();
    }

    [Fact]
    public void A_touch_area_lies_where_its_bent_house_is_drawn()
    {
        // Off the middle, so that the house leans sideways as well as sinking.
        map.JumpTo(0.3f);
        var (walls, area) = (HomePart<Renderer>("Walls"), HomePart<CollisionArea>("Button"));
        var roof = new Vector2(2f, 5f);
        var drawn = walls.Bend!.Value.Apply(walls.Node.Position2D + roof);
        // Makes sure that the bend shifts the roof by more than one unit both ways. Without it the
        // comparison below would also hold for an area that ignores the bend.
        Assert.True(drawn.Y < walls.Node.Y + roof.Y - 1f && drawn.X < walls.Node.X + roof.X - 1f, "It sinks and leans out.");
        Assert.Equal(0f, Vector2.Distance(drawn, area.Node.PointToWorld(roof)), 0.001f);
    }

    [Fact]
    public void Houses_wobble_when_the_map_moves_and_swing_out()
    {
        var house = HomePart<Renderer>("Walls").Node.GetInParents<SkewableMapObject>()!;
        map.Scroller.MoveTo(10f, 0.2f);
        // Tension has a sign: it first rises as the roof lags, then must go below zero, which
        // tells a swing from a mere return to rest.
        map.Game.WaitUntil("the roof lags behind", () => house.Tension > 0.05f, 0.3f);
        map.Game.WaitUntil("it swings the other way", () => house.Tension < -0.01f, 1f);
        map.Game.Step(120);
        Assert.Equal(0f, house.Tension, 0.001f);
    }

    [Fact]
    public void Ground_light_sky_sound_and_camera_blend_into_the_next_district()
    {
        var (here, next, sky) = (map.District(0), map.District(1), map.Game.Get<GlobeMapSky>("Sky"));
        var grass = here.Node.Find("Grass")!.Need<GlobeMapGround>().Mesh;
        // Sorting the coloured vertices by X puts the left edge of the ground first and the right
        // edge last. The right edge has to carry the next district's left colour, or a seam would
        // show where the two meet.
        var leftToRight = grass.Vertices.Zip(grass.Colors!).OrderBy(vertex => vertex.First.X)
            .Select(vertex => (Color)vertex.Second).ToList();
        AssertNear(here.LeftBlendColorFill, leftToRight[0]);
        AssertNear(next.LeftBlendColorFill, leftToRight[^1]);
        Assert.Equal((true, false), (here.Ambience!.IsActive, next.Ambience!.IsActive));

        // The two values lie just before and just after the point where the nearest district
        // changes. Both must give nearly the same half-and-half blend, so a jump at the changeover
        // would be caught.
        foreach (var halfway in new[] { 0.499f, 0.501f })
        {
            map.JumpTo(halfway);
            // Fixes the light level at 0, so that the expected colour comes from the
            // SceneLightingMin values alone and not from the time of day.
            SceneLighting.Instance!.EnableLightLevelOverride(0f);
            AssertNear(Color.Lerp(here.SceneLightingMin, next.SceneLightingMin, 0.5f), SceneLighting.Instance.GlobalLightColor);
            AssertNear(Color.Lerp(here.SkyColorDayTop, next.SkyColorDayTop, 0.5f), sky.CurrentColors.Top);
            Assert.Equal(10f + next.CameraZoomOffset / 2f, Game.MainCamera!.Size, 0.01f);
            Assert.True(here.Ambience.IsActive && next.Ambience.IsActive);
        }

        static void AssertNear(Color expected, Color actual) =>
            Assert.Equal(0f, (expected.Channels - actual.Channels).Length(), 0.02f);
    }

    [Fact]
    public void A_flyer_goes_round_the_globe_and_keeps_its_direction_when_switched_on_again()
    {
        var plane = map.Game.Get<GlobeMapFlyingObject>("Aeroplane");
        plane.Node.Active = false;
        plane.Node.Active = true;
        // The flyer has to be seen coming in at the right before its way across is measured.
        map.Game.WaitUntil("it comes in at the right", () => plane.Node.X is > 25f and < 30f, 60f);
        for (var x = plane.Node.X; x > -25f; x = plane.Node.X)
        {
            map.Game.Step();
            // Each step must take it a little to the left. Turning round would give a negative
            // difference, and a leap to the other side one far outside the range.
            Assert.InRange(x - plane.Node.X, 0.01f, 0.1f);
        }
    }

    [Fact]
    public void The_cable_car_turns_in_each_station()
    {
        map.JumpTo(5);
        var lift = map.Game.Get<GlobeMapSkiLift>("Cable car");
        // The car begins on its way to the target station, and the third leg shows that it also
        // turns at the start station.
        foreach (var station in new[] { lift.TargetStation, lift.StartStation, lift.TargetStation })
        {
            map.Game.WaitUntil("it arrives", () => lift.IsInStation);
            map.Game.Step(20);
            Assert.Equal((station.LocalPosition, false, true), Seen(station));
            lift.Pause(true);
            // The pause must stop the waiting time too. If it ran on during these 90 steps, the
            // car could leave in the first step after the pause.
            map.Game.Step(90);
            lift.Pause(false);
            map.Game.Step();
            Assert.True(lift.IsInStation, "It has not turned on during the pause.");
            map.Game.WaitUntil("it leaves", () => !lift.IsInStation, 1f);
            Assert.Equal((station.LocalPosition, true, false), Seen(station));
        }

        (Vector2, bool, bool) Seen(GlobeMapSkiLift.Station station) =>
            (lift.Node.LocalXY, lift.Node.Need<Renderer>().On, station.Animator.SvgMeshInterface.On);
    }

    [Fact]
    public void The_map_opens_at_a_destination_and_at_the_first_district_when_the_last_one_is_gone()
    {
        var districts = DistrictHub.Instance.Districts;
        Assert.Same(districts[2], Reopen(new OnMapLoadedArgs { Destination = districts[2] }));
        // No district has this name, so the stored one cannot be found and the map has to open at
        // the first.
        Game.Preferences.Set(GlobeMapController.LastVisitedKey, "Atlantis");
        Assert.Same(districts[0], Reopen(new()));

        District Reopen(LoadArgs args)
        {
            SceneExit.LeaveFor(PlaysetPlugin.GlobalMapTitle, args);
            map.Game.WaitUntil("the map is back", () => LoadingManager.PlaceTakesTouches);
            return map.Map.CurrentDistrict;
        }
    }

    [Fact]
    public void The_map_still_works_after_a_location_failed_to_load()
    {
        HomePart<MapLocationButton>("Button").SceneTitle = "Nowhere";
        // The failed load has to end on the map again, with the camera back at size 10, so that
        // the second tap finds the house where it was.
        map.Game.Robot.Play("tap \"Home house\"\nwait 2\nexpect place \"GlobalMap\"");
        Assert.NotEmpty(map.Game.TakeErrors());
        Assert.Equal(10f, Game.MainCamera!.Size);
        HomePart<MapLocationButton>("Button").SceneTitle = "Home";
        map.Game.Robot.Play("tap \"Home house\"\nwait 1\nexpect place \"Home\"");
    }

    [Fact]
    public void The_hint_nudges_to_both_sides_until_the_child_has_scrolled()
    {
        Assert.False(MovesByItself());
        map.Scroller.Hint.Enable();
        map.Game.WaitUntil("it goes one way", () => map.Scroller.Position > 1.9f, 3f);
        map.Game.WaitUntil("it goes the other", () => map.Scroller.Position < -1.9f, 4f);

        // A touch on the map counts as having learnt to scroll, after which enabling the hint
        // again must have no effect.
        map.Game.Robot.Play("tap 0.5 0.97");
        map.ComeToRest();
        map.Scroller.Hint.Enable();
        Assert.False(MovesByItself());

        // StepUntil returns whether the condition came true within the seven seconds, so false
        // means that the map kept still for all of them.
        bool MovesByItself() => map.Game.Session.StepUntil(() => !map.Scroller.IsIdle, 7f);
    }

    [Fact]
    public void Rebuilding_leaves_no_old_district_behind()
    {
        map.Map.UpdateUnlockedDistricts();
        map.Game.Step();
        // One strip child for each district: with six of them, a rebuild that kept the old ones
        // would leave twelve.
        Assert.Equal(DistrictHub.Instance.Districts.Count, map.Scroller.Strip.Children.Count);
    }

    static T HomePart<T>(string name) where T : class => Things.Find($"Home house/{name}").Need<T>();
}
