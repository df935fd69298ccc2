/*
 * Carries a mover's HasMoved to and from a save; loading places the parts at once, without raising
 * move events.
 */
namespace Quarn.Behaviours;

public readonly record struct SerializableObjectMover(bool HasMoved)
{
    public static SerializableObjectMover Of(ObjectMover mover) => new(mover.HasMoved);

    public SerializableObjectMover Exchange(SaveData file) => new(file.Bool(HasMoved));

    public void Load(ObjectMover mover)
    {
        mover.HasMoved = HasMoved;
        mover.PutParts(HasMoved);
    }
}
