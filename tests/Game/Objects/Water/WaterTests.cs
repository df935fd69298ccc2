/*
 * Tests what a pool does to things and people: where they come to rest, which effects they set
 * off, how they are cut at the water line, and what a restart keeps. The tests build a Household
 * from text and bring things in either with Drop, which lets them fall from an exact point, or
 * with a script that drags them. Effects are found by name in the active scene, so counting nodes
 * tells whether a splash happened or has ended. Bobbing moves floating things at each step, so
 * places are compared by a saved rest place or within a tolerance.
 */
using static Quarn.Tests.Household;

namespace Quarn.Tests.Objects;

public sealed class WaterTests
{
    /// <summary>
    /// Top is the height of the water line, and Bottom equals the front of Pool. Depth is how far a
    /// hard thing goes down from where it enters the water.
    /// </summary>
    const float Top = -3.15f, Bottom = -5.55f, Depth = 0.9f;

    const string Pool = """
        Pool: { is: Pool, left: 4, right: 18, front: -5.55 }
        Ball: { is: "Beach ball", at: [1, -5] }
        Car: { is: "Red car", at: [2.5, -5] }

        """;

    static readonly string[] Effects =
        ["Rings", "Drag rings", "Drag spray", "Water drops", "Splash crown", "Water line", "Sinking bubbles"];

    /// <summary>
    /// The thing rests Depth below the lower of Top and the point of release, but not below Bottom.
    /// From 2 that is -3.15 - 0.9 = -4.05, from -4 it is -4.9, and from -5.3 the sum of -6.2 is too
    /// deep, so it rests at -5.55.
    /// </summary>
    [Theory]
    [InlineData(2f, Top - Depth)]
    [InlineData(-4f, -4f - Depth)]
    [InlineData(-5.3f, Bottom)]
    public void A_hard_thing_sinks_by_the_depth_and_is_saved_where_it_will_rest(float letGoAt, float restsAt)
    {
        using var home = new Household("", Pool);
        var car = Drop(home, "Car", new(10f, letGoAt));
        // Asked before the wait for its rest, so a save made while the car is still sinking
        // already holds the final place.
        Assert.Equal(restsAt, car.PlaceToSave!.Value.Place.Y, 0.02f);

        home.Play.WaitUntil("it rests", () => !car.Falling, MathF.Min(25f / car.Fall.Speed, 2.5f * Depth) + 0.05f);
        Assert.Equal(restsAt, car.Node.Y, 0.02f);
        // Follows from the place of rest, not from the release: in the third case it is -4.65,
        // although the car was let go at -5.3.
        Assert.Equal(restsAt + Depth, car.Water.WaterLineHeight, 0.02f);
        Assert.NotNull(BodyOf(car).WaterTint);
    }

    /// <summary>
    /// Above the line at -3.15 the drops are 0.15, 2.15 and 7.15 high: the first makes no splash,
    /// the second only water drops, the third a crown as well.
    /// </summary>
    [Theory]
    [InlineData(-3f, false, false)]
    [InlineData(-1f, true, false)]
    [InlineData(4f, true, true)]
    public void A_light_thing_splashes_by_its_speed_and_settles_half_under(float letGoAt, bool splashes, bool plunges)
    {
        using var home = new Household("", Pool);
        var ball = Drop(home, "Ball", new(10f, letGoAt));
        var (rest, height) = (ball.Node.Y, ball.Footprint.Height);
        Assert.Equal((splashes, plunges), (Count("Water drops") == 1, Count("Splash crown") == 1));
        Assert.Equal(Top, ball.Water.WaterLineHeight, 0.01f);
        Assert.Equal(Top - height / 2f, rest, 0.01f);

        // Each call steps the game on, so this one sees the first 61 steps with the plunge. The
        // next sees the 300 after them, when the ball only bobs by about 5 to 10 percent of its
        // height.
        Assert.Equal(plunges, FarthestFromRest(61) > 0.3f);
        Assert.InRange(FarthestFromRest(300), 0.049f * height, 0.101f * height);
        Assert.Equal((Top, null), (BodyOf(ball).WaterLine!.Value, BodyOf(ball).WaterTint));
        Assert.False(ball.Node.Find("Shadow")!.Need<Renderer>().On);

        float FarthestFromRest(int steps) => Enumerable.Range(0, steps).Max(_ =>
        {
            home.Play.Step();
            return MathF.Abs(ball.Node.Y - rest);
        });
    }

    /// <summary>
    /// The text is put in right after "is:", so it can bring further fields of the pool along with
    /// the name.
    /// </summary>
    [Theory]
    [InlineData("Pool, front: -4.5, back: -4", true)] // Also too shallow for her to float in.
    [InlineData("\"Paddling pool\"", false)]
    public void A_bather_is_cut_with_all_she_holds_unless_she_wades(string water, bool cutsCup)
    {
        using var home = new Household(Person("Mina", 2f), $$"""
            Pool: { is: {{water}}, left: 6, right: 16 }
            Cup: { is: "Red cup", at: [4, -5] }
            """);
        home.Do("drag 'Cup' 'Mina'; drag 'Mina' world 10 -2; expect 'Mina' state IsFloating true; tap 'Mina'; wait 0.3");

        var (mina, cup) = (home["Mina"], Thing("Cup"));
        // Meshes below a Hand are left out, because the cup she holds is checked separately and
        // stays uncut when she wades.
        var own = mina.Node.Find("Body")!.GetAllInChildren<SvgMeshInterface>()
            .Where(mesh => mesh.Node.GetInParents<Hand>() is null);
        Assert.All(own, mesh => Assert.Equal(mina.Water.WaterLineHeight, mesh.WaterLine));
        Assert.Equal(cutsCup, BodyOf(cup).WaterLine is not null);

        home.Do("drag 'Cup' world 4 -5; expect 'Cup' at 4 -5");
        Assert.Null(BodyOf(cup).WaterLine);
    }

    [Theory]
    [InlineData("Mina", "Bruno", "Ball")]
    [InlineData("Ball", "Mina", "Bruno")]
    [InlineData("Ball", "Bruno", "Mina")]
    public void Who_floats_at_one_line_is_found_in_the_same_order(params string[] bathers)
    {
        using var home = new Household(Person("Mina", 2f) + Person("Bruno", 3f), Pool);
        foreach (var bather in bathers) home.Do($"drag '{bather}' world 10 -2; wait 1");
        var order = FrontToBack();
        home.Do("restart; goto 'House'");
        Assert.Equal(order, FrontToBack());

        // Looks the names up anew at each call, so the second order is read from the world as it
        // is after the restart.
        string[] FrontToBack() => [.. bathers.OrderBy(name => home.Play.Get<PlaysetObject>(name).Node.Z)];
    }

    [Fact]
    public void Foam_is_as_wide_as_what_is_in_the_water_not_as_what_is_held_above_it()
    {
        using var home = new Household(Person("Mina", 2f), """
            Pool: { is: "Paddling pool", left: 6, right: 16 }
            Tray: { is: "Wooden tray", at: [4, -5] }
            """);
        home.Do("drag 'Mina' world 10 -2; expect 'Mina' state IsFloating true; wait 1");
        // The absolute value makes a mirrored line count by its width. Single also demands that
        // there is exactly one line, both before and after she gets the tray.
        var width = MathF.Abs(Named("Water line").Single().LocalScale.X);
        home.Do("drag 'Tray' 'Mina'; expect 'Tray' held by 'Mina'; wait 1");

        Assert.Equal(width, MathF.Abs(Named("Water line").Single().LocalScale.X), 0.01f);
    }

    [Fact]
    public void A_drag_in_water_pushes_the_thing_along_and_lifting_it_out_leaves_nothing_behind()
    {
        using var home = new Household("", Pool);
        var ball = Drop(home, "Ball", new(6f, -4.6f));
        home.Do("wait 2");
        var (fingers, camera) = (new Fingers(home.Play.Session), Game.MainCamera!);
        // The finger holds the ball at this offset from its foot. The same offset is added again
        // below to see whether the ball has caught up with the finger.
        var grip = new Vector2(0.2f, 0.6f);
        fingers.Down(1, camera.WorldToScreen(ball.Node.Position2D + grip));

        // The finger moves by this much of the screen in each step: 5 makes rings but no spray, 30
        // makes spray and sound.
        Drag(new(5f, 0f), steps: 45);
        Assert.False(IsSpraying());
        Assert.InRange(Count("Drag rings"), 2, 3);
        Drag(new(30f, 0f), steps: 20);
        Assert.True(IsSpraying() && IsDragHeard());
        Assert.Equal(Vector3.One, ball.Node.Find("Body")!.LocalScale);
        Assert.InRange(ball.Node.LocalAngle, 15f, Floating.MaxWaterTilt);
        Assert.Equal(3f, Named("Water line").Single().LocalScale.Y);

        home.Play.Step(2);
        Assert.False(IsSpraying() || IsDragHeard());
        Assert.Equal(0f, Vector2.Distance(ball.Node.Position2D + grip, camera.ScreenToWorld(fingers.PlaceOf(1))), 0.05f);

        Drag(new(0f, 20f), steps: 12);
        Assert.Equal(1, Count("Splash crown"));
        // The finger is still down and holds the ball out of the water, while these steps let the
        // effects run out.
        home.Play.Step(120);
        Assert.Equal((false, null), (ball.IsInWater, BodyOf(ball).WaterLine));
        Assert.Equal(0, Effects.Sum(Count));

        void Drag(Vector2 perStep, int steps)
        {
            for (var i = 0; i < steps; i++)
            {
                fingers.Put(1, fingers.PlaceOf(1) + perStep);
                home.Play.Step();
            }
        }

        // Asks whether a trail still emits, not merely whether one exists.
        static bool IsSpraying() => Named("Drag spray").Any(trail => trail.Need<ParticleSystem>().IsEmitting);

        static bool IsDragHeard() =>
            AudioManager.AllActiveParams.Any(sound => sound.Clip == ResourcePackageWater.Instance!.DragSoundLoop!.Clip);
    }

    [Fact]
    public void A_hard_raft_sinks_without_its_swimmer_and_then_seats_nobody()
    {
        using var home = new Household(Person("Mina", 20f), """
            Pool: { is: Pool, left: 5, right: 16 }
            Bench: { is: "Log raft", at: [2.2, -5], Item: { Water: { UseFloatBool: false } } }
            """);
        home.Do("drag 'Mina' 'Bench/Left seat'; expect 'Mina' on 'Bench'; wait 0.5");
        var raft = Drop(home, "Bench", new(10f, -4f));
        // With UseFloatBool off the raft floats only as long as Mina sits on it, as the next drag
        // shows.
        Assert.True(raft.Water.IsFloating);
        var afloat = raft.Node.Y;

        home.Do("drag 'Mina' world 20 -5; expect 'Bench' state HasSunk true; expect everything rests");
        Assert.True(raft.Node.Y < afloat - 0.5f);
        // She is let go at the seat, but the sunken raft does not take her, so she floats by
        // herself.
        home.Do("drag 'Mina' 'Bench/Left seat'; expect 'Mina' state IsFloating true");
    }

    [Fact]
    public void Restarts_move_nothing_make_no_splash_and_leave_the_edge_dry()
    {
        // Behind stands 0.05 above the pool's Top and Before 0.03 below its Bottom, so both are
        // just outside the water.
        using var home = new Household(Person("Mina", 8f, -4.8f), Pool + """
            Behind: { is: "Red cup", at: [12, -3.1], tag: FreeLayout }
            Before: { is: "Blue cup", at: [12, -5.58] }
            Trampoline: { is: Trampoline, at: [20, -5] }
            Teddy: { is: Teddy, under: "/Trampoline/Body/Mat", at: [0, 0.55] }
            """);
        Drop(home, "Ball", new(14f, -4.5f));
        Drop(home, "Car", new(16f, 0f));
        string[] names = ["Mina", "Ball", "Car", "Teddy"];
        var before = Array.ConvertAll(names, RestOf);

        for (var i = 0; i < 10; i++)
        {
            // The wait lets things bob on before each restart, so a shift that crept into the save
            // would add up over ten rounds.
            home.Do("wait 0.7; restart; goto 'House'");
            // Equal counts mean that there is no effect besides the water lines, and so no new
            // splash.
            Assert.Equal(Count("Water line"), Effects.Sum(Count));
        }

        Assert.All(names.Zip(before), each => Assert.Equal(0f, Vector2.Distance(RestOf(each.First), each.Second), 0.001f));
        Assert.All(["Mina", "Ball", "Car"], name => Assert.True(Of(name).IsInWater));
        Assert.All(["Behind", "Before"], name => Assert.False(Of(name).IsInWater));

        static PlaysetObject Of(string name) => Things.Find(name).Need<PlaysetObject>();
        // The place to save comes first, because bobbing moves the node itself; without one the
        // local place is compared.
        static Vector2 RestOf(string name) => Of(name).PlaceToSave?.Place ?? Of(name).Node.LocalXY;
    }

    [Fact]
    public void A_muddy_pig_floats_and_comes_clean()
    {
        using var home = new Household("", Pool + "Pig: { is: Pig, at: [20, -5] }");
        ((Pet)Thing("Pig")).Dirtiness.MakeDirty(silently: true);
        // The pig starts dirty at x 20, beyond the pool's right edge at 18, so it must come clean
        // on the way into the water.
        home.Do("drag 'Pig' world 10 -2; expect 'Pig' state IsFloating true; expect 'Pig' state IsDirty false");
    }

    [Fact]
    public void Floating_makes_no_garbage()
    {
        using var home = new Household(Person("Mina", 8f, -4.8f), Pool);
        home.Do("wait 3");
        var mina = home["Mina"];
        var before = GC.GetAllocatedBytesForCurrentThread();
        // Her updates are called directly instead of stepping the game, so that only what she
        // allocates on this thread is counted.
        for (var i = 0; i < 60; i++)
        {
            mina.Update(Clock.StepSeconds);
            mina.LateUpdate(Clock.StepSeconds);
        }
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    /// <summary>
    /// Returns as soon as the thing is in the water, so a caller can watch it before it has
    /// settled. The point must lie in or above the pool, or the wait is in vain.
    /// </summary>
    static Item Drop(Household home, string name, Vector2 from)
    {
        var thing = Thing(name);
        thing.Node.Position2D = from;
        thing.BoxCastDown();
        home.Play.WaitUntil("it is in the water", () => thing.IsInWater);
        return thing;
    }

    static Renderer BodyOf(Item thing) => thing.Node.Find("Body")!.Need<Renderer>();

    /// <summary>
    /// Inactive nodes are walked too, so an effect that was switched off but left in the scene
    /// still counts.
    /// </summary>
    static IEnumerable<Node> Named(string effect) => Game.Scenes.Active.Roots
        .SelectMany(root => root.Walk(includeInactive: true)).Where(node => node.AuthoredName == effect);

    static int Count(string effect) => Named(effect).Count();
}
