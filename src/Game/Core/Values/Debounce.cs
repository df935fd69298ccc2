namespace Quarn.Core;

/// <summary>A value that shows a change only once the change has lasted.</summary>
public sealed class Debounce<T>(float debounceTime, T initial)
{
    T visible = initial;
    T pending = initial;
    float changedAt;

    public float DebounceTime { get; set; } = debounceTime;

    public T Value
    {
        get => visible;
        set
        {
            if (!Same(value, pending))
            {
                pending = value;
                changedAt = Game.Time.Now;
            }
        }
    }

    /// <summary>Call it every step. True in the one step in which a change begins to show.</summary>
    public bool Update()
    {
        if (Same(visible, pending) || Game.Time.Now <= changedAt + DebounceTime) return false;

        visible = pending;
        return true;
    }

    static bool Same(T a, T b) => EqualityComparer<T>.Default.Equals(a, b);
}
