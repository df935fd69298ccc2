using static Quarn.Attachment.AttachableComponent;

namespace Quarn.Creator;

/// <summary>Puts the hat and the mask of a look on a mannequin, as they will sit in play.</summary>
public sealed class CharacterItemHelper : Component
{
    /// <summary>Each is a child of its spot. The spot itself would greet every item with a sound and a face.</summary>
    [Authored] public Node HatSpotObject = null!, MaskSpotObject = null!;

    public AvatarItem? Hat { get; private set; }

    public AvatarItem? Mask { get; private set; }

    static AvatarItemCache Cache => AvatarInterfaceManager.Instance.ItemCache;

    MaskSpot MaskSpot => MaskSpotObject.Parent!.Need<MaskSpot>();

    public void ApplyItemsFromFeatureSet(in CharacterFeatureSet look, bool showHat, bool showMask)
    {
        Hat = Cache.UpdatedAvatarItem(showHat ? AssetOf(look.HatID) : null, Hat, HatSpotObject);
        Mask = Cache.UpdatedAvatarItem(showMask ? AssetOf(look.MaskID) : null, Mask, MaskSpotObject);
        if (Hat is not null) HatSpot.SetHatPositionAndRotationImmediately(Hat.Item);
        if (Mask is not null) MaskSpot.SetMaskPositionAndRotationImmediate(Mask.Item);

        var hat = Hat?.Item.Attachable;
        var shown = Mask?.Item.Attachable.ShowWhenMaskIsOn ?? ThingsToShow.Both;
        MaskSpot.RaiseHatSpot(shown, hat);
        if (hat is { ShouldHatShowHairAndEars: false }) shown &= ~ThingsToShow.Hair;
        Node.Need<CharacterPartHelper>().CoverHead(shown, isUnderHat: hat is not null);
    }

    public void ReturnItems() => ApplyItemsFromFeatureSet(default, showHat: false, showMask: false);

    public void SetSVGTolerance(SVGToleranceLevel level)
    {
        Hat?.SetSVGTolerance(level);
        Mask?.SetSVGTolerance(level);
    }

    public void UpdateMasking(Stencil stencil, float? cutBelow)
    {
        Hat?.UpdateMasking(stencil, cutBelow);
        Mask?.UpdateMasking(stencil, cutBelow);
    }

    static CharacterFeatureItemAsset? AssetOf(FeatureId id) =>
        CharacterFeatureHub.GetSharedInstance().GetCharacterFeature(id) as CharacterFeatureItemAsset;
}
