namespace Quarn.Places;

/// <summary>Checksums of how a place was authored when it was saved. They tell a later load what the author has changed.</summary>
public sealed class PlaceLayout
{
    /// <summary>Of the place's edges and floors; 0 when unknown.</summary>
    public uint Ground { get; set; }

    /// <summary>Of each shipped thing's holder, position and angle.</summary>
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
