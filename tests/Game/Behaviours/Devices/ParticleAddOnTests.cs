/*
 * Runs small scenes with particle emitters and randomly timed animations, then checks what a
 * player would see or hear. Tests build a game, advance it with Step, WaitUntil or a robot script,
 * and read the components afterwards. Random intervals are pinned by giving them equal ends, so
 * the timing can be counted in steps. Tests that depend on the first moments use TestGame
 * directly, because PropScene.With has already run a second.
 */
namespace Quarn.Tests;

public sealed class ParticleAddOnTests
{
    [Fact]
    public void The_waterfall_is_full_in_its_first_picture_and_when_it_is_shown_again()
    {
        using var game = TestGame.In("""Fall: { is: Waterfall, at: [0, -4] }""");
        var (water, foam) = (game.Get<ParticleSystem>("Water"), game.Get<ParticleSystem>("Foam"));
        // Read before any step, so the particles must exist as soon as the scene is loaded.
        Assert.True(water.Count > 24 && foam.Count > 12);

        water.Node.Active = false;
        water.Node.Active = true;
        game.Step();
        Assert.True(water.Count > 24 && foam.Count > 12);
    }

    [Fact]
    public void A_drip_falls_and_sounds_after_each_pause()
    {
        using var game = TestGame.In("""
            Cave: { is: "Dripping stalactite", children: { Drip: { RandomlyEmitParticles: { RandomInterval: [2.5, 2.5] } } } }
            """);
        var sound = game.Get<ParticleEmitEvent>("Drip").EmitSound;
        HashSet<AudioParams?> heard = [];
        for (var step = 0; step < 6 * Clock.StepsPerSecond; step++)
        {
            game.Step();
            // The set keeps each sound once however many steps it lasts, and OfType below drops
            // the null. With 2.5 s between drips, a third within 6 s needs the first to come
            // during the first second.
            heard.Add(sound.AudioParams);
        }

        Assert.Equal(3, heard.OfType<AudioParams>().Count());
    }

    [Theory]
    [InlineData("LockX: false", 1.2f, 1.6f)]
    [InlineData("LockX: true", -1f, 1.6f)]
    [InlineData("LockY: true", 1.2f, 0f)]
    public void Particles_are_steered_along_the_axes_that_are_not_locked(string locks, float x, float y)
    {
        // From (10, 0) to the target is (3000, 4000), 5000 long, so the direction is (0.6, 0.8)
        // and Strength 2 makes it (1.2, 1.6). A locked axis keeps its part of the birth velocity
        // (-1, 0).
        using var game = TestGame.In($$"""
            Target: { at: [3010, 4000] }
            Sparks: {
              at: [10, 0], ParticlesMoveToTarget: { TargetTransform: "/Target", Strength: 2, {{locks}} }
              SVGParticleSystemComponent: { FollowsNode: true, Emission: { Burst: 1 }, Birth: { Direction: 180 } }
              AutoKillParticleSystem: {}
            }
            """);
        game.Step(2);

        Assert.Equal(0f, Vector2.Distance(new(x, y), game.Get<ParticleSystem>("Sparks").Particles[0].Velocity), 0.01f);
    }

    [Fact]
    public void The_owl_does_not_begin_to_move_while_the_sky_turns()
    {
        using var game = PropScene.With("""
            Owl: {
              is: Owl, at: [0, 0]
              children: { Body: { PlayAnimationRandomly: { TimeIntervalMin: 1, TimeIntervalMax: 1 } } }
            }
            """);
        var owl = game.Get<MeshAnimator>("Owl/Body");
        Sun.SetIsDay(false);
        game.Step(5);
        // Stopped by hand, so that IsPlaying can turn true only through a new start.
        owl.Stop();

        game.WaitUntil("it moves again", () => owl.IsPlaying);

        Assert.Equal(1f, Sun.DayToNight);
    }

    [Fact]
    public void The_owl_moves_also_in_a_game_that_has_been_running_for_long()
    {
        using var game = new TestGame((platform, _) => platform with { Age = TimeSpan.FromHours(5) }, ("scenes/Test.quarn", """
            Camera: { Camera: {} }
            Owl: { is: Owl, children: { Body: { PlayAnimationRandomly: { TimeIntervalMin: 2, TimeIntervalMax: 2 } } } }
            """));
        Game.Scenes.Load("Test");
        game.Step();
        var owl = game.Get<MeshAnimator>("Owl/Body");

        game.WaitUntil("it moves", () => owl.CurrentFrame > 0, seconds: 2f);
    }

    [Fact]
    public void The_die_shows_each_of_its_six_sides()
    {
        using var game = PropScene.With("Die: { is: Die, at: [0, -5] }");
        SortedSet<int> sides = [];
        for (var i = 0; i < 50; i++)
        {
            game.Robot.Play("tap \"Die\"");
            // With fair rolls, 50 taps miss some side about 6 × (5/6)^50 of the time, or 0.07 %.
            sides.Add(game.Get<MeshAnimator>("Die/Body").CurrentFrame);
        }

        Assert.Equal([0, 1, 2, 3, 4, 5], sides);
    }
}
