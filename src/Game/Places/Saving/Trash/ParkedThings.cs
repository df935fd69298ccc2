namespace Quarn.Places;

/// <summary>
/// Brings what waits in the cache scene into the place that is being loaded, and finds it room there: what was thrown away, and
/// what the content has gained.
/// </summary>
static class ParkedThings
{
    const float SameSpot = 0.25f; // Of the thing's width.
    const float LeastInView = 0.3f;

    /// <returns>The things that have come.</returns>
    public static List<SerializableBaseCC> PopulateWithCachedTrashedCCs(WorldRecords records, string title)
    {
        var recycling = title == PlaysetPlugin.StorageTitle ? RecycleContainerSurface.GetInstance() : null;
        var due = records.Cache.Records
            .Where(record => record.Header.OwnedByCharacter ? recycling is not null : record.Id.OriginalScene == title).ToList();
        foreach (var record in due) records.Put(record, records[title]);
        ParkEmptyPresents(records, title);

        var returned = due.OfType<SerializableBaseCC>()
            .Where(record => record.IsBaseObject && records[title].Find(record.Id) == record).ToList();
        foreach (var thing in returned)
        {
            if (thing.Header.OwnedByCharacter) recycling!.Receive(thing);
            else if (IsHolderAway(thing, records) && thing.Id.FindPlaced() is { } placed) thing.SetFree(placed.Position2D);
        }
        return returned;
    }

    /// <summary>Once the place has loaded, keeps in sight what comes and what the child has put into its spot.</summary>
    public static IEnumerator<Wait> MakeRoom(List<SerializableBaseCC> returned)
    {
        yield return Place.UntilRestored;

        foreach (var record in returned)
        {
            if (record.MyCC is not { Node.ActiveInTree: true } thing) continue;

            if (thing is PlaysetObject { Drag.Enabled: true } loose) MakeRoomFor(loose);
            else BringOut(behind: thing);
        }
    }

    // New furniture stays where its author wants it, since no child could put it right. What is lost behind it comes out.
    static void BringOut(ComponentContainer behind)
    {
        if (behind.Node.DrawnBounds() is not { Rect: var cover }) return;

        foreach (var thing in Game.Scenes.FindAll<PlaysetObject>())
        {
            if (thing is not { Drag.Enabled: true, DepthSorting: { IsAttached: false, SortArea: { } body } }) continue;

            var isLost = body.WorldRect.Overlaps(cover) && Drawn.ShareInView(thing.Node) < LeastInView;
            if (isLost && Drawn.HiderOf(thing.Node) == behind.Node) PutBefore(behind, thing);
        }
    }

    // An opened present waits until something that was in it comes back too. Things are looked up in the scene, which has just
    // been read: a template's tree, once read, stays in memory.
    static void ParkEmptyPresents(WorldRecords records, string title)
    {
        var holders = records[title].Records.OfType<SerializableBaseCC>().Select(record => record.ParentBaseID).ToHashSet();
        var empty = records[title].Records.OfType<SerializableItem>().Where(record =>
            record.Id.OriginalScene == title && !holders.Contains(record.Id)
            && record.Id.FindPlaced()?.Get<Item>() is { WrappingComponent.Enabled: true });
        foreach (var present in empty.ToList()) PlaysetSceneSaveUtils.Trash(present, records.PartsOf(present));
    }

    // The tray on which a cup was authored may have been carried to another place.
    static bool IsHolderAway(SerializableBaseCC thing, WorldRecords records) =>
        thing.ParentBaseID is { } holder && !Elevator.IDIsElevatorConstant(holder)
        && !OvraSerialization.IsInOpenScene(records.FindSerializableInRelevantStateDicts(holder)?.Header.CurrentScene);

    static void MakeRoomFor(PlaysetObject thing)
    {
        if (GroundUnder(thing) is { } ground)
        {
            var place = thing.Node.Position2D;
            if (RoomBeside.Near(place, thing, ground, Among.LooseThings) == place) return;

            if (RoomBeside.Near(place, thing, ground) is { } room)
            {
                thing.Node.Position2D = room;
                thing.DepthSorting.Sort();
                return;
            }
        }
        else
        {
            if (thing is Item { Holder: Container box } item && IsSpotTaken(item))
                item.Node.X = ContainerFit.FreestX(box, item.Footprint.Width, except: item);
            if (!IsSpotTaken(thing)) return;
        }

        (thing as Item)?.Animator?.Animate(ItemAnimator.StateEnum.Default); // A gown from a taken hook lies folded.
        PutBefore(thing.Holder?.GetBasiestObject(), thing);
    }

    static void PutBefore(ComponentContainer? furniture, PlaysetObject thing)
    {
        if (furniture is not null) thing.Fall.BeginBefore(furniture);
        else thing.FallInView();
        // Before the child can see or hear it fall.
        if (thing.Fall.MovingToSurface is not null) thing.Node.Position2D = thing.MoveTo;
    }

    static WorldSurface? GroundUnder(PlaysetObject thing)
    {
        if (thing.Holder is { } holder) return holder as WorldSurface;

        SurfaceCollider? ground = null;
        foreach (var floor in WorldSurface.WorldColliders)
        {
            if (floor.Owner.DepthSorting.SortingType != DepthSort.SortType.None) continue;
            if (!floor.Collider.Contains(thing.Footprint.Min)) continue;
            if (ground is null || floor.IsWaterOrIce) ground = floor; // A pond or a rink lies on the land.
        }
        return ground?.WorldSurface;
    }

    // Whether something else lies or hangs just where the thing does: in its box, on its hook or magnet.
    static bool IsSpotTaken(PlaysetObject thing)
    {
        if (thing.Holder is not { } holder) return false;

        foreach (var child in holder.Node.Children)
            if (child != thing.Node && child.Get<PlaysetObject>() is { } other
                && MathF.Abs(other.Footprint.Center.X - thing.Footprint.Center.X) < SameSpot * thing.Footprint.Width) return true;
        return false;
    }
}
