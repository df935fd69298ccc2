namespace Quarn.Characters;

/// <summary>The record of a character. The pose is not saved: it follows from the seat or bed that it is loaded onto.</summary>
public sealed class SerializableCharacter : SerializablePlaysetObject
{
    const int FirstVersionWithAge = 13;

    public SerializableHealthComponent Health { get; } = new();

    public double InteractedWithTimeStamp { get; private set; }

    public bool ShouldSpawnDefaultClothes { get; set; }

    public AgeSetting Age { get; private set; }

    /// <summary>Its category on the shelf. An extra has none of its own, and goes by its age.</summary>
    public CategoryID Category => (Header.SideWalkCategory, Age) switch
    {
        (not CategoryID.None and var own, _) => own,
        (_, AgeSetting.Baby) => CategoryID.Babies,
        (_, AgeSetting.Kid) => CategoryID.Kids,
        (_, AgeSetting.Old) => CategoryID.OldPeople,
        _ => CategoryID.Adults,
    };

    /// <summary>There is something to make it from. The shelf leaves out a record without.</summary>
    public bool CanAppear => !IsUserCreatedWithoutSaveData
        && (Header.Instantiated ? Header.Template is not null : Id.FindTraveller() is not null);

    public bool IsUserCreated => Header.SideWalkCategory == CategoryID.UserCreated;

    /// <summary>A slot of the creator of which the child has made nobody.</summary>
    public bool IsUserCreatedWithoutSaveData => IsUserCreated && Avatar is null;

    AvatarFeatureSet? Avatar =>
        IsUserCreated ? AvatarSerializationManager.GetSharedInstance().GetSaveDataForCharacterID(Id) : null;

    Character Character => (Character)Live;

    public override int GetUniqueID() => 11;

    /// <summary>A random time stamp, older than any real one, so that each new world has its cast in another order.</summary>
    public void DrawFirstTimeStamp() => InteractedWithTimeStamp = Game.Random.Range(1f, 100f);

    /// <summary>An avatar that has just left the creator is the first that the shelf shows.</summary>
    public void MarkAsJustMade(AgeSetting age)
    {
        Age = age;
        InteractedWithTimeStamp = Character.TimeStampOfNow;
    }

    public override void Save()
    {
        Health.Save(Character.Health);
        if (!Game.World.IsPlaying) Health.CurrentDiseaseTags.AddRange(Character.FirstDiseases);
        InteractedWithTimeStamp = Character.InteractedWithTimeStamp;
        Age = Character.Age;

        // Being seen on the shelf changes nothing of where somebody lives. The row is not saved, so the place is kept anyway.
        var atHome = (Touched, HoldingCharacter, SerializableDepthSort.SiblingIndex);
        base.Save();
        if (Character.IsOnSideWalk) (Touched, HoldingCharacter, SerializableDepthSort.SiblingIndex) = atHome;
    }

    public override void Load()
    {
        Health.Load(Character.Health);
        Character.InteractedWithTimeStamp = InteractedWithTimeStamp;
        Age = Character.Age;
        ParentSetByDerivedClass = Character.IsOnSideWalk;
        base.Load();
        Character.FinishDressingAvatar(ShouldSpawnDefaultClothes ? Character.MyClothingSpot.SpawnDefaultClothes() : null);
        ShouldSpawnDefaultClothes = false;
    }

    /// <summary>A carried baby spawns once the character that carries it is in play.</summary>
    public override bool ShouldSpawn() => HoldingCharacter is null
        ? OvraSerialization.IsInOpenScene(Header.CurrentScene)
        : OvraSerialization.Instance.FindInPlay(HoldingCharacter) is not null;

    public override Node? SpawnInstance() =>
        !OvraSerialization.IsInOpenScene(Header.CurrentScene) || CharacterPool.Instance.MakeRoom() ? base.SpawnInstance() : null;

    protected override void Exchange(SaveData file)
    {
        Health.Exchange(file);
        InteractedWithTimeStamp = file.Double(InteractedWithTimeStamp);
        ShouldSpawnDefaultClothes = file.Bool(ShouldSpawnDefaultClothes);
        if (!file.IsOlderThan(FirstVersionWithAge)) Age = file.Enum(Age);
        base.Exchange(file);
    }

    // An avatar has the voice and the measures of its age.
    protected override Node? FindOriginal() => Avatar is { } avatar
        ? UserCreatedCharacterReferences.GetSharedInstance().TemplateFor(avatar.Age).Root
        : base.FindOriginal();

    /// <summary>
    /// An extra (a character authored in a location, not in the cast) has no category, and is filed in its scene like a thing.
    /// In the arms of a cast member it is filed with them, so that it comes along wherever they are taken.
    /// </summary>
    protected override (string? Scene, CategoryID Category) FindWhereabouts()
    {
        var (scene, category) = Character.IsOnSideWalk ? (Header.CurrentScene, Header.SideWalkCategory) : base.FindWhereabouts();
        if (!Game.World.IsPlaying && Character.Place is { } place) scene = place;
        var isExtra = !Character.IsUserCreated
            && Character.MySaveState.OriginalScene is not (PlaysetPlugin.SideWalkTitle or IDcomponent.Instantiated);
        return (scene, isExtra && category == CategoryID.None ? CategoryID.None : Character.Category);
    }
}
