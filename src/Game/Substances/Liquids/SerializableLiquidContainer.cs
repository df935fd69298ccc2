namespace Quarn.Substances;

public readonly record struct SerializableLiquidContainer(bool Unfillable, bool HasBeenDrunkFrom, SerializableLiquid Liquid)
{
    public static SerializableLiquidContainer Of(LiquidContainer holder) =>
        new(holder.Unfillable, holder.HasBeenDrunkFrom, SerializableLiquid.Of(holder.LiquidComponent));

    public SerializableLiquidContainer Exchange(SaveData file) =>
        new(file.Bool(Unfillable), file.Bool(HasBeenDrunkFrom), Liquid.Exchange(file));

    public void Load(LiquidContainer holder)
    {
        if (holder.ComesBackFull && Liquid.IsEmpty) return;

        holder.Unfillable = Unfillable;
        holder.HasBeenDrunkFrom = HasBeenDrunkFrom;
        Liquid.Load(holder.LiquidComponent);
    }
}
