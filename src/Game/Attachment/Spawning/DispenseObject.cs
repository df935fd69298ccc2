/*
 * Keeps two flags and a container reference on an item, and carries the flags through saves: Of
 * takes them from the component, Write and Read pass them through the stream, and Load sets them
 * again. DispensedFrom is not part of the record.
 */
namespace Quarn.Attachment;

/// <summary>What an item remembers of the dispenser that it came from. There are no dispensers yet.</summary>
public sealed class DispenseObject : VornComponent
{
    public ComponentContainer? DispensedFrom { get; set; }

    public bool DispenseNewOnFirstTouch { get; set; } = true;

    public bool TouchedOnce { get; set; }

    public void OnFirstTouch() { }

    public void OnDestroy() { }
}

public readonly record struct SerializableDispenseObject(bool DispenseNewOnFirstTouch, bool TouchedOnce)
{
    public static SerializableDispenseObject Of(DispenseObject thing) => new(thing.DispenseNewOnFirstTouch, thing.TouchedOnce);

    /// <summary>
    /// Arguments are evaluated left to right, so this order must match Write. Both values are
    /// bools, and a swap would exchange them without an error.
    /// </summary>
    public static SerializableDispenseObject Read(SaveDataReader reader) => new(reader.ReadBool(), reader.ReadBool());

    public void Write(SaveDataWriter writer)
    {
        writer.WriteBool(DispenseNewOnFirstTouch);
        writer.WriteBool(TouchedOnce);
    }

    public void Load(DispenseObject thing)
    {
        thing.DispenseNewOnFirstTouch = DispenseNewOnFirstTouch;
        thing.TouchedOnce = TouchedOnce;
    }
}
