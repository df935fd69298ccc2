/*
 * Plays robot scripts in a small world where a ground floor and a roof name the same elevator
 * scene, and checks what travels in the cabin between them. What lies in the cabin keeps its place
 * relative to it, so its world position shifts by 10 between the floors. Restarts in the scripts
 * check that the same holds after saving and loading.
 */
namespace Quarn.Tests;

public sealed class ElevatorStoreTests : IDisposable
{
    const string Store = "TowerElevatorScene";

    const string Settings = $$"""
        product: { kind: ProductInfo, Scenes: [Intro, Start, "Locations/Ground", "Locations/Roof"] }
        "Locations/Ground": { kind: PlaysetSceneMetadata, ElevatorScenes: [{{Store}}] }
        "Locations/Roof": { kind: PlaysetSceneMetadata, ElevatorScenes: [{{Store}}] }
        """;

    /// <summary>
    /// The seat is at x 3 within the cabin, which makes it 8 on the ground and 18 on the roof.
    /// </summary>
    const string Cabin = """
        Cabin: {
          CollisionArea: { BoxTestRect: [[-4, 0], [4, 1]] }
          BoxCollider: { Size: [8, 0.1], Offset: [0, -0.05] }
          Elevator: { Seat: Seat, SurfaceCollider: { Type: Elevator }, DepthSorting: { SortingType: Base } }
          children: { Seat: { is: Seat, height: 1, width: 1.5, x: 3 } }
        }
        """;

    // The cabin stands 10 further to the right on the roof.
    readonly TestGame game = new(
        ("settings/product.quarn", Settings),
        ("templates/test.quarn", Cabin),
        ("scenes/SideWalk.quarn", Household.Person("Mina", 12f, place: "Ground")),
        ("scenes/Roof.quarn", """Place: { is: "Play scene", right: 21.4 }, Lift: { is: Cabin, at: [15, -3] }"""),
        ("scenes/Ground.quarn", """
            Place: { is: "Play scene", right: 21.4 }, Cabin: { is: Cabin, at: [5, -3] }
            Ball: { is: "Red ball", under: "/Cabin", at: [-3, 0] }
            Apple: { is: "Red apple", at: [15, -5] }, Pear: { is: Pear, at: [17, -5] }, Stool: { is: "Blue stool", at: [19, -5] }
            """));

    public void Dispose() => game.Dispose();

    [Fact]
    public void Things_and_people_ride_along_and_what_is_only_moved_in_the_cabin_is_saved()
    {
        // The ball lies at -3 in the cabin: 15 - 3 gives 12 on the roof and 5 - 3 gives 2 on the
        // ground.
        Do("goto 'Roof'; expect 'Ball' at 12 -3; goto 'Ground'; expect 'Ball' at 2 -3");
        Do("drag 'Apple' world 4 -2.5; drag 'Pear' 'Mina'; drag 'Mina' 'Cabin/Seat'; expect 'Mina' on 'Seat'");
        Do("goto 'Roof'; expect 'Apple' at 14 -3; expect 'Mina' on 'Seat'; expect 'Pear' held by 'Mina'");
        // Records without a traveller give null and are dropped by OfType; sorting makes the order
        // of the records irrelevant.
        Assert.Equal(["Apple", "Ball"], OvraSerialization.Instance.Records[Store].Records
            .Select(record => record.Id.FindTraveller()?.Name).OfType<string>().Order());

        Do("drag 'Apple' world 15.5 -2.5; wait 1; restart; goto 'Ground'; expect 'Apple' at 5.5 -3");
        // Both are set down outside the cabin, so they now belong to the roof and must be gone
        // from the ground.
        Do("goto 'Roof'; drag 'Apple' world 4 -5; drag 'Mina' world 7 -5; restart");
        Do("goto 'Ground'; expect 'Apple' missing; expect 'Mina' missing");
        Do("goto 'Roof'; expect 'Apple' at 4 -5; expect 'Mina' at 7 -5");
    }

    [Fact]
    public void Furniture_that_cannot_travel_stays_with_its_floor_and_what_is_binned_comes_back_into_the_cabin()
    {
        // The apple rests on the stool, not on the cabin floor, so it stays behind with it.
        Do("goto 'Ground'; drag 'Stool' world 5 -2.5; drag 'Apple' 'Stool'; expect 'Apple' on 'Stool'");
        Do("goto 'Roof'; expect 'Stool' missing; expect 'Apple' missing; discard 'Ball'");
        Do("restart; goto 'Ground'; expect 'Stool' on 'Cabin'; expect 'Apple' on 'Stool'; expect 'Ball' at 2 -3");
    }

    /// <summary>
    /// Scripts use semicolons for line breaks and single quotes for double ones, to fit in a plain
    /// string; neither can therefore occur as itself in a script.
    /// </summary>
    void Do(string script) => game.Robot.Play(script.Replace(';', '\n').Replace('\'', '"'));
}
