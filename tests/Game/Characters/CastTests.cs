/*
 * Checks where characters and their things are found after the player changes place, closes the
 * game or crowds a room. A Household sets up people and props from scene text, and its Do method
 * runs scripts that drag, travel, restart and state what is expected. Some tests also move the
 * saved records directly between scripts, so a place has to agree with the records when it is next
 * entered.
 */
using static Quarn.Tests.Household;

namespace Quarn.Tests;

public sealed class CastTests
{
    static OvraSerialization World => OvraSerialization.Instance;

    /// <summary>
    /// The list also holds people who are in a place, so Header.CurrentScene tells where somebody
    /// is, not being found here. Single throws when no record or more than one bears the name.
    /// </summary>
    static SerializableCharacter RecordOf(string name) =>
        World.Records.Sidewalk.Records.OfType<SerializableCharacter>().Single(record => record.Id.FindPlaced()!.Name == name);

    [Fact]
    public void Each_is_first_found_in_its_place_on_its_seat_with_its_things()
    {
        using var home = new Household(
            Person("Mina", 5f, -3.4f) + Person("Otto", 9f, place: "Park")
                + """Ball: { is: "Red ball", under: "/Mina/Body/ArmLeft/LeftHand" }""",
            """Chair: { is: "Red chair", at: [5, -4.3] }""");
        home.Do("expect 'Mina' on 'Chair'; expect 'Ball' held by 'Mina'; expect 'Otto' missing; drag 'Ball' world 12 -5");
        home.Do("goto 'Park'; expect 'Otto' at 9 -5; expect 'Mina' missing; expect 'Ball' missing");
        home.Do("restart; goto 'House'; expect 'Ball' at 12 -5");
        // The ball was declared in Mina's hand and later saved on the floor; loading must not
        // bring back the first one beside the second.
        Assert.Single(Things.Named("Ball"));
    }

    // Two diseases, the time 1.5, default clothes wanted, and then the age where the version has one.
    [Theory]
    [InlineData(21, "03000000", "03000000")]
    [InlineData(13, "01000000", "01000000")]
    [InlineData(12, "", "00000000")]
    public void A_record_keeps_its_own_bytes_and_is_always_written_with_an_age(int version, string ageRead, string ageWritten)
    {
        // Little-endian: the count 2, the diseases 5 and 7, the double 1.5 and one byte for true,
        // 21 bytes in all.
        const string Own = "02000000" + "05000000" + "07000000" + "000000000000F83F" + "01";
        const int Rest = 200;
        using var home = new Household("");
        var file = SaveDataWriter.ToBytes(WriteOwnAndZeros, version);

        var record = new SerializableCharacter();
        var reader = new SaveDataReader(file, "Test");
        // The string was written ahead of the record, so it must be read first or the record would
        // start at the wrong byte.
        reader.ReadPaletteString();
        record.Read(reader);
        var written = SaveDataWriter.ToBytes(record.Write);

        Assert.Equal(1.5, record.InteractedWithTimeStamp);
        // The second reader serves only to tell where the content begins, behind what its
        // constructor reads.
        Assert.StartsWith(Own + ageWritten, Convert.ToHexString(written[new SaveDataReader(written, "Test").Position..]));

        void WriteOwnAndZeros(SaveDataWriter writer)
        {
            writer.WritePaletteString("House"); // The palette's text 0, which the zeros in the record refer to.
            foreach (var each in Convert.FromHexString(Own + ageRead).Concat(new byte[Rest])) writer.WriteByte(each);
        }
    }

    [Fact]
    public void Nobody_sits_down_unasked_on_a_chair_that_was_pushed_behind_them()
    {
        using var home = new Household(Person("Ada", 10f, -4.6f), """Chair: { is: "Red chair", at: [4, -4.5] }""");
        // A chair at somebody's place seats them when they are first placed, as with Mina above,
        // but not when a saved game is loaded.
        home.Do("drag 'Chair' world 10.4 -4.5; restart; goto 'House'");
        home.Do("wait 1; expect 'Ada' at 10 -4.6; expect 'Ada' state Pose Standing");
    }

    [Fact]
    public void A_baby_and_what_it_holds_go_where_its_holder_goes()
    {
        using var home = new Household(Person("Ada", 10f) + Person("Pip", 4f), """Apple: { is: "Red apple", at: [17, -5] }""");
        home.Do("drag 'Apple' 'Pip'; drag 'Pip' 'Ada'; goto 'Start'");
        // Only Ada's record is moved, once the house has been left; Pip and the apple must follow
        // through the chain of holders.
        World.Records.Move(RecordOf("Ada"), "Park", new(6f, Floor));

        home.Do("goto 'Park'; expect 'Ada' at 6 -5; expect 'Pip' held by 'Ada'");
        home.Do("expect 'Apple' held by 'Pip'; drag 'Apple' world 15 -5");
        home.Do("restart; goto 'House'; expect 'Apple' missing; expect 'Pip' missing; goto 'Park'; expect 'Apple' at 15 -5");
    }

    [Fact]
    public void Where_not_all_fit_the_one_played_with_longest_ago_waits_on_the_sidewalk_with_its_things()
    {
        using var home = new Household(
            Person("Mina", 4f) + Person("Otto", 9f) + Person("Ada", 14f), """Apple: { is: "Red apple", at: [18, -5] }""");
        // The order of the drags sets who goes first: Otto is touched before Mina and Ada, so he
        // is the one over the limit of 2.
        home.Do("drag 'Apple' 'Otto'; drag 'Mina' world 3 -5; drag 'Ada' world 15 -5");
        CharacterPool.Instance.MaxCharacterAmount = 2;
        home.Do("goto 'Park'; goto 'House'; expect 'Otto' missing; expect 'Apple' missing; expect 'Mina' exists");
        Assert.Equal(PlaysetPlugin.SideWalkTitle, RecordOf("Otto").Header.CurrentScene);

        // Brought back into the full place, he takes the room of the next.
        World.Records.Move(RecordOf("Otto"), "House", new(9f, Floor));
        // The apple waits under a record of its own, so the sidewalk's items are spawned along
        // with Otto.
        World.Spawn([RecordOf("Otto"), .. World.Records.Sidewalk.Records.OfType<SerializableItem>()]);
        home.Do("expect 'Apple' held by 'Otto'; expect 'Mina' missing; restart");
        home.Do("goto 'House'; expect 'Ada' exists; expect 'Mina' missing");
        Assert.Equal(PlaysetPlugin.SideWalkTitle, RecordOf("Mina").Header.CurrentScene);
    }

    [Fact]
    public void Whoever_was_played_with_last_may_stay_although_the_clock_was_set_back()
    {
        using var home = new Household(Person("Mina", 4f) + Person("Otto", 9f) + Person("Ada", 14f));
        // Otto is touched last but under an earlier clock, so comparing bare clock times would
        // wrongly send him away instead of Mina.
        home.Do("drag 'Mina' world 3 -5; drag 'Ada' world 15 -5; date 2001-01-01; drag 'Otto' world 9 -5");
        CharacterPool.Instance.MaxCharacterAmount = 2;
        CharacterPool.Instance.KeepToLimit();
        home.Do("expect 'Otto' exists; expect 'Ada' exists; expect 'Mina' missing");
    }

    [Fact]
    public void Whoever_is_in_the_air_when_the_game_is_closed_is_found_on_the_ground()
    {
        using var home = new Household(Person("Wisp", 4f) + Person("Mina", 16f));
        // The finger is never lifted, so the game closes with Mina still in the air.
        home.Do("down 1 'Mina'; move 1 0.6 0.2 0.3; restart; goto 'House'");
        home.Do("expect 'Mina' on 'Floor'; wait 0.7; restart; goto 'House'");
        Assert.Equal(Floor, home["Wisp"].Node.Y);
    }
}
