/*
 * Builds a scene around one thing written inline, walks its authored tree and lets every
 * ComponentContainer report through CheckContent what it finds wrong. Each case gives the thing
 * and a fragment of the one complaint expected, or null where there must be none. The templates
 * that the things refer to come from SavedWorld.
 */
namespace Quarn.Tests;

public sealed class AuthoringChecksTests
{
    /// <summary>
    /// Many cases are pairs that differ in one point: a scale of 2 passes on the fixture but not on
    /// the cup, and an unsorted drawing passes once it has a depth of -0.01.
    /// </summary>
    [Theory]
    [InlineData("""{ is: "Test cup", at: [1, 2], angle: 5, Item: { GoUpsideDown: true } }""", null)]
    [InlineData("""{ is: "Test fixture", scale: 2 }""", null)]
    [InlineData("""{ is: "Test cup", scale: 2 }""", "would lose its own scale")]
    [InlineData("""{ is: "Test cup", Item: { TouchRotation: 5 } }""", "would lose its own Item.TouchRotation")]
    [InlineData("""{ is: "Test cup", children: { Lid: { ComponentContainer: {} } } }""", "own Lid/ComponentContainer")]
    [InlineData("""{ is: "Test cup", children: { Inside: { at: [0, 1] } } }""", "would lose its own Inside/at")]
    [InlineData("""{ is: "Test cup", children: { Inside: { ComponentContainer: null } } }""", "own Inside/ComponentContainer")]
    [InlineData("""{ is: "Test tray", children: { Inside: { children: { Spoon: null } } } }""", null)]
    [InlineData("""{ is: "Test tray", children: { Inside: { children: { Spoon: { at: [0, 0] } } } } }""", null)]
    [InlineData("""{ is: "Test cup", Item: { ScaleComponent: { Mirrored: true } } }""", null)]
    [InlineData("""{ is: "Test cup", Item: { Tappable: { Enabled: true } } }""", "own Item.Tappable.Enabled")]
    [InlineData("""{ is: "Test cup", Item: { Tappable: { State: On } } }""", null)]
    [InlineData("""{ is: "Test cup", children: { Lid: { is: "Test fixture", scale: 2 } } }""", "would lose its own scale")]
    [InlineData("""{ is: "Test fixture", CollisionArea: null }""", "needs an area")]
    [InlineData("""{ ComponentContainer: {} }""", "a part, but of nothing")]
    [InlineData("""{ is: "Test fixture", children: { Paint: { SvgMeshInterface: {} } } }""", "would not be sorted")]
    [InlineData("""{ is: "Test fixture", children: { Paint: { at: [0, 0, -0.01], SvgMeshInterface: {} } } }""", null)]
    [InlineData("""{ is: "Test fixture", children: { A: { children: { B: { ComponentContainer: {} } } } } }""", "nor saved")]
    public void Authors_are_told_what_would_be_lost_or_left_unsorted(string thing, string? complaint)
    {
        // With two dollar signs only doubled braces insert a value, so the single braces stay part
        // of the scene text.
        using var game = new TestGame(
            ("scenes/Test.quarn", $$"""Loader: { LoadWorldHandler: {} }, Thing: {{thing}}"""),
            ("templates/test.quarn", SavedWorld.Templates));
        var complaints = new List<string>();
        // Nested containers are asked too, so a fault in a child such as Lid is reported as well.
        foreach (var container in Game.Content.AuthoredTree("Test").GetAllInChildren<ComponentContainer>())
            container.CheckContent(complaints.Add);

        // Assert.Single returns the sole element, so a second complaint fails the case even if the
        // first one matches.
        if (complaint is null) Assert.Empty(complaints);
        else Assert.Contains(complaint, Assert.Single(complaints));
    }
}
