/*
 * Checks how CountedBehaviour counts running routines across components, and how updates behave
 * when components come or go in the middle of a step. The count is shared by all behaviours, so
 * each test gets its own game and disposes it. Counter is the probe: it records its updates and
 * runs a callback from inside them.
 */
namespace Quarn.Tests;

public sealed class CountedBehaviourTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_routine_counts_until_it_ends_is_stopped_or_is_cut_off()
    {
        var (first, second) = (Make(), Make());
        // Of the five routines started, the one begun with Run is not counted, which leaves 4. Ten
        // steps outlast the rest of 0.1 seconds, and stopping one more leaves 2.
        first.StartCountedRoutine(Rest(0.1f));
        var stopped = first.StartCountedRoutine(Rest(9f));
        first.StartCountedRoutine(Rest(9f));
        var uncounted = first.Run(Rest(9f));
        second.StartCountedRoutine(Rest(9f));
        Assert.Equal(4, CountedBehaviour.AmountOfRunningRoutines);

        game.Step(10);
        first.StopCountedRoutine(stopped);
        // Stopping a routine that was never counted must neither lower the count nor end it; it is
        // still running further down.
        first.StopCountedRoutine(uncounted);
        Assert.Equal(2, CountedBehaviour.AmountOfRunningRoutines);

        first.StopCountedRoutines();
        Assert.Equal((1, true), (CountedBehaviour.AmountOfRunningRoutines, uncounted.IsRunning));

        second.Node.Active = false;
        Assert.Equal(0, CountedBehaviour.AmountOfRunningRoutines);
    }

    [Fact]
    public void Turning_off_during_an_update_costs_nobody_else_a_step()
    {
        var (leaving, next, last) = (Make(), Make(), Make());
        // Leaving the update list during the loop must not make the loop skip the neighbour that
        // moves up.
        leaving.WhenUpdated = () => leaving.On = false;
        game.Step(2);
        Assert.Equal((1, 2, 2), (leaving.Updates, next.Updates, last.Updates));
    }

    [Fact]
    public void A_component_made_during_an_update_is_started_and_updated_in_the_same_step()
    {
        Counter? newcomer = null;
        // The ??= makes a single newcomer, although the callback would run again in later steps.
        Make().WhenUpdated = () => newcomer ??= Make();
        game.Step();
        Assert.Equal((1, true), (newcomer!.Updates, newcomer.HadStarted));
    }

    [Fact]
    public void A_flight_follows_its_moving_goal_and_is_waited_for()
    {
        var (thing, hand) = (game.World.CreateNode("Thing").Add<ComponentContainer>(), game.World.CreateNode("Hand"));
        var flight = thing.Run(thing.LerpLinearToTransform(0.5f, hand, new(2f, 3f)));
        // The goal moves after the flight began. Landing at (3, 3), the hand's (1, 0) plus the
        // offset (2, 3), shows that the hand is followed.
        hand.X = 1f;
        Assert.Equal((true, 1), (thing.Falling, CountedBehaviour.AmountOfRunningRoutines));

        game.WaitUntil("it has landed", () => !flight.IsRunning);
        Assert.Equal((false, new Vector2(3f, 3f)), (thing.Falling, thing.Node.Position2D));

        // With no duration the thing is not falling afterwards and stays at (3, 3).
        thing.Run(thing.LerpLocalPosition(0f, Vector2.Zero));
        Assert.Equal((false, new Vector2(3f, 3f)), (thing.Falling, thing.Node.Position2D));
    }

    static IEnumerator<Wait> Rest(float seconds)
    {
        yield return Wait.Seconds(seconds);
    }

    Counter Make() => game.World.CreateNode("Counter").Add<Counter>();

    sealed class Counter : CountedBehaviour, IUpdate
    {
        public int Updates { get; private set; }

        public bool HadStarted { get; private set; }

        public Action? WhenUpdated { get; set; }

        /// <summary>
        /// Counting comes before the callback, so the step in which a callback turns its own
        /// component off is still recorded.
        /// </summary>
        public void Update(float dt)
        {
            Updates++;
            HadStarted = HasStarted;
            WhenUpdated?.Invoke();
        }
    }
}
