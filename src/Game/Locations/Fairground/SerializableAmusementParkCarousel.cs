namespace Quarn.Locations;

public sealed class SerializableAmusementParkCarousel : SerializableInternalCC
{
    float progress;

    AmusementParkCarousel Carousel => (AmusementParkCarousel)Live;

    public override RecordType GetUniqueID() => RecordType.AmusementParkCarousel;

    public override void Write(SaveDataWriter writer)
    {
        writer.WriteDouble(progress);
        base.Write(writer);
    }

    public override void Read(SaveDataReader reader)
    {
        progress = (float)reader.ReadDouble();
        base.Read(reader);
    }

    public override void Save()
    {
        progress = Carousel.Progress;
        base.Save();
    }

    public override void Load()
    {
        Carousel.Progress = float.IsFinite(progress) ? progress : 0f;
        base.Load();
    }
}
