/*
 * Checks how drawings become meshes on screen: names and errors, colours, cached frames, stretched
 * panels, and the effects that flip, tint, scroll or fade them. Most tests build a small scene
 * from text, let the game step, and read the component or its renderer. Meshes are shared through
 * the drawing, so several tests change what one node shows and then look at the shared mesh for
 * traces. Expected values in the timed tests rest on 60 steps a second.
 */
namespace Quarn.Tests;

public class DrawingTests
{
    [Theory]
    [InlineData("SvgMeshInterface: { Drawing: \"Test/sqare\" }", "\"Test/sqare\" is not among the drawings")]
    [InlineData("SvgMeshInterface: { Drawing: \"Nowhere/square\" }", "is not among the drawings")]
    [InlineData("SvgMeshInterface: { Drawing: \"Test/count\" }", "has frames")]
    [InlineData("MeshAnimator: { Animation: \"Test/cont\" }", "\"Test/cont\" is neither")]
    public void An_unknown_name_is_a_mistake_in_content(string component, string message)
    {
        // The mistake is reported while the scene is built, so no step is needed. Taking the
        // errors and asking for a single one also catches a mistake that is reported twice.
        using var game = TestGame.In($"Thing: {{ {component} }}");

        Assert.Contains(message, Assert.Single(game.TakeErrors()));
    }

    [Theory]
    [InlineData("face", new[] { Blend.Opaque, Blend.SeeThrough })]
    [InlineData("house", new[] { Blend.Opaque, Blend.SeeThrough })] // Night-only shapes must be able to fade.
    [InlineData("panel", new[] { Blend.Opaque })]
    public void Shapes_of_all_user_types_share_their_submeshes(string name, Blend[] expected)
    {
        using var game = TestGame.In("");

        // Compares the order too: the opaque submesh comes before the see-through one, and two
        // user types with the same blend must not add a third.
        Assert.Equal(expected, Drawing.Named($"Test/{name}").GetMesh().Submeshes.Select(submesh => submesh.Material.Blend));
    }

    [Fact]
    public void Colours_outlast_a_change_of_drawing_and_a_set_alpha_does_not()
    {
        using var game = TestGame.In("""Thing: { SvgMeshInterface: {} }""");
        var shown = game.Get<SvgMeshInterface>("Thing");
        var (tint, hair) = (new Color(1f, 0f, 0f, 0.8f), new Color(0f, 1f, 0f));
        shown.SetColor(tint);
        shown.SetAlternateColor(hair, UserType.Hair);
        // Overrides the tint's alpha of 0.8 for the present drawing only, so the comparison below
        // expects 0.8 again and not 0.1.
        shown.SetAlpha(0.1f);

        Assert.True(shown.SetMesh(Drawing.Named("Test/face")));
        // False says that this drawing was already shown and nothing changed.
        Assert.False(shown.SetMesh(Drawing.Named("Test/face")));
        Assert.Equal((tint, hair), (shown.Color, shown.GetAlternateColor(UserType.Hair)));
    }

    [Fact]
    public void Frames_are_built_one_by_one_and_only_shown_ones_outlast_the_scene()
    {
        using var game = TestGame.In("""Thing: { MeshAnimator: { Animation: "Test/count" } }""");
        var shelf = SVGMeshResource.Instance;
        // Each request builds one frame, and false means that none is waiting. The count therefore
        // goes from 1 to 5, the number of frames in the animation.
        Assert.True(shelf.ProcessRequest());
        Assert.Equal(1, shelf.CacheCount);
        while (shelf.ProcessRequest()) { }
        Assert.Equal(5, shelf.CacheCount);

        var mesh = game.Get<Renderer>("Thing").Mesh;
        // Keeps the node, and with it frame 0, in use through the load. The other four frames have
        // no user left and must go from the cache.
        game.Find("Thing").SurviveSceneChanges();
        Game.Scenes.Load(SceneLoader.EmptyTitle);
        game.Step();

        Assert.Equal(1, shelf.CacheCount);
        // The same object, not an equal one: a rebuilt mesh would leave the surviving renderer
        // with a copy of its own.
        Assert.Same(mesh, Drawing.Named("Test/count.0").GetMesh());
    }

    /// <summary>
    /// The panel grows from -1..1 to -1..3. With inner edges at -0.5 and 0.5 the middle becomes
    /// -0.5..2.5, so 0.25, three quarters along, lands at -0.5 + 0.75 * 3 = 1.75, while 0.8 stays
    /// 0.2 from the right edge at 2.8. With both inner edges at 0 the middle has no width to divide
    /// by: 0 stays with the left border and 0.1 goes with the right one to 2.1.
    /// </summary>
    [Theory]
    [InlineData(-0.5f, 0.5f, -0.8f, -0.8f)] // The left border stays,
    [InlineData(-0.5f, 0.5f, 0.8f, 2.8f)] // the right one goes with its edge,
    [InlineData(-0.5f, 0.5f, 0.25f, 1.75f)] // and the middle stretches.
    [InlineData(0f, 0f, 0f, 0f)]
    [InlineData(0f, 0f, 0.1f, 2.1f)]
    public void A_panel_of_twice_the_width_keeps_its_borders(float innerLeft, float innerRight, float x, float expected)
    {
        var slices = new NineSlice(new(-Vector2.One, Vector2.One), new(new(innerLeft, -0.5f), new(innerRight, 0.5f)));

        Assert.Equal(expected, slices.Resize(new(x, 0f), new(-Vector2.One, new(3f, 1f))).X, 0.0001f);
    }

    [Fact]
    public void A_panel_follows_its_rectangle_and_leaves_the_shared_drawing_alone()
    {
        using var game = TestGame.In("""
            Panel: { is: View, width: 4, height: 2, children: { Face: {
              is: "Stretched face", drawing: "Test/panel", inner: 0.2, VertexTint: { ApplyOnStart: true }
            } } }
            """);
        game.Step();
        var shown = game.Get<Renderer>("Panel/Face");
        Assert.Equal(4f, shown.Bounds.Size.X, 0.01f);
        // The tint leaves one colour here, where the shared drawing checked at the end has two.
        Assert.Single(shown.Mesh!.Colors!.Distinct());

        game.Get<VornView>("Panel").Size = new(3f, 5f);
        game.Step();

        Assert.Equal(5f, shown.Bounds.Size.Y, 0.01f);
        var shared = Drawing.Named("Test/panel").GetMesh();
        // Doubling the largest x gives 1, so the shared mesh still ends at 0.5 after its panel was
        // 4 and then 3 wide.
        Assert.Equal((1f, 2), (shared.Vertices.Max(vertex => MathF.Round(vertex.X * 2f, 2)), shared.Colors!.Distinct().Count()));
    }

    [Fact]
    public void A_flip_book_opens_at_its_second_page_and_goes_round()
    {
        using var game = TestGame.In("""
            Book: { SvgMeshInterface: {}, SpriteAnimation: { Frames: ["Test/square", "Test/panel"], FrameDuration: 1 } }
            """);
        var book = game.Get<SvgMeshInterface>("Book");
        Assert.Equal("panel", book.Drawing!.Info.Name);

        // With two frames, the first flip already has to wrap from the last to the first.
        game.Step(30);
        Assert.Equal("square", book.Drawing.Info.Name);
    }

    [Fact]
    public void Bulbs_that_were_off_for_a_while_do_not_flicker_when_they_are_on_again()
    {
        using var game = TestGame.In("""
            Ring: { SvgMeshInterface: {}, SpriteAnimation: { Frames: ["Test/square", "Test/panel"], FrameDuration: 0.3 } }
            """);
        var ring = game.Find("Ring");
        ring.Active = false;
        // A minute off is worth 200 frames of 0.3 seconds. If they were made up for one by one,
        // the picture would change at nearly every step once the ring is on.
        game.Step(60 * Clock.StepsPerSecond);
        ring.Active = true;

        // The empty name makes the first step count as a change, so 3 to 5 changes are 2 to 4 real
        // flips, around the 3.3 that fit in a second.
        var (changes, shown) = (0, "");
        for (var step = 0; step < Clock.StepsPerSecond; step++)
        {
            game.Step();
            var name = ring.Need<SvgMeshInterface>().Drawing!.Info.Name;
            if (name != shown) changes++;
            shown = name;
        }
        Assert.InRange(changes, 3, 5);
    }

    [Fact]
    public void A_silhouette_leaves_the_shared_drawing_alone()
    {
        using var game = TestGame.In("""
            Shadow: { SvgMeshInterface: { Drawing: "Test/face" }, VertexTint: { Tint: "#102030", ApplyOnStart: true } }
            """);
        var (shadow, tint) = (game.Get<SvgMeshInterface>("Shadow"), new Color32(16, 32, 48));

        Assert.Equal([tint], shadow.Mesh!.Colors!.Distinct());
        Assert.DoesNotContain(tint, shadow.Drawing!.GetMesh().Colors!);
    }

    [Fact]
    public void A_river_scrolls_and_wraps_round()
    {
        using var game = TestGame.In("River: { SpriteRenderer: {}, UVMover: { Angle: 90, Speed: 1 } }");
        game.Step(90);

        var offset = game.Get<SpriteRenderer>("River").TextureOffset;
        // Ninety steps at speed 1 are 1.5 units. The whole unit is dropped and the sign kept,
        // which leaves -0.5.
        Assert.InRange(Vector2.Distance(new(-0.5f, 0f), offset), 0f, 0.001f);
    }

    [Fact]
    public void A_glow_fades_with_the_switch_of_its_prop()
    {
        using var game = TestGame.In("""
            Lamp: { EffectObject: { Tappable: { Enabled: true } }, CollisionArea: {}, MeshFader: { Svgs: ".", FadeSpeed: 2 }
              SvgMeshInterface: { Drawing: "Test/square" } }
            """);
        var (toggle, glow) = (game.Get<EffectObject>("Lamp").Tappable, game.Get<Renderer>("Lamp"));
        Assert.Equal(0f, glow.Color.A);

        toggle.SwitchState();
        // 15 steps are a quarter of a second, and at a speed of 2 that gives 0.5.
        game.Step(15);
        Assert.Equal(0.5f, glow.Color.A, 0.01f);

        // Long enough to pass 1, where the alpha must stop: only from exactly 1 do 6 steps back,
        // worth 0.2, give 0.8.
        game.Step(30);
        toggle.SwitchState();
        game.Step(6);
        Assert.Equal(0.8f, glow.Color.A, 0.01f);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    public void A_set_gives_all_its_drawings_and_repeats_itself_only_when_it_must(int count)
    {
        using var game = TestGame.In("");
        var set = new MeshSet { MeshReferences = SVGMeshResource.Instance.FramesOf("Test/count")[..count] };

        var picks = Enumerable.Range(0, 50).Select(_ => set.GetRandom()).ToArray();

        Assert.Equal(count, picks.Distinct().Count());
        // Neighbouring picks may be equal only if the set holds a single drawing, and then they
        // must be.
        Assert.Equal(count == 1, picks.Zip(picks.Skip(1)).Any(pair => pair.First == pair.Second));
    }
}
