namespace Quarn.Creator;

/// <summary>One choice in the palette: what it changes of the character, and how it is pictured.</summary>
public abstract class AvatarPaletteItem(AvatarDraft draft)
{
    /// <summary>Its button has this name.</summary>
    public abstract string Name { get; }

    protected AvatarDraft Draft => draft;

    public abstract bool IsSelected();

    /// <summary>What a tap lays over the character.</summary>
    public abstract AvatarFeatureSet GetFeatureSet();

    public virtual void ShowIn(AvatarPicture picture) { }

    /// <summary>What letting it go at this point lays over the character; null beside its part of the figure.</summary>
    public virtual AvatarFeatureSet? GetDroppedFeatureSet(AvatarMannequin figure, Vector2 point) =>
        figure.Covers(point) ? GetFeatureSet() : null;
}

public class AvatarPaletteFeatureItem(AvatarDraft draft, CharacterFeatureAsset feature) : AvatarPaletteItem(draft)
{
    public override string Name => feature.Name;

    protected CharacterFeatureAsset Feature => feature;

    protected CharacterFeatureCategoryEnum[] Sides { get; } =
        [feature.Category, feature.Category.TryGetOtherSideOfCharacterFeature()];

    // A look without a skin colour would keep that of whoever had the pooled mannequin before.
    CharacterFeatureSet NeutralBody =>
        Draft.Defaults.For(Draft.FrontFeatureSet.Age == AgeSetting.Baby ? AgeSetting.Baby : AgeSetting.Adult)
            with
        { SkinColor = Draft.FrontFeatureSet.CharacterFeatureSet.SkinColor };

    public override bool IsSelected() => Has(Sides[0]) || Has(Sides[1]);

    public override AvatarFeatureSet GetFeatureSet() => AvatarFeatureSet.Of(feature.Category, feature.FeatureId);

    public override void ShowIn(AvatarPicture picture)
    {
        if (feature is CharacterFeatureItemAsset headwear)
        {
            picture.ShowItem(headwear);
            return;
        }

        var look = feature.Category == CharacterFeatureCategoryEnum.Clothes
            ? NeutralBody
            : Draft.FrontFeatureSet.CharacterFeatureSet;
        foreach (var side in Sides) look.SetFeatureByCategory(side, feature.FeatureId);
        picture.ShowFeature(look, feature.Category);
    }

    /// <summary>A limb, and what is worn on one, lands on the side where it is let go.</summary>
    public override AvatarFeatureSet? GetDroppedFeatureSet(AvatarMannequin figure, Vector2 point)
    {
        var change = default(AvatarFeatureSet);
        foreach (var side in Sides)
            if (figure.IsDropTarget(side, point)) change.CharacterFeatureSet.SetFeatureByCategory(side, feature.FeatureId);
        return change == default ? null : change;
    }

    protected bool Has(CharacterFeatureCategoryEnum side) => Draft.GetSelectedFeatureID(side) == feature.FeatureId;
}

/// <summary>Tap by tap it goes on the right, on both sides, on the left, and on neither.</summary>
public sealed class AvatarPaletteLimbsFeatureItem(AvatarDraft draft, CharacterFeatureAsset feature)
    : AvatarPaletteFeatureItem(draft, feature)
{
    /// <summary>Shows the bare limb, because on a body it would be too small to recognise.</summary>
    public override void ShowIn(AvatarPicture picture)
    {
        var look = Draft.FrontFeatureSet.CharacterFeatureSet;
        picture.ShowDrawing(Feature.FrontFor(look.Age, Feature.Category.Side())!.Frames[0]!, skin: look.SkinColor.Color);
    }

    public override AvatarFeatureSet GetFeatureSet()
    {
        var (left, right) = Feature.Category.Side() == DirectionX.Left ? (Sides[0], Sides[1]) : (Sides[1], Sides[0]);
        var usual = Draft.Defaults.For(Draft.FrontFeatureSet.Age);
        return (Has(left), Has(right)) switch
        {
            (false, false) => AvatarFeatureSet.Of(right, Feature.FeatureId),
            (false, true) => AvatarFeatureSet.Of(left, Feature.FeatureId),
            (true, true) => AvatarFeatureSet.Of(right, usual.GetFeatureByCategory(right)),
            (true, false) => AvatarFeatureSet.Of(left, usual.GetFeatureByCategory(left)),
        };
    }
}

/// <summary>A tap puts it on, at both sides if it has two, and the next one takes it off where it is worn.</summary>
public sealed class AvatarPaletteAccessoryItem(AvatarDraft draft, CharacterFeatureAsset feature)
    : AvatarPaletteFeatureItem(draft, feature)
{
    /// <summary>What is worn on the face is shown there, and the rest by itself.</summary>
    public override void ShowIn(AvatarPicture picture)
    {
        if (Feature.DrawnByAge is null) base.ShowIn(picture);
        else picture.ShowDrawing(Feature.FrontFor(Draft.FrontFeatureSet.Age, Feature.Category.Side())!.Frames[0]!);
    }

    public override AvatarFeatureSet GetFeatureSet()
    {
        var change = default(CharacterFeatureSet);
        foreach (var side in Sides)
            if (!IsSelected()) change.SetFeatureByCategory(side, Feature.FeatureId);
            else if (Has(side)) change.SetFeatureByCategory(side, FeatureId.Clear);
        return new(change);
    }
}

/// <summary>Takes the features of its categories away. Limbs become the usual ones.</summary>
public sealed class AvatarPaletteResetItem(AvatarDraft draft, List<CharacterFeatureCategoryEnum> featureCategories, Drawing sign)
    : AvatarPaletteItem(draft)
{
    public override string Name => "Reset";

    public override bool IsSelected() => false;

    public override AvatarFeatureSet GetFeatureSet()
    {
        var change = default(CharacterFeatureSet);
        var usual = Draft.Defaults.For(Draft.FrontFeatureSet.Age);
        foreach (var category in featureCategories)
            change.SetFeatureByCategory(category, category.IsLimb() ? usual.GetFeatureByCategory(category) : FeatureId.Clear);
        return new(change);
    }

    public override void ShowIn(AvatarPicture picture) => picture.ShowDrawing(sign);
}

/// <summary>An age. Its sign, such as a rattle or a walking stick, tells it from the next one.</summary>
public sealed class AvatarPaletteBodyTypeItem(AvatarDraft draft, AgeSetting age, Drawing sign) : AvatarPaletteItem(draft)
{
    /// <summary>Room for a grown-up in every picture shows all ages at one scale.</summary>
    const float GrownUpHeight = 4.6f;

    public override string Name { get; } = $"{age}";

    public override bool IsSelected() => Draft.FrontFeatureSet.Age == age;

    public override AvatarFeatureSet GetFeatureSet() =>
        new(new() { Age = age, WrinklesID = age == AgeSetting.Old ? Draft.Defaults.DefaultWrinklesID : FeatureId.Clear });

    public override void ShowIn(AvatarPicture picture)
    {
        var preview = Draft.GetFeatureSet(age);
        preview.OverrideWithFeatureSet(GetFeatureSet());
        picture.ShowFigure(preview.CharacterFeatureSet, roomFor: GrownUpHeight);
        picture.ShowSign(sign);
    }
}

/// <summary>A swatch. It keeps the shade that it last had for as long as its palette is open.</summary>
public sealed class AvatarPaletteColorItem(AvatarDraft draft, AvatarColorSwatch swatch) : AvatarPaletteItem(draft)
{
    float lastLerpAmount = 0.5f;

    public override string Name => swatch.Name;

    float LerpAmount => lastLerpAmount = IsSelected() ? Selection!.Value.LerpAmount : lastLerpAmount;

    AvatarColorSelection? Selection => Draft.FrontFeatureSet.GetSelectedColorByCategory(swatch.Category);

    public Color GetColor() => swatch.ShadeAt(LerpAmount);

    public override bool IsSelected() => Selection?.ColorSwatch == swatch;

    public override AvatarFeatureSet GetFeatureSet()
    {
        var change = default(AvatarFeatureSet);
        change.SelectColor(new(swatch, LerpAmount));
        return change;
    }
}
