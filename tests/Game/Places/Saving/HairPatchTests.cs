/*
 * Drives a one-time repair of hair records on the sidewalk from outside: it saves two spots with
 * altered hair, stamps the file with an old version, restarts the game twice and reads the spots
 * back. The repair is expected only when the file has version 13 and its preference key is gone;
 * in the other rows the altered values survive.
 */
namespace Quarn.Tests;

public sealed class HairPatchTests
{
    static readonly IDcomponent MadeInPlay = new(IDcomponent.Instantiated, 5);

    static RecordStore Sidewalk => OvraSerialization.Instance.Records.Sidewalk;

    [Theory]
    [InlineData(13, true, true)]
    [InlineData(13, false, false)]
    [InlineData(20, true, false)]
    public void Only_a_version_13_sidewalk_is_patched_and_only_once(int version, bool isDue, bool isPatched)
    {
        using var home = new Household(Household.Person("Mina", 5f));
        home.Do("goto 'Start'");
        var minas = Assert.Single(Sidewalk.Records.OfType<SerializableHairSpot>());
        var authored = minas.HairAssetID.Value;
        minas.HairAssetID = new(9);
        Save(new() { Header = { IDComponent = MadeInPlay }, HairAssetID = new(7), BeardAssetID = new(8) }, version);
        if (isDue) Game.Preferences.Delete(Quarn182HairLivepatch.PreferenceKey);

        home.Do("restart; goto 'Park'; restart; goto 'Park'");
        // A spot made in play has no authored hair to go back to, so it ends at 0, 0, while Mina's
        // returns from 9 to what was authored.
        Assert.Equal(isPatched ? (0, 0) : (7, 8), HairOf(MadeInPlay));
        Assert.Equal(isPatched ? authored : 9, HairOf(minas.Id).Hair);
        Assert.Equal($"{version} -> 21", OvraSaveMigration.GetMigrationInfo());
        Assert.False(Quarn182HairLivepatch.IsEligible());
    }

    static void Save(SerializableHairSpot added, int version)
    {
        added.Header.CurrentScene = PlaysetPlugin.SideWalkTitle;
        OvraSerialization.Instance.Records.File(added);
        OvraSerialization.Instance.SaveOutsidePlaces();
        OvraSerialization.Instance.WaitUntilWritten();
        // Make edits the file on disk, so the write must have finished first.
        OldFiles.Make(Game.Platform.Data, PlaysetPlugin.SideWalkTitle, version);
    }

    static (int Hair, int Beard) HairOf(IDcomponent id)
    {
        var spot = Assert.IsType<SerializableHairSpot>(Sidewalk.Find(id));
        return (spot.HairAssetID.Value, spot.BeardAssetID.Value);
    }
}
