namespace Quarn.Locations;

public sealed class SerializableDrawSurfacePrintout : SerializableBaseCC
{
    byte[] pixels = [];
    int width, height;

    DrawSurfacePrintout Printout => (DrawSurfacePrintout)Live;

    public override RecordType GetUniqueID() => RecordType.DrawSurfacePrintout;

    public override void Write(SaveDataWriter writer)
    {
        writer.WriteBytes(pixels);
        writer.WriteInt(width);
        writer.WriteInt(height);
        base.Write(writer);
    }

    public override void Read(SaveDataReader reader)
    {
        pixels = reader.ReadBytes();
        width = reader.ReadInt();
        height = reader.ReadInt();
        base.Read(reader);
    }

    public override void Save()
    {
        pixels = Printout.GetPixels();
        (width, height) = Printout.GetDimensions();
        base.Save();
    }

    public override void Load()
    {
        Printout.ApplyPixels(pixels, width, height);
        base.Load();
    }
}
