using static Quarn.Attachment.AttachableComponent;
using Category = Quarn.Characters.CharacterFeatureCategoryEnum;

namespace Quarn.Characters;

/// <summary>A character's hair and beard as they are now: cut, dyed, and perhaps under a hat or a mask.</summary>
public sealed class HairSpot : ComponentContainer
{
    public enum DyeTypeEnum : byte { None = 0, Real = 1, Washable = 2 }

    const float SecondsBetweenDyes = 0.5f;
    const float SecondsOfReaction = 2f;

    /// <summary>What dye and water must touch.</summary>
    [Authored] public CollisionArea? Hairea;

    /// <summary>Stubble looks wrong on fur: a haircut that is chosen by its number leaves such a head bald.</summary>
    [Authored] public bool ForbidStubbleHair;

    readonly HairRinse rinse;
    Hairdo? hairdo;
    float changedHairTime = float.NegativeInfinity;
    AttachableComponent? hat;
    ThingsToShow shownByMasks = ThingsToShow.Both;

    public HairSpot() => rinse = new(this);

    public static ListView<HairSpot> AllHairSpots => new(Live);

    /// <summary>The hairdo of the character's look, until another is set or loaded.</summary>
    public Hairdo Hairdo
    {
        get => hairdo ?? Hairdo.Of(Parts.FeatureSet);
        set
        {
            hairdo = value;
            Show();
        }
    }

    [Reported] public string? Haircut => Hairdo.Hair?.Name;

    [Reported] public string Beard => Hairdo.Beard?.Name ?? "none";

    [Reported] public DyeTypeEnum DyeType => Hairdo.Dye.Type;

    public bool IsDyed => DyeType != DyeTypeEnum.None;

    public Color32 CurrentColor => IsDyed ? Hairdo.Dye.Color : DefaultColor;

    public Color32 DefaultColor => Parts.FeatureSet.HairColor.Color;

    public Color32 DefaultBeardColor => Parts.FeatureSet.FacialHairColor.Color;

    public bool CanBeDyed => Hairdo is { Hair.CanDye: true } or { Beard.CanDye: true };

    static List<HairSpot> Live => Game.State<List<HairSpot>>();

    Character Owner => field ??= Node.GetInParents<Character>()!;

    CharacterPartHelper Parts => Owner.PartHelper;

    /// <param name="hair">Null leaves the head bare.</param>
    public void ChangeHair(CharacterFeatureHairAsset? hair, bool react)
    {
        Hairdo = Hairdo with { Hair = hair };
        Owner.NoteRestyled(new() { HairID = hair?.FeatureId ?? FeatureId.Clear });
        if (react) ReactToNewHair();
    }

    /// <param name="beard">Null shaves. Babies take none.</param>
    public void ChangeBeard(CharacterFeatureHairAsset? beard, bool react)
    {
        if (beard?.Fits(Owner.Age) == false) return;

        Hairdo = Hairdo with { Beard = beard };
        Owner.NoteRestyled(new() { FacialHairID = beard?.FeatureId ?? FeatureId.Clear });
        if (react) ReactToNewHair();
    }

    /// <summary>Undoes what scissors, razors and machines have done. Dye stays.</summary>
    public void BringBackOwnStyle()
    {
        var own = Hairdo.Of(Parts.FeatureSet);
        ChangeHair(own.Hair, react: true);
        ChangeBeard(own.Beard, react: false);
    }

    /// <summary>Picks by style and number. A beard is saved; a haircut is only shown, as the parade needs it.</summary>
    public void ChangeHair(CharacterHairCategoryEnum style, int index, bool react)
    {
        var hub = CharacterFeatureHub.GetSharedInstance();
        var hair = hub.GetCharacterFeatureHair(style, index);
        if (ForbidStubbleHair && hair == hub.Usual.StubbleHairFeature) hair = hub.Usual.BaldHairFeature;

        if (hair is null) Log.Error($"{style} Hair #{index} is null!");
        else if (style == CharacterHairCategoryEnum.Beard) ChangeBeard(hair, react);
        else Parts.SetFeature(Category.Hair, hair);
    }

    /// <returns>False when the hair has that colour already, or was dyed a moment ago.</returns>
    public bool ChangeColor(Color32 color, DyeTypeEnum dyeType, bool react)
    {
        if (color == CurrentColor || Game.Time.Now - changedHairTime < SecondsBetweenDyes) return false;

        changedHairTime = Game.Time.Now;

        // Washable dye lies over what was there, however many layers of it there are.
        var beneath = DyeType == DyeTypeEnum.Washable ? Hairdo.PreviousDye : new(CurrentColor, DyeType);
        Hairdo = Hairdo with { Dye = new(color, dyeType), PreviousDye = beneath };
        if (dyeType == DyeTypeEnum.Real) Owner.NoteRestyled(new() { HairColor = color });
        if (react) MakeFace(dyeType == DyeTypeEnum.Washable ? FaceExpressionEnum.Surprised : FaceExpressionEnum.Happy);
        return true;
    }

    /// <summary>Takes out all dye.</summary>
    public void RevertColor()
    {
        BringBack(new(DefaultColor, DyeTypeEnum.None));
        Owner.NoteRestyled(new() { HairColor = DefaultColor });
    }

    /// <param name="whiteness">How frosted hair and beard look, from 0 to 1. It is not remembered.</param>
    public void ShowColors(float whiteness = 0f)
    {
        // Dye leaves a headscarf as it is, also when it takes on the beard below.
        var keepsColor = Hairdo.Hair is { CanDye: false };
        Parts.Rig.SetHairColor(keepsColor ? DefaultColor : Color.Lerp(CurrentColor, Color.White, whiteness));
        var beard = IsDyed ? CurrentColor : DefaultBeardColor;
        Parts.Rig.SetFacialHairColor(Color.Lerp(beard, Color.White, whiteness));
    }

    public void ReactToNewHair()
    {
        MakeFace(Game.Random.Value > 0.5f ? FaceExpressionEnum.Happy : FaceExpressionEnum.Surprised);
        Makeover.PlayChangeSound(Node);
    }

    /// <summary>Lets water wash out chalk. Call it in every step.</summary>
    public void TryCleanHair() => rinse.Update();

    /// <summary>Any hat presses the hair flat, and some hide it.</summary>
    public void SetHat(AttachableComponent? wornHat)
    {
        hat = wornHat;
        Cover();
    }

    public void SetHairAndEarsVisibleByMask(ThingsToShow shown)
    {
        shownByMasks = shown;
        Cover();
    }

    public override SerializableInternalCC ConstructSerializableObject() => new SerializableHairSpot();

    public override void CheckContent(Action<string> complain)
    {
        base.CheckContent(complain);
        if (Node.GetInParents<Character>() is null) complain($"{Node.Name} must be a part of a character.");
        if (Hairea is null) complain($"{Node.Name}'s HairSpot is missing its Hairea! A truly hairy situation!");
    }

    /// <summary>Brings back the colour and the dye that lay under the washable one.</summary>
    internal void WashOut() => BringBack(Hairdo.PreviousDye);

    protected override void TurnedOn()
    {
        base.TurnedOn();
        Live.Add(this);
        Parts.OnApplied += Show;
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        Live.Remove(this);
        Parts.OnApplied -= Show;
        rinse.Interrupt();
    }

    void Show()
    {
        if (hairdo is not var (hair, beard, _, _)) return;

        Parts.SetFeature(Category.Hair, hair);
        Parts.SetFeature(Category.Beard, beard);
        ShowColors();
        Restack();
    }

    void Cover()
    {
        var hatShowsHair = hat?.ShouldHatShowHairAndEars ?? true;
        Parts.CoverHead(hatShowsHair ? shownByMasks : shownByMasks & ~ThingsToShow.Hair, isUnderHat: hat is not null);
        Restack();
    }

    void BringBack(Dye earlier)
    {
        changedHairTime = Game.Time.Now;
        Hairdo = Hairdo with { Dye = earlier };
        MakeFace(FaceExpressionEnum.Happy);
    }

    void MakeFace(FaceExpressionEnum face) => Owner.Reactions.Feel(face, SecondsOfReaction);
}
