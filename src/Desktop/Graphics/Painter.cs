using Silk.NET.OpenGL;
using Texture = Quarn.Engine.Texture;

namespace Quarn.Desktop;

/// <summary>Paints pictures with OpenGL 3.3. All that it puts on the card goes with the window's context.</summary>
sealed class Painter
{
    const int PicturesBetweenSweeps = 1800; // Half a minute: long enough for a blink's frames to stay on the card.

    readonly GL gl;
    readonly PaintState state;
    readonly InstanceBuffer instances;
    readonly CardCache<Mesh, CardMesh> meshes;
    readonly CardCache<Texture, CardTexture> textures;
    readonly Dictionary<Variant, ShaderProgram> programs = [];
    readonly List<CardMesh.Vertex> scratch = [];
    readonly LampRows lamps = new();
    readonly HashSet<(Features, Stroke)> plannedForLamps = [];
    readonly Queue<(Variant Variant, Stroke Stroke)> toCompile = new();
    (Variant Variant, ShaderProgram Program)? inUse;
    Mesh? boundMesh;
    int pictures;

    public Painter(GL gl)
    {
        this.gl = gl;
        state = new(gl);
        instances = new(gl);
        meshes = new(() => new(gl));
        textures = new(() => new(gl));
        gl.Enable(EnableCap.DepthTest);
        gl.DepthFunc(DepthFunction.Lequal);
    }

    /// <param name="viewport">The pixels that the picture fills, from the lower left. The rest gets its background.</param>
    public void Paint(Picture picture, Rect viewport)
    {
        var (corner, size) = (Vector2.Round(viewport.Min), Vector2.Round(viewport.Max) - Vector2.Round(viewport.Min));
        gl.Viewport((int)corner.X, (int)corner.Y, (uint)size.X, (uint)size.Y);

        if (picture.Passes is not [{ Background: not null }, ..]) Clear(picture.Background);
        foreach (var pass in picture.Passes) Paint(pass, picture);
        TryCompileNext();

        if (++pictures % PicturesBetweenSweeps == 0) Free(olderThan: pictures - PicturesBetweenSweeps);
    }

    /// <summary>After a scene's first picture: compiles the shaders for its night, and frees the old scene's memory.</summary>
    public void SettleScene()
    {
        while (TryCompileNext()) { }
        Free(olderThan: pictures - 1);
    }

    void Free(int olderThan)
    {
        meshes.Sweep(olderThan);
        textures.Sweep(olderThan);
    }

    void Clear(Color? background)
    {
        if (background is { } color) gl.ClearColor(color.R, color.G, color.B, 1f);
        var colors = background is null ? 0 : ClearBufferMask.ColorBufferBit;
        state.Clear(colors | ClearBufferMask.DepthBufferBit | ClearBufferMask.StencilBufferBit);
    }

    void Paint(in Pass pass, Picture picture)
    {
        var batches = picture.BatchesOf(pass);
        if (batches.IsEmpty && pass.Background is null) return;

        Clear(pass.Background);
        instances.Fill(picture, pass);
        inUse = null;
        boundMesh = null;
        for (var i = 0; i < batches.Length; i++)
        {
            instances.Select(i);
            Paint(batches[i], pass, picture);
        }
    }

    unsafe void Paint(in Batch batch, in Pass pass, Picture picture)
    {
        var (firstIndex, indexCount, material) = batch.Submesh;
        var styled = batch.Styled;
        if (batch.ClearsDepth) state.Clear(ClearBufferMask.DepthBufferBit);
        state.Set(batch.Stroke, styled?.Stencil is { Use: not StencilUse.None } stencil ? stencil : default);

        lamps.Gather(styled, picture.Globals, pass.View);
        var styleFeatures = styled is null ? Features.None : StyleValues.FeaturesOf(styled);
        var features = FeaturesOf(material) | styleFeatures;
        if (styled is { Lighting: Lighting.PerPixel } && plannedForLamps.Add((features & ~Features.Palette, batch.Stroke)))
        {
            // Rooms come with and without a palette, and the other kind may still be out of view.
            PlanForLamps(features & ~Features.Palette, batch.Stroke);
            PlanForLamps(features | Features.Palette, batch.Stroke);
        }

        var program = Use(new(features, lamps.Slots), pass, picture);
        if (lamps.Slots > 0) program.SetLamps(lamps.Rows);
        if (styled is not null) StyleValues.Set(program, styled, material, picture.Globals);
        if (styled?.Coating is { IsShown: true } coating) Coat(program, coating);
        if (material.Texture is { } texture)
        {
            textures.CopyOf(texture, pictures).Bind(texture);
            program.SetTexturePlace(styled?.TextureScale ?? Vector2.One, styled?.TextureOffset ?? Vector2.Zero);
        }

        if (boundMesh != batch.Mesh) Bind(batch.Mesh);
        var start = (void*)(firstIndex * sizeof(ushort));
        gl.DrawElementsInstanced(
            PrimitiveType.Triangles, (uint)indexCount, DrawElementsType.UnsignedShort, start, (uint)batch.InstanceCount);
    }

    void Bind(Mesh mesh)
    {
        meshes.CopyOf(mesh, pictures).Bind(mesh, scratch);
        boundMesh = mesh;
    }

    // The pattern takes the second texture unit, because a gradient of the mesh may need the first.
    void Coat(ShaderProgram program, Coating coating)
    {
        var pattern = coating.Pattern!.Texture!;
        gl.ActiveTexture(TextureUnit.Texture1);
        textures.CopyOf(pattern, pictures).Bind(pattern);
        gl.ActiveTexture(TextureUnit.Texture0);
        program.SetCoating(coating, textureUnit: 1);
    }

    // Or the picture would stall at dusk, which needs all of these at once.
    void PlanForLamps(Features features, Stroke stroke)
    {
        for (var slots = LampRows.FewestSlots; slots <= LampRows.MostLamps; slots *= 2)
            toCompile.Enqueue((new(features, slots), stroke));
    }

    // One after each picture: the first stain on a floor would stall the game if it needed all at once. Drivers finish a shader
    // only at its first draw, so this draws a triangle of the bound mesh that nobody sees.
    unsafe bool TryCompileNext()
    {
        if (boundMesh is null || !toCompile.TryDequeue(out var next)) return false;

        state.Set(next.Stroke, default);
        gl.Enable(EnableCap.ScissorTest);
        gl.Scissor(0, 0, 0, 0);
        ProgramOf(next.Variant).Use(default, nightness: 0f);
        gl.DrawElementsInstanced(PrimitiveType.Triangles, 3, DrawElementsType.UnsignedShort, null, 1);
        gl.Disable(EnableCap.ScissorTest);
        return true;
    }

    ShaderProgram Use(Variant variant, in Pass pass, Picture picture)
    {
        if (inUse is { } used && used.Variant == variant) return used.Program;

        var program = ProgramOf(variant);
        program.Use(pass.WorldToPicture, picture.Globals.DayToNight);
        inUse = (variant, program);
        return program;
    }

    ShaderProgram ProgramOf(Variant variant) =>
        programs.TryGetValue(variant, out var program) ? program : programs[variant] = new(gl, variant);

    static Features FeaturesOf(Material material) =>
        material.Texture is null ? Features.None : material.IsRadial ? Features.Texture | Features.Radial : Features.Texture;
}
