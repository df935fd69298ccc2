/*
 * Tests the hospital's toothbrushing hippo, x-ray, beds and their sleepers. Each test owns a game
 * that ends with it: mostly a small scene from PropScene.With holding just the props it names, and
 * the full hospital where a save is involved. Robot scripts act as the player's fingers, Put
 * attaches things directly, and IsSounding looks at the sounds now playing. Several tests first
 * assert a state halfway, because the later check proves nothing unless that state was reached.
 */
namespace Quarn.Tests;

public sealed class HospitalTests
{
    const string Hippo = """
        Hippo: { is: "Brushing hippo", at: [0, -4] }
        Brush: { is: "Giant toothbrush", at: [6, -5] }
        """;

    /// <summary>
    /// A sound without a clip has no name and simply does not match.
    /// </summary>
    static bool IsSounding(string clip) => AudioManager.AllActiveParams.Any(sound => sound.IsPlaying && sound.Clip?.Name == clip);

    /// <summary>
    /// Attaches the object without any finger or fall, then gives the game two steps to react to
    /// the new place.
    /// </summary>
    static void Put(TestGame game, string name, string place)
    {
        game.Get<PlaysetObject>(name).AttachTo(game.Find(place));
        game.Step(2);
    }

    [Fact]
    public void A_brush_that_lies_on_the_teeth_or_falls_past_them_brushes_nothing()
    {
        using var game = PropScene.With(Hippo);
        var mouth = game.Get<BigMouthPuzzle>("Hippo");

        game.Find("Brush").Position2D = new(0f, -3.5f);
        game.Step(5);
        Assert.Equal(0, mouth.BrushedTeeth);

        // The brush goes back to its start, is lifted to a height of 2, carried over the hippo and
        // let go there, so it passes the teeth in free fall and not in a finger's hand.
        game.Find("Brush").Position2D = new(6f, -5f);
        game.Robot.Play("down 1 \"Brush\"\nmove 1 world 6 2 0.2\nmove 1 world 0 2 0.2\nwait 0.2\nup 1\nwait 1");
        Assert.Equal(0, mouth.BrushedTeeth);
    }

    [Fact]
    public void Brushing_sounds_start_loop_and_end_and_a_tooth_gets_one_foam()
    {
        using var game = PropScene.With(Hippo);
        var mouth = game.Get<BigMouthPuzzle>("Hippo");

        game.Robot.Play("down 1 \"Brush\"\nmove 1 world 3 -3.7 0.3\nwait 0.2\nmove 1 world 1 -3.7 0.1");
        // Checked right after the stroke, while the opening sound still plays; the loop must not
        // overlap it yet.
        Assert.Equal((true, false), (IsSounding("brushing-begins"), IsSounding("brushing-teeth")));

        game.WaitUntil("the loop is heard", () => IsSounding("brushing-teeth"));
        // A highest count of one says two things: some tooth has foam, and no tooth got a second
        // one from the repeated strokes.
        Assert.Equal(1, mouth.Teeth.Max(tooth => tooth.Node.Children.Count));

        game.Robot.Play("up 1");
        game.WaitUntil("the end is heard", () => IsSounding("brushing-ends"), 0.2f);
        game.WaitUntil("the loop has stopped", () => !IsSounding("brushing-teeth"), 0.2f);
    }

    /// <summary>
    /// The set is the number behind the enum value and does not follow age: the adult has 1, the
    /// kid 2 and the baby 3. The last column is the part of the drawing's name that must match it.
    /// </summary>
    [Theory]
    [InlineData("Pip", 3, "baby")]
    [InlineData("Mina", 2, "kid")]
    [InlineData("Bruno", 1, "adult")]
    [InlineData("Rosa", 4, "old")]
    [InlineData("Mossel", 5, "fantasy")]
    public void The_x_ray_shows_pictures_of_the_patients_kind(string patient, int set, string drawing)
    {
        // With two dollar signs, single braces stay part of the scene text and only {{patient}} is
        // filled in.
        using var game = PropScene.With($$"""
            Giraffe: { is: "X-ray giraffe", at: [0, -4] }
            Patient: { is: {{patient}}, at: [-6, -5] }
            """);
        Put(game, "Patient", "Giraffe/Chair/Seat");

        game.Robot.Play("tap \"Giraffe/Button\"");

        Assert.Equal(set, (int)game.Get<XRayDentist>("Giraffe").ShownSet);
        Assert.Equal($"Hospital/xray-{drawing}.1", game.Get<MeshAnimator>("Giraffe/Small screen/Picture").CurrentSvg!.ToString());
        Assert.True(IsSounding("xray-picture"));
    }

    [Fact]
    public void A_saved_x_ray_picture_that_does_not_exist_is_brought_into_range()
    {
        using var game = new TestGame();
        game.Robot.Play("goto \"Hospital\"");
        // Both values are out of range and go through the restart. The picture loaded afterwards
        // must be an existing one, here frame 2 of the teddy.
        game.Get<XRayDentist>("X-ray").ShownSet = (XRayDentist.PictureSet)9;
        game.Get<XRayDentist>("X-ray").ShownFrame = 40;

        game.Robot.Play("restart\ngoto \"Hospital\"");

        Assert.Equal("Hospital/xray-teddy.2", game.Get<MeshAnimator>("X-ray/Big screen/Picture").CurrentSvg!.ToString());
    }

    [Fact]
    public void Whoever_comes_to_a_bed_takes_the_teddy_there_into_their_arms_and_closes_the_other_places()
    {
        using var game = PropScene.With("""
            Bed: { is: "Moon bed", at: [0, -4] }
            Teddy: { is: Teddy, at: [-6, -5] }
            Cat: { is: Cat, at: [6, -5] }
            Mina: { is: Mina, at: [10, -5] }
            """);
        var (cat, mina, bed) = (game.Get<Pet>("Cat"), game.Get<Character>("Mina"), game.Get<FrontFacingBed>("Bed"));
        // The cat shows that the pet's place works, then leaves, so that the bed is free for the
        // teddy and Mina.
        Put(game, "Cat", "Bed/Body/Pet's place");
        Assert.True(cat.IsAsleep);
        cat.Detach();

        // The teddy has to lie there before Mina comes, or there would be nothing for her to take
        // into her arms.
        game.Robot.Play("drag \"Teddy\" \"Bed\"\nexpect \"Teddy\" on \"Bed\"\nwait 1");
        game.Robot.Play("drag \"Mina\" \"Bed\"\nexpect \"Mina\" on \"Bed\"\nexpect \"Teddy\" held by \"Mina\"");
        // Both surfaces must be closed: one that is still active makes the whole condition true
        // and fails the test.
        Assert.False(bed.BedSurfaceForBabies.Node.Active || bed.BedSurfaceForItems.Node.Active);
        Assert.InRange(Drawn.ShareInView(Things.Find("Teddy")), 0.8f, 1f); // It lies on the blanket.

        mina.Detach();
        game.Step(2);
        Assert.True(bed.BedSurfaceForBabies.Node.Active && bed.BedSurfaceForItems.Node.Active);
    }

    [Fact]
    public void Who_is_woken_while_falling_into_bed_still_lands_and_sleepers_stay_upright()
    {
        using var game = PropScene.With("""
            Bed: { is: "Bear bed", at: [0, -4] }
            Mina: { is: Mina, at: [-6, -5] }
            """);
        var (mina, toggle) = (game.Get<Character>("Mina"), game.Get<EffectObject>("Bed").Tappable);
        // She is let go well above the bed so that she falls asleep before she lands. The check of
        // Falling below makes sure of this; otherwise the waking would not happen in the air.
        game.Robot.Play("down 1 \"Mina\"\nmove 1 world 0 -1.2 0.4\nwait 0.2\nup 1");
        game.WaitUntil("she sleeps", () => mina.Sleep.IsAsleep);
        Assert.True(mina.Falling);

        toggle.TurnOn();
        game.WaitUntil("she has landed, awake", () => !mina.Falling && !mina.Sleep.IsAsleep);
        // Being awake is not enough: she must also have come down to the bed and not hang where
        // she was woken.
        Assert.True(mina.Node.Y < -3f);

        toggle.TurnOff();
        game.Step(30);
        // The angle is compared exactly, so a sleeper may not be tilted at all.
        Assert.Equal((true, 0f), (mina.Sleep.IsAsleep, mina.Node.Angle));
    }
}
