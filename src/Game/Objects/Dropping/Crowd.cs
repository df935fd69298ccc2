namespace Quarn.Objects;

/// <summary>Whom a thing that looks for room must not hide, nor vanish behind. Creatures are people and pets.</summary>
enum Among { Everything, AllButHeldThings, LooseThings, Creatures, People }

/// <summary>All that is seen around a thing which comes to a surface, and how much they would hide of each other there.</summary>
sealed class Crowd
{
    const float SameHeight = 0.0005f; // What comes out in front of furniture stands 0.001 before it.
    const float LostAnyway = 0.7f; // What is hidden so far already can't be buried.
    const float HalfHidden = 0.5f;
    const float WidestHider = 6f; // What is wider, such as a vault's front, is seen through.

    readonly PlaysetObject thing;
    readonly WorldSurface ground;
    readonly Among among;
    readonly List<Neighbour> neighbours = [];
    readonly Fronts fronts = new();
    readonly Silhouette own; // Around the thing's pivot.
    readonly List<Silhouette> inArms = []; // The same of whom somebody holds.
    readonly Rect view; // What the camera shows.
    readonly float foot; // From the pivot; for a swimmer, the water line.
    readonly (float Depth, float Bottom) sinking = (0f, float.NegativeInfinity); // How deep, and where the bottom is.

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
            var withLoad = Silhouette.BodyOf(thing).DrawnBounds()?.Rect ?? Rect.Around(pivot, Vector2.One);
            own = AroundPivot((thing is IPerson ? Silhouette.Of(thing) : null) ?? new(withLoad));
            if (thing is IPerson)
                foreach (var held in thing.DepthSorting.AttachedBases)
                    if (held is PlaysetObject { IsCreature: true } && Silhouette.Of(held) is { } body)
                        inArms.Add(AroundPivot(body));

            foot = -thing.WorldCollisionDetector.GetOffsetYToTransformWorldPosY();
            if (ground.Type == SurfaceType.Water)
            {
                if (thing.Node.Get<RaftAttachToWater>() is { AlternateWorldCollisionArea.WorldRect: var unfolded })
                    own = AroundPivot(new(unfolded));
                var levels = WaterLevels.Of(thing, ground.SurfaceCollider);
                if (levels.Floats) own = own.Above(foot += levels.Draught);
                else sinking = (levels.Draught, levels.Bottom);
            }

            Silhouette AroundPivot(Silhouette seen) => seen.MovedBy(-pivot).DividedBy(thing.Enlargement);
        }
        var around = Rect.Around(place, 2f * (own.All.Size + new Vector2(reach)));
        view = ScrollingBackground.GetInstance()?.View is { } seen && seen.Contains(place) ? seen : around;

        if (IsOnTable && !IsSitter && !thing.IsSettling && ground.GetBaseObject() is { } furniture)
            fronts.Add(furniture.Node, float.NegativeInfinity, nearerThan: ground.Node.Z);
        for (var root = SceneDepthHandler.Instance.BaseDepthHandlers.First; root is not null; root = root.Next)
        {
            Note(root.Value.Owner, root.Value, around);
            foreach (var carried in root.Value.AttachedBases) Note(carried, root.Value, around);
        }
    }

    bool IsOnTable => ground.DepthSorting.SortingType != DepthSort.SortType.None;

    // Seats are made for faces to be seen, and what lies there goes onto the lap.
    bool IsSitter => thing is IPerson && ground.SurfaceCollider.IsSeat;

    bool MayHideThings => thing is Item { MayHideThings: true } && !IsOnTable;

    /// <summary>What share would be hidden of the thing or, if that is more, of a neighbour that is seen now.</summary>
    public float HiddenAt(Vector2 place)
    {
        var most = HiddenAt(place, own);
        foreach (var held in inArms) most = MathF.Max(most, HiddenAt(place, held));
        return most;
    }

    /// <summary>
    /// Whether most of the thing, or of a person's face, would be behind its own furniture's hood, or a wide prop such as a van.
    /// </summary>
    public bool IsBehindFrontAt(Vector2 place)
    {
        var (mine, height) = OwnAt(place, own);
        if (MayHideThings) height += SameHeight; // Of two at one height, the older may be in front.
        return fronts.ShareOver(mine.FaceOrBody, height) > HalfHidden;
    }

    /// <summary>Whether hardly anything is seen of an item that stands there now: a top hat is narrower than its box.</summary>
    public bool HidesAt(Vector2 place)
    {
        var (mine, height) = OwnAt(place, own);
        var before = new Fronts();
        foreach (var (owner, seen, front) in neighbours)
        {
            var isBeside = owner.Node.IsWithin(ground.Node);
            if (front < height && seen.All.Overlaps(mine.All))
                before.Add(owner.Node, float.NegativeInfinity, nearerThan: isBeside ? float.PositiveInfinity : ground.Node.Z);
        }
        return before.ShareOver(mine.All, float.PositiveInfinity, Silhouette.BodyOf(thing)) > LostAnyway;
    }

    float HiddenAt(Vector2 place, in Silhouette one)
    {
        var (mine, height) = OwnAt(place, one);
        var ofThing = among is Among.Everything or Among.AllButHeldThings ? 1f - mine.Body.ShareUnder(view) : 0f;
        var most = 0f;
        foreach (var other in neighbours)
        {
            if (!mine.All.Overlaps(other.Seen.All) || !Counts(other.Owner)) continue;

            if (other.Height < height + SameHeight) ofThing += mine.ShareUnder(other.Seen);
            if (!other.IsLoose || other.Height < height - SameHeight) continue;

            // On a table there is little room, so only faces make way for wide clothes.
            var cover = IsOnTable && !other.Seen.HasFace ? mine with { Dress = mine.Body } : mine;
            if ((other.HiddenShare ??= HiddenShareOf(other)) is < LostAnyway and var already)
                most = MathF.Max(most, other.Seen.ShareUnder(cover) / (1f - already)); // Of what is still seen of it.
        }
        return MathF.Min(1f, MathF.Max(most, ofThing));
    }

    void Note(ComponentContainer other, DepthSort root, Rect around)
    {
        var gap = MathF.Abs(other.Node.X - around.Center.X) - around.Width / 2f;
        if (gap > WidestHider || (gap > HiddenBehind.WidestLoose && other is PlaysetObject { Drag.Enabled: true })) return;
        if (!other.Node.ActiveInTree || other is PlaysetObject { HoldStart: true }) return;
        if (other.Node.IsWithin(thing.Node) || ground.Node.IsWithin(other.Node)) return;

        var height = root.GetTheY();
        var whole = Silhouette.Of(other);
        if (ground.Type == SurfaceType.Water && other is PlaysetObject { Water: { IsFloating: true } bather })
            whole = whole?.Above(bather.WaterLineHeight);
        if (IsOnTable)
        {
            // Who is in front does not depend on where along the table the thing will stand.
            var inFront = !other.Node.IsWithin(ground.Node) ? Silhouette.Of(other, nearerThan: ground.Node.Z)
                : IsInFront(other.Node) ? whole : null;
            height = inFront is null ? float.PositiveInfinity : float.NegativeInfinity;
            whole = inFront ?? whole;
            if (thing is Item { MayHideThings: false } && whole is { Body: var body, Dress: var dress })
                whole = new(ground.SurfaceCollider.IsSeat ? dress : body); // A cup may stand before a face.
        }
        if (whole is not { } seen) return;
        var isWide = seen.All.Width >= WidestHider;
        if (isWide || MayHideThings
            || (own.HasFace && !Counts(other) && !(other is Item load && IsSitter && Lap.LiesOn(ground, load))))
            fronts.Add(other.Node, height, nearerThan: IsOnTable ? ground.Node.Z : float.PositiveInfinity);
        if (isWide) return;

        if (other is { Falling: true, Destination: var (goal, _) })
            seen = seen.MovedBy((other.Node.Parent?.PointToWorld(goal) ?? goal) - other.Node.Position2D);
        if (seen.All.Overlaps(around)) neighbours.Add(new(other, seen, height));
    }

    // What sinks is seen on the bottom, but sorted by its water line.
    (Silhouette Seen, float Height) OwnAt(Vector2 place, in Silhouette one)
    {
        var height = MathF.Max(place.Y + foot, sinking.Bottom + sinking.Depth);
        return (one.MovedBy(place with { Y = height - sinking.Depth - foot }), height);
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

    bool Counts(ComponentContainer other) => among switch
    {
        Among.AllButHeldThings => other is not Item { Holder: Hand, IsCreature: false },
        Among.Creatures => other is PlaysetObject { IsCreature: true },
        Among.People => other is IPerson,
        Among.LooseThings => other is PlaysetObject { Drag.Enabled: true },
        _ => true,
    };

    float HiddenShareOf(Neighbour one)
    {
        var share = 0f;
        foreach (var other in neighbours)
            if (Covers(other, one)) share += one.Seen.ShareUnder(other.Seen);
        if (share < LostAnyway || one.Owner is not PlaysetObject { IsCreature: true }) return share;

        // A face may still be seen through the gaps of a palm tree, and a dog between two people.
        var drawn = new Fronts();
        foreach (var other in neighbours)
            if (Covers(other, one)) drawn.Add(other.Owner.Node, float.NegativeInfinity);
        return drawn.ShareOver(one.Seen.FaceOrBody, float.PositiveInfinity);
    }

    static bool Covers(Neighbour other, Neighbour one) =>
        other.Owner.Node.Z < one.Owner.Node.Z && other.Seen.All.Overlaps(one.Seen.All)
        && !other.Owner.Node.IsWithin(one.Owner.Node) && !one.Owner.Node.IsWithin(other.Owner.Node);

    sealed record Neighbour(ComponentContainer Owner, Silhouette Seen, float Height)
    {
        public float? HiddenShare { get; set; } // Measured when first asked for.

        public bool IsLoose { get; } = Owner is PlaysetObject { Drag.Enabled: true };
    }
}
