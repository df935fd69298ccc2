/*
 * Checks how input that arrives between two steps is dealt out to the steps after it. A test
 * reports fingers and keys to Input, then Watch takes steps and writes into Diary what each of
 * them shows.
 */
namespace Quarn.Tests.Engine;

public sealed class InputTests : BareWorld
{
    Input Input => World.Input;

    [Fact]
    public void Two_taps_between_two_steps_are_neither_lost_nor_doubled()
    {
        for (var tap = 0; tap < 2; tap++)
        {
            Input.FingerDown(1, default);
            Input.FingerUp(1, default);
            Input.KeyChanged(Key.Escape, true);
            Input.KeyChanged(Key.Escape, false);
        }
        // Down and up never fall into one step, so the two taps take four steps; the other two
        // must stay silent.
        Watch(6);
        Expect("1 Began 0, Escape, 1 Ended 0, 1 Began 0, Escape, 1 Ended 0");
    }

    [Fact]
    public void Two_drags_between_two_steps_arrive_whole_and_rest_as_long_as_they_were_held_up()
    {
        for (var drag = 0; drag < 2; drag++)
        {
            Input.FingerDown(1, default);
            Input.FingerMoved(1, new(40f, 0f));
            Input.FingerUp(1, new(90f, 0f));
        }
        // Each drag takes five steps, ten of the eleven. Its moves to 40 and 90 are joined into
        // one of 90, and the noted delay makes the finger rest before it ends.
        Input.NoteDelay(steps: 3);
        Watch(11);
        const string Drag = "1 Began 0, 1 Moved 90, 1 Stationary 0, 1 Stationary 0, 1 Ended 0";
        Expect($"{Drag}, {Drag}");
    }

    [Fact]
    public void A_held_finger_is_reported_every_step_and_is_cancelled_with_the_focus()
    {
        Input.FingerDown(3, default);
        Watch(1);
        Input.FingerMoved(3, new(40f, 0f));
        // Only the last place before the step counts, so the movement is 9 and not 40.
        Input.FingerMoved(3, new(9f, 0f));
        Watch(2);
        World.App.SetFocused(false);
        // The finger was cancelled with the focus, so letting go afterwards must add nothing.
        Input.FingerUp(3, default);
        Watch(3);
        Expect("3 Began 0, 3 Moved 9, 3 Stationary 0, 3 Cancelled 0");
    }

    void Watch(int steps)
    {
        for (var i = 0; i < steps; i++)
        {
            Step();
            foreach (var touch in Input.Touches) Diary.Add($"{touch.Finger} {touch.Phase} {touch.Movement.X}");
            if (Input.WentDown(Key.Escape)) Diary.Add("Escape");
        }
    }
}
