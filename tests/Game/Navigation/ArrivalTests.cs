/*
 * Follows the map's building animations from their start until touches are free again. Each test
 * case gets its own OnTheMap, and the manager is asked through the map at every use. The tests
 * read delays as soon as an animation is set up, then wait for its stages, because houses,
 * neighbours and cars move at different times.
 */
namespace Quarn.Tests;

public sealed class ArrivalTests : IDisposable
{
    readonly OnTheMap map = new();

    MapAnimationManager Manager => map.Map.AnimationManager;

    static bool IsBlocked => TouchParserManager.Instance.BlockAllInputs;

    public void Dispose() => map.Dispose();

    [Theory]
    [InlineData(2, false)]
    [InlineData(0, true)]
    [InlineData(5, false)]
    public void A_district_pushes_its_neighbours_apart_builds_its_houses_and_lets_its_cars_return(int index, bool immediately)
    {
        map.Game.Robot.Play("map houses all");
        map.Map.PlayArrival(DistrictHub.Instance.Districts[index], immediately);
        map.Game.WaitUntil("it begins", () => Manager.RunningAnimation is not null);
        var district = Manager.RunningAnimation!.District;
        var plots = district.Node.GetAllInChildren<MapLocationAnimation>();
        var houses = plots.FindAll(plot => plot.CanPlay);
        var first = Math.Min(2, plots.Count - houses.Count); // Empty plots let the houses wait, but only two of them.
        // With two or more empty plots the first house waits 0.6 + 0.2 * 2 = 1 second and the next
        // 1.2; with none the first waits 0.6. Rounding takes out float noise.
        Assert.Equal(houses.Index().Select(house => MathF.Round(0.6f + 0.2f * (first + house.Index), 3)),
            houses.Select(house => MathF.Round(house.Delay, 3)));
        Assert.Equal([-20.6f, 20.6f], Neighbours());
        Assert.True(IsBlocked);

        map.Game.WaitUntil("it has spread", () => Manager.RunningAnimation!.Progress > 1f);
        // The neighbours start at half this distance and end at 41.2. The limit of 50 in
        // Neighbours keeps districts farther round the globe out of the list.
        Assert.Equal([-41.2f, 41.2f], Neighbours());
        map.Game.WaitUntil("touches are back", () => !IsBlocked);
        Assert.Same(district, map.District(index));
        Assert.Equal(0f, district.X, 0.001f);

        var cars = district.Node.GetAllInChildren<GlobeMapVehicleWaypointFollower>();
        map.Game.WaitUntil("the second car grows", () => cars[1].Node.LocalScaleY > 0f);
        var since = Game.Time.Now;
        map.Game.WaitUntil("the third car grows", () => cars[2].Node.LocalScaleY > 0f);
        // The cars come back one by one, 0.35 seconds apart; the tolerance allows for time moving
        // in whole steps.
        Assert.Equal(0.35f, Game.Time.Now - since, 0.02f);

        IEnumerable<float> Neighbours() => map.Map.DistrictManager.Districts
            .Where(other => other != district).Select(other => MathF.Round(other.X, 2)).Where(x => MathF.Abs(x) < 50f).Order();
    }

    [Fact]
    public void A_failing_step_frees_the_touches_and_leaves_a_whole_map()
    {
        map.Game.Robot.Play("map arrive \"City\"\nwait 3.2");
        // Taking the settings away in mid-run makes the animation's next step throw. One error may
        // be reported, all six districts must remain, and the robot's tap must still enter a
        // house.
        Manager.RunningAnimation!.Settings = null!;
        map.Game.Step(2);
        Assert.Single(map.Game.TakeErrors());
        Assert.Equal(6, map.Map.DistrictManager.Districts.Count);
        map.Game.Robot.Play("tap \"Home house\"\nwait 1\nexpect place \"Home\"");
    }

    [Fact]
    public void Queued_houses_are_built_district_by_district_while_the_sign_is_away()
    {
        map.Game.Robot.Play("map houses all");
        // ToList queues the houses now and once; a lazy query would queue them again at each
        // reading.
        var plots = new[] { (0, "Left"), (0, "Right"), (3, "Middle") }.Select(Queue).ToList();
        // The second house of a district waits 0.4 longer than the first, and the count starts
        // anew with the next district.
        Assert.Equal([0.3f, 0.7f, 0.3f], plots.Select(plot => MathF.Round(plot.Delay, 3)));

        map.Game.WaitUntil("the first two stand", () => plots[1].IsComplete);
        // The other district's house must still be waiting when the first two are done.
        Assert.Equal(MapLocationAnimation.State.Delay, plots[2].CurrentState);
        Assert.False(map.Game.Find("Quick navigation").Active);
        map.Game.WaitUntil("touches are back", () => !IsBlocked);
        map.Game.Step(2);
        Assert.Equal("Countryside", map.Map.CurrentDistrict.Name);
        Assert.All(plots, plot => Assert.Equal(Vector2.One, Assert.Single(plot.Node.Children).LocalScaleXY));
        Assert.True(map.Game.Find("Quick navigation").Active);

        MapLocationAnimation Queue((int District, string Plot) house)
        {
            var plot = map.District(house.District).Node.Find(house.Plot)!;
            Manager.QueueBuildingAnimation(plot.Need<MapLocationSlot>(), map.District(house.District));
            return plot.Need<MapLocationAnimation>();
        }
    }
}
