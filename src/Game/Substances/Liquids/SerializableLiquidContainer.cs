namespace Quarn.Substances;

public readonly record struct SerializableLiquidContainer(bool Unfillable, bool HasBeenDrunkFrom, SerializableLiquid Liquid)
{
    public static SerializableLiquidContainer Of(LiquidContainer holder) =>
        new(holder.Unfillable, holder.HasBeenDrunkFrom, SerializableLiquid.Of(holder.LiquidComponent));

    public static SerializableLiquidContainer Read(SaveDataReader reader) =>
        new(reader.ReadBool(), reader.ReadBool(), SerializableLiquid.Read(reader));

    public void Write(SaveDataWriter writer)
    {
        writer.WriteBool(Unfillable);
        writer.WriteBool(HasBeenDrunkFrom);
        Liquid.Write(writer);
    }

    public void Load(LiquidContainer holder)
    {
        holder.Unfillable = Unfillable;
        holder.HasBeenDrunkFrom = HasBeenDrunkFrom;
        Liquid.Load(holder.LiquidComponent);
    }
}
