/*
 * Lays out one view per slot in a scroll view and keeps the row's position and the controller's
 * focus in step. Initialize comes first, since it makes the views and subscribes to the focus. In
 * Update the scrolling decides the focused slot, and a change of focus in turn scrolls the row to
 * that page. While a slot is expanded, expandedSlot and spread together decide where the views
 * stand, until TakeFigureBack ends that state.
 */
namespace Quarn.Creator;

/// <summary>The row of slots. The one in the middle has the focus, and the nearest empty ones offer a plus.</summary>
public sealed class AvatarSlotsView : Component, IUpdate, IVornScrollListener
{
    const float BreakFocusDistance = 0.5f;

    [Authored] public Template SlotViewTemplate = null!;
    [Authored] public VornScrollView ScrollView = null!;
    [Authored] public AvatarSlotsButtonsView SlotsButtons = null!;

    readonly List<AvatarSlotView> slotViews = [];
    AvatarSlotsController slots = null!;
    /// <summary>
    /// A signed sum over the current drag, so movement back cancels movement forth.
    /// </summary>
    float userScrollMovement;
    int expandedSlot = AvatarSlotsController.NoSlot;

    // How far the other slots have moved aside for the expanded one.
    float spread;

    public IReadOnlyList<AvatarSlotView> SlotViews => slotViews;

    static AvatarInterfaceManager Creator => AvatarInterfaceManager.Instance;

    static float ScreenWidth => AvatarInterfaceManager.ScreenWorldRect.Width;

    float SlotWidth => ScrollView.PageSize;

    public void Initialize(AvatarSlotsController controller)
    {
        slots = controller;
        var content = ScrollView.GetContentView();
        for (var slot = 0; slot < slots.SlotCount; slot++)
        {
            var view = SlotViewTemplate.Instantiate(content.Node).Need<AvatarSlotView>();
            view.Initialize(slots, slot);
            slotViews.Add(view);
        }
        SlotsButtons.Initialize(slots);
        ScrollView.AddListener(this);
        slots.OnFocusedSlotChanged += ScrollTo;
    }

    public void AdaptToScreenSize()
    {
        var content = ScrollView.GetContentView();
        // One screen plus a page for each further slot lets the last slot reach the middle too: a
        // screen of 20 with five slots of 6 gives 44.
        content.Size = content.Size with { X = ScreenWidth + (slots.SlotCount - 1) * SlotWidth };
        Spread(expandedSlot == AvatarSlotsController.NoSlot ? 0f : ScreenWidth / 2f);
    }

    /// <summary>Sweeps the other slots off the screen, and hides this one's figure.</summary>
    /// <returns>Where that figure stood.</returns>
    public Vector2 ExpandSlot(int slot, float seconds)
    {
        expandedSlot = slot;
        ScrollView.SetExternallyDriven(true);
        ScrollView.GetContentView().DOMoveX(-SlotWidth * slot, seconds);
        this.Tween("spread", () => spread, Spread, ScreenWidth / 2f, seconds);
        slotViews[slot].SetVisible(false);
        return slotViews[slot].AvatarPosition;
    }

    /// <returns>Where the slot's figure will stand.</returns>
    public Vector2 ContractSlot(int slot, float seconds)
    {
        this.Tween("spread", () => spread, Spread, 0f, seconds);
        return slotViews[slot].AvatarPosition;
    }

    /// <summary>The expanded slot shows its own figure again, and the row can be scrolled.</summary>
    public void TakeFigureBack()
    {
        slotViews[expandedSlot].SetVisible(true);
        expandedSlot = AvatarSlotsController.NoSlot;
        ScrollView.SetExternallyDriven(false);
    }

    public void OnScrollPerformed(Vector2 movement) => userScrollMovement += movement.X;

    public void Update(float dt)
    {
        var isInCharge = Creator is { State: InterfaceState.Slots, IsTransitioning: false };
        if (isInCharge) FollowScroll();
        UpdatePlusSignPlacement(isOffered: isInCharge);
    }

    void UpdatePlusSignPlacement(bool isOffered)
    {
        var middle = ScrollView.GetClosestPage(adjustForSpeed: false);
        // A search that finds nothing gives NoSlot, which matches no index. With the middle at 3
        // and slots 1, 5 and 6 empty, 1 and 5 get the plus; an empty middle slot is found by both
        // searches and gets the only one.
        var (left, right) = (slots.NearestEmpty(middle, -1), slots.NearestEmpty(middle, 1));
        for (var slot = 0; slot < slotViews.Count; slot++)
            slotViews[slot].SetPlusSignVisible(isOffered && (slot == left || slot == right));
    }

    void FollowScroll()
    {
        if (!ScrollView.IsUserScrolling) userScrollMovement = 0f;

        // A drag beyond the limit drops the focus; a shorter one leaves it as it is until the row
        // rests or snaps to a page.
        if (MathF.Abs(userScrollMovement) > BreakFocusDistance) slots.SetFocusedSlot(AvatarSlotsController.NoSlot);
        else if (ScrollView.IsIdle || ScrollView.IsSnapping)
            slots.SetFocusedSlot(ScrollView.GetClosestPage(adjustForSpeed: true));
    }

    void ScrollTo(int slot)
    {
        if (slot != AvatarSlotsController.NoSlot) ScrollView.ScrollToPage(slot, animated: true);
    }

    void Spread(float distance)
    {
        spread = distance;
        // Centres slot 0: 7 for a screen of 20 and slots of 6. The sign below moves earlier slots
        // left and later ones right, and leaves the expanded one in place. With NoSlot it is 1 for
        // every slot, so spread must be back at 0 before expandedSlot is cleared.
        var first = (ScreenWidth - SlotWidth) / 2f;
        for (var slot = 0; slot < slotViews.Count; slot++)
            slotViews[slot].SetUIPositionX(first + slot * SlotWidth + Math.Sign(slot - expandedSlot) * spread);
    }
}
