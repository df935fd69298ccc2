namespace Quarn.Objects;

/// <summary>Makes a prop ignore touches from the moment it switches until its animation has played.</summary>
public sealed class DisableTouchWhileAnimating : Component
{
    [Authored] public TouchInputParser TouchInputParser = null!;
    [Authored] public EffectObject EffectObject = null!;
    [Authored] public MeshAnimator Animator = null!;

    protected override void TurnedOn()
    {
        EffectObject.Tappable.OnTurnedOn += DisableTouch;
        EffectObject.Tappable.OnTurnedOff += DisableTouch;
        Animator.OnPlayComplete += EnableTouch;
    }

    // Loading switches the prop without an animation, so no end of one would enable touches again.
    protected override void Start() => EnableTouch();

    protected override void TurnedOff()
    {
        EffectObject.Tappable.OnTurnedOn -= DisableTouch;
        EffectObject.Tappable.OnTurnedOff -= DisableTouch;
        Animator.OnPlayComplete -= EnableTouch;
        EnableTouch(); // The end of the animation is no longer listened for.
    }

    void DisableTouch(bool silently, bool remotely) => TouchInputParser.SetTouchBusy(this, true);

    void EnableTouch() => TouchInputParser.SetTouchBusy(this, false);
}
