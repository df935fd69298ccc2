namespace Quarn.Engine;

/// <summary>One value changing over time. A routine can yield a tween to wait for its end.</summary>
public sealed class Tween
{
    readonly Func<Action<float>> begin;
    readonly float seconds;
    Action<float>? apply;
    Action? done;
    Ease ease;
    float overshoot = Easing.UsualOvershoot;
    float elapsed;

    internal Tween(Entity target, string value, float seconds, Func<Action<float>> begin)
    {
        Target = target;
        Value = value;
        this.seconds = seconds;
        this.begin = begin;
    }

    public bool IsRunning { get; private set; } = true;

    internal Entity Target { get; }

    internal string Value { get; }

    public static implicit operator Wait(Tween tween) => Wait.While(() => tween.IsRunning);

    public Tween With(Ease ease, float overshoot = Easing.UsualOvershoot)
    {
        this.ease = ease;
        this.overshoot = overshoot;
        return this;
    }

    /// <summary>Delays the tween. It then starts from the value as it is after the delay.</summary>
    public Tween After(float delay)
    {
        elapsed = -delay;
        return this;
    }

    /// <summary>Sets what is called when the tween arrives, but not when it is stopped or replaced.</summary>
    public Tween Then(Action done)
    {
        this.done += done;
        return this;
    }

    /// <summary>Leaves the value where it stands.</summary>
    public void Stop() => IsRunning = false;

    /// <summary>Jumps to the end at once.</summary>
    public void Finish() => Advance(float.PositiveInfinity);

    internal void Advance(float dt)
    {
        IsRunning &= Target.Exists();
        if (!IsRunning) return;

        elapsed += dt;
        if (elapsed < 0f) return; // Still in its delay.

        var t = elapsed + 1e-5f >= seconds ? 1f : elapsed / seconds;
        IsRunning = t < 1f;
        try
        {
            apply ??= begin();
            apply(ease.At(t, overshoot));
            if (t == 1f) done?.Invoke();
        }
        catch (Exception error)
        {
            IsRunning = false;
            Log.Exception(error, $"Tweening the {Value} of {Target}");
        }
    }
}
