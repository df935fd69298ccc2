/*
 * Checks the arithmetic of node places and the collider queries that build on it. The worlds are
 * bare and the tests never step them, so a result has to be right as soon as a place, parent or
 * collider is set.
 */
namespace Quarn.Tests.Engine;

public sealed class TransformTests : BareWorld
{
    [Fact]
    public void A_change_above_counts_at_once_below_and_mirroring_stays_out_of_the_angle()
    {
        var table = World.CreateNode("table");
        var cup = table.CreateChild("tray").CreateChild("cup");
        cup.LocalPosition = new(1f, 0f, -1f);
        Assert.Equal(new(1f, 0f, -1f), cup.Position);

        (table.LocalPosition, table.LocalAngle, table.LocalScale) = (new(10f, 0f, 5f), -270f, new(-2f, 1f, 3f));
        // The cup's (1, 0, -1) is scaled to (-2, 0, -3), turned by -270 degrees, which equals 90,
        // to (0, -2, -3), and moved by (10, 0, 5).
        Assert.Equal(new(10f, -2f, 2f), cup.Position);
        Assert.Equal(90f, cup.Angle);
        Assert.Equal(new(3f, 4f), cup.PointToLocal(cup.PointToWorld(new Vector2(3f, 4f))));
    }

    [Fact]
    public void A_new_parent_keeps_the_world_place_unless_told_otherwise()
    {
        var (tray, cup, plate) = (World.CreateNode("tray"), World.CreateNode("cup"), World.CreateNode("plate"));
        (tray.LocalPosition, tray.LocalAngle, tray.LocalScale) = (new(2f, 2f, 2f), 90f, new(-2f, 2f, 1f));
        cup.LocalPosition = plate.LocalPosition = new(4f, 6f, 1f);

        cup.SetParent(tray);
        plate.SetParent(tray, keepWorldPlace: false);
        // The tray is turned and mirrored, so the cup's local values must change to leave its
        // world values as they were.
        Assert.Equal((new(4f, 6f, 1f), 0f, Vector3.One), (cup.Position, cup.Angle, cup.Scale));
        Assert.Equal(new(4f, 6f, 1f), plate.LocalPosition);
        // The cup already hangs under the tray, so this would close a loop.
        Assert.Throws<InvalidOperationException>(() => tray.SetParent(cup));
    }

    [Theory]
    [InlineData(0f, 5f, Vertical.Down, "table 0 2, floor 0 0")]
    [InlineData(1.4f, 5f, Vertical.Down, "table 1 2, floor 1.4 0")] // Half over the edge.
    [InlineData(0f, 1.9f, Vertical.Down, "table 0 1.9, floor 0 0")] // With its foot inside the table.
    [InlineData(0f, 1f, Vertical.Up, "table 0 1.5")]
    [InlineData(5f, 5f, Vertical.Down, "slope 5.5 1.5, floor 5 0")]
    [InlineData(20f, 5f, Vertical.Down, "")]
    public void A_box_cast_finds_all_in_its_way_nearest_first(float x, float y, Vertical way, string expected)
    {
        World.CreateNode("floor").Add(new BoxCollider { Offset = new(0f, -1f), Size = new(20f, 2f) });
        World.CreateNode("slope").Add(new PolygonCollider { Points = [new(4f, 0f), new(6f, 2f), new(6f, 0f)] });
        // This box reaches up to 0.5, above the floor, and out to x 49.5, so it would show up in
        // the downward casts if the mask were ignored.
        World.CreateNode("other layer").Add(new BoxCollider { Size = new(99f, 1f) }).Node.Layer = 4;
        var table = World.CreateNode("table").Add(new BoxCollider { Size = new(2f, 0.5f) });
        // Asking before the move makes the collider work out its shape once; the casts must then
        // see the table at its new height, from 1.5 to 2.
        Assert.True(table.Contains(Vector2.Zero));
        table.Node.Y = 1.75f;

        List<Hit> hits = [];
        // The cast box is 1 wide: from x 1.4 it spans 0.9 to 1.9 and touches the table at its
        // edge, x 1; from x 5 it meets the slope first at 5.5, where that is 1.5 high.
        World.Colliders.BoxCast(new(x, y), new(1f, 0.01f), way, LayerMask.Of(0), hits);
        Assert.Equal(expected, string.Join(", ", hits.Select(hit => $"{hit.Node} {hit.Point.X:0.##} {hit.Point.Y:0.##}")));
    }

    [Fact]
    public void A_ray_meets_a_turned_box_within_its_reach()
    {
        var box = World.CreateNode("diamond").Add<BoxCollider>();
        box.Node.Angle = 45f;

        var fromTheLeft = World.Colliders.Raycast(new(-3f, 0.1f), Vector2.UnitX, LayerMask.All);
        // The corner lies half a diagonal, the root of 0.5, left of the centre, and 0.1 above it
        // the edge has drawn back by 0.1, which gives about 2.393.
        Assert.Equal(3f - MathF.Sqrt(0.5f) + 0.1f, fromTheLeft!.Value.Distance, 4);
        // The corner is about 2.29 away, just beyond this reach.
        Assert.Null(box.Raycast(new(-3f, 0f), Vector2.UnitX, reach: 2f));
        Assert.Null(box.Raycast(new(-3f, 0f), -Vector2.UnitX));
    }
}
