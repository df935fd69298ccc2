namespace Quarn.Attachment;

/// <summary>Measures whether a thing fits a container, and where and how it will lie there.</summary>
static class ContainerFit
{
    const float OnEnd = 90f;
    const float SunkBelowRim = 0.1f; // How far a thing's middle may lie below the rim, as a share of its height.
    const float Tolerance = 0.001f;

    public static bool IsWideEnough(Container container, PlaysetObject thing) =>
        (thing.WorldCollisionDetector.GetWidthTestArea()?.GetWorldWidth() ?? 0f)
        <= container.CalculateWidth() * container.Stretch + Tolerance;

    /// <summary>The floor's width without the enlargement of a lifted box, which must not make it hold more.</summary>
    public static float WidthAtRest(Container container)
    {
        var width = container.Floor.Bounds.Width;
        return container.GetBasiestObject() is PlaysetObject { ScaleComponent.ScaleTransform: { } drawn } carrier
               && container.Node.IsWithin(drawn)
            ? width * MathF.Abs(carrier.OriginalScale.X / drawn.LocalScale.X)
            : width;
    }

    /// <summary>The item's angle in the container, unless the container's surface forces another.</summary>
    public static float PlainAngle(Container container, Item item)
    {
        var lying = LyingAngle(container, item);
        return MustStandOnEnd(container, item, lying) ? lying + OnEnd : lying;
    }

    /// <summary>Whether an item at this angle in the container stands on end, so that nothing can be put on it.</summary>
    public static bool StandsOnEnd(Container container, Item item, float angle) =>
        container.TakesOnEnd && MathF.Abs(Maths.DeltaAngle(LyingAngle(container, item), angle)) > OnEnd / 2f;

    public static float RestingAngle(Container container, Item item) =>
        container.Surface.ForceRotation == ForceRotationEnum.None || (container.IsCookingContainer && item.IsEdible)
            ? PlainAngle(container, item)
            : container.Node.Angle + item.AngleFor(container.Surface.ForceRotation);

    public static Vector2 RestingPlace(Container container, Item item)
    {
        if (item.WorldCollisionDetector.GetWidthTestArea() is not { } body) return container.Node.Position2D;

        var place = PlaceOnFloor(container, item, body);
        if (container.IsStack || container.VisualBlockingArea?.WorldRect.Max.Y is not { } rim) return place;

        var middle = place.Y + body.GetWorldCenter().Y - item.Node.Y;
        return middle < rim ? place with { Y = place.Y + rim - SunkBelowRim * body.GetWorldHeight() - middle } : place;
    }

    public static Vector2 PlaceOnFloor(Container container, Item item, CollisionArea body)
    {
        var floor = container.Floor.Bounds;
        var point = new Vector2(item.Node.X, floor.Max.Y);
        var offCentre = floor.Center.X - body.GetWorldCenter().X;
        var place = item.WorldCollisionDetector.GetClampedPosition(container.Floor, point, body);

        // A thing wider than the floor stays off centre by a tenth of its release offset, so that plates stack a little crooked.
        // What stands on end has its pivot at its side.
        if (container.OnTopOrder == Container.OnTopOrderEnum.Centered)
            place.X = StandsOnEnd(container, item, item.Node.Angle) ? item.Node.X + offCentre : floor.Center.X;
        else if (body.GetWorldWidth() >= floor.Width) place.X = item.Node.X + 0.9f * offCentre;

        if (container.RandomYOffsetAmount > 0f)
            place.Y += Game.Random.Range(-container.RandomYOffsetAmount, container.RandomYOffsetAmount);
        return place;
    }

    /// <summary>Where along the container's floor a thing of this width is farthest from all else in it.</summary>
    public static float FreestX(Container container, float width, Item? except = null)
    {
        const int stepsToEnd = 4;
        var floor = container.Floor.Bounds;
        var stride = MathF.Max(0f, floor.Width - width) / 2f / stepsToEnd;
        return Enumerable.Range(-stepsToEnd, 2 * stepsToEnd + 1).Select(step => floor.Center.X + step * stride).MaxBy(GapAround);

        float GapAround(float x) => container.Contents.Where(other => other != except)
            .Select(other => MathF.Abs(other.Node.X - x)).Append(floor.Width).Min();
    }

    static float LyingAngle(Container container, Item item) =>
        container.IsCookingContainer && item.IsEdible ? item.OnShelfRotation
        : container.IsStack ? item.Attachable.StackedRotationAngle
        : item.Attachable.ContainedRotationAngle;

    /// <summary>A long thing stands in a narrow bag, unless it would spill or is alive.</summary>
    static bool MustStandOnEnd(Container container, Item item, float lyingAngle)
    {
        if (!container.TakesOnEnd || item.IsPet || item.LiquidHolder.Enabled || item.RotationLocked) return false;

        var (lying, standing, room) = (WidthAt(lyingAngle), WidthAt(lyingAngle + OnEnd), container.CalculateWidth() + Tolerance);
        return lying > room && standing < lying && (standing <= room || lying > room * container.Stretch);

        float WidthAt(float angle)
        {
            using var trial = new Trial(item.Node);
            item.Node.Angle = angle;
            return item.WorldCollisionDetector.GetWidthTestArea()?.GetWorldWidth() ?? 0f;
        }
    }
}
