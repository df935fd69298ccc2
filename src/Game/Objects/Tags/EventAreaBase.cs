namespace Quarn.Objects;

/// <summary>Notices things that land in its area or are dragged through it, and notices when they leave.</summary>
public class EventAreaBase : Component
{
    readonly List<PlaysetObject> affectedObjects = [];

    public static ListView<EventAreaBase> AllEventAreas => new(Live);

    public CollisionArea Area { get; private set; } = null!;

    protected ListView<PlaysetObject> AffectedObjects => new(affectedObjects);

    static List<EventAreaBase> Live => Game.State<List<EventAreaBase>>();

    public bool ContainsObject(PlaysetObject thing) => affectedObjects.Contains(thing);

    /// <summary>Called repeatedly while a thing moves inside the area.</summary>
    public virtual void EnterEvent(PlaysetObject thing)
    {
        if (ContainsObject(thing)) return;

        affectedObjects.Add(thing);
        thing.OnDestroyDelegate += RemoveFromAffectedObjects;
    }

    public virtual void ExitEvent(PlaysetObject thing)
    {
        if (affectedObjects.Remove(thing)) thing.OnDestroyDelegate -= RemoveFromAffectedObjects;
    }

    /// <summary>Tells every area whether the thing is in it now. Without a footprint it is in none.</summary>
    internal static void Notice(PlaysetObject thing, CollisionArea? footprint)
    {
        var areas = Live;
        for (var i = 0; i < areas.Count; i++)
        {
            if (footprint is not null && footprint.Touches(areas[i].Area)) areas[i].EnterEvent(thing);
            else if (areas[i].ContainsObject(thing)) areas[i].ExitEvent(thing);
        }
    }

    protected override void Created() => Area = Node.Need<CollisionArea>();

    protected override void TurnedOn() => Live.Add(this);

    protected override void TurnedOff() => Live.Remove(this);

    void RemoveFromAffectedObjects(PlaysetObject thing) => affectedObjects.Remove(thing);
}
