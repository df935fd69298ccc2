namespace Quarn.Desktop;

/// <summary>The lamps whose light can be seen on one renderer, as the shader reads them. Each costs for every pixel.</summary>
sealed class LampRows
{
    public const int FewestSlots = 2;
    public const int MostLamps = 16;

    const int RowsPerLamp = 4;

    readonly Vector4[] rows = new Vector4[MostLamps * RowsPerLamp];

    /// <summary>The lamps, and dark ones up to a power of two: every number needs a compilation of the shader.</summary>
    public int Slots { get; private set; }

    public ReadOnlySpan<Vector4> Rows => rows.AsSpan(0, Slots * RowsPerLamp);

    public void Gather(Renderer? renderer, GlobalValues globals, Rect view)
    {
        Slots = 0;
        if (renderer is not { Lighting: Lighting.PerPixel }) return;

        var drawn = renderer.Bounds.Rect;
        var seen = new Rect(view.Clamp(drawn.Min), view.Clamp(drawn.Max));
        var count = 0;
        Array.Clear(rows);
        var lostToShade = (globals.Light.Channels * (Vector4.One - globals.SceneryShade.Channels)).AsVector3();
        foreach (var lamp in globals.Lamps)
            if (count < MostLamps && lamp.Reach.Overlaps(seen) && lamp.Room.Overlaps(seen))
                Write(lamp with { Color = lamp.Color + lostToShade }, count++);
        if (count > 0) Slots = Math.Max(FewestSlots, (int)BitOperations.RoundUpToPowerOf2((uint)count));
    }

    void Write(Lamp lamp, int slot)
    {
        var own = rows.AsSpan(slot * RowsPerLamp);
        own[0] = new(lamp.Position, 1f / lamp.RangeSquared, lamp.Strength);
        own[1] = new(lamp.Color, 0f);
        own[2] = lamp.Direction == Vector2.Zero
            ? Vector4.UnitZ
            : new(lamp.Direction / lamp.ConeSize, 1f - 1f / lamp.ConeSize, 0f);
        own[3] = new(lamp.Room.Min, lamp.Room.Max.X, lamp.Room.Max.Y);
    }
}
