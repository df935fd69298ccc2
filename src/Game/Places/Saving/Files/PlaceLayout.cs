namespace Quarn.Places;

/// <summary>Checksums of how a place was authored when it was saved, from which a later load tells what has changed.</summary>
public sealed class PlaceLayout
{
    /// <summary>The checksum of the place's edges and floors; 0 when unknown.</summary>
    public uint Ground { get; set; }

    /// <summary>For each authored thing, the checksum of its authored holder, position and angle.</summary>
    public Dictionary<IDcomponent, uint> Places { get; set; } = [];

    public void Exchange(SaveData file)
    {
        Ground = file.UInt(Ground);
        file.Entries(
            Places,
            static (file, id) => file.Id(id) ?? IDcomponent.Empty,
            static (file, checksum) => file.UInt(checksum));
    }
}
