/*
 * Drives a mover that shifts two children, the second after a delay, and checks its events, its
 * touch lock and its saved state. xunit makes a new instance for each test, so each one gets its
 * own scene from the field and Dispose ends it. MoveTime and the delay are both 0.5 s, which is 30
 * steps.
 */
namespace Quarn.Tests;

public sealed class ObjectMoverTests : IDisposable
{
    readonly TestGame game = PropScene.With("""
        Gate: {
          is: Prop, drawing: "Kit/window-cottage"
          EffectObject: {
            StatelessTappable: { Enabled: true }
            Mover: {
              Enabled: true, MoveTime: 0.5, TouchParsersToLock: "."
              ObjectsToMove: [
                { ObjectTransform: Early, MoveToLocalPosition: [2, 0] }
                { ObjectTransform: Late, MoveToLocalPosition: [0, 2], MoveForthDelay: 0.5 }
              ]
            }
          }
          ObjectMoverParticleExtension: { ParticlesMove: { Particle: Dust, Delay: 0.1 } }
          children: { Early: {}, Late: {} }
        }
        """);

    /// <summary>
    /// Looked up on each use, so after a reload it gives the mover of the new scene.
    /// </summary>
    ObjectMover Mover => game.Get<EffectObject>("Gate").Mover;

    public void Dispose() => game.Dispose();

    [Fact]
    public void Each_part_waits_its_turn_and_the_lock_holds_until_the_last_is_there()
    {
        var (starts, finishes) = (0, 0);
        Mover.OnMoveStart += () => starts++;
        Mover.OnMoveFinished += () => finishes++;

        Mover.Move();
        // At step 25 a linear move would be at 1.67, so passing 1.9 relies on easing, while Late
        // is still waiting out its 30 steps.
        game.Step(25);
        Assert.Equal((true, 0f), (game.Find("Early").X > 1.9f, game.Find("Late").Y));
        Assert.Single(game.Find("Gate").Children, child => child.Template?.Name == "Dust");
        game.Step(25);
        Assert.True(Mover.AreTouchParsersLocked);
        game.WaitUntil("it rests", () => !Mover.IsMoving);

        // Each part raises a start, but the whole move raises a single finish.
        Assert.Equal((2, 1, false, 2f), (starts, finishes, Mover.AreTouchParsersLocked, game.Find("Late").Y));
    }

    [Fact]
    public void It_turns_back_halfway_and_can_stay_locked()
    {
        Mover.OnMoveFinished += () => Assert.Fail("That move never ended.");
        Mover.Move();
        game.Step(5);
        var halfway = game.Find("Early").X;

        Mover.MoveBack(keepLocked: true);
        game.Step();
        // One step after turning back, the part is still near where it was caught, so it neither
        // jumps to an end nor continues forward.
        Assert.InRange(game.Find("Early").X, halfway * 0.9f, halfway);
        game.WaitUntil("it rests", () => !Mover.IsMoving);

        Assert.Equal((0f, true), (game.Find("Early").X, Mover.AreTouchParsersLocked));
    }

    [Fact]
    public void What_single_taps_moved_is_loaded_in_its_place()
    {
        game.Get<EffectObject>("Gate").StatelessTappable.OnTap();
        game.WaitUntil("it rests", () => !Mover.IsMoving);

        game.Session.Restart();
        Game.Scenes.Load("Test");
        // A single step is far too short for the 30-step move, so the part must be placed there by
        // loading.
        game.Step();

        Assert.Equal((true, 2f), (Mover.HasMoved, game.Find("Early").X));
    }
}
