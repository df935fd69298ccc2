namespace Quarn.Characters;

/// <summary>Shuts the eyes for a moment now and then. Its owner starts it, and updates it each step.</summary>
public sealed class Blinking : VornComponent
{
    [Authored] public bool Enabled = true;
    [Authored] public FaceAnimator? Animator;
    [Authored] public float MinBlinkInterval = 5f;
    [Authored] public float MaxBlinkInterval = 15f;
    [Authored] public float BlinkLength = 0.1f;

    float nextBlinkAt;

    /// <summary>The owner switches it off while it sleeps.</summary>
    public bool Active { get; set; } = true;

    public void Start() => Schedule();

    public void Update()
    {
        if (Enabled && Active && Game.Time.Now > nextBlinkAt) Blink();
    }

    public void Blink()
    {
        Animator?.SetExpressionTemporarily(FaceExpressionEnum.Blink, BlinkLength);
        Schedule();
    }

    void Schedule() => nextBlinkAt = Game.Time.Now + Game.Random.Range(MinBlinkInterval, MaxBlinkInterval);
}
