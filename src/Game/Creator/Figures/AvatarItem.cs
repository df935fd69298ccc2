namespace Quarn.Creator;

/// <summary>How a hat or mask looks and sits when it is worn, as the template of the real thing says.</summary>
public readonly record struct AvatarItem(Drawing Drawing, AttachableComponent Attachable)
{
    /// <summary>Null for a feature that is no hat or mask.</summary>
    public static AvatarItem? Of(FeatureId id)
    {
        if (CharacterFeatureHub.GetSharedInstance().GetCharacterFeature(id) is not CharacterFeatureItemAsset asset) return null;

        var thing = asset.TemplateReference.Root.Need<Item>();
        var frames = thing.ScaleComponent.ScaleTransform!.Need<MeshAnimator>().Animation!.Frames;
        return new(frames[(int)ItemAnimator.StateEnum.Held]!, thing.Attachable);
    }
}
