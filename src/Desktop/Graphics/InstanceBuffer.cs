using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Quarn.Desktop;

/// <summary>The instances of a pass, sent to the card in one piece. A draw call then only says where its own begin.</summary>
sealed class InstanceBuffer(GL gl)
{
    const BufferTargetARB Target = BufferTargetARB.UniformBuffer;
    const int BytesPerInstance = 64;

    readonly uint id = gl.GenBuffer();
    readonly int alignment = Math.Max(1, gl.GetInteger(GLEnum.UniformBufferOffsetAlignment) / BytesPerInstance);
    readonly List<Instance> packed = [];
    readonly List<int> starts = [];

    public void Fill(Picture picture, in Pass pass)
    {
        packed.Clear();
        starts.Clear();
        foreach (ref readonly var batch in picture.BatchesOf(pass))
        {
            while (packed.Count % alignment != 0) packed.Add(default);
            starts.Add(packed.Count);
            packed.AddRange(picture.InstancesOf(batch));
        }

        // The shader is always given its whole array, also for the last batch.
        CollectionsMarshal.SetCount(packed, packed.Count + Batch.MaxInstances);
        gl.BindBuffer(Target, id);
        gl.BufferData<Instance>(Target, CollectionsMarshal.AsSpan(packed), BufferUsageARB.StreamDraw);
    }

    /// <param name="batch">The batch's index in the pass.</param>
    public void Select(int batch) =>
        gl.BindBufferRange(Target, 0, id, starts[batch] * BytesPerInstance, Batch.MaxInstances * BytesPerInstance);
}
