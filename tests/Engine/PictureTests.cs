namespace Quarn.Tests.Engine;

public class PictureTests
{
    const string Camera = "Camera: { at: [0, 0, -10], Camera: { Far: 100, LayerMask: [0] } }\n";

    [Fact]
    public void Conversions_follow_pan_zoom_and_mirroring_at_once()
    {
        using var game = TestGame.In(Camera);
        var camera = Game.MainCamera!;
        camera.Node.Position2D = new(10f, 1f);
        camera.Size = 3f;

        Near(new(10f, 4f), camera.ScreenToWorld(new(960f, 1080f)));
        Near(new(1140f, 540f), camera.WorldToScreen(new(11f, 1f)));
        Near(new(10f - 16f / 3f, -2f), camera.WorldRect.Min);
        Assert.Equal(-5f, camera.ViewToWorld(default, depth: 5f).Z);

        camera.Projection = Matrix3x2.CreateScale(-1f, 1f);
        Near(new(11f, 1f), camera.ScreenToWorld(new(780f, 540f)));

        static void Near(Vector2 expected, Vector2 actual) => Assert.InRange(Vector2.Distance(expected, actual), 0f, 0.001f);
    }

    [Fact]
    public void No_camera_sees_what_lies_on_a_canvas_of_another()
    {
        using var game = TestGame.In(Camera + "Lower: { Canvas: {} }, Upper: { Canvas: { Order: 1 } }");
        var areas = Array.ConvertAll(["Camera", "Lower", "Upper"], name => game.Get<Camera>(name).WorldRect);

        Assert.False(areas[0].Overlaps(areas[1]) || areas[0].Overlaps(areas[2]) || areas[1].Overlaps(areas[2]));
    }

    [Theory]
    [InlineData("at: [11, 0]", true)] // Its edge still reaches in.
    [InlineData("at: [11.3, 0]", false)]
    [InlineData("at: [11.3, 0], scale: -2", true)]
    [InlineData("at: [0, 0, -11]", false)]
    [InlineData("at: [0, 0, 91]", false)]
    [InlineData("layer: 3", false)]
    [InlineData("active: false", false)]
    public void Only_what_a_camera_sees_is_drawn(string placing, bool isDrawn)
    {
        using var game = TestGame.In(Camera + $$"""Thing: { {{placing}}, SvgMeshInterface: { Drawing: "Test/square" } }""");

        Assert.Equal(isDrawn ? 2 : 0, Compose(game).Triangles);
    }

    [Fact]
    public void Masks_go_first_then_each_layer_with_its_see_through_things_from_back_to_front()
    {
        using var game = TestGame.In(Camera + """
            Top: { at: [6, 0, 9], SvgMeshInterface: { Drawing: "Test/square", SortingOrder: 1 } }
            Near: { at: [3, 0, 1], SpriteRenderer: { Size: [1, 1] } }
            Twin: { at: [4, 0, 1], SpriteRenderer: { Size: [1, 1] } }
            Nearest: { at: [5, 0, 0], SvgMeshInterface: { Drawing: "Test/square", Color: "#FFFFFF80" } }
            Far: { at: [2, 0, 5], SpriteRenderer: { Size: [1, 1] } }
            Solid: { at: [1, 0, 2], SvgMeshInterface: { Drawing: "Test/square" } }
            Mask: { at: [0, 0, 3], SvgMeshInterface: { Drawing: "Test/square", Stencil: { Use: Writes } } }
            """);
        var picture = Compose(game);
        var batches = picture.BatchesOf(picture.Passes[0]).ToArray();

        Assert.Equal([0f, 1f, 2f, 3f, 4f, 5f, 6f], batches.Select(batch => picture.InstancesOf(batch)[0].Place.X));
        Assert.Same(batches[^1].Mesh, Assert.Single(batches, batch => batch.ClearsDepth).Mesh);
    }

    [Fact]
    public void Layers_orders_and_depths_sort_rightly_on_both_sides_of_zero()
    {
        int[] ranks = [1, -300, 0, 70000, -1];
        float[] depths = [0f, 0.001f, -5f, 80f, -0.001f, 3f];
        var things = (from layer in ranks from order in ranks from z in depths select (layer, order, z)).Index().ToList();
        using var game = TestGame.In(Camera + string.Join('\n', things.Select(thing => $$"""
            Thing{{thing.Index}}: { at: [{{thing.Index / 100f}}, 0, {{thing.Item.z}}]
              SpriteRenderer: { Size: [1, 1], SortingLayer: {{thing.Item.layer}}, SortingOrder: {{thing.Item.order}} } }
            """)));
        var picture = Compose(game);

        var drawn = picture.BatchesOf(picture.Passes[0]).ToArray().SelectMany(batch => picture.InstancesOf(batch).ToArray());
        Assert.Equal(
            things.OrderBy(thing => (thing.Item.layer, thing.Item.order, -thing.Item.z)).Select(thing => thing.Index),
            drawn.Select(instance => (int)MathF.Round(instance.Place.X * 100f)));
    }

    [Fact]
    public void A_crowd_takes_few_draw_calls_and_makes_no_garbage_by_night()
    {
        var crowd = Enumerable.Range(0, 60).Select(i => $$"""
            Thing{{i}}: { at: [0, 0, {{i}}]
              MeshAnimator: { Animation: "Test/{{(i % 2 == 0 ? "count" : "panel")}}", AutoPlay: true, Loop: -1 } }
            """);
        using var game = TestGame.In(Camera + "Light: { SceneLighting: {}, LightSource: {} }\n" + string.Join('\n', crowd));
        Sun.SetIsDay(false);
        var picture = new Picture();
        Play();

        var before = GC.GetAllocatedBytesForCurrentThread();
        Play();

        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
        Assert.Equal(2, picture.Draws);

        void Play()
        {
            for (var step = 0; step < 120; step++)
            {
                game.World.Step();
                picture.Compose(game.World);
            }
        }
    }

    [Fact]
    public void The_box_around_a_tree_is_known_while_it_sleeps()
    {
        using var game = TestGame.In("""
            Thing: { active: false, at: [10, 0], scale: -2, SvgMeshInterface: { Drawing: "Test/square" }, children: {
              Hidden: { active: false, at: [3, 0], SvgMeshInterface: { Drawing: "Test/square" } } } }
            """);
        var thing = game.Find("Thing");

        Assert.Equal(9f, thing.DrawnBounds()!.Value.Min.X, 0.01f);
        Assert.Equal(3f, thing.DrawnBounds(includeInactive: true)!.Value.Min.X, 0.01f);
    }

    [Theory]
    [InlineData(new[] { 0.0162, 0.0171, 0.0163 }, new[] { 1, 1, 1 }, 0f)]
    [InlineData(new[] { 0.007, 0.007, 0.007, 0.007, 0.007 }, new[] { 0, 0, 1, 0, 1 }, 0f)]
    [InlineData(new[] { 1.001, 0.0167 }, new[] { 6, 1 }, 0.9f)]
    public void Pictures_come_at_any_rate_and_steps_at_sixty_a_second(double[] seconds, int[] steps, float dropped)
    {
        var (pacer, clock) = (new StepPacer(), new Clock(default));

        Assert.Equal(steps, seconds.Select(time => pacer.StepsDue(time, clock)).ToArray());
        Assert.Equal(dropped, clock.Real, 0.001f);
    }

    static Picture Compose(TestGame game)
    {
        var picture = new Picture();
        picture.Compose(game.World);
        return picture;
    }
}
