namespace Quarn.Objects;

/// <summary>The record of a base object: where it stands, on what, and which records are those of its parts.</summary>
public class SerializableBaseCC : SerializableInternalCC
{
    const int FirstVersionWithOnePosition = 5;

    public bool IsActive { get; set; } = true;

    public SerializableDepthSort SerializableDepthSort { get; } = new();

    /// <summary>The ids of its parts, in the order of <see cref="ThingParts.Of"/>.</summary>
    public List<IDcomponent> Hierarchy { get; private set; } = [];

    public Vector2 LocalPosition { get; set; }

    /// <summary>The local angle.</summary>
    public float ZRot { get; set; }

    /// <summary>The container that it lies on or in.</summary>
    public IDcomponent? ParentID { get; set; }

    /// <summary>The base object that this container belongs to.</summary>
    public IDcomponent? ParentBaseID { get; set; }

    /// <summary>Set by a derived <see cref="Load"/> that has placed the thing itself.</summary>
    protected bool ParentSetByDerivedClass { get; set; }

    public override RecordType GetUniqueID() => RecordType.BaseCC;

    public void NullifyParentIDs() => (ParentID, ParentBaseID) = (null, null);

    public override void Write(SaveDataWriter writer)
    {
        writer.WriteBool(IsActive);
        SerializableDepthSort.Write(writer);
        writer.WriteFloat(ZRot);
        writer.WriteIds(Hierarchy);
        writer.WriteFloat(LocalPosition.X);
        writer.WriteFloat(LocalPosition.Y);
        writer.WriteId(ParentID);
        writer.WriteId(ParentBaseID);
        writer.WriteFloat(ZRot); // The format holds it twice.
        base.Write(writer);
    }

    public override void Read(SaveDataReader reader)
    {
        IsActive = reader.ReadBool();
        SerializableDepthSort.Read(reader);
        reader.ReadFloat();
        Hierarchy = reader.ReadIds();
        LocalPosition = new(reader.ReadFloat(), reader.ReadFloat());
        ParentID = reader.ReadID();
        ParentBaseID = reader.ReadID();
        ZRot = reader.ReadFloat();
        if (reader.Version < FirstVersionWithOnePosition) LocalPosition = new(reader.ReadFloat(), reader.ReadFloat());
        base.Read(reader);
    }

    public override void Save()
    {
        if (Live.IsBaseObject)
        {
            Hierarchy.Clear();
            foreach (var part in ThingParts.Of(Live)) Hierarchy.Add(part.MySaveState.MyID);
            IsActive = Live.Node.Active;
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

    /// <summary>Whether the load has to make the thing, because the built place has no node for it.</summary>
    public virtual bool ShouldSpawn() => false;

    /// <summary>A new thing from its template, with the name that its author gave it; none when content no longer has it.</summary>
    public virtual Node? SpawnInstance() =>
        Header.Template?.Instantiate(prepare: node => node.Name = Id.FindPlaced()?.Name ?? node.Name);

    public override bool TrySpawn()
    {
        if (MyCC is not null || !ShouldSpawn() || SpawnInstance()?.Get<ComponentContainer>() is not { } thing) return false;

        OvraSerialization.Instance.InitLoading(thing, this);
        return true;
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
            (part.MySICC ?? part.BindNewRecord()).ForceUpdateSceneAndSideWalkCategoryOnSICC(scene, category);
    }

    /// <summary>Where the live thing and its parts are to be filed. What a character carries is where the character is.</summary>
    protected virtual (string? Scene, CategoryID Category) FindWhereabouts() => (Game.Scenes.Active.Title, Live.MySaveState.SideWalkCategory);

    void SavePlace()
    {
        var parent = Live.IsBaseObject ? Live.Node.Parent?.Get<ComponentContainer>() : null;
        if (parent is { MySaveState.IgnoreSerialize: true }) return; // It could not be found again, so the last place holds.

        (ParentID, ParentBaseID) = (parent?.MySaveState.MyID, parent?.GetBaseObject()?.MySaveState.MyID);
        (LocalPosition, ZRot) = (Live.Node.LocalPosition.XY, Live.Node.LocalAngle);
    }

    void LoadPlace()
    {
        var node = Live.Node;
        if (Live.IsBaseObject && ParentID is not null && OvraSerialization.Instance.FindInPlay(ParentID) is { } parent) node.SetParent(parent.Node);
        node.LocalPosition = new(LocalPosition, node.LocalPosition.Z);
        node.LocalAngle = ZRot;
    }
}
