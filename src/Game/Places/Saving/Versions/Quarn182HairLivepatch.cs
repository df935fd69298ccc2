namespace Quarn.Places;

/// <summary>A repair that runs once for each installation: sidewalk files of version 13 hold wrong hair and beard ids.</summary>
public static class Quarn182HairLivepatch
{
    public const string PreferenceKey = "has_applied_hair_182_livepatch";

    const int FaultyVersion = 13;

    public static bool IsEligible() => Game.Preferences.GetInt(PreferenceKey) == 0;

    /// <summary>Call it before anything has migrated the file, and while no place is open.</summary>
    public static void Patch()
    {
        var world = OvraSerialization.Instance;
        if (world.Records.AsSaved(PlaysetPlugin.SideWalkTitle) is { FileVersion: FaultyVersion } sidewalk)
        {
            foreach (var hair in sidewalk.Records.OfType<SerializableHairSpot>())
                ResetHairSICC(hair, world.Records.Shipped.Copy(hair.Id) as SerializableHairSpot);
            world.SaveOutsidePlaces();
        }
        Game.Preferences.Set(PreferenceKey, 1);
    }

    // Whoever has a default record gets that hair back: a record without ids loads as shaved.
    static void ResetHairSICC(SerializableHairSpot hair, SerializableHairSpot? authored)
    {
        hair.HairAssetID = authored?.HairAssetID ?? FeatureId.None;
        hair.BeardAssetID = authored?.BeardAssetID ?? FeatureId.None;
    }
}
