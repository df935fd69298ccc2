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
    Lamps = 16,
    Bend = 32,
}

/// <summary>The shader, compiled with one set of features. Its setters act on the program that is in use.</summary>
sealed class ShaderProgram
{
    public const int MaxLamps = 16;
    public const int RowsPerLamp = 4;

    readonly GL gl;
    readonly uint id;
    readonly int worldToPicture, dayToNight, palette, textureScaleAndOffset, waterTint, waterLine, lampCount, lamps, bend;

    public ShaderProgram(GL gl, Features features)
    {
        this.gl = gl;
        id = gl.CreateProgram();
        Attach(ShaderType.VertexShader, "VERTEX", features);
        Attach(ShaderType.FragmentShader, "FRAGMENT", features);
        gl.LinkProgram(id);
        if (gl.GetProgram(id, ProgramPropertyARB.LinkStatus) == 0)
            throw new InvalidOperationException($"The shader with {features} does not link: {gl.GetProgramInfoLog(id)}");

        worldToPicture = Find(nameof(worldToPicture));
        dayToNight = Find(nameof(dayToNight));
        palette = Find(nameof(palette));
        textureScaleAndOffset = Find(nameof(textureScaleAndOffset));
        waterTint = Find(nameof(waterTint));
        waterLine = Find(nameof(waterLine));
        lampCount = Find(nameof(lampCount));
        lamps = Find(nameof(lamps));
        bend = Find(nameof(bend));
    }

    public void Use(Matrix3x2 view, float nightness)
    {
        gl.UseProgram(id);
        gl.UniformMatrix3x2(worldToPicture, false, [view.M11, view.M12, view.M21, view.M22, view.M31, view.M32]);
        gl.Uniform1(dayToNight, nightness);
    }

    public void SetPalette(ReadOnlySpan<Vector4> colors) => gl.Uniform4(palette, MemoryMarshal.Cast<Vector4, float>(colors));

    public void SetTexturePlace(Vector2 scale, Vector2 offset) =>
        gl.Uniform4(textureScaleAndOffset, scale.X, scale.Y, offset.X, offset.Y);

    public void SetBend(Bend value) => gl.Uniform3(bend, value.Curvature, value.Fan, value.Foot);

    public void SetWater(float line, Color tint)
    {
        gl.Uniform1(waterLine, line);
        gl.Uniform4(waterTint, tint.Channels);
    }

    public void SetLamps(ReadOnlySpan<Vector4> rows)
    {
        gl.Uniform1(lampCount, rows.Length / RowsPerLamp);
        gl.Uniform4(lamps, MemoryMarshal.Cast<Vector4, float>(rows));
    }

    int Find(string uniform) => gl.GetUniformLocation(id, uniform);

    void Attach(ShaderType type, string stage, Features features)
    {
        using var text = new StreamReader(typeof(ShaderProgram).Assembly.GetManifestResourceStream("Shader.glsl")!);
        string[] defines =
        [
            stage, $"MAX_INSTANCES {Batch.MaxInstances}", $"PALETTE_SLOTS {Palette.SlotCount}", $"MAX_LAMPS {MaxLamps}",
            .. features.ToString().ToUpperInvariant().Split(", "),
        ];

        var shader = gl.CreateShader(type);
        var head = string.Concat(defines.Select(name => $"#define {name}\n"));
        gl.ShaderSource(shader, $"#version 330 core\n{head}#line 1\n{text.ReadToEnd()}");
        gl.CompileShader(shader);
        if (gl.GetShader(shader, ShaderParameterName.CompileStatus) == 0)
            throw new InvalidOperationException($"The shader with {features} does not compile: {gl.GetShaderInfoLog(shader)}");

        gl.AttachShader(id, shader);
        gl.DeleteShader(shader);
    }
}
