/*
 * Carries a SaveState's facts between the live component and a save file. For writing, Save copies
 * them from the component and Exchange hands them to the writer; for reading, Exchange fills this
 * object and Load copies them back. One field order serves both directions, and it is the file's
 * layout.
 */
namespace Quarn.Core;

/// <summary>The save header: the last thing in every record.</summary>
public sealed class SerializableSaveState
{
    const int FirstVersionWithAllCategories = 13;

    /// <summary>
    /// The index is the number in old files, so the order must stay: a stored 1 means Adults, which
    /// is now 3.
    /// </summary>
    static readonly CategoryID[] OldCategories =
    [
        CategoryID.None, CategoryID.Adults, CategoryID.OldPeople, CategoryID.Kids, CategoryID.Babies, CategoryID.FantasyCharacters
    ];

    public IDcomponent IDComponent { get; set; } = IDcomponent.Empty;

    public string? CurrentScene { get; set; }

    public CategoryID SideWalkCategory { get; set; }

    public bool OwnedByCharacter { get; set; }

    public bool Instantiated { get; set; }

    public string? TemplateGUID { get; set; }

    /// <summary>What the thing is made from again; null when content no longer has it.</summary>
    public Template? Template => Instantiated ? Game.Content.TemplateByGuid(TemplateGUID) : IDComponent.PlacedTemplate();

    public void Save(SaveState state)
    {
        IDComponent = state.MyID;
        CurrentScene = state.CurrentScene;
        SideWalkCategory = state.SideWalkCategory;
        OwnedByCharacter = state.OwnedByCharacter;
        Instantiated = state.Instantiated;
        TemplateGUID = state.TemplateGUID;
    }

    public void Load(SaveState state)
    {
        // Setting MyID also sets OriginalScene, which IsSaved depends on.
        state.MyID = IDComponent;
        state.CurrentScene = CurrentScene;
        state.SideWalkCategory = SideWalkCategory;
        state.OwnedByCharacter = OwnedByCharacter;
        state.Instantiated = Instantiated;
        state.TemplateGUID = TemplateGUID;
    }

    public void Exchange(SaveData file)
    {
        // Comes first because FromOld names this id in its error.
        IDComponent = file.Id(IDComponent) ?? throw new InvalidDataException("A record has no id.");
        CurrentScene = file.Text(CurrentScene);
        SideWalkCategory = file.IsOlderThan(FirstVersionWithAllCategories)
            ? FromOld(file.Int(default))
            : file.Enum(SideWalkCategory);
        OwnedByCharacter = file.Bool(OwnedByCharacter);
        Instantiated = file.Bool(Instantiated);
        // The flag just exchanged decides whether a text follows, so a placed thing takes no space
        // for one.
        if (Instantiated) TemplateGUID = file.Text(TemplateGUID);
    }

    public override string ToString() => $"{IDComponent}:{Template}";

    CategoryID FromOld(int stored)
    {
        // An unknown number is logged and kept as it is, so the rest of the record can still be
        // read.
        if (stored >= 0 && stored < OldCategories.Length) return OldCategories[stored];

        Log.Error($"{IDComponent.SceneID} from {IDComponent.OriginalScene} had an unknown sidewalk category!");
        return (CategoryID)stored;
    }
}
