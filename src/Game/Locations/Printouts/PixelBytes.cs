namespace Quarn.Locations;

/// <summary>Pictures as they are saved: four bytes a pixel.</summary>
static class PixelBytes
{
    const int BytesPerPixel = 4;
    const uint FnvStart = 2166136261, FnvPrime = 16777619;

    public static int CountFor(int width, int height) => BytesPerPixel * width * height;

    /// <summary>A hash that is the same in every run, so that the robot can tell pictures apart.</summary>
    public static uint Fingerprint(ReadOnlySpan<byte> pixels)
    {
        var hash = FnvStart;
        foreach (var value in pixels) hash = (hash ^ value) * FnvPrime;
        return hash;
    }
}
