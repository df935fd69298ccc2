namespace Quarn.Places;

public class SerializableSceneObject : SerializableBaseCC
{
    SerializableDraggable drag;
    SerializableTappableObject tappable;

    SceneObject Scenery => (SceneObject)Live;

    public override RecordType GetUniqueID() => RecordType.SceneObject;

    public override void TakePlaceOf(SerializableBaseCC other)
    {
        base.TakePlaceOf(other);
        TakeLimitsOf(other);
    }

    public override void TakeLimitsOf(SerializableBaseCC authored)
    {
        if (authored is SerializableSceneObject scenery) drag = scenery.drag;
    }

    public override void Write(SaveDataWriter writer)
    {
        tappable.Write(writer);
        drag.Write(writer);
        base.Write(writer);
    }

    public override void Read(SaveDataReader reader)
    {
        tappable = SerializableTappableObject.Read(reader);
        drag = SerializableDraggable.Read(reader);
        base.Read(reader);
    }

    public override void Save()
    {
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
}
