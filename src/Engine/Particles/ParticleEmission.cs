namespace Quarn.Engine;

/// <summary>When particles are born, and how many.</summary>
public sealed class ParticleEmission
{
    float time;
    float owed;
    bool isBurstDue;

    /// <summary>If false, the system plays on but emits no new particles.</summary>
    [Authored] public bool On { get; set; } = true;

    /// <summary>The number of particles emitted at once at the beginning of each round.</summary>
    [Authored] public int Burst { get; set; }

    [Authored] public float PerSecond { get; set; }

    /// <summary>The number of particles for each unit that the node travels, as for a trail.</summary>
    [Authored] public float PerUnit { get; set; }

    /// <summary>The seconds of one round. With 0 there is only the burst.</summary>
    [Authored] public float Duration { get; set; }

    [Authored] public float Delay { get; set; }

    [Authored] public bool Loops { get; set; }

    internal bool IsRunning { get; private set; }

    internal void Begin()
    {
        IsRunning = true;
        time = -Delay;
        owed = 0f;
        isBurstDue = true;
    }

    internal void End() => IsRunning = false;

    /// <summary>How many are born in these seconds, in which the node travelled this far.</summary>
    internal int Advance(float dt, float distance)
    {
        if (!IsRunning) return 0;

        time += dt;
        if (time < 0f) return 0; // Still in its delay.

        owed += (isBurstDue ? Burst : 0) + PerSecond * dt + PerUnit * distance;
        isBurstDue = time >= Duration;
        if (isBurstDue)
        {
            IsRunning = Loops;
            time = Duration > 0f ? time % Duration : 0f;
        }

        var born = (int)owed;
        owed -= born;
        return On ? born : 0;
    }
}
