/*
 * Keeps one mesh's vertices and indices in buffers on the card. The constructor records the vertex
 * layout once in a vertex array; Bind selects that array and, only when the mesh's version differs
 * from the uploaded one, packs the mesh's lists into the scratch list and sends them. CardCache
 * hands out the instances and disposes of those long undrawn.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Quarn.Desktop;

sealed class CardMesh : CardCopy
{
    static readonly Color32 White = new(255, 255, 255);

    readonly GL gl;
    readonly uint layout;
    readonly uint vertices;
    readonly uint indices;

    public CardMesh(GL gl)
    {
        this.gl = gl;
        layout = gl.GenVertexArray();
        vertices = gl.GenBuffer();
        indices = gl.GenBuffer();
        // The vertex array remembers the index buffer, and for each attribute the vertex buffer
        // bound while it is described. Both are therefore bound before Describe, and drawing needs
        // only the array.
        gl.BindVertexArray(layout);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, vertices);
        gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, indices);
        Describe(0, 3, VertexAttribPointerType.Float, offset: 0);
        Describe(1, 4, VertexAttribPointerType.UnsignedByte, offset: 12, asFraction: true);
        Describe(2, 2, VertexAttribPointerType.Float, offset: 16);
        Describe(3, 3, VertexAttribPointerType.UnsignedByte, offset: 24);
    }

    /// <param name="scratch">Room to pack the vertices in, shared by all meshes.</param>
    public void Bind(Mesh mesh, List<Vertex> scratch)
    {
        gl.BindVertexArray(layout);
        if (Version == mesh.Version) return;

        var (points, colors, uvs, roles) = (mesh.Vertices, mesh.Colors, mesh.Uvs, mesh.Roles);
        CollectionsMarshal.SetCount(scratch, points.Length);
        var packed = CollectionsMarshal.AsSpan(scratch);
        for (var i = 0; i < packed.Length; i++)
            packed[i] = new(points[i], At(colors, i, White), At(uvs, i), At(roles, i));

        // A mesh that is uploaded a second time has changed, so the driver is told to expect more
        // changes.
        var usage = Version is null ? BufferUsageARB.StaticDraw : BufferUsageARB.StreamDraw;
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, vertices);
        gl.BufferData<Vertex>(BufferTargetARB.ArrayBuffer, packed, usage);
        gl.BufferData<ushort>(BufferTargetARB.ElementArrayBuffer, mesh.Indices, usage);
        Version = mesh.Version;
    }

    public override void Dispose()
    {
        gl.DeleteVertexArray(layout);
        gl.DeleteBuffers([vertices, indices]);
    }

    static T At<T>(T[]? list, int index, T otherwise = default) where T : struct => list is null ? otherwise : list[index];

    void Describe(uint location, int count, VertexAttribPointerType type, nint offset, bool asFraction = false)
    {
        gl.EnableVertexAttribArray(location);
        gl.VertexAttribPointer(location, count, type, asFraction, (uint)Unsafe.SizeOf<Vertex>(), offset);
    }

    /// <summary>
    /// Field order must match the constructor's offsets: three floats end at byte 12, four color
    /// bytes at 16, two floats at 24.
    /// </summary>
    [StructLayout(LayoutKind.Sequential)]
    public readonly record struct Vertex(Vector3 Position, Color32 Color, Vector2 Uv, VertexRole Role);
}
