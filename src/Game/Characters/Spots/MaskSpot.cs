using static Quarn.Attachment.AttachableComponent;

namespace Quarn.Characters;

/// <summary>A face. It takes any number of masks and glasses, or else, if it accepts the tag Bridle, one bridle.</summary>
public sealed class MaskSpot : WearSpot
{
    const float HatSpotRaise = 1.2f;

    static readonly Vector2 GlintOnGlasses = new(0.75f, 0.2f);

    /// <summary>A sibling of this spot. It is lifted onto the top of a mask that hides the hair.</summary>
    [Authored] public Node? HatSpotToRaise;

    /// <summary>Where a mask goes that belongs in the mouth.</summary>
    [Authored] public Node? Mouth;

    /// <summary>Things tagged Glasses glint on this face, which does not smile at them.</summary>
    [Authored] public bool GlassesGlint;

    float hatSpotOriginalY;

    public override TargetKind Kind => TargetKind.Mask;

    /// <summary>The mask that was put on first. Null once it is taken off, until another is put on.</summary>
    [Reported] public Item? CurrentMask { get; private set; }

    /// <summary>What none of the masks hides.</summary>
    [Reported]
    public ThingsToShow ThingsToShow
    {
        get
        {
            var shown = ThingsToShow.Both;
            foreach (var mask in Worn) shown &= mask.Attachable.ShowWhenMaskIsOn;
            return shown;
        }
    }

    bool OnlyAcceptsBridles => AcceptableTagsBehaviour?.AcceptableTags.Contains(Tag.Bridle) == true;

    public void SetMaskPositionAndRotationImmediate(Item mask) =>
        PlaceImmediately(mask, PivotOf(mask.Attachable), mask.Attachable.MaskRotation);

    public override bool Wants(AttachableComponent thing) =>
        thing.AttachToFace && !IsOwnerHeldBySleeper && base.Wants(thing) && thing.HasAllowingTagSet(this);

    /// <summary>The point of the mask that comes to lie on this spot.</summary>
    internal Vector2 PivotOf(AttachableComponent mask) =>
        mask.MaskPivot - (mask.ShouldCenterOnMouth && Mouth is not null ? Node.PointToLocal(Mouth.Position2D) : Vector2.Zero);

    internal void RaiseHatSpot() => RaiseHatSpot(ThingsToShow, Character?.HatSpot.CurrentHat?.Attachable);

    /// <summary>A hat sits on a mask that hides the hair. A hood stays down, for its opening lies around the face.</summary>
    internal void RaiseHatSpot(ThingsToShow shownByMasks, AttachableComponent? hat)
    {
        var isRaised = hat is not { ShouldHatShowHairAndEars: false } && !shownByMasks.HasFlag(ThingsToShow.Hair);
        HatSpotToRaise?.LocalY = isRaised ? Node.LocalY + HatSpotRaise : hatSpotOriginalY;
    }

    protected override void PutOn(Item mask)
    {
        if (OnlyAcceptsBridles)
        {
            DropAllBut(mask);
            Celebrate(mask);
        }
        if (OnlyAcceptsBridles || CurrentMask is null) SetCurrentMask(mask);

        mask.Attachable.SafeAnimate(ItemAnimator.StateEnum.Held);
        mask.Attachable.ShowAsMask(isWorn: true);
        mask.TouchParser?.ActivateAlternativeArea();
        Place(mask, PivotOf(mask.Attachable), mask.Attachable.MaskRotation, () => OnArrived(mask));
        RaiseHatSpot();
    }

    protected override void TakeOff(Item mask)
    {
        if (mask == CurrentMask) SetCurrentMask(null);
        if (mask.Holder is not MaskSpot) mask.Attachable.ShowAsMask(isWorn: false);
        Character?.FrontHairSpot.SetHairAndEarsVisibleByMask(ThingsToShow);
        RaiseHatSpot();
    }

    protected override void Created()
    {
        base.Created();
        hatSpotOriginalY = HatSpotToRaise?.LocalY ?? 0f;
    }

    void OnArrived(Item mask)
    {
        Character?.FrontHairSpot.SetHairAndEarsVisibleByMask(ThingsToShow);
        if (GlassesGlint && mask.HasTag(Tag.Glasses) && MayCelebrate(mask))
            Makeover.Show(ResourcePackageGeneral.Instance?.Pfx_OneSparkleOnce, Node, offset: GlintOnGlasses);
        else React(mask, FaceExpressionEnum.Happy);
    }

    void SetCurrentMask(Item? mask)
    {
        CurrentMask = mask;
        Character?.NoteRestyled(new() { MaskID = FeatureOf(mask ?? (Worn.Count > 0 ? Worn[0] : null)) });
    }
}
