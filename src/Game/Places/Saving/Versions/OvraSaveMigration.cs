namespace Quarn.Places;

/// <summary>
/// Brings the records of older files up to date. Readers know the old layouts, and every load copes with gained and lost
/// content; this adds what an old record lacks, from its shipped counterpart.
/// </summary>
public sealed class OvraSaveMigration
{
    const string PreferenceKey = "save_migrations_made";

    bool didMigration;

    public static bool DidMigrationThisPlaySession => Game.State<OvraSaveMigration>().didMigration;

    /// <summary>One entry for each migration that this installation has made: "13 -> 21;17 -> 21".</summary>
    public static string GetMigrationInfo() => Game.Preferences.GetText(PreferenceKey);

    /// <param name="old">All stores that were read from older files, in the order of reading.</param>
    internal static void DoMigration(List<RecordStore> old, ShippedRecords shipped)
    {
        Game.State<OvraSaveMigration>().didMigration = true;
        SaveMigrationInfo(old[0].FileVersion);
        foreach (var store in old)
        {
            foreach (var record in store.Records) MigrateSICC(record, shipped.Copy(record.Id), store.FileVersion);
            store.FileVersion = SaveDataWriter.CurrentVersion;
            store.IsChanged = true;
        }
    }

    // A failure costs one record its upgrade, and not the file.
    static void MigrateSICC(SerializableInternalCC record, SerializableInternalCC? shipped, int version)
    {
        if (shipped is null) return;

        try
        {
            if (record is SerializableBaseCC) record.Header.OwnedByCharacter = shipped.Header.OwnedByCharacter;
            if (shipped.GetType() == record.GetType()) record.Migrate(version, shipped);
        }
        catch (Exception error)
        {
            Log.Exception(error, $"Migrating {record.Id}");
        }
    }

    static void SaveMigrationInfo(int version)
    {
        var entry = $"{version} -> {SaveDataWriter.CurrentVersion}";
        Game.Preferences.Set(PreferenceKey, GetMigrationInfo() is "" ? entry : $"{GetMigrationInfo()};{entry}");
        Game.Preferences.Flush();
    }
}
