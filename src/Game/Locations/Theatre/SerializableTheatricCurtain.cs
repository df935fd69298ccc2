namespace Quarn.Locations;

/// <summary>Remembers the set that is up, and whether the curtain is raised.</summary>
public sealed class SerializableTheatricCurtain : SerializableSceneObject
{
    int currentStageSetIndex = TheatricCurtain.EmptyIndex;
    bool snapToOriginalHeight = true; // The curtain is raised.

    // Part of the file format. A load does not need them, because the sets name their props by id themselves.
    List<IDcomponent> stageSetObjectIdComponents = [];

    TheatricCurtain Curtain => (TheatricCurtain)Live;

    public override int? FormerID => 8;

    public override int GetUniqueID() => 20;

    public override void Save()
    {
        currentStageSetIndex = Curtain.CurStageSet;
        snapToOriginalHeight = Curtain.IsRaised;
        stageSetObjectIdComponents = [.. Curtain.AllSets.SelectMany(set => set.SetObjects).Select(prop => prop.Object.Id)];
        base.Save();
    }

    public override void Load()
    {
        var isKnownSet = currentStageSetIndex >= 0 && currentStageSetIndex < Curtain.AllSets.Length;
        Curtain.CurStageSet = isKnownSet ? currentStageSetIndex : TheatricCurtain.EmptyIndex;
        Curtain.IsRaised = snapToOriginalHeight;
        base.Load();
    }

    protected override void Exchange(SaveData file)
    {
        currentStageSetIndex = file.Int(currentStageSetIndex);
        snapToOriginalHeight = file.Bool(snapToOriginalHeight);
        stageSetObjectIdComponents = file.Ids(stageSetObjectIdComponents);
        base.Exchange(file);
    }
}
