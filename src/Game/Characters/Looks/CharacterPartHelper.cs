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

    public Rig Rig => field ??= new(Node);

    public SkinHelper Skin => field ??= new(Node);

    /// <summary>Colours that the look does not set stay as they are.</summary>
    public void ApplyFeatureSet(CharacterFeatureSet featureSet, bool shouldOnlySetColors = false)
    {
        FeatureSet = featureSet;
        if (!shouldOnlySetColors)
        {
            foreach (var category in BodyCategories) SetFeature(category, ChosenFor(category));
            SetClothes(ChosenFor(Category.Clothes) as CharacterFeatureClothesAsset);
        }
        Rig.SetColors(featureSet);
    }

    /// <summary>Shows a feature of the body, or clears the part. An arm or a leg of the other side is flipped to fit.</summary>
    public void SetFeature(Category category, CharacterFeatureAsset? feature)
    {
        if (feature is not null && !Suits(feature, category))
        {
            Log.Warning($"Trying to set a {feature.Name} as {category} on {Node.Name}");
            return;
        }
        if (PartsOf(category) is not var (front, back)) return;

        Rig.Show(front, feature?.FrontAnimation);
        if (back is not null) Rig.Show(back.Value, feature?.BackAnimation);
        if (category.IsLimb()) Mirror(category, feature, shouldMirror: false);
        if (category == Category.Hair)
            Rig.SetVisible(feature is not CharacterFeatureHairAsset { HidesEars: true }, Ears, EarsAccessory);
    }

    public void HideHairAndEars()
    {
        SetFeature(Category.Hair, null);
        SetFeature(Category.Ears, null);
        SetFeature(Category.EarsAccessory, null);
    }

    public void SetClothes(CharacterFeatureClothesAsset? clothes) => SetClothingAnimations(
        clothes is null ? default : ClothesPool.Of(World.Content).GetClothingAnimations(clothes, FeatureSet.Age));

    public void SetClothingAnimations(ClothingAnimations clothes, bool hasArms = true)
    {
        if (hasArms)
        {
            Rig.Show(LeftSleeve, clothes.LeftSleeveAnimation);
            Rig.Show(RightSleeve, clothes.RightSleeveAnimation);
        }
        Rig.Show(LeftPant, clothes.LeftPantAnimation);
        Rig.Show(RightPant, clothes.RightPantAnimation);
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

    /// <summary>Mirrors an arm or its accessory, because a raised hand has its thumb on the other side.</summary>
    public void TrySetAnimatorMirrorState(Category category, bool shouldMirror) =>
        Mirror(category, ChosenFor(category), shouldMirror);

    public MeshAnimator? GetPartAnimator(Category category) => PartsOf(category) is var (front, _) ? Rig[front] : null;

    public void CheckContent(Action<string> complain)
    {
        foreach (var category in Enum.GetValues<Category>())
            if (ChosenFor(category) is { } feature && !Suits(feature, category))
                complain($"\"{feature.Name}\" is of the category {feature.Category}, but was chosen as {category}.");

        if (ChosenFor(Category.Clothes) is CharacterFeatureClothesAsset clothes && !clothes.Fits(FeatureSet.Age))
            complain($"\"{clothes.Name}\" does not fit the age {FeatureSet.Age}. Babies have clothes of their own.");
    }

    protected override void Created() => ApplyFeatureSet(FeatureSet);

    static bool Suits(CharacterFeatureAsset feature, Category category) =>
        feature.Category == category || (feature.Category.IsLimb() && category.IsLimb());

    static (BodyPart Front, BodyPart? Back)? PartsOf(Category category)
    {
        var parts = Rig.PartsOf(category);
        if (parts is null) Log.Error($"{category} hasn't been properly implemented yet!");
        return parts;
    }

    CharacterFeatureAsset? ChosenFor(Category category) =>
        CharacterFeatureHub.Of(World.Content).GetCharacterFeature(FeatureSet.GetFeatureByCategory(category));

    void Mirror(Category category, CharacterFeatureAsset? feature, bool shouldMirror)
    {
        if (feature is null) return;

        var isOfOtherSide = feature.Category != category;
        GetPartAnimator(category)?.Node.LocalScaleX = isOfOtherSide != shouldMirror ? -1f : 1f;
    }
}
