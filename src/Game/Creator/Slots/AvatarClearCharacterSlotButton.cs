namespace Quarn.Creator;

/// <summary>The bin, held for a second. A dial closes and a sound rises meanwhile; both run back if it is let go.</summary>
public sealed class AvatarClearCharacterSlotButton : VornButton
{
    const float TimeToHold = 1f;
    const float RewindSpeed = 2f;
    const float ShakeDegrees = 20f, ShakeSeconds = 0.5f;

    /// <summary>Its frames run from empty to full.</summary>
    [Authored] public MeshAnimator Dial = null!;

    [Authored] public SoundSource BuildUp = null!;

    bool isBeingHeld;

    public event Action? OnClearTriggered;

    /// <summary>How far the hold has come, from 0 to 1.</summary>
    [Reported] public float ActivationFactor { get; private set; }

    /// <summary>Withdrawing the offer ends a hold.</summary>
    public bool IsOffered
    {
        get;
        set
        {
            field = value;
            if (!value) LetGo();
        }
    }

    public override bool WantsTouch(Vector2 touchPosition) => IsOffered && !isBeingHeld;

    public override void TouchBegan(VornInternalTouch touch)
    {
        base.TouchBegan(touch);
        isBeingHeld = true;
        BuildUp.Pitch = 1f;
        if (!BuildUp.IsPlaying && !AudioManager.IsMuted) BuildUp.Play();
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        ActivationFactor = Maths.Clamp01(ActivationFactor + (isBeingHeld ? dt : -dt * RewindSpeed) / TimeToHold);
        Dial.Jump((int)MathF.Round(ActivationFactor * Dial.LastIndex));
        if (isBeingHeld && Maths.Nearly(ActivationFactor, 1f)) Trigger();
    }

    protected override void EndTouch()
    {
        base.EndTouch();
        LetGo();
    }

    void LetGo()
    {
        if (isBeingHeld) BuildUp.Pitch = -RewindSpeed;
        isBeingHeld = false;
    }

    void Trigger()
    {
        isBeingHeld = false;
        BuildUp.Stop();
        GetScaleTransform().PunchAngle(ShakeDegrees, ShakeSeconds, vibrato: 12, elasticity: 1f);
        AudioManager.Play(AvatarInterfaceManager.Instance.Sounds.SFX_SlotClear);
        OnClearTriggered?.Invoke();
    }
}
