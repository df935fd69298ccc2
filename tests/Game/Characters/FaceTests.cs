/*
 * Checks which expression a face shows when lasting, temporary, sick, blinking and forced ones
 * compete. A Mannequin supplies a face within a small game, and the tests step that game by hand,
 * because temporary expressions end only as its time passes. Results are read from the face's
 * Expression or from the drawings on its parts.
 */
using static Quarn.Characters.FaceExpressionEnum;

namespace Quarn.Tests;

public sealed class FaceTests
{
    [Fact]
    public void The_latest_expression_has_its_whole_time_and_then_the_lasting_one_returns()
    {
        using var kim = new Mannequin();
        kim.Face.SetExpressionAndStay(Sleepy);
        kim.Face.SetExpressionTemporarily(Surprised, 0.2f);
        kim.Face.SetExpressionTemporarily(Happy, 1f);

        // One second ends between step 55 and step 65. The smile is still there at 55, so the 0.2
        // seconds of the earlier surprise must not cut it short, and by 65 the sleepy face is
        // back.
        kim.Game.Step(55);
        Assert.Equal(("mouth-smile.2", "nose-button"), (kim.Shows(BodyPart.Mouth), kim.Shows(BodyPart.Nose)));

        kim.Game.Step(10);
        Assert.Equal("mouth-smile.4", kim.Shows(BodyPart.Mouth));
    }

    [Fact]
    public void A_face_refuses_no_time_at_all_and_when_sick_all_but_looking_so()
    {
        using var kim = new Mannequin();
        kim.Face.SetExpressionTemporarily(Happy, 0f);
        Assert.Contains("invalid duration", Assert.Single(kim.Game.TakeErrors()));

        // From here the owner is sick: Happy is refused and the face stays Neutral, while Sick
        // itself is let through.
        kim.Face.SetupOwner(new Patient());
        kim.Face.SetExpressionAndStay(Happy);
        Assert.Equal(Neutral, kim.Face.Expression);

        kim.Face.SetExpressionTemporarily(Sick, 1f);
        Assert.Equal("eyes-lashes.5", kim.Shows(BodyPart.Eyes));
    }

    [Fact]
    public void A_face_that_was_put_away_smiling_does_not_smile_for_ever()
    {
        using var kim = new Mannequin();
        var face = kim.Face;
        face.SetExpressionTemporarily(Happy, 0.2f);

        face.Node.Active = false;
        // These steps outlast the 0.2 seconds, so the smile's time runs out while the face is
        // inactive and cannot end it.
        kim.Game.Step(20);
        face.Node.Active = true;
        kim.Game.Step();

        Assert.Equal(Neutral, face.Expression);
    }

    [Fact]
    public void Eyes_blink_now_and_then_but_not_in_sleep()
    {
        using var kim = new Mannequin();
        var blinking = new Blinking { Animator = kim.Face, MinBlinkInterval = 0.5f, MaxBlinkInterval = 1f, Active = false };
        blinking.Start();
        int StepsShut() => Enumerable.Range(0, 75).Count(_ =>
        {
            // The blinker belongs to no node, so it has to be updated by hand before each step.
            blinking.Update();
            kim.Game.Step();
            return kim.Face.Expression == Blink;
        });

        Assert.Equal(0, StepsShut());
        blinking.Active = true;
        // 75 steps last little more than a second. With 0.5 to 1 second between blinks that leaves
        // room for one or two, and the range allows for both.
        Assert.InRange(StepsShut(), 6, 21);
    }

    [Fact]
    public void A_booth_puts_the_face_of_its_button_on_whoever_is_in_it()
    {
        using var kim = new Mannequin(more: """
            Booth: {
              CollisionArea: {}
              EffectObject: {
                DepthSorting: { SortingType: Base }, Tappable: { Enabled: true, State: Off, FacialExpressionForcers: "." }
              }
              FacialExpressionForcer: { CharacterParent: ".", NextExpressionButton: Button }
              children: { Button: { EffectObject: { StatelessTappable: { Enabled: true }, StepTappable: { CurrentFrame: 5 } } } }
            }
            """);
        var booth = kim.Game.Get<EffectObject>("Booth");
        kim.Parts.Node.SetParent(booth.Node);

        booth.Tappable.TurnOn();
        // The booth must win over this smile. When it is turned off the face goes to Neutral,
        // although the 5 seconds are not over.
        kim.Face.SetExpressionTemporarily(Happy, 5f);
        kim.Game.Step();
        Assert.Equal(Sick, kim.Face.Expression);

        kim.Game.Get<EffectObject>("Button").StatelessTappable.OnTap();
        kim.Game.Step();
        Assert.Equal(Angry, kim.Face.Expression);

        booth.Tappable.TurnOff();
        kim.Game.Step();
        Assert.Equal(Neutral, kim.Face.Expression);
    }

    sealed class Patient : IFaceOwner
    {
        public bool IsSick => true;
    }
}
