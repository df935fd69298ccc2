namespace Quarn.Places;

/// <summary>For telling an author who has copied a measure from an SVG file.</summary>
static class Units
{
    public const string Hint = "Measures are in world units, and 90 units of an SVG file make one.";

    /// <summary>The hint if a measure is so many times too large that this is the likely cause; else empty.</summary>
    public static string HintFor(float timesTooLarge) => timesTooLarge > 5f ? Hint : "";
}
