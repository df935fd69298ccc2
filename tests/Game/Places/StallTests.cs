/*
 * Hands finger events to the input with no step between them and only then lets time run, so the
 * order is always Report first, ShowPicture second.
 */
namespace Quarn.Tests;

/// <summary>All that fingers do while a computer shows no picture arrives at once, as it also would on a slow one.</summary>
public sealed class StallTests : IDisposable
{
    readonly Room room = new("""Box: { is: "Toy box", at: [0, -5] }""");

    public void Dispose() => room.Dispose();

    [Theory]
    [InlineData(new[] { 0f, 3f }, 3f, false)]
    [InlineData(new[] { 0f, 3f, 3f, 5f }, 5f, false)]
    [InlineData(new[] { 0f, 0f }, 0f, true)]
    [InlineData(new[] { 0f, 0.3f }, 0.3f, true)]
    public void Each_drag_carries_a_thing_and_only_a_tap_taps_it(float[] way, float x, bool isTapped)
    {
        // Each pair is one drag: { 0, 3, 3, 5 } goes from 0 to 3, then from 3 to 5. A way of 0.3
        // still counts as a tap.
        foreach (var drag in way.Chunk(2)) Report(drag[0], drag[1], y: -4.5f);
        ShowPicture();

        var box = room.Play.Get<Item>("Box");
        Assert.Equal((true, isTapped), (MathF.Abs(box.Node.X - x) < 0.1f, box.Tappable.IsOn));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(3)]
    public void A_swipe_moves_the_view_as_far_as_the_finger_went_and_throws_it_nowhere(int stepsBefore)
    {
        room.Down(4f, 1f);
        for (var step = 0; step < stepsBefore; step++) room.Move(3.7f, 1f);
        var before = room.Camera.X;
        // The finger is on 4 in the place either way, because the view follows the earlier moves,
        // so going to 1 is a way of 3.
        Report(null, 1f, y: 1f);
        ShowPicture();

        Assert.Equal(before + 3f, room.Camera.X, 0.01f); // The place has kept its point under the finger.
    }

    void Report(float? from, float to, float y)
    {
        var input = Game.World.Input;
        // Null means that the finger is already down.
        if (from is { } x) input.FingerDown(1, PlaceOf(x));
        input.FingerMoved(1, PlaceOf(to));
        input.FingerUp(1, PlaceOf(to));

        Vector2 PlaceOf(float x) => Game.MainCamera!.WorldToScreen(new(x, y));
    }

    void ShowPicture()
    {
        Game.World.Input.NoteDelay(steps: 6);
        room.Play.Step(90);
    }
}
