namespace Quarn.Attachment;

public readonly record struct SerializableCombineable(bool IsSliced)
{
    public static SerializableCombineable Of(Combineable food) => new(food.IsSliced);

    public static SerializableCombineable Read(SaveDataReader reader) => new(reader.ReadBool());

    public void Write(SaveDataWriter writer) => writer.WriteBool(IsSliced);

    public void Load(Combineable food) => food.IsSliced = IsSliced;
}
