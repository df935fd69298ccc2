/*
 * Plays the creator of the running game by scripted touches and checks the figure on the stage,
 * the list of buttons, the pictures and the save slots. A test builds a CreatorVisit, which leaves
 * a kid on the stage, then drives it by Choose, Do, Drag or direct calls on the draft. It reads
 * the outcome from Look, Manager and Avatars, which reach shared instances of the game and so have
 * meaning only between the building of the visit and its disposal. The test of the pages needs
 * content alone and starts a plain game.
 */
using static Quarn.Tests.CreatorVisit;

namespace Quarn.Tests;

public sealed class CreatorTests
{
    /// <summary>
    /// Measured from the rig at the moment of the call, so the point must be asked for again once
    /// the figure has moved or changed.
    /// </summary>
    static Vector2 MiddleOf(BodyPart part) =>
        Manager.Mannequin.CharacterPartHelper.Rig[part]!.SvgMeshInterface.Bounds.Rect.Center;

    /// <summary>
    /// Indices in rising order, so that a test can compare them with a plain list such as [4, 8].
    /// At least 30 slot views must exist.
    /// </summary>
    static int[] PlusSigns => [.. Enumerable.Range(0, 30).Where(slot => Manager.SlotsView.SlotViews[slot].ShowsPlusSign)];

    [Fact]
    public void A_baby_shares_hair_hat_and_colours_but_has_its_own_face_and_clothes()
    {
        using var visit = new CreatorVisit();
        visit.Choose(
            "Ages colour", "skin-moss", "Eyes", "eyes-green", "Clothes", "Hoodie", "Hats", "Cap", "Short hair", "hair-quiff");
        var kid = Look;

        visit.Choose("Ages", "Baby");
        Assert.Equal((kid.HairID, Feature("Cap"), kid.SkinColor), (Look.HairID, Look.HatID, Look.SkinColor));
        Assert.Equal((Feature("eyes-big"), Feature("Bib romper")), (Look.EyesID, Look.ClothingID));
        // Tapping Kid must bring back the whole earlier look, so the baby's own eyes and clothes
        // may not overwrite the kid's.
        visit.Do("expect 'Beards' state Active false; tap 'Kid'");
        Assert.Equal(kid, Look);

        visit.Do("tap 'Old'");
        Assert.Equal(kid with { Age = AgeSetting.Old, WrinklesID = Manager.Defaults.DefaultWrinklesID }, Look);
        var nose = Manager.Mannequin.CharacterPartHelper.Rig[BodyPart.Nose]!.SvgMeshInterface;
        Assert.Equal((Color)kid.SkinColor.Color, nose.GetAlternateColor(UserType.Nose));
    }

    [Fact]
    public void The_dice_give_what_their_window_showed()
    {
        using var visit = new CreatorVisit();
        // Starts from an old figure with a beard, the two things the dice must not give, so that
        // the very first tap has to take both away.
        visit.Choose("Old", "Beards", "beard-full", "Cheeks", "Scars", "scar-cheek", "Ages");
        var (dice, hats) = (Manager.RandomizationButton, 0);
        for (var tap = 0; tap < 1000; tap++)
        {
            // The window is read before the touch, because the look afterwards must match the
            // picture that was tapped and not the next one.
            var promised = default(CharacterFeatureSet);
            promised.OverrideWithFeatureSet(dice.Window.Look!.Value);
            var touch = new VornInternalTouch(1, Game.MainCamera!.WorldToScreen(dice.Rect.GetWorldCenter()), 0f);
            dice.TouchBegan(touch);
            dice.TouchEnded(touch);
            // The world steps at taps 0, 50 and so on to 950, which is 20 times. At the other taps
            // the new look must be there within the touch itself.
            if (tap % 50 == 0) visit.Play.Step();

            Assert.Equal(promised, Look);
            Assert.True(Look.Age != AgeSetting.Old && Look.FacialHairID == FeatureId.None);
            if (Look.HatID != FeatureId.None) hats++;
        }
        // The band lies round one hat in ten. For 1000 independent rolls at that chance the
        // standard deviation is about 9.5, so it reaches a little over three of them to either
        // side.
        Assert.InRange(hats, 70, 130);
    }

    [Fact]
    public void A_window_that_changes_its_shape_moves_the_figure_and_the_list_at_once()
    {
        using var visit = new CreatorVisit();
        foreach (var width in (float[])[1440f, 2300f])
        {
            Game.Screen.WindowSize = new(width, 1080f);
            visit.Do("wait 0.1");
            var (view, list) = (AvatarInterfaceManager.ScreenWorldRect, Manager.PaletteController.View.Rect.WorldRect);
            Assert.Equal(width / 1080f, view.Width / view.Height, 0.01f);
            Assert.InRange(list.Max.X, view.Max.X - 0.5f, view.Max.X);
            // The figure belongs midway between the left edge of the view and the left edge of the
            // list.
            Assert.Equal((view.Min.X + list.Min.X) / 2f, Manager.Mannequin.Node.X, 0.3f);
        }

        visit.Do("tap 'Done'; wait 1");
        // The window narrows while the slots are shown. On return the list must fit the new shape,
        // with its last cell at most one unit above the panel's lower edge.
        Game.Screen.WindowSize = new(1440f, 1080f);
        visit.Do("wait 0.1; tap 'Slot0'; wait 2");
        var lastCell = Things.Find("Old").Need<VornView>().Rect.WorldRect;
        var panel = Manager.PaletteController.View.Rect.WorldRect;
        Assert.InRange(lastCell.Min.Y, panel.Min.Y, panel.Min.Y + 1f);
    }

    [Fact]
    public void A_quick_finger_hits_a_button_that_an_opening_drawer_pushes_away()
    {
        using var visit = new CreatorVisit();
        // Uses Do because Choose waits 0.55 seconds after a tap, by which time the drawers would
        // have stopped moving.
        visit.Do("tap 'Clothes'; tap 'Hats'; tap 'Short hair'; tap 'Eyes'; expect 'Eyes' state IsHighlighted true");
    }

    [Fact]
    public void The_list_follows_a_change_to_a_baby()
    {
        using var visit = new CreatorVisit();
        visit.Choose("Clothes", "Work clothes");
        Assert.True(Manager.PaletteController.Grid.Items.Count > 24);

        // Changes the draft with no button tapped, so the open list has to notice the new age by
        // itself.
        Manager.Draft.ApplyRandomizedFeatureSet(Manager.Draft.Randomizer.RandomizeFeatureSet(AgeSetting.Baby));
        visit.Do("wait 0.1");
        visit.Choose("Bear suit");
        Assert.Equal(Feature("Bear suit"), Look.ClothingID);
        Assert.DoesNotContain(Manager.PaletteController.Grid.Items, item => item.Name == "Scrubs");
    }

    [Theory]
    [InlineData(AgeSetting.Baby)]
    [InlineData(AgeSetting.Old)]
    public void No_page_is_empty_and_all_that_can_be_worn_is_on_one(AgeSetting age)
    {
        using var game = new TestGame();
        // Puts each menu node before its children and leaves out the body type pages. For a baby,
        // nodes without the mark for babies go too; for Old the mark does not matter.
        var pages = Game.Content.Settings<AvatarFeatureCategoryMenu>("Creator/Menu").Groups
            .SelectMany(group => group.Nodes).SelectMany(node => node.Children.Prepend(node))
            .Where(node => !node.Category.IsBodyType && (node.AvailableForBabies || age != AgeSetting.Baby))
            .Select(node => node.Category).ToList();

        Assert.DoesNotContain(pages, page => !page.GetFeatures(age).Any());
        var worn = AvatarFeatureCategory.OfferedTo(age)
            .Where(each => each is CharacterFeatureClothesAsset or CharacterFeatureItemAsset);
        Assert.Empty(worn.Except(pages.SelectMany(page => page.GetFeatures(age))));
        // Only items are held to a single page; clothes are left out of this check.
        Assert.Distinct(pages.SelectMany(page => page.GetFeatures(age)).OfType<CharacterFeatureItemAsset>());
    }

    [Fact]
    public void Every_hat_and_mask_can_be_tried_on_and_is_made_only_once()
    {
        using var visit = new CreatorVisit();
        visit.Choose("Arms"); // Its pictures wear no hats.
        var headwear = Game.Content.Templates.Select(CharacterFeatureHub.GetSharedInstance().GetCharacterFeatureItem)
            .OfType<CharacterFeatureItemAsset>().ToList();
        var worn = Manager.Mannequin.CharacterItemHelper;

        // The first pass puts on all the headwear and the second does it again, so equal lists
        // mean that the second got the same items back.
        Assert.Equal(headwear.ConvertAll(TryOn), headwear.ConvertAll(TryOn));

        Item TryOn(CharacterFeatureItemAsset asset)
        {
            Manager.Draft.ApplyFeatureSet(AvatarFeatureSet.Of(asset.Category, asset.FeatureId));
            visit.Play.Step();
            var item = (asset.Category == CharacterFeatureCategoryEnum.Hat ? worn.Hat : worn.Mask)!.Item;
            var head = Rect.Around(MiddleOf(BodyPart.Head), new(3f));
            Assert.True(item.Node.DrawnBounds()!.Value.Rect.Overlaps(head), asset.TemplateReference.Name);
            return item;
        }
    }

    [Fact]
    public void Pictures_wear_the_hat_and_the_mask_unless_these_would_hide_the_feature()
    {
        using var visit = new CreatorVisit();
        visit.Choose("Hats", "Cap", "Glasses");
        // This needs a call of its own: arguments are evaluated before Choose starts, so in the
        // call above Items[1] would be read before the Glasses page had opened.
        visit.Choose(Manager.PaletteController.Grid.Items[1].Name);

        (string Page, bool Hat, bool Mask)[] cases =
        [
            ("Eyes", true, false), ("Short hair", false, false), ("Beards", true, false), ("Ages", true, true),
            ("Mouths", true, false), ("Ears", true, false), ("Clothes", false, false),
        ];
        foreach (var (page, hat, mask) in cases)
        {
            visit.Choose(page);
            var worn = Manager.PaletteController.Grid.Node.GetAllInChildren<CharacterItemHelper>();
            // Distinct leaves a single entry only if the pictures agree, and none if there are no
            // pictures, so a mixed page and an empty one both fail.
            Assert.Equal([(page, hat, mask)],
                worn.Select(each => (page, each.Hat is not null, each.Mask is not null)).Distinct());
        }
    }

    [Fact]
    public void Clothes_are_pictured_on_a_grown_up_with_the_usual_limbs_and_the_chosen_skin()
    {
        using var visit = new CreatorVisit();
        visit.Choose("Arms", "bionic-arm", "Ages", "Ages colour", "skin-moss", "Clothes");

        var looks = Manager.PaletteController.Grid.Node.GetAllInChildren<AvatarPicture>().Select(picture => picture.Look!.Value);
        Assert.Equal([(AgeSetting.Adult, Feature("arm"), Look.SkinColor)],
            looks.Select(look => (look.Age, look.ArmRightID, look.SkinColor)).Distinct());
    }

    [Theory]
    [InlineData("Eyes", "Eyes")]
    [InlineData("Clothes", "Costumes")]
    [InlineData("Hats", "Party hats")]
    public void Scrolling_a_list_that_has_been_seen_makes_nothing_anew(string drawer, string page)
    {
        using var visit = new CreatorVisit();
        visit.Choose("Hats", "Cap", drawer, page);
        // Three rounds down and up let the list make what it needs. The last turn has no wait, so
        // the list is still moving while the steps below are measured.
        visit.Do("repeat 3; wheel 'List' 60; wait 2; wheel 'List' -60; wait 2; end; wheel 'List' 60");

        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var step = 0; step < 60; step++) Game.World.Step();
        // Allows 48,000 bytes on this thread, an average of 800 a step.
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 60 * 800);
    }

    [Fact]
    public void A_limb_goes_round_the_sides_or_lands_where_it_is_dropped()
    {
        using var visit = new CreatorVisit();
        var (usual, bionic) = (Feature("arm"), Feature("bionic-arm"));
        visit.Choose("Arms");
        // Pairs are left, then right. Starting from two usual arms, the four taps give the right
        // one, both, the left one and none.
        foreach (var expected in ((FeatureId, FeatureId)[])[(usual, bionic), (bionic, bionic), (bionic, usual), (usual, usual)])
        {
            visit.Do("tap 'bionic-arm'");
            Assert.Equal(expected, (Look.ArmLeftID, Look.ArmRightID));
        }

        visit.Drag("bionic-arm", MiddleOf(BodyPart.ArmLeftMesh));
        visit.Drag("plaster-arm", MiddleOf(BodyPart.ArmRightMesh));
        Assert.Equal((bionic, Feature("plaster-arm")), (Look.ArmLeftID, Look.ArmRightID));
        visit.Do("tap 'Reset'");
        Assert.Equal((usual, usual), (Look.ArmLeftID, Look.ArmRightID));
    }

    [Fact]
    public void Finery_goes_on_at_both_sides_or_where_it_is_dropped_and_comes_off_at_the_next_tap()
    {
        using var visit = new CreatorVisit();
        visit.Choose("Glasses", "Finery", "knee-pads", "bow-tie");
        var pads = Feature("knee-pads");
        Assert.Equal((pads, pads), (Look.LegLeftAccessoryID, Look.LegRightAccessoryID));
        Assert.Equal(Feature("bow-tie"), Look.TorsoAccessoryID);
        Assert.NotNull(Manager.Mannequin.CharacterPartHelper.Rig[BodyPart.LegRightAccessory]!.Animation);

        visit.Do("tap 'knee-pads'");
        Assert.Equal((FeatureId.None, FeatureId.None, Feature("bow-tie")),
            (Look.LegLeftAccessoryID, Look.LegRightAccessoryID, Look.TorsoAccessoryID));

        // This point is on no leg, so the drop must change nothing, although a tap would have
        // dressed both legs.
        visit.Drag("knee-pads", Manager.Mannequin.Head.PointToWorld(new Vector2(0f, 1.4f)));
        Assert.Equal((FeatureId.None, FeatureId.None), (Look.LegLeftAccessoryID, Look.LegRightAccessoryID));
        visit.Drag("knee-pads", MiddleOf(BodyPart.LegLeftMesh));
        Assert.Equal((pads, FeatureId.None), (Look.LegLeftAccessoryID, Look.LegRightAccessoryID));

        visit.Drag("star-watch", MiddleOf(BodyPart.ArmLeftMesh));
        visit.Drag("water-wings", MiddleOf(BodyPart.ArmRightMesh));
        // The arms wear different things, so this tap must take off the watch alone and leave the
        // other arm as it is.
        visit.Do("tap 'star-watch'");
        Assert.Equal((FeatureId.None, Feature("water-wings")), (Look.ArmLeftAccessoryID, Look.ArmRightAccessoryID));
    }

    [Fact]
    public void Only_a_press_or_a_drop_on_the_right_part_applies()
    {
        using var visit = new CreatorVisit();
        visit.Choose("Mouths", "Noses");
        var before = Look;
        visit.Drag("nose-long", Manager.Mannequin.Head.PointToWorld(new Vector2(0f, 1.4f)));
        Assert.Equal(before, Look);
        visit.Drag("nose-long", MiddleOf(BodyPart.Nose));
        Assert.Equal(Feature("nose-long"), Look.NoseID);
        Assert.Null(Game.Scenes.Find<AvatarDragCopy>());

        visit.Choose("Clothes");
        visit.ScrollTo("Hoodie");
        visit.Do("down 1 'Hoodie'; wait 0.5; up 1");
        Assert.Equal(Feature("Hoodie"), Look.ClothingID);

        // The swipe and the wheel may move the list but must not choose what lies under the
        // finger.
        visit.Do("down 1 0.75 0.6; move 1 0.75 0.1 0.5; up 1; wait 0.1; wheel 'List' 30; wait 1.5");
        Assert.Equal(Feature("Hoodie"), Look.ClothingID);
        visit.Choose("Flower shirt");
        Assert.Equal(Feature("Flower shirt"), Look.ClothingID);
        Assert.InRange(Manager.MannequinPool.Count, 0, MannequinPool.MostInUse);
    }

    [Fact]
    public void The_ends_of_the_slider_are_the_two_colours_of_the_swatch()
    {
        using var visit = new CreatorVisit();
        visit.Choose("Short hair", "Short hair colour", "hair-sea");
        var swatch = Game.Content.Settings<AvatarColorSwatch>("hair-sea");
        // The finger is still down at the first check, so the colour has to follow the slide and
        // not wait for the release.
        visit.Do("down 1 'Knob'; move 1 0.3 0.67 0.3");
        Assert.Equal(swatch.ColorA.Rounded(), Look.HairColor.Color);
        // Going to another swatch and back must keep the knob at its end, so the colour is still
        // ColorB.
        visit.Do("move 1 0.99 0.67 0.3; up 1; tap 'hair-rose'; tap 'hair-sea'");
        Assert.Equal(swatch.ColorB.Rounded(), Look.HairColor.Color);
    }

    [Fact]
    public void Three_fingers_at_random_break_nothing()
    {
        using var visit = new CreatorVisit();
        // The whole run hangs on the order of the draws from chance. One more draw changes those
        // after it, and with them whether the fingers ever reach the slots.
        var (chance, input, isDown) = (new Chance(5), Game.World.Input, new bool[3]);
        for (var round = 0; round < 1500; round++)
        {
            // Clear of the left edge, where the way out is.
            var place = Game.Screen.Size * new Vector2(chance.Range(0.12f, 1f), chance.Value);
            var finger = chance.Range(0, 3);
            if (!isDown[finger]) input.FingerDown(finger, place);
            else input.FingerUp(finger, place);
            isDown[finger] = !isDown[finger];
            // About 60 percent of the presses become taps, lifted at the same place after two
            // steps. The others stay down until that finger is drawn again, and then lift
            // elsewhere as a drag.
            if (isDown[finger] && chance.Value < 0.6f)
            {
                visit.Play.Step(2);
                input.FingerUp(finger, place);
                isDown[finger] = false;
            }
            visit.Play.Step(chance.Range(1, 6));
        }
        Assert.True(Avatars.HasSaveDataForCharacter(Slot(0)), "The fingers never found the way to the slots.");
    }

    [Fact]
    public void The_bin_must_be_held_for_a_second_and_deletes_once()
    {
        using var visit = new CreatorVisit();
        visit.Do("tap 'Done'; wait 1; tap 'Slot1/Plus'; wait 1.6; tap 'Back'; wait 1.2");
        Assert.Equal([2], PlusSigns);

        // Released after 0.6 seconds, the bin deletes nothing, and its progress must be back at 0
        // after 0.32 more.
        visit.Do("down 1 'Bin'; wait 0.6; up 1; wait 0.32");
        Assert.True(Avatars.HasSaveDataForCharacter(Slot(1)));
        Assert.Equal(0f, Manager.SlotsView.SlotsButtons.ClearButton.ActivationFactor);

        // The first finger stays on the bin after the deletion while the second taps Slot0. Three
        // more seconds of holding must not delete that figure too, and the restart makes the
        // checks rest on saved data.
        visit.Do("down 1 'Bin'; wait 1.1; down 2 'Slot0'; up 2; wait 3; up 1; restart");
        Assert.True(Avatars.HasSaveDataForCharacter(Slot(0)));
        Assert.False(Avatars.HasSaveDataForCharacter(Slot(1)));
    }

    [Fact]
    public void Only_slots_on_the_screen_take_figures_and_only_the_nearest_empty_ones_offer_a_plus()
    {
        using var visit = new CreatorVisit();
        // Leaves two gaps of two slots, 3 with 4 and 8 with 9. Seen from slot 6, only the nearer
        // of each pair, 4 and 8, may offer a plus.
        foreach (var slot in Enumerable.Range(1, 29).Except([3, 4, 8, 9]))
            Avatars.SaveAvatarData(
                Manager.Draft.FrontFeatureSet with { CharacterID = Slot(slot) }, resetInstantiatedAvatar: true);
        visit.Do("tap 'Done'; wait 1; tap 'Slot2'; wait 0.7; tap 'Slot4'; wait 0.7; tap 'Slot6'; wait 1");
        Assert.Equal((6, InterfaceState.Slots), (Manager.SlotsController.FocusedSlot, Manager.State));
        Assert.Equal([4, 8], PlusSigns);

        visit.Do("repeat 12; down 1 0.9 0.5; move 1 0.1 0.5 0.3; up 1; wait 0.4; end; wait 2");
        Assert.Equal(29, Manager.SlotsController.FocusedSlot);
        Assert.Equal(3, Manager.SlotsView.SlotViews.Count(slot => slot.ShowsFigure));
        Assert.InRange(Manager.MannequinPool.Count, 0, MannequinPool.MostInUse);
    }
}
