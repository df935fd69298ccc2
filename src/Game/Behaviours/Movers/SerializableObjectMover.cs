namespace Quarn.Behaviours;

public readonly record struct SerializableObjectMover(bool HasMoved)
{
    public static SerializableObjectMover Of(ObjectMover mover) => new(mover.HasMoved);

    public static SerializableObjectMover Read(SaveDataReader reader) => new(reader.ReadBool());

    public void Write(SaveDataWriter writer) => writer.WriteBool(HasMoved);

    public void Load(ObjectMover mover)
    {
        mover.HasMoved = HasMoved;
        mover.PutParts(HasMoved);
    }
}
