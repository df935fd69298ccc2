namespace Quarn.Objects;

/// <summary>A button that stands in the scene: it grows while pressed and acts when let go.</summary>
public abstract class BaseButton : ComponentContainer, IUpdate
{
    const float PressedScale = 1.2f;
    const float GrowthPerSecond = 5f;

    [Authored] public SoundClip? OverrideTapAudio;

    protected bool HasTouch { get; private set; }

    protected override int UpdateOrder => StepOrders.Things;

    [Operation]
    public void OnPress() => HasTouch = true;

    /// <summary>Also called when the finger lifts; nothing else makes the button shrink.</summary>
    [Operation]
    public void OnExit() => HasTouch = false;

    [Operation]
    public void OnRelease()
    {
        if (LoadingManager.LockGuiInteractions || !HasTouch) return;

        Node.Get<ClipAnimation>()?.Play();
        AudioManager.Play(OverrideTapAudio ?? ResourcePackageMap.Instance?.GUIButtonBack);
        Action();
    }

    public virtual void Update(float dt) =>
        Node.LocalScale = Maths.Lerp(Node.LocalScale, new Vector3(HasTouch ? PressedScale : 1f), GrowthPerSecond * dt);

    protected abstract void Action();

    protected override void Created()
    {
        base.Created();
        DepthSorting.ForceToFront = true;
    }
}
