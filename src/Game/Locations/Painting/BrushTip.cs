namespace Quarn.Locations;

/// <summary>A brush at one size step, measured in pixels.</summary>
public readonly record struct BrushTip(BrushTypeEnum Type, int Width, int Height, bool Blends, BrushSizeSetting Size)
{
    public Ink InkOf(Color32 color) => new(color, Blends, Size.Alpha * color.A);

    /// <summary>What the tip sweeps between its stamps at two points.</summary>
    public Band BandBetween(Vector2 start, Vector2 end)
    {
        var halfHeight = Height * 0.5f * (start.Y >= end.Y ? 1f : -1f);
        if (Type == BrushTypeEnum.Square)
        {
            var toCorner = new Vector2(Width * 0.5f * (start.X >= end.X ? -1f : 1f), halfHeight);
            return new(start + toCorner, start - toCorner, end - toCorner, end + toCorner);
        }

        var across = new Vector2(0f, halfHeight).Turned(float.RadiansToDegrees(MathF.Atan2(end.Y - start.Y, end.X - start.X)));
        return new(start + across, end + across, end - across, start - across);
    }
}
