/*
 * Tallies swipes and carries as they are reported, and turns the counts into percentages for a
 * verdict and a line of text.
 */
namespace Quarn.Qa;

/// <summary>How often the children of a trial got what they wanted.</summary>
sealed class SharingReport
{
    const float MostIdleSwipes = 20f, FewestArrivals = 90f; // Of 100.

    int swipes, idleSwipes, carries, arrivals;

    public bool IsFair => Share(idleSwipes, swipes) < MostIdleSwipes && Share(arrivals, carries) >= FewestArrivals;

    public void AddSwipe(bool hasScrolled)
    {
        swipes++;
        if (!hasScrolled) idleSwipes++;
    }

    public void AddCarry(bool hasArrived)
    {
        carries++;
        if (hasArrived) arrivals++;
    }

    public override string ToString() =>
        $"{idleSwipes} of {swipes} swipes did nothing ({Share(idleSwipes, swipes):0.0} %), "
        + $"and {arrivals} of {carries} things came to the next screen ({Share(arrivals, carries):0.0} %).";

    /// <summary>
    /// With nothing counted the share is 0, not a division by zero, so a trial without a single
    /// carry is not fair: 0 lies below 90.
    /// </summary>
    static float Share(int some, int all) => 100f * some / Math.Max(1, all);
}
