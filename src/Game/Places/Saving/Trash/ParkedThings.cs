namespace Quarn.Places;

/// <summary>
/// Brings what waits in the cache scene into the place that is being loaded, and finds it room there: what was thrown away, and
/// what the content has gained.
/// </summary>
static class ParkedThings
{
    const float SameSpot = 0.25f; // Of the thing's width.
    const float Sliver = 0.04f; // Of a thing's drawing. A finger needs more.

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

    /// <summary>
    /// Once the place has loaded, keeps in sight what comes and what the child has put into its spot, and brings out what is lost
    /// behind furniture.
    /// </summary>
    public static IEnumerator<Wait> MakeRoom(List<SerializableBaseCC> returned)
    {
        yield return Place.UntilRestored;

        foreach (var record in returned) // New furniture stays where its author wants it.
            if (record.MyCC is PlaysetObject { Drag.Enabled: true, Node.ActiveInTree: true } thing) MakeRoomFor(thing);
        yield return Wait.NextStep; // They are sorted by then.

        var fixtures = Drawn.Renderers.FindAll(part => part.Node.GetInParents<PlaysetObject>() is not { Drag.Enabled: true });
        foreach (var thing in Game.Scenes.FindAll<PlaysetObject>())
        {
            if (FurnitureThatBuries(thing, fixtures) is not { } furniture) continue;

            PutBefore(furniture, thing);
            yield return Wait.NextStep; // The next one finds room beside it.
        }
    }

    // What keeps every finger from a thing on the floor, even if all that is loose were carried away.
    static ComponentContainer? FurnitureThatBuries(PlaysetObject thing, List<Renderer> fixtures)
    {
        if (thing is not { Drag.Enabled: true, DepthSorting: { IsAttached: false, SortArea: { } body } }) return null;

        // Both sides of most things are in view, which spares measuring them.
        var (middle, side) = (body.GetWorldCenter(), new Vector2(body.GetWorldWidth() / 4f, 0f));
        if (!IsCovered(middle - side) || !IsCovered(middle + side)) return null;

        if (SceneBlocker.Hides(body.GetBottomWorldPoint(), thing.Node.Z)) return null; // A door or a curtain opens.

        var sight = Drawn.Look(thing.Node, behind: fixtures);
        return sight.ShareInView < Sliver ? sight.Hider?.Get<ComponentContainer>()?.GetBasiestObject() : null;

        bool IsCovered(Vector2 spot) => fixtures.Exists(part => part.Node.Z < thing.Node.Z && part.Covers(spot));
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
