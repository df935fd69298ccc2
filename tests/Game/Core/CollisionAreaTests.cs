/*
 * Checks the geometry of CollisionArea, for boxes and circles, under scale, rotation and
 * mirroring. Each test describes its areas as scene text, and Areas builds a game from that text
 * and returns the components found in it. Areas also keeps the game in a field so that Dispose can
 * end it, which is why a test calls it once.
 */
namespace Quarn.Tests;

public sealed class CollisionAreaTests : IDisposable
{
    const string Box = "CollisionArea: {}";
    const string Round = "CollisionArea: { TestType: Radius }";

    TestGame? game;

    public void Dispose() => game?.Dispose();

    /// <summary>
    /// A unit box reaches 0.5 each way, edge included. Turned by 45 degrees its corner reaches
    /// about 0.707, so 0.7 is inside. Flattened to no width it contains nothing, not even its own
    /// centre. A circle takes the larger scale: 0.5 * 4 = 2, so 1.9 is inside. The point (0.4, 0.4)
    /// is about 0.57 away and outside a radius of 0.5.
    /// </summary>
    [Theory]
    [InlineData(Box, 0.5f, 0.5f, true)]
    [InlineData(Box, 0.51f, 0f, false)]
    [InlineData($"{Box}, angle: 45", 0.7f, 0f, true)]
    [InlineData($"{Box}, scale: [0, 1]", 0f, 0f, false)]
    [InlineData(Round, 0.5f, 0f, true)]
    [InlineData(Round, 0.4f, 0.4f, false)]
    [InlineData($"{Round}, scale: [4, 1]", 1.9f, 0f, true)]
    [InlineData("CollisionArea: { TestType: None }", 0f, 0f, false)]
    public void Contains(string area, float x, float y, bool expected) =>
        Assert.Equal(expected, Areas(area)[0].Contains(new(x, y)));

    [Theory]
    [InlineData($"{Box}, scale: [4, 0.5]", $"{Box}, scale: [0.5, 4]", true)] // A plus sign.
    [InlineData(Box, $"{Box}, at: [1, 0.3]", true)] // Only an edge.
    [InlineData(Box, $"{Box}, at: [1.1, 1.1], angle: 45", false)] // Only the upright rectangles overlap.
    [InlineData($"{Box}, scale: 9", Box, true)]
    [InlineData($"{Box}, scale: [9, 1]", $"{Round}, at: [0, 0.9]", true)]
    [InlineData(Box, $"{Round}, at: [0.9, 0.9]", false)]
    [InlineData(Box, $"{Round}, at: [20, 0]", false)]
    [InlineData(Box, $"{Round}, at: [2, 0], scale: 9", true)]
    [InlineData($"{Round}, scale: 2", $"{Round}, scale: 2, at: [1, 0]", true)]
    [InlineData($"{Round}, scale: 2", $"{Round}, scale: 2, at: [1.1, 0]", false)] // Two circles compare without scale.
    [InlineData(Box, "CollisionArea: { TestType: None }", false)]
    public void Touches(string first, string second, bool expected)
    {
        var areas = Areas(first, second);
        // Asked both ways round, because the answer must not depend on which area is asked.
        Assert.Equal((expected, expected), (areas[0].Touches(areas[1]), areas[1].Touches(areas[0])));
    }

    /// <summary>
    /// The points come from the area's upright bounds in the world, not from its own corners:
    /// mirrored by -2, the 3 wide box spans -6 to 0 and its left is still the smaller X. A quarter
    /// turn makes it 1 wide and 3 high.
    /// </summary>
    [Theory]
    [InlineData("scale: [2, 1]", 0f, 0f, 6f, 1f)]
    [InlineData("scale: [-2, 1]", -6f, 0f, 0f, 1f)]
    [InlineData("angle: 90", -1f, 0f, 0f, 3f)]
    public void The_corners_are_where_the_area_is(string place, float left, float bottom, float right, float top)
    {
        var area = Areas($"CollisionArea: {{ BoxTestRect: [[0, 0], [3, 1]] }}, {place}")[0];
        Assert.Equal(new(left, bottom), area.GetBottomLeftWorldPoint());
        Assert.Equal(new((left + right) / 2f, top), area.GetTopCenterWorldPoint());
        Assert.Equal((right, bottom), (area.GetRightmostWorldPoint().X, area.GetBottomWorldPoint().Y));
        Assert.Equal(new(right - left, top - bottom), area.GetWorldSize());
        Assert.True(area.Contains(area.WorldRect.Center));
    }

    /// <summary>
    /// The box keeps its lower left corner at -0.5 and grows to 3.5 and 1.5. The circle takes 4,
    /// the larger side, as radius, hence a size of 8 and the lowest Y of -4.
    /// </summary>
    [Fact]
    public void Resizing_keeps_a_box_corner_and_takes_the_larger_side_as_radius()
    {
        var areas = Areas(Box, Round);
        foreach (var area in areas) area.SetSize(4f, 2f);
        Assert.Equal(new(new(-0.5f), new(3.5f, 1.5f)), areas[0].BoxTestRect);
        Assert.Equal(new(8f), areas[1].GetLocalSize());
        Assert.Equal(-4f, CollisionArea.LowestYInSet(areas));
    }

    CollisionArea[] Areas(params string[] nodes)
    {
        // The tests pick areas by index, so they rely on FindAll returning them in the order
        // written here.
        game = TestGame.In(string.Join('\n', nodes.Select((node, i) => $"Area{i}: {{ {node} }}")));
        return [.. Game.Scenes.FindAll<CollisionArea>()];
    }
}
