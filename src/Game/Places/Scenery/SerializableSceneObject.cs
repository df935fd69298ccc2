/*
 * Keeps a SceneObject's slide and switch state between the live object and the save file. Save
 * copies from the live parts, Load copies back, and Exchange passes both values through the file
 * before the base's own data.
 */
namespace Quarn.Places;

public class SerializableSceneObject : SerializableBaseCC
{
    SerializableDraggable drag;
    SerializableTappableObject tappable;

    SceneObject Scenery => (SceneObject)Live;

    public override int GetUniqueID() => 18;

    public override void TakePlaceOf(SerializableBaseCC other)
    {
        base.TakePlaceOf(other);
        TakeLimitsOf(other);
    }

    public override void TakeLimitsOf(SerializableBaseCC authored)
    {
        // Takes the whole drag value, not single limits; a record of another type leaves it
        // unchanged.
        if (authored is SerializableSceneObject scenery) drag = scenery.drag;
    }

    public override void Save()
    {
        // With the switch disabled, the record keeps the state it already had.
        if (Scenery.Tappable.Enabled) tappable = SerializableTappableObject.Of(Scenery.Tappable);
        drag = drag.Saved(Scenery.Drag, Scenery.Node);
        base.Save();
    }

    public override void Load()
    {
        if (Scenery.Tappable.Enabled) tappable.Load(Scenery.Tappable);
        drag.Load(Scenery.Drag);
        base.Load();
    }

    protected override void Exchange(SaveData file)
    {
        tappable = tappable.Exchange(file);
        drag = drag.Exchange(file);
        base.Exchange(file);
    }
}
