/*
 * Turns a finger's hold, move and release into work for the item's parts. The first hold or move
 * that passes its check reaches BeginGrab through Touching and sets isGrabbed; later ones tell the
 * clothing and the surface that the grab goes on. A release runs EndGrab first, may then count as
 * a tap, and otherwise ends in LetGo. The DoComponents methods can also be called from outside,
 * without a grab.
 */
namespace Quarn.Objects;

// What an item does from a finger's first hold to its release.
public partial class Item
{
    /// <summary>
    /// Set by BeginGrab and cleared by EndGrab, so a second EndGrab, as when the item is turned off
    /// after its release, does not repeat the release work.
    /// </summary>
    bool isGrabbed;

    /// <summary>Raised when the child takes hold of the item.</summary>
    public event Action? OnGrabbed;

    /// <summary>For add-ons that work while the item is carried: by the child or, if the item says so, by a character.</summary>
    public event Action? OnCarriedStill, OnCarryEnded;

    public event Action<Touch>? OnCarriedAlong;

    public void DoComponentsOnHold()
    {
        LiquidHolder.OnHold();
        SpawnerComponent.OnTouching();
        DiggerComponent.OnHold();
        OnCarriedStill?.Invoke();
    }

    /// <summary>
    /// Includes the hold work of liquid, spawner and digger, so a caller that only reports movement
    /// misses none of it. OnCarriedStill is not raised here.
    /// </summary>
    public void DoComponentsOnMove(Touch touch)
    {
        CookableComponent.OnMove();
        LiquidHolder.OnMove();
        LiquidHolder.OnHold();
        StainRemover.OnMove();
        SpawnerComponent.OnTouching();
        DiggerComponent.OnHold();
        Dispenser.OfferTo(this);
        OnCarriedAlong?.Invoke(touch);
    }

    public void DoComponentsOnRelease()
    {
        LiquidHolder.OnRelease();
        SpawnerComponent.OnRelease();
        DiggerComponent.OnRelease();
        OnCarryEnded?.Invoke();
    }

    /// <summary>Sets off the gates that the item is being carried through.</summary>
    public void CheckForBeepers()
    {
        foreach (var beeper in ItemBeeper.AllItemBeepers)
            if (!beeper.ShouldOnlyBeepWhenSelfMoved && beeper.BeepArea.Touches(WorldCollisionDetector.GroundCollisionBox))
                beeper.Beep(this);
    }

    protected override void OnHold(Touch touch, bool insideTouchArea)
    {
        // Until HoldTime a resting finger does nothing, not even the base's hold. OnMove has no
        // such wait, so a drag grabs at once.
        if (Game.Time.Now < HoldTime) return;

        Touching();
        DoComponentsOnHold();
        HairDyeComponent.OnHold();
        ChildItemBeeper?.TryBeep();
        base.OnHold(touch, insideTouchArea);
    }

    protected override void OnMove(Touch touch, bool insideTouchArea)
    {
        if (!Drag.Enabled) return;

        PreMove();
        Touching();
        DoComponentsOnMove(touch);
        if (!IsInWater) Attachable.OnMove();
        CheckForEventAreas(forceExit: false);
        CheckForBeepers();
        base.OnMove(touch, insideTouchArea);
    }

    protected override void OnRelease(Touch touch, bool insideTouchArea)
    {
        EndGrab();
        // A draggable item passes wherever it is let go. A fixed one needs the finger still on it
        // and within the camera's view, so sliding off cancels the tap.
        if (!Drag.Enabled && !(insideTouchArea && Game.MainCamera!.IsScreenPosInsideCameraView(touch.Position))) return;

        // A used-up item has nothing left to drop, so sound and LetGo are skipped. Any other tap
        // goes on as a plain release.
        if (IsTap(touch) && !DispensedComponent.IsWaiting && Tap()) return;

        OnReleaseSound.Play();
        LetGo(touch, insideTouchArea);
    }

    /// <summary>
    /// Neither taps nor plays the release sound, but lets go as a normal release does.
    /// </summary>
    protected override void OnForceRelease(Touch touch, bool insideTouchArea)
    {
        EndGrab();
        LetGo(touch, insideTouchArea);
    }

    /// <summary>
    /// Mirroring flips the sign: a TouchRotation of 30 becomes -30.
    /// </summary>
    protected internal override void TurnAsCarried() =>
        Motions.LerpAngle(ScaleComponent.Mirrored ? -TouchRotation : TouchRotation, RotateLerpTime);

    /// <summary>The first of dressing, attaching and combining that takes the item ends its release.</summary>
    protected override bool MiddleOnRelease(Touch touch) =>
        !IsInWater && (ClothingComponent.Dress() || Attachable.Attach() || Combine.Combine());

    /// <returns>Whether the tap has used the item up.</returns>
    bool Tap()
    {
        Tappable.SwitchState();
        StatelessTappable.OnTap();
        StepTappable.OnTap();
        // Unwrapping ends the tap, so the same touch does not also reach the spawner or Trashable.
        if (WrappingComponent.UnWrap()) return true;

        SpawnerComponent.OnTap();
        return Trashable.OnTap();
    }

    void Touching()
    {
        if (!isGrabbed)
        {
            BeginGrab();
            return;
        }

        ClothingComponent.UnFold();
        ItemSurface?.Touching();
    }

    void BeginGrab()
    {
        isGrabbed = true;
        Combine.DetachSlice();
        if (OnTouchSound.Enabled) OnTouchSound.Play();
        else if (!IsInWater) AudioHelper.PlayEventSound(Node, SoundEvents.Pickup, AudioType);
        OnHoldSound.Play();
        DispensedComponent.OnFirstTouch();

        if (Animator is { State: not ItemAnimator.StateEnum.Default }) Animator.Animate(ItemAnimator.StateEnum.Default);
        StepTappable.BecomeActiveAnimation();
        StatelessTappable.BecomeActiveAnimation();
        Tappable.BecomeActiveAnimation();
        // Landing tilted switches the containers off. This switches them on again, also where no
        // Animator has just done so.
        SetContainerEnabled(true);
        OnGrabbed?.Invoke();
        // A fixed item gets the sounds and events of a grab, but stays attached and unturned.
        if (!Drag.Enabled) return;

        Detach();
        StopAllRoutinesAndCleanDelegates();
        if (!IsInWater) TurnAsCarried();
    }

    void EndGrab()
    {
        if (isGrabbed)
        {
            ClothingComponent.Fold();
            Attachable.OnRelease();
            DoComponentsOnRelease();
        }
        isGrabbed = false;
        OnHoldSound.Stop();
    }

    void LetGo(Touch touch, bool insideTouchArea)
    {
        base.OnRelease(touch, insideTouchArea);

        // Again, because letting go has stopped the turn back upright.
        LiquidHolder.OnRelease();
        SpawnerComponent.OnRelease();
    }
}
