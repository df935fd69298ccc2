using System.Runtime.InteropServices;
using Entry = Quarn.Engine.RadixSorter.Entry;

namespace Quarn.Engine;

/// <summary>
/// Puts what a camera sees in order: masks and holes first; then, for each sorting layer and order, the opaque shapes, which the
/// depth buffer sorts, and the see-through ones from back to front. At equal z, the later in the tree lies on top.
/// </summary>
sealed class DrawOrder
{
    const int TiedGroup = ushort.MaxValue;

    readonly RadixSorter sorter = new();
    readonly List<Seen> seen = [];
    readonly List<Entry> order = [];
    readonly List<Entry> grouped = [];
    readonly Dictionary<Mesh, int> groupOfMesh = [];

    public void Arrange(List<Renderer> inTreeOrder, Sight sight, BatchList into)
    {
        seen.Clear();
        foreach (var renderer in inTreeOrder)
        {
            if (!sight.Sees(renderer)) continue;

            if (renderer.Stencil.Use == StencilUse.Writes) AddUnseen(renderer, Stroke.Mask, into);
            else if (renderer.IsHole) AddUnseen(renderer, Stroke.Hole, into);
            else if (renderer.Color.A > 0f) seen.Add(new(renderer));
        }

        var rest = SortSeen();
        while (!rest.IsEmpty)
        {
            var count = 1;
            while (count < rest.Length && rest[count].Key == rest[0].Key) count++;
            into.BeginLayer();
            AddOpaque(rest[..count], into);
            foreach (var entry in rest[..count])
                if (seen[entry.Index] is { HasSeeThrough: true } next) AddSeeThrough(next.Renderer, into);
            rest = rest[count..];
        }
    }

    // By layer and order, then from back to front, then as in the tree. Each entry's key is its layer.
    Span<Entry> SortSeen()
    {
        CollectionsMarshal.SetCount(order, seen.Count);
        var entries = CollectionsMarshal.AsSpan(order);
        for (var i = 0; i < entries.Length; i++) entries[i] = new(RadixSorter.KeyOf(-seen[i].Depth), i);
        sorter.Sort(entries);
        foreach (ref var entry in entries) entry = new(seen[entry.Index].Layer, entry.Index);
        sorter.Sort(entries);
        return entries;
    }

    // Equal meshes go together, to share a draw call, and the nearest go first, so that hidden pixels cost little. Renderers that
    // tie in z with an earlier one must keep their order, and come last.
    void AddOpaque(ReadOnlySpan<Entry> backToFront, BatchList into)
    {
        groupOfMesh.Clear();
        grouped.Clear();
        for (var i = backToFront.Length - 1; i >= 0; i--)
        {
            var index = backToFront[i].Index;
            if (seen[index] is not { HasOpaque: true } next) continue;

            var isTied = i > 0 && seen[backToFront[i - 1].Index].Depth == next.Depth;
            grouped.Add(new(RadixSorter.KeyOf(isTied ? TiedGroup : GroupOf(next.Mesh), index), index));
        }

        sorter.Sort(CollectionsMarshal.AsSpan(grouped));
        foreach (var entry in grouped) AddOpaque(seen[entry.Index].Renderer, into);
    }

    int GroupOf(Mesh mesh)
    {
        ref var group = ref CollectionsMarshal.GetValueRefOrAddDefault(groupOfMesh, mesh, out var isKnown);
        return isKnown ? group : group = groupOfMesh.Count;
    }

    static void AddUnseen(Renderer renderer, Stroke stroke, BatchList into)
    {
        var mesh = renderer.Mesh!;
        foreach (var submesh in mesh.Submeshes) into.Add(renderer, mesh, submesh, stroke);
    }

    static void AddOpaque(Renderer renderer, BatchList into)
    {
        var mesh = renderer.Mesh!;
        foreach (var submesh in mesh.Submeshes)
            if (StrokeOf(renderer, submesh) == Stroke.Opaque) into.Add(renderer, mesh, submesh, Stroke.Opaque);
    }

    static void AddSeeThrough(Renderer renderer, BatchList into)
    {
        var mesh = renderer.Mesh!;
        foreach (var submesh in mesh.Submeshes)
            if (StrokeOf(renderer, submesh) is not Stroke.Opaque and var stroke) into.Add(renderer, mesh, submesh, stroke);
    }

    static Stroke StrokeOf(Renderer renderer, Submesh submesh) => (renderer.MaterialOverride ?? submesh.Material).Blend switch
    {
        Blend.Opaque => renderer.Color.A < 1f ? Stroke.Fading : Stroke.Opaque,
        Blend.Additive => Stroke.Additive,
        _ => Stroke.SeeThrough,
    };

    /// <summary>What ordering needs of a renderer, read once, while the renderer is in the processor's cache.</summary>
    readonly struct Seen
    {
        public readonly Renderer Renderer;
        public readonly Mesh Mesh;
        public readonly ulong Layer;
        public readonly float Depth;
        public readonly bool HasOpaque, HasSeeThrough;

        public Seen(Renderer renderer)
        {
            Renderer = renderer;
            Mesh = renderer.Mesh!;
            Layer = RadixSorter.KeyOf(renderer.SortingLayer, renderer.SortingOrder);
            Depth = renderer.Node.Z;
            foreach (var submesh in Mesh.Submeshes)
            {
                if (StrokeOf(renderer, submesh) == Stroke.Opaque) HasOpaque = true;
                else HasSeeThrough = true;
            }
        }
    }
}
