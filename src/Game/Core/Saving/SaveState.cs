namespace Quarn.Core;

/// <summary>A thing's identity, and the facts that every record holds about it.</summary>
public sealed class SaveState : VornComponent
{
    /// <summary>The thing is not saved: effects, ghosts, buttons.</summary>
    [Authored] public bool IgnoreSerialize;

    [Authored] public CategoryID SideWalkCategory;

    // Set while the scene is read, never by hand. [Authored] only so that they are copied from the authored node to the built
    // one.
    [Authored] public string? OriginalScene;
    [Authored] public uint SceneID;

    IDcomponent? id;

    public IDcomponent MyID
    {
        get => id ??= new(OriginalScene, SceneID);
        set
        {
            id = value;
            OriginalScene = value.OriginalScene;
            SceneID = value.SceneID;
        }
    }

    /// <summary>Whether the thing is saved. One that was made without being given an id is not.</summary>
    public bool IsSaved => !IgnoreSerialize && OriginalScene is not null;

    /// <summary>The scene that the thing is in now, which may not be its original one.</summary>
    public string? CurrentScene
    {
        get => field ?? OriginalScene;
        set;
    }

    /// <summary>The thing came into the world with a character, and has no place of its own to go back to.</summary>
    public bool OwnedByCharacter { get; set; }

    /// <summary>Made in play, from the template with <see cref="TemplateGUID"/>.</summary>
    public bool Instantiated { get; set; }

    public string? TemplateGUID { get; set; }

    public IDcomponent? SpawnedFrom { get; set; }

    public int SavedRandomFrame { get; set; }
}
