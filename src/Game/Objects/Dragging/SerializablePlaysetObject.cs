/*
 * Carries a thing's state between the live object and its save record: Save reads the thing, Load
 * writes to it, and Exchange passes the same values through the save file. The holder is looked up
 * afresh from the thing's parents at each save, and also decides which scene the thing is filed
 * under.
 */
namespace Quarn.Objects;

/// <summary>The save record of anything that can be taken.</summary>
public class SerializablePlaysetObject : SerializableBaseCC
{
    SerializableDraggable draggable;

    public bool Touched { get; set; }

    /// <summary>The character who carries the thing, so that it is spawned wherever that character is.</summary>
    public IDcomponent? HoldingCharacter { get; set; }

    PlaysetObject Thing => (PlaysetObject)Live;

    public override int GetUniqueID() => 10;

    public override void TakeLimitsOf(SerializableBaseCC authored)
    {
        if (authored is SerializablePlaysetObject thing) draggable = thing.draggable;
    }

    public override void Save()
    {
        Touched = Thing.Touched;
        HoldingCharacter = FindHolder()?.Id;
        if (!Game.World.IsPlaying) Thing.MySaveState.OwnedByCharacter = Thing is Item && HoldingCharacter is not null;
        SerializableDepthSort.SaveAttachedBases(Thing.DepthSorting);
        // Measured only outside play and for a draggable thing; otherwise the record keeps its
        // value, so moving the thing in play does not change it.
        draggable = draggable.Saved(Thing.Drag, Thing.Node);
        base.Save();
    }

    public override void Load()
    {
        Thing.Touched = Touched;
        draggable.Load(Thing.Drag);
        base.Load();
    }

    public override void Reset()
    {
        HoldingCharacter = null;
        base.Reset();
    }

    protected override void Exchange(SaveData file)
    {
        Touched = file.Bool(Touched);
        HoldingCharacter = file.Id(HoldingCharacter);
        draggable = draggable.Exchange(file);
        base.Exchange(file);
    }

    protected override (string? Scene, CategoryID Category) FindWhereabouts()
    {
        if (FindHolder() is not { } holder)
            return (Elevator.IsRiding(Thing) ? Elevator.SceneTitle : Game.Scenes.Active.Title, CategoryID.None);

        // Must come first, since the scene and category are read from the holder's state right
        // after.
        holder.GetRecord().UpdateSceneAndSideWalkCategory();
        return (holder.MySaveState.CurrentScene, holder.MySaveState.SideWalkCategory);
    }

    /// <summary>
    /// Null unless the direct parent has a container that is not excluded from saving; only then is
    /// a person sought from there upwards.
    /// </summary>
    ComponentContainer? FindHolder() =>
        Thing.Node.Parent is { } parent && parent.Get<ComponentContainer>() is { MySaveState.IgnoreSerialize: false }
            ? parent.GetInParents<IPerson>() as ComponentContainer
            : null;
}
