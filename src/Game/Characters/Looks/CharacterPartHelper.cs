using static Quarn.Attachment.AttachableComponent;
using static Quarn.Characters.BodyPart;
using Category = Quarn.Characters.CharacterFeatureCategoryEnum;

namespace Quarn.Characters;

public enum LegHidePurpose { ParentSurfaceHidesLegs = 0, ClothingHidesLegs = 1 }

/// <summary>Turns a look into a figure: gives each part of the rig below it its drawings and its colours.</summary>
public sealed class CharacterPartHelper : Component, IChecksContent
{
    /// <summary>
    /// The categories drawn on the body itself. Clothes are laid over the body; hats and masks are separate things.
    /// </summary>
    static readonly Category[] BodyCategories =
        [.. Enum.GetValues<Category>().Except([Category.Clothes, Category.Hat, Category.Mask])];

    /// <summary>The authored look, and later the one applied last.</summary>
    [Authored] public CharacterFeatureSet FeatureSet;

    readonly HashSet<LegHidePurpose> leftLegHiddenFor = [];
    readonly HashSet<LegHidePurpose> rightLegHiddenFor = [];
    readonly Dictionary<Category, CharacterFeatureAsset?> shownFeatures = new(BodyCategories.Length);
    ThingsToShow uncovered = ThingsToShow.Both;

    /// <summary>The figure has the measures of its new age, and is about to get the new look.</summary>
    public event Action? OnAgeChanged;

    /// <summary>A look was applied. Whoever shows something else over it, dye or a worn outfit, does so again.</summary>
    public event Action? OnApplied;

    public Rig Rig => field ??= new(Node);

    public SkinHelper Skin => field ??= new(Node);

    /// <summary>The clothes that the look names; the usual ones of its age when those do not fit.</summary>
    public CharacterFeatureClothesAsset? ClothesOfTheLook => FeatureSet.ClothingID == FeatureId.None
        ? null
        : ChosenFor(Category.Clothes) is CharacterFeatureClothesAsset chosen && chosen.Fits(FeatureSet.Age)
            ? chosen
            : Hub.Usual.ClothesFor(FeatureSet.Age);

    CharacterFeatureHub Hub => CharacterFeatureHub.Of(World.Content);

    /// <summary>A look of another age brings that age's measures. Colours that the look does not set stay as they are.</summary>
    public void ApplyFeatureSet(CharacterFeatureSet featureSet, bool shouldOnlySetColors = false)
    {
        if (shouldOnlySetColors) featureSet.Age = FeatureSet.Age;
        var hasGrown = featureSet.Age != FeatureSet.Age;
        FeatureSet = featureSet;
        if (hasGrown)
        {
            Measures.Copy(from: Hub.Usual.TemplateFor(featureSet.Age).Root, to: Node);
            OnAgeChanged?.Invoke();
        }
        if (!shouldOnlySetColors)
        {
            foreach (var category in BodyCategories) SetFeature(category, ChosenFor(category));
            SetClothes(ClothesOfTheLook);
        }
        Rig.SetColors(featureSet);
        OnApplied?.Invoke();
    }

    /// <summary>Shows a feature of the body. None clears the part, and so does a feature that is not for this age.</summary>
    public void SetFeature(Category category, CharacterFeatureAsset? feature)
    {
        if (feature is not null && !Suits(feature, category))
        {
            Log.Warning($"Trying to set a {feature.Name} as {category} on {Node.Name}");
            return;
        }
        if (PartsOf(category) is not var (front, back)) return;

        if (feature?.Fits(FeatureSet.Age) == false) feature = null;
        shownFeatures[category] = feature;
        Rig.Show(front, feature?.FrontFor(FeatureSet.Age, category.Side()));
        if (back is not null) Rig.Show(back.Value, feature?.BackAnimation);
        if (category.IsLimb()) TrySetAnimatorMirrorState(category, shouldMirror: false);
        if (category == Category.Hair) ShowHairAndEars();
        if (category == Category.Ears) Rig.HangEarrings(feature?.EarringFrame ?? 0);
    }

    /// <summary>Shows what hats and masks leave of the hair and the ears.</summary>
    public void CoverHead(ThingsToShow shown, bool isUnderHat)
    {
        uncovered = shown;
        Rig.PressHairFlat(isUnderHat);
        ShowHairAndEars();
    }

    /// <returns>False when they do not fit this age; the figure then keeps what it has on.</returns>
    public bool SetClothes(CharacterFeatureClothesAsset? outfit, bool hasArms = true)
    {
        var cut = outfit is null ? new() : ClothesPool.Of(World.Content).GetClothingAnimations(outfit, FeatureSet.Age);
        if (cut is null) return false;

        SetClothingAnimations(cut.Value, hasArms);
        var glows = outfit?.ClothesTag == Clothing.ClothesTagEnum.GlowInTheDark;
        Rig.SetGlow(glows, ShirtFront, ShirtBack, LeftSleeve, RightSleeve, LeftPant, RightPant);
        return true;
    }

    public void SetClothingAnimations(ClothingAnimations clothes, bool hasArms = true)
    {
        if (hasArms)
        {
            Rig.Show(LeftSleeve, clothes.LeftSleeveAnimation.Over(Shown(Category.ArmLeft)));
            Rig.Show(RightSleeve, clothes.RightSleeveAnimation.Over(Shown(Category.ArmRight)));
        }
        Rig.Show(LeftPant, clothes.LeftPantAnimation.Over(Shown(Category.LegLeft)));
        Rig.Show(RightPant, clothes.RightPantAnimation.Over(Shown(Category.LegRight)));
        Rig.Show(ShirtFront, clothes.ShirtFrontAnimation);
        Rig.Show(ShirtBack, clothes.ShirtBackAnimation);
        TrySetLegRenderersEnabled(DirectionX.Both, !clothes.HidesLegs, LegHidePurpose.ClothingHidesLegs);
    }

    /// <summary>A leg is drawn only while no purpose hides it. A surface hides the trouser leg too; clothes do not.</summary>
    public void TrySetLegRenderersEnabled(DirectionX side, bool enabled, LegHidePurpose purpose)
    {
        if (side is DirectionX.Left or DirectionX.Both) Request(leftLegHiddenFor, LegLeftMesh, LegLeftAccessory, LeftPant);
        if (side is DirectionX.Right or DirectionX.Both) Request(rightLegHiddenFor, LegRightMesh, LegRightAccessory, RightPant);

        void Request(HashSet<LegHidePurpose> hiddenFor, BodyPart leg, BodyPart accessory, BodyPart pant)
        {
            if (enabled) hiddenFor.Remove(purpose);
            else hiddenFor.Add(purpose);
            Rig.SetVisible(hiddenFor.Count == 0, leg, accessory);
            Rig.SetVisible(!hiddenFor.Contains(LegHidePurpose.ParentSurfaceHidesLegs), pant);
        }
    }

    /// <summary>
    /// Flips a limb or its accessory about its length, for a raised hand has its thumb on the other side.
    /// One that was drawn only for the other side is flipped to begin with.
    /// </summary>
    public void TrySetAnimatorMirrorState(Category category, bool shouldMirror)
    {
        if (Shown(category) is not { } feature) return;

        var isOfOtherSide = feature.DrawnByAge is null && feature.Category != category;
        GetPartAnimator(category)?.Node.LocalScaleX = isOfOtherSide != shouldMirror ? -1f : 1f;
    }

    public MeshAnimator? GetPartAnimator(Category category) => PartsOf(category) is var (front, _) ? Rig[front] : null;

    public void CheckContent(Action<string> complain)
    {
        foreach (var category in Enum.GetValues<Category>())
        {
            if (ChosenFor(category) is not { } feature) continue;

            if (!Suits(feature, category))
                complain($"\"{feature.Name}\" is of the category {feature.Category}, but was chosen as {category}.");
            if (!feature.Fits(FeatureSet.Age)) complain($"\"{feature.Name}\" does not fit the age {FeatureSet.Age}.");
        }
    }

    protected override void Created() => ApplyFeatureSet(FeatureSet);

    static bool Suits(CharacterFeatureAsset feature, Category category) =>
        feature.Category.AreCharacterFeatureCategoriesCompatible(category);

    static (BodyPart Front, BodyPart? Back)? PartsOf(Category category)
    {
        var parts = Rig.PartsOf(category);
        if (parts is null) Log.Error($"{category} hasn't been properly implemented yet!");
        return parts;
    }

    CharacterFeatureAsset? ChosenFor(Category category) => Hub.GetCharacterFeature(FeatureSet.GetFeatureByCategory(category));

    CharacterFeatureAsset? Shown(Category category) => shownFeatures.GetValueOrDefault(category);

    void ShowHairAndEars()
    {
        var showsHair = uncovered.HasFlag(ThingsToShow.Hair);
        var areEarsUnderHair = showsHair && Shown(Category.Hair) is CharacterFeatureHairAsset { HidesEars: true };
        Rig.SetVisible(showsHair, HairFront, HairBack);
        Rig.SetVisible(uncovered.HasFlag(ThingsToShow.Ears) && !areEarsUnderHair, Ears, EarsAccessory);
    }
}
