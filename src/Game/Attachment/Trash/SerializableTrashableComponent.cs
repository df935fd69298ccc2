namespace Quarn.Attachment;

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
