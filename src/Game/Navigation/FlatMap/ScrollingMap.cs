/*
 * A finger's moves shift the camera at once, weakened by the hull outside its borders. After
 * release, FixedUpdate carries the camera on from its last two places and lets the hull pull it
 * back. SetupStuff must come first, since it supplies camera and hull and wakes the node.
 */
namespace Quarn.Navigation;

/// <summary>Lets a finger drag the camera over the flat map, with momentum and soft edges. It sleeps until set up.</summary>
public sealed class ScrollingMap : Component, IFixedUpdate
{
    const int MovesRemembered = 5;
    const float MomentumKept = 0.925f;

    readonly Queue<Vector2> moves = [];
    Camera camera = null!;
    MapHull? hull;
    Vector2? finger;
    Vector2 previousPlace;

    public void SetupStuff(Camera mapCamera, IReadOnlyList<Vector2> appPoints)
    {
        if (appPoints.Count < 2) Log.Warning("too few apps to setup scrolling map");
        camera = mapCamera;
        hull = new(appPoints);
        previousPlace = camera.Node.Position2D;
        Node.Active = true;
    }

    protected override void Created()
    {
        var parser = Node.Need<TouchInputParser>();
        parser.OnPick += Pick;
        parser.OnMove += Move;
        parser.OnHold += Move;
        parser.OnRelease += Release;
        parser.OnForceRelease += Release;
        Node.Active = hull is not null;
    }

    public void FixedUpdate(float dt)
    {
        if (hull is null || finger is not null || LoadingManager.LockGuiInteractions) return;

        var place = camera.Node.Position2D;
        camera.Node.Position2D = hull.PullBack(place + (place - previousPlace) * MomentumKept, place);
        // Keeps the place from before this step, so the next difference is the distance just
        // covered. A step of 1 is followed by 0.925, unless the hull changes it.
        previousPlace = place;
    }

    void Pick(Touch touch, bool inside)
    {
        finger = touch.Position;
        moves.Clear();
    }

    void Move(Touch touch, bool inside)
    {
        if (finger is not { } before || hull is null) return;

        finger = touch.Position;
        // Both points are converted with the camera at the same place, so its own movement does
        // not count as the finger's.
        var move = hull.Resist(camera.ScreenToWorld(touch.Position) - camera.ScreenToWorld(before), camera.Node.Position2D);
        camera.Node.Position2D -= move;
        if (moves.Count == MovesRemembered) moves.Dequeue();
        moves.Enqueue(move);
    }

    void Release(Touch touch, bool inside)
    {
        if (finger is null) return;

        // The camera runs against the finger, so its previous place is set ahead by the average
        // move. An average of 2 to the right starts a glide of 1.85 to the left.
        previousPlace = camera.Node.Position2D + moves.Aggregate(Vector2.Zero, Vector2.Add) / Math.Max(1, moves.Count);
        finger = null;
    }
}
