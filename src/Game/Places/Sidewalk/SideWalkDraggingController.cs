namespace Quarn.Places;

/// <summary>Slides the row and its street with a finger, lets it glide back, and brings new chunks after long pulls.</summary>
public sealed class SideWalkDraggingController : Component, IUpdate
{
    /// <param name="Speed">As a share of the row's: what is far away moves less.</param>
    public readonly record struct TileRow([property: Authored] Node Node, [property: Authored] float Speed);

    const float ChunkSwitchSeconds = 0.3f;
    const float GlideBackRate = 4f;
    const float NearEnough = 0.01f;
    const float UsualTrigger = 3.5f;
    const float RestingShortOfTrigger = 5.25f;
    const int MostThatFit = 7;

    /// <summary>Somebody who is let go in this area is put on the shelf.</summary>
    [Authored] public CollisionArea CharacterDetectionArea = null!;

    [Authored] public List<TileRow> Tiles = [];
    [Authored] public float TileWidth;

    readonly LeadingFinger leader = new();
    TouchInputParser? holder; // The shelf's own parser, or that of the character by whom the row is pulled.
    float streetX;
    (DirectionX Side, float From, float Seconds)? chunkSwitch;

    /// <summary>A finger that only rests on the row drags nothing.</summary>
    public bool IsDraggingSidewalk => holder is not null && leader.IsMoving;

    public bool IsSwitchingChunk => chunkSwitch is not null;

    public bool IsGlidingBack => Offset != RestingOffset;

    /// <summary>How far the row is slid to the right.</summary>
    [Reported]
    public float Offset
    {
        get => Floor.Node.LocalX;
        private set
        {
            streetX += value - Offset;
            Floor.Node.LocalX = value;
            UpdateWrapping();
        }
    }

    /// <summary>The world y of the shelf's upper edge.</summary>
    public float Top => CharacterDetectionArea.WorldRect.Max.Y;

    SideWalkToggleController Shelf => field ??= Node.GetInParents<SideWalkToggleController>()!;

    SideWalkCharacterFloor Floor => Shelf.Floor;

    SidewalkList List => Shelf.List;

    float TriggerSwitchDistance =>
        List.ShownCount > MostThatFit ? (List.ShownCount - 5) * SideWalkCharacterFloor.Spacing / 2f + 2.5f : UsualTrigger;

    // A row that is wider than the window may rest off the middle.
    float RestingOffset => Shelf.IsOpen && TriggerSwitchDistance - RestingShortOfTrigger is > 0f and var slack
        ? Math.Clamp(Offset, -slack, slack)
        : 0f;

    /// <summary>Lets the row follow a parser's finger until that lifts. False while the row is not to be had.</summary>
    public bool TryDrag(TouchInputParser parser, Touch touch)
    {
        if (!leader.Is(touch) && (!Shelf.IsOpen || Shelf.SignTouchLocked)) return false;

        if (leader.TryLead(touch))
        {
            holder = parser;
            Offset += FingerX(touch.Position) - FingerX(touch.Position - touch.Movement);
        }
        return true;

        float FingerX(Vector2 place) => Node.PointToLocal(parser.TargetCamera!.ScreenToWorld(place)).X;
    }

    /// <summary>Ends this parser's drag without bringing another chunk.</summary>
    public void LetGo(TouchInputParser? parser)
    {
        if (holder != parser) return;

        holder = null;
        leader.Forget();
    }

    /// <summary>Centres the silhouettes of one side and makes them people. Does nothing where nobody waits.</summary>
    public void SwitchChunk(DirectionX side)
    {
        if (IsSwitchingChunk || side == DirectionX.None || List.CountBeyond(side) == 0) return;

        chunkSwitch = (side, Offset, 0f);
        Floor.RunOff(side == DirectionX.Left ? 1f : -1f);
    }

    public void Update(float dt)
    {
        if (holder is not null && (leader.HasLifted || !holder.IsLive || !holder.IsTouching())) OnRelease();

        if (chunkSwitch is var (side, from, seconds)) ContinueChunkSwitch(side, from, seconds + dt);
        else if (holder is null && IsGlidingBack) Clamp(dt);
    }

    protected override void Created()
    {
        var parser = Node.Need<TouchInputParser>();
        parser.OnMove += (touch, _) => TryDrag(parser, touch);
        parser.OnHold += (touch, _) => TryDrag(parser, touch);
        parser.OnRelease += (touch, _) => TapSilhouette(parser, touch);
    }

    void TapSilhouette(TouchInputParser parser, Touch touch)
    {
        if (!touch.IsTap || touch.HasMoved) return;

        if (Shelf.IsOpen && !Shelf.SignTouchLocked)
            SwitchChunk(Floor.Silhouettes.SideAt(Floor.Node.PointToLocal(parser.WorldPointOf(touch)).X));
    }

    void OnRelease()
    {
        LetGo(holder);
        if (MathF.Abs(Offset) >= TriggerSwitchDistance) SwitchChunk(Offset > 0f ? DirectionX.Left : DirectionX.Right);
    }

    void ContinueChunkSwitch(DirectionX side, float from, float seconds)
    {
        var progress = MathF.Min(1f, seconds / ChunkSwitchSeconds);
        Offset = Maths.Lerp(from, -Floor.Silhouettes.GetCenterOfSilhouettes(List, side), Ease.CubicOut.At(progress));
        chunkSwitch = progress < 1f ? (side, from, seconds) : null;
        if (IsSwitchingChunk) return;

        // The floor jumps back to the middle under all that is seen, which stays where it is.
        Floor.OffsetCharacters(Offset);
        Floor.Node.LocalX = 0f;
        List.CatchUp(SidewalkCategory.Instance.Current);
        List.BringNewChunk(side);
        Floor.PopUp();
    }

    void Clamp(float dt) => Offset = MathF.Abs(Offset - RestingOffset) < NearEnough
        ? RestingOffset
        : Maths.Lerp(Offset, RestingOffset, dt * GlideBackRate);

    void UpdateWrapping()
    {
        foreach (var (tiles, speed) in Tiles) tiles.LocalX = MathF.IEEERemainder(streetX * speed, TileWidth);
    }
}
