/*
 * Plays the haunted house through the robot and then asserts on the state the game is left in. One
 * TestGame serves one test: xUnit builds a new instance of the class for each test or data row and
 * calls Dispose after it. Do feeds scripts to the robot, while WaitUntil and Step let game time
 * pass between an action and its check. The order matters, since many checks compare a state
 * before a delay has run out with the state after it.
 */
namespace Quarn.Tests;

/// <summary>The timings and races of the haunted house. The robot plays the rest.</summary>
public sealed class HauntedHouseTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_show_uses_every_kind_of_event_and_switching_off_undoes_it_without_locking_the_view()
    {
        Do("goto 'HauntedHouse'; wait 1");
        var machine = game.Get<HauntedHouseSlimeMachine>("Slime machine");
        var (button, needle, snail) = (machine.StartButton.Tappable, machine.ProgressDial.Dial, game.Get<Pet>("Snail"));
        // Counts distinct request types, so taking away the last request of one type fails here
        // even if many requests remain.
        Assert.Equal(19, machine.EventsOnTurnedOn.Select(request => request.Type).Distinct().Count());
        Assert.Equal(FaceExpressionEnum.Sleepy, snail.FaceAnimator!.DefaultExpression);

        button.TurnOn();
        // The checks below describe the end of the show, so they must wait until the machine has
        // stopped changing state, for at most 12 seconds.
        game.WaitUntil("the show is over", () => !machine.IsChangingState, seconds: 12f);
        Assert.Equal(FaceExpressionEnum.Neutral, snail.FaceAnimator.DefaultExpression);
        Assert.Equal(1f, SceneLighting.Instance!.GlobalLightLevel, 0.01f);
        Assert.False(machine.Electricity.ExtraAnimators[0].IsPlaying);
        Assert.Equal(0f, Maths.DeltaAngle(needle.LocalAngle, machine.ProgressDial.TargetLocalEulerZ), 2f);

        button.TurnOff();
        // The needle gets one second and two steps to come back to its start angle, which is then
        // checked to 0.01 of a degree.
        game.Step(Clock.StepsPerSecond + 2);
        Assert.False(ScrollingBackground.GetInstance()!.HasLockedScrolling);
        Assert.Equal(0f, Maths.DeltaAngle(needle.LocalAngle, machine.ProgressDial.StartLocalEulerZ), 0.01f);

        // Moving the snail afterwards must not bring back the sleepy expression it began with.
        Do("wait 0.5; drag 'Snail' world 30 -4.8");
        Assert.Equal(FaceExpressionEnum.Neutral, snail.FaceAnimator.DefaultExpression);
    }

    [Fact]
    public void The_mask_tints_once_settled_coats_a_cup_once_and_gives_the_skin_back()
    {
        Do("goto 'HauntedHouse'; wait 1");
        game.Get<Item>("Start button").Tappable.TurnOn(silently: true);
        var (mask, wearer) = (game.Get<SlimeMask>("Slime mask"), game.Get<Character>("Ottoline"));
        var cup = game.Get<Item>("Shelf cup");
        var skin = wearer.PartHelper.Skin;
        var ownColor = skin.SkinColor;
        // The hair is dyed before the mask goes on and read after that, so the later comparison
        // proves that the dye comes back.
        wearer.FrontHairSpot.ChangeColor(new(240, 120, 160), HairSpot.DyeTypeEnum.Real, react: false);
        var dyed = HairColor();

        Do("wait 0.2; down 1 'Slime mask'; move 1 'Ottoline/MaskSpot' 0.5; up 1");
        game.WaitUntil("the mask settles", () =>
        {
            // The condition runs repeatedly while waiting, so it also checks that the skin keeps
            // its own colour for as long as the mask falls.
            if (mask.Node.Need<Item>().Falling) Assert.Equal(ownColor, skin.SkinColor);
            return skin.SkinColor == mask.SkinColor;
        });
        // Applying the wearer's own colours again while the mask is on must not wash out the tint.
        wearer.PartHelper.ApplyFeatureSet(wearer.FeatureSet, shouldOnlySetColors: true);
        game.Step();
        Assert.Equal(mask.SkinColor, skin.SkinColor);

        // Taking the mask up ends the delay; the cup must not wait for ever after that.
        Do("drag 'Shelf cup' 'Ottoline/LeftHand'; drag 'Slime mask' world 35 -4.8; wait 1.5");
        Assert.Equal((ownColor, true), (skin.SkinColor, cup.Node.Active));
        Assert.Equal(dyed, HairColor());

        // Three seconds of delay leave time for the cup to change hands before it is coated. After
        // that the cup's holder must be the wrapping and the wrapping's holder a hand; a second
        // coat would put another wrapping between them.
        mask.TimeBeforeWrapHeldObject = 3f;
        Do("drag 'Slime mask' 'Ottoline/MaskSpot'; discard 'Soda'; wait 1");
        Do("drag 'Shelf cup' 'Ottoline/RightHand'; drag 'Shelf cup' 'Ottoline/LeftHand'; wait 7");
        Assert.True(cup.Holder.HasTag(new Tag("IsSlimeWrapping")));
        Assert.IsType<Hand>(cup.Holder!.Holder);

        Color? HairColor() =>
            wearer.PartHelper.Rig[BodyPart.HairFront]!.Node.Need<SvgMeshInterface>().GetAlternateColor(UserType.Hair);
    }

    [Theory]
    [InlineData(false, false, true)]
    [InlineData(false, true, false)]
    [InlineData(true, false, true)]
    public void The_wardrobe_opens_after_the_camera_unless_a_portrait_is_pulled(bool isSconceLit, bool pulls, bool opens)
    {
        Do("goto 'HauntedAttic'; drag 'Diamond portrait' 'Diamond nail/Hook'; drag 'Square portrait' 'Square nail/Hook'");
        var puzzle = game.Get<HauntedHouseCandlePuzzle>("Candles");
        puzzle.ActivationSwitch.Tappable.SetOn(isSconceLit);
        Do("drag 'Heart portrait' 'Heart nail/Hook'");
        game.WaitUntil("all candles burn", () => puzzle.IsPuzzleComplete);
        // Completing the puzzle alone changes nothing yet: the switch still has the state the
        // sconce gave it. Only the two seconds below decide, which is why the portrait is pulled
        // here.
        Assert.Equal(isSconceLit, puzzle.ObjectToTapOnSuccess.Tappable.IsOn);

        if (pulls) game.Get<Item>("Star portrait").Detach();
        game.Step(2 * Clock.StepsPerSecond);
        Assert.Equal(opens, puzzle.ObjectToTapOnSuccess.Tappable.IsOn);
    }

    /// <summary>
    /// Semicolons become line breaks and single quotes become double quotes, so "goto 'A'; wait 1"
    /// is played as two lines. Neither character can be used literally in a script or a name.
    /// </summary>
    void Do(string script) => game.Robot.Play(script.Replace(';', '\n').Replace('\'', '"'));
}
