/*
 * Each routine holds IsTransitioning from its first step to its last, which keeps taps and
 * scrolling from changing the focus meanwhile. The waits stagger the movements and let the tweens
 * end before anything is switched off. Both hand the figure over between the slot's view and the
 * stage within one step.
 */
namespace Quarn.Creator;

/// <summary>The two routines that lead from the slots to the figure and back.</summary>
static class AvatarInterfaceTransitionDriver
{
    const float SecondsIn = 0.5f, SecondsOut = 0.3f;
    const float Beat = 0.2f;

    public static IEnumerator<Wait> TransitionToCustomization(AvatarInterfaceManager creator, int slot, bool puffs)
    {
        creator.IsTransitioning = true;
        creator.FloopleBackground.DoWave();
        yield return Wait.NextStep;

        creator.SlotsController.SetFocusedSlot(AvatarSlotsController.NoSlot);
        yield return Wait.Seconds(AvatarSlotView.ShowHideMannequinDuration);

        // ExpandSlot runs first, as the argument: it hides the slot's figure and tells where the
        // stage's figure must appear.
        creator.Stage.ShowFigureAt(creator.SlotsView.ExpandSlot(slot, SecondsIn), puffs);
        if (puffs) yield return Wait.Seconds(Beat);

        creator.Stage.Open(SecondsIn);
        yield return Wait.Seconds(Beat);

        creator.CategoryListController.Show(SecondsIn);
        yield return Wait.Seconds(Beat);

        creator.PaletteController.Show(SecondsIn);
        creator.ShowDiceIfOffered();
        yield return Wait.Seconds(SecondsIn);

        // The last wait is as long as the tweens, so the row has left the screen by now.
        creator.SlotsView.Node.Active = false;
        creator.IsTransitioning = false;
    }

    public static IEnumerator<Wait> TransitionToSlots(AvatarInterfaceManager creator, int slot)
    {
        creator.IsTransitioning = true;
        creator.SlotsView.Node.Active = true;
        creator.FloopleBackground.DoWave();
        creator.Stage.Close(creator.SlotsView.ContractSlot(slot, SecondsOut), SecondsOut);
        creator.CategoryListController.Hide(SecondsOut);
        creator.PaletteController.Hide(SecondsOut);
        creator.ShowDiceIfOffered();
        yield return Wait.Seconds(SecondsOut);

        creator.Stage.HideFigure();
        // Needs the spread back at 0, hence the wait of SecondsOut after ContractSlot.
        creator.SlotsView.TakeFigureBack();
        creator.SlotsController.SetFocusedSlot(slot);
        creator.IsTransitioning = false;
    }
}
