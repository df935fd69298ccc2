namespace Quarn.Engine;

/// <summary>What a routine waits for when it yields. Yielding a <see cref="Routine"/> waits for its end.</summary>
public readonly struct Wait
{
    internal enum Kind { Steps, Seconds, RealSeconds, EndOfFrame, Routine, While, Until }

    Wait(Kind kind, float amount = 0f, object? subject = null)
    {
        For = kind;
        Amount = amount;
        Subject = subject;
    }

    public static Wait NextStep => Steps(1);

    /// <summary>Waits until after the late updates and the removal of destroyed nodes.</summary>
    public static Wait EndOfFrame => new(Kind.EndOfFrame);

    internal Kind For { get; }

    internal float Amount { get; }

    internal object? Subject { get; }

    public static Wait Steps(int count) => new(Kind.Steps, count);

    /// <summary>Waits this much game time; 0 waits for the next step.</summary>
    public static Wait Seconds(float seconds) => new(Kind.Seconds, seconds);

    public static Wait RealSeconds(float seconds) => new(Kind.RealSeconds, seconds);

    /// <summary>The condition is first tested in the next step, then once a step.</summary>
    public static Wait While(Func<bool> holds) => new(Kind.While, subject: holds);

    /// <inheritdoc cref="While"/>
    public static Wait Until(Func<bool> holds) => new(Kind.Until, subject: holds);

    /// <summary>
    /// Goes on in the step in which the routine ends, or in the next if it had ended already.
    /// When it is stopped or cut off, the waiting one ends with it.
    /// </summary>
    public static implicit operator Wait(Routine? routine) =>
        routine is { IsRunning: true } ? new(Kind.Routine, subject: routine) : NextStep;
}
