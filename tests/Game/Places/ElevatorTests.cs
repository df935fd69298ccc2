/*
 * Rides a lift between two floors, Cellar and Turret, and checks doors, camera, riders and what
 * survives a failed or interrupted save. Boarded starts a game on the content from Files and fills
 * the cabin; Do then plays robot commands on it. Each floor's scene has its own lift built from
 * the same template, so the riders have to pass from one scene to the other.
 * AssertRidersAreHereOnce therefore looks for lost riders as well as doubled ones. BrokenSave
 * replaces GameManager's WorldSave where a save must fail or do nothing.
 */
namespace Quarn.Tests;

public sealed class ElevatorTests
{
    const string Settings = """
        "Locations/Cellar": { kind: PlaysetSceneMetadata, ElevatorScenes: [TowerElevatorScene] }
        "Locations/Turret": { kind: PlaysetSceneMetadata, ElevatorScenes: [TowerElevatorScene] }
        """;

    /// <summary>
    /// Unbuilt is a floor without a scene, so its button can only play its animation. The sliding
    /// lift inherits the buttons but trades the doors for a gate and moves as a whole: it leaves
    /// towards 10 and arrives from -8, with 0 as its place of rest.
    /// </summary>
    const string Templates = """
        "Tower lift": {
          is: "Mall elevator", y: 0
          Elevator: { Buttons: [
            { SceneName: Cellar, TouchParser: "Housing/Ground button", FloorArrowAngle: 50 }
            { SceneName: Unbuilt, TouchParser: "Housing/Fashion button", Animator: "Housing/Fashion button" }
            { SceneName: Turret, TouchParser: "Housing/Roof button", FloorArrowAngle: 10, CameraX: 25 }
          ] }
        }
        "Sliding lift": {
          is: "Tower lift"
          Elevator: {
            Doors: { DoorMover: null, AnimatedDoor: Gate }
            Slide: { ShouldMoveVertically: true, VerticalMoveTransforms: ".", VerticalMoveRange: [10, -8] }
          }
          children: { Doors: null, Gate: { is: "Elevator gate", frames: "MallElevator/door-button", width: 4.6, height: 5.6 } }
        }
        """;

    [Fact]
    public void A_ride_shuts_the_doors_takes_the_riders_along_and_opens_with_the_camera_at_the_cabin()
    {
        using var game = Boarded("Tower lift");
        // The button runs to frame 2 and back to 0 without starting a ride.
        Do(game, "tap 'Fashion button'; expect 'Fashion button' state CurrentFrame 2");
        Do(game, "expect 'Fashion button' state CurrentFrame 0");
        Do(game, "tap 'Roof button'; expect 'Doors' state IsOn false; expect 'Needle' state Node.Angle 10");
        // The second tap is for the floor the cabin has just reached, and the doors must open all
        // the same.
        Do(game, "expect place 'Turret'; expect 'Doors' state IsOn false; tap 'Roof button'");
        Do(game, "expect 'Doors' state IsOn true; wait 1");
        // Turret's button sets CameraX to 25, which wins over the lift's own x of 30. Cellar's
        // sets none, so the camera stops at the lift's 20 further down.
        Assert.Equal(25f, Game.MainCamera!.Node.X, 0.01f);
        AssertRidersAreHereOnce(game);

        // The apple is put down outside the cabin, so it must stay in Turret when the others ride
        // down.
        Do(game, "drag 'Apple' world 33 -5; tap 'Ground button'; wait 2; expect place 'Cellar'");
        Assert.Equal(20f, Game.MainCamera!.Node.X, 0.01f);
        Do(game, "expect 'Apple' missing; expect 'Doors' state IsOn true; wait 1; tap 'Doors'; expect 'Doors' state IsOn false");

        // From the map nothing moves: the doors are as the last ride left them.
        Do(game, "goto 'Turret'; wait 2; expect 'Doors' state IsOn false; expect 'Apple' at 33 -5");
    }

    /// <summary>
    /// The times differ so that the game ends in different phases of the ride.
    /// </summary>
    [Theory]
    [InlineData("Tower lift", 1f)]
    [InlineData("Tower lift", 3.5f)]
    [InlineData("Sliding lift", 1.8f)]
    [InlineData("Sliding lift", 4.2f)]
    public void Riders_are_on_each_floor_once_after_the_game_ends_in_mid_ride(string lift, float seconds)
    {
        foreach (var isKilled in new[] { false, true })
        {
            using var game = Boarded(lift);
            Do(game, "goto 'Cellar'; tap 'Roof button'");
            game.Session.Wait(seconds);
            // A save that does nothing makes the restart lose all that wasn't saved before, as
            // when the process is killed.
            if (isKilled) GameManager.Instance.WorldSave = new BrokenSave(throws: false);
            Do(game, "restart");
            foreach (var floor in new[] { "Cellar", "Turret" })
            {
                Do(game, $"goto '{floor}'");
                AssertRidersAreHereOnce(game);
                // The shaft stands at -3.7 and the cabin rests at 0 in it, so a cabin stuck in mid
                // slide shows here.
                Assert.Equal(-3.7f, Elevator.Current!.Node.Y, 0.01f);
            }
        }
    }

    [Theory]
    [InlineData("Tower lift", "Doors")]
    [InlineData("Sliding lift", "Gate")]
    public void After_a_failed_save_the_cabin_opens_again_and_can_ride(string lift, string door)
    {
        using var game = Boarded(lift);
        GameManager.Instance.WorldSave = new BrokenSave(throws: true);
        // The ride can't go on without its save, so it must end where it began, with the door open
        // again.
        Do(game, $"tap 'Roof button'; wait 6; expect place 'Cellar'; expect '{door}' state IsOn true");
        Assert.Single(game.TakeErrors());

        // The second ride saves too, so it needs the working save back.
        GameManager.Instance.WorldSave = OvraSerialization.Instance;
        Do(game, "tap 'Roof button'; wait 3; expect place 'Turret'");
    }

    [Fact]
    public void A_sliding_cabin_leaves_upwards_and_arrives_from_below_before_its_gate_opens()
    {
        using var game = Boarded("Sliding lift");
        Do(game, "tap 'Roof button'; expect 'Gate' state IsOn false");
        game.WaitUntil("the overlay comes", () => LoadingManager.LockGuiInteractions);
        // About half of the way up to 10 when the overlay covers the screen.
        Assert.InRange(Elevator.Current!.Node.LocalXY.Y, 5f, 5.3f);

        // Waits for the world as well as for the scene's name, so that the cabin is measured in
        // the loaded floor.
        game.WaitUntil("it is there", () => PlaysetPlugin.CurrentSceneName == "Turret" && OvraSerialization.Instance.IsLoaded);
        Assert.InRange(Elevator.Current!.Node.LocalXY.Y, -8f, -7.9f);
        // The gate stays shut while the cabin climbs from -8 to its place.
        Do(game, "wait 2; expect 'Gate' state IsOn false; expect 'Gate' state IsOn true");
        Do(game, "expect 'Box' on 'Lift'; expect everything rests");
    }

    [Fact]
    public void Going_back_to_the_map_in_mid_ride_wins()
    {
        using var game = Boarded("Tower lift");
        // The wait gives the abandoned ride time to arrive, which would take the player off the
        // map.
        Do(game, "tap 'Roof button'; key Escape; wait 3");
        Do(game, "expect place 'GlobalMap'; goto 'Turret'; expect 'Doors' state IsOn true");
    }

    /// <summary>
    /// Each change goes into Turret's lift only: the first leaves it one button where Cellar has
    /// three, the second takes away its seat.
    /// </summary>
    [Theory]
    [InlineData("Elevator: { Buttons: [{ SceneName: Turret, TouchParser: \"Housing/Roof button\" }] }", "need the same")]
    [InlineData("Elevator: { Seat: null }", "no Seat")]
    public void The_build_refuses_floors_that_disagree(string change, string message)
    {
        using var data = new TemporaryFolder();
        var content = TestGame.With(TestGame.Shipped.Without("scenes/SideWalk/"), Files("Tower lift", change));
        var problems = new ContentProblems();
        using var game = new Game(new(content, data.Folder) { IsPlaying = false, Problems = problems, Kinds = TestGame.Kinds });
        // Only Cellar is opened, so the check has to look into the other floor to find the
        // difference.
        DefaultStates.OpenAndSave("Cellar");
        CheckedPlace.RunChecks(problems);

        Assert.Contains(message, Assert.Single(problems.All));
    }

    /// <summary>
    /// Mina gets the cup before she is seated, so it rides in her hand. The box and the apple are
    /// dropped near x 20, where Cellar's lift stands, and the last second lets everything settle.
    /// </summary>
    static TestGame Boarded(string lift)
    {
        var game = new TestGame(Files(lift));
        Do(game, "goto 'Cellar'; drag 'Cup' 'Mina'; drag 'Box' world 21.3 -3.3");
        Do(game, "drag 'Apple' world 20 -3.3; drag 'Mina' 'Cabin seat'; wait 1");
        return game;
    }

    static (string, string)[] Files(string lift, string changeInTurret = "")
    {
        return
        [
            ("settings/tower.quarn", Settings),
            ("templates/test.quarn", Templates),
            ("scenes/SideWalk.quarn", Household.Person("Mina", 12f, place: "Cellar")),
            ("scenes/Turret.quarn", Floor(30, changeInTurret)),
            ("scenes/Cellar.quarn", Floor(20, "") + """
                Cup: { is: "Red cup", at: [9, -5] }, Box: { is: "Cardboard box", at: [15, -5] }
                Apple: { is: "Red apple", at: [7, -5] }
                """),
        ];

        // With two dollar signs only double braces are filled in, so single ones stay part of the
        // content. The change lands among the lift's own settings, and the empty last line ends
        // the text with a line break, so that Cellar's things start on a new line.
        string Floor(int x, string change) => $$"""
            Place: { is: "Play scene", right: 50 }
            Shaft: { at: [0, -3.7], children: { Lift: { is: "{{lift}}", x: {{x}}, {{change}} } } }

            """;
    }

    static void AssertRidersAreHereOnce(TestGame game)
    {
        Do(game, "expect 'Mina' on 'Cabin seat'; expect 'Cup' held by 'Mina'; expect 'Box' on 'Lift'");
        // The robot's commands find a thing by name but don't count it, so copies are looked for
        // among all containers in play.
        foreach (var name in new[] { "Mina", "Cup", "Box" })
            Assert.Single(OvraSerialization.Instance.ComponentContainersInPlay.Values, thing => thing.Node.Name == name);
    }

    /// <summary>
    /// Lets a script stand on one line: "tap 'Doors'; wait 1" becomes two commands with double
    /// quotes. No name in a script may therefore hold a semicolon or an apostrophe.
    /// </summary>
    static void Do(TestGame game, string script) => game.Robot.Play(script.Replace(';', '\n').Replace('\'', '"'));

    /// <summary>
    /// With throws set, SaveWorld fails loudly; without it, the save is silently lost.
    /// SaveDuringPlay throws either way, so a test that runs long enough to reach it fails.
    /// </summary>
    sealed class BrokenSave(bool throws) : IWorldSave
    {
        public string? SavedWorldKey => null;

        public void LoadWorld() { }

        public void SaveWorld(bool isPause)
        {
            if (throws) throw new InvalidOperationException("The world cannot be saved.");
        }

        public IEnumerator<Wait> SaveDuringPlay() => throw new InvalidOperationException("Nobody has waited for a minute.");

        public void DestroyWorldData(bool withJoinedFiles = false) { }
    }
}
