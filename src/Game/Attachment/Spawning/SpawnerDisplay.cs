/*
 * Turns a spawner's state into animation, sound, particles and visible nodes. It keeps no stock of
 * its own but reads the spawner at each call, so the spawner must change its counts first and call
 * afterwards. ShowStock is the resting picture, to which spawns and empty taps return.
 */
using static Quarn.Attachment.ObjectSpawner;

namespace Quarn.Attachment;

/// <summary>What is seen and heard of a spawner: its stock, its taps and its spawns.</summary>
sealed class SpawnerDisplay(ObjectSpawner spawner)
{
    /// <summary>
    /// Game time before which ShowSpawned plays no particles.
    /// </summary>
    float particlesDueAt;
    Routine? emptyTap;

    MeshAnimator? Animator => spawner.Animator;

    public void ShowStock()
    {
        var count = Math.Max(0, spawner.RemainingSpawnCount);
        if (count > 0) AnimateIdle(count);
        else Play(spawner.EmptyIdleAnimation, forever: true);

        spawner.NumberOfObjectsAnimator?.Animate(count);
        spawner.HideWhenEmptyTransform?.Active = count > 0;
        foreach (var node in spawner.ExtraHideWhenEmptyTransforms) node.Active = count > 0;
        foreach (var node in spawner.ShowWhenEmptyTransforms) node.Active = count == 0;
        foreach (var (i, dummy) in spawner.DummySpawnables.Index()) dummy.Active = i < count;
        spawner.Owner.Restack();
    }

    /// <summary>One more tap on a spawner that is tapped through.</summary>
    public void ShowTap()
    {
        // OnTap has already raised the counter. With 4 idle frames, taps 1 to 3 hold frames 1 to
        // 3, and the fourth spawns instead.
        Hold(spawner.IdleAnimation, spawner.AmountOfTapsSinceLastSpawn);
        Shake();
        spawner.EarlySpawnAudio.Play();
    }

    /// <returns>Seconds that the spawn animation takes.</returns>
    public float ShowSpawning()
    {
        Shake();
        spawner.EarlySpawnAudio.Play();
        // Zero leaves only the spawner's Delay to wait for.
        if (Animator is null || spawner.IdleAnimationType == IdleAnimationTypeEnum.FollowsForcedSpawnIndex) return 0f;

        // The stock has not been lowered yet: with 3 left this holds frame 2, the same index as
        // the idle picture before it.
        if (spawner.IdleAnimationType == IdleAnimationTypeEnum.Loop) Play(spawner.SpawnAnimation, forever: false);
        else Hold(spawner.SpawnAnimation, spawner.RemainingSpawnCount - 1);
        return spawner.SpawnAnimation?.Duration ?? 0f;
    }

    public void ShowSpawned()
    {
        spawner.SpawnAudio.Play();
        ShowStock();
        // Only the particles are limited; sound and stock are shown for every spawn. With a
        // cooldown of 0.5, spawns at 10.0, 10.4 and 10.8 play them at 10.0 and 10.8.
        if (Game.Time.Now < particlesDueAt) return;

        spawner.SpawnParticles?.Play();
        particlesDueAt = Game.Time.Now + spawner.ParticleCooldown;
    }

    public void ShowThatNoneIsLeft()
    {
        Shake();
        spawner.EmptySpawnAudio.Play();
        spawner.EmptySpawnParticles?.Play();
        if (spawner.EmptySpawnAnimation is null) return;

        // Without this, the earlier tap's routine would call ShowStock in the middle of the
        // animation that starts now.
        emptyTap?.Stop();
        emptyTap = spawner.Owner.Run(PlayThenShowStock(spawner.EmptySpawnAnimation));
    }

    IEnumerator<Wait> PlayThenShowStock(MeshAnimationAsset animation)
    {
        Play(animation, forever: false);
        yield return Wait.Seconds(animation.Duration);
        ShowStock();
    }

    void AnimateIdle(int count)
    {
        var idle = spawner.IdleAnimation;
        // Only Loop ignores the numbers. SingleFrame holds frame 2 for a stock of 3, or the tap
        // count if the spawner is tapped through; SpawnObject resets that count, which brings back
        // frame 0.
        if (spawner.IdleAnimationType == IdleAnimationTypeEnum.Loop) Play(idle, forever: true);
        else if (spawner.IdleAnimationType == IdleAnimationTypeEnum.FollowsForcedSpawnIndex) Hold(idle, spawner.ForcedSpawnIndex);
        else Hold(idle, spawner.IsTappedThrough ? spawner.AmountOfTapsSinceLastSpawn : count - 1);
    }

    void Shake()
    {
        foreach (var shake in spawner.ShakeBehaviours) shake.ShakeForDuration();
    }

    void Play(MeshAnimationAsset? animation, bool forever)
    {
        // A missing animation leaves the animator showing what it did before.
        if (animation is null) return;

        Animator?.Play(animation);
        if (forever && animation.Frames.Count > 1) Animator?.PlayForever(0);
    }

    void Hold(MeshAnimationAsset? animation, int frame)
    {
        // The clamp takes in indices outside the animation: a forced index of -1 holds frame 0,
        // and a stock of 10 over 5 frames holds frame 4. Math.Clamp throws if there are no frames.
        if (animation is not null) Animator?.Hold(animation, Math.Clamp(frame, 0, animation.Frames.Count - 1));
    }
}
