namespace Quarn.Creator;

/// <summary>The bar under the slots. It comes up, with the bin, for a slot that has the focus and somebody in it.</summary>
public sealed class AvatarSlotsButtonsView : Component, IUpdate
{
    const float ShowHideDuration = 0.3f, LongHideDuration = 0.8f;
    const float HiddenDepth = 4f, HiddenScale = 1.5f;

    [Authored] public VornView Container = null!;
    [Authored] public AvatarClearCharacterSlotButton ClearButton = null!;

    AvatarSlotsController slots = null!;
    float visibleY;
    int shownFor = AvatarSlotsController.NoSlot;
    Tween? hiding;

    static AvatarInterfaceManager Creator => AvatarInterfaceManager.Instance;

    public void Initialize(AvatarSlotsController controller)
    {
        slots = controller;
        visibleY = Container.GetUIPosition().Y;
        Container.SetUIPositionY(visibleY - HiddenDepth);
        Container.Node.LocalScaleXY = new(HiddenScale);
        ClearButton.IsOffered = false;
        ClearButton.OnClearTriggered += ClearFocusedSlot;
    }

    public void Update(float dt)
    {
        var wanted = slots.IsOccupied(slots.FocusedSlot) ? slots.FocusedSlot : AvatarSlotsController.NoSlot;
        if (wanted == shownFor || hiding is { IsRunning: true }) return;

        if (shownFor != AvatarSlotsController.NoSlot) HideButtonsContainer(ShowHideDuration, Ease.QuadOut);
        else ShowButtonsContainer(wanted);
    }

    void ShowButtonsContainer(int slot)
    {
        shownFor = slot;
        ClearButton.IsOffered = true;
        Container.DOMoveY(visibleY, ShowHideDuration).With(Ease.BackOut);
        Container.Node.TweenScale(Vector3.One, ShowHideDuration).With(Ease.BackOut);
    }

    void HideButtonsContainer(float seconds, Ease ease)
    {
        shownFor = AvatarSlotsController.NoSlot;
        ClearButton.IsOffered = false;
        hiding = Container.DOMoveY(visibleY - HiddenDepth, seconds).With(ease);
        Container.Node.TweenScale(new(HiddenScale, HiddenScale, 1f), seconds).With(ease);
    }

    // Another finger may have moved the focus in this very step. Only the one for whom the bin came up is deleted.
    void ClearFocusedSlot()
    {
        if (shownFor != slots.FocusedSlot || Creator.State != InterfaceState.Slots) return;

        Creator.SlotsView.SlotViews[shownFor].PuffAway();
        Creator.DeleteAvatar(slots.CharacterID(shownFor));
        HideButtonsContainer(LongHideDuration, Ease.BackIn);
    }
}
