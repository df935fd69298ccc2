namespace Quarn.Engine;

/// <summary>All running tweens. A new one on the same value replaces the old; a destroyed target ends its own silently.</summary>
public sealed class Tweens
{
    readonly List<Tween> running = [];

    /// <param name="value">Names what is changed on the target; empty for a tween that replaces none.</param>
    /// <param name="begin">Called when it sets off; gives what to do with each share of the way.</param>
    public Tween Start(Entity target, string value, float seconds, Func<Action<float>> begin)
    {
        foreach (var old in running)
            if (old.Target == target && old.Value == value && value != "") old.Stop();

        var tween = new Tween(target, value, seconds, begin);
        running.Add(tween);
        return tween;
    }

    /// <summary>Stops the tweens of a component, or of a node and its components.</summary>
    public void StopAll(Entity target)
    {
        foreach (var tween in running)
            if (BelongsTo(tween, target)) tween.Stop();
    }

    /// <summary>Finishes the tweens of a target at once; with null, all tweens.</summary>
    public void FinishAll(Entity? target = null)
    {
        for (int i = 0, count = running.Count; i < count; i++)
            if (target is null || BelongsTo(running[i], target)) running[i].Finish();
    }

    internal void Advance(float dt)
    {
        for (int i = 0, count = running.Count; i < count; i++) running[i].Advance(dt);
        running.RemoveAll(static tween => !tween.IsRunning);
    }

    static bool BelongsTo(Tween tween, Entity target) => tween.Target == target || (tween.Target as Component)?.Node == target;
}
