/*
 * Links the reset prompt to the screen. The controller's prompt state is the only thing that shows
 * or hides the popup: the button, the two answers and Escape merely ask the controller, and its
 * event comes back to start the tweens. Initialize must run once, before the prompt is first
 * shown, for it records the layout that the tweens return to.
 */
namespace Quarn.Navigation;

/// <summary>Asks before the world begins anew. Its node is active only while the popup is on the screen.</summary>
public sealed class ResetPopupView : Component, IUpdate
{
    const float SecondsToShow = 0.4f;
    const float SecondsToHide = 0.2f;
    const float Overshoot = 1.01f;
    const float BelowTheScreen = -11f;
    const float AboveTheScreen = 10f;

    [Authored] public ResetStartScreenButton ResetButton = null!;
    [Authored] public Renderer Overlay = null!;
    [Authored] public VornView Popup = null!;

    ResetController controller = null!;
    float popupBasePosition;
    Color overlayBaseColor;

    public void Initialize(ResetController controller)
    {
        this.controller = controller;
        // Position and colour are read before the lines below overwrite them. A second call would
        // record the hidden state, and the popup would then open below the screen.
        popupBasePosition = Popup.GetUIPosition().Y;
        overlayBaseColor = Overlay.Color;
        Overlay.Color = overlayBaseColor with { A = 0f };
        Popup.SetUIPositionY(BelowTheScreen);
        controller.OnPromptActiveStateChanged += OnPromptStateChanged;
        controller.OnWorldReset += OnWorldReset;

        if (Game.Preferences.GetInt(StartUpSteps.ShowResetButtonKey) != 1) ResetButton.Node.Destroy();
        else ResetButton.OnGatePassed += controller.ShowPrompt;
    }

    public void Update(float dt)
    {
        if (World.Input.WentDown(Key.Escape)) OnCancel();
    }

    [Operation]
    public void OnConfirm()
    {
        if (Popup.RejectsAllTouches) return; // Another finger has answered already.

        controller.ResetWorld();
        controller.DismissPrompt();
    }

    [Operation]
    public void OnCancel()
    {
        if (!Popup.RejectsAllTouches) controller.DismissPrompt();
    }

    void OnPromptStateChanged(bool isActive)
    {
        // Set at the start of the tween, not at its end, so a second tap during the 0.2 seconds of
        // hiding gets no answer.
        Popup.RejectsAllTouches = !isActive;
        if (isActive)
        {
            Node.Active = true;
            FadeOverlay(overlayBaseColor.A, SecondsToShow).With(Ease.CubicOut);
            Popup.DOMoveY(popupBasePosition, SecondsToShow).With(Ease.BackOut, Overshoot);
        }
        else
        {
            FadeOverlay(0f, SecondsToHide).With(Ease.CubicIn);
            // The node sleeps only after the slide, or the popup would vanish at once.
            Popup.DOMoveY(BelowTheScreen, SecondsToHide).With(Ease.BackIn, Overshoot).Then(() => Node.Active = false);
        }
    }

    Tween FadeOverlay(float alpha, float seconds) =>
        Overlay.Tween("color", () => Overlay.Color, color => Overlay.Color = color, overlayBaseColor with { A = alpha }, seconds);

    void OnWorldReset()
    {
        ResetButton.On = false;
        ResetButton.Node.TweenLocalY(AboveTheScreen, SecondsToShow).With(Ease.BackIn);
    }
}
