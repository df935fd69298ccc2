/*
 * FeaturesOf picks the parts of the shader that a renderer needs, and Set then fills their
 * uniforms, so both must test the same conditions. Painter sends the coating itself, because that
 * also binds a texture.
 */
namespace Quarn.Desktop;

/// <summary>Hands the shader what only few renderers have: a palette, a bend, a water line, a coating.</summary>
static class StyleValues
{
    public static Features FeaturesOf(Renderer renderer) =>
        (renderer.Palette is null ? 0 : Features.Palette)
        | (renderer.Bend is { IsCurved: true } ? Features.Bend : 0)
        | (renderer.Coating is { IsShown: true } ? Features.Coating : 0)
        | (renderer.WaterLine is null ? 0 : Features.Water);

    public static void Set(ShaderProgram program, Renderer renderer, Material material, GlobalValues globals)
    {
        if (renderer.Palette is { } palette) SetPalette(program, renderer, palette, material.Blend == Blend.Opaque);
        if (renderer.Bend is { IsCurved: true } curved) program.SetBend(curved);
        if (renderer.WaterLine is { } line) program.SetWater(line, LitWaterTint(renderer, globals));
    }

    // The shader cuts where the tint is opaque.
    static Color LitWaterTint(Renderer renderer, GlobalValues globals)
    {
        // The light's alpha is set to 1 so that it leaves the tint's opacity, and thus the cut,
        // alone.
        var light = renderer.Lighting == Lighting.Own ? renderer.Light : globals.Light;
        return renderer.WaterTint * (light with { A = 1f }) ?? Color.White;
    }

    static void SetPalette(ShaderProgram program, Renderer renderer, Palette palette, bool isOpaque)
    {
        Span<Vector4> colors = stackalloc Vector4[Palette.SlotCount];
        for (var slot = 0; slot < colors.Length; slot++)
        {
            // A slot without a color of its own shows the renderer's color, opaque.
            var color = palette.Shown(slot) ?? renderer.Color with { A = 1f };
            // Alpha comes from the color before brightening, and is 1 throughout for an opaque
            // material.
            colors[slot] = (color * renderer.Brightness).Channels with { W = isOpaque ? 1f : color.A };
        }
        program.SetPalette(colors);
    }
}
