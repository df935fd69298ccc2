namespace Quarn.Locations;

/// <summary>Moves what hangs on a rope: fast at first, and ever more gently.</summary>
static class Hoist
{
    const float NearEnough = 0.05f;

    /// <param name="briskness">The speed, in remaining distances a second.</param>
    public static IEnumerator<Wait> To(Node load, float worldY, float briskness)
    {
        while (MathF.Abs(load.Y - worldY) >= NearEnough)
        {
            load.Y = Maths.Lerp(load.Y, worldY, briskness * Game.Time.Delta);
            yield return Wait.NextStep;
        }
        load.Y = worldY;
    }
}
