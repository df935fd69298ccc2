/*
 * Compiles Shader.glsl into a program for one variant and passes values to its uniforms. The
 * constructor compiles both stages from the same text, told apart by a #define, links them and
 * looks up the uniforms. Painter keeps one program per variant: it calls Use when the variant
 * changes or a pass begins, and only then the setters, since OpenGL writes uniforms to the program
 * in use.
 */
using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Quarn.Desktop;

/// <summary>What the shader can do beyond lit, tinted triangles. Each name is a #define in Shader.glsl.</summary>
[Flags]
enum Features
{
    None = 0,
    Texture = 1,
    Radial = 2,
    Palette = 4,
    Water = 8,
    Bend = 16,
    Coating = 32,
}

/// <summary>One compilation of the shader.</summary>
/// <param name="Lamps">How many light each pixel. A loop of a known length is several times quicker in software.</param>
readonly record struct Variant(Features Features, int Lamps);

/// <summary>The shader, compiled as one variant. Its setters act on the program that is in use.</summary>
sealed class ShaderProgram
{
    readonly GL gl;
    readonly uint id;
    /// <summary>
    /// Locations of the uniforms. One that this variant lacks gets -1, and OpenGL ignores what is
    /// written there.
    /// </summary>
    readonly int worldToPicture, dayToNight, palette, textureScaleAndOffset, waterTint, waterLine, lamps, bend;
    readonly int coating, coatingPlace, coatingUvs, coatingAlpha;

    public ShaderProgram(GL gl, Variant variant)
    {
        this.gl = gl;
        id = gl.CreateProgram();
        Attach(ShaderType.VertexShader, "VERTEX", variant);
        Attach(ShaderType.FragmentShader, "FRAGMENT", variant);
        gl.LinkProgram(id);
        if (gl.GetProgram(id, ProgramPropertyARB.LinkStatus) == 0)
            throw new InvalidOperationException($"The shader {variant} does not link: {gl.GetProgramInfoLog(id)}");

        // The field names double as the uniform names in the shader, so renaming a field means
        // renaming its uniform.
        worldToPicture = Find(nameof(worldToPicture));
        dayToNight = Find(nameof(dayToNight));
        palette = Find(nameof(palette));
        textureScaleAndOffset = Find(nameof(textureScaleAndOffset));
        waterTint = Find(nameof(waterTint));
        waterLine = Find(nameof(waterLine));
        lamps = Find(nameof(lamps));
        bend = Find(nameof(bend));
        coating = Find(nameof(coating));
        coatingPlace = Find(nameof(coatingPlace));
        coatingUvs = Find(nameof(coatingUvs));
        coatingAlpha = Find(nameof(coatingAlpha));
    }

    public void Use(Matrix3x2 view, float nightness)
    {
        gl.UseProgram(id);
        // Sent as three columns of two, so the translation, M31 and M32, becomes the last column.
        gl.UniformMatrix3x2(worldToPicture, false, [view.M11, view.M12, view.M21, view.M22, view.M31, view.M32]);
        gl.Uniform1(dayToNight, nightness);
    }

    public void SetPalette(ReadOnlySpan<Vector4> colors) => gl.Uniform4(palette, MemoryMarshal.Cast<Vector4, float>(colors));

    public void SetTexturePlace(Vector2 scale, Vector2 offset) =>
        gl.Uniform4(textureScaleAndOffset, scale.X, scale.Y, offset.X, offset.Y);

    public void SetBend(Bend value) => gl.Uniform3(bend, value.Curvature, value.Fan, value.Foot);

    public void SetCoating(Coating value, int textureUnit)
    {
        var place = value.Place;
        var uvs = value.Pattern!.Uvs;
        // A sampler takes the number of a texture unit, not the id of a texture.
        gl.Uniform1(coating, textureUnit);
        gl.Uniform4(coatingPlace, place.Min.X, place.Min.Y, place.Width, place.Height);
        gl.Uniform4(coatingUvs, uvs.Min.X, uvs.Min.Y, uvs.Width, uvs.Height);
        gl.Uniform1(coatingAlpha, value.Alpha);
    }

    public void SetWater(float line, Color tint)
    {
        gl.Uniform1(waterLine, line);
        gl.Uniform4(waterTint, tint.Channels);
    }

    /// <summary>
    /// The rows must fit the variant's lamp count: three lamps are padded to 4 slots, which makes
    /// 16 rows.
    /// </summary>
    public void SetLamps(ReadOnlySpan<Vector4> rows) => gl.Uniform4(lamps, MemoryMarshal.Cast<Vector4, float>(rows));

    int Find(string uniform) => gl.GetUniformLocation(id, uniform);

    void Attach(ShaderType type, string stage, Variant variant)
    {
        using var text = new StreamReader(typeof(ShaderProgram).Assembly.GetManifestResourceStream("Shader.glsl")!);
        // The flags' names become defines: Texture | Radial prints as "Texture, Radial" and yields
        // TEXTURE and RADIAL.
        string[] defines =
        [
            stage, $"MAX_INSTANCES {Batch.MaxInstances}", $"PALETTE_SLOTS {Palette.SlotCount}", $"LAMPS {variant.Lamps}",
            .. variant.Features.ToString().ToUpperInvariant().Split(", "),
        ];

        var shader = gl.CreateShader(type);
        var head = string.Concat(defines.Select(name => $"#define {name}\n"));
        // The version has to come before the defines. The #line makes error messages count from
        // the first line of Shader.glsl, not from the added head.
        gl.ShaderSource(shader, $"#version 330 core\n{head}#line 1\n{text.ReadToEnd()}");
        gl.CompileShader(shader);
        if (gl.GetShader(shader, ShaderParameterName.CompileStatus) == 0)
            throw new InvalidOperationException($"The shader {variant} does not compile: {gl.GetShaderInfoLog(shader)}");

        gl.AttachShader(id, shader);
        // Only marks the shader for deletion: the program it is attached to still holds it.
        gl.DeleteShader(shader);
    }
}
