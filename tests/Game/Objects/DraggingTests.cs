/*
 * Checks how a touched thing is lifted, follows the finger, keeps its limits and is let go. The
 * tests build a Room, often with the single brick of WithBrick, press with Down just above its
 * foot at (0, -5), and then use Move, Up or plain steps before they read its position, scale and
 * drag state. Down has to come first, since Move and Up act on the finger that it sets down.
 */
namespace Quarn.Tests;

public sealed class DraggingTests
{
    /// <summary>
    /// The fields go inside the brick's Item block, so a test can set up Drag, Combine or
    /// OnFirstTouch there; without them the block is empty.
    /// </summary>
    static Room WithBrick(string fields = "") => new($"Brick: {{ is: Brick, at: [0, -5], Item: {{ {fields} }} }}");

    [Fact]
    public void A_resting_finger_lifts_only_after_a_while()
    {
        using var room = WithBrick();
        room.Down(0f, -4.8f);
        room.Play.Step(16);
        Assert.False(room["Brick"].HoldStart);

        // The hold starts somewhere between 16 and 31 steps after the press, and it shows in the
        // body growing to 1.2.
        room.Play.Step(15);
        Assert.Equal((true, 1.2f), (room["Brick"].HoldStart, room.Play.Find("Brick/Body").LocalScale.Y));
    }

    [Fact]
    public void It_glides_to_the_finger_and_then_follows_in_the_same_step()
    {
        using var room = WithBrick();
        room.Down(0f, -4.8f);
        room.Move(3f, 0f);
        // The finger is already at 3, but the brick has covered only part of the way. After ten
        // more steps it has caught up, and the next move takes it along at once, with its foot
        // 0.25 below the finger.
        Assert.InRange(room["Brick"].Node.X, 0.1f, 1f);

        room.Play.Step(10);
        room.Move(-2f, 2f);
        Assert.Equal(new(-2f, 1.75f), room["Brick"].Node.Position2D.Rounded);
    }

    [Theory]
    [InlineData("", 4f, 0.8f)]
    [InlineData("LockedY: true", 4f, -5f)]
    [InlineData("MinX: 2, MaxY: 0.5", 0f, 0.5f)]
    public void It_keeps_its_grip_and_its_limits(string fields, float x, float y)
    {
        using var room = WithBrick($"Drag: {{ CenterTouch: false, {fields} }}");
        // The finger grips 0.2 right of and above the foot, and this distance is kept: a finger at
        // (4.2, 1) brings the foot to (4, 0.8) when no limit applies.
        room.Down(0.2f, -4.8f);
        room.Move(4.2f, 1f);

        Assert.Equal(new(x, y), room["Brick"].Node.Position2D.Rounded);
    }

    [Fact]
    public void It_turns_round_with_a_fast_finger_only_and_stays_so_when_it_shrinks()
    {
        using var room = WithBrick("Drag: { MirrorInDragDirection: OnMoveLeft }");
        room.Down(0f, -4.8f);
        // Moving 0.08 sideways in one go does not turn the brick, but the 0.1 of the next move
        // does. The large change in height counts for nothing.
        room.Move(-0.08f, 0f);
        Assert.False(room["Brick"].ScaleComponent.Mirrored);

        room.Move(-0.18f, 0f);
        room.Up();
        room.Settle(room["Brick"]);
        Assert.Equal(new(-1f, 1f, 1f), room.Play.Find("Brick/Body").LocalScale);
    }

    [Fact]
    public void A_thing_that_is_switched_off_in_the_hand_is_dragged_no_more()
    {
        using var room = WithBrick();
        var brick = room["Brick"];
        room.Down(0f, -4.8f);
        // This is past the edge of the screen, so that lifting and scrolling are both under way
        // when the brick is switched off and all of it has to be undone.
        room.Move(10f, 0f);
        room.Play.Step(20);
        brick.Node.Active = false;

        Assert.Empty(Draggable.CurrentlyDraggedObjects);
        Assert.Null(room.Background.AutoScrollController);
        Assert.False(brick.HoldStart || brick.Drag.IsDragging || brick.DepthSorting.ForceToFront);
        Assert.Equal(Vector3.One, room.Play.Find("Brick/Body").LocalScale);
    }

    [Fact]
    public void The_first_touch_shows_its_effect_and_allows_combining()
    {
        using var room = WithBrick("""
            Combine: { Enabled: true }
            OnFirstTouch: { Enabled: true, HideAfterFirstTouch: Body, SetCombinableTrue: true, TriggerParticles: Poof }
            """);
        var brick = (Item)room["Brick"];
        // Combine is enabled in the scene text, yet SetCombinableTrue keeps it off until the first
        // touch.
        Assert.False(brick.Combine.Enabled);

        room.Down(0f, -4.8f);
        room.Move(1f, 0f);

        Assert.True(brick.Touched && brick.Combine.Enabled);
        Assert.False(room.Play.Get<Renderer>("Brick/Body").On);
        Assert.NotEmpty(Things.Named("Poof"));
    }

    [Fact]
    public void The_shadow_stays_on_the_floor()
    {
        using var room = new Room("Brick: { is: Brick, at: [0, -5] }\nTable: { is: Ledge, at: [8, 0] }");
        var shadow = room.Play.Get<Renderer>("Brick/Shadow");
        Assert.True(shadow.On);

        room.Drop("Brick", 8f, 2f);
        Assert.False(shadow.On);

        room.Drop("Brick", 0f, 2f);
        Assert.True(shadow.On);
    }

    [Fact]
    public void Having_been_touched_and_the_authored_place_are_remembered()
    {
        using var game = new TestGame();
        game.Robot.Play("goto \"Yard\"\ndrag \"Stool\" world 10 -5\nwait 1\nrestart\ngoto \"Yard\"");

        var stool = game.Get<Item>("Stool");
        // The original position is the one from the scene, not the (10, -5) to which the stool was
        // dragged before the restart. The untouched chair shows that the mark is kept for each
        // thing separately.
        Assert.Equal((true, new Vector2(8.5f, -4.8f)), (stool.Touched, stool.Drag.OriginalPosition));
        Assert.False(game.Get<Item>("Chair").Touched);
    }

    [Fact]
    public void Followers_go_along_in_place_of_the_thing()
    {
        using var room = new Room("""
            Flag: { at: [0, 3] }
            Brick: { is: Brick, at: [0, -5], Item: {
              Drag: { CenterTouch: false, LockedY: true, LockOnlyBase: true, Followers: "/Flag", FollowerXOffset: 1 } } }
            """);
        room.Down(0f, -4.8f);
        room.Move(4f, 1f);

        // The flag takes the finger's x of 4 less the offset of 1 and keeps its height, while the
        // brick itself stays at 0.
        Assert.Equal((0f, new Vector2(3f, 3f)), (room["Brick"].Node.X, room.Play.Find("Flag").Position2D.Rounded));
    }

    [Theory]
    [InlineData("", 2f)]
    [InlineData("", 5f)] // Where it is already.
    [InlineData("", 9f)] // At the edge of the screen.
    [InlineData("LocalSpace: true", 2f)]
    public void It_eases_to_a_place_and_leaves_the_scrolling_free(string fields, float x)
    {
        using var room = new Room($$"""
            Group: { at: [1, 0], children: { Brick: { is: Brick, at: [0, -5], Item: { Drag: { LerpSpeed: 9, {{fields}} } } } } }
            """);
        var brick = room.Drop("Brick", 5f, -5f);

        brick.Drag.LerpTo(true, new(x, -5f));
        // For a goal where the brick already is, there is no way to cover, and the easing must
        // still come to an end.
        room.Play.WaitUntil("it has arrived", () => !brick.Drag.LerpToTarget);

        Assert.Equal(x, brick.Node.X, 0.06f);
        Assert.Null(room.Background.AutoScrollController);
    }
}
