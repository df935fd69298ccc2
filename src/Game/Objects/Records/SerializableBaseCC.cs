namespace Quarn.Objects;

/// <summary>The record of a base object: where it stands, on what, and which records are those of its parts.</summary>
public class SerializableBaseCC : SerializableInternalCC
{
    const int FirstVersionWithOnePosition = 5;

    bool hasPlace;
    bool mustFall;

    public bool IsActive { get; set; } = true;

    public SerializableDepthSort SerializableDepthSort { get; } = new();

    /// <summary>The ids of the thing's parts, in the order of <see cref="ThingParts.Of"/>.</summary>
    public List<IDcomponent> Hierarchy { get; private set; } = [];

    /// <summary>The position in the parent container, or else in the world. Plain nodes that group things do not count.</summary>
    public Vector2 LocalPosition { get; set; }

    /// <summary>The local angle.</summary>
    public float ZRot { get; set; }

    /// <summary>The container that the thing lies on or in.</summary>
    public IDcomponent? ParentID { get; set; }

    /// <summary>The base object that the parent container belongs to.</summary>
    public IDcomponent? ParentBaseID { get; set; }

    /// <summary>False for the record of a part that has a position of its own, such as a drawer.</summary>
    public bool IsBaseObject => SerializableDepthSort.SortingType == DepthSort.SortType.Base;

    /// <summary>Set by a derived <see cref="Load"/> that has placed the thing itself.</summary>
    protected bool ParentSetByDerivedClass { get; set; }

    /// <summary>The record names a container that is not in play.</summary>
    protected bool IsParentMissing => ParentID is not null && OvraSerialization.Instance.FindInPlay(ParentID) is null;

    bool IsFree => Live.IsBaseObject && ParentID is null;

    public override int GetUniqueID() => 1;

    public void NullifyParentIDs() => (ParentID, ParentBaseID) = (null, null);

    /// <summary>Notes that the thing lies on or in this container; with null it stands free.</summary>
    public void SetParent(ComponentContainer? parent) =>
        (ParentID, ParentBaseID) = parent is not null && Elevator.ConstantIdOf(parent) is { } cabin
            ? (cabin, cabin)
            : (parent?.Id, parent?.GetBaseObject()?.Id);

    /// <summary>For a thing whose holder is missing: it will be loaded at this point of the world, and fall.</summary>
    public void SetFree(Vector2 position)
    {
        NullifyParentIDs();
        LocalPosition = position;
        IsActive = true; // The holder may have hidden it, as a present or a shut box does.
        mustFall = true;
    }

    public virtual void TakePlaceOf(SerializableBaseCC other)
    {
        ParentID = other.ParentID;
        ParentBaseID = other.ParentBaseID;
        LocalPosition = other.LocalPosition;
        ZRot = other.ZRot;
        SerializableDepthSort.SiblingIndex = other.SerializableDepthSort.SiblingIndex;
    }

    /// <summary>Takes the authored position, around which a sliding thing keeps its limits.</summary>
    public virtual void TakeLimitsOf(SerializableBaseCC authored) { }

    public override void Save()
    {
        if (Live.IsBaseObject)
        {
            Hierarchy.Clear();
            foreach (var part in ThingParts.Of(Live)) Hierarchy.Add(part.Id);

            // A thing saved as inactive stays active until its load has ended, so its node says nothing yet.
            if (!Live.IsLoading) IsActive = Live.Node.Active;
        }
        SerializableDepthSort.Save(Live.DepthSorting);
        SavePlace();
        base.Save();
    }

    public override void Load()
    {
        SerializableDepthSort.Load(Live.DepthSorting);
        if (!ParentSetByDerivedClass) LoadPlace();
        Live.DepthSorting.SetupDepth();
        ParentSetByDerivedClass = false;
        base.Load();
    }

    /// <summary>Whether a load has to make the thing, which was made in play or waits on the sidewalk.</summary>
    public virtual bool ShouldSpawn() => false;

    /// <summary>A new thing from its template, with its authored name; null when content no longer has it.</summary>
    public virtual Node? SpawnInstance()
    {
        var traveller = Id.FindTraveller();
        if (FindOriginal() is not { } original) return null;

        // Things that the original carries are left out: they have their own records, and may be anywhere by now.
        return Game.World.Instantiate(original, prepare: Prepare, leaveOut: HasRecordOfItsOwn);

        void Prepare(Node node)
        {
            node.Name = traveller?.Name ?? node.Name;
            node.Active = true; // Also if it was authored inactive: the record decides, when the load ends.
        }

        static bool HasRecordOfItsOwn(Node part) =>
            part.Get<ComponentContainer>() is { IsBaseObject: true, MySaveState.IgnoreSerialize: false };
    }

    public override void UpdateSceneAndSideWalkCategory()
    {
        if (HasUpdatedSceneAndSidewalkCategory) return;
        if (!Live.IsBaseObject)
        {
            base.UpdateSceneAndSideWalkCategory();
            return;
        }

        var (scene, category) = FindWhereabouts();
        ForceUpdateSceneAndSideWalkCategoryOnSICC(scene, category);
        foreach (var part in ThingParts.Of(Live))
            part.GetRecord().ForceUpdateSceneAndSideWalkCategoryOnSICC(scene, category);
    }

    /// <summary>Reads the text that the thing is made from. The first time, that takes as long as spawning it does.</summary>
    public void ReadOriginal() => FindOriginal();

    protected override void Exchange(SaveData file)
    {
        IsActive = file.Bool(IsActive);
        SerializableDepthSort.Exchange(file);
        file.Float(ZRot); // The file format holds the angle twice.
        Hierarchy = file.Ids(Hierarchy);
        LocalPosition = file.Vector2(LocalPosition);
        ParentID = file.Id(ParentID);
        ParentBaseID = file.Id(ParentBaseID);
        ZRot = file.Float(ZRot);
        if (file.IsOlderThan(FirstVersionWithOnePosition)) LocalPosition = file.Vector2(LocalPosition);
        hasPlace |= file.IsReading;
        base.Exchange(file);
    }

    /// <summary>The sleeping node that the thing is copied from.</summary>
    protected virtual Node? FindOriginal() => Id.FindTraveller()?.Original ?? Id.FindPlaced() ?? Header.Template?.Root;

    /// <summary>Where the live thing and its parts are to be filed. What a character carries is where the character is.</summary>
    protected virtual (string? Scene, CategoryID Category) FindWhereabouts() =>
        (Game.Scenes.Active.Title, Live.MySaveState.SideWalkCategory);

    void SavePlace()
    {
        var node = Live.Node;
        var parent = Live.IsBaseObject ? node.Parent?.Get<ComponentContainer>() : null;
        if (parent is { MySaveState.IsSaved: false })
        {
            if (hasPlace) return; // A load could not find an unsaved parent, so the last saved place is kept.
            parent = null;
        }

        SetParent(parent);
        (LocalPosition, ZRot) = Live.PlaceToSave ?? (node.LocalPosition.XY, node.LocalAngle);
        if (IsFree && node.Parent is { } plain) (LocalPosition, ZRot) = (plain.PointToWorld(LocalPosition), ZRot + plain.Angle);
        hasPlace = true;
    }

    void LoadPlace()
    {
        var node = Live.Node;
        if (Live.IsBaseObject) LoadParent(node);
        if (IsFree) (node.Position2D, node.Angle) = (LocalPosition, ZRot);
        else (node.LocalPosition, node.LocalAngle) = (new(LocalPosition, node.LocalPosition.Z), ZRot);

        if (mustFall) Live.LostItsHolder();
        mustFall = false;
    }

    void LoadParent(Node node)
    {
        if (OvraSerialization.Instance.FindInPlay(ParentID) is { } parent && !parent.Node.IsWithin(node))
        {
            node.SetParent(parent.Node);
            return;
        }

        if (node.Parent?.Get<ComponentContainer>() is { MySaveState.IsSaved: true }) node.SetParent(null);
        if (ParentID is null) return;

        Log.Warning($"Expected a parent for {node.Path} but was unable to find one with id {ParentID}. It is set free.");
        SetFree(GuessWorldPosition());
    }

    // Estimates the world position from the records of the thing's lost carriers; failing that, the middle of the view.
    Vector2 GuessWorldPosition()
    {
        const int mostCarriers = 50;
        var world = OvraSerialization.Instance;
        var position = LocalPosition;
        var carried = this;
        for (var i = 0; i < mostCarriers; i++)
        {
            if (carried.ParentID is null) return position;
            if (carried != this && world.FindInPlay(carried.ParentID) is { } holder) return holder.Node.PointToWorld(position);
            if (world.Records.FindSerializableInRelevantStateDicts(carried.ParentBaseID) is not SerializableBaseCC carrier) break;

            position += carrier.LocalPosition;
            carried = carrier;
        }
        return Game.MainCamera?.Node.Position2D ?? Vector2.Zero;
    }
}
