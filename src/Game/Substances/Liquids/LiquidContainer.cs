namespace Quarn.Substances;

/// <summary>Makes an item a cup, jug or pot. So far it keeps its content; nothing pours yet.</summary>
public sealed class LiquidContainer : VornComponent
{
    [Authored] public bool Enabled;
    [Authored] public Liquid LiquidComponent = new();
    [Authored] public bool Infinite;
    [Authored] public bool Unfillable;
    [Authored] public bool Drinkable = true;
    [Authored] public bool HasBeenDrunkFrom;
    [Authored] public bool CanFillOthers;
    [Authored] public bool ShowParticles = true;

    /// <summary>Its tilt while it pours, in degrees.</summary>
    [Authored] public float FillAngle = 45f;

    /// <summary>Where the liquid is drawn.</summary>
    [Authored] public Node? MeshComponent;

    /// <summary>The straw or the slice of lemon, gone with the first drink.</summary>
    [Authored] public Node? DefaultLiquidAttachment;

    [Authored] public CollisionArea? MouthDetectionArea;
    [Authored] public CollisionArea? PouringArea;
    [Authored] public CollisionArea? PouringAreaMirrored;
    [Authored] public bool CanFish;
    [Authored] public Node? FishedItemPosition;
    [Authored] public Node? FishedItemParent;

    public bool Filled => LiquidComponent.AllAmount > 0;

    public bool IsBoiling { get; set; }

    public void Start() { }

    public void Enable() { }

    public void Disable() { }

    public void OnHold() { }

    public void OnMove() { }

    public void OnRelease() { }

    public void OnDestroy() { }
}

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
        (holder.Unfillable, holder.HasBeenDrunkFrom) = (Unfillable, HasBeenDrunkFrom);
        Liquid.Load(holder.LiquidComponent);
    }
}
