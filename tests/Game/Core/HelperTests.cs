/*
 * Checks small helpers one by one: angle and colour sums, ranges, progress, debouncing, a cursor
 * on a line, pooling and visual copies. The tests share nothing but a fresh game each, which
 * supplies the clock for the timed helpers and the nodes for the others.
 */
namespace Quarn.Tests;

public sealed class HelperTests : IDisposable
{
    readonly TestGame game = new();

    /// <summary>
    /// Angles normalise to -180 up to but not including 180. An unclamped lerp takes the short way,
    /// 20 degrees from 350 to 10, and twice that gives 390 without wrapping. From 0.875 to 0.125 is
    /// 0.25 across the seam, so half of it lands on 1, which is 0. The curve at one half is (1 + 3
    /// * 2 + 3 * 4 + 7) / 8 = 3.25.
    /// </summary>
    public static TheoryData<float, float> Sums => new()
    {
        { -170f, MathUtils.NormalizeAngle(190f) },
        { -180f, MathUtils.NormalizeAngle(180f) },
        { 390f, MathUtils.LerpAngleUnclamped(350f, 10f, 2f) },
        { 0f, MathUtils.LerpWrap01(0.875f, 0.125f, 0.5f) },
        { 0.5f, MathUtils.DeltaWrap01(0.75f, 0.25f) },
        { 3.25f, MathUtils.Bezier3D(Vector3.One, new(2f), new(4f), new(7f), 0.5f).X },
        { 0.14f, ColorHSV.HeuristicDistance(new(0.95f, 1f, 1f), new(0.05f, 1f, 1f)) },
        { 2f / 3f, ColorHSV.From(new(0f, 0f, 1f)).Hue },
    };

    public void Dispose() => game.Dispose();

    [Theory]
    [MemberData(nameof(Sums))]
    public void Sums_come_out(float expected, float actual) => Assert.Equal(expected, actual, 0.0001f);

    [Theory]
    [InlineData("#E8665C")]
    [InlineData("#78B873")]
    [InlineData("#7A5BA0")]
    [InlineData("#E8738A")]
    [InlineData("#808080")]
    public void A_colour_comes_back_from_hue_and_from_its_five_bytes(string text)
    {
        OptionalColor color = ColorHSV.From(Color.Parse(text)).ToColor();
        var bytes = new MemoryStream();
        color.Write(new(bytes));
        Assert.Equal($"01{text[1..]}FF", Convert.ToHexString(bytes.ToArray()));
        // Read from a new stream over the same bytes, since the written one stands at its end.
        Assert.Equal(color, OptionalColor.Read(new(new MemoryStream(bytes.ToArray()))));
    }

    /// <summary>
    /// Only the end decides: from 3 down to -1 has values although it runs backwards, while -2 to 0
    /// has none.
    /// </summary>
    [Theory]
    [InlineData(3f, -1f, true)]
    [InlineData(-2f, 0f, false)]
    [InlineData(-2f, -1f, true)]
    public void A_range_that_ends_at_zero_is_empty(float a, float b, bool hasValues) =>
        Assert.Equal(hasValues, new RangeFloat(a, b).HasValues);

    [Fact]
    public void Progress_ends_at_exactly_one()
    {
        // A step is a sixtieth of a second, so at scale 30 it lasts 0.5. Enumerating does not step
        // the game, so each item adds the same 0.5: 0.5 / 1.25 = 0.4, then 0.8, then 1.2 cut to 1.
        // With two durations the shorter one stays at 1 until the longer ends.
        Game.Time.Scale = 30f;
        game.Step();
        Assert.Equal([0.4f, 0.8f, 1f], RoutineUtils.ZeroToOne(1.25f).Select(progress => MathF.Round(progress, 4)));
        Assert.Equal([(0.5f, 0.25f), (1f, 0.5f), (1f, 0.75f), (1f, 1f)], RoutineUtils.ZeroToOne(1f, 2f));
    }

    [Fact]
    public void A_debounced_change_shows_once_and_only_if_it_lasted()
    {
        // Setting Value only proposes a change; reading it gives the settled one. True lasts 30
        // steps, half a second, and is dropped. The later 55 steps are still short of the full
        // second, and the 90 after them bring exactly one report.
        var isOpen = new Debounce<bool>(1f, false) { Value = true };
        Assert.Equal(0, ReportsWithin(30));
        isOpen.Value = false;
        Assert.Equal(0, ReportsWithin(90));
        isOpen.Value = true;
        Assert.Equal((0, false), (ReportsWithin(55), isOpen.Value));
        Assert.Equal((1, true), (ReportsWithin(90), isOpen.Value));

        int ReportsWithin(int steps) => Enumerable.Range(0, steps).Count(_ =>
        {
            game.Step();
            return isOpen.Update();
        });
    }

    [Fact]
    public void The_line_cursor_keeps_its_overshoot()
    {
        var cursor = new PositionOnSegmentedLine(new(t => new(20f * t, 0f, 0f), pieces: 2));
        Assert.Equal((0f, 15f), (cursor.Move(15f), cursor.Point.X));
        Assert.Equal((5f, 20f, 20f), (cursor.Move(10f), cursor.DistanceFromStart, cursor.Point.X));
        // The 5 that went past the end still count: 20 + 5 - 17 = 8, not 3, although point and
        // distance were held at 20.
        Assert.Equal((0f, 8f), (cursor.Move(-17f), cursor.Point.X));
        Assert.Equal(-2f, cursor.Move(-10f));
    }

    [Fact]
    public void A_pool_grows_when_empty_and_lends_what_came_back_to_only_one()
    {
        var shelf = game.World.CreateNode("Shelf");
        var pool = new ObjectPool<CollisionArea>(game.World.CreateNode("Cup").Add<CollisionArea>(), capacity: 1);
        var (first, second) = (pool.AcquireObject(shelf), pool.AcquireObject(shelf));
        Assert.True(first != second && first.IsLive && second.IsLive);

        first.Node.LocalX = 4f;
        pool.RecycleObject(first);
        // Returned twice on purpose: a second entry in the pool would lend the same object to two
        // borrowers below.
        pool.RecycleObject(first);
        Assert.False(first.IsLive);
        Assert.Same(first, pool.AcquireObject(shelf));
        Assert.Equal(0f, first.Node.LocalX);
        Assert.NotSame(first, pool.AcquireObject(shelf));
    }

    [Fact]
    public void A_visual_copy_has_the_active_looks_and_nothing_else()
    {
        var source = game.World.CreateNode("Source");
        source.X = 5f;
        source.CreateChild("Hidden").Active = false;
        var shown = source.CreateChild("Shown").CreateChild("Inner");
        shown.Add(new SpriteRenderer { Size = new(2f) });
        shown.Add<CollisionArea>();

        var target = game.World.CreateNode("Target");
        target.MakeVisualCopy(source);
        // The target itself, Shown and Inner; the inactive child is left out.
        Assert.Equal(3, target.Walk(includeInactive: true).Count);
        Assert.Equal(source.DrawnBounds(), target.DrawnBounds());
        Assert.Null(target.GetInChildren<CollisionArea>());
    }
}
