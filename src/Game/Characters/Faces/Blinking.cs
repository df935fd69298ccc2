/*
 * Runs on one due time: Start draws it, Update blinks once the clock has passed it, and each blink
 * draws the next.
 */
namespace Quarn.Characters;

/// <summary>Blinks at random intervals. The owner calls <see cref="Start"/> and <see cref="Update"/>.</summary>
public sealed class Blinking : VornComponent
{
    [Authored] public bool Enabled = true;
    [Authored] public FaceAnimator? Animator;
    [Authored] public float MinBlinkInterval = 5f;
    [Authored] public float MaxBlinkInterval = 15f;
    [Authored] public float BlinkLength = 0.1f;

    float nextBlinkAt;

    /// <summary>False while the owner sleeps.</summary>
    public bool Active { get; set; } = true;

    public void Start() => Schedule();

    public void Update()
    {
        if (Enabled && Active && Game.Time.Now > nextBlinkAt) Blink();
    }

    /// <summary>
    /// Checks neither Enabled nor Active, and also postpones the next random blink.
    /// </summary>
    public void Blink()
    {
        Animator?.SetExpressionTemporarily(FaceExpressionEnum.Blink, BlinkLength);
        Schedule();
    }

    /// <summary>
    /// With the default intervals, a blink at 100 s puts the next between 105 and 115 s.
    /// </summary>
    void Schedule() => nextBlinkAt = Game.Time.Now + Game.Random.Range(MinBlinkInterval, MaxBlinkInterval);
}
