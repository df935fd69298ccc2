using System.Runtime.InteropServices;

namespace Quarn.Engine;

/// <summary>
/// Puts what a camera sees in order: masks and holes first; then, for each sorting layer and order, the opaque shapes, which the
/// depth buffer sorts, and the see-through ones from back to front. At equal z, the later in the tree lies on top.
/// </summary>
sealed class DrawOrder
{
    readonly List<Renderer> seen = [];
    readonly List<Key> keys = [];
    readonly Dictionary<Mesh, int> groupOfMesh = [];
    readonly List<(int Group, int Index)> grouped = [];

    public void Arrange(List<Renderer> inTreeOrder, Sight sight, BatchList into)
    {
        seen.Clear();
        keys.Clear();
        foreach (var renderer in inTreeOrder)
        {
            if (!sight.Sees(renderer)) continue;

            if (renderer.Stencil.Use == StencilUse.Writes) AddUnseen(renderer, Stroke.Mask, into);
            else if (renderer.IsHole) AddUnseen(renderer, Stroke.Hole, into);
            else if (renderer.Color.A > 0f)
            {
                keys.Add(Key.Of(renderer, seen.Count));
                seen.Add(renderer);
            }
        }

        var rest = CollectionsMarshal.AsSpan(keys);
        rest.Sort();
        while (!rest.IsEmpty)
        {
            var count = 1;
            while (count < rest.Length && rest[count].Layer == rest[0].Layer) count++;
            into.BeginLayer();
            AddOpaque(rest[..count], into);
            foreach (var key in rest[..count]) AddSeeThrough(seen[key.Index], into);
            rest = rest[count..];
        }
    }

    // Equal meshes go together, to share a draw call, and the nearest go first, so that hidden pixels cost little. Renderers that
    // tie in z with an earlier one must keep their order, and come last.
    void AddOpaque(ReadOnlySpan<Key> backToFront, BatchList into)
    {
        groupOfMesh.Clear();
        grouped.Clear();
        for (var i = backToFront.Length - 1; i >= 0; i--)
        {
            var index = backToFront[i].Index;
            var isTied = i > 0 && backToFront[i - 1].Depth == backToFront[i].Depth;
            grouped.Add((isTied ? int.MaxValue : GroupOf(seen[index].Mesh!), index));
        }

        grouped.Sort();
        foreach (var entry in grouped) AddOpaque(seen[entry.Index], into);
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

    /// <summary>Sorts by layer and order, then from back to front, then as in the tree.</summary>
    readonly record struct Key(long Layer, float Depth, int Index) : IComparable<Key>
    {
        public static Key Of(Renderer renderer, int index) =>
            new(((long)renderer.SortingLayer << 32) + renderer.SortingOrder, renderer.Node.Z, index);

        public int CompareTo(Key other) =>
            Layer != other.Layer ? Layer.CompareTo(other.Layer)
            : Depth != other.Depth ? (Depth > other.Depth ? -1 : 1)
            : Index - other.Index;
    }
}
