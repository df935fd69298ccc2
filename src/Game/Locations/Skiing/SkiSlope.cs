namespace Quarn.Locations;

/// <summary>A hillside on which whatever has the tag CanUseSkiSlope runs down, and may fly off a jump.</summary>
public sealed class SkiSlope : WorldSurface, IUpdate
{
    /// <summary>Rules for the edges between two points of the outline.</summary>
    public sealed class VertexEvent
    {
        [Authored] public int StartIndex, EndIndex;

        /// <summary>Nobody leaves the ground here.</summary>
        [Authored] public bool ShouldForceObjectToEdgeY;

        [Authored] public bool ShouldForceSpeed, ShouldOverrideDrag, ShouldOverrideGravity;

        /// <summary>Is multiplied by the length of a step: 60 gives one unit a second.</summary>
        [Authored] public float NewSpeed = 1f;

        [Authored] public float NewDrag = 1f, NewGravity = 1f;

        public bool Covers(TopEdge edge) => Covers(edge.LeftIndex) && Covers(edge.RightIndex);

        bool Covers(int point) => point >= Math.Min(StartIndex, EndIndex) && point <= Math.Max(StartIndex, EndIndex);
    }

    [Authored] public float BaseSpeed = 1f;

    /// <summary>The speed lost in each step on the ground.</summary>
    [Authored] public float Drag = 1f;

    [Authored] public float Gravity = 1f;

    /// <summary>Takes over the skiers at the end of their run.</summary>
    [Authored] public WorldSurface EndSurface = null!;

    /// <summary>The first that covers a skier's edge applies.</summary>
    [Authored] public VertexEvent[] VertexEvents = [];

    /// <summary>1 runs down to the right, -1 to the left.</summary>
    [Authored] public int SlopeDirection;

    [Authored] public SlopeEffects Effects = new();

    readonly List<SkiingObject> skiingObjects = [];

    [Reported] public int SkierCount => skiingObjects.Count;

    [Reported] public bool IsAnybodyFlying => skiingObjects.Exists(static skier => skier.IsFlying);

    internal ListView<SkiingObject> Skiers => new(skiingObjects);

    internal PolygonCollider Outline => field ??= Node.Need<PolygonCollider>();

    public void Update(float dt)
    {
        for (var i = 0; i < skiingObjects.Count; i++)
        {
            var skier = skiingObjects[i];
            if (skier.IsOnSlope && skier.Advance(dt)) continue;

            skiingObjects.RemoveAt(i--);
            End(skier);
        }
    }

    public override bool LetsBounce(PlaysetObject thing) =>
        !thing.HasTag(Tag.CanUseSkiSlope) || (TopEdge.Over(Outline, thing.MoveTo.X) is { } edge && IsRise(edge));

    public override void CheckContent(Action<string> complain)
    {
        base.CheckContent(complain);
        if (Node.Get<PolygonCollider>() is null) complain("A SkiSlope needs a PolygonCollider: its outline.");
        if (DepthSorting.SortingType == DepthSort.SortType.None)
            complain("A SkiSlope must adopt its skiers. Give it a SortingType.");
    }

    internal VertexEvent? EventOn(TopEdge edge)
    {
        foreach (var stretch in VertexEvents)
            if (stretch.Covers(edge)) return stretch;
        return null;
    }

    /// <summary>Whether the edge leads uphill, as on a jump, where nothing runs down.</summary>
    internal bool IsRise(TopEdge edge) => (edge.Right.Y - edge.Left.Y) * SlopeDirection > 0f;

    /// <summary>Whether the edge ends at the downhill end of the outline.</summary>
    internal bool IsLast(TopEdge edge) => SlopeDirection > 0
        ? Maths.Nearly(edge.Right.X, Outline.Bounds.Max.X)
        : Maths.Nearly(edge.Left.X, Outline.Bounds.Min.X);

    protected override void Created()
    {
        SurfaceCollider.Type = SurfaceType.Slope;
        base.Created();
    }

    protected override void TurnedOn()
    {
        base.TurnedOn();
        OnObjectLandedOnThis += OnObjectAttachedAndLanded;
        OnDetachPost += OnDetachThing;
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        OnObjectLandedOnThis -= OnObjectAttachedAndLanded;
        OnDetachPost -= OnDetachThing;
    }

    void OnObjectAttachedAndLanded(ComponentContainer landed)
    {
        if (landed is not PlaysetObject thing || !thing.HasTag(Tag.CanUseSkiSlope)) return;

        OnDetachThing(thing); // One that was only pressed lands again without having left.
        var skier = new SkiingObject(this, thing);
        if (skier.TryPushOff()) skiingObjects.Add(skier);
    }

    void OnDetachThing(ComponentContainer thing)
    {
        for (var i = skiingObjects.Count - 1; i >= 0; i--)
        {
            if (skiingObjects[i].Thing != thing) continue;

            skiingObjects[i].Stop();
            skiingObjects.RemoveAt(i);
        }
    }

    void End(SkiingObject skier)
    {
        skier.Stop();
        if (!skier.IsOnSlope) return;

        skier.Thing.Detach();
        skier.Thing.MoveToCollider(skier.Foot, EndSurface.SurfaceCollider);
    }
}
