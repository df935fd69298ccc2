/*
 * Animates a throwaway visual copy of a node into a goal, so that the real item can be removed at
 * once. Both throwing methods make the copy as a child of the goal and start a routine that moves
 * and shrinks it, then destroys it. The routines read the goal's position at every step, which is
 * how a moving goal is still hit.
 */
namespace Quarn.Attachment;

/// <summary>A picture of a removed item, which shrinks as it flies into a goal, even a moving one.</summary>
[MadeByCode]
public sealed class TemporaryFlyingObject : Component
{
    /// <summary>
    /// Share of the starting scale that is left at the end of the flight.
    /// </summary>
    const float EndSize = 0.1f;

    /// <summary>Throws a copy in an arc that rises by half of <paramref name="heightOffset"/>.</summary>
    /// <param name="zeroZ">The copy flies at the goal's depth, and so behind a bin's front.</param>
    public static TemporaryFlyingObject ArcCopyToTrash(Node copy, Node goal, float flyTime, float heightOffset, bool zeroZ)
    {
        var flyer = MakeCopy(copy, goal);
        // The copy is already a child of the goal, so a local depth of zero is the goal's own.
        if (zeroZ) flyer.Node.LocalZ = 0f;
        flyer.Run(flyer.ArcThenDelete(goal, flyTime, heightOffset));
        return flyer;
    }

    /// <summary>Draws a copy straight into the goal, faster and faster.</summary>
    public static TemporaryFlyingObject CubicCopyToTrash(Node copy, Node goal, float flyTime, Action? thingToDoNext = null)
    {
        var flyer = MakeCopy(copy, goal);
        flyer.Run(flyer.CubicThenDelete(goal, flyTime, thingToDoNext));
        return flyer;
    }

    /// <summary>
    /// A quadratic Bézier curve, by interpolating twice. From (0, 0) over control (1, 2) to (2, 0),
    /// t = 0.5 gives (0.5, 1) and (1.5, 1), and between them (1, 1): half the control point's
    /// height.
    /// </summary>
    public static Vector2 BezierPos(Vector2 start, Vector2 control, Vector2 end, float t) =>
        Vector2.Lerp(Vector2.Lerp(start, control, t), Vector2.Lerp(control, end, t), t);

    /// <summary>
    /// Adds up straight chords, so the result does not exceed the true length and comes closer with
    /// more segments. Zero segments give 0.
    /// </summary>
    public static float ApproxBezierLength(Vector2 start, Vector2 control, Vector2 end, int segments)
    {
        var length = 0f;
        var last = start;
        // A float counter, so that segment / segments is not an integer division.
        for (var segment = 1f; segment <= segments; segment++)
        {
            var next = BezierPos(start, control, end, segment / segments);
            length += Vector2.Distance(last, next);
            last = next;
        }
        return length;
    }

    static TemporaryFlyingObject MakeCopy(Node original, Node goal)
    {
        var root = Game.World.CreateNode("tempcopy");
        root.Position = original.Position;
        root.LocalScale = original.Scale;
        root.MakeVisualCopy(original);
        root.SetParent(goal);
        return root.Add<TemporaryFlyingObject>();
    }

    /// <summary>
    /// A flight time of zero or less yields no steps, and the routines go straight to destroying
    /// the copy.
    /// </summary>
    static IEnumerable<float> Progress(float flyTime) => flyTime > 0f ? RoutineUtils.ZeroToOne(flyTime) : [];

    IEnumerator<Wait> ArcThenDelete(Node goal, float flyTime, float heightOffset)
    {
        var start = Node.Position2D;
        // Fixed at the start, while the end point follows the goal. Between level points an offset
        // of 2 makes an arc that peaks 1 above them.
        var control = (start + goal.Position2D) / 2f + new Vector2(0f, heightOffset);
        var size = Node.LocalScale;
        foreach (var t in Progress(flyTime))
        {
            Node.Position2D = BezierPos(start, control, goal.Position2D, t);
            // The cube keeps the copy near full size for most of the way: at t = 0.5 the factor is
            // 1 - 0.9 * 0.125 = 0.8875.
            Node.LocalScale = size * float.Lerp(1f, EndSize, t * t * t);
            yield return Wait.NextStep;
        }
        Node.Destroy();
    }

    IEnumerator<Wait> CubicThenDelete(Node goal, float flyTime, Action? thingToDoNext)
    {
        var start = Node.Position;
        var size = Node.LocalScale;
        foreach (var t in Progress(flyTime))
        {
            // Interpolates in three dimensions, so the depth moves to the goal's too, unlike in
            // the arc.
            Node.Position = Vector3.Lerp(start, goal.Position, t * t * t);
            Node.LocalScale = size * float.Lerp(1f, EndSize, t * t * t);
            yield return Wait.NextStep;
        }
        Node.Destroy();
        // Runs after the copy has been destroyed, and only if the routine reaches its end, so the
        // callback must not use the copy.
        thingToDoNext?.Invoke();
    }
}
