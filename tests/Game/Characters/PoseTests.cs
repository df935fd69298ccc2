using static Quarn.Characters.ArmAnimator;
using static Quarn.Characters.LegAnimator;
using static Quarn.Tests.Household;

namespace Quarn.Tests;

public sealed class PoseTests
{
    static float Swing(FollowLimb limb) => Maths.DeltaAngle(limb.StartAngleLocal, limb.Node.LocalAngle);

    [Fact]
    public void Limbs_trail_by_their_weight_within_their_limits_and_come_back()
    {
        using var home = new Household(Person("Mina", 2f));
        var (mina, limbs) = (home["Mina"], home["Mina"].Node.GetAllInChildren<FollowLimb>());
        var (light, heavy) = (mina.Legs.Left!.FollowLimb, mina.Legs.Right!.FollowLimb);
        (light.ReturnToStartRotationWeight, heavy.ReturnToStartRotationWeight) = (1f, 2f);

        Move(0.2f);
        Assert.Equal(-18f, Swing(light), 0.5f);
        Assert.Equal(-9f, Swing(heavy), 0.5f);
        Move(-5f);
        Assert.Equal(light.MaxCWAngleDeviation, Swing(light), 0.5f);
        Move(0f);
        Assert.All(limbs, limb => Assert.Equal(0f, Swing(limb), 0.2f));

        void Move(float eachStep)
        {
            for (var i = 0; i < 60; i++)
            {
                mina.Node.X += eachStep;
                home.Play.Step();
            }
        }
    }

    [Fact]
    public void Legs_bend_over_a_free_chair_only_and_a_chair_goes_before_a_bed()
    {
        using var home = new Household(Person("Mina", 3f) + Person("Otto", 18f), """
            Bed: { is: "Blue bed", at: [10, -4.3] }
            Chair: { is: "Red chair", at: [10, -4.5] }
            """);
        home.Do("down 1 'Mina'; move 1 'Chair' 0.4; expect 'Mina' state Pose Sitting");
        home.Do("move 1 0.2 0.2 0.3; expect 'Mina' state Pose Standing");
        home.Do("move 1 'Chair' 0.4; up 1; expect 'Mina' on 'Chair'");
        home.Do("down 1 'Otto'; move 1 'Chair' 0.4; expect 'Otto' state Pose Standing; up 1; expect 'Otto' on 'Bed'");
    }

    [Fact]
    public void Whoever_is_let_go_on_a_taken_seat_gets_the_free_one_beside_it()
    {
        using var game = new TestGame();
        game.Robot.Play("""
            goto "Crater"
            drag "Oolu" "Saucer ride"
            expect "Oolu" on "Saucer ride"
            drag "Zibbo" "Saucer ride"
            expect "Zibbo" on "Saucer ride"
            """);
    }

    [Theory]
    [InlineData("Left", 1, 0f, -1f)]
    [InlineData("Right", 1, 0f, 1f)]
    [InlineData("Left", -1, 0f, 1f)]
    [InlineData("Left", 1, 10f, -1f)]
    public void A_sleeper_lies_along_the_bed_with_the_crown_at_its_head(string headSide, int scale, float tilt, float headEnd)
    {
        using var home = new Household(Person("Mina", 3f), $$"""
            Bed: {
              is: "Blue bed", at: [10, -4.3], scale: [{{scale}}, 1], angle: {{tilt}}
              children: { Body: { children: { Mattress: { WorldSurface: { BedHeadSide: {{headSide}} } } } } }
            }
            """);
        home.Do("drag 'Mina' 'Bed'; expect 'Mina' on 'Bed'; wait 1");

        var mina = home["Mina"];
        var crown = mina.Node.PointToWorld(new Vector2(0f, mina.WorldCollisionDetector.GroundCollisionBox!.GetHeight()));
        var pillow = new Vector2(headEnd * 1.95f, 1.1f + mina.SitDetectionArea.GetWidth() / 2f);
        var wanted = new Vector2(10f, -4.3f) + pillow.Turned(tilt);
        Assert.Equal(0f, Vector2.Distance(wanted, crown), 0.02f);

        var (upper, lower) = headSide == "Left" ? (mina.Arms.Right!, mina.Arms.Left!) : (mina.Arms.Left!, mina.Arms.Right!);
        Assert.Equal((ArmStateEnum.Sleeping, ArmStateEnum.Straight), (upper.ArmState, lower.ArmState));
        var blanket = Things.Find("Bed/Blanket");
        Assert.True(upper.Node.Z < blanket.Z && blanket.Z < lower.Node.Z, "Only the upper arm lies on the blanket.");
        Assert.Equal(1, blanket.Need<MeshAnimator>().CurrentFrame);

        home.Do("drag 'Mina' world 3 -5; wait 0.5");
        Assert.Equal(0, blanket.Need<MeshAnimator>().CurrentFrame);
        Assert.Null(upper.DepthSorting.OverrideSortParent);
        Assert.True(mina.PartHelper.Rig[BodyPart.LeftPant]!.SvgMeshInterface.On);
    }

    [Fact]
    public void A_baby_in_the_arms_of_a_sleeper_who_sits_up_sleeps_and_wakes_too()
    {
        using var home = new Household(Person("Rosa", 3f) + Person("Pip", 17f), """Bed: { is: "Moon bed", at: [10, -4.3] }""");
        home.Do("drag 'Pip' 'Rosa'; drag 'Rosa' 'Bed'; expect 'Rosa' state IsAsleep true; expect 'Pip' state IsAsleep true");
        home.Do("restart; goto 'House'; expect 'Pip' state IsAsleep true");
        home.Do("drag 'Rosa' world 3 -5; expect 'Pip' held by 'Rosa'; expect 'Pip' state IsAsleep false");
    }

    [Fact]
    public void Whoever_is_flicked_from_the_shelf_into_bed_falls_from_the_finger_and_is_whole_until_the_landing()
    {
        using var home = new Household(Person("Mina", 3f, place: "SideWalk"), """Bed: { is: "Blue bed", at: [10, -4.3] }""");
        home.Do("shelf find 'Mina'; down 1 'Mina'; move 1 0.47 0.3 0.02; up 1");

        var (mina, blanket) = (home["Mina"], Things.Find("Bed/Blanket").Need<MeshAnimator>());
        while (mina.Falling)
        {
            Assert.True(mina.Footprint.Min.Y > -5f, "She comes from under the floor.");
            Assert.Equal((0, true), (blanket.CurrentFrame, mina.PartHelper.Rig[BodyPart.LeftPant]!.SvgMeshInterface.On));
            home.Play.Step();
        }
        home.Do("expect 'Mina' on 'Bed'");
        Assert.Equal((1, false), (blanket.CurrentFrame, mina.PartHelper.Rig[BodyPart.LeftPant]!.SvgMeshInterface.On));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void What_the_lower_hand_holds_lies_above_the_mattress_and_can_be_taken(int scale)
    {
        using var home = new Household(Person("Ada", 3f), $$"""
            Bed: { is: "Big bed", at: [10, -4.3], scale: [{{scale}}, 1] }
            Teddy: { is: Teddy, at: [17, -5] }
            """);
        home.Do("drag 'Teddy' 'Ada/LeftHand'; drag 'Ada' 'Bed'");
        foreach (var script in (string[])["wait 1", "restart; goto 'House'; wait 1"])
        {
            home.Do(script);
            var mattress = home["Ada"].Node.Parent!;
            Assert.True(Thing("Teddy").Footprint.Min.Y > mattress.Y);
        }

        home.Do("drag 'Teddy' world 17 -5; expect 'Teddy' at 17 -5; expect 'Ada' state IsAsleep true");
        Assert.Equal(Vector3.One, Thing("Teddy").Node.Scale);
        Assert.Equal(1f, home["Ada"].Arms.Left!.Node.LocalScaleX);
    }

    [Fact]
    public void A_bath_seats_two_and_shows_no_legs()
    {
        using var home = new Household(Person("Ada", 3f) + Person("Mina", 17f), "Bath: { is: Bath, at: [10, -4.3] }");
        foreach (var name in (string[])["Ada", "Mina"])
        {
            home.Do($"drag '{name}' world 10 -3.5; expect '{name}' on 'Bath'");
            Assert.False(home[name].PartHelper.Rig[BodyPart.LeftPant]!.SvgMeshInterface.On);
        }
    }

    [Fact]
    public void A_sleeper_snores_takes_nothing_and_wakes_under_the_finger()
    {
        using var home = new Household(Person("Ada", 10f, -3.2f), """
            Bed: { is: "Big bed", at: [10, -4.3] }
            Apple: { is: "Red apple", at: [3, -5] }
            """);
        var ada = home["Ada"];
        bool Snores() => AudioHelper.GetParametersForClip(ResourcePackageGeneral.Instance!.Sfx_SleepAdult, ada.Node) is not null;

        home.Do("tap 'Ada'; drag 'Apple' 'Ada'; wait 6; expect 'Apple' not held by 'Ada'");
        Assert.True(Snores());
        Assert.Equal(FaceExpressionEnum.Sleepy, ada.FaceAnimator.Expression);

        home.Do("down 1 'Ada'; move 1 0.5 0.3 0.3; wait 0.3");
        Assert.True(ada.TouchParser!.CBArea!.Contains(Game.MainCamera!.ScreenToWorld(Game.World.Input.Touches[0].Position)));
        Assert.True(ada.FaceAnimator.Expression is FaceExpressionEnum.Happy or FaceExpressionEnum.Surprised);
        Assert.False(Snores());
        home.Do("expect 'Ada' state Expression Neutral; expect 'Ada/ArmRight' state ArmState Straight");
    }

    [Fact]
    public void Only_an_open_toilet_counts_and_its_lid_stays_open_under_the_sitter()
    {
        using var home = new Household(Person("Otto", 3f), "Toilet: { is: Toilet, at: [10, -4.3] }");
        home.Do("drag 'Otto' 'Toilet'; expect 'Otto' on 'Toilet'; expect 'Otto' state SittingOnToilet false");
        home.Do("drag 'Otto' world 3 -5; tap 'Toilet/Lid'; wait 0.5");
        home.Do("drag 'Otto' 'Toilet'; expect 'Otto' state SittingOnToilet true");
        home.Do("wait 2; tap 'Toilet/Lid'; tap 'Otto'");

        var sounds = ResourcePackageGeneral.Instance!;
        var noises = sounds.Sfx_Farts.Append(sounds.Sfx_PutInToilet);
        Assert.Contains(AudioManager.AllActiveParams, sound => noises.Contains(sound.Clip));
        home.Do("wait 1; expect 'Otto' state Active true; drag 'Otto' world 3 -5; expect 'Otto' state SittingOnToilet false");
    }

    [Fact]
    public void Empty_hands_go_up_for_whoever_is_let_go_on_a_stage()
    {
        using var home = new Household(Person("Mina", 3f) + Person("Mossel", 18f), """
            Stage: { at: [10, -5], CollisionArea: { BoxTestRect: [[-3, -1], [3, 1]] }
              ArmRaiseArea: { Expression: Happy, OnlyOnRelease: true } }
            Apple: { is: "Red apple", at: [15, -5.5] }
            """);
        var (left, right) = (home["Mina"].Arms.Left!, home["Mina"].Arms.Right!);
        home.Do("down 1 'Mina'; move 1 0.4 0.78 0.4");
        Assert.False(left.FollowLimb.HandsUp);

        home.Do("up 1; drag 'Mossel' world 12.5 -5; wait 1.5; expect 'Mina' state DefaultExpression Happy");
        Assert.Equal(245f, left.Node.LocalAngle, 0.5f);
        Assert.Equal(115f, right.Node.LocalAngle, 0.5f);
        var paw = home["Mossel"].Arms.Left!;
        Assert.Equal((ArmStateEnum.Holding, false), (paw.ArmState, paw.FollowLimb.HandsUp));

        home.Do("drag 'Apple' 'Mina/LeftHand'; expect 'Apple' held by 'Mina'");
        Assert.Equal((false, true), (left.FollowLimb.HandsUp, right.FollowLimb.HandsUp));
        home.Do("drag 'Mina' world 3 -5; expect 'Mina' state DefaultExpression Neutral");
        Assert.False(right.FollowLimb.HandsUp);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_cart_hides_a_leg_and_bends_an_arm_also_after_a_restart(bool isMirrored)
    {
        using var home = new Household(Person("Mina", 3f), """
            Cart: { is: "Red chair", at: [10, -4.3], children: { Body: { children: {
              Seat: { WorldSurface: { LegToHide: Right, ArmToRaise: Right } }
              Far: { ComponentContainer: { DepthSorting: { SortInHierarchy: Back } }
                OverrideSortBehaviour: { Owner: "../Seat" } }
            } } } }
            """);
        Thing("Cart").ScaleComponent.Mirror(isMirrored);
        foreach (var script in (string[])["drag 'Mina' 'Cart'; wait 1", "restart; goto 'House'"])
        {
            home.Do(script);
            Assert.Equal(isMirrored, home["Mina"].Node.Scale.X < 0f);
            var arm = home["Mina"].Arms.Right!;
            Assert.Equal(ArmStateEnum.Holding, arm.ArmState);
            Assert.True(arm.Node.Z > Things.Find("Cart/Body").Z);
            Assert.False(home["Mina"].PartHelper.Rig[BodyPart.LegRightMesh]!.SvgMeshInterface.On);
        }

        home.Do("drag 'Mina' world 3 -5; expect 'Mina/ArmRight' state ArmState Straight");
        Assert.True(home["Mina"].PartHelper.Rig[BodyPart.LegRightMesh]!.SvgMeshInterface.On);
    }

    [Theory]
    [InlineData("Red chair", LegStateEnum.Sitting)]
    [InlineData("Big bed", LegStateEnum.Sleeping)]
    public void Whoever_loses_the_seat_or_bed_stands_on_the_floor(string furniture, LegStateEnum pose)
    {
        using var home = new Household(Person("Mina", 3f), $$"""Rest: { is: "{{furniture}}", at: [10, -4.3] }""");
        home.Do("drag 'Mina' 'Rest'; wait 1");
        Assert.Equal(pose, home["Mina"].Pose);

        home.Do("discard 'Rest'; wait 1; expect everything rests");
        Assert.Equal((LegStateEnum.Standing, 0f), (home["Mina"].Pose, home["Mina"].Node.Angle));
        Assert.False(home["Mina"].DepthSorting.IsAttached);
    }

    [Fact]
    public void Skis_are_for_one()
    {
        using var home = new Household(Person("Mina", 3f) + Person("Otto", 6f), "Skis: { is: \"Red skis\", at: [10, -5.3] }");
        home.Do("drag 'Mina' 'Skis'; expect 'Mina' on 'Skis'");
        home.Do("drag 'Otto' 'Skis'; expect 'Otto' on 'Floor'; expect 'Mina' on 'Skis'");
    }

    [Fact]
    public void Legs_on_skis_change_places_with_the_direction()
    {
        using var home = new Household(Person("Mina", 3f),
            """Skis: { is: "Pink rug", at: [10, -5.5], TagBehaviour: { Tags: [FlipRightLeg] } }""");
        var (left, right) = (home["Mina"].Legs.Left!.Node, home["Mina"].Legs.Right!.Node);
        home.Do("drag 'Mina' world 9 -5.1; expect 'Mina' on 'Skis'");
        Assert.Equal((LegStateEnum.Skiing, 1f, -1f), (home["Mina"].Pose, left.LocalScaleX, right.LocalScaleX));

        home.Do("down 1 'Skis'; move 1 0.25 0.9 0.2");
        Assert.Equal((-1f, 1f), (left.LocalScaleX, right.LocalScaleX));
    }

    [Fact]
    public void A_walker_hops_and_waddles_to_its_goal_and_ends_upright()
    {
        using var home = new Household(Person("Mina", 3f));
        var (walking, node) = (home["Mina"].WalkingComponent, home["Mina"].Node);
        var seen = new List<(float Y, float Tilt)>();
        walking.WalkTo(new(6f, Floor));
        home.Play.WaitUntil("she is there", () =>
        {
            seen.Add((node.Y, Maths.DeltaAngle(0f, node.Angle)));
            return !walking.IsWalking;
        });
        home.Play.Step(10);

        Assert.InRange(seen.Count, 23, 26);
        Assert.InRange(seen.Max(step => step.Y) - Floor, 0.2f, 0.3f);
        Assert.True(seen.Min(step => step.Tilt) < -2f && seen.Max(step => step.Tilt) > 0.5f);
        Assert.Equal((Floor, 0f), (node.Y, node.Angle));
    }

    [Fact]
    public void A_dragged_horse_jumps_over_an_obstacle_and_comes_down_when_let_go()
    {
        using var home = new Household("", """
            Horse: { is: "Rocking horse", at: [4, -5]
              JumpDetector: { JumpDetectionArea: ".:CollisionArea", RotateOverJump: true, Rotation: 20 } }
            Hurdle: { at: [10.7, -5], CollisionArea: { BoxTestRect: [[-0.5, 0], [0.5, 8]] }, CollisionAreaHolder: { Area: "." } }
            """);
        var body = Things.Find("Horse/Body");
        (string, float)[] ride =
            [("down 1 'Horse'; move 1 0.5 0.7 0.3", 20f), ("move 1 0.8 0.7 0.3", 0f), ("move 1 0.5 0.7 0.3; up 1", 0f)];
        foreach (var (script, angle) in ride)
        {
            home.Do($"{script}; wait 0.5");
            Assert.Equal(0f, Maths.DeltaAngle(angle, body.LocalAngle), 0.1f);
        }
    }
}
