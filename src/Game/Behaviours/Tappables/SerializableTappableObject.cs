/*
 * Copies a toggle's state with Of, passes it through the save data as two bools, and restores it
 * with Load.
 */
namespace Quarn.Behaviours;

/// <summary>A toggle's saved state. The default value is on and not enabled.</summary>
public readonly record struct SerializableTappableObject(TappableObject.StateEnum TappableState, bool MyEnabled)
{
    public static SerializableTappableObject Of(TappableObject tappable) => new(tappable.State, tappable.MyEnabled);

    public SerializableTappableObject Exchange(SaveData file) => new(
        file.Bool(TappableState == TappableObject.StateEnum.On) ? TappableObject.StateEnum.On : TappableObject.StateEnum.Off,
        file.Bool(MyEnabled));

    public void Load(TappableObject tappable)
    {
        // Assigned directly because ShowState reads it, and returns early if the toggle is not
        // awake or its owner obeys only wires.
        tappable.State = TappableState;
        tappable.ShowState();
        tappable.MyEnabled = MyEnabled;
    }
}
