/*
 * Enters a place once, sorts its carriable things into lists and makes up drags by going through
 * the kinds in turn. Each kind picks its things and spots by chance and returns a script, or null
 * if the pick doesn't suit. Nothing is moved while planning, so each script is written for the
 * place as it was on entering, which is also how DragTrial plays it. The seed feeds the one source
 * of chance that all picks share, so an added or removed pick changes all later ones.
 */
namespace Quarn.Comparison;

/// <summary>Thinks up drags that children make, as scripts for the robot.</summary>
sealed class DragPlan(string place, int seed)
{
    /// <summary>
    /// Compared with distances along X only; height doesn't count.
    /// </summary>
    const float Farthest = 9f; // Within a screen.
    const float BesideAnother = 0.6f;
    /// <summary>
    /// Ends the search in a place where few picks suit: for 10 drags there are at most 500 tries,
    /// and the plan may come out shorter than asked.
    /// </summary>
    const int TriesPerDrag = 50;

    readonly Chance chance = new(seed);

    public List<string> Make(int count)
    {
        using var start = new Start(place);
        // Scripts name things by their AuthoredName, so only a thing that its name leads back to
        // is of use. Of two that share a name, at most one stays.
        var things = Start.Carriables.Where(thing => Things.Find(thing.Node.AuthoredName) == thing.Node).ToList();
        var people = things.FindAll(thing => thing is IPerson);
        var creatures = things.FindAll(thing => thing.IsCreature);
        var large = things.FindAll(thing => thing is Item { MayHideThings: true });
        var small = things.FindAll(thing => thing is Item { MayHideThings: false });
        var boxes = things.FindAll(thing => thing is Item { MyContainers: not [] });
        // Things held by something other than a surface or a container; a null Holder means free
        // and is left out too.
        var taken = things.FindAll(thing => thing.Holder is not (null or WorldSurface or Container));
        List<PlaysetObject> everything = [.. Item.AllItemsInScene, .. people];

        Func<string?>[] kinds =
        [
            () => Plan(small, everything, PutOver),
            () => Plan(small, large, PutOver),
            () => Plan(small, people, PutOver),
            () => Plan(large, everything, PutOver),
            () => Plan(people, everything, PutOver),
            () => Plan(small, people, Give),
            () => Plan(small, boxes, Give),
            () => Plan(things, everything, PutOverAndBack),
            () => Plan(people, creatures, PutTogether),
            () => Move(things, 0.05f, 0.3f, Carry),
            () => Move(things, 0f, 0.3f, Resettle),
            () => Move(taken, 0.35f, 0.9f, Carry),
            () => Perch(people, small),
        ];
        // Tries run lazily: a null is dropped by OfType, and Take stops trying at the count. The
        // brackets collect the list here, before start is disposed and the place is gone.
        return [.. Enumerable.Range(0, count * TriesPerDrag).Select(i => kinds[i % kinds.Length]()).OfType<string>().Take(count)];
    }

    /// <summary>
    /// Invariant, so that numbers have a decimal point in any culture. DragTrial makes a new line
    /// of each "; ", so steps must be parted by just that.
    /// </summary>
    static string Carry(PlaysetObject thing, Vector2 foot) =>
        FormattableString.Invariant($"drag \"{thing.Node.AuthoredName}\" world {foot.X:0.##} {foot.Y:0.##}; wait 1.5");

    /// <summary>A resting finger lifts the thing before it moves.</summary>
    static string Resettle(PlaysetObject thing, Vector2 foot) => FormattableString.Invariant(
        $"down 1 \"{thing.Node.AuthoredName}\"; wait 0.5; move 1 world {foot.X:0.##} {foot.Y:0.##}; up 1; wait 1.5");

    static string Give(PlaysetObject thing, PlaysetObject other) =>
        $"drag \"{thing.Node.AuthoredName}\" \"{other.Node.AuthoredName}\"";

    string PutOver(PlaysetObject thing, PlaysetObject other) => Carry(thing, chance.PointIn(Things.BoxOf(other.Node)));

    /// <summary>
    /// FootOf is read while planning, before anything has moved, so the second drag leads back to
    /// where the thing began.
    /// </summary>
    string PutOverAndBack(PlaysetObject thing, PlaysetObject other) =>
        $"{PutOver(thing, other)}; {Carry(thing, Things.FootOf(thing.Node))}";

    string PutTogether(PlaysetObject one, PlaysetObject other)
    {
        var spot = Things.FootOf(one.Node) + new Vector2(chance.Range(-3f, 3f), chance.Range(-1f, 1f));
        return $"{Carry(one, spot)}; {Carry(other, spot + new Vector2(chance.Range(-BesideAnother, BesideAnother), 0f))}";
    }

    string? Plan(List<PlaysetObject> some, List<PlaysetObject> others, Func<PlaysetObject, PlaysetObject, string> script)
    {
        if (some is [] || others is []) return null;

        var (one, other) = (chance.Pick(some), chance.Pick(others));
        var isFar = MathF.Abs(one.Node.X - other.Node.X) > Farthest;
        // Also refuses an other that is within the thing itself, since it would move along with
        // it.
        return isFar || one == other || other.Node.IsWithin(one.Node) ? null : script(one, other);
    }

    /// <summary>Two gifts to somebody on a seat or mount, in a boat or in water.</summary>
    string? Perch(List<PlaysetObject> people, List<PlaysetObject> gifts)
    {
        List<SurfaceCollider> perches = [.. WorldSurface.ChairColliders, .. WorldSurface.WaterColliders];
        if (people is [] || perches is []) return null;

        var (person, spot) = (chance.Pick(people), chance.PointIn(chance.Pick(perches).Collider.Bounds));
        // Measured from the spot and not from the person, who will sit there by the time of the
        // gifts. What the person already has is no gift.
        var near = gifts.FindAll(gift => MathF.Abs(gift.Node.X - spot.X) < Farthest && !gift.Node.IsWithin(person.Node));
        if (near is [] || MathF.Abs(person.Node.X - spot.X) > Farthest) return null;

        return $"{Carry(person, spot)}; {Give(chance.Pick(near), person)}; {Give(chance.Pick(near), person)}";
    }

    /// <summary>A little aside, or off a hand, hook or head.</summary>
    string? Move(List<PlaysetObject> some, float least, float most, Func<PlaysetObject, Vector2, string> script)
    {
        if (some is []) return null;

        var thing = chance.Pick(some);
        // A random direction times a random length: with 0.05 and 0.3 the foot lands in a ring
        // around where it was.
        var way = Vector2.UnitX.Turned(chance.Range(0f, 360f)) * chance.Range(least, most);
        return script(thing, Things.FootOf(thing.Node) + way);
    }
}
