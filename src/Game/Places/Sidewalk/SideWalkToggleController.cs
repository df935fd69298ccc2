namespace Quarn.Places;

/// <summary>The shelf of characters: it lies under the place, and opens by lowering the camera.</summary>
public sealed class SideWalkToggleController : Component, IUpdate, ILateUpdate, IClosesOnEscape
{
    const float SidewalkPosYOffset = -9.87f;
    const float ShowSideWalkPosition = -4.45f;
    const float CameraRate = 5f;
    const float Unseen = 0.01f;

    /// <summary>Carries all that is seen. It is inactive while the shelf is closed and empty.</summary>
    [Authored] public Node SideWalkParentTransform = null!;

    [Authored] public SideWalkCharacterFloor Floor = null!;
    [Authored] public SideWalkDraggingController Dragging = null!;
    [Authored] public SideWalkCategorySign Sign = null!;

    ScrollingBackground? background;
    float cameraOffsetY, filledHalfWidth;
    bool needsRefill;

    /// <summary>Null outside play scenes.</summary>
    public static SideWalkToggleController? Instance => OnePerScene<SideWalkToggleController>.Find();

    /// <summary>Whether the open place has its shelf open.</summary>
    public static bool ShowSidewalk => Instance is { IsOpen: true };

    [Reported] public bool IsOpen { get; private set; }

    public SidewalkList List { get; } = new();

    /// <summary>The row is being pulled or changed, and neither the button nor the sign reacts.</summary>
    public bool SignTouchLocked => Dragging.IsDraggingSidewalk || Dragging.IsSwitchingChunk || Sign.SwitchingCategory;

    public bool IsOutOfSight => !IsOpen && cameraOffsetY == 0f;

    /// <summary>It is wholly open or wholly closed, and nothing on it is under way.</summary>
    public bool IsAtRest => IsOpen
        ? cameraOffsetY == ShowSideWalkPosition && Floor.IsAtRest
            && !(SignTouchLocked || needsRefill || Sign.IsTurning || Dragging.IsGlidingBack)
        : !SideWalkParentTransform.Active;

    /// <summary>Half the window's width, in the shelf's own units.</summary>
    public float HalfWidth => Game.MainCamera!.HalfSize.X / SideWalkParentTransform.Scale.X;

    // After the camera has moved.
    protected override int StepOrder => StepOrders.UiLayout;

    public void ToggleSideWalk()
    {
        if (SignTouchLocked || background is null) return;

        IsOpen = !IsOpen;
        if (IsOpen) Open();
        else Floor.LeaveSideWalk();
    }

    public void CloseSideWalk()
    {
        if (IsOpen) ToggleSideWalk();
    }

    bool IClosesOnEscape.TryClose()
    {
        var wasOpen = IsOpen;
        CloseSideWalk();
        return wasOpen;
    }

    /// <summary>Brings the next chunk, or else the next category, as soon as the shelf is free to.</summary>
    public void RefillRow() => needsRefill = true;

    public void Update(float dt)
    {
        if (!SideWalkParentTransform.Active) return;

        var target = IsOpen ? ShowSideWalkPosition : 0f;
        cameraOffsetY = MathF.Abs(cameraOffsetY - target) < Unseen ? target : Maths.Lerp(cameraOffsetY, target, dt * CameraRate);
        background!.CameraOffsetY = cameraOffsetY;

        if (needsRefill && !SignTouchLocked) Refill();
        if (IsOpen && HalfWidth != filledHalfWidth && !SignTouchLocked) FillRow();
        if (IsOutOfSight && Floor.CharactersOnSidewalk.Count == 0) SideWalkParentTransform.Active = false;
    }

    public void LateUpdate(float dt)
    {
        if (SideWalkParentTransform.Active) FollowCamera();
    }

    protected override void Start()
    {
        background = ScrollingBackground.GetInstance();
        background?.OnBackGroundTap += CloseSideWalk;

        // Asked for ahead, so that the first opening does not have to build them.
        foreach (var part in SideWalkParentTransform.GetAllInChildren<SvgMeshInterface>(includeInactive: true))
            SVGMeshResource.Of(World.Content).SubmitMeshCacheRequest(part.Drawing!, part.ToleranceLevel);
    }

    void Open()
    {
        FollowCamera();
        SideWalkParentTransform.Active = true;
        FillRow();
        AudioManager.Play(ResourcePackageGeneral.Instance?.Sfx_SidewalkShow);
    }

    void FillRow()
    {
        filledHalfWidth = HalfWidth;
        if (List.ChunkSize != SidewalkList.GetChunkSize()) Floor.Clear(); // The window has another shape now.
        if (List.ShownCount > 0) List.CatchUp(Sign.Current);
        if (List.ShownCount == 0) Sign.LoadCategory(skipped: 0);
        Floor.EnterSideWalk();
    }

    void FollowCamera() => SideWalkParentTransform.Position2D =
        new(Game.MainCamera!.Node.X, background!.GetCameraPosYFromCurve() + SidewalkPosYOffset);

    void Refill()
    {
        needsRefill = false;
        if (!IsOpen || List.ShownCount > 0) return;

        if (List.Count == 0) Sign.SwitchCategory();
        else Dragging.SwitchChunk(List.ChunkIndex >= List.CountBeyond(DirectionX.Right) ? DirectionX.Left : DirectionX.Right);
    }
}
