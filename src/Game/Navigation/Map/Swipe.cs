namespace Quarn.Navigation;

/// <summary>A drag so far: how long it has lasted, and how far it has scrolled since it last turned round.</summary>
readonly record struct Swipe(float Length, float Seconds)
{
    const float SlowestFlick = 10f;
    const float ShortestFlick = 1.2f;
    const float LongestFlick = 12f;
    const float SecondsToFlick = 0.4f;

    public Swipe After(float step, float dt) => new(Length * step < 0f ? step : Length + step, Seconds + dt);

    /// <summary>
    /// Whether the drag was short and quick, which means "on to the next district" however far the map has moved.
    /// </summary>
    public bool IsFlick(float speed) =>
        MathF.Abs(speed) > SlowestFlick && MathF.Abs(Length) is > ShortestFlick and < LongestFlick && Seconds < SecondsToFlick;
}
