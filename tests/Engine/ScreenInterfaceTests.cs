/*
 * Checks how fingers reach buttons on a canvas, which fingers are kept from the world, and how
 * anchored rectangles follow the shape of the screen. The constructor subscribes to the button's
 * events and collects their names in heard, so a test compares the whole sequence as one text.
 * Down and Up pass the finger to the input and then take a step, in which the events are raised.
 * The test framework makes a new instance for each case, so game and list start afresh.
 */
namespace Quarn.Tests.Engine;

public sealed class ScreenInterfaceTests : IDisposable
{
    // The button is 90 screen units from the upper left corner both ways, and 90 wide.
    static readonly Vector2 OnButton = new(90f, 990f);
    static readonly Vector2 Elsewhere = new(900f, 500f);

    readonly TestGame game = TestGame.In("""
        Buttons: {
          Canvas: {}
          children: {
            Back: {
              at: [1, -1], AnchoredRect: { Anchor: [0, 1], Size: [1, 1] }, Image: {}, Button: { Face: "." }
              ClipAnimation: { Clips: { Hop: { Tracks: [[Red, [[0, 1], [1, 1]]]] } } }
              PointerBindings: { Clicked: ".:ClipAnimation.Play" }
            }
            Cover: { active: false, AnchoredRect: { Stretch: [1, 1] }, PointerTarget: {} }
          }
        }
        Overlay: {
          active: false, Canvas: { Order: 1 }
          children: { Sheet: { AnchoredRect: { Stretch: [1, 1] }, Image: {}, PointerTarget: {} } }
        }
        """);

    readonly Button button;
    readonly List<string> heard = [];

    public ScreenInterfaceTests()
    {
        button = game.Get<Button>("Back");
        button.Entered += () => heard.Add("entered");
        button.Pressed += () => heard.Add("pressed");
        button.Released += () => heard.Add("released");
        button.Clicked += () => heard.Add("clicked");
        button.Left += () => heard.Add("left");
    }

    string Heard => string.Join(' ', heard);

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_tap_clicks_and_its_finger_is_kept_from_the_world_while_others_are_not()
    {
        Down(1, OnButton);
        Down(2, Elsewhere);
        // A finger is held from its press if it came down on something on a canvas. The second one
        // did not.
        Assert.Equal((true, false), (game.World.Pointers.Holds(1), game.World.Pointers.Holds(2)));
        game.WaitUntil("the face is tinted", () => button.Face!.Color == button.PressedColor);

        Up(1, OnButton);
        game.Step();

        Assert.Equal("entered pressed released clicked left", Heard);
        Assert.True(game.Get<ClipAnimation>("Back").IsPlaying);
        // The second finger is still down here, but was never held.
        Assert.False(game.World.Pointers.HoldsAny);
    }

    /// <summary>
    /// Both ways the button is left before it is released, and no click follows.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_finger_that_slides_off_or_is_cancelled_does_not_click(bool isCancelled)
    {
        Down(1, OnButton);
        if (isCancelled) game.World.Input.FingerCancelled(1);
        // A cancelled finger is lifted on the button, so only the cancelling can be what prevents
        // the click. The late lift adds no second release.
        Up(1, isCancelled ? OnButton : Elsewhere);

        Assert.Equal("entered pressed left released", Heard);
    }

    [Fact]
    public void Two_fingers_on_one_button_click_once()
    {
        Down(1, OnButton);
        Down(2, OnButton);
        Up(1, OnButton);
        Up(2, OnButton);

        Assert.Equal("entered pressed released clicked left", Heard);
    }

    /// <summary>
    /// The covers are a sibling on the same canvas and a sheet on a canvas of higher order. With
    /// null the button itself is switched off, but still keeps the finger from the world.
    /// </summary>
    [Theory]
    [InlineData("Cover")]
    [InlineData("Overlay")]
    [InlineData(null)]
    public void A_button_that_is_covered_or_off_hears_nothing_and_the_world_neither(string? cover)
    {
        if (cover is null) button.IsInteractable = false;
        else game.Find(cover).Active = true;

        Down(1, OnButton);
        Assert.True(game.World.Pointers.Holds(1));
        Up(1, OnButton);

        Assert.Empty(heard);
    }

    /// <summary>
    /// Hiding the button forgets the press without raising left or released. The first lift is
    /// therefore silent, and the next press starts over with entered.
    /// </summary>
    [Fact]
    public void A_button_that_was_hidden_under_a_finger_works_when_it_is_back()
    {
        Down(1, OnButton);
        button.Node.Active = false;
        button.Node.Active = true;
        Up(1, OnButton);
        Down(1, OnButton);
        Up(1, OnButton);

        Assert.Equal("entered pressed entered pressed released clicked left", Heard);
    }

    [Fact]
    public void Rectangles_and_their_copies_keep_to_their_anchors_when_the_screen_changes_shape()
    {
        game.Find("Overlay").Active = true;
        var (sheet, overlay) = (game.Get<Image>("Sheet"), game.Get<Canvas>("Overlay"));
        Assert.False(game.Get<Canvas>("Buttons").Camera.WorldRect.Overlaps(sheet.Bounds.Rect));
        var copy = game.World.Instantiate(button.Node, button.Node.Parent);
        // Both trees have to outlive the loading of the scene below, as they are measured after
        // it.
        button.Node.Root.SurviveSceneChanges();
        overlay.Node.SurviveSceneChanges();

        // The view stays 12 units high, so at 800 by 600 it is 16 wide, with its upper left corner
        // at (-8, 6). One unit inwards from there is (-7, 5).
        game.World.Screen.WindowSize = new(800f, 600f);
        Game.Scenes.Load("Test");
        game.Step(3);

        Assert.All([button.Node, copy], node => Assert.Equal(new Vector2(-7f, 5f), node.LocalPosition.XY.Rounded));
        Assert.Equal(new Vector2(16f, 12f), sheet.Bounds.Size.XY.Rounded);
    }

    void Down(int finger, Vector2 at)
    {
        game.World.Input.FingerDown(finger, at);
        game.Step();
    }

    void Up(int finger, Vector2 at)
    {
        game.World.Input.FingerUp(finger, at);
        game.Step();
    }
}
