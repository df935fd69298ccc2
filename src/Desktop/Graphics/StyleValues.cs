namespace Quarn.Desktop;

/// <summary>Hands the shader what only few renderers have: a palette, a bend, a water line, lamps for each pixel.</summary>
static class StyleValues
{
    const float WaterStrength = 0.6f; // What is under water can still be told.

    public static Features FeaturesOf(Renderer renderer, GlobalValues globals) =>
        (renderer.Palette is null ? 0 : Features.Palette)
        | (renderer.Bend is { IsCurved: true } ? Features.Bend : 0)
        | (renderer.WaterLine is null ? 0 : Features.Water)
        | (renderer.Lighting == Lighting.PerPixel && globals.Lamps.Count > 0 ? Features.Lamps : 0);

    public static void Set(ShaderProgram program, Renderer renderer, Material material, GlobalValues globals, Rect view)
    {
        if (renderer.Palette is { } palette) SetPalette(program, renderer, palette, material.Blend == Blend.Opaque);
        if (renderer.Bend is { IsCurved: true } curved) program.SetBend(curved);
        if (renderer.WaterLine is { } line)
            program.SetWater(line, globals.WaterTint * (globals.Light with { A = WaterStrength }));
        if (renderer.Lighting == Lighting.PerPixel) SetLamps(program, globals.Lamps, renderer.Bounds.Rect, view);
    }

    static void SetPalette(ShaderProgram program, Renderer renderer, Palette palette, bool isOpaque)
    {
        Span<Vector4> colors = stackalloc Vector4[Palette.SlotCount];
        for (var slot = 0; slot < colors.Length; slot++)
        {
            var color = palette.Shown(slot) ?? renderer.Color with { A = 1f };
            colors[slot] = (color * renderer.Brightness).Channels with { W = isOpaque ? 1f : color.A };
        }
        program.SetPalette(colors);
    }

    // Every lamp costs something for each pixel, so only those go whose light can be seen on this renderer.
    static void SetLamps(ShaderProgram program, List<Lamp> lamps, Rect drawn, Rect view)
    {
        Span<Vector4> rows = stackalloc Vector4[ShaderProgram.MaxLamps * ShaderProgram.RowsPerLamp];
        var seen = new Rect(view.Clamp(drawn.Min), view.Clamp(drawn.Max));
        var count = 0;
        foreach (var lamp in lamps)
        {
            if (count == rows.Length || !lamp.Reach.Overlaps(seen) || !lamp.Room.Overlaps(seen)) continue;

            rows[count++] = new(lamp.Position, 1f / lamp.RangeSquared, 0f);
            rows[count++] = new(lamp.Color, 0f);
            rows[count++] = lamp.Direction == Vector2.Zero
                ? Vector4.UnitZ
                : new(lamp.Direction / lamp.ConeSize, 1f - 1f / lamp.ConeSize, 0f);
            rows[count++] = new(lamp.Room.Min, lamp.Room.Max.X, lamp.Room.Max.Y);
        }
        program.SetLamps(rows[..count]);
    }
}
