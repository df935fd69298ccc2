/*
 * Turns touches into presses and shows the held state by squashing the button. Created wires the
 * parser's events to SetHeld and Release; a release that counts goes through TryPress to Press,
 * which subclasses replace. Other code may call TryPress directly.
 */
namespace Quarn.Navigation;

/// <summary>A button of the start screen. A finger that slips off it presses nothing, even if it comes back.</summary>
public class StartScreenButton : Component
{
    static readonly Vector2 PushedAmount = new(0.025f);

    Vector2 usualAmount;
    bool isHeld;

    public event Action<StartScreenButton>? OnButtonPressed;

    protected Squash Squash { get; private set; } = null!;

    protected static AudioParams ButtonSound => AudioParams.Create(ResourcePackageGeneral.Instance?.Sfx_GUIButtonBack);

    /// <summary>Presses the button, unless something covers the start screen.</summary>
    public void TryPress()
    {
        if (IsLive && !StartScreenUIManager.IsCovered) Press();
    }

    protected override void Created()
    {
        Squash = Node.Need<Squash>();
        usualAmount = Squash.MaxAmount;

        var parser = Node.Need<TouchInputParser>();
        parser.OnPick += (_, _) => SetHeld(true);
        // Can only clear the hold: once a finger has slipped off, isHeld stays false until the
        // next pick.
        parser.OnMove += (_, inside) => SetHeld(isHeld && inside);
        parser.OnForceRelease += (_, _) => SetHeld(false);
        parser.OnRelease += Release;
    }

    /// <summary>
    /// An override that skips the base call, as in PlayButton, raises no OnButtonPressed and must
    /// play its own sound.
    /// </summary>
    protected virtual void Press()
    {
        AudioManager.Play(ButtonSound);
        OnButtonPressed?.Invoke(this);
    }

    void Release(Touch touch, bool inside)
    {
        // Read before SetHeld clears isHeld.
        var isPressed = isHeld && inside && touch.Phase != TouchPhase.Cancelled;
        SetHeld(false);
        if (isPressed) TryPress();
    }

    void SetHeld(bool held)
    {
        if (held == isHeld) return;

        isHeld = held;
        Squash.MaxAmount = held ? PushedAmount : usualAmount;
        Squash.SetPushed(held);
    }
}
