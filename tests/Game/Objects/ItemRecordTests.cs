/*
 * Pins down the bytes that an item's record writes, so that a change in the order or size of its
 * fields shows up before it breaks saves. Fill gives an item known values, BindNewRecord and Save
 * carry them into a record, and the written bytes are compared as hex with the text from Expected.
 * Fill and Expected must be changed together, since each value in one has its place in the other.
 */
namespace Quarn.Tests;

public sealed class ItemRecordTests
{
    // Saves hold these bytes. The lone flags are light, sliced, mirrored and the item's own four.
    static string Expected(bool[] flag) => string.Concat(
        Hex(flag[0]),
        "0B000000 0C000000 01000000 0D000000 01000000 0E000000 00000000", // Spawner: next, stock, indices and ids that are out.
        "01 00", // Tappable.
        "0F000000", // Step tappable.
        "02000000", // Cookable.
        "00 01 03000000 01 10000000 11000000 12000000 13000000 FF 00 33 66", // Liquid.
        Hex(flag[1]),
        "14000000", // Random frame.
        "0000803F 00000040 00004040 00008040 0000A040 0000C040 0000E040 00000041", // Crumbs.
        Hex(flag[2]),
        "01000000 15000000 00000000", // Seed.
        "01 00 05000000", // Clothing.
        "00 01", // Dispensed.
        "16000000 00000000 17000000", // Its source, and its index there.
        Hex(flag[3]), Hex(flag[4]), "01", "18000000 00000000", Hex(flag[5])).Replace(" ", "");

    // A flag has only two values, so each in turn is the only one that is set.
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(5)]
    public void Every_part_has_its_fixed_place_in_the_record(int setFlag)
    {
        // The LightSource has to be in the scene text because Fill asks the node for it.
        using var game = TestGame.In("""Thing: { active: false, Item: {}, LightSource: {} }""");
        bool[] flag = [.. Enumerable.Range(0, 6).Select(each => each == setFlag)];
        var item = game.Get<Item>("Thing");
        Fill(item, flag);

        var record = item.BindNewRecord();
        record.Save();
        // The clone is written too, so a field that Clone fails to carry over is found as well.
        foreach (var written in (SerializableInternalCC[])[record, record.Clone()])
        {
            var bytes = SaveDataWriter.ToBytes(written.Write);
            // A new reader stands just after what ToBytes puts ahead of the content, so its
            // position tells how much to skip. Bytes after the expected ones are not compared.
            Assert.StartsWith(Expected(flag), Convert.ToHexString(bytes.AsSpan(new SaveDataReader(bytes, "test").Position)));
        }
    }

    static string Hex(bool flag) => flag ? "01" : "00";

    /// <summary>
    /// In the expected bytes an ID is its number, lowest byte first, and four zero bytes: 0x0E
    /// gives 0E000000 00000000. The letters of the name do not appear there.
    /// </summary>
    static IDcomponent Id(uint number) => new("Park", number);

    /// <summary>
    /// The numbers from 0x0B to 0x18 are each used once, so two fields that change places cannot go
    /// unnoticed.
    /// </summary>
    static void Fill(Item item, bool[] flag)
    {
        item.LightComponent = item.Node.Need<LightSource>();
        item.LightComponent.IsTurnedOn = flag[0];
        // Each list has one entry, which is why a count of 01000000 stands before 0D and before 0E
        // in the expected text.
        item.SpawnerComponent = new()
        {
            Enabled = true,
            ForcedSpawnIndex = 0x0B,
            NumberOfObjects = 0x0C,
            SpawnedItemIndices = [0x0D],
            SpawnedItemIDs = [Id(0x0E)],
        };
        item.Tappable = new() { Enabled = true, State = TappableObject.StateEnum.On, MyEnabled = false };
        item.StepTappable = new() { Enabled = true, CurrentFrame = 0x0F };
        item.CookableComponent = new() { Enabled = true, CurCookState = (Cookable.CookStates)2 };
        item.LiquidHolder = new() { Enabled = true, HasBeenDrunkFrom = true };
        // The liquid is filled through its own record, so its values must survive both Load and
        // the later Save: FF 00 33 66 has to come out as it went in.
        new SerializableLiquid((CombineIDEnum)3, true, 0x10, 0x11, 0x12, 0x13, 0xFF, 0x00, 0x33, 0x66)
            .Load(item.LiquidHolder.LiquidComponent);
        item.Combine = new() { Enabled = true, IsSliced = flag[1] };
        item.RandomizeFrameComponent = new() { Enabled = true, StartFrame = 0x14 };
        // These are stored as four-byte floats, so 1 is written as 0000803F and 8 as 00000041.
        item.Trashable = new() { Enabled = true, FoodPrimary = new(1, 2, 3, 4), FoodSecondary = new(5, 6, 7, 8) };
        item.ScaleComponent = new() { Enabled = true, Mirrored = flag[2] };
        item.Seed = new() { Enabled = true, ProduceHashes = [Id(0x15)] };
        item.ClothingComponent = new() { Enabled = true, ClothesTag = (Clothing.ClothesTagEnum)5 };
        item.DispensedComponent.DispenseNewOnFirstTouch = false;
        item.DispensedComponent.TouchedOnce = true;
        item.MySaveState.SpawnedFrom = Id(0x16);
        item.SpawnedFromIndex = 0x17;
        item.Drag.Enabled = item.ForceTransferableBetweenLocations = flag[3];
        // This flag is turned round: the record holds 01 when there is no template and 00 when
        // there is one.
        item.StartWrappedTemplateReference = flag[4] ? null : Game.Content.Template("Teddy");
        item.GrownFromSeedID = Id(0x18);
        item.GoUpsideDown = flag[5];
    }
}
