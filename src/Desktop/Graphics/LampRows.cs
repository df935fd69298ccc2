namespace Quarn.Desktop;

/// <summary>
/// The lamps that reach one renderer, laid out for the shader. Only those, because each lamp costs time for every pixel.
/// </summary>
sealed class LampRows
{
    public const int FewestSlots = 2;
    public const int MostLamps = 16;

    const int RowsPerLamp = 4;

    readonly Vector4[] rows = new Vector4[MostLamps * RowsPerLamp];

    /// <summary>
    /// The number of lamps, padded with dark ones to a power of two, because each count needs its own compiled shader.
    /// </summary>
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
