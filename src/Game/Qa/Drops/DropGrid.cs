using Quarn.Characters;

namespace Quarn.Qa;

/// <summary>
/// Lets something go at every point of a place, clears it away again, and notes what a child would no longer see or lift.
/// </summary>
/// <param name="names">Templates. Several are let go at the same point, one after another.</param>
sealed class DropGrid(Session session, int seed, string[] names)
{
    const float Spacing = 1f;
    const int Columns = 13; // Things dropped at the same time are so many points apart, or they would get in each other's way.
    const float LongestFall = 4f, Bounce = 0.35f;
    const float Passing = 2f; // Until a chair lift's chair or a swan no longer hides a thing.
    const float Height = 15f; // Out of everybody's way, where the copies are made.
    const float Aside = 1.5f;
    const float LeastShare = 0.3f;
    const float MostLeft = 0.5f; // Of what was seen of a thing that is buried: some peep out of a basket anyway.
    const int Finger = 1, LongPress = Clock.StepsPerSecond;

    readonly GridReport report = new();

    public GridReport Run()
    {
        if (ScrollingBackground.GetInstance() is not { Range: var place })
            throw new RobotException("Nothing can be dropped here.");

        var chance = new Chance(seed); // Another seed tries the points between.
        var (area, start) = (place.TouchArea.WorldRect, new Vector2(chance.Value, chance.Value) * Spacing);
        for (var y = area.Min.Y + start.Y; y < area.Max.Y; y += Spacing)
            for (var column = 0; column < Columns; column++)
            {
                List<Vector2> spots = [];
                for (var x = area.Min.X + start.X + column * Spacing; x < area.Max.X; x += Columns * Spacing)
                    spots.Add(new(x, y));
                Drop(spots);
            }
        return report;
    }

    void Drop(List<Vector2> spots)
    {
        List<(PlaysetObject Thing, Vector2 Spot)> dropped = [];
        foreach (var name in names)
        {
            var things = spots.ConvertAll(spot => (Make(name, spot), spot));
            session.Step();
            session.Step();
            foreach (var (thing, spot) in things)
                if (Aim.TryLookAt(spot)) LetGo(thing, spot);
                else thing.Node.Destroy();
            session.Step();
            things.RemoveAll(each => !each.Item1.Exists());
            session.StepUntil(() => things.TrueForAll(each => HasLanded(each.Item1)), LongestFall);
            session.Wait(Bounce);
            dropped.AddRange(things);
        }
        if (dropped.Exists(each => MayBeLost(each.Thing) && Drawn.ShareInView(each.Thing.Node) < LeastShare))
            session.Wait(Passing);
        foreach (var (thing, spot) in dropped)
        {
            report.Drops++;
            if (MayBeLost(thing)) Judge(thing, spot);
        }
        foreach (var (thing, _) in dropped)
            if (thing.Exists()) OvraDestroyer.Destroy(thing);
        session.Step();
    }

    static PlaysetObject Make(string name, Vector2 spot)
    {
        var thing = Game.Content.Template(name).SpawnUnique().Get<PlaysetObject>() is { Drag.Enabled: true } made
            ? made : throw new RobotException($"Nobody can carry \"{name}\".");
        thing.Node.Position2D = spot with { Y = spot.Y + Height };
        return thing;
    }

    /// <summary>A whole touch in one step, whose finger has brought the thing to the spot.</summary>
    static void LetGo(PlaysetObject thing, Vector2 spot)
    {
        if (thing.TouchParser is not { } parser) return;

        var grip = parser.GetActiveArea()?.GetWorldCenter() ?? thing.Node.Position2D;
        parser.MyTouchFunction(new(Finger, Aim.Camera.WorldToScreen(grip), default, TouchPhase.Began));
        var toThing = thing.Drag.CenterTouch ? thing.Drag.DragOffset : thing.Node.Position2D - grip;
        var finger = Aim.Camera.WorldToScreen(spot - toThing);
        parser.MyTouchFunction(new(Finger, finger, default, TouchPhase.Moved) { Age = LongPress, HasMoved = true });
        thing.Node.Position2D = spot;
        parser.MyTouchFunction(new(Finger, finger, default, TouchPhase.Ended) { Age = LongPress, HasMoved = true });
    }

    static bool HasLanded(PlaysetObject thing) => !thing.IsLive || Whereabouts.IsAtRest(thing.Node);

    // What was eaten, taken or put away, or rides on a belt, is meant to be out of sight.
    static bool MayBeLost(PlaysetObject thing) => thing is { IsLive: true, Holder: null or WorldSurface }
        && thing.GetBasiestObject() is not ConveyorBelt { CurrentSpeed: not ConveyorBelt.SpeedEnum.None };

    void Judge(PlaysetObject thing, Vector2 spot)
    {
        var node = thing.Node;
        Aim.TryLookAt(node.Position2D);
        var seen = FaceOrWhole(thing);
        if (Drawn.ShareInView(seen) < LeastShare) report.Add("hidden", Drawn.HiderOf(seen), spot);
        else if (Reach.TakerOfTouches(node) is { } taker) report.Add("stuck", taker, spot);

        if (MathF.Abs(node.X - spot.X) > Aside) report.Add("aside", thing.Holder?.Node, spot);

        var box = Things.BoxOf(node);
        foreach (var other in Item.AllItemsInScene.Concat<PlaysetObject>(Character.AllInScene))
            if (other.Drag.Enabled && (thing is Item { MayHideThings: false } || other.IsCreature)
                && Things.BoxOf(other.Node).Overlaps(box) && Buries(thing, other))
                report.Add("buries", other.Node, spot);
    }

    // Of somebody behind a cut-out wall, only the face is seen.
    static Node FaceOrWhole(PlaysetObject thing) => thing is Character person ? person.FaceAnimator.Node : thing.Node;

    static bool Buries(PlaysetObject thing, PlaysetObject other)
    {
        if (other.Node.IsWithin(thing.Node) || thing.Node.IsWithin(other.Node)) return false;

        var seen = FaceOrWhole(other);
        return Drawn.ShareInView(seen) is < LeastShare and var left
            && Drawn.ShareInView(seen, without: thing.Node) is >= LeastShare and var before
            && left < MostLeft * before;
    }
}
