/*
 * Checks add-on behaviours of props by building small scenes from text, driving them through their
 * components or the robot, and asserting on the state of other nodes. Each test makes its own game
 * and disposes of it at the end, so no state passes between tests. Time moves only when a test
 * steps the game, waits or plays a robot script, so the number of steps between an action and its
 * assertion is part of what is tested. Several tests also save and load the scene, after which
 * nodes must be looked up again.
 */
namespace Quarn.Tests;

public sealed class AddOnTests
{
    /// <summary>
    /// The event sits on frame 10 and no case starts or ends there, so it can fire only by being
    /// crossed. Going from 8 to 12 crosses it forwards and 12 to 8 in reverse, while 12 to 11 and 8
    /// to 9 stop short of it and must do nothing even when both directions count.
    /// </summary>
    [Theory]
    [InlineData("Forward", 8, 12, true)]
    [InlineData("Forward", 12, 8, false)]
    [InlineData("Reverse", 12, 8, true)]
    [InlineData("Both", 12, 8, true)]
    [InlineData("Both", 12, 11, false)]
    [InlineData("Both", 8, 9, false)]
    public void A_frame_event_fires_when_its_frame_is_jumped_over(string direction, int from, int to, bool fires)
    {
        // The two dollar signs make only double braces placeholders, so the single braces of the
        // scene text stay as they are.
        using var game = PropScene.With($$"""
            Mark: { active: false }
            Reel: {
              MeshAnimator: { Animation: "Playset/cake", Loop: 9, DefaultFrame: {{from}} }
              DoStuffOnAnimationFrame: { AllEvents: {
                Frame: 10, ShouldResetOnWrongFrame: true, AnimationDirection: {{direction}}
                ToggleState: On, ToggleObject: "/Mark"
              } }
            }
            """);
        var reel = game.Get<MeshAnimator>("Reel");

        // The playing direction has to agree with the jump, so it is derived from the two frames:
        // 12 to 8 is reversed, 8 to 12 is not.
        reel.Reversed = to < from;
        reel.Jump(to);
        game.Step(2);

        Assert.Equal(fires, game.Find("Mark").Active);
    }

    /// <summary>
    /// Nothing here moves the reel to another frame. The second event names no frame of its own and
    /// depends on the switch, so the mark can change only because the switch did.
    /// </summary>
    [Fact]
    public void A_frame_event_follows_its_watched_switch_while_the_picture_stands_still()
    {
        using var game = PropScene.With("""
            Mark: { active: false }
            Switch: { is: "Light switch" }
            Reel: {
              MeshAnimator: { Animation: "Playset/cake" }
              DoStuffOnAnimationFrame: { AllEvents: [
                { Frame: 2, ShouldResetOnWrongFrame: true }
                { ResetIfThisTapStateWrong: "/Switch", RequiredTappableState: On, ToggleState: On, ToggleObject: "/Mark" }
              ] }
            }
            """);

        // On comes first because the mark starts inactive: the off round then proves that the
        // event undoes its toggle, and not merely that nothing has happened yet.
        foreach (var on in (bool[])[true, false])
        {
            game.Get<EffectObject>("Switch").Tappable.SetOn(on);
            game.Step();
            Assert.Equal(on, game.Find("Mark").Active);
        }
    }

    [Fact]
    public void A_frame_event_does_all_that_it_is_told_and_undoes_it()
    {
        using var game = PropScene.With("""
            Basket: { is: "Picnic basket", at: [0, -5], movable: false }
            Apple: { is: "Red apple", under: "/Basket/Body/Inside" }
            Cloth: { is: Layer, drawing: "Playset/little-star" }
            Sign: {
              is: "Light switch", at: [4, 0], CollisionArea#3: { BoxTestRect: [[-3, -3], [3, 3]] }
              TouchInputParser: { AlternativeArea: ".:CollisionArea#3" }
            }
            Reel: {
              MeshAnimator: { Animation: "Playset/cake" }
              DoStuffOnAnimationFrame: { IsStepAnimation: true, AllEvents: {
                Frame: 2, ShouldResetOnWrongFrame: true, ShouldResetOnAnimationStop: true, ShouldResetOnDisable: true
                ToggleContainer: "/Basket/Body/Inside", RendererToEnable: "/Cloth", ResetOnStart: true
                InputParserToChangeArea: "/Sign", ChangeToArea: Alternative
              } }
            }
            """);
        var reel = game.Get<MeshAnimator>("Reel");
        (bool, bool, bool) State() => (
            game.Find("Apple").Active, game.Get<Renderer>("Cloth").On,
            game.Get<TouchInputParser>("Sign").GetActiveArea() == game.Get<TouchInputParser>("Sign").AlternativeArea);

        // The values are whether the apple in the basket is active, whether the cloth is drawn and
        // whether the sign uses its alternative touch area. The event must flip all three at once
        // and later put all three back.
        Assert.Equal((true, false, false), State());
        reel.Jump(2);
        game.Step();
        Assert.Equal((false, true, true), State());
        // No step follows, so the undoing has to happen within the deactivation itself.
        game.Find("Reel").Active = false;
        Assert.Equal((true, false, false), State());
    }

    /// <summary>
    /// A matching holder turns the light on and also locks it, hence the opposite values for on and
    /// enabled. A lantern set to Hand ignores the hook, and one set to All accepts even a table
    /// top.
    /// </summary>
    [Theory]
    [InlineData("Hook", "/Rail/Body/Hook", true)]
    [InlineData("Hand", "/Rail/Body/Hook", false)]
    [InlineData("All", "/Table/Body/Top", true)]
    public void A_lantern_follows_only_the_kind_of_holder_that_it_is_set_to(string kind, string holder, bool follows)
    {
        using var game = PropScene.With($$"""
            Rail: { is: "Wall hook", at: [-4, 1] }
            Table: { is: "Kitchen table", at: [3, -5] }
            Lantern: { is: Lantern, at: [0, -5], SetTappableStateOnAttach: { OnAttachTo: {{kind}}, State: On } }
            """);
        var (lantern, light) = (game.Get<Item>("Lantern"), game.Get<Item>("Lantern").Tappable);

        // The holder path starts with a slash in the test data, and the range drops it for the
        // lookup from the root.
        lantern.AttachTo(game.Find(holder[1..]));
        game.Step(2);
        Assert.Equal((follows, !follows), (light.IsOn, light.IsEnabled));

        // Whether or not the light had followed, a detached lantern must end up off and free to be
        // switched by hand.
        lantern.Detach();
        game.Step(2);
        Assert.Equal((false, true), (light.IsOn, light.IsEnabled));
    }

    [Fact]
    public void A_rake_with_two_markers_opens_two_of_three_pots_after_a_second_and_then_the_third()
    {
        using var game = PropScene.With("""
            Rake: { is: "Leaf rake", at: [0, -5] }
            A: { is: Molehill, at: [-1, -5] }
            B: { is: Molehill, at: [0, -5] }
            C: { is: Molehill, at: [1, -5] }
            """);
        var rake = game.Get<Item>("Rake").DiggerComponent;

        // No release comes between these holds, so their times add up: 0.9 seconds opens nothing,
        // 1.2 opens two, 1.9 still two, 2.4 the third, and holding on changes nothing more.
        Assert.Equal([0, 2, 2, 3, 3], ((float[])[0.9f, 0.3f, 0.7f, 0.5f, 2f]).Select(OpenAfterHolding));

        // A release forgets both what was opened and what was about to be.
        rake.OnRelease();
        Assert.Equal(3, OpenAfterHolding(0.9f));
        rake.OnRelease();
        game.Step(30);
        // The earlier 0.9 seconds no longer count, so another 0.9 changes nothing. Passing one
        // second then switches two pots again, and as all three were open, only one remains so.
        Assert.Equal([3, 1], ((float[])[0.9f, 0.3f]).Select(OpenAfterHolding));

        // Holds the rake once before every step, as a held finger would, and returns how many pots
        // are open in the whole scene, not how many this hold opened.
        int OpenAfterHolding(float seconds)
        {
            for (var step = 0; step < seconds * Clock.StepsPerSecond; step++)
            {
                rake.OnHold();
                game.Step();
            }
            return IDiggable.All.Count(pot => pot.Toggle.IsOn);
        }
    }

    /// <summary>
    /// The custom box reaches 0.4 below the umbrella's origin, so opening it must settle the foot
    /// at -3.4.
    /// </summary>
    [Fact]
    public void A_shape_that_reaches_lower_keeps_its_foot_on_the_table_however_often_it_is_loaded()
    {
        using var game = TestGame.In("""
            Place: { is: "Play scene", left: -11, right: 11 }
            Table: { is: "Kitchen table", at: [0, -5] }
            Thing: { is: "Deep umbrella", under: "/Table/Body/Top" }
            """, """
            "Deep umbrella": { is: Umbrella, CollisionArea#3: { BoxTestRect: [[-0.5, -0.4], [0.5, 1]] } }
            """);
        game.Step(60);

        game.Get<Item>("Thing").Tappable.SwitchState();
        Assert.Equal(-3.4f, Foot(), 0.01f);

        // Two visits are needed because a correction that was saved and then applied again at
        // loading would add up from one visit to the next.
        for (var visit = 0; visit < 2; visit++)
        {
            game.Step(60);
            OvraSerialization.Instance.SaveWorld(isPause: false);
            Game.Scenes.Load("Test");
            game.Step(5);
            Assert.Equal(-3.4f, Foot(), 0.01f);
        }

        // Looks the umbrella up at every call, since loading the scene replaces the earlier
        // object.
        float Foot() => game.Get<Item>("Thing").Footprint.Min.Y;
    }

    [Theory]
    [InlineData("Lever", "Lever", 38f, -38f)]
    [InlineData("Barrier", "Bar", 0f, 80f)]
    public void A_turning_prop_that_was_saved_in_mid_turn_is_loaded_at_the_end_and_turns_back(
        string template, string part, float off, float on)
    {
        // This string has a single dollar sign, so doubled braces are literal ones here: the
        // result is Lever: { is: Lever }.
        using var game = PropScene.With($"{template}: {{ is: {template} }}");
        game.Get<EffectObject>(part).Tappable.SwitchState();
        game.Step(2);
        // Proves that the save below really falls within the turn; without it a turn that ended at
        // once would pass unnoticed.
        Assert.True(IsBusy());

        OvraSerialization.Instance.SaveWorld(isPause: true);
        Game.Scenes.Load("Test");
        game.Step();
        Assert.Equal(on, Angle(), 0.02f);

        // Putting the part away and back must not cost it its resting angles, which the turn back
        // relies on.
        game.Find(part).Active = false;
        game.Find(part).Active = true;
        game.Get<EffectObject>(part).Tappable.SwitchState();
        game.WaitUntil("it takes taps again", () => !IsBusy());
        Assert.Equal(off, Angle(), 0.02f);

        bool IsBusy() => game.Get<EffectObject>(part).Tappable.TouchParser!.TouchBusy;

        // Measures the signed difference from zero, so that the angle can be compared with
        // negative values such as -38.
        float Angle() => Maths.DeltaAngle(0f, game.Find(part).LocalAngle);
    }

    [Fact]
    public void A_closed_inside_neither_drifts_nor_shrinks_when_it_is_put_away_and_back()
    {
        using var game = PropScene.With("""Case: { is: "Make-up case", ContentMover: { CloseScale: 0 } }""");
        // Sets the case active, inactive and active again, as only the middle round gives false.
        for (var i = 0; i < 3; i++) game.Find("Case").Active = i != 1;
        // Even with a closing scale of 0 the tray is expected at a hundredth of its size.
        Assert.Equal(0.01f, game.Find("Tray").LocalScale.X, 0.001f);

        game.Get<EffectObject>("Case").Tappable.SwitchState();
        game.Step(40);

        Assert.Equal((1.15f, 1f), (game.Find("Tray").LocalPosition.Y, game.Find("Tray").LocalScale.X));
    }

    [Fact]
    public void Entering_a_wired_place_changes_no_state_and_plays_no_switch_sound()
    {
        using var game = new TestGame();
        game.Robot.Play("""
            goto "TryWires"
            drag "Battery" "Socket/Hook"
            drag "Lantern" "Mina"
            drag "Mina" "Ride" 1.5
            drag "Parcel" "Scales/Pan"
            """);
        string[] switches =
            ["Lever", "In button", "Left lever", "Right lever", "Umbrella", "Make-up case", "Ghost chest", "Screen"];
        // Moves every switch away from the state it had on arrival, so that a visit which fell
        // back to the defaults would show up in the comparison.
        foreach (var name in switches) game.Get<ISwitchable>($"{name}").Toggle.SwitchState();
        game.Step(120);
        var before = States();

        for (var visit = 0; visit < 3; visit++)
        {
            var old = game.World.Scenes.Active;
            SceneExit.EnterAsFromMap("TryWires");
            // The change of scene is not immediate, and checking earlier would look at the old
            // place.
            game.WaitUntil("the place is loaded anew", () => game.World.Scenes.Active != old);
            for (var step = 0; step < 120; step++)
            {
                // The checks run before the step, so they also cover the first moment after
                // loading, when restored states are most likely to sound or turn.
                Assert.Empty(AudioManager.AllActiveParams.Where(IsFromAThing).Select(sound => sound.Emitter!.Path));
                Assert.DoesNotContain(All<ToggleRotator>(), rotator => rotator.IsTurning);
                game.Step();
            }
            Assert.Equal(before, States());
        }

        // Looping sounds and those of a television are allowed. A sound without an emitter yields
        // null and is left out too, which is why the path can be read from the rest.
        static bool IsFromAThing(AudioParams sound) =>
            !sound.Parameters.Loop && sound.Emitter?.GetInParents<ComponentContainer>() is not (null or TvAnimation);

        IEnumerable<T> All<T>() where T : class =>
            game.World.Scenes.Active.Roots.SelectMany(root => root.GetAllInChildren<T>(includeInactive: true));

        // Sorted, so that a different order of nodes after loading does not count as a change.
        string[] States() => [.. All<ISwitchable>().Select(StateOf).Order()];

        static string StateOf(ISwitchable thing) =>
            $"{thing.Node.Path} {thing.Toggle.IsOn} {(thing as EffectObject)?.StepTappable.CurrentFrame}";
    }
}
