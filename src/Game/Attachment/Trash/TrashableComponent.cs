namespace Quarn.Attachment;

/// <summary>How an item may be got rid of: binned, eaten, paid or burst. Nothing takes items away yet.</summary>
public sealed class TrashableComponent : VornComponent
{
    public enum EatTypeEnum { Normal, Crispy, Slushy, Swallow }

    [Authored] public bool Enabled;
    [Authored] public bool Edible;
    [Authored] public EatTypeEnum EatType;

    /// <summary>The colours of the food's crumbs.</summary>
    [Authored] public Color FoodPrimary;

    [Authored] public Color FoodSecondary;
    [Authored] public Template? PostEatParticles;
    [Authored] public bool Cashable;
    [Authored] public bool TrashOnTap;

    public void Start() { }

    public void OnTap() { }

    public bool FindSpecialSurface(ReadOnlySpan<CollisionHit> hits, bool goingUp) => false;
}

public readonly record struct SerializableTrashableComponent(Color FoodPrimary, Color FoodSecondary)
{
    public static SerializableTrashableComponent Of(TrashableComponent food) => new(food.FoodPrimary, food.FoodSecondary);

    public static SerializableTrashableComponent Read(SaveDataReader reader) => new(ReadColor(reader), ReadColor(reader));

    public void Write(SaveDataWriter writer)
    {
        WriteColor(writer, FoodPrimary);
        WriteColor(writer, FoodSecondary);
    }

    public void Load(TrashableComponent food) => (food.FoodPrimary, food.FoodSecondary) = (FoodPrimary, FoodSecondary);

    static Color ReadColor(SaveDataReader reader) =>
        new(reader.ReadFloat(), reader.ReadFloat(), reader.ReadFloat(), reader.ReadFloat());

    static void WriteColor(SaveDataWriter writer, Color color)
    {
        foreach (var channel in (ReadOnlySpan<float>)[color.R, color.G, color.B, color.A]) writer.WriteFloat(channel);
    }
}
