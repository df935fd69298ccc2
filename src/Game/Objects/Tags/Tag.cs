namespace Quarn.Objects;

/// <summary>
/// A mark by which things recognise each other. Content makes up its own by naming them. Code that gives one a meaning
/// declares it as a static field: here for the rules that hold everywhere, else in the class that has the rule.
/// </summary>
public readonly record struct Tag(string Name) : IFromText<Tag>, IChecksContent
{
    public static readonly Tag Gravityx05 = new("Gravityx05"), Gravityx02 = new("Gravityx02"), Gravityx001 = new("Gravityx001");
    public static readonly Tag NoBounceSurface = new("NoBounceSurface"), NoArcSurface = new("NoArcSurface");
    public static readonly Tag InstantSortOnAttachToThis = new("InstantSortOnAttachToThis"), StackPivotFix = new("StackPivotFix");
    public static readonly Tag NoMirrorX = new("NoMirrorX"), LockManualDragging = new("LockManualDragging");
    public static readonly Tag FastScroller = new("FastScroller"), FastScrollerWhenTappableOn = new("FastScrollerWhenTappableOn");
    public static readonly Tag CanUseSkiSlope = new("CanUseSkiSlope"), NoSlidingOnIce = new("NoSlidingOnIce");

    /// <summary>The thing's toggle heeds no tap, only what is wired to it.</summary>
    public static readonly Tag ObeysOnlyWires = new("ObeysOnlyWires");

    /// <summary>The thing's boxes take things also while it is switched off or lies on its side.</summary>
    public static readonly Tag BoxNeverShuts = new("BoxNeverShuts");

    /// <summary>The thing stands only where an adult may.</summary>
    public static readonly Tag StandsLikeAnAdult = new("StandsLikeAnAdult");

    public static readonly Tag FarewellBed = new("FarewellBed"), RaiseArmOnAttachToSurface = new("RaiseArmOnAttachToSurface");
    public static readonly Tag NoArmAnimate = new("NoArmAnimate"), FlipRightLeg = new("FlipRightLeg");
    public static readonly Tag Bridle = new("Bridle"), Glasses = new("Glasses");
    public static readonly Tag SpawnObjectAfterTappedThroughAnimation = new("SpawnObjectAfterTappedThroughAnimation");
    public static readonly Tag BlockTapOnContents = new("BlockTapOnContents");
    public static readonly Tag Paper = new("Paper"), Mud = new("Mud"), RemoveMud = new("RemoveMud");

    public static Tag FromText(string text, ContentLibrary content) => new(text);

    public void CheckContent(Action<string> complain)
    {
        var names = Game.State<TagNames>();
        if (!names.Mean(Name)) complain($"Nothing else knows the tag \"{Name}\".{names.Suggest(Name)}");
    }

    public override string ToString() => Name;
}
