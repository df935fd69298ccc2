namespace Quarn.Characters;

// A character on the shelf: pulling the row along, being lifted out, and being put back.
public sealed partial class Character
{
    const float RiseThatLifts = 0.45f;
    const float FlattestLift = 0.6f; // The rise for each unit sideways.
    const float GrowSeconds = 0.15f;
    const float LegStride = 25f, ArmStride = 16f;

    Vector2 pickedAt; // On the screen, because the camera may still be moving.
    bool hasPulledRow;
    bool isFreshFromSideWalk;
    float? footAhead;

    /// <summary>It stands on the shelf. Its record still says where it lives, and keeps saying so until it is taken.</summary>
    [Reported] public bool IsOnSideWalk { get; internal set; }

    /// <summary>Whether the node is on the shelf: somebody who stands there, or anything that they wear or hold.</summary>
    public static bool IsOnShelf(Node node) => node.GetInParents<SideWalkCharacterFloor>() is not null;

    void SwingLimbs(float? foot)
    {
        if (foot == footAhead) return;

        footAhead = foot;
        Legs.Left?.Node.Get<FollowLimb>()?.Stride = foot * LegStride;
        Legs.Right?.Node.Get<FollowLimb>()?.Stride = -foot * LegStride;
        foreach (var arm in Arms.Both)
            arm.Hand.FollowLimb?.Stride = (arm.Hand.Side == DirectionX.Left ? -foot : foot) * ArmStride;
    }

    void NotePick(Touch touch)
    {
        pickedAt = touch.Position;
        hasPulledRow = false;
    }

    /// <returns>Whether the finger moves the row, and so not the character.</returns>
    bool PullRow(Touch touch)
    {
        if (!IsOnSideWalk) return false;

        var row = SideWalkToggleController.Instance!.Dragging;
        var camera = Game.MainCamera!;
        var finger = camera.ScreenToWorld(touch.Position);
        var way = finger - camera.ScreenToWorld(pickedAt);
        var isLifted = finger.Y > row.Top || way.Y > MathF.Max(RiseThatLifts, MathF.Abs(way.X) * FlattestLift);
        if (isLifted || !row.TryDrag(TouchParser!, touch))
        {
            row.LetGo(TouchParser);
            return false;
        }

        if (!hasPulledRow) Reactions.OnLifted();
        hasPulledRow = true;
        return true;
    }

    void RemoveFromSideWalk()
    {
        if (!IsOnSideWalk) return;

        isFreshFromSideWalk = true;
        SideWalkCharacterFloor.Instance!.RemoveCharacter(this);
    }

    // The shelf is drawn smaller than the place. The node takes its new size at once, and the body follows smoothly.
    void EaseIntoNewSize(float endScale)
    {
        if (Node.LocalScale == GetOriginalRootObjectScale() || ScaleComponent.ScaleTransform is not { } body) return;

        var seen = body.LocalScale * (Node.LocalScale.Y / GetOriginalRootObjectScale().Y);
        Node.LocalScale = GetOriginalRootObjectScale();
        ScaleComponent.ScaleVector(seen, OriginalScale * endScale, GrowSeconds);
    }

    /// <summary>Goes onto the open shelf if the finger or the character's middle is over it.</summary>
    bool PutCharacterInSideWalk(Vector2? finger)
    {
        if (SideWalkToggleController.Instance is not { IsOpen: true, Sign.SwitchingCategory: false } shelf) return false;

        var area = shelf.Dragging.CharacterDetectionArea;
        var isOver = area.Contains(Footprint.Center) || (finger is { } point && area.Contains(point));
        if (!isOver || !MySaveState.IsSaved) return false;

        if (!IsOnlyPutBack()) CharacterPool.FileOnSidewalk(this);
        shelf.Floor.AddCharacterFillPosition(this);
        SurfaceRotation = OnGroundRotation;
        Motions.LerpAngle(SurfaceRotation, RotateLerpTime);
        EaseIntoNewSize(1f);
        CheckForEventAreas(forceExit: true);
        return true;
    }

    // Who was lifted off the shelf and never set down still lives where the record says. A holder's hand may be full by now.
    bool IsOnlyPutBack() =>
        isFreshFromSideWalk && MySICC is SerializableCharacter { HoldingCharacter: null } record
        && !OvraSerialization.IsInOpenScene(record.Header.CurrentScene);
}
