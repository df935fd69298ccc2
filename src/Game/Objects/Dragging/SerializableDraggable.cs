namespace Quarn.Objects;

/// <summary>
/// A thing's authored position. It is measured once, for the default state, and copied unchanged into all later saves.
/// </summary>
public readonly record struct SerializableDraggable(Vector2 OriginalPosition)
{
    public SerializableDraggable Exchange(SaveData file) => new(file.Vector2(OriginalPosition));

    /// <summary>The record as it is to be saved now.</summary>
    public SerializableDraggable Saved(Draggable drag, Node node) =>
        drag.Enabled && !node.World.IsPlaying ? new(drag.PositionOf(node)) : this;

    public void Load(Draggable drag)
    {
        if (drag.Enabled) drag.OriginalPosition = OriginalPosition;
    }
}
