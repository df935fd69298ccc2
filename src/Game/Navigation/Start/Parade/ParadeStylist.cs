/*
 * Restyles one walker per call of ChangeSomebody, clothes and hair by turns. A call gathers the
 * walkers who are well in view and can take the change that is due, picks one at random, changes
 * them, and plays puff and sound at the changed spot. Only then does it note the walker and flip
 * the turn. The lists of outfits and haircuts are built at first use and kept, so later edits to
 * ClothesStrings have no effect.
 */
namespace Quarn.Navigation;

/// <summary>Gives passing walkers new clothes and new hair in turn, with a puff.</summary>
public sealed class ParadeStylist
{
    /// <summary>
    /// Distance from the view's left and right edges within which nobody is changed. In a view 20
    /// wide, a walker may be at most 8.5 from its centre.
    /// </summary>
    const float MarginOfView = 1.5f;
    const float SecondsOfReaction = 1.5f;

    [Authored] public Template[] ClothesStrings = [];

    /// <summary>Made once and played again and again, so it must not remove itself.</summary>
    [Authored] public Template? PoofParticles;

    [Authored] public float PoofVolume = 0.3f;

    /// <summary>
    /// Both lists are scratch space, cleared before each use, so that a change need not allocate
    /// new ones.
    /// </summary>
    readonly List<Character> eligible = [];
    readonly List<CharacterFeatureClothesAsset> fitting = [];
    ParticleSystem? spawnedParticles;

    public bool ChangesClothesNext { get; private set; } = true;

    public Character? LastCharacter { get; private set; }

    /// <summary>The haircuts that can be dyed, by style.</summary>
    CharacterFeatureHairAsset[][] Haircuts => field ??=
    [
        .. Enumerable.Range(0, (int)CharacterHairCategoryEnum.Beard).Select(style => CharacterFeatureHub.GetSharedInstance()
            .Haircuts((CharacterHairCategoryEnum)style).Where(cut => cut.CanDye).ToArray()),
    ];

    /// <summary>
    /// Templates for which the hub knows no outfit give null, and OfType drops them.
    /// </summary>
    CharacterFeatureClothesAsset[] Outfits =>
        field ??= [.. ClothesStrings.Select(OutfitOf).OfType<CharacterFeatureClothesAsset>()];

    public static CharacterFeatureClothesAsset? OutfitOf(Template? clothes) =>
        CharacterFeatureHub.GetSharedInstance().GetCharacterFeatureClothes(clothes);

    /// <summary>Does nothing when no walker in sight can take the change that is due.</summary>
    /// <param name="everybody">A new hair colour is that of one of these.</param>
    public void ChangeSomebody(ListView<Character> walkers, ListView<Character> everybody)
    {
        eligible.Clear();
        foreach (var candidate in walkers)
            if (IsEligible(candidate)) eligible.Add(candidate);
        // Leaves before the turn flips, so the same kind of change stays due for the next call.
        if (AnyOf(eligible) is not { } walker) return;

        // The colour may come from somebody out of sight, or from the walker themselves. The list
        // must not be empty.
        if (ChangesClothesNext) ChangeClothes(walker);
        else ChangeHair(walker, everybody[Game.Random.Range(0, everybody.Count)].FrontHairSpot.CurrentColor);

        var changed = ChangesClothesNext ? walker.MyClothingSpot.Node : walker.FrontHairSpot.Node;
        Puff(changed.Position2D);
        AudioManager.Play(AudioParams.Create(ResourcePackageGeneral.Instance?.Sfx_HairChange, volume: PoofVolume));

        // Bars this walker from the next change, so nobody is restyled twice running, even when
        // alone in view.
        LastCharacter = walker;
        ChangesClothesNext = !ChangesClothesNext;
    }

    static T? AnyOf<T>(IReadOnlyList<T> choices) where T : class =>
        choices.Count > 0 ? choices[Game.Random.Range(0, choices.Count)] : null;

    void ChangeHair(Character walker, Color32 color)
    {
        // Draws the style first and then a cut within it, so a style with 2 cuts comes up as often
        // as one with 20.
        var cuts = AnyOf(Haircuts)!;
        walker.FrontHairSpot.ChangeHair(AnyOf(cuts), react: false);
        walker.FrontHairSpot.ChangeColor(color, HairSpot.DyeTypeEnum.Real, react: false);
        var face = Game.Random.Value > 0.5f ? FaceExpressionEnum.Happy : FaceExpressionEnum.Surprised;
        walker.FaceAnimator.SetExpressionTemporarily(face, SecondsOfReaction);
    }

    void ChangeClothes(Character walker)
    {
        // What is worn is left out of the draw, so that the change can be seen. If nothing else
        // fits the walker's age, the clothes stay.
        var worn = walker.MyClothingSpot.CurrentClothingObject?.ClothingComponent.Outfit;
        fitting.Clear();
        foreach (var outfit in Outfits)
            if (outfit != worn && outfit.Fits(walker.Age)) fitting.Add(outfit);
        if (AnyOf(fitting) is { } chosen) walker.MyClothingSpot.ShowOutfit(chosen);
    }

    void Puff(Vector2 place)
    {
        // The first puff creates the particles, and later ones move the same system and replay it.
        // Without a template nothing is shown.
        spawnedParticles ??= PoofParticles?.BurstAt(place).Need<ParticleSystem>();
        spawnedParticles?.Node.Position2D = place;
        spawnedParticles?.Play();
    }

    // What cannot be dyed is no haircut but a headscarf, and stays on.
    bool IsEligible(Character walker)
    {
        var view = Game.MainCamera!.WorldRect;
        if (walker == LastCharacter || MathF.Abs(walker.Node.X - view.Center.X) > view.Width / 2f - MarginOfView) return false;

        // A walker with no hair asset passes the last test, since null does not match the pattern,
        // and can be given a haircut.
        return ChangesClothesNext
            ? walker.MyClothingSpot.CanRecieveClothes
            : !walker.IsFantasy && walker.FrontHairSpot.Hairdo.Hair is not { CanDye: false };
    }
}
