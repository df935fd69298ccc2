/*
 * Turns elapsed time into a pair of curve values that a subclass applies to its scenery.
 * PrepareAnimation rewinds the timer, and each UpdateAnimation first uses up Delay, then moves the
 * timer on and hands both values to Show. Progress compares that same timer with the longer curve.
 */
namespace Quarn.Navigation;

/// <summary>Curves over seconds, which both end at 1.</summary>
public sealed class BasicAppearSettings : Asset
{
    [Authored] public Curve XScaleCurve = new();
    [Authored] public Curve YScaleCurve = new();

    public float Duration => MathF.Max(XScaleCurve.Duration, YScaleCurve.Duration);

    public Vector2 At(float seconds) => new(XScaleCurve.Evaluate(seconds), YScaleCurve.Evaluate(seconds));
}

/// <summary>Scenery that appears along two curves while its district arrives.</summary>
public abstract class BasicAppearAnimation : MapAnimation
{
    /// <summary>Null for the manager's.</summary>
    [Authored] public BasicAppearSettings? Settings;

    [Authored] public float SpeedModifier = 1f;

    float timer;

    public override float Progress => Curves.Duration > 0f ? timer / Curves.Duration : 1f;

    /// <summary>
    /// Without any Delay still to run. With 2 seconds of curve, the timer at 0.5 and a
    /// SpeedModifier of 1.5, 1 second is left.
    /// </summary>
    protected float SecondsLeft => (Curves.Duration - timer) / SpeedModifier;

    protected bool HasPlayedSound { get; set; }

    BasicAppearSettings Curves => Settings ??= Manager.BasePoofSettings;

    public override void PrepareAnimation()
    {
        timer = 0f;
        HasPlayedSound = false;
    }

    public override void UpdateAnimation(float dt)
    {
        if (Delay > 0f)
        {
            // The step that uses up the delay shows nothing yet, and its surplus is not added to
            // the timer.
            Delay -= dt;
            return;
        }

        timer += dt * SpeedModifier;
        Show(Curves.At(timer));
    }

    protected abstract void Show(Vector2 share);
}
