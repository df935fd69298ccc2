namespace Quarn.Locations;

public sealed class SerializableDrawSurface : SerializableBaseCC
{
    byte[] drawSurfacePixels = [];

    public override RecordType GetUniqueID() => RecordType.DrawSurface;

    public override void Write(SaveDataWriter writer)
    {
        writer.WriteBytes(drawSurfacePixels);
        base.Write(writer);
    }

    public override void Read(SaveDataReader reader)
    {
        drawSurfacePixels = reader.ReadBytes();
        base.Read(reader);
    }

    public override void Save()
    {
        drawSurfacePixels = ((DrawSurface)Live).SavePicture();
        base.Save();
    }

    public override void Load()
    {
        ((DrawSurface)Live).LoadPicture(drawSurfacePixels);
        base.Load();
    }
}
