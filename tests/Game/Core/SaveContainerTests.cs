/*
 * Pins down the byte layout of saved data and checks that reader and writer agree on it. The tests
 * hand a writing action to SaveDataWriter.ToBytes, which puts a version and a table of texts ahead
 * of what the action wrote, and then compare the result as hex or feed it to a SaveDataReader.
 * Older layouts are tried by giving ToBytes a lower version, which changes how the reader
 * interprets the same number. The last test makes the round trip for the classes that
 * RecordFactory lists.
 */
namespace Quarn.Tests;

public sealed class SaveContainerTests
{
    /// <summary>
    /// Numbers are little-endian: 15000000 is 21, the version, and the next four bytes count the
    /// texts that follow.
    /// </summary>
    const string NoTexts = "15000000 00000000";
    const string Park = "15000000 01000000 04000000 5061726B";

    /// <summary>
    /// An ID is its number and then the index of its text, with -1 (FFFFFFFF) for no text; a null
    /// ID is a lone -1. Equal texts share one entry, so two IDs in "Park" both have index 0. A
    /// text's length counts UTF-16 units, not bytes: "å🍎" has length 3 but takes 6 bytes.
    /// </summary>
    public static TheoryData<Action<SaveDataWriter>, string> Encodings => new()
    {
        { writer => writer.WriteId(new("Park", 3)), $"{Park} 03000000 00000000" },
        { writer => writer.Ids([new("Park", 1), new("Park", 2)]), $"{Park} 02000000 01000000 00000000 02000000 00000000" },
        { writer => writer.WriteId(null), $"{NoTexts} FFFFFFFF" },
        { writer => writer.WriteId(new(null, 7)), $"{NoTexts} 07000000 FFFFFFFF" },
        { writer => writer.WritePaletteString(""), "15000000 01000000 00000000 00000000" },
        { writer => writer.WritePaletteString("å🍎"), "15000000 01000000 03000000 C3A5F09F8D8E 00000000" },
        { writer => writer.WriteColor32(new(1, 2, 3, 4)), $"{NoTexts} 01020304" },
        { writer => writer.WriteDouble(1.0), $"{NoTexts} 000000000000F03F" },
        {
            new SerializableBaseCC
            {
                Header = { IDComponent = new("Park", 9), CurrentScene = "Park", SideWalkCategory = CategoryID.Kids },
                SerializableDepthSort = { SiblingIndex = 4, SortingType = DepthSort.SortType.Base },
                Hierarchy = { new("Park", 10) },
                LocalPosition = new(1f, -2f),
                ZRot = 2f,
                ParentID = new("Park", 5),
            }.Write,
            $"{Park} 01 04000000 00000000 02000000 00000040 01000000 0A000000 00000000 0000803F 000000C0 05000000 00000000"
            + "FFFFFFFF 00000040 09000000 00000000 00000000 05000000 00 00"
        },
    };

    [Theory]
    [MemberData(nameof(Encodings), DisableDiscoveryEnumeration = true)]
    public void Values_have_their_fixed_bytes(Action<SaveDataWriter> write, string hex) =>
        Assert.Equal(hex.Replace(" ", ""), Convert.ToHexString(SaveDataWriter.ToBytes(write)));

    [Fact]
    public void Texts_come_back_and_empty_is_not_absent()
    {
        string?[] texts = ["å🍎", "", null, "Park", "å🍎"];
        var reader =
            new SaveDataReader(SaveDataWriter.ToBytes(writer => Array.ForEach(texts, writer.WritePaletteString)), "test");
        Assert.Equal(texts, texts.Select(_ => reader.ReadPaletteString()).ToArray());
    }

    [Theory]
    [InlineData("")]
    [InlineData("15000000 FFFFFF7F")]
    [InlineData("15000000 FFFFFFFF")]
    [InlineData("15000000 01000000 FFFFFF7F 41")]
    [InlineData("15000000 01000000 01000000 FF")]
    [InlineData($"{NoTexts} FFFFFF7F 00000000")]
    [InlineData($"{NoTexts} 01000000 03000000 00000000")]
    public void No_count_or_index_is_trusted(string hex)
    {
        // The cases reach the header, the table and the list in turn. In the last one a single ID
        // points to text 0 of an empty table.
        var error = Record.Exception(() => new SaveDataReader(Convert.FromHexString(hex.Replace(" ", "")), "test").Ids([]));
        Assert.True(error is InvalidDataException or EndOfStreamException, error?.ToString());
    }

    [Theory]
    [InlineData(19, 18357, "A5")]
    [InlineData(19, 1735519287 + 7, "Instantiated7")]
    [InlineData(19, 0, null)]
    [InlineData(20, -1, null)]
    public void Old_files_refer_to_things_by_hash(int version, int stored, string? id)
    {
        var bytes = SaveDataWriter.ToBytes(writer => writer.WriteInt(stored), version);
        // The hash is resolved with the help of SceneTitles, so these must be set before the ID is
        // read.
        var reader = new SaveDataReader(bytes, "test") { SceneTitles = ["B", "A"] };
        Assert.Equal(id, reader.ReadIDComponentOrLegacyHash()?.ToString());
    }

    [Theory]
    [InlineData(12, CategoryID.Kids)]
    [InlineData(13, CategoryID.Adults)]
    public void Old_headers_number_the_categories_differently(int version, CategoryID read)
    {
        // The stored number 3 must come back as Kids from version 12 and as Adults from version
        // 13.
        var header = new SerializableSaveState { IDComponent = new("Park", 1), SideWalkCategory = (CategoryID)3 };
        header.Exchange(new SaveDataReader(SaveDataWriter.ToBytes(header.Exchange, version), "test"));
        Assert.Equal(read, header.SideWalkCategory);
    }

    [Fact]
    public void Every_record_class_reads_exactly_what_it_writes()
    {
        foreach (var type in RecordFactory.AllClasses)
        {
            var record = (SerializableInternalCC)Activator.CreateInstance(type)!;
            var bytes = SaveDataWriter.ToBytes(record.Write);
            var (copy, reader) =
                (RecordFactory.InstantiateSICCFromTypeID(record.GetUniqueID()), new SaveDataReader(bytes, type.Name));
            copy.Read(reader);

            Assert.IsType(type, copy);
            // A reader that stops early would shift whatever is stored after this record.
            Assert.Equal(bytes.Length, reader.Position);
            // Writing a clone rather than the copy itself also shows that Clone loses nothing that
            // is saved.
            Assert.Equal(bytes, SaveDataWriter.ToBytes(copy.Clone().Write));
        }
        Assert.Throws<ArgumentException>(() => RecordFactory.InstantiateSICCFromTypeID(-1));
    }
}
