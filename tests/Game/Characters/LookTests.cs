/*
 * Checks how a figure is put together from drawings: which clothes, hair, limbs and skin colours
 * end up on which body part. The tests go through Mannequin, which builds a scene with one figure,
 * changes its look through Parts, then reads back the visible drawing with Shows or the mesh
 * itself with the indexer. A drawing name may end in a dot and a frame number, so one string can
 * prove both the choice and the pose. The last test needs no figure and runs the content check on
 * faulty text instead.
 */
using static Quarn.Characters.BodyPart;
using Category = Quarn.Characters.CharacterFeatureCategoryEnum;

namespace Quarn.Tests;

public sealed class LookTests
{
    [Fact]
    public void Clothes_are_cut_for_the_wearer_and_take_the_pose_of_the_limbs()
    {
        using var kim = new Mannequin("is: Rosa");
        // Only the left limbs go to frame 1. The right sleeve must therefore still end in .0
        // below, which proves that a garment copies the frame of its own limb.
        kim[ArmLeftMesh].Jump(1);
        kim[LegLeftMesh].Jump(1);
        Assert.Equal("apron-dress-old-shirt.1", kim.Shows(ShirtFront));

        kim.Parts.SetClothes(kim.Feature<CharacterFeatureClothesAsset>("Hoodie"));

        Assert.Equal("hoodie-old-sleeve-left.1", kim.Shows(LeftSleeve));
        Assert.Equal("hoodie-old-sleeve-right.0", kim.Shows(RightSleeve));
        Assert.Equal("hoodie-old-leg-left.1", kim.Shows(LeftPant));
        // A garment that does not fit the wearer's age makes SetClothes return false, and the
        // hoodie put on before must stay.
        Assert.False(kim.Parts.SetClothes(kim.Feature<CharacterFeatureClothesAsset>("Bib romper")));
        Assert.Equal("hoodie-old-shirt.1", kim.Shows(ShirtFront));
    }

    [Fact]
    public void The_same_look_again_restarts_nothing_and_colours_outlast_drawings()
    {
        using var kim = new Mannequin();
        var look = kim.Parts.FeatureSet;
        kim.Face.SetExpressionAndStay(FaceExpressionEnum.Angry);

        // The expression set above is the probe: if applying the look restarted the unchanged
        // eyes, they would fall back from frame 6. Only the hair drawing differs here, and its
        // default colour must not replace the present one.
        kim.Parts.ApplyFeatureSet(look with { HairColor = default, HairID = FeatureId.FromText("hair-long", Game.Content) });
        // A colour whose first argument is false must be ignored as well, even when only colours
        // are applied, so the hair ends with its first colour.
        kim.Parts.ApplyFeatureSet(look with { HairColor = new(false, new(1, 2, 3)) }, shouldOnlySetColors: true);

        Assert.Equal("eyes-lashes.6", kim.Shows(Eyes));
        Assert.Equal("hair-long-back.0", kim.Shows(HairBack));
        Assert.Equal(look.HairColor.Color, kim[HairBack].SvgMeshInterface.GetAlternateColor(UserType.Hair));
    }

    [Fact]
    public void Hair_may_hide_the_ears_and_a_feature_of_another_kind_is_refused()
    {
        using var kim = new Mannequin("is: Yuki");
        Assert.Null(kim.Shows(Ears));

        kim.Parts.SetFeature(Category.Hair, null);
        // A drawing for eyes is offered as a nose. It must be refused without emptying the slot,
        // so nose-tiny remains, while the ears come back because the hair is gone.
        kim.Parts.SetFeature(Category.Nose, kim.Feature<CharacterFeatureAsset>("eyes-big"));

        Assert.Equal((null, "ears-round", "nose-tiny"), (kim.Shows(HairBack), kim.Shows(Ears), kim.Shows(Nose)));
    }

    [Fact]
    public void A_leg_shows_only_when_neither_clothes_nor_a_surface_hide_it()
    {
        using var kim = new Mannequin();
        var dungarees = ClothesPool.Of(Game.Content)
            .GetClothingAnimations(kim.Feature<CharacterFeatureClothesAsset>("Dungarees"), AgeSetting.Kid)!.Value;
        (bool Leg, bool Trousers) Seen() => (kim.Shows(LegLeftMesh) is not null, kim.Shows(LeftPant) is not null);
        // Switches the left leg only, under the surface's own purpose, so that its vote is kept
        // apart from that of the clothes.
        void Surface(bool hides) =>
            kim.Parts.TrySetLegRenderersEnabled(DirectionX.Left, !hides, LegHidePurpose.ParentSurfaceHidesLegs);

        kim.Parts.SetClothingAnimations(dungarees with { HidesLegs = true });
        Assert.Equal((false, true), Seen());
        // Hiding and releasing by the surface must not cancel the hiding by the clothes: the leg
        // stays away after both calls.
        Surface(hides: true);
        Surface(hides: false);
        Assert.Equal((false, true), Seen());

        Surface(hides: true);
        // Now the clothes no longer hide the leg but the surface still does. It takes the trouser
        // leg away too, and leaves the right side alone.
        kim.Parts.SetClothingAnimations(dungarees);
        Assert.Equal((false, false), Seen());
        Assert.NotNull(kim.Shows(LegRightMesh));
        Surface(hides: false);
        Assert.Equal((true, true), Seen());
    }

    [Fact]
    public void An_arm_of_the_other_side_is_flipped_and_raising_it_flips_it_back()
    {
        using var kim = new Mannequin("is: Mina, CharacterPartHelper: { FeatureSet: { ArmRightID: creature-arm-left } }");
        (float, float) Flips() => (kim[ArmLeftMesh].Node.LocalScaleX, kim[ArmRightMesh].Node.LocalScaleX);
        Assert.Equal((1f, -1f), Flips());

        // Mirroring is counted from the flip a limb already has: 1 becomes -1 for the left arm,
        // and -1 becomes 1 for the right arm, which borrows a left drawing.
        kim.Parts.TrySetAnimatorMirrorState(Category.ArmLeft, true);
        kim.Parts.TrySetAnimatorMirrorState(Category.ArmRight, true);

        Assert.Equal((-1f, 1f), Flips());
    }

    [Fact]
    public void The_far_arm_is_behind_the_body_until_it_is_bent()
    {
        using var kim = new Mannequin();
        // A greater Z lies further back, so the arm starts behind the torso and ends in front of
        // the front hair.
        Assert.True(kim[ArmRightMesh].Node.Z > kim[Torso].Node.Z);

        kim.Parts.Node.Need<Character>().RaiseArms(DirectionX.Right);
        kim.Game.Step();

        Assert.True(kim[ArmRightMesh].Node.Z < kim[HairFront].Node.Z);
    }

    [Fact]
    public void A_disease_tints_skin_and_nose_but_no_hair_and_leaves_no_trace()
    {
        using var kim = new Mannequin();
        Color? Shown(BodyPart part, UserType type) => kim[part].SvgMeshInterface.Palette!.Shown((int)type);
        var (look, green) = (kim.Parts.FeatureSet, new Color(0f, 1f, 0f));

        kim.Parts.Skin.DiseaseColor = green with { A = 0.5f };
        kim.Parts.Skin.DiseaseGradient = 0.5f;
        // The tint is the alpha of the disease colour times the gradient: 0.5 * 0.5 = 0.25 of the
        // way from skin to green.
        Assert.Equal(Color.Lerp(look.SkinColor.Color, green, 0.25f), Shown(ArmLeftMesh, UserType.Skin));
        Assert.Equal(Shown(Head, UserType.Skin), Shown(Nose, UserType.Nose));
        Assert.Equal(look.HairColor.Color, Shown(HairFront, UserType.Hair));

        // The gradient stays at 0.5, so clearing the colour alone has to bring the exact skin
        // colour back.
        kim.Parts.Skin.DiseaseColor = Color.Clear;
        Assert.Equal(look.SkinColor.Color, Shown(Head, UserType.Skin));
    }

    [Theory]
    [InlineData("templates", "Kim: { is: Mina, clothes: \"Bib romper\" }", "does not fit the age Kid")]
    [InlineData("templates", "Kim: { is: Mina, nose: eyes-big }", "was chosen as Nose")]
    [InlineData("templates", "Kim: { is: Mina, hair: hair-bunz }", "hair-buns")]
    [InlineData("settings", "cloak: { kind: CharacterFeatureClothesAsset, Drawings: \"Playset/cloak\" }", "cloak-kid-shirt")]
    [InlineData("settings", "a: { kind: CharacterFeatureAsset, ID: 5 }, b: { kind: CharacterFeatureAsset, ID: 5 }", "5: b and a")]
    public void The_build_tells_an_author_what_is_wrong_with_a_look(string folder, string text, string complaint)
    {
        using var data = new TemporaryFolder();
        var problems = new ContentProblems();
        // The game must exist before the check runs, because the check reads the static
        // Game.Content. The faulty text is added to the shipped content, and complaints are
        // collected in problems.
        using var game = new Game(new(TestGame.With(TestGame.Shipped, ($"{folder}/test.quarn", text)), data.Folder)
        {
            IsPlaying = false,
            Problems = problems,
        });

        ContentCheck.Run(Game.Content);

        // The complaint is a fragment looked for in the joined list, so other problems and the
        // rest of the wording do not matter.
        Assert.Contains(complaint, string.Join('\n', problems.All));
    }
}
