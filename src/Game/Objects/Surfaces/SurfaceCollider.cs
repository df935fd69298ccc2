namespace Quarn.Objects;

public enum SurfaceType
{
    Normal, Bed, Shelf, Container, Counter, Trash, CashSpot, Chair, CharacterFloor, WrappingArea, Sofa, CookingSurface,
    Water, Elevator, Slope, Ice, BobSurface,
}

public enum ForceRotationEnum { None, ShelfRotation, StackRotation, ContainerRotation }

[Flags]
public enum CharacterFloorFlags { Nobody = 0, Adults = 1, OldPeople = 2, Kids = 4, Babies = 8, Everybody = 15 }

/// <summary>
/// Says what kind of place the collider on its owner's node is, and puts it on the layer where the drop search looks.
/// </summary>
public sealed class SurfaceCollider : VornComponent
{
    [Authored] public SurfaceType Type;

    /// <summary>The ages that may stand here.</summary>
    [Authored] public CharacterFloorFlags CharacterFloorFlags = CharacterFloorFlags.Everybody;

    [Authored] public ForceRotationEnum ForceRotation;

    /// <summary>A character released while touching this area sits or lies down here.</summary>
    [Authored] public CollisionArea? OverlapDetectionArea;

    /// <summary>
    /// A thing released with its foot no further than this below the top is lifted onto it: children aim roughly.
    /// </summary>
    [Authored] public float Reach;

    /// <summary>The greatest height of a thing that may stand here, its load included, as inside a cupboard.</summary>
    [Authored] public float Headroom = float.PositiveInfinity;

    /// <summary>For water: people wade in it, nothing bobs, and what they hold is never cut.</summary>
    [Authored] public bool IsShallow;

    CharacterFloorFlags originalFlags;
    Collider? collider;

    public WorldSurface? WorldSurface => Owner as WorldSurface;

    public bool HasCollider => collider is not null;

    public Collider Collider => collider ?? Node.Need<Collider>();

    public bool IsGround => Type is SurfaceType.Normal or SurfaceType.Water or SurfaceType.Elevator or SurfaceType.Slope;

    public bool IsWaterOrIce => Type is SurfaceType.Water or SurfaceType.Ice;

    public bool IsSeat => Type is SurfaceType.Chair or SurfaceType.Sofa;

    /// <summary>Whether it is behind a shut door or the like, so that nobody can mean it.</summary>
    public bool IsShutAway => SceneBlocker.Hides(Collider.Bounds.Center, Node.Z);

    public bool ShouldUseShelfRotation => ForceRotation == ForceRotationEnum.ShelfRotation || Type == SurfaceType.Shelf;

    public bool ShouldUseStackRotation => ForceRotation == ForceRotationEnum.StackRotation;

    public static CharacterFloorFlags GetCharacterFloorFlagFromCharacterAge(AgeSetting age)
    {
        if (age is < AgeSetting.Baby or > AgeSetting.Old) Log.Error($"{age} hasn't been properly implemented yet!");
        return age switch
        {
            AgeSetting.Baby => CharacterFloorFlags.Babies,
            AgeSetting.Kid => CharacterFloorFlags.Kids,
            AgeSetting.Old => CharacterFloorFlags.OldPeople,
            _ => CharacterFloorFlags.Adults,
        };
    }

    /// <summary>Whether this age may stand here; for None, whether any age may.</summary>
    public bool CanStandOnCharacterFloor(AgeSetting age) =>
        age == AgeSetting.None
            ? (CharacterFloorFlags & CharacterFloorFlags.Everybody) != 0
            : CharacterFloorFlags.HasFlag(GetCharacterFloorFlagFromCharacterAge(age));

    /// <summary>The heights between which both bottom corners of the box are in the collider.</summary>
    public (float Bottom, float Top) SpanUnder(Rect box)
    {
        const float WidestInCorner = 4f; // A wider thing ignores round corners, or it would fit nowhere.
        var shape = Collider;
        return box.Width >= WidestInCorner ? (shape.Bounds.Min.Y, shape.Bounds.Max.Y) : (
            MathF.Max(shape.EdgeAt(box.Min.X, Vertical.Up), shape.EdgeAt(box.Max.X, Vertical.Up)),
            MathF.Min(shape.EdgeAt(box.Min.X, Vertical.Down), shape.EdgeAt(box.Max.X, Vertical.Down)));
    }

    /// <summary>Whether both bottom corners of the box, raised by the lift, lie in the collider.</summary>
    public bool HoldsFootOf(Rect box, float lift) =>
        Collider.Contains(box.Min + new Vector2(0f, lift)) && Collider.Contains(box.BottomRight + new Vector2(0f, lift));

    /// <summary>Whether a resting thing is attached to this surface, or stands free with the middle of its foot in it.</summary>
    public bool Bears(PlaysetObject thing)
    {
        const float JustInside = 0.002f;
        if (thing.Holder is { } holder) return holder == Owner;

        var detector = thing.WorldCollisionDetector;
        var box = detector.UprightFootprint;
        return Owner.DepthSorting.SortingType == DepthSort.SortType.None
            && Collider.Contains(new(box.Center.X, box.Min.Y + JustInside))
            && detector.IsInLayerMask(Node) && detector.IsAllowedToAttach(Owner);
    }

    public void ResetToOriginalCharacterFloorFlags() => CharacterFloorFlags = originalFlags;

    public override void Awake(ComponentContainer owner)
    {
        base.Awake(owner);
        originalFlags = CharacterFloorFlags;
        collider = Node.Get<Collider>();
        if (collider is null) return;

        if (LayerFor(Node) is { } layer) Node.Layer = layer.Number();
        else Log.Error($"{Type} hasn't been properly implemented yet!");
    }

    LayerFlags? LayerFor(Node node) => Type switch
    {
        SurfaceType.Normal or SurfaceType.Slope or SurfaceType.Elevator => LayerFlags.Normal,
        SurfaceType.Bed => LayerFlags.CharacterFloor.Holds(node.Layer) ? LayerFlags.CharacterFloor : LayerFlags.Bed,
        SurfaceType.Shelf or SurfaceType.Counter or SurfaceType.WrappingArea => LayerFlags.Shelf,
        SurfaceType.CookingSurface => LayerFlags.Shelf,

        // People find nothing on the layer of shelves, so a trampoline is authored on that of floors.
        SurfaceType.BobSurface => LayerFlags.Normal.Holds(node.Layer) ? LayerFlags.Normal : LayerFlags.Shelf,
        SurfaceType.Container => LayerFlags.Stack,
        SurfaceType.Trash => LayerFlags.Trashbin,
        SurfaceType.CashSpot => LayerFlags.CashSpot,
        SurfaceType.Chair or SurfaceType.Sofa => LayerFlags.Chair,

        // Things find nothing on the layer of people's floors, so a skateboard's deck is authored on that of all floors.
        SurfaceType.CharacterFloor => LayerFlags.Normal.Holds(node.Layer) ? LayerFlags.Normal : LayerFlags.CharacterFloor,
        SurfaceType.Water => LayerFlags.Water,
        SurfaceType.Ice => LayerFlags.Ice,
        _ => null,
    };
}
