/*
 * Runs one routine that poses the parts, at each step, between their resting places and random
 * jolts. Created records the resting places, PickJolts draws new jolts once an interval, and Pose
 * blends the two. Shake plays the start sound and leaves a running shake alone, whereas the step
 * action restarts it without that sound.
 */
namespace Quarn.Behaviours;

/// <summary>Jiggles drawings about their resting places, for a time or until it is stopped.</summary>
public sealed class ShakeBehaviour : Component, IStepTappableAction
{
    const float Reach = 0.05f;
    const float Tilt = 1.5f;

    [Authored] public Node[] ShakeTransforms = [];

    /// <summary>How long a shake lasts, in seconds; 0 shakes until it is stopped.</summary>
    [Authored] public float Duration;

    [Authored] public float MoveStrengthMod = 1f;
    [Authored] public float RotationStrengthMod = 1f;

    /// <summary>Multiplies both strengths over the duration.</summary>
    [Authored] public Curve? StrengthModOverTime;

    /// <summary>Seconds from one jolt to the next.</summary>
    [Authored] public float ShakeInterval = 0.05f;

    [Authored] public PlayRandomClip OnStartSound = new();
    [Authored] public PlayRandomClip WhileShakingSound = new();
    [Authored] public PlayRandomClip OnEndSound = new();

    (Vector2 Place, float Angle)[] rests = [], jolts = [];
    Routine? shaking;

    public bool IsShaking => shaking is { IsRunning: true };

    public void Shake(bool silently = false)
    {
        if (IsShaking) return;

        if (!silently) OnStartSound.PlayAt(Node);
        ShakeForDuration();
    }

    /// <summary>Starts the shake again from its beginning, without the start sound.</summary>
    public void ShakeForDuration()
    {
        // Two routines at once would pose the same parts against each other.
        shaking?.Stop();
        shaking = Run(Jiggle());
    }

    public void StopShaking(bool silently = false)
    {
        shaking?.Stop();
        if (!silently) OnEndSound.PlayAt(Node);
    }

    void IStepTappableAction.DoAction() => ShakeForDuration();

    /// <summary>
    /// A stepper calls this at each step that is not a trigger, so the end sound is kept for when a
    /// shake was really running.
    /// </summary>
    void IStepTappableAction.StopAction() => StopShaking(silently: !IsShaking);

    protected override void Created()
    {
        // Rests are taken once, so ShakeTransforms must not get shorter or be reordered
        // afterwards.
        rests = Array.ConvertAll(ShakeTransforms, part => (part.LocalPosition.XY, part.LocalAngle));
        jolts = new (Vector2, float)[rests.Length];
    }

    IEnumerator<Wait> Jiggle()
    {
        try
        {
            // Starting at a full interval makes the first pass pick jolts at once.
            for (float time = 0f, sinceJolt = ShakeInterval; Duration <= 0f || time < Duration; time += Game.Time.Delta)
            {
                if (sinceJolt >= ShakeInterval)
                    PickJolts(Duration > 0f ? StrengthModOverTime?.Evaluate(time / Duration) ?? 1f : 1f);
                // Keeps the remainder, so uneven steps do not slow the rhythm: with an interval of
                // 0.05 and steps of 0.02, 0.06 becomes 0.01 + 0.02 = 0.03, which poses the parts
                // at 0.6 of the new jolt.
                sinceJolt = Maths.Repeat(sinceJolt, ShakeInterval) + Game.Time.Delta;
                Pose(Maths.Clamp01(sinceJolt / ShakeInterval));
                WhileShakingSound.PlayAt(Node, allowDuplicates: true);
                yield return Wait.NextStep;
            }
            // Reached only when the duration runs out; StopShaking plays this sound itself.
            OnEndSound.PlayAt(Node);
        }
        finally
        {
            Pose(0f);
            OnStartSound.Stop();
            WhileShakingSound.Stop();
        }
    }

    void PickJolts(float strength)
    {
        for (var i = 0; i < jolts.Length; i++)
            jolts[i] = (
                Game.Random.InsideUnitCircle * Reach * MoveStrengthMod * strength,
                Game.Random.Range(-Tilt, Tilt) * RotationStrengthMod * strength);
    }

    /// <summary>
    /// Works from the resting places, not the current ones, so jolts never add up; 0 is exactly at
    /// rest.
    /// </summary>
    void Pose(float amount)
    {
        for (var i = 0; i < rests.Length; i++)
        {
            var part = ShakeTransforms[i];
            part.LocalXY = rests[i].Place + jolts[i].Place * amount;
            part.LocalAngle = rests[i].Angle + jolts[i].Angle * amount;
        }
    }
}
