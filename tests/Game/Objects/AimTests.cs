/*
 * Checks how a finger's place is understood when things are pressed, carried and dropped: what
 * stays put, which board or bed takes a thing, and how two people share a sofa. Scenes are either
 * the shipped Home or small rooms built from settings text. A case drops something at a chosen
 * point, lets it settle, and asks what it then rests on.
 */
namespace Quarn.Tests;

/// <summary>What a finger means when it is not quite where it should be.</summary>
public sealed class AimTests
{
    [Fact]
    public void Whatever_is_only_pressed_stays_where_it_was()
    {
        using var game = new TestGame();
        // The fridge has to be open before the steak inside can be pressed.
        game.Robot.Play("goto \"Home\"\ntap \"Fridge\"\nwait 1");

        // In a compartment, in bed, on a sofa, in a hand, in a bowl, on a stack, on the floor, on a rug.
        foreach (var name in (string[])["Steak", "Mina", "Rosa", "Spatula", "Pear", "Pink towel", "Bruno", "Toy train"])
        {
            var thing = Things.Find(name);
            var (parent, place) = (thing.Parent, thing.Position2D);
            // The finger holds long enough for the thing to be taken up, which HoldStart confirms,
            // but never moves. The wait at the end gives it time to drop back.
            game.Robot.Play($"down 1 \"{name}\"\nwait 0.5\nexpect \"{name}\" state HoldStart true\nup 1\nwait 1.5");

            Assert.Same(parent, thing.Parent);
            // The same parent alone would not do, as a thing could still slide along its shelf;
            // 0.15 allows for a little settling.
            Assert.True(Vector2.Distance(place, thing.Position2D) < 0.15f, $"{name} went from {place} to {thing.Position2D}.");
        }
        game.Robot.Play("expect \"Mina\" state IsAsleep true\nexpect \"Rosa\" state Pose Sitting");
    }

    [Theory]
    [InlineData(1.45f, "Middle shelf")]
    [InlineData(2.25f, "Middle shelf")]
    [InlineData(2.45f, "High shelf")] // The cup below is near enough to fall into, but for the board.
    [InlineData(3.55f, "Top")]
    public void A_finger_in_a_compartment_chooses_it(float height, string board)
    {
        // The cup is only there in the case of the high shelf, where it offers a second place
        // close below the finger.
        using var room = new Room($$"""
            Case: { is: Bookcase, at: [0, -5] }
            Cup: { is: "Red cup", under: "/Case/Body/Middle shelf", active: {{(board == "High shelf" ? "true" : "false")}} }
            Egg: { is: Egg, at: [5, -5] }
            """);
        room.Down(5f, -4.8f);
        // The case stands at Y -5, so subtracting 5 makes the height count from its foot: 2.45
        // becomes -2.55.
        room.Move(0f, height - 5f);
        room.Play.Step(15);
        room.Up();
        room.Settle(room["Egg"]);

        Assert.Equal(board, room["Egg"].Node.Parent!.Name);
    }

    [Theory]
    [InlineData("Finn", 1.1f, "Top bunk")]
    [InlineData("Finn", -2.5f, "Bottom bunk")]
    [InlineData("Mina", 1.1f, "Top bunk")]
    public void Who_is_carried_by_the_chest_goes_to_the_bed_under_the_finger(string person, float fingerY, string bed)
    {
        using var home = new Household(Household.Person(person, 4f), """
            Loft: { is: Loft, at: [12, -3.7] }
            "Top bunk": { is: "Pink bed", under: "/Loft/Body/Top" }
            "Bottom bunk": { is: "Blue bed", at: [12, -3.9] }
            """);
        // The person is held by the chest, so the feet hang well below the finger. The bed must be
        // chosen by the finger all the same.
        var chest = home[person].Attachable.AttachDetectionArea!.GetWorldCenter();

        home.Do($"drag {InWindow(chest)} {InWindow(new(12f, fingerY))}; expect '{person}' on '{bed}'");
    }

    [Fact]
    public void Two_who_are_let_go_at_one_spot_of_a_sofa_sit_apart()
    {
        using var home = new Household(
            Household.Person("Otto", 3f) + Household.Person("Mina", 6f), """Sofa: { is: "Big sofa", at: [12, -4.4] }""");
        home.Do("drag 'Otto' world 12.1 -3.3; drag 'Mina' world 12.1 -3.3; expect 'Otto' on 'Sofa'; expect 'Mina' on 'Sofa'");

        // Both were dropped at X 12.1, yet the second must move aside to Otto's left, about two
        // units away.
        Assert.InRange(home["Otto"].Node.X - home["Mina"].Node.X, 1.9f, 2.1f);
    }

    [Theory]
    [InlineData(0.6f, 85f, 100f)]
    [InlineData(0f, 10f, 80f)]
    public void The_drop_trial_tells_a_forgiving_shelf_from_a_strict_one(float reach, float least, float most)
    {
        using var home = new Household("", FormattableString.Invariant($$"""
            Shelf: { is: "Long shelf", at: [10, 1], children: { Body: { children: { Board: { reach: {{reach}} } } } } }
            Egg: { is: Egg, at: [5, -5] }
            """));
        var report = home.Play.Robot.TryDrops(90);

        Assert.Equal(90, report.Count);
        // Shares are in percent: of 90 drops, a least share of 85 needs 77 hits. The strict shelf
        // must catch some but miss many, so the trial has to tell the two apart.
        Assert.InRange(report.ShareOf("shelf"), least, most);
    }

    static string InWindow(Vector2 point)
    {
        // Dividing by the screen's size gives shares from 0 to 1, and Y is turned over because
        // scripts count from the top. The invariant format keeps a point as the decimal sign.
        var share = Game.MainCamera!.WorldToScreen(point) / Game.Screen.Size;
        return FormattableString.Invariant($"{share.X} {1f - share.Y}");
    }
}
