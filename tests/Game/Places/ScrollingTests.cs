/*
 * Checks how fingers, held things, forced moves and shakes move the camera over a place wider than
 * its view. Each test builds its own Room, sends touches in coordinates of the place, steps the
 * game and reads Camera and Background. The place ends at x 30, so in a 16:9 window the camera
 * stops at 30 - 10.667 = 19.333 unless the alternative area is open. Calling MoveIt with -100 is
 * the short way to that end, since the camera moves against the sign of the distance.
 */
namespace Quarn.Tests;

public sealed class ScrollingTests
{
    /// <summary>
    /// Half the width of a view 12 units high at 16:9, about 10.667. A test that changes the
    /// window's shape cannot use it afterwards.
    /// </summary>
    const float HalfView = 6f * 16f / 9f;
    const string Cupboard = """Cupboard: { is: Bookcase, movable: false, at: [0, -4.5] }""";

    [Fact]
    public void The_place_follows_the_first_finger_glides_on_and_stops_at_its_end()
    {
        using var room = new Room();
        room.Down(0f, 0f);
        room.Down(5f, 3f, finger: 2);
        room.Move(-2f, 0f);
        room.Move(9f, 3f, finger: 2);
        room.Up(finger: 2);
        // The first finger went 2 to the left, so the camera is 2 to the right; the second
        // finger's 4 units must not count.
        Assert.Equal(2f, room.Camera.X, 0.001f);

        room.Move(-9f, 0f);
        room.Up();
        room.Play.Step(90);
        Assert.Equal(30f - HalfView, room.Camera.X, 0.001f);
    }

    [Fact]
    public void A_cancelled_touch_ends_the_drag()
    {
        using var room = new Room();
        room.Down(0f, 0f);
        Game.World.Input.FingerCancelled(1);
        room.Play.Step(2);

        Assert.Equal((false, 0f), (room.Background.HasTouch, room.Camera.X));
    }

    /// <summary>
    /// Time and distance count together. A touch that stays put is still a tap after 33 steps but
    /// not after 37, while one that strays by 0.5 passes after 2 steps and fails after 10.
    /// </summary>
    [Theory]
    [InlineData(33, 0f, 1)]
    [InlineData(37, 0f, 0)]
    [InlineData(2, 0.5f, 1)]
    [InlineData(2, 1f, 0)]
    [InlineData(10, 0.5f, 0)]
    public void A_still_touch_is_a_tap_also_a_slow_one_and_a_swipe_is_none(int steps, float way, int taps)
    {
        using var room = new Room();
        // Counts down from the expected number, so both a missing tap and one too many leave
        // something other than 0.
        room.Background.OnBackGroundTap += () => taps--;
        room.Down(0f, 0f);
        room.Move(way, 0f);
        room.Play.Step(steps);
        room.Up();

        Assert.Equal(0, taps);
    }

    [Theory]
    [InlineData(false, 3.2f)]
    [InlineData(true, 0f)]
    public void A_swipe_on_something_fixed_scrolls_from_where_it_began_unless_the_place_is_locked(bool isLocked, float cameraX)
    {
        using var room = new Room(Cupboard);
        if (isLocked) room.Background.LockAllScrolling();
        room.Down(0f, -3f);
        room.Move(-0.05f, -3f);
        Assert.False(room.Background.HasTouch);

        // The background takes over only during this move, yet the whole way from the first
        // contact counts: the camera goes to 3.2, not 3.15.
        room.Move(-3.2f, -3f);
        Assert.Equal(cameraX, room.Camera.X, 0.001f);
    }

    [Fact]
    public void A_part_of_a_loose_thing_keeps_its_taps_to_itself_and_a_drag_on_it_carries_the_whole()
    {
        using var room = new Room("""Robot: { is: "Crumpet robot", at: [0, -5] }""");
        var (robot, head) = ((Item)room["Robot"], room.Play.Get<EffectObject>("Robot/Body/Head"));
        room.Down(0f, -2.5f);
        room.Up();
        Assert.Equal((false, false), (head.Tappable.IsOn, robot.Tappable.IsOn));

        // The finger lands on the same spot as for the tap; its movement alone makes this a drag,
        // which takes the whole robot 2 units along while the camera stays.
        room.Down(0f, -2.5f);
        room.Move(2f, -1.5f);
        Assert.Equal((2f, 0f), (MathF.Round(robot.Node.X, 1), room.Camera.X));
    }

    [Fact]
    public void Scrolling_is_not_lost_when_the_fixed_thing_goes_under_the_finger()
    {
        using var room = new Room(Cupboard);
        room.Down(0f, -3f);
        room.Play.Step(20);
        room.Play.Find("Cupboard").Destroy();
        room.Up();
        room.Play.Step();

        Assert.False(room.Background.HasTouch);
    }

    [Fact]
    public void A_thing_at_the_edge_scrolls_the_place_and_stays_under_its_finger()
    {
        using var room = new Room("A: { is: Brick, at: [0, -5] }\nB: { is: Brick, at: [3, -5] }");
        room.Down(0f, -4.8f);
        room.Down(3f, -4.8f, finger: 2);
        room.Move(HalfView - 1.5f, 0f);
        room.Play.Step(15);
        // The second finger carries its brick to the left edge of the view, which must not turn
        // round or stop the scrolling that the first one began at the right.
        room.Move(room.Camera.X - HalfView, 0f, finger: 2);

        var before = room.Camera.X;
        room.Play.Step(30);
        Assert.Equal(5f, room.Camera.X - before, 0.01f);
        Assert.Equal(HalfView - 1.5f, room["A"].Node.X - room.Camera.X, 0.01f);

        room.Up(finger: 2);
        room.Up();
        Assert.Null(room.Background.AutoScrollController);
    }

    [Fact]
    public void A_window_that_changes_its_shape_shows_more_or_less_of_the_place_at_once()
    {
        using var room = new Room();
        room.Background.MoveIt(-100f);
        Game.Screen.WindowSize = new(1440f, 1080f);
        room.Play.Step();
        // The height stays 12, so a 4:3 window shows 12 * 4 / 3 = 16 units, and the 2:1 window
        // below shows 24. To keep the right edge at 30, the camera must then stand at 18.
        Assert.Equal(16f, room.Background.View.Width, 0.001f);

        Game.Screen.WindowSize = new(2160f, 1080f);
        room.Play.Step();
        Assert.Equal(24f, room.Background.View.Width, 0.001f);
        Assert.Equal(30f, room.Background.View.Max.X, 0.001f);
    }

    [Fact]
    public void A_window_that_widens_while_a_thing_is_held_does_not_scroll_the_place()
    {
        using var room = new Room("Brick: { is: Brick, at: [25, -5] }");
        room.Background.MoveIt(-100f);
        room.Down(25f, -4.8f);
        room.Move(20f, 0f);
        room.Play.Step(30);
        Game.Screen.WindowSize = new(2160f, 1080f);
        room.Play.Step(60);

        Assert.Equal(30f, room.Background.View.Max.X, 0.001f);
    }

    /// <summary>
    /// The drag is divided by 1 at x 4, by 1.5 at 5.5 and by 2 at 8, so the brake grows beyond the
    /// threshold of 5 instead of setting in at full strength.
    /// </summary>
    [Theory]
    [InlineData(4f, 1f)]
    [InlineData(5.5f, 1f / 1.5f)]
    [InlineData(8f, 0.5f)]
    public void Drags_slow_down_beyond_a_threshold(float cameraX, float moved)
    {
        using var room = new Room(scrolling: "SlowDragThresholds: [[5, 2]]");
        room.Camera.X = cameraX;

        Assert.Equal(moved, room.Background.MoveIt(1f), 0.001f);
    }

    [Fact]
    public void The_camera_keeps_above_its_curve_at_both_edges()
    {
        using var room = new Room(scrolling: "CameraPosYCurve: Linear");
        room.Background.CameraOffsetY = -2f;
        room.Play.Step();

        // The curve is read across the 60 units of the place. The right edge of the view gives
        // 40.667 / 60 = 0.678 and the left only 0.322; the higher one counts, and the offset
        // brings it to -1.322.
        Assert.Equal((30f + HalfView) / 60f - 2f, room.Camera.Y, 0.001f);
    }

    [Fact]
    public void A_forced_move_keeps_its_first_target_and_locks_until_it_is_there()
    {
        using var room = new Room();
        var calls = 0;
        room.Background.OnCurrentForceMoveCameraComplete = () => calls++;
        room.Background.StartForceMoveCamera(100f);
        // Ignored, because the first move is still under way. That one aims past the end, so it
        // finishes at 19.333 and must still report its completion, once.
        room.Background.StartForceMoveCamera(-5f);
        room.Play.Step(30);
        Assert.True(room.Background.HasLockedScrolling);

        room.Play.Step(40);
        Assert.Equal(30f - HalfView, room.Camera.X, 0.001f);
        Assert.Equal((1, false), (calls, room.Background.HasLockedScrolling));
    }

    [Fact]
    public void The_hidden_part_can_be_seen_only_while_it_is_open()
    {
        using var room = new Room(scrolling: """
            AlternativeTouchArea: ".:CollisionArea#3", AlternativeClampArea: ".:CollisionArea#3"
            """);
        room.Play.Step(70);
        room.Background.SwitchToAlternativeArea(useAlternative: true, shouldTryMoveCamera: false);
        // With the alternative area open the place reaches to 50, so the camera gets to 39.333.
        // Closing it leaves the camera outside the normal range, and a forced move has to bring it
        // back.
        room.Background.MoveIt(-100f);
        Assert.Equal(50f - HalfView, room.Camera.X, 0.001f);

        room.Background.SwitchToAlternativeArea(useAlternative: false, shouldTryMoveCamera: true);
        room.Play.WaitUntil("the camera is back", () => !room.Background.IsForceMovingCamera);
        Assert.Equal(30f - HalfView, room.Camera.X, 0.001f);
    }

    [Theory]
    [InlineData(ShakeType.CubicDecrease)]
    [InlineData(ShakeType.Pulse)]
    public void A_shake_stays_within_its_magnitude_and_dies_away(ShakeType type)
    {
        using var room = new Room();
        var farthest = 0f;
        room.Background.CamShake(type, new(0.5f), 1f, 0.1f);
        room.Play.WaitUntil("it is over", () =>
        {
            // Measured inside the condition, because the wait asks it again as the game goes on.
            // The camera rests at the origin, so its distance from there is the shake itself; the
            // lower bound of 0.3 proves that it shook at all.
            farthest = MathF.Max(farthest, room.Camera.Position2D.Length());
            return !room.Background.IsShaking;
        });

        Assert.InRange(farthest, 0.3f, 0.5f);
        Assert.Equal(0f, room.Camera.Position2D.Length(), 0.03f);
    }
}
