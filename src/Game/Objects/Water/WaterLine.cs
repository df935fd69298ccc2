/*
 * Keeps an animated foam node at the water line of one thing. AddTo copies the package's template
 * under the thing, StretchWith and Calm only set goals, and Follow eases stretch, pace and width
 * towards them, then places, scales and animates the node. So a change of goal shows nothing until
 * Follow is next called with the step's time. Remove destroys the node, after which the object
 * must not be used.
 */
namespace Quarn.Objects;

/// <summary>The foam that lies around a thing in water and hides the cut. It piles up and quickens in a drag.</summary>
sealed class WaterLine
{
    const float CalmFramesPerSecond = 16f, FramesPerSecondPerUnit = 7.5f;
    const float StretchPerUnit = 0.3f, MostStretch = 3f, StretchOfBowWave = 1.1f;
    const float SecondsToStretch = 0.2f, SecondsToQuicken = 0.1f, SecondsToWiden = 0.1f;

    readonly PlaysetObject thing;
    readonly ResourcePackageWater package;
    readonly MeshAnimator animator;
    readonly float leastWidth;

    // The stretch is negative in a drag to the left.
    float stretch = 1f, stretchGoal = 1f, stretchSpeed;
    float pace = CalmFramesPerSecond, paceGoal = CalmFramesPerSecond, paceSpeed;
    float width, widthSpeed;
    float frame;

    WaterLine(PlaysetObject thing, ResourcePackageWater package, Node node)
    {
        this.thing = thing;
        this.package = package;
        Node = node;
        animator = node.GetInChildren<MeshAnimator>()!;
        // The template's own width is the least, so a narrow thing still gets foam of that size.
        leastWidth = package.WaterLine!.Root.LocalScale.X;
    }

    public Node Node { get; }

    /// <summary>Null in a place without the water package.</summary>
    public static WaterLine? AddTo(PlaysetObject thing, SurfaceCollider water)
    {
        if (ResourcePackageWater.Instance is not { WaterLine: { } template } package) return null;

        var node = template.Instantiate(thing.Node);
        if (water.IsShallow) node.Need<ComponentContainer>().DepthSorting.SortInHierarchy = DepthSort.SortOrder.AheadParent;
        thing.Restack();
        return new(thing, package, node);
    }

    /// <param name="movement">The finger's sideways way in this step, in screen units.</param>
    public void StretchWith(float movement)
    {
        // A movement of 5 gives a stretch goal of 1.5 and a pace goal of 37.5. One of 2 would give
        // a pace of 15, so the calm 16 holds.
        stretchGoal = StretchPerUnit * movement;
        paceGoal = MathF.Max(CalmFramesPerSecond, FramesPerSecondPerUnit * MathF.Abs(movement));
    }

    public void Calm()
    {
        stretchGoal = 1f;
        paceGoal = CalmFramesPerSecond;
    }

    public void Follow(float height, float dt)
    {
        stretch = Maths.SmoothDamp(stretch, stretchGoal, ref stretchSpeed, SecondsToStretch, dt);
        pace = Maths.SmoothDamp(pace, paceGoal, ref paceSpeed, SecondsToQuicken, dt);

        var detector = thing.WorldCollisionDetector;
        var wet = detector.GetBoxWithLoadBelow(height);
        var widthGoal = MathF.Max(wet.Width, leastWidth);
        // A width of 0 marks the first call, which takes the goal at once instead of growing from
        // nothing.
        width = width > 0f ? Maths.SmoothDamp(width, widthGoal, ref widthSpeed, SecondsToWiden, dt) : widthGoal;
        Node.Position2D = new(detector.GetWidthTestArea()!.GetWorldCenter().X, height);
        Node.Angle = 0f;
        // The stretch's sign only mirrors the foam, and its size is held at 1 or more, so the foam
        // does not flatten when the stretch passes through 0 on a turn.
        Node.LocalScale = new(stretch > 0f ? -width : width, Math.Clamp(MathF.Abs(stretch), 1f, MostStretch), 1f);
        Show(height <= wet.Max.Y);

        var animation = MathF.Abs(stretch) < StretchOfBowWave ? package.WaterLineDefault : package.WaterLineDrag;
        if (animator.Animation != animation) animator.Animation = animation;
        // The fraction is kept between calls: at pace 16 a step of 1/60 second adds only about
        // 0.27 of a frame.
        frame = Maths.Repeat(frame + pace * dt, animator.FrameCount);
        animator.Jump((int)frame);
    }

    public void Remove()
    {
        Node.Active = false;
        Node.Destroy();
    }

    void Show(bool isShown)
    {
        // Restacks only on a real change, as Follow asks at each call.
        if (Node.Active == isShown) return;

        Node.Active = isShown;
        thing.Restack();
    }
}
