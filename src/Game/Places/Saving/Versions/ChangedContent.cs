using System.Runtime.InteropServices;
using Quarn.Qa;

namespace Quarn.Places;

/// <summary>Fits a saved place to changed content. What the child has put somewhere stays there if it can.</summary>
static class ChangedContent
{
    /// <summary>
    /// Moves each thing that the child cannot carry to its authored place, if that place has changed. What slides in a moved
    /// thing slides there too.
    /// </summary>
    /// <remarks>While the authored place is unchanged the record holds: a ride or a puzzle may have moved the thing.</remarks>
    public static void MoveFixedThings(RecordStore store, IEnumerable<SerializableBaseCC> shipped)
    {
        var before = store.Layout.Places;
        store.Layout.Places = [];
        foreach (var authored in shipped)
        {
            var saved = store.Find(authored.Id) as SerializableBaseCC;
            saved?.TakeLimitsOf(authored);
            var now = store.Layout.Places[authored.Id] = ChecksumOfPlace(authored);
            if (before.GetValueOrDefault(authored.Id, now) != now && IsFixed(authored.Id)) saved?.TakePlaceOf(authored);
        }
    }

    /// <summary>Notes the open place's edges and floors. Call it before any record has loaded and moved them.</summary>
    /// <returns>Whether they differ from those that the place was saved with.</returns>
    public static bool NoteGround(RecordStore store)
    {
        var floors = Game.Scenes.FindAll<WorldSurface>()
            .Where(surface => surface.DepthSorting.SortingType == DepthSort.SortType.None && surface.SurfaceCollider.HasCollider);
        Rect[] ground = [Edges() ?? default, .. floors.Select(floor => floor.SurfaceCollider.Collider.Bounds)];

        var before = store.Layout.Ground;
        store.Layout.Ground = RecordTable.Checksum(MemoryMarshal.AsBytes(ground.AsSpan()));
        return before != 0 && before != store.Layout.Ground;
    }

    /// <summary>Brings in what stands free beyond the place's edges, and lets fall what has no ground under it.</summary>
    public static void BringInAndLand(IEnumerable<ComponentContainer> loaded)
    {
        foreach (var thing in loaded.OfType<PlaysetObject>())
        {
            if (thing is not { Drag.Enabled: true, DepthSorting.IsAttached: false, Node.ActiveInTree: true }) continue;

            if (Edges() is { } edges && thing.WorldCollisionDetector.GroundCollisionBox?.WorldRect is { } foot)
                thing.Node.X += MathF.Max(0f, edges.Min.X - foot.Min.X) - MathF.Max(0f, foot.Max.X - edges.Max.X);
            if (!Whereabouts.IsSupported(thing.Node)) thing.LostItsHolder();
        }
    }

    static bool IsFixed(IDcomponent id) =>
        id.FindPlaced()?.Get<ComponentContainer>() is not (null or PlaysetObject { Drag.Enabled: true });

    static uint ChecksumOfPlace(SerializableBaseCC thing) => RecordTable.Checksum(
        MemoryMarshal.AsBytes<float>([thing.LocalPosition.X, thing.LocalPosition.Y, thing.ZRot]),
        before: thing.ParentID?.SceneID ?? 0);

    // The area in which things may lie, including the hidden room whether or not that is open.
    static Rect? Edges()
    {
        if (ScrollingBackground.GetInstance() is not { } place) return null;

        var (usual, widened) = (place.ClampArea.WorldRect, (place.AlternativeClampArea ?? place.ClampArea).WorldRect);
        return new(Vector2.Min(usual.Min, widened.Min), Vector2.Max(usual.Max, widened.Max));
    }
}
