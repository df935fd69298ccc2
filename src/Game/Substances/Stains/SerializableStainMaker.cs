using static Quarn.Substances.Decals;

namespace Quarn.Substances;

public sealed class SerializableStainMaker : SerializableBaseCC
{
    const int BytesPerStain = 44;

    Decal[] stains = [];

    StainMaker Maker => (StainMaker)Live;

    public override RecordType GetUniqueID() => RecordType.StainMaker;

    public override void Write(SaveDataWriter writer)
    {
        writer.WriteInt(stains.Length);
        foreach (var (position, size, color, spriteIndex, rotation, index) in stains)
        {
            writer.WriteInt(index);
            ReadOnlySpan<float> values = [color.R, color.G, color.B, color.A, size.X, size.Y, position.X, position.Y];
            foreach (var value in values) writer.WriteFloat(value);
            writer.WriteInt(spriteIndex);
            writer.WriteInt(rotation);
        }
        base.Write(writer);
    }

    public override void Read(SaveDataReader reader)
    {
        stains = new Decal[reader.ReadCount(BytesPerStain)];
        foreach (ref var stain in stains.AsSpan())
        {
            stain = new(
                Index: reader.ReadInt(),
                Color: new(reader.ReadFloat(), reader.ReadFloat(), reader.ReadFloat(), reader.ReadFloat()),
                Size: new(reader.ReadFloat(), reader.ReadFloat()),
                Position: new(reader.ReadFloat(), reader.ReadFloat(), 0f),
                SpriteIndex: reader.ReadInt(),
                Rotation: reader.ReadInt());
        }
        base.Read(reader);
    }

    public override void Save()
    {
        stains = Maker.SaveStains ? [.. Maker.StainReceiver.PlacedDecals] : [];
        base.Save();
    }

    public override void Load()
    {
        Maker.StainReceiver.PlacedDecals.Clear();
        Maker.StainReceiver.PlacedDecals.AddRange(stains);
        base.Load();
    }
}
