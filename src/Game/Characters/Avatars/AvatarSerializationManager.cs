namespace Quarn.Characters;

/// <summary>Keeps the records of the characters that the child made, and their file, which is written with the world.</summary>
public sealed class AvatarSerializationManager : ISavedWithWorld
{
    // Changes to the saved world wait for the next save, so that the world and the file change together.
    readonly Dictionary<IDcomponent, HashSet<FeatureId>> takenOffByAvatarsToReset = [];
    readonly HashSet<IDcomponent> idsToDelete = [];

    OrderedDictionary<IDcomponent, AvatarFeatureSet>? avatars;
    bool isChanged;

    public event Action<IDcomponent>? OnAvatarSaved;

    public event Action<IDcomponent>? OnAvatarRemoved;

    public string FilePath => "avatars/avatar_save_data.dat";

    public IEnumerable<IDcomponent> InstantiatedIDs => Avatars.Values.SelectMany(avatar => avatar.InstantiatedIDs);

    // Read again while another program holds the file: otherwise new avatars would take the ids of those in it.
    OrderedDictionary<IDcomponent, AvatarFeatureSet> Avatars
    {
        get
        {
            if (avatars is null || (!isChanged && OvraSerialization.Instance.IsUnread(FilePath))) avatars = Load();
            return avatars;
        }
    }

    public static AvatarSerializationManager GetSharedInstance() => Game.State<AvatarSerializationManager>();

    public AvatarFeatureSet? GetSaveDataForCharacterID(IDcomponent id) => Avatars.TryGetValue(id, out var avatar) ? avatar : null;

    public bool HasSaveDataForCharacter(IDcomponent id) => Avatars.ContainsKey(id);

    /// <param name="resetInstantiatedAvatar">The character begins anew on the sidewalk. It keeps on what it still wears.</param>
    public void SaveAvatarData(AvatarFeatureSet avatar, bool resetInstantiatedAvatar)
    {
        if (resetInstantiatedAvatar)
        {
            if (!takenOffByAvatarsToReset.TryGetValue(avatar.CharacterID, out var takenOff))
                takenOffByAvatarsToReset[avatar.CharacterID] = takenOff = [];
            if (GetSaveDataForCharacterID(avatar.CharacterID) is { } inPlay)
            {
                takenOff.UnionWith(avatar.KeepWhatIsWorn(inPlay));
                idsToDelete.UnionWith(inPlay.InstantiatedIDs.Except(avatar.InstantiatedIDs));
            }
        }
        Avatars[avatar.CharacterID] = avatar;
        isChanged = true;
        OnAvatarSaved?.Invoke(avatar.CharacterID);
    }

    public void ClearAvatarData(IDcomponent id)
    {
        takenOffByAvatarsToReset.Remove(id);
        if (GetSaveDataForCharacterID(id) is { } avatar) idsToDelete.UnionWith(avatar.InstantiatedIDs);
        idsToDelete.Add(id);
        Avatars.Remove(id);
        isChanged = true;
        OnAvatarRemoved?.Invoke(id);
    }

    void ISavedWithWorld.PrepareSave() => FlushAvatarResets();

    byte[]? ISavedWithWorld.TakeChanges()
    {
        if (!isChanged) return null;

        var bytes = JoinedFile.Write(FilePath, Avatars.Values, (avatar, writer) => avatar.Save(writer));
        isChanged = false;
        return bytes;
    }

    void ISavedWithWorld.Forget()
    {
        avatars = [];
        isChanged = false;
    }

    void ISavedWithWorld.ReadAgain()
    {
        avatars = null;
        isChanged = false;
    }

    // Avatars outlast the world. They get their designed looks again, and new clothes.
    void IResetsWithWorld.ResetWithWorld()
    {
        takenOffByAvatarsToReset.Clear();
        idsToDelete.Clear();
        ResetAllCurrentOverrides();
    }

    void ResetAllCurrentOverrides()
    {
        foreach (var avatar in Avatars.Values.ToArray())
        {
            var asDesigned = avatar;
            asDesigned.ResetCurrentOverrides();
            asDesigned.ResetInstantiatedIDs();
            SaveAvatarData(asDesigned, resetInstantiatedAvatar: false);
        }
    }

    void FlushAvatarResets()
    {
        PlaysetSceneSaveUtils.TrashIDs(idsToDelete);
        idsToDelete.Clear();
        foreach (var id in takenOffByAvatarsToReset.Keys)
            Guarded.Raise(BeginAnew, id, $"putting the avatar {id} on the sidewalk");
        takenOffByAvatarsToReset.Clear();
    }

    void BeginAnew(IDcomponent id)
    {
        if (GetSaveDataForCharacterID(id) is not { } avatar) return;

        var takenOff = takenOffByAvatarsToReset[id];
        var figure = UserCreatedCharacterReferences.GetSharedInstance().TemplateFor(avatar.Age).Root.Need<Character>();
        var parts = ThingParts.Of(figure);
        PlaysetSceneSaveUtils.ReturnToSidewalk(id, KeepsOn).MarkAsJustMade(avatar.Age);

        bool KeepsOn(SerializableCharacter person, SerializableItem thing) =>
            (thing.IsWorn || parts.ElementAtOrDefault(person.Hierarchy.IndexOf(thing.ParentID!)) is WearSpot)
            && !takenOff.Contains(FeatureOf(thing));
    }

    static FeatureId FeatureOf(SerializableItem worn)
    {
        var template = worn.Header.Template;
        CharacterFeatureAsset? feature = worn.IsWorn
            ? template?.Root.Get<Item>()?.ClothingComponent.Outfit
            : CharacterFeatureHub.GetSharedInstance().GetCharacterFeatureItem(template);
        return feature?.FeatureId ?? FeatureId.None;
    }

    // What a damaged file still holds counts only for the characters that its last good copy lacks.
    OrderedDictionary<IDcomponent, AvatarFeatureSet> Load()
    {
        const string Failure = "Error while reading avatar data ";
        OrderedDictionary<IDcomponent, AvatarFeatureSet> found = [];
        List<AvatarFeatureSet> doubtful = [];
        OvraSerialization.Instance.ReadFile(FilePath, Parse, Failure);
        isChanged |= OvraSerialization.Instance.TakeBack(FilePath, Parse, Failure).Count > 0;
        foreach (var avatar in doubtful) found.TryAdd(avatar.CharacterID, avatar);

        // The next save writes them again: only the older copy may be left, and older games wrote no checksum.
        isChanged |= found.Count > 0 && !OvraSerialization.Instance.IsUnread(FilePath);
        return found;

        object Parse(byte[] bytes)
        {
            List<AvatarFeatureSet> read = [];
            try
            {
                foreach (var avatar in ReadRecords(bytes)) read.Add(avatar);
            }
            catch
            {
                doubtful.AddRange(read);
                isChanged = true; // The file is put aside, so what was rescued must be written again.
                throw;
            }
            foreach (var avatar in read) found.TryAdd(avatar.CharacterID, avatar);
            return found;
        }
    }

    IEnumerable<AvatarFeatureSet> ReadRecords(byte[] bytes)
    {
        HashSet<IDcomponent> seen = [];
        foreach (var avatar in JoinedFile.Read(bytes, FilePath, AvatarFeatureSet.Load))
        {
            if (avatar.Age is < AgeSetting.Baby or > AgeSetting.Old) throw new InvalidDataException("An avatar has no age.");
            if (!seen.Add(avatar.CharacterID)) throw new InvalidDataException($"Two avatars have the id {avatar.CharacterID}.");

            yield return avatar;
        }
    }
}
