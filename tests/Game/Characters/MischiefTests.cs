/*
 * Plays odd mixtures of clothes, food, pets, beds, water and ice, and checks that the figures come
 * out in a sensible state. A test builds a Household from people and a text of things, drives it
 * with scripts given to Do, and then looks at the live objects through home or Thing. Many scripts
 * contain a restart or a visit to another place followed by a return to the house, which shows
 * that the state is saved and loaded. Figures are looked up afresh after such a step, since
 * loading may replace the objects.
 */
using static Quarn.Tests.Household;

namespace Quarn.Tests;

/// <summary>Clothes, food, pets, beds, water and ice, mixed as a child mixes them.</summary>
public sealed class MischiefTests
{
    /// <summary>
    /// The closing line break is needed, because one test appends further things directly to this
    /// text.
    /// </summary>
    const string Bed = "Bed: { is: \"Big bed\", at: [16, -4.3] }\n";

    [Theory]
    [InlineData("Raincoat")]
    [InlineData("Big pear")]
    public void Clothes_and_food_that_are_let_go_on_a_hand_are_held(string thing)
    {
        // Both things have another use on a figure, being worn or eaten. Dropped on a hand they
        // must simply be held.
        using var home = new Household(Person("Mina", 10f), """
            Raincoat: { is: Raincoat, at: [5, -5] }
            "Big pear": { is: Pear, at: [7, -5], scale: 2.5 }
            """);
        home.Do($"drag '{thing}' 'Mina/RightHand'; wait 1; expect '{thing}' held by 'Mina'");
    }

    [Theory]
    [InlineData("LeftHand")]
    [InlineData("RightHand")]
    public void A_carried_baby_sleeps_upright_on_its_holder_and_wakes_with_her(string hand)
    {
        using var home = new Household(Person("Ada", 8f) + Person("Pip", 3f), Bed);
        home.Do($"drag 'Pip' 'Ada/{hand}'; wait 1; drag 'Ada' 'Bed'; wait 1");
        // Checked once before and once after the restart, so the sleep of the baby must survive
        // loading as well.
        AssertDozes();
        home.Do("restart; goto 'House'; wait 1");
        AssertDozes();

        home.Do("drag 'Ada' world 8 -5; wait 1; expect 'Pip' held by 'Ada'; expect 'Pip' state IsAsleep false");
        Assert.Equal(FaceExpressionEnum.Neutral, home["Pip"].FaceAnimator.DefaultExpression);
        // Awake, the baby leans about 84 degrees. The absolute value accepts a lean to either
        // side, since the test runs with both hands.
        Assert.Equal(84f, MathF.Abs(Maths.DeltaAngle(0f, home["Pip"].Node.Angle)), 3f);

        void AssertDozes()
        {
            Assert.Equal(FaceExpressionEnum.Sleepy, home["Pip"].FaceAnimator.Expression);
            // DeltaAngle folds the angle around zero, so 350 counts as -10 and passes as upright
            // within 20 degrees.
            Assert.Equal(0f, Maths.DeltaAngle(0f, home["Pip"].Node.Angle), 20f);
        }
    }

    [Fact]
    public void A_hood_stays_around_the_face_under_a_mask_that_lifts_other_hats()
    {
        using var home = new Household(Person("Mina", 10f), """
            Hood: { is: "Frog hood", at: [5, -5] }
            Lion: { is: "Lion head", at: [7, -5] }
            """);
        // The height of the bare hat spot, measured before a mask or hood is on, is what the hood
        // has to keep.
        var usual = home["Mina"].HatSpot.Node.LocalY;
        // The mask goes on first, so the hood arrives when the spot is already lifted and must
        // bring it down again. The restart checks that loading gives the same height.
        home.Do("drag 'Lion' 'Mina/MaskSpot'; wait 1; drag 'Hood' 'Mina/HatSpot'; wait 1; restart; goto 'House'");
        Assert.Equal(usual, home["Mina"].HatSpot.Node.LocalY);

        home.Do("drag 'Hood' world 5 -5");
        // With the hood gone the mask alone decides, and the spot sits 1.2 above the mask spot.
        Assert.Equal(home["Mina"].MaskSpot.Node.LocalY + 1.2f, home["Mina"].HatSpot.Node.LocalY, 0.001f);
    }

    [Fact]
    public void A_swimmer_is_dressed_fed_and_crowned_with_a_muddy_hen_in_a_hat()
    {
        using var home = new Household(Person("Otto", 13f), """
            Pool: { is: Pool, left: 10, right: 18 }
            Raincoat: { is: Raincoat, at: [1, -5.5] }
            Pear: { is: Pear, at: [2.2, -5.5] }
            Crown: { is: Crown, at: [3.4, -5.5] }
            Hen: { is: Hen, at: [2, -4.3] }
            Mud: { is: "Mud puddle", at: [6.8, -5.4] }
            """);
        // Fetched before the change, because the spot will name the raincoat afterwards. The old
        // garment must still exist and have come to rest.
        var oldClothes = home["Otto"].MyClothingSpot.CurrentClothingObject!;
        home.Do("drag 'Raincoat' 'Otto/ClothingSpot'; wait 2");
        Assert.True(oldClothes is { IsLive: true, Falling: false });

        // The hen gets dirty with the crown on, and must be clean once it sits on the swimmer's
        // head. The restart then has to rebuild a chain of hats, crown on hen on Otto, while he
        // floats. The last drag takes him to x 7, left of the pool's edge at 10.
        home.Do("""
            drag 'Crown' 'Hen/HatSpot'; drag 'Hen' 'Mud'; expect 'Hen' state IsDirty true
            drag 'Hen' 'Otto/HatSpot'; expect 'Hen' state IsDirty false
            drag 'Pear' 'Otto/MouthMiddle'; expect 'Pear' missing; restart; goto 'House'
            expect 'Otto' state IsFloating true; expect 'Otto/ClothingSpot' state CurrentClothingObject 'Raincoat'
            expect 'Otto/Head/HatSpot' state CurrentHat 'Hen'; expect 'Hen/HatSpot' state CurrentHat 'Crown'
            drag 'Otto' world 7 -4.2; expect everything rests
            """);
        // Inactive renderers are included, so that a hidden part cannot keep a water line and show
        // up cut later.
        Assert.All(home["Otto"].Node.GetAllInChildren<Renderer>(includeInactive: true), part => Assert.Null(part.WaterLine));
    }

    [Theory]
    [InlineData("restart")]
    [InlineData("goto 'Park'")]
    public void A_cure_that_has_only_just_been_swallowed_holds(string leave)
    {
        using var home = new Household(Person("Mina", 10f), Bed + """
            Germ: { is: "Spotty apple", at: [3, -5] }
            Lolly: { is: "Shivery lolly", at: [5, -5] }
            Cure: { is: "Blue medicine", at: [7, -5] }
            """);
        home.Do("drag 'Germ' 'Mina/MouthMiddle'; drag 'Lolly' 'Mina/MouthMiddle'; wait 2; drag 'Mina' 'Bed'; wait 1");
        // No wait stands between swallowing and leaving, so the effect of the cure must already be
        // in what is saved. Only Disease1 may be left, and the sleeper must still be asleep.
        home.Do($"drag 'Cure' 'Mina/MouthMiddle'; {leave}; goto 'House'; expect 'Mina' state IsAsleep true");
        Assert.Equal([HealthState.Disease1], home["Mina"].Health.Diseases);
    }

    [Theory]
    [InlineData("restart")]
    [InlineData("goto 'Park'")]
    public void A_skater_who_is_left_in_mid_slide_is_found_on_the_ice_and_glides_again(string leave)
    {
        using var home = new Household(Person("Mina", 6f), """
            Rink: { is: Rink, left: 3, right: 20 }
            Skates: { is: "Skating suit", at: [1, -5] }
            """);
        home.Do("drag 'Skates' 'Mina/ClothingSpot'; wait 1");
        var y = home["Mina"].Node.Y;
        home["Mina"].Ice.SetMovement(Vector2.UnitX, 5f);
        // Leaves after 0.3 seconds, while she still slides. She must come back on the ice at the
        // same height but at rest, as speed is not carried over.
        home.Do($"wait 0.3; {leave}; goto 'House'");
        Assert.Equal((true, 0f), (home["Mina"].IsOnIce, home["Mina"].Ice.MoveVelocity));
        Assert.Equal(y, home["Mina"].Node.Y, 0.01f);

        home["Mina"].Ice.SetMovement(Vector2.UnitX, 5f);
        home.Do("wait 1");
        // The speed fades exponentially with a time constant of one second: 5 / e is about 1.84
        // after one second.
        Assert.Equal(5f / MathF.E, home["Mina"].Ice.MoveVelocity, 0.1f);
    }

    [Fact]
    public void A_horse_rears_over_a_hurdle_with_its_rider_and_comes_down_level()
    {
        using var home = new Household(Person("Otto", 2f), """
            Horse: { is: Horse, at: [6, -5] }
            Hurdle: { is: Hurdle, at: [11, -5] }
            """);
        var jump = Thing("Horse").Node.Need<JumpDetector>();
        // The finger stays down after this script, so the horse is still held over the hurdle when
        // the jump and the rider's tilt are compared.
        home.Do("drag 'Otto' 'Horse/Seat'; wait 1; down 1 'Horse'; move 1 0.5 0.8 0.5; wait 0.3");
        Assert.True(jump.IsJumping);
        Assert.Equal(jump.Rotation, home["Otto"].Node.Angle, 3f);

        home.Do("up 1; wait 1; expect 'Otto' on 'Horse'");
        Assert.Equal(0f, Maths.DeltaAngle(0f, home["Otto"].Node.Angle), 0.5f);
    }

    [Fact]
    public void What_was_in_a_drained_pool_lies_on_the_floor_uncut()
    {
        using var home = new Household(Person("Otto", 13f), """
            Pool: { is: Pool, left: 4, right: 18 }
            Car: { is: "Red car", at: [7, -5] }
            """);
        home.Do("expect 'Car' state HasSunk true");
        // Switching the pool off sends no one out of it by hand. Swimmer and sunken car must
        // notice by themselves, fall to the floor and lose their water lines.
        Things.Find("Pool").Active = false;
        home.Do("expect 'Car' state IsInWater false; expect 'Otto' state IsInWater false; expect everything rests");
        Assert.All(Things.Find("Car").GetAllInChildren<Renderer>(), part => Assert.Null(part.WaterLine));
    }

    [Fact]
    public void A_copy_of_a_floater_is_cut_where_the_floater_is()
    {
        using var home = new Household("", "Pool: { is: Pool, left: 4, right: 18 }\nBall: { is: \"Beach ball\", at: [7, -5] }");
        var copy = Game.World.CreateNode("Copy");
        copy.MakeVisualCopy(Things.Find("Ball"));
        // One cut renderer is enough, but its line must equal that of the ball exactly.
        Assert.Contains(copy.GetAllInChildren<Renderer>(), part => part.WaterLine == Thing("Ball").Water.WaterLineHeight);
    }

    [Fact]
    public void A_swimmer_of_the_parade_bobs_briskly_and_rocks()
    {
        using var home = new Household(Person("Otto", 13f), "Pool: { is: Pool, left: 4, right: 18 }");
        var otto = home["Otto"];
        otto.SetupForStartMenu(swimming: true);
        // ToList runs the 400 steps once, here. A lazy sequence would step the game again for Min
        // and for Max, and only after the check on floating.
        var angles = Enumerable.Range(0, 400).Select(_ =>
        {
            home.Play.Step();
            return Maths.DeltaAngle(0f, otto.Node.Angle);
        }).ToList();
        Assert.True(otto.Water is { IsFloating: true, Floating.Frequency: > 2f });
        // He has to tilt more than one degree to both sides; a constant lean would not pass.
        Assert.True(angles.Min() < -1f && angles.Max() > 1f);
    }
}
