using static Quarn.Attachment.AttachableComponent;

namespace Quarn.Creator;

/// <summary>Draws the hat and the mask of a look on a mannequin, as they will sit in play.</summary>
public sealed class CharacterItemHelper : Component
{
    /// <summary>Each on a child of its spot.</summary>
    [Authored] public SvgMeshInterface Hat = null!, Mask = null!;

    MaskSpot MaskSpot => Mask.Node.Parent!.Need<MaskSpot>();

    public void ApplyItemsFromFeatureSet(in CharacterFeatureSet look, bool showsHeadwear)
    {
        var hat = showsHeadwear ? AvatarItem.Of(look.HatID) : null;
        var mask = showsHeadwear ? AvatarItem.Of(look.MaskID) : null;
        Hat.SetMesh(hat?.Drawing);
        Mask.SetMesh(mask?.Drawing);
        Hat.Node.LocalXY = -hat?.Attachable.HatPivot ?? Vector2.Zero;
        if (mask?.Attachable is { } worn)
        {
            Mask.Node.LocalAngle = worn.MaskRotation;
            Mask.Node.LocalXY = -MaskSpot.PivotOf(worn).Turned(worn.MaskRotation);
        }

        var shown = mask?.Attachable.ShowWhenMaskIsOn ?? ThingsToShow.Both;
        MaskSpot.RaiseHatSpot(shown, hat?.Attachable);
        if (hat is { Attachable.ShouldHatShowHairAndEars: false }) shown &= ~ThingsToShow.Hair;
        Node.Need<CharacterPartHelper>().CoverHead(shown, isUnderHat: hat is not null);
    }
}
