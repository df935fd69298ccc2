namespace Quarn.SaveTrials;

/// <summary>What the child keeps whatever becomes of the places: a character in each creator slot, and every gift.</summary>
static class Keepsakes
{
    const int Saves = 2;

    static readonly AgeSetting[] Ages = [AgeSetting.Kid, AgeSetting.Old];
    static readonly GiftSaveState.GiftState[] GiftStates = [GiftSaveState.GiftState.Unopened, GiftSaveState.GiftState.Opened];

    static List<ThingReference> Slots => UserCreatedCharacterReferences.GetSharedInstance().References;

    /// <summary>Saves them first as kids and wrapped gifts, for the older copies, then as old people and opened ones.</summary>
    public static void Put(Folder data)
    {
        for (var save = 0; save < Saves; save++)
        {
            using var game = new Game(new(Trials.Content, data));
            GameManager.Instance.StartUp();
            foreach (var slot in Slots) AvatarSerializationManager.GetSharedInstance().SaveAvatarData(Look(slot.Id, save), false);
            foreach (var gift in GiftLibrary.Instance.Gifts)
                GiftSerializationManager.Instance.SaveGift(gift.Name, GiftStates[save], DateTime.UnixEpoch, isReset: false);
            OvraSerialization.Instance.SaveOutsidePlaces();
        }
    }

    /// <summary>Those that the running game lacks, or has in a state in which they never were.</summary>
    public static IEnumerable<string> Missing()
    {
        var (avatars, gifts) = (AvatarSerializationManager.GetSharedInstance(), GiftSerializationManager.Instance.SaveData.Gifts);
        return Slots.Select(slot => slot.Id)
            .Where(id => avatars.GetSaveDataForCharacterID(id) is not { } look || !WasSaved(save => Look(id, save) == look))
            .Select(id => $"character {id}")
            .Concat(GiftLibrary.Instance.Gifts.Select(gift => gift.Name)
                .Where(id => !gifts.TryGetValue(id, out var gift)
                    || !WasSaved(save => GiftStates[save] == gift.State && !gift.IsReset
                        && gift.Date == GiftDate.FromDateTime(DateTime.UnixEpoch))));
    }

    static bool WasSaved(Func<int, bool> isState) => Enumerable.Range(0, Saves).Any(isState);

    static AvatarFeatureSet Look(IDcomponent slot, int save) =>
        new(AvatarDefaults.GetSharedInstance().For(Ages[save])) { CharacterID = slot };
}
