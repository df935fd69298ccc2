namespace Quarn.Places;

/// <summary>Checksums of how a place was authored when it was saved, from which a later load tells what has changed.</summary>
public sealed class PlaceLayout
{
    /// <summary>The checksum of the place's edges and floors; 0 when unknown.</summary>
    public uint Ground { get; set; }

    /// <summary>For each authored thing, the checksum of its authored holder, position and angle.</summary>
    public Dictionary<IDcomponent, uint> Places { get; set; } = [];

    public static PlaceLayout Read(SaveDataReader reader)
    {
        var layout = new PlaceLayout { Ground = reader.ReadUInt() };
        for (var left = reader.ReadCount(2 * sizeof(uint)); left > 0; left--)
            layout.Places[reader.ReadID() ?? IDcomponent.Empty] = reader.ReadUInt();
        return layout;
    }

    public void Write(SaveDataWriter writer)
    {
        writer.WriteUInt(Ground);
        writer.WriteInt(Places.Count);
        foreach (var (id, checksum) in Places)
        {
            writer.WriteId(id);
            writer.WriteUInt(checksum);
        }
    }
}
