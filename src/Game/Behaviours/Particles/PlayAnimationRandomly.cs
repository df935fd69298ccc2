namespace Quarn.Behaviours;

/// <summary>Plays its node's animation again and again at random times, but not while the sky turns.</summary>
public sealed class PlayAnimationRandomly : Component, IUpdate
{
    /// <summary>Seconds from one beginning to the next.</summary>
    [Authored] public float TimeIntervalMin, TimeIntervalMax = 1f;

    MeshAnimator animator = null!;
    float nextTimeToAnimate;

    protected override void Created() => animator = Node.Need<MeshAnimator>();

    public void Update(float dt)
    {
        if (Sun.DayToNight is > 0f and < 1f || Game.Time.Now < nextTimeToAnimate) return;

        nextTimeToAnimate = Game.Time.Now + Game.Random.Range(TimeIntervalMin, TimeIntervalMax);
        animator.Play(0, 1f);
    }
}
