namespace Quarn.Objects;

/// <summary>What the world remembers of one container. The README beside this tells how to write a record.</summary>
public class SerializableInternalCC
{
    public SerializableSaveState Header { get; } = new();

    public IDcomponent Id => Header.IDComponent;

    /// <summary>The live thing; null while it does not exist.</summary>
    public ComponentContainer? MyCC
    {
        get => field.OrNull();
        set;
    }

    /// <summary>The record's scene and category are settled for the running save, and are not worked out again.</summary>
    public bool HasUpdatedSceneAndSidewalkCategory { get; set; }

    /// <summary>The live thing, for <see cref="Save"/> and <see cref="Load"/>, which are never called without one.</summary>
    protected ComponentContainer Live => MyCC ?? throw new InvalidOperationException($"The record {Header} has no live thing.");

    /// <summary>Another number under which older files have this record.</summary>
    public virtual int? FormerID => null;

    /// <summary>The class's own number in files. It never changes, and no other class ever takes it.</summary>
    public virtual int GetUniqueID() => 0;

    public void Write(SaveDataWriter writer) => Exchange(writer);

    public void Read(SaveDataReader reader)
    {
        reader.RequireKnownVersion();
        Exchange(reader);
    }

    /// <summary>
    /// Copies the live thing's state into the record, without changing the thing. For default states the thing has never woken.
    /// </summary>
    public virtual void Save()
    {
        UpdateSceneAndSideWalkCategory();
        Header.Save(Live.MySaveState);
    }

    /// <summary>Gives the live thing its state. All things exist by now, and those that carry it have loaded.</summary>
    public virtual void Load() => HasUpdatedSceneAndSidewalkCategory = false;

    /// <summary>Called after every thing of the place has loaded.</summary>
    public virtual void PostLoadAll() { }

    /// <summary>Called on a record from an older file, to take what that version did not hold from the default record.</summary>
    public virtual void Migrate(int fromVersion, SerializableInternalCC originalSICC) { }

    /// <summary>Called when the thing is thrown away, to forget what it should not come back with.</summary>
    public virtual void Reset() { }

    /// <summary>Works out where the live thing is. A part is where its base object is.</summary>
    public virtual void UpdateSceneAndSideWalkCategory()
    {
        if (HasUpdatedSceneAndSidewalkCategory) return;

        if (Live.GetBaseObject() is { } whole && whole != Live) whole.GetRecord().UpdateSceneAndSideWalkCategory();
        else Live.MySaveState.CurrentScene = Game.Scenes.Active.Title;
    }

    public void ForceUpdateSceneAndSideWalkCategoryOnSICC(string? scene, CategoryID category)
    {
        HasUpdatedSceneAndSidewalkCategory = true;
        (Header.CurrentScene, Header.SideWalkCategory) = (scene, category);
        if (MyCC?.MySaveState is { } state) (state.CurrentScene, state.SideWalkCategory) = (scene, category);
    }

    /// <summary>An unbound copy of all that is saved. It goes through the file form, so no record needs code for it.</summary>
    public SerializableInternalCC Clone()
    {
        var clone = (SerializableInternalCC)Activator.CreateInstance(GetType())!;
        clone.Read(new(SaveDataWriter.ToBytes(Write), $"the copy of {Id}"));
        return clone;
    }

    public override string ToString() => Header.ToString();

    /// <summary>
    /// Writes or reads all fields: those of the class first, then its base's. No order may change, for it is the file's.
    /// </summary>
    protected virtual void Exchange(SaveData file) => Header.Exchange(file);
}
