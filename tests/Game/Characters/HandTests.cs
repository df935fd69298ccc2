/*
 * Puts things into characters' hands and checks which hand holds them, at what angle and place,
 * and whether they and the faces behind them can be seen. Many tests share the household that With
 * builds: a character called Kim with a chosen look, a Toy with adjustable attach settings and a
 * Pear to compare or swap it with. Robot scripts do most of the dragging, and a finger that is not
 * lifted stays down for the next script. Direct calls serve where a test needs exact timing or
 * goes through many templates.
 */
using static Quarn.Tests.Household;

namespace Quarn.Tests;

public sealed class HandTests
{
    /// <summary>
    /// The holder is named Kim whatever the look, so scripts need not change with it. The settings
    /// land inside Attachable and the extra text beside Item in the Toy's template. With two dollar
    /// signs, single braces are plain text and only double ones insert a value.
    /// </summary>
    static Household With(string holder, string settings = "", string more = "") => new(
        Person("Kim", 10f, look: holder),
        """
        Toy: { is: Toy, at: [4, -5.5] }
        Pear: { is: Pear, at: [17, -5.5] }
        """,
        $$"""
        Toy: {
          is: Teddy, {{more}} Item: { Attachable: { {{settings}} } }
          children: { Handle: { at: [0.2, 0.6] }, Open: { active: false } }
        }
        """);

    [Theory]
    [InlineData("Mina", "Right", 330f, true)]
    [InlineData("Mina", "Left", 40f, false)]
    [InlineData("Pip", "Right", 10f, true)]
    public void A_reaching_hand_takes_a_thing_by_its_handle(string holder, string side, float angle, bool isMirrored)
    {
        using var home = With(holder, more: "handle: Right", settings: """
            HoldingPivotTransform: Handle, HeldRotationRightHand: -30, HeldRotationLeftHand: 40
            UseBabyRotation: true, BabyHeldRotationRightHand: 10
            """);
        var (hand, toy) = (Things.Find($"Kim/{side}Hand").Need<Hand>(), Thing("Toy"));
        // This point lies 0.45 outwards from the middle of the hand's area, to the right for the
        // right hand and to the left for the left. The finger stays down there, so the arm has to
        // reach for a thing that is not yet given.
        var beside = hand.HandArea!.GetWorldCenter() + new Vector2(side == "Right" ? 0.45f : -0.45f, -0.2f);
        home.Do(FormattableString.Invariant($"down 1 'Toy'; move 1 world {beside.X} {beside.Y} 0.4"));
        Assert.Equal(toy.Node, hand.FollowLimb!.TargetItem);
        home.Do("wait 0.5");
        var outwards = Maths.DeltaAngle(hand.FollowLimb.StartAngleLocal, hand.FollowLimb.Node.LocalAngle);
        // The two arms swing outwards with opposite signs. Turning the sign for the left one lets
        // a single range serve both.
        Assert.InRange(side == "Right" ? outwards : -outwards, 10f, 60f);

        home.Do("up 1; wait 1.5");
        Assert.Null(hand.FollowLimb.TargetItem);
        Assert.Equal(isMirrored, toy.ScaleComponent.Mirrored);
        // The held rotation of -30 reads as 330 on the node. Pip is a baby and gets the 10 of the
        // baby setting instead.
        Assert.Equal(angle, toy.Node.Angle, 0.5f);
        // Mirroring turns the handle's x from 0.2 to -0.2. The fist, measured in the toy's own
        // space, must lie on that point.
        var handle = new Vector2(isMirrored ? -0.2f : 0.2f, 0.6f);
        Assert.Equal(0f, Vector2.Distance(toy.Node.PointToLocal(hand.Node.Position2D), handle), 0.01f);
    }

    [Fact]
    public void A_thing_that_opens_in_the_hand_shuts_when_taken_and_a_vanished_one_frees_the_arm()
    {
        using var home = With("Mina", "ToggleObject: Open");
        home.Do("drag 'Toy' 'Kim'; expect 'Toy/Open' state Active true; expect 'Kim/ArmRight' state ArmState Holding");
        home.Do("drag 'Toy' world 4 -5; expect 'Toy/Open' state Active false; drag 'Pear' 'Kim'; expect 'Pear' held by 'Kim'");
        // The pear vanishes without being dragged out of the hand. The arm must notice this by
        // itself, or it would stay bent and refuse the toy.
        OvraDestroyer.Destroy(Thing("Pear"));
        home.Do("expect 'Kim/ArmRight' state ArmState Straight; drag 'Toy' 'Kim'; expect 'Toy' held by 'Kim/RightHand'");
    }

    [Fact]
    public void A_kite_trails_in_the_hinder_hand_and_changes_places_with_what_is_there()
    {
        using var home = With("Ada", "MoveToHandInDragDirection: true, ToggleObject: Open");
        // Finger 1 stays down to the end of the test, so Kim is first dragged right and then left.
        // The toy belongs in the hand that trails: the left one on the way right, the right one on
        // the way back. The pear must give way each time.
        home.Do("drag 'Toy' 'Kim/RightHand'; drag 'Pear' 'Kim/LeftHand'; down 1 'Kim'; move 1 0.8 0.6 0.3");
        home.Do("expect 'Toy' held by 'Kim/LeftHand'; expect 'Pear' held by 'Kim/RightHand'");
        home.Do("expect 'Toy/Open' state Active true");
        home.Do("move 1 0.3 0.6 0.3; expect 'Toy' held by 'Kim/RightHand'; expect 'Kim/LeftHand' state CurrentObject Pear");
    }

    [Fact]
    public void A_stick_reaches_the_ground_and_keeps_the_arm_still()
    {
        using var home = With(
            "Albert",
            "MoveHoldTransformToKeepItemGrounded: true, ForceLimbMovementFrozen: true",
            """drawing: "Playset/broom",""");
        home.Do("drag 'Toy' 'Kim'; wait 1.5");
        Assert.Equal(Floor, Thing("Toy").Footprint.Min.Y, 0.02f);

        // Dragging the holder would normally let the arm swing. The frozen setting has to keep it
        // within 0.2 degrees of its starting angle.
        home.Do("down 1 'Kim'; move 1 0.8 0.6 0.3");
        var arm = home["Kim"].Arms.Right!.FollowLimb;
        Assert.Equal(arm.StartAngleLocal, arm.Node.LocalAngle, 0.2f);
    }

    [Fact]
    public void A_thing_hears_of_its_holders_drag_only_if_it_asks_to()
    {
        using var home = With("Ada");
        home.Do("drag 'Toy' 'Kim'; drag 'Pear' 'Kim'; wait 0.5");
        var toy = Thing("Toy");
        toy.DoOnHoldInCharacterHands = toy.DoOnMoveInCharacterHands = toy.DoOnReleaseInCharacterHands = true;
        // The pear is held and dragged just like the toy but has this flag cleared, so any word
        // from it would show up as an extra entry below.
        Thing("Pear").DoOnMoveInCharacterHands = false;
        // A set, because an event may come many times during one drag and only whether it came
        // matters.
        var heard = new HashSet<string>();
        foreach (var item in (Item[])[toy, Thing("Pear")])
        {
            item.OnCarriedStill += () => heard.Add($"{item.Node.Name} held");
            item.OnCarriedAlong += _ => heard.Add($"{item.Node.Name} moved");
            item.OnCarryEnded += () => heard.Add($"{item.Node.Name} let go");
        }

        home.Do("down 1 'Kim'; move 1 0.3 0.5 0.3; wait 0.5; up 1");
        // The entries are sorted by their text, not by time, which is why "let go" stands before
        // "moved".
        Assert.Equal(["Toy held", "Toy let go", "Toy moved"], heard.Order());
    }

    [Fact]
    public void Hands_refuse_furniture_what_is_not_for_their_age_and_all_people_but_babies()
    {
        using var home = new Household(
            Person("Mina", 10f) + Person("Pip", 15f) + Person("Lulu", 18f) + Person("Otto", 2f),
            """
            Knife: { is: Knife, at: [4, -5.5] }
            Stool: { is: "Blue stool", at: [6, -5] }
            """,
            "Knife: { is: Fork, Item: { Attachable: { CharactersAllowedToHoldFlags: [Adults, OldPeople] } } }");
        (string, string)[] offers = [("Knife", "Mina"), ("Otto", "Mina/LeftHand"), ("Stool", "Mina"), ("Lulu", "Pip")];
        foreach (var (thing, holder) in offers)
            home.Do($"drag '{thing}' '{holder}'; wait 0.5; expect '{thing}' not held by '{holder}'");
        // Pip was refused this same baby, so the refusal lay with the holder and not with Lulu.
        home.Do("drag 'Lulu' 'Mina'; expect 'Lulu' held by 'Mina'");
    }

    [Fact]
    public void One_armful_is_hugged_and_all_else_is_held_out_whichever_came_first()
    {
        using var home = new Household(Person("Ada", 10f), """
            Teddy: { is: Teddy, at: [4, -5.5] }
            Book: { is: "Red book", at: [15, -5.5] }
            Cup: { is: "Red cup", at: [17, -5.5] }
            """);
        (string Script, bool Left, bool Right)[] steps =
        [
            ("drag 'Book' 'Ada/RightHand'", false, true), ("drag 'Teddy' 'Ada/LeftHand'", true, false),
            ("restart; goto 'House'", true, false), ("drag 'Teddy' world 4 -5.5; drag 'Cup' 'Ada/LeftHand'", false, true),
        ];
        // Each step starts from the hands as the last one left them. The book is hugged while
        // alone, held out once the teddy comes, still held out after a restart, and hugged again
        // when a cup replaces the teddy.
        foreach (var (script, left, right) in steps)
        {
            home.Do($"{script}; wait 1");
            Assert.Equal((left, right), (home["Ada"].Arms.Left!.IsHugging, home["Ada"].Arms.Right!.IsHugging));
            // Checks the flag against the picture: Ada stands at x 10, so a hugged book has its
            // middle within 0.4 of that and one held out does not.
            Assert.Equal(right, MathF.Abs(Thing("Book").Footprint.Center.X - 10f) < 0.4f);
        }
    }

    [Fact]
    public void What_was_taken_from_a_raised_fist_can_be_given_back_there()
    {
        using var home = With("Ada", "Hold: HeldOut");
        home.Do("drag 'Toy' 'Kim/LeftHand'; wait 1");
        // Notes where the toy's foot is while the fist is raised. The offers below all let go at
        // this very point, even after the hand is empty.
        var held = Things.FootOf(Thing("Toy").Node);
        var offer = FormattableString.Invariant($"move 1 world {held.X} {held.Y} 0.4; up 1; wait 1");
        home.Do($"down 1 'Toy'; move 1 0.8 0.5 0.4; {offer}; expect 'Toy' held by 'Kim/LeftHand'");
        // The pear let go at the same point must fall. The remembered place is there for the toy
        // that was taken from it, not for whatever comes by.
        home.Do($"drag 'Toy' world 4 -5.5; down 1 'Pear'; {offer}; expect 'Pear' on 'Floor'");
        home.Do($"down 1 'Toy'; {offer}; expect 'Toy' held by 'Kim/LeftHand'");
    }

    [Fact]
    public void A_baby_is_fed_with_what_it_hugs_below_its_mouth()
    {
        using var home = new Household(Person("Pip", 10f), """Apple: { is: "Red apple", at: [4, -5.5] }""");
        home.Do("drag 'Apple' 'Pip/LeftHand'; wait 1; expect 'Apple' held by 'Pip'");
        home.Do("down 1 'Apple'; move 1 'Pip/Mouth' 0.5; wait 0.5; up 1; expect 'Apple' missing");
    }

    [Fact]
    public void Two_things_let_go_in_one_step_do_not_share_a_hand()
    {
        using var home = With("Mina");
        home.Do("down 1 'Toy'; down 2 'Pear'; move 1 'Kim/RightHand' 0.3; move 2 'Kim/RightHand' 0.3");
        // Both fingers lift before the next step, so the two things are let go in the same one.
        // The touches are copied first because lifting a finger may change the list during the
        // loop.
        foreach (var touch in Game.World.Input.Touches.ToArray()) Game.World.Input.FingerUp(touch.Finger, touch.Position);
        home.Play.Step(60);
        Assert.Single(home["Kim"].Arms.Right!.Hand.Node.Children);
    }

    [Fact]
    public void A_plate_that_is_held_only_when_laden_drops_when_it_is_emptied()
    {
        using var home = new Household(
            Person("Ada", 10f),
            """
            Plate: { is: Platter, at: [4, -5.5] }
            Cookie: { is: Cookie, under: "/Plate/Body/Top" }
            """,
            """Platter: { is: "Red plate", Item: { Attachable: { OnlyWhenStacked: true } } }""");
        home.Do("drag 'Plate' 'Ada'; expect 'Plate' held by 'Ada'; wait 1.5");
        // Measured as a difference from zero, so an angle of 359.8 counts as 0.2 off level and
        // passes.
        Assert.Equal(0f, Maths.DeltaAngle(0f, Thing("Plate").Node.Angle), 0.5f);

        // After the restart the cookie must count as lying on the plate before the hand decides
        // whether to keep it, or the plate would drop.
        home.Do("restart; goto 'House'; wait 1; expect 'Plate' held by 'Ada'");
        home.Do("drag 'Cookie' world 17 -5; expect 'Plate' on 'Floor'; drag 'Plate' 'Ada'; wait 0.5; expect 'Plate' on 'Floor'");
    }

    [Fact]
    public void A_flag_is_held_by_its_stick_and_flies_outwards()
    {
        using var home = new Household(Person("Ada", 10f), """Flag: { is: "Club pennant", at: [4, -5.5] }""");
        // Left comes twice to show that the flag also turns back after it has been in the right
        // hand.
        foreach (var (side, outwards) in new[] { ("Left", -1f), ("Right", 1f), ("Left", -1f) })
        {
            home.Do($"drag 'Flag' 'Ada/{side}Hand'; wait 1.5");
            var fist = Thing("Flag").HeldBy!.Node.Position2D;
            // Multiplying by the outward sign makes both sides positive: 0.25 to the left of the
            // left fist gives -0.25 times -1, which is 0.25.
            Assert.InRange((Thing("Flag").Node.X - fist.X) * outwards, 0.2f, 0.3f);
        }
    }

    [Fact]
    public void What_a_baby_hugs_in_the_bath_is_seen_above_the_water()
    {
        using var home = new Household(Person("Pip", 14f), """
            Bath: { is: Bath, at: [8, -4.3] }
            Duck: { is: Duck, at: [17, -5.5] }
            """);
        home.Do("drag 'Pip' 'Bath'; wait 1; drag 'Duck' 'Pip/LeftHand'; wait 1; expect 'Duck' held by 'Pip/LeftHand'");

        Assert.InRange(Drawn.ShareInView(Household.Thing("Duck").Node), 0.3f, 1f);
    }

    [Theory]
    [InlineData("Pool: { is: Pool, left: 6, right: 14 }", 10f)]
    [InlineData("Bath: { is: Bath, at: [10, -4.3] }", 9f)]
    public void What_hangs_by_its_handle_is_held_above_the_water_and_hangs_again_on_land(string water, float x)
    {
        using var home = new Household(Person("Mina", 2f), $$"""
            {{water}}
            Bucket: { is: "Red bucket", at: [4, -5.5] }
            """);
        home.Do("drag 'Bucket' 'Mina'; wait 1");
        var hangs = HeightOfFist();
        var takeAndGive = "drag 'Bucket' world 4 -5.5; drag 'Bucket' 'Mina'";
        // Three ways for the bucket to be held in the water: carried in, loaded there after a
        // restart, and given anew to somebody already bathing. Each must lead to the same grip.
        foreach (var way in (string[])[$"drag 'Mina' world {x} -3", "restart; goto 'House'", takeAndGive])
        {
            home.Do($"{way}; wait 2; expect 'Bucket' held by 'Mina'");
            var bucket = Thing("Bucket").Footprint;
            var surface = home["Mina"].IsInWater ? home["Mina"].Water.WaterLineHeight : float.MinValue;
            Assert.InRange(bucket.Center.Y, surface, float.MaxValue);
            Assert.InRange(Drawn.ShareInView(Thing("Bucket").Node), 0.5f, 1f);
        }

        home.Do("drag 'Mina' world 2 -5; wait 1");
        // On land the fist must be back at the height on the bucket that it had before the bath.
        Assert.Equal(hangs, HeightOfFist(), 0.02f);

        // Gives the fist's height in the bucket's own space, so it tells where the bucket is
        // gripped wherever Mina stands.
        static float HeightOfFist() => Thing("Bucket").Node.PointToLocal(Thing("Bucket").HeldBy!.Node.Position2D).Y;
    }

    [Fact]
    public void What_a_bather_holds_is_not_lost_behind_a_neighbour()
    {
        using var home = new Household(Person("Mossel", 2f) + Person("Otto", 4f), """
            Bath: { is: Bath, at: [10, -4.3] }, Bucket: { is: "Red bucket", at: [6, -5.5] }
            """);
        home.Do("drag 'Mossel' 'Bath/Seat'; drag 'Bucket' 'Otto/LeftHand'; drag 'Otto' 'Bath/Tap end'; wait 1");
        home.Do("expect 'Mossel' on 'Bath/Seat'; expect 'Otto' on 'Bath/Tap end'; expect 'Bucket' held by 'Otto'");
        Assert.InRange(Drawn.ShareInView(Thing("Bucket").Node), 0.3f, 1f);
    }

    [Fact]
    public void A_rider_carries_a_baby_where_it_does_not_hide_the_pony()
    {
        using var home = new Household(Person("Ada", 10f) + Person("Pip", 17f), """
            Pony: { is: Pony, at: [10, -5.5] }
            Cup: { is: "Red cup", at: [4, -5.5] }
            """);
        // On the pony the rider chooses the hand, not the finger. A baby alone goes to the right
        // hand though it was offered to the left, and with a cup there too the baby takes the left
        // and the cup the right, whichever came first.
        home.Do("drag 'Ada' 'Pony'; wait 2; drag 'Pip' 'Ada/LeftHand'; wait 1; expect 'Pip' held by 'Ada/RightHand'");
        home.Do("drag 'Cup' 'Ada/LeftHand'; wait 1; expect 'Pip' held by 'Ada/LeftHand'; expect 'Cup' held by 'Ada/RightHand'");
        home.Do("drag 'Pip' world 17 -5.5; drag 'Pip' 'Ada/LeftHand'; wait 1; expect 'Pip' held by 'Ada/LeftHand'");
        home.Do("drag 'Pip' world 17 -5.5; drag 'Cup' world 4 -5.5");
        home.Do("drag 'Cup' 'Ada/RightHand'; expect 'Cup' held by 'Ada/LeftHand'");
        home.Do("drag 'Pip' 'Ada/RightHand'; wait 1; expect 'Pip' held by 'Ada/LeftHand'; expect 'Cup' held by 'Ada/RightHand'");

        // Here both are given on foot, with the baby offered to the right hand. Mounting must then
        // sort them as if they had been given in the saddle.
        home.Do("drag 'Ada' world 16 -5.5; drag 'Cup' world 4 -5.5; drag 'Pip' 'Ada/RightHand'; drag 'Cup' 'Ada/LeftHand'");
        home.Do("drag 'Ada' 'Pony'; wait 2; expect 'Pip' held by 'Ada/LeftHand'; expect 'Cup' held by 'Ada/RightHand'");
    }

    [Theory]
    [InlineData("Ada", "")]
    [InlineData("Pip", "")]
    [InlineData("Albert", "")]
    [InlineData("Ada", "drag 'Ada' 'Pony'; drag 'Cup' 'Ada'")]
    [InlineData("Pip", "drag 'Pip' 'Bruno/LeftHand'")]
    [InlineData("Pip", "drag 'Pip' 'Bruno/RightHand'")]
    public void Whatever_is_held_is_drawn_where_the_fist_closes_and_hides_no_eye(string holder, string place)
    {
        const float halfFist = 0.18f;
        using var home = new Household(Person(holder, 10f) + Person("Bruno", 17f), """
            Pony: { is: Pony, at: [6, -5.5] }
            Cup: { is: "Red cup", at: [4, -5.5] }
            """);
        home.Do($"{place}; wait 2");
        var hand = home[holder].Arms.Right!.Hand;
        // The eyes are measured once, after everybody has settled, and the pony's count too, since
        // a rider's hands are near its head.
        Vector2[] eyes = [.. EyesOf(home[holder].FaceAnimator), .. EyesOf(Things.Find("Pony").Need<Pet>().FaceAnimator!)];
        foreach (var template in Game.Content.Templates)
        {
            // Leaves out what cannot be dragged or does not go into a hand. A template without an
            // Item fails the pattern as well.
            if (template.Root.Get<Item>() is not { Drag.Enabled: true, Attachable.AttachToHand: true }) continue;
            if (template.Root.Get<FitToDrawing>()?.Drawing is null) continue;

            var thing = template.Instantiate().Need<Item>();
            // Without turning time the thing has its held angle after the single step below.
            thing.RotateLerpTime = 0f;
            thing.AttachTo(hand.Node);
            home.Play.Step();
            // A thing before the chest is hugged and need not be drawn at the fist, but the eye
            // check below still holds for it.
            Assert.True(
                hand.IsBeforeChest || thing.Node.IsDrawnAt(hand.Node.Position2D, within: halfFist),
                $"{template.Name} is held beside its drawing. It needs a grip.");
            Assert.False(Array.Exists(eyes, eye => thing.Node.IsDrawnAt(eye)), $"{template.Name} hides an eye. It needs a grip.");
            // Empties the hand at once, so the next template does not meet this one there.
            thing.Node.DestroyAtOnce();
        }
    }

    [Theory]
    [InlineData("LeftHand")]
    [InlineData("RightHand")]
    public void A_baby_in_a_childs_arms_hides_no_eye_even_with_spiky_hair(string hand)
    {
        using var home = new Household(Person("Mina", 10f) + Person("Zeno", 15f));
        home.Do($"drag 'Zeno' 'Mina/{hand}'; wait 1; expect 'Zeno' held by 'Mina'");
        Assert.All(EyesOf(home["Mina"].FaceAnimator), eye => Assert.False(home["Zeno"].Node.IsDrawnAt(eye)));
    }

    /// <summary>
    /// Takes two points at mid-height, each half an eye in from an end of the drawn pair. Eyes that
    /// span x 9.5 to 10.5 give 9.62 and 10.38.
    /// </summary>
    static Vector2[] EyesOf(FaceAnimator animator)
    {
        const float halfEye = 0.12f;
        var face = animator.Node.Find("Eyes")!.Need<SvgMeshInterface>().Bounds.Rect;
        return [face.Center with { X = face.Min.X + halfEye }, face.Center with { X = face.Max.X - halfEye }];
    }

    [Theory]
    [InlineData("Ada", 0f, DirectionX.Left)]
    [InlineData("Ada", 21.4f, DirectionX.Right)]
    [InlineData("Chair", 0f, DirectionX.Left)]
    public void At_an_end_of_the_place_the_outer_hand_is_seen(string carried, float end, DirectionX side)
    {
        using var home = new Household(Person("Ada", 10f, -4.6f), """Chair: { is: "Red chair", at: [4, -4.5] }""");
        // In this case Ada is moved by the chair she sits on, so the limit must allow for the
        // sitter's hands and not just for the chair.
        if (carried == "Chair") home.Do("drag 'Ada' 'Chair'; expect 'Ada' on 'Chair'");

        home.Do(FormattableString.Invariant($"drag '{carried}' world {end} -5; expect everything rests; wait 1"));

        var hand = home["Ada"].Arms.On(side)!.Hand.Node.X;
        // Takes the distance to the nearer end: a hand at 21 gives 0.4. A hand beyond an end gives
        // a negative number and fails.
        Assert.InRange(MathF.Min(hand, 21.4f - hand), 0.15f, 0.6f);
    }
}
