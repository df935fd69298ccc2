/*
 * Drives a scroll view with finger, wheel and code, and checks where it comes to rest. The strip
 * is 400 wide and its content 1000, so the position runs from 0 to 600 unless a test resizes the
 * content; it grows as the content moves left, opposite to the finger. Tests typically press, move
 * and release through the scene, then call ComeToRest, since a throw, a spring or a glide goes on
 * for many steps after the finger has left.
 */
namespace Quarn.Tests.Ui;

public sealed class ScrollViewTests : IDisposable
{
    readonly ViewScene scene = new("""
        Strip: { is: View, width: 400, height: 100, VornScrollView: { ScrollDirection: Horizontal }, children: {
          Content: { is: View, anchor: MiddleLeft, width: 1000, height: 100 }
        } }
        """);

    VornScrollView Strip => scene.Get<VornScrollView>("Strip");

    float Position => Strip.GetScrollPosition().X;

    public void Dispose() => scene.Dispose();

    [Fact]
    public void Beyond_its_end_it_yields_can_be_caught_without_a_jump_and_springs_back()
    {
        scene.Down(0f, 0f);
        scene.Move(100f, 0f);
        // Beyond the start the content gives way by only about half of the finger's 100.
        Assert.Equal(-52.13f, Position, 0.01f);

        // Holding still lets the finger's speed fade, so the release is no throw and only the
        // spring acts when the strip is caught.
        scene.Step(20);
        scene.Up(100f, 0f);
        scene.Down(0f, 0f);
        var caughtAt = Position;
        scene.Step();
        Assert.Equal(caughtAt, Position, 0.01f);

        scene.Up(0f, 0f);
        ComeToRest();
        Assert.Equal(0f, Position);
    }

    [Fact]
    public void However_it_is_thrown_it_rests_within_its_ends()
    {
        for (var speed = 15f; speed < 200f; speed += 7f)
        {
            // Starts 100 short of the end. Each throw, even the slowest, which drags only 15
            // itself, must carry on to the end and settle there.
            Strip.ScrollToPosition(new(500f, 0f), animated: false);
            scene.Down(0f, 0f);
            scene.Move(-speed, 0f);
            scene.Up(-speed, 0f);
            ComeToRest();
            Assert.Equal(600f, Position, 0.001f);
        }
    }

    /// <summary>
    /// With content of 1400 the pages start at 0, 400, 800 and, since the content ends there, 1000.
    /// Page 2.3 is at 920, nearer to 1000 than to 800, so it snaps to 3. A slow drag in a direction
    /// overrules nearness: from 1.4 leftwards to 2, from 1.6 rightwards back to 1.
    /// </summary>
    [Theory]
    [InlineData(1.4f, 0f, 1, 400f)]
    [InlineData(1.4f, -8f, 2, 800f)]
    [InlineData(1.6f, 8f, 1, 400f)]
    [InlineData(2.3f, 0f, 3, 1000f)]
    public void Let_go_it_snaps_to_the_nearest_page_or_the_next_in_its_way(float page, float speed, int snapsTo, float position)
    {
        scene["Content"].Size = new(1400f, 100f);
        Strip.IsPaged = true;
        var x = -page * 400f;

        scene.Down(0f, 0f);
        scene.Move(x, 0f);
        // Waits out the speed of the big jump, so that only the ten small moves below decide the
        // direction.
        scene.Step(30);
        for (var step = 0; step < 10; step++) scene.Move(x += speed / 60f, 0f);
        scene.Up(x, 0f);
        ComeToRest();

        Assert.Equal(snapsTo, Strip.CurrentPage);
        Assert.Equal(position, Position, 0.001f);
    }

    [Fact]
    public void With_inertia_a_throw_passes_pages_and_ends_on_one()
    {
        (Strip.IsPaged, Strip.IsPagedWithInertia, Strip.IsInfiniteScrolling, Strip.PageSize) = (true, true, true, 100f);

        scene.Down(0f, 0f);
        scene.Move(40f, 0f);
        scene.Up(40f, 0f);
        Assert.True(Strip.IsDecelerating);
        ComeToRest();

        // Endless scrolling has no start to stop at, so a pull of 40 to the right runs on to
        // between -300 and -600, past several pages of 100.
        Assert.InRange(Strip.CurrentPage, -6, -3);
        Assert.Equal(Strip.CurrentPage * 100f, Position, 0.001f);
    }

    /// <summary>
    /// A size of -1 makes a page as wide as the strip: 1000 / 400 takes 3 pages, and the last stops
    /// at 600 instead of 800. A size of 0 leaves a single page, so asking for page 2 stays at 0.
    /// </summary>
    [Theory]
    [InlineData(-1f, 3, 600f)]
    [InlineData(0f, 1, 0f)]
    public void The_last_page_ends_with_the_content(float pageSize, int pages, float end)
    {
        (Strip.IsPaged, Strip.PageSize) = (true, pageSize);

        Strip.ScrollToPage(2, animated: true);
        ComeToRest();

        Assert.Equal((pages, end), (Strip.PageCount, Position));
    }

    [Fact]
    public void It_glides_to_a_target_and_listeners_hear_all_of_the_way()
    {
        var listener = new Listener();
        Strip.AddListener(listener);

        Strip.ScrollToPosition(new(100f, 0f), animated: true);
        scene.Step();
        Assert.Equal(8.33f, Position, 0.01f);

        ComeToRest();
        Assert.Equal(100f, Position);
        // Listeners are told how the content moves, so the sum has the opposite sign to the
        // position. It is compared loosely because it adds up many small floats.
        Assert.Equal(-100f, listener.Way.X, 0.01f);
    }

    [Fact]
    public void Quick_notches_of_the_wheel_add_up_and_stop_at_the_end()
    {
        Strip.WheelStep = 100f;

        scene.Wheel(-1f);
        // Comes while the first notch is still gliding, and must add to its target of 100 instead
        // of the position reached so far: 100 + 200 is 300.
        scene.Wheel(-2f);
        ComeToRest();
        Assert.Equal(300f, Position);

        scene.Wheel(-9f);
        ComeToRest();
        Assert.Equal(600f, Position);
    }

    /// <summary>
    /// Content of 500 leaves 100 to scroll, so the old 600 falls back to that. Content of 300 is
    /// narrower than the strip and returns to 0.
    /// </summary>
    [Theory]
    [InlineData(500f, -100f)]
    [InlineData(300f, 0f)]
    public void Content_that_shrinks_comes_back_into_view(float width, float x)
    {
        Strip.ScrollToPosition(new(600f, 0f), animated: false);

        scene["Content"].Size = new(width, 100f);
        VornUIManager.UpdateUI();

        Assert.Equal(x, scene["Content"].GetUIPosition().X);
    }

    [Fact]
    public void It_stays_under_a_finger_and_glides_to_its_target_only_afterwards()
    {
        scene.Down(0f, 0f);
        scene.Move(-50f, 0f);
        // The target is set while the finger is down. It has to wait: the strip follows the finger
        // to 60 and glides to 300 only after the release.
        Strip.ScrollToPosition(new(300f, 0f), animated: true);
        scene.Move(-60f, 0f);
        scene.Step(10);
        Assert.Equal(60f, Position, 0.01f);

        scene.Up(-60f, 0f);
        ComeToRest();
        Assert.Equal(300f, Position);
    }

    [Fact]
    public void Driven_from_outside_it_ignores_fingers_and_afterwards_stays_where_it_is()
    {
        Strip.IsPaged = true;
        Strip.SetExternallyDriven(true);
        scene["Content"].SetUIPositionX(-380f);

        scene.Down(0f, 0f);
        scene.Move(90f, 0f);
        scene.Up(90f, 0f);
        Strip.SetExternallyDriven(false);
        scene.Step(5);

        // 380 is nearest to page 1 at 400, yet the strip must not snap there once the outside
        // control ends.
        Assert.Equal((380f, 1), (Position, Strip.CurrentPage));
    }

    /// <summary>
    /// Every kind of motion ends in IsIdle, so the tests need not know how long a spring or glide
    /// takes.
    /// </summary>
    void ComeToRest() => scene.Game.WaitUntil("the strip rests", () => Strip.IsIdle);

    sealed class Listener : IVornScrollListener
    {
        public Vector2 Way { get; private set; }

        public void OnScrollPerformed(Vector2 movement) => Way += movement;
    }
}
