/*
 * Checks how clothes are put on, refused, swapped, saved and drawn. Most tests drag a garment onto
 * the ClothingSpot of a character in a Household, let it settle, and then look at two sides: the
 * garment as a thing in the room, and the drawings on the character's rig. Restarts in between
 * show that both sides survive a save. The last test needs no room and reads the rig of a
 * Mannequin.
 */
using static Quarn.Characters.BodyPart;
using static Quarn.Tests.Household;

namespace Quarn.Tests;

public sealed class ClothesTests
{
    static string? Shirt(Character character) => character.PartHelper.Rig[ShirtFront]!.SvgMeshInterface.Drawing?.Info.Name;

    [Theory]
    [InlineData("Mina", "kid", "Dungarees")]
    [InlineData("Ada", "adult", "Dotty dress")]
    [InlineData("Rosa", "old", "Apron dress")]
    public void One_raincoat_fits_every_walker_and_the_old_outfit_falls_as_a_thing(string name, string age, string old)
    {
        using var home = new Household(Person(name, 10f, y: -5.69f), "Raincoat: { is: Raincoat, at: [4, -5.5] }");
        home.Do("down 1 'Raincoat'; move 1 0.2 0.4 0.2; expect 'Raincoat/Body' state State Held");
        home.Do($"move 1 '{name}/ClothingSpot' 0.3; up 1");
        // The same checks run right after dressing and again after a restart, so the worn coat and
        // the fallen outfit must both be saved.
        foreach (var script in (string[])["wait 1", "restart; goto 'House'"])
        {
            home.Do($"{script}; expect '{old}' on 'Floor'; expect '{old}' state IsWorn false");
            home.Do("expect 'Raincoat' state Active false");
            Assert.Equal($"raincoat-{age}-shirt.0", Shirt(home[name]));
        }

        // The way back: the old outfit pushes the coat off, which becomes a thing on the floor
        // again and leaves its held state.
        home.Do($"drag '{old}' '{name}/ClothingSpot'; expect 'Raincoat' on 'Floor'; expect 'Raincoat/Body' state State Default");
    }

    [Fact]
    public void An_actors_old_clothes_stay_on_the_stage()
    {
        using var home = new Household(Person("Mina", 10f, y: -2.4f), """
            Stage: { is: Floor, left: 6, right: 14, front: -2.8, back: -2 }
            Raincoat: { is: Raincoat, at: [4, -5.5] }
            """);
        home.Do("drag 'Raincoat' 'Mina/ClothingSpot'; wait 1");

        // Mina stands at -2.4 on a stage whose front edge is at -2.8. The outfit has to land
        // between the two and not on the room's floor below.
        Assert.InRange(Thing("Dungarees").Node.Y, -2.8f, -2.4f);
    }

    [Theory]
    [InlineData("Pip", "Hoodie", "")]
    [InlineData("Mina", "Bear suit", "")]
    [InlineData("Mossel", "Hoodie", "")]
    [InlineData("Mina", "Bear suit", "drag 'Kim' 'Bed'; wait 1")]
    [InlineData("Mina", "Hoodie", "drag 'Apple' 'Offer'; expect 'Apple' in 'Offer'")]
    public void The_wrong_size_a_creature_and_laden_clothes_are_refused_also_in_bed(string look, string clothes, string before)
    {
        using var home = new Household(Person("Kim", 10f, look: look), $$"""
            Offer: { is: "{{clothes}}", at: [4, -5.5] }
            Apple: { is: "Red apple", at: [2, -5.5] }
            Bed: { is: "Blue bed", at: [16, -4.3] }
            """);
        // An empty first part leaves a bare semicolon at the start, which the script has to
        // accept. The person is named Kim in each row; only the look decides the size.
        home.Do($"{before}; drag 'Offer' 'Kim/ClothingSpot'; wait 0.5; expect 'Offer' state IsWorn false");
        // A garment that is worn becomes inactive as a thing, so being active shows that it still
        // lies in the room.
        home.Do("expect 'Offer' state Active true");
    }

    [Fact]
    public void Skates_lift_their_wearer_once_however_often_the_game_is_loaded()
    {
        using var home = new Household(Person("Mina", 10f), """
            First: { is: "Skating suit", at: [4, -5.5] }
            Second: { is: "Skating suit", at: [2, -5.5] }
            """);
        (string, float)[] steps =
        [
            ("drag 'First' 'Mina/ClothingSpot'", 0.11f), ("restart; goto 'House'", 0.11f),
            ("drag 'Second' 'Mina/ClothingSpot'", 0.11f), ("restart; goto 'House'; drag 'Dungarees' 'Mina/ClothingSpot'", 0f),
        ];
        // The steps build on each other and must keep their order. The second suit replaces the
        // first, so the lift stays 0.11 and does not grow to 0.22; a load must not add it again,
        // and ordinary clothes take it back to 0.
        foreach (var (script, lift) in steps)
        {
            home.Do($"{script}; wait 1");
            Assert.Equal(Floor + lift, home["Mina"].Node.Y, 0.001f);
            // The footprint stays on the floor while the node is raised, so the lift makes room
            // for the skates beneath the feet.
            Assert.Equal(Floor, home["Mina"].Footprint.Min.Y, 0.001f);
        }
    }

    [Fact]
    public void A_glowing_suit_glows_on_the_floor_and_on_its_wearer_also_after_a_save()
    {
        using var home = new Household(Person("Mina", 10f), """Suit: { is: "Skeleton suit", at: [4, -5.5] }""");
        // Fetched once and read after each change of clothes, so the rig has to keep this mesh and
        // change only what it shows.
        var sleeve = home["Mina"].PartHelper.Rig[LeftSleeve]!.SvgMeshInterface;
        OvraSerialization.Instance.SaveWorld(isPause: true);
        Assert.Equal((true, false), (Things.Find("Suit/Body").Need<SvgMeshInterface>().IsUnlit, sleeve.IsUnlit));

        home.Do("drag 'Suit' 'Mina/ClothingSpot'; wait 1");
        Assert.True(sleeve.IsUnlit);
        home.Do("drag 'Dungarees' 'Mina/ClothingSpot'");
        Assert.False(sleeve.IsUnlit);
    }

    [Fact]
    public void What_is_worn_travels_with_its_wearer()
    {
        using var home = new Household(
            Person("Mina", 10f), "Tutu: { is: Tutu, at: [4, -5.5] }, Cap: { is: Cap, at: [16, -5.5] }");
        home.Do("drag 'Tutu' 'Mina/ClothingSpot'; drag 'Cap' 'Mina/HatSpot'; wait 1");
        // Taken while Mina is still in the room, because the move below needs her record after she
        // has been returned.
        var record = (SerializableCharacter)home["Mina"].MySICC!;
        CharacterPool.Instance.ReturnCharacter(home["Mina"]);
        OvraSerialization.Instance.Records.Move(record, "Park", new(8f, Floor));

        // The dungarees came off in the house when the tutu went on, so they must not travel with
        // her.
        home.Do("goto 'Park'; expect 'Mina/HatSpot' state CurrentHat Cap; expect 'Dungarees' missing");
        Assert.Equal("tutu-kid-shirt.0", Shirt(home["Mina"]));
    }

    [Fact]
    public void Somebody_whose_clothes_are_lost_gets_new_ones_once()
    {
        using var home = new Household(Person("Mina", 10f));
        OvraDestroyer.Destroy(home["Mina"].MyClothingSpot.CurrentClothingObject!);
        // The first restart has to replace the lost outfit, and the second must find that one and
        // not add another.
        home.Do("restart; goto 'House'; restart; goto 'House'; expect 'Mina/ClothingSpot' state CurrentClothingObject Dungarees");
        Assert.Single(Things.Named("Dungarees"));
    }

    [Fact]
    public void A_character_that_becomes_a_baby_shrinks_and_gets_clothes_that_fit()
    {
        using var home = new Household(Person("Ada", 10f) + Person("Pip", 16f));
        var (ada, pip) = (home["Ada"], home["Pip"]);
        ada.PartHelper.ApplyFeatureSet(ada.FeatureSet with { Age = AgeSetting.Baby });
        home.Do("wait 1; expect 'Dotty dress' on 'Floor'; expect 'Ada/ClothingSpot' state CurrentClothingObject 'Bib romper'");

        Assert.Equal("baby-arm-right.0", ada.PartHelper.Rig[ArmRightMesh]!.SvgMeshInterface.Drawing?.Info.Name);
        // Pip was a baby from the start, so his measures are what Ada's must become. Arm angles
        // are compared in whole degrees, the rest exactly.
        Assert.Equal(MeasuresOf(pip), MeasuresOf(ada));

        static object[] MeasuresOf(Character one) =>
        [
            one.Head.LocalXY, one.Head.LocalScale, one.Arms.Left!.Node.LocalXY, one.Arms.Left.Hand.Node.LocalXY,
            MathF.Round(one.Arms.Left.Node.LocalAngle), one.Legs.Right!.Node.LocalXY, one.SitDetectionArea.LocalRect,
        ];
    }

    [Fact]
    public void A_sleeve_is_rolled_up_over_a_special_arm_only()
    {
        using var kim = new Mannequin("is: Otto, rightArm: bionic-arm");
        Assert.Equal("sailor-stripes-kid-sleeve-right-rolled", kim.Shows(RightSleeve));
        Assert.Equal("sailor-stripes-kid-sleeve-left.0", kim.Shows(LeftSleeve));
        // A scale of 1 means that the right arm has its own drawing, not a mirrored left one.
        Assert.Equal(("kid-bionic-arm-right.0", 1f), (kim.Shows(ArmRightMesh), kim[ArmRightMesh].Node.LocalScaleX));
    }
}
