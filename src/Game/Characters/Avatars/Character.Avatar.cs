namespace Quarn.Characters;

// What a character that the child made takes from its avatar record, and notes there.
public sealed partial class Character
{
    static AvatarSerializationManager Avatars => AvatarSerializationManager.GetSharedInstance();

    /// <summary>Null for anybody whom the child did not make.</summary>
    public AvatarFeatureSet? GetAvatarSaveData() => IsUserCreated ? Avatars.GetSaveDataForCharacterID(Id) : null;

    public override void PostLoad()
    {
        base.PostLoad();
        if (GetAvatarSaveData() is not { } avatar) return;

        PartHelper.ApplyFeatureSet(avatar.CharacterFeatureSet);
        OnRestyled += NoteInAvatarRecord;

        // A record without a haircut is as it was shipped. Any other knows best whether the beard was shaved.
        if (FrontHairSpot.MySICC is not SerializableHairSpot hair) return;

        if (hair.HairAssetID == FeatureId.None) hair.BeardAssetID = avatar.CurrentFacialHairID;
        hair.HairAssetID = avatar.CurrentHairID;
    }

    /// <summary>At an avatar's first load: makes its hat and mask, and notes them with its new clothes.</summary>
    internal void FinishDressingAvatar(Item? newClothes)
    {
        if (GetAvatarSaveData() is not { } stored) return;

        var avatar = stored;
        avatar.InstantiatedClothesID ??= newClothes?.Id;
        avatar.InstantiatedHatID ??= SpawnWorn(avatar.CharacterFeatureSet.HatID, HatSpot);
        avatar.InstantiatedMaskID ??= SpawnWorn(avatar.CharacterFeatureSet.MaskID, MaskSpot);
        if (avatar != stored) Avatars.SaveAvatarData(avatar, resetInstantiatedAvatar: false);
    }

    static IDcomponent? SpawnWorn(FeatureId feature, WearSpot spot)
    {
        var look = CharacterFeatureHub.GetSharedInstance().GetCharacterFeature(feature);
        if (look is not CharacterFeatureItemAsset worn) return null;

        var item = worn.TemplateReference.SpawnUnique(spot.Node.Position2D).Need<Item>();
        item.StartWrappedTemplateReference = null;
        item.AttachTo(spot.Node);
        return item.Id;
    }

    void NoteInAvatarRecord(CharacterFeatureSet change)
    {
        if (GetAvatarSaveData() is not { } avatar) return;

        avatar.SetCurrentOverrides(change);
        Avatars.SaveAvatarData(avatar, resetInstantiatedAvatar: false);
    }
}
