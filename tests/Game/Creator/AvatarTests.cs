/*
 * Follows characters made in the creator through saving, play, editing and deletion. Some tests
 * work on the data alone: they build an AvatarFeatureSet, write it to bytes or to the avatar file,
 * damage these and check what is read back. The others run scripted visits through CreatorVisit,
 * going from the creator to a place, taking the character from the shelf and returning for an
 * edit. They then compare the living character, the world's records and the shelf, since a
 * character and its clothes leave traces in all three.
 */
using static Quarn.Tests.CreatorVisit;

namespace Quarn.Tests;

public sealed class AvatarTests
{
    /// <summary>
    /// Hides the File class of System.IO within this class, which is why Hold spells out the full
    /// name.
    /// </summary>
    const string File = "avatars/avatar_save_data.dat";
    /// <summary>
    /// Scripts are joined as plain text, so this one and OpenFirst end with a semicolon.
    /// </summary>
    const string Leave = "tap 'Done'; wait 0.5; tap 'Back'; expect place 'CharacterCreatorLocation';";
    const string OpenFirst = "goto 'CharacterCreator'; wait 0.5; tap 'Slot0'; wait 1.4;";

    /// <summary>
    /// Looked up afresh at each use, because a restart or a change of place replaces the
    /// character's node.
    /// </summary>
    static Character Avatar => Things.Find("Avatar 1").Need<Character>();

    /// <summary>All that was made in play, wherever it is, by the name of its template.</summary>
    static string[] MadeThings(params string[] places) => [.. places.Append("SideWalk")
        .SelectMany(place => OvraSerialization.Instance.Records[place].Records).OfType<SerializableItem>()
        .Where(item => item.Header.Instantiated).Select(item => item.Header.Template!.Name).Order()];

    /// <summary>
    /// Opens the file without sharing, so that other attempts to open it fail until the stream is
    /// disposed.
    /// </summary>
    static FileStream Hold(string name) => System.IO.File.Open(
        Path.Join(Game.Platform.Data.Location, name), FileMode.Open, FileAccess.Read, FileShare.None);

    static byte[] BytesOf(AvatarFeatureSet avatar)
    {
        using var bytes = new MemoryStream();
        avatar.Save(new(bytes));
        return bytes.ToArray();
    }

    [Fact]
    public void A_record_has_226_to_290_bytes_and_reads_back_equal()
    {
        using var game = new TestGame();
        var avatar = new AvatarFeatureSet(new() { Age = AgeSetting.Kid, HatID = Feature("Cap") })
        {
            CharacterID = Slot(4),
            InstantiatedHatID = new(IDcomponent.Instantiated, 7),
        };
        avatar.SetCurrentOverrides(new() { HatID = FeatureId.Clear, HairColor = new Color32(1, 2, 3) });
        // Without chosen colours a record has its smallest size; choosing one for every swatch
        // below adds 64 bytes.
        Assert.Equal(226, BytesOf(avatar).Length);

        foreach (var swatch in AvatarColorSwatchHub.GetSharedInstance().Items) avatar.SelectColor(new(swatch, 0.25f));
        var bytes = BytesOf(avatar);
        Assert.Equal(290, bytes.Length);
        Assert.Equal(avatar, AvatarFeatureSet.Load(new(new MemoryStream(bytes))));

        // One flipped bit makes the swatch's ID unknown. Only the skin's selection may be lost by
        // that, as the comparison covers the rest of the record.
        bytes[16 + 177 + 1] ^= 1; // The skin's swatch is now one that the content lacks.
        Assert.Equal(avatar with { SkinColorSelection = null }, AvatarFeatureSet.Load(new(new MemoryStream(bytes))));
    }

    [Fact]
    public void A_file_that_is_cut_off_keeps_the_earlier_avatars()
    {
        using var game = new TestGame();
        byte[] Record(int slot) => BytesOf(new(new() { Age = AgeSetting.Kid }) { CharacterID = Slot(slot) });
        // The header is the version, 21, and a count of three, each as four little-endian bytes.
        // Two whole records follow, and only 100 bytes of the third.
        Game.Platform.Data.Write(File, [21, 0, 0, 0, 3, 0, 0, 0, .. Record(0), .. Record(1), .. Record(2)[..100]]);

        Assert.Equal([true, true, false], [.. Enumerable.Range(0, 3).Select(Slot).Select(Avatars.HasSaveDataForCharacter)]);
        Assert.Contains("cannot be read", Assert.Single(game.TakeErrors()));
        OvraSerialization.Instance.SaveOutsidePlaces();
        OvraSerialization.Instance.WaitUntilWritten();
        // The count must have dropped to two with both whole records kept. Only this beginning is
        // compared, so whatever the file holds after it is left open.
        byte[] rescued = [21, 0, 0, 0, 2, 0, 0, 0, .. Record(0), .. Record(1)];
        Assert.Equal(rescued, Game.Platform.Data.Read(File)[..rescued.Length]);
    }

    [Theory]
    [InlineData("zeros")]
    [InlineData("zeros from within the last one")]
    [InlineData("a lower count")]
    [InlineData("another age")]
    public void A_damaged_file_costs_nobody(string damage)
    {
        using var game = new TestGame();
        // Saving twice leaves two generations: the older copy holds kids in slots 0 to 2, the
        // current file adults in slots 0 to 3. Age and slot thus tell later which of the two was
        // read.
        foreach (var age in (AgeSetting[])[AgeSetting.Kid, AgeSetting.Adult])
        {
            for (var slot = 0; slot < (age == AgeSetting.Kid ? 3 : 4); slot++)
                Avatars.SaveAvatarData(new(new() { Age = age }) { CharacterID = Slot(slot) }, resetInstantiatedAvatar: false);
            OvraSerialization.Instance.SaveOutsidePlaces();
        }
        OvraSerialization.Instance.WaitUntilWritten();
        var bytes = Game.Platform.Data.Read(File);
        if (damage == "zeros") Array.Clear(bytes);
        else if (damage.StartsWith("zeros")) bytes.AsSpan(^200..).Clear();
        else if (damage == "a lower count") bytes[4] = 1;
        else bytes[8 + 16] = (byte)AgeSetting.Old;
        Game.Platform.Data.Write(File, bytes);

        ((ISavedWithWorld)Avatars).ReadAgain();
        // A kid in slot 0 shows that the older copy was preferred to the damaged file.
        Assert.Equal(AgeSetting.Kid, Avatars.GetSaveDataForCharacterID(Slot(0))?.Age);
        Assert.All(Enumerable.Range(0, 3), slot => Assert.True(Avatars.HasSaveDataForCharacter(Slot(slot))));

        // Only the damaged file had the last one, and its beginning can still be read.
        Assert.Equal(damage is "another age" or "zeros from within the last one", Avatars.HasSaveDataForCharacter(Slot(3)));
        Assert.Contains("put aside", Assert.Single(game.TakeErrors()));

        OvraSerialization.Instance.SaveOutsidePlaces();
        OvraSerialization.Instance.WaitUntilWritten();
        Assert.True(Game.Platform.Data.Exists(File)); // Until then, the older copy is the only one.
    }

    [Theory]
    [InlineData("Baby", "giggle-baby")]
    [InlineData("Old", "giggle-old")]
    public void Who_was_made_plays_with_the_look_voice_and_measures_of_the_age(string age, string giggle)
    {
        using var visit = new CreatorVisit();
        visit.Choose(age, "Hats", "Cap", "Glasses", "Round glasses");
        var designed = Look;
        // The first restart makes the shelf offer what was read from the avatar file; the second
        // brings the character back from the saved Yard.
        visit.Do("restart; goto 'Yard'; shelf take 'Avatar 1'; shelf close; wait 1; restart; goto 'Yard'");

        Assert.Equal(designed, Avatar.FeatureSet);
        Assert.Equal(designed.HairID, Avatar.FrontHairSpot.Hairdo.Hair?.FeatureId);
        // The head's place differs by age, so it tells whether the body was built from the right
        // template.
        Assert.Equal(Game.Content.Template(age).Root.Find("Body/Head")!.LocalXY, Avatar.Head.LocalXY);
        Assert.Contains(giggle, Avatar.Reactions.Giggle.AudioClips.Select(clip => clip.Name));
        Assert.Equal("Cap", Avatar.HatSpot.CurrentHat?.GetTemplate()?.Name);
        Assert.Equal("Round glasses", Avatar.MaskSpot.CurrentMask?.GetTemplate()?.Name);
        Assert.Equal(3, MadeThings("Yard").Length);
        // The character's own record is added to the list, so this passes only if the shelf no
        // longer offers anybody.
        Assert.Single(SidewalkList.Candidates(CategoryID.UserCreated).Append(Avatar.MySICC));
    }

    [Fact]
    public void An_edit_takes_over_what_play_changed_and_leaves_no_doubles()
    {
        using var visit = new CreatorVisit();
        visit.Choose("Hats", "Cap", "Beards", "beard-full");
        visit.Do(Leave + "goto 'Yard'; shelf take 'Avatar 1'; shelf close; wait 1");
        // Hair, beard and hat are changed in play, behind the creator's back, to see whether the
        // next edit starts from them.
        Avatar.FrontHairSpot.ChangeHair(Hairdo.Find(Feature("hair-spikes")), react: false);
        Avatar.FrontHairSpot.ChangeBeard(null, react: false);
        visit.Do("drag 'Avatar 1/Cap' 0.85 0.7; wait 1; goto 'Yard'");
        Assert.Null(Avatar.FrontHairSpot.Hairdo.Beard);
        Assert.Null(Avatar.HatSpot.CurrentHat);

        // Only looking changes nothing.
        visit.Do(OpenFirst);
        Assert.Equal((Feature("hair-spikes"), FeatureId.None), (Look.HairID, Look.HatID));
        visit.Do(Leave + "goto 'Yard'; expect 'Avatar 1' exists;" + OpenFirst);

        visit.Choose("Clothes", "Hoodie", "Hats", "Top hat");
        visit.Do(Leave + "goto 'Yard'; expect 'Avatar 1' missing; shelf take 'Avatar 1'; shelf close; goto 'Yard'");
        // The edited character replaces the old one. The cap that was dropped in the Yard must be
        // gone too, or it would be listed here.
        Assert.Equal(["Hoodie", "Top hat"], MadeThings("Yard"));
        Assert.Single(Things.Named("Avatar 1"));

        // The bin has to be held for a while, hence a finger down, a wait and a finger up instead
        // of a tap.
        visit.Do("goto 'CharacterCreator'; wait 1; down 1 'Bin'; wait 1.2; up 1; goto 'Yard'; expect 'Avatar 1' missing");
        Assert.Empty(MadeThings("Yard"));
        Assert.Empty(SidewalkList.Candidates(CategoryID.UserCreated));
    }

    [Fact]
    public void A_baby_that_somebody_carries_is_gone_once_it_is_deleted()
    {
        using var visit = new CreatorVisit();
        visit.Choose("Baby");
        // Being carried puts the baby under Rosa instead of directly in the place, so deletion has
        // to find it there as well.
        visit.Do(Leave + "goto 'Home'; shelf take 'Avatar 1' world 0 -4; shelf close; wait 1; drag 'Avatar 1' 'Rosa/LeftHand'");
        visit.Do("expect 'Avatar 1' held by 'Rosa'; goto 'CharacterCreator'; wait 1; down 1 'Bin'; wait 1.2; up 1");
        visit.Do("goto 'Home'; expect 'Avatar 1' missing");
        Assert.Empty(SidewalkList.Candidates(CategoryID.UserCreated));
    }

    [Fact]
    public void What_was_put_on_in_play_stays_on_through_an_edit()
    {
        using var visit = new CreatorVisit();
        visit.Choose("Hats", "Cap", "Beards", "beard-full");
        visit.Do(Leave + "goto 'Home'; shelf take 'Avatar 1' world 0 -4; shelf close; wait 1");
        Avatar.HatSpot.CurrentHat!.Detach();
        string[] finery = ["Street cone", "Gold skating medal", "Round glasses"];
        foreach (var name in finery)
        {
            var thing = Game.Content.Template(name).SpawnUnique(Avatar.Node.Position2D).Need<Item>();
            // Each thing goes to the spot that its own kind calls for: the head for hats, the mask
            // spot for the rest.
            thing.AttachTo((thing.Attachable.AttachToHead ? (WearSpot)Avatar.HatSpot : Avatar.MaskSpot).Node);
            visit.Do("wait 0.5");
        }
        Avatar.FrontHairSpot.ChangeBeard(null, react: false);
        // IDs are compared instead of templates, so an edit that swapped a thing for an equal new
        // one would be noticed.
        var worn = Finery();
        Assert.Equal(3, worn.Length);

        // The first round restarts before the character is taken back and the second does not, so
        // both the saved and the living state are covered.
        for (var edit = 0; edit < 2; edit++)
        {
            visit.Do(OpenFirst);
            Assert.Equal("Street cone", Manager.Mannequin.CharacterItemHelper.Hat?.Item.Node.Template?.Name);
            Assert.Equal(FeatureId.None, Look.FacialHairID);
            visit.Choose("Ages colour", edit == 0 ? "skin-moss" : "skin-candy");
            visit.Do(Leave + (edit == 0 ? "restart;" : "") + "goto 'Home'; expect 'Avatar 1' missing");
            visit.Do("shelf take 'Avatar 1'; shelf close; wait 1");
            Assert.Equal(worn, Finery());
            Assert.Null(Avatar.FrontHairSpot.Hairdo.Beard);
        }

        // Only what the child changes comes off.
        visit.Do(OpenFirst);
        visit.Choose("Hats", "Top hat");
        visit.Do(Leave + "goto 'Home'; shelf take 'Avatar 1'; shelf close; wait 1");
        Assert.Equal("Top hat", Avatar.HatSpot.CurrentHat?.GetTemplate()?.Name);
        // The new hat takes the place of the cone only; the other two things stay where they were.
        Assert.Equal(2, Avatar.MaskSpot.Worn.Count);

        static IDcomponent[] Finery() =>
            [.. Avatar.HatSpot.Worn.Concat(Avatar.MaskSpot.Worn).Select(item => item.Id).OrderBy(id => id.SceneID)];
    }

    [Fact]
    public void Clothes_that_somebody_else_has_on_are_left_to_them_by_an_edit()
    {
        using var visit = new CreatorVisit();
        visit.Do(Leave + "shelf take 'Avatar 1'; shelf close; wait 1");
        var jun = Things.Find("Jun").Need<Character>();
        // Kept because the character is about to change clothes: Jun gets this very jumper, which
        // came with the avatar.
        var jumper = Avatar.MyClothingSpot.CurrentClothingObject!;
        Avatar.MyClothingSpot.PutOn(Game.Content.Template("Hoodie").SpawnUnique().Need<Item>());
        jun.MyClothingSpot.PutOn(jumper);
        var id = jumper.Id;

        // The first change leaves the clothes alone and the second replaces them. In neither case
        // may the edit take back or copy what Jun is wearing.
        foreach (var change in (string[][])[["Ages colour", "skin-moss"], ["Clothes", "Flower shirt"]])
        {
            visit.Do(OpenFirst);
            visit.Choose(change);
            visit.Do(Leave + "wait 1");
            Assert.Equal(id, Things.Find("Jun").Need<Character>().MyClothingSpot.CurrentClothingObject?.Id);
            Assert.Single(Things.Named("Muddled suit"), suit => suit.Get<Item>() is not null);
        }
    }

    [Fact]
    public void A_feature_that_the_content_has_lost_gives_way_to_the_usual_one()
    {
        using var game = new TestGame();
        var usual = AvatarDefaults.GetSharedInstance().For(AgeSetting.Kid);
        var lost = new FeatureId(12345);
        // Covers body parts, hair, clothes and a hat, each with an ID that the content does not
        // know.
        var look = usual with { HeadID = lost, EyesID = lost, ArmLeftID = lost, HairID = lost, ClothingID = lost, HatID = lost };
        var avatar = new AvatarFeatureSet(look) { CharacterID = Slot(0) };
        // The overrides mix a lost feature with a known one, so that the first must give way
        // without costing the second.
        avatar.SetCurrentOverrides(new() { HairID = lost, MaskID = Feature("Cap") });

        var read = AvatarFeatureSet.Load(new(new MemoryStream(BytesOf(avatar))));
        read.ApplyCurrentOverrides();
        // Every lost ID has become the usual one for a kid, and the cap from the overrides is
        // still there.
        Assert.Equal(usual with { MaskID = Feature("Cap") }, read.CharacterFeatureSet);
    }

    [Fact]
    public void Who_was_made_comes_back_after_a_start_in_which_another_program_held_both_files()
    {
        using var visit = new CreatorVisit();
        visit.Choose("Hats", "Cap");
        visit.Do(Leave + "goto 'Yard'; shelf take 'Avatar 1'; shelf close; restart");
        // The older copy is held as well, since it would otherwise stand in for the file.
        using (Hold(File))
        using (Hold(File + StateIO.LastGoodEnding))
        {
            visit.Do("restart");
            // While both are held the slot looks empty, though the character still exists on disk.
            Assert.False(Avatars.HasSaveDataForCharacter(Slot(0)));
        }
        Assert.All(visit.Play.TakeErrors(), error => Assert.Contains("cannot be opened", error));
        Assert.True(Avatars.HasSaveDataForCharacter(Slot(0))); // Or the next character would take this slot.

        visit.Do("goto 'Yard'");
        Assert.Equal("Cap", Avatar.HatSpot.CurrentHat?.GetTemplate()?.Name);
    }

    [Fact]
    public void Avatars_outlast_a_reset_of_the_world_and_are_dressed_anew()
    {
        using var visit = new CreatorVisit();
        visit.Choose("Hats", "Cap");
        visit.Do(Leave + "goto 'Yard'; shelf take 'Avatar 1'; goto 'Start'");
        // Called from the start screen, so no place with the character in it is open at this
        // point.
        OvraSerialization.Instance.DestroyWorldData();

        visit.Do("restart; goto 'Yard'; expect 'Avatar 1' missing; shelf take 'Avatar 1'; goto 'Yard'");
        // Both are made anew from the avatar's own data, as the reset removed the things that lay
        // in the saved Yard.
        Assert.Equal(["Cap", "Star jumper"], MadeThings("Yard"));
    }
}
