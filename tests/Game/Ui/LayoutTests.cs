/*
 * Pins down where views end up: how a child follows its parent's size, how the screen's shape and
 * safe area count, how groups and fitters arrange children, and how drawings and masks keep to a
 * view. Each test writes a small scene as text, changes something where needed, lets the scene
 * step so that the layout runs, and compares sizes and positions. The origin is the middle of the
 * screen, so a centred parent 100 wide reaches from -50 to 50.
 */
namespace Quarn.Tests.Ui;

public sealed class LayoutTests
{
    /// <summary>
    /// The parent grows from 100 to 150. Proportional multiplies by 1.5 (40 becomes 60, x 15);
    /// KeepMargins adds the 50 (40 becomes 90, x stays 10). HorizontalBased takes the height along
    /// by the same factor, 20 to 30, while VerticalBased follows the unchanged height and so keeps
    /// 40. In the last case the width grows by 2.25, and the height with it to 45.
    /// </summary>
    [Theory]
    [InlineData("HorizontalScaleOption: Proportional", 60f, 20f, 15f)]
    [InlineData("HorizontalScaleOption: KeepMargins", 90f, 20f, 10f)]
    [InlineData("HorizontalScaleOption: Proportional, AspectKeeping: HorizontalBased", 60f, 30f, 15f)]
    [InlineData("HorizontalScaleOption: Proportional, AspectKeeping: VerticalBased", 40f, 20f, 10f)]
    [InlineData("HorizontalScaleOption: KeepMargins, AspectKeeping: HorizontalBased, ScaleObjectWithParent: true", 90f, 45f, 10f)]
    public void A_child_follows_its_parent_also_through_no_size_at_all(string options, float width, float height, float x)
    {
        using var scene = new ViewScene($$"""
            Parent: { is: View, width: 100, height: 100, children: {
              Child: { is: View, width: 40, height: 20, anchor: MiddleLeft, x: 10, VornView: { {{options}} } }
            } }
            """);

        // On its way the parent passes through zero. A layout that scaled from the child's last
        // size could not come back from there, so it has to work from the first proportions.
        foreach (var parentWidth in (float[])[150f, 0f, 30f, 150f])
        {
            scene["Parent"].Size = new(parentWidth, 100f);
            scene.Step();
        }

        Assert.Equal(new Vector2(width, height), scene["Child"].ScaledSize.Rounded);
        // The parent, 150 wide around the origin, has its left edge at -75.
        Assert.Equal(-75f + x, scene["Child"].Rect.WorldRect.Min.X, 0.001f);
    }

    /// <summary>
    /// 1620 by 1080 is a ratio of 1.5. From 4:3 (1.333) to 16:9 (1.778) that is 0.167 of 0.444, or
    /// 0.375 of the way, hence 37.5. A ratio of 2 lies beyond the wider shape and is held at its
    /// 100.
    /// </summary>
    [Theory]
    [InlineData(1620f, 37.5f)]
    [InlineData(2160f, 100f)]
    public void Overrides_blend_by_the_shape_of_the_screen(float screenWidth, float expected)
    {
        using var scene = new ViewScene("""
            Logo: { is: View, VornView: { AspectOverrides: [[Wide16x9, [100, 1], [100, 0]], [Tablet4x3, [0, 1], [0, 0]]] } }
            """);
        Game.Screen.WindowSize = new(screenWidth, 1080f);
        Game.Scenes.Load("Test");
        scene.Step();

        Assert.Equal(expected, scene["Logo"].Size.X, 0.001f);
        Assert.Equal(expected, scene["Logo"].Node.X, 0.001f);
    }

    [Fact]
    public void A_root_keeps_to_the_safe_area_on_the_axes_that_ask_for_it()
    {
        using var scene = new ViewScene("""
            Bar: { is: View, anchor: UpperRight, height: 50
                   VornView: { HorizontalScaleOption: FitScreen, UseSafeAreaInsetsX: true } }
            """);
        Game.Screen.SafeAreaInsets = (new(20f, 30f), new(60f, 40f));
        scene.Step();

        var (min, max) = scene["Bar"].Rect.WorldRect;
        // The screen is 1920 by 1080. Horizontally the bar gives way to the insets, from -960 + 20
        // to 960 - 60; its top stays at 540 despite the inset of 40, because only X asks for the
        // safe area.
        Assert.Equal((new Vector2(-940f, 490f), new Vector2(900f, 540f)), (min.Rounded, max.Rounded));
    }

    /// <summary>
    /// A child's position is that of its aligned point: its left edge for a left alignment, its
    /// right edge for a right one. First row: -50 + 10 gives -40, then 10 wide and 4 spacing give
    /// -26. Flexible shares what is left: 100 - 10 padding - 60 of children is 30, so each of two
    /// gaps is 15. The centred column is 64 high and starts at the bottom: -32 + 5 is -27. The
    /// hidden child takes neither room nor spacing.
    /// </summary>
    [Theory]
    [InlineData("Horizontal", "ChildAlignment: LowerLeft, PaddingLeft: 10, PaddingBottom: 5, Spacing: 4", -40f, -45f, -26f, -45f)]
    [InlineData("Horizontal", "ChildAlignment: MiddleRight, PaddingRight: 3, Spacing: 4", 47f, 0f, 33f, 0f)]
    [InlineData("Horizontal", "ChildAlignment: MiddleLeft, Gaps: Flexible, PaddingLeft: 5, PaddingRight: 5", -45f, 0f, -20f, 0f)]
    [InlineData("Vertical", "ChildAlignment: MiddleCenter, Spacing: 2", 0f, -27f, 0f, -5f)]
    [InlineData("Vertical", "ChildAlignment: UpperLeft, PaddingTop: 1, Spacing: 2", -50f, 49f, -50f, 37f)]
    public void A_group_lines_up_its_children(
        string kind, string fields, float firstX, float firstY, float secondX, float secondY)
    {
        using var scene = new ViewScene($$"""
            Line: { is: View, width: 100, height: 100, Vorn{{kind}}LayoutGroup: { {{fields}} }, children: {
              First: { is: View, width: 10, height: 10 }
              Hidden: { is: View, active: false }
              Second: { is: View, width: 30, height: 30 }
              Third: { is: View, width: 20, height: 20 }
            } }
            """);

        Assert.Equal(new Vector2(firstX, firstY), scene["First"].Node.Position2D.Rounded);
        Assert.Equal(new Vector2(secondX, secondY), scene["Second"].Node.Position2D.Rounded);
    }

    [Fact]
    public void Fitters_inside_each_other_settle_in_one_step_at_any_scale()
    {
        using var scene = new ViewScene("""
            Outer: { is: Column, padding: 2, scale: 0.5, VornVerticalLayoutGroup: { PaddingLeft: 2, PaddingRight: 2 }, children: {
              Inner: { is: Row, gap: 10, children: { A: { is: View, width: 30, height: 50 }, B: { is: View, width: 40 } } }
            } }
            """);

        // The row is 30 + 10 + 40 = 80 wide and 50 high, which the outer scale of 0.5 halves in
        // the world. The column's own size is unscaled and adds 2 on each side: 84 by 54.
        Assert.Equal(new Vector2(40f, 25f), scene["Inner"].Rect.GetWorldSize().Rounded);
        Assert.Equal(new Vector2(84f, 54f), scene["Outer"].Size.Rounded);
    }

    [Fact]
    public void A_view_follows_its_node_into_a_parent_and_a_group_that_comes_or_goes()
    {
        using var scene = new ViewScene("""
            Line: { is: View, width: 100, height: 100, children: { Plain: {}, Old: { is: View, width: 10, x: 7 } } }
            New: { is: View, width: 10 }
            """);
        var (line, newcomer) = (scene["Line"], scene["New"]);

        // Plain has no view, so the newcomer must find the nearest view above it, Line, and join
        // its group.
        newcomer.Node.SetParent(scene.Game.Find("Plain"));
        var group = line.Node.Add<VornHorizontalLayoutGroup>();
        scene.Step();
        Assert.Equal(line.Node, newcomer.Node.Parent);
        // Old, 10 wide, comes first from -50, so the newcomer starts at -40. Once the newcomer is
        // moved to the front, the two change places.
        Assert.Equal(-40f, newcomer.Node.X);

        newcomer.Node.SiblingIndex = 0;
        scene.Step();
        Assert.Equal(-40f, scene["Old"].Node.X);

        group.On = false;
        scene.Step();
        // Without the group the view returns to its own x of 7 from the left edge: -50 + 7.
        Assert.Equal(-43f, scene["Old"].Node.X);
    }

    [Theory]
    [InlineData("ScaleRendererToCBArea: true", "Logo")]
    [InlineData("ScaleRendererToView: Back", "Back")]
    public void A_drawing_is_scaled_once_to_fill_its_view(string option, string scaled)
    {
        using var scene = new ViewScene($$"""
            Logo: {
              is: View, width: 6, height: 2, VornView: { {{option}} }, SVGMeshComponent: { Drawing: "Test/square" }
              children: { Back: { SVGMeshComponent: { Drawing: "Test/square" } } }
            }
            """);
        // Several steps, because a scale applied again in each step would go on growing.
        scene.Step(3);

        Assert.Equal(new Vector2(6f, 2f), scene.Get<Renderer>(scaled).Bounds.Size.XY.Rounded);
        Assert.Equal(new Vector2(6f, 2f), scene["Logo"].Rect.GetWorldSize().Rounded);
    }

    [Fact]
    public void Masks_inside_each_other_both_cut_and_let_go_of_what_leaves()
    {
        using var scene = new ViewScene("""
            Outer: { is: Strip, children: { Content: { children: {
              Inner: { is: List, children: { Content: { children: { Cell: { is: Cell } } } } }
            } } } }
            """);
        var face = scene.Get<Renderer>("Cell/Face");
        var (outer, inner) = (scene.Get<ViewMask>("Outer").Stencil, scene.Get<ViewMask>("Inner").Stencil);

        // Each mask writes stencil bits of its own. The cell's face must match the bits of both at
        // once, so it shows only where the two overlap.
        Assert.Equal(0, outer.WriteMask & inner.WriteMask);
        Assert.Equal(outer.Reference | inner.Reference, face.Stencil.Reference);
        Assert.Equal(outer.WriteMask | inner.WriteMask, face.Stencil.ReadMask);

        scene["Cell"].SetParentView(null);
        scene.Step();
        Assert.Equal(StencilUse.None, face.Stencil.Use);
    }
}
