using static Quarn.Substances.Decals;

namespace Quarn.Substances;

public sealed class SerializableStainMaker : RecordOf<StainMaker>
{
    List<Decal> stains = [];

    public override int GetUniqueID() => 27;

    protected override void ExchangeOwn(SaveData file)
    {
        stains = file.List(stains, static (file, stain) => new(
            Index: file.Int(stain.Index),
            Color: file.Color(stain.Color),
            Size: file.Vector2(stain.Size),
            Position: file.Vector2(stain.Position.XY).WithZ(0f),
            SpriteIndex: file.Int(stain.SpriteIndex),
            Rotation: file.Int(stain.Rotation)));
    }

    protected override void Save(StainMaker maker) => stains = maker.SaveStains ? [.. maker.StainReceiver.PlacedDecals] : [];

    protected override void Load(StainMaker maker)
    {
        maker.StainReceiver.PlacedDecals.Clear();
        maker.StainReceiver.PlacedDecals.AddRange(stains);
    }
}
