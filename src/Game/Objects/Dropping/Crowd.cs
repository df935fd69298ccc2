namespace Quarn.Objects;

/// <summary>Whom a thing that looks for room must not hide, nor vanish behind. Creatures are people and pets.</summary>
enum Among { Everything, LooseThings, Creatures }

/// <summary>All that is seen around a thing which comes to a surface, and how much they would hide of each other there.</summary>
sealed class Crowd
{
    const float SameHeight = 0.01f;
    const float LostAnyway = 0.7f; // What is hidden so far already can't be buried.
    const float WidestHider = 6f; // What is wider, such as a vault's front, is seen through.

    readonly PlaysetObject thing;
    readonly WorldSurface ground;
    readonly Among among;
    readonly List<Neighbour> neighbours = [];
    readonly Rect own, view; // The thing's drawing around its pivot, and what the camera shows.
    readonly float foot; // From the pivot; for a swimmer, the water line.

    /// <param name="thing">It is attached to the ground already, unless that is a floor.</param>
    /// <param name="reach">So far around this place another may be asked about.</param>
    public Crowd(PlaysetObject thing, WorldSurface ground, Vector2 place, float reach, Among among)
    {
        this.thing = thing;
        this.ground = ground;
        this.among = among;
        using (new Trial(thing.Node))
        {
            thing.Node.LocalAngle = thing.SurfaceRotation;
            var pivot = thing.Node.Position2D;
            var drawn = BodyOf(thing).DrawnBounds()?.Rect ?? Rect.Around(pivot, Vector2.One);
            own = new((drawn.Min - pivot) / thing.Enlargement, (drawn.Max - pivot) / thing.Enlargement);
            if (thing is IPerson) own = UnderHead(own, thing.Footprint.MovedBy(-pivot));
            foot = -thing.WorldCollisionDetector.GetOffsetYToTransformWorldPosY();
            if (ground.Type == SurfaceType.Water && WaterLevels.Of(thing, ground.SurfaceCollider) is { Floats: true, Draught: var draught })
            {
                foot += draught;
                own = AboveWater(own, foot);
            }
        }
        var around = Rect.Around(place, 2f * (own.Size + new Vector2(reach)));
        view = ScrollingBackground.GetInstance()?.View is { } seen && seen.Contains(place) ? seen : around;

        for (var root = SceneDepthHandler.Instance.BaseDepthHandlers.First; root is not null; root = root.Next)
        {
            Note(root.Value.Owner, root.Value.GetTheY(), around);
            foreach (var carried in root.Value.AttachedBases) Note(carried, root.Value.GetTheY(), around);
        }
    }

    bool IsOnTable => ground.DepthSorting.SortingType != DepthSort.SortType.None;

    /// <summary>What share would be hidden of the thing or, if that is more, of a neighbour that is seen now.</summary>
    public float HiddenAt(Vector2 place)
    {
        var mine = own.MovedBy(place);
        var height = place.Y + foot;
        var ofThing = among == Among.Everything ? 1f - mine.ShareUnder(view) : 0f;
        var most = 0f;
        foreach (var other in neighbours)
        {
            if (!mine.Overlaps(other.Box) || !Counts(other)) continue;

            if (other.Height < height + SameHeight) ofThing += mine.ShareUnder(other.Box);
            if (!other.IsLoose || other.Height < height - SameHeight) continue;

            if ((other.HiddenShare ??= HiddenShareOf(other)) is < LostAnyway and var already)
                most = MathF.Max(most, other.Box.ShareUnder(mine) / (1f - already)); // Of what is still seen of it.
        }
        return MathF.Min(1f, MathF.Max(most, ofThing));
    }

    // Without shadow and glow.
    static Node BodyOf(ComponentContainer thing) => (thing as PlaysetObject)?.ScaleComponent.ScaleTransform ?? thing.Node;

    /// <summary>The box around what is drawn of a thing nearer than this, load left out. A fixed thing's touch area counts too.</summary>
    static Rect? BoxOf(ComponentContainer thing, float nearerThan = float.PositiveInfinity)
    {
        var drawn = BoxOf(BodyOf(thing), nearerThan);
        return thing switch
        {
            IPerson and PlaysetObject { Footprint: var foot } when drawn is { } body => UnderHead(body, foot),
            PlaysetObject { Drag.Enabled: false, TouchParser.CBArea: { } area } when area.Node.Z < nearerThan =>
                drawn?.Including(area.WorldRect) ?? area.WorldRect,
            _ => drawn,
        };
    }

    static Rect AboveWater(Rect body, float line) => body with { Min = body.Min with { Y = MathF.Max(body.Min.Y, line) } };

    // Much is seen of others beside a body, between head and feet.
    static Rect UnderHead(Rect person, Rect foot) => new(person.Min with { X = foot.Min.X }, person.Max with { X = foot.Max.X });

    static Rect? BoxOf(Node node, float nearerThan)
    {
        Rect? box = null;
        foreach (var component in node.Components)
            if (component is Renderer { Mesh: not null, On: true, IsSolid: true, Bounds.Rect: var drawn } && node.Z < nearerThan)
                box = box?.Including(drawn) ?? drawn;
        foreach (var part in node.Children)
            if (part.Active && part.Get<ComponentContainer>() is not { DepthSorting.IsBase: true }
                && BoxOf(part, nearerThan) is { } below)
                box = box?.Including(below) ?? below;
        return box;
    }

    void Note(ComponentContainer other, float height, Rect around)
    {
        if (!other.Node.ActiveInTree || other is PlaysetObject { HoldStart: true }) return;
        if (MathF.Abs(other.Node.X - around.Center.X) > around.Width / 2f + WidestHider) return;
        if (other.Node.IsWithin(thing.Node) || ground.Node.IsWithin(other.Node)) return;

        var box = BoxOf(other);
        if (ground.Type == SurfaceType.Water && box is { } body && other is PlaysetObject { Water: { IsFloating: true } bather })
            box = AboveWater(body, bather.WaterLineHeight);
        if (IsOnTable)
        {
            // Who is in front does not depend on where along the table the thing will stand.
            var inFront = !other.Node.IsWithin(ground.Node) ? BoxOf(other, nearerThan: ground.Node.Z)
                : IsInFront(other.Node) ? box : null;
            height = inFront is null ? float.PositiveInfinity : float.NegativeInfinity;
            box = inFront ?? box;
        }
        if (box is not { Width: < WidestHider } drawn) return;
        if (other is { Falling: true, Destination: var (goal, _) })
            drawn = drawn.MovedBy((other.Node.Parent?.PointToWorld(goal) ?? goal) - other.Node.Position2D);
        if (drawn.Overlaps(around)) neighbours.Add(new(other, drawn, height));
    }

    // Whether another on the same table is drawn before the thing, which has just come there and has no depth of its own yet.
    bool IsInFront(Node other)
    {
        var isLaterInRow = false;
        foreach (var child in ground.Node.Children)
        {
            if (child == thing.Node) isLaterInRow = true;
            else if (other.IsWithin(child)) break;
        }
        return isLaterInRow == thing.DepthSorting.GrowsForward;
    }

    bool Counts(Neighbour other) => among switch
    {
        Among.Creatures => other.Owner is PlaysetObject { IsCreature: true },
        Among.LooseThings => other.IsLoose,
        _ => true,
    };

    float HiddenShareOf(Neighbour one)
    {
        var share = 0f;
        foreach (var (owner, box, _) in neighbours)
            if (owner.Node.Z < one.Owner.Node.Z && box.Overlaps(one.Box)
                && !owner.Node.IsWithin(one.Owner.Node) && !one.Owner.Node.IsWithin(owner.Node))
                share += one.Box.ShareUnder(box);
        return share;
    }

    sealed record Neighbour(ComponentContainer Owner, Rect Box, float Height)
    {
        public float? HiddenShare { get; set; } // Measured when first asked for.

        public bool IsLoose => Owner is PlaysetObject { Drag.Enabled: true };
    }
}
