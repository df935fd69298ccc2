namespace Quarn.Attachment;

/// <summary>What an item remembers of the dispenser that it came from.</summary>
public sealed class DispenseObject : VornComponent
{
    /// <summary>Null while the item is in another place than its dispenser.</summary>
    public Dispenser? DispensedFrom { get; set; }

    public bool DispenseNewOnFirstTouch { get; set; } = true;

    public bool TouchedOnce { get; set; }

    /// <summary>The item still lies in its dispenser. Until it is taken it answers no tap, and nothing goes into it.</summary>
    public bool IsWaiting => DispensedFrom is not null && DispenseNewOnFirstTouch && !TouchedOnce;

    public void OnFirstTouch()
    {
        var wasWaiting = IsWaiting;
        TouchedOnce = true;
        if (wasWaiting) DispensedFrom!.OnTaken((Item)Owner);
    }

    public void OnDestroy()
    {
        if (DispensedFrom.Exists() && Owner.MySICC is SerializableItem record) DispensedFrom.Restock(record);
    }
}

public readonly record struct SerializableDispenseObject(bool DispenseNewOnFirstTouch, bool TouchedOnce)
{
    public static SerializableDispenseObject Of(DispenseObject thing) => new(thing.DispenseNewOnFirstTouch, thing.TouchedOnce);

    public SerializableDispenseObject Exchange(SaveData file) =>
        new(file.Bool(DispenseNewOnFirstTouch), file.Bool(TouchedOnce));

    public void Load(DispenseObject thing)
    {
        thing.DispenseNewOnFirstTouch = DispenseNewOnFirstTouch;
        thing.TouchedOnce = TouchedOnce;
    }
}
