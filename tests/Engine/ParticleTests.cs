/*
 * Checks how a particle system emits, pauses, stops, draws and gives its mesh back, by running
 * small scenes step by step. Most of the tests share the Fountain scene, whose mist is a second
 * system in a child node, so whether the whole effect is alive and how many particles the fountain
 * itself has can be told apart. A test fetches the component from a fresh game, moves time on with
 * Step, Simulate or WaitUntil, and then reads counts, vertices or bounds.
 */
namespace Quarn.Tests.Engine;

public sealed class ParticleTests
{
    const string Fountain = """
        Camera: { at: [0, 0, -10], Camera: {} }
        Fountain: {
          ParticleSystem: { Emission: { PerSecond: 30, Duration: 1, Loops: true }, Birth: { Direction: 0, Life: [0.5, 0.5] } }
          children: {
            Mist: { SVGParticleSystemComponent: { Svg: "Playset/speck-puff", Emission: { PerSecond: 5, Loops: true } } }
          }
        }
        """;

    [Fact]
    public void A_stopped_system_runs_out_and_a_paused_one_waits()
    {
        using var game = TestGame.In(Fountain);
        var fountain = game.Get<ParticleSystem>("Fountain");
        // At 30 a second and half a second of life, about 15 particles are in the air once births
        // and deaths balance.
        fountain.Simulate(3f);
        Assert.InRange(fountain.Count, 14, 16);

        fountain.Pause();
        // A copy is needed, as comparing the live particles with themselves later would prove
        // nothing.
        var before = fountain.Particles.ToArray();
        game.Step(10);
        Assert.Equal(before, fountain.Particles.ToArray());

        fountain.Play();
        Assert.True(fountain.IsPlaying);
        fountain.Stop();
        Assert.Equal((false, true), (fountain.IsPlaying, fountain.IsAlive()));
        // The last particle born lives 0.5 seconds, so 0.6 is enough. The effect still counts as
        // alive afterwards because of the mist in the child.
        game.WaitUntil("its own are gone", () => fountain.Count == 0, seconds: 0.6f);
        Assert.True(fountain.IsAlive());
        game.WaitUntil("the mist is gone too", () => !fountain.IsAlive(), seconds: 0.6f);
        Assert.Null(fountain.Mesh);
    }

    /// <summary>
    /// A looping burst with a duration of 0.4 fires at 0, 0.4 and 0.8 seconds and gives 9. Three
    /// units at 2.5 each make 7.5, of which 7 whole particles come out. The burst of 500 ends at a
    /// limit of 100. A life of 9 seconds keeps deaths out of the count.
    /// </summary>
    [Theory]
    [InlineData("{ Burst: 3 }", 3)]
    [InlineData("{ Burst: 3, Delay: 1.5 }", 0)]
    [InlineData("{ Burst: 3, Duration: 0.4, Loops: true }", 9)]
    [InlineData("{ PerSecond: 10, Duration: 0.55 }", 5)]
    [InlineData("{ PerUnit: 2.5, Duration: 5 }", 7)]
    [InlineData("{ Burst: 3, On: false }", 0)]
    [InlineData("{ Burst: 500 }", 100)]
    public void Emission_gives_so_many_in_a_second_and_three_units(string emission, int expected)
    {
        using var game = TestGame.In(
            $$"""Source: { at: [50, 0], ParticleSystem: { Emission: {{emission}}, Birth: { Life: [9, 9] } } }""");

        // The node starts at 50, so a system that measured its way from the origin would give far
        // more than 7.
        game.Find("Source").X += 3f;
        game.Step(Clock.StepsPerSecond - 1);

        Assert.Equal(expected, game.Get<ParticleSystem>("Source").Count);
    }

    /// <summary>
    /// The mirrored node sends the particle one unit to the left in a second. The node's later move
    /// by 2 is added only if particles follow it: -1 + 2 = 1.
    /// </summary>
    [Theory]
    [InlineData(false, -1f)]
    [InlineData(true, 1f)]
    public void Particles_are_drawn_where_they_flew_from_a_mirrored_node_that_moved_on(bool followsNode, float expectedX)
    {
        using var game = TestGame.In(Fountain);
        var fountain = game.Get<ParticleSystem>("Fountain");
        fountain.FollowsNode = followsNode;
        fountain.Birth.Life = new(9f);
        fountain.Node.LocalScale = new(-3f, 1f, 1f);
        fountain.Stop();
        // Emitting by hand works on a stopped system, and makes this the one particle that the
        // mesh and the bounds are checked for.
        fountain.Emit(1);

        fountain.Node.X += 2f;
        game.Step(Clock.StepsPerSecond);

        // Vertices are in the node's own space. The corner half a unit from the centre shows that
        // the node's scale of -3 does not enlarge the particle.
        var corner = fountain.Node.PointToWorld(fountain.Mesh!.Vertices[0].XY);
        Assert.Equal(new Vector2(expectedX - 0.5f, -0.5f), corner.Rounded);
        Assert.Equal(new Vector2(expectedX, 0f), fountain.Bounds.Center.XY.Rounded);
        Assert.True(fountain.Bounds.Rect.Contains(corner));
    }

    [Fact]
    public void A_running_effect_makes_no_garbage()
    {
        using var game = TestGame.In(Fountain);
        // Two seconds of running come first, so that what is allocated while the effect fills up
        // is not counted.
        game.Step(2 * Clock.StepsPerSecond);

        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < Clock.StepsPerSecond; i++) game.World.Step();

        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    [Fact]
    public void An_effect_takes_over_the_mesh_of_one_that_is_over()
    {
        using var game = TestGame.In(Fountain);
        var fountain = game.Get<ParticleSystem>("Fountain");
        game.Step(10);
        var first = fountain.Mesh;

        var second = game.World.Instantiate(fountain.Node).Need<ParticleSystem>();
        game.Step(10);
        Assert.NotSame(first, second.Mesh);

        // While the first effect lived, the second had to get a mesh of its own. Only after this
        // is the first one's mesh free for the third.
        fountain.Node.Destroy();
        game.Step(1);
        var third = game.World.Instantiate(second.Node).Need<ParticleSystem>();
        game.Step(10);
        Assert.Same(first, third.Mesh);
    }

    [Fact]
    public void Every_shipped_one_shot_shows_something_and_then_removes_itself()
    {
        using var game = TestGame.In("Camera: { at: [0, 0, -10], Camera: {} }");
        var oneShots = Game.Content.Templates.Where(template => template.Root.Get<AutoKillParticleSystem>() is not null).ToList();
        // Without this, an empty list would let the loop below pass unnoticed.
        Assert.NotEmpty(oneShots);

        foreach (var template in oneShots)
        {
            var effect = game.World.Instantiate(template.Root);
            // Missing bounds compare as false, so the wait goes on until something is drawn. An
            // effect that vanished without showing would fail here.
            game.WaitUntil($"{template.Name} shows", () => effect.DrawnBounds(includeParticles: true)?.Size.X > 0.1f);
            game.WaitUntil($"{template.Name} is gone", () => !effect.Exists());
        }
    }
}
