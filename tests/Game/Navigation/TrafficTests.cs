/*
 * Checks the rules of the road on the shipped map and on a small one built from settings text. The
 * long test calls each vehicle's Update itself, so ten minutes of traffic pass without stepping
 * the whole game, and judges each vehicle right after its move. The short one steps the game and
 * follows a single car to a dead end and back.
 */
namespace Quarn.Tests;

public sealed class TrafficTests
{
    const float Step = Clock.StepSeconds;

    // Each view shows three districts, so the two together try all six.
    [Theory]
    [InlineData(1)]
    [InlineData(4)]
    public void In_ten_minutes_vehicles_keep_right_the_limit_and_their_distance_and_give_way_and_parked_ones_stand_still(int view)
    {
        using var map = new OnTheMap();
        map.JumpTo(view);
        var vehicles = map.Scroller.Strip.GetAllInChildren<GlobeMapVehicleWaypointFollower>();
        // The district opposite the view is not among the three shown: view 1 shows 0, 1 and 2, so
        // 4 is taken, and view 4 gives 7 % 6 = 1. Its vehicles are inactive and have to be asked
        // for.
        var parked = map.District((view + 3) % 6).Node.GetAllInChildren<GlobeMapVehicleWaypointFollower>(includeInactive: true);
        var parkedAt = parked.ConvertAll(vehicle => vehicle.Node.LocalXY);
        var unvisited = map.Scroller.Strip.GetAllInChildren<GlobeMapVehicleWaypoint>().ToHashSet();
        // Holds the last step in which each vehicle was really moving.
        var stoodSince = vehicles.ToDictionary(vehicle => vehicle, _ => 0);
        for (var step = 0; step < 600f / Step; step++)
        {
            foreach (var vehicle in vehicles)
            {
                // Noted before the update, which may send the vehicle on to its next road. The
                // move is judged by the road it began on.
                var (from, target, before) = (vehicle.From!, vehicle.Target, vehicle.Node.LocalXY);
                vehicle.Update(Step);
                unvisited.Remove(from);
                var (road, offset) = (target.Place - from.Place, vehicle.Node.LocalXY - from.Place);
                var limit = MathF.Min(from.SpeedLimit, target.SpeedLimit);
                Assert.InRange(Vector2.Distance(before, vehicle.Node.LocalXY) / Step, 0f, limit + 0.01f);
                // The cross product divided by the road's length is the distance to the right of
                // its middle line. For a road of (10, 0) and an offset of (5, -0.3) it is 3 / 10 =
                // 0.3. A negative value would mean the wrong side.
                Assert.InRange((road.Y * offset.X - road.X * offset.Y) / road.Length(), -0.001f, 0.36f);
                if (vehicle.CurrentSpeed > 0.5f) stoodSince[vehicle] = step;
                // Giving way may take a while, but more than eight seconds without moving counts
                // as a jam.
                Assert.InRange((step - stoodSince[vehicle]) * Step, 0f, 8f);
                // Only vehicles on the same stretch in the same direction must keep apart;
                // oncoming ones may pass close by.
                foreach (var other in vehicles)
                    if (other != vehicle && other.From == vehicle.From && other.Target == vehicle.Target)
                        Assert.InRange(Vector2.Distance(vehicle.Node.LocalXY, other.Node.LocalXY), 1.5f, GlobeDistrict.Width);
            }

            // Counted after all vehicles have moved, so no two may share the narrow points at the
            // end of a step.
            Assert.InRange(vehicles.Count(UsesOneLanePoint), 0, 1);
        }

        map.Game.Step(60);
        Assert.Empty(unvisited);
        Assert.Equal(parkedAt, parked.ConvertAll(vehicle => vehicle.Node.LocalXY));

        static bool UsesOneLanePoint(GlobeMapVehicleWaypointFollower vehicle) =>
            vehicle.From!.ShouldOnlyAllowOneVehicleToPass || vehicle.Target.ShouldOnlyAllowOneVehicleToPass;
    }

    [Fact]
    public void A_vehicle_brakes_before_a_dead_end_waits_there_and_turns_round()
    {
        // A and B lie 30 apart and lead only to each other, with a wait of 2 at B. The island
        // leads nowhere, so its vehicle has to stay put.
        using var game = TestGame.In("""
            Roads: { children: {
              A: { is: Waypoint, road: Highway, to: ["../B"], children: { Car: { is: "Map vehicle", drawing: car-sky } } }
              B: { is: Waypoint, at: [30, 0], to: ["../A"], waits: 1, GlobeMapVehicleWaypoint: { WaitTimeRange: [2, 2] } }
              Island: { is: Waypoint, at: [0, 9], to: [], children: { Wreck: { is: "Map vehicle", drawing: car-sky } } }
            } }
            """);
        game.Step();
        var car = Things.Find("Car").Need<GlobeMapVehicleWaypointFollower>();
        var body = car.Node.Find("Body")!;
        Assert.Equal(1f, car.CurrentSpeed);
        game.WaitUntil("it drives at the street's limit", () => car.CurrentSpeed == 4f, 2.1f);
        GlobeMapVehicleWaypointFollower.SetGlobalTimeMod(2.9f);
        game.Step();
        // The factor does not apply in full: 2.9 times 4 would be 11.6, but the car reaches only
        // 8.
        Assert.Equal(8f, car.CurrentSpeed);
        // The factor is static and would otherwise carry over into later tests.
        GlobeMapVehicleWaypointFollower.SetGlobalTimeMod(1f);
        // The drawing faces left, so driving to the right needs a negative scale, and the way back
        // a positive one.
        Assert.True(body.LocalScaleX < 0f, "The drawing looks to the left.");
        game.WaitUntil("it brakes", () => car.CurrentSpeed < 3f);
        game.WaitUntil("it has arrived", () => car.CurrentSpeed == 0f);
        // The car must still be standing at B after these steps, and only then set off again.
        game.Step(110);
        Assert.Equal(30f, car.Node.X, 0.001f);
        game.WaitUntil("it comes back", () => car.Node.X < 29f, 2f);
        Assert.True(body.LocalScaleX > 0f);
        Assert.Equal(new(0f, 9f), Things.Find("Wreck").Position2D);
    }
}
