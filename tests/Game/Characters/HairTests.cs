/*
 * Dyes, washes, shaves and cuts hair in a small household and compares the colour on the drawn
 * head, the dye type and the feature ids with what the content names. Scripts built by Apply and
 * Rinse play the touches, while other tests call the FrontHairSpot directly. Calls on one
 * household build on each other, so each script starts from the hair that the last one left.
 * Checks after "restart; goto 'House'" look the character up again and so cover what outlives a
 * restart.
 */
using static Quarn.Characters.HairSpot;
using static Quarn.Tests.Household;

namespace Quarn.Tests;

public sealed class HairTests
{
    const string Bathroom = """
        Shower: { is: Shower, at: [16, -4.1] }
        Dye: { is: "Honey hair dye", at: [2, -5.5] }
        Rose: { is: "Rose hair chalk", at: [3, -5.5] }
        Sea: { is: "Sea hair chalk", at: [4, -5.5] }
        Shampoo: { is: Shampoo, at: [5, -5.5] }
        """;

    static Color32 Named(string swatch) => OptionalColor.FromText(swatch, Game.Content).Color;

    /// <summary>
    /// Reads the tint from the mesh of the body part, not from the hair spot, so a colour that is
    /// stored but not shown fails the test. It throws if the part has no alternate colour for hair.
    /// </summary>
    static Color32 Shown(Character character, BodyPart part) =>
        character.PartHelper.Rig[part]!.SvgMeshInterface.GetAlternateColor(UserType.Hair)!.Value.Rounded();

    /// <summary>
    /// The finger leaves the head before it lifts, so the bottle is not let go on the hair.
    /// </summary>
    static string Apply(string dye) => $"down 1 '{dye}'; move 1 'Bruno/HairSpot' 0.3; wait 0.7; move 1 0.1 0.9 0.1; up 1";

    /// <summary>
    /// The invariant format writes 1.5 with a point in every culture, as the script's other numbers
    /// have it.
    /// </summary>
    static string Rinse(float seconds) => FormattableString.Invariant(
        $"down 1 'Bruno'; move 1 0.5 0.7 0.2; move 1 0.79 0.75 0.05; wait {seconds}; move 1 0.4 0.7 0.05; up 1");

    [Theory]
    [InlineData(false, "hair-night", DyeTypeEnum.None)]
    [InlineData(true, "hair-honey", DyeTypeEnum.Real)]
    public void Two_seconds_of_water_wash_out_all_chalk_and_no_dye(bool isDyed, string beneath, DyeTypeEnum type)
    {
        using var home = new Household(Person("Bruno", 9f), Bathroom);
        if (isDyed) home.Do(Apply("Dye"));
        home.Do($"{Apply("Rose")}; {Apply("Sea")}; restart; goto 'House'; tap 'Shower'");

        // Together these rinses last three seconds, but neither reaches two, so the upper chalk
        // must still show: time under water does not add up over visits.
        home.Do($"{Rinse(1.5f)}; wait 1; {Rinse(1.5f)}; wait 1");
        Assert.Equal(Named("hair-sea"), Shown(home["Bruno"], BodyPart.HairFacialBack));

        // Each rinse now passes two seconds in one go. Both chalks are gone afterwards, which
        // bares honey dye in one case and undyed hair in the other.
        home.Do($"{Rinse(2.1f)}; wait 1; {Rinse(2.1f)}");
        Assert.Equal((Named(beneath), type), (Shown(home["Bruno"], BodyPart.HairBack), home["Bruno"].FrontHairSpot.DyeType));
    }

    [Fact]
    public void Shampoo_takes_out_all_dye_for_good()
    {
        using var home = new Household(Person("Bruno", 9f), Bathroom);
        home.Do($"{Apply("Dye")}; {Apply("Rose")}; {Apply("Shampoo")}");
        // The second round repeats the check after a restart, so neither the dye nor the chalk may
        // come back with the saved state.
        foreach (var script in (string[])["wait 1", "restart; goto 'House'"])
        {
            home.Do($"{script}; expect 'Bruno' state DyeType None");
            Assert.Equal(Named("hair-night"), Shown(home["Bruno"], BodyPart.HairFacialBack));
        }
    }

    [Fact]
    public void Two_bottles_at_one_head_dye_it_once_each()
    {
        using var home = new Household(Person("Bruno", 9f), Bathroom);
        var changes = 0;
        home["Bruno"].OnRestyled += _ => changes++;

        home.Do("drag 'Dye' world 7.5 -5.5");
        // Both bottles stay at the head for four seconds and neither finger lifts. Two changes in
        // all mean that a bottle does not act again while it stays there.
        home.Do("down 1 'Dye'; down 2 'Shampoo'; move 1 'Bruno/HairSpot' 0.3; move 2 'Bruno/HairSpot' 0.3; wait 4");
        Assert.Equal(2, changes);
    }

    [Fact]
    public void Babies_take_no_beard()
    {
        using var home = new Household(Person("Pip", 9f));
        home["Pip"].FrontHairSpot.ChangeBeard(Game.Content.Settings<CharacterFeatureHairAsset>("beard-full"), react: true);
        home.Do("expect 'Pip/HairSpot' state Beard none");
    }

    [Fact]
    public void A_haircut_keeps_the_dye_and_a_shaved_beard_stays_off()
    {
        using var home = new Household(Person("Bruno", 9f));
        var hair = home["Bruno"].FrontHairSpot;
        var restyled = default(CharacterFeatureSet);
        // Merges the successive changes into one set, so the comparison below covers the colour,
        // the cut and the shave together.
        home["Bruno"].OnRestyled += change => restyled.OverrideWithFeatureSet(change);
        var mohawk = Game.Content.Settings<CharacterFeatureHairAsset>("hair-mohawk");

        Assert.True(hair.ChangeColor(Named("hair-rose"), DyeTypeEnum.Real, react: true));
        Assert.False(hair.ChangeColor(Named("hair-sea"), DyeTypeEnum.Real, react: true), "It is too soon.");
        hair.ChangeHair(mohawk, react: true);
        hair.ChangeBeard(null, react: true);
        Assert.Equal(new() { HairID = mohawk.FeatureId, HairColor = Named("hair-rose") }, restyled);

        home.Do("restart; goto 'House'; expect 'Bruno/HairSpot' state Haircut hair-mohawk");
        var bruno = home["Bruno"];
        // Applying the character's own features again must not bring the shaved beard back.
        bruno.PartHelper.ApplyFeatureSet(bruno.FeatureSet);
        Assert.Null(bruno.PartHelper.Rig[BodyPart.HairFacialBack]!.Animation);
        Assert.Equal(Named("hair-rose"), Shown(bruno, BodyPart.HairFront));
    }

    [Fact]
    public void A_record_from_before_ids_names_its_hair_by_number_and_counts_as_dyed()
    {
        using var home = new Household(Person("Mossel", 9f));
        var header = home["Mossel"].FrontHairSpot.MySICC!.Clone().Header;
        header.SideWalkCategory = CategoryID.None;
        // Writes the fields by hand in the order in which Read takes them for version 12. As a
        // colour, -1 has all its bits set, which makes it white.
        var bytes = SaveDataWriter.ToBytes(writer =>
        {
            foreach (var number in (int[])[0, 4, 99, -1, -1]) writer.WriteInt(number); // Short, 4, no such beard, white twice.
            writer.WriteBool(true);
            header.Exchange(writer);
        }, version: 12);
        var record = new SerializableHairSpot();

        record.Read(new(bytes, "old hair"));

        Assert.Equal(FeatureId.FromText("hair-stubble", Game.Content), record.HairAssetID);
        Assert.Equal(FeatureId.None, record.BeardAssetID);
        // The record holds only colours, no dye types, so both the present and the previous colour
        // are read as real dye.
        Assert.Equal((DyeTypeEnum.Real, DyeTypeEnum.Real), (record.Dye.Type, record.PreviousDye.Type));

        home["Mossel"].FrontHairSpot.ChangeHair(CharacterHairCategoryEnum.Short, 4, react: false);
        Assert.Equal("hair-bald.0", home["Mossel"].PartHelper.Rig[BodyPart.HairFront]!.SvgMeshInterface.Drawing?.Info.Name);
    }
}
