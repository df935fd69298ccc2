/*
 * Lets food that is dropped on a mouth be eaten, and answers drinks. Wants accepts or refuses an
 * item; Take then has it thrown away undestroyed, and the answer of ReactToEating decides whether
 * it is destroyed. Swallow notes the food's colours and extra effect in properties, from which
 * PlayParticles later draws the crumbs. A mouth is listed in AllMouths and IDrinker.All only while
 * it is turned on.
 */
using static Quarn.Characters.FaceExpressionEnum;

namespace Quarn.Characters;

/// <summary>The mouth of a character, pet or creature. It eats the food that is let go on it, and drinks from cups.</summary>
public class Mouth : ComponentContainer, IAttachTarget, ISwallower, IDrinker
{
    public enum EnumPostEatAction { Destroy = 0, DoNothing = 1 }

    const float SecondsToFlyIn = 0.2f;
    const float SecondsPleased = 1f, SecondsDisgusted = 3f, SecondsAfterDrink = 2f;

    static readonly Vector2 CrumbsOffset = new(0f, -0.2f);

    [Authored] public FaceAnimator? FaceAnimator;

    /// <summary>The crumbs. They take the food's first colour, and the systems of their children its second.</summary>
    [Authored] public Template? EatParticles;

    /// <summary>Food with one of these tags is eaten with an angry face.</summary>
    [Authored] public List<Tag> HatedFood = [];

    /// <summary>
    /// Either owner may be null. ReactToEating uses the character's health first, and the pet's
    /// only if there is none.
    /// </summary>
    Character? owner;
    Pet? ownerPet;

    public event Action<ComponentContainer>? OnEat;

    public event Action<Liquid>? OnDrink;

    public static ListView<Mouth> AllMouths => new(Live);

    /// <summary>The area that food and cups must touch.</summary>
    public CollisionArea? MouthArea { get; private set; }

    public Color CurParticleColor { get; private set; } = Color.White;

    public Color CurSubparticleColor { get; private set; } = Color.White;

    /// <summary>What the last food shows besides its crumbs.</summary>
    public Template? PostEatParticles { get; private set; }

    TargetKind IAttachTarget.Kind => TargetKind.Mouth;

    static List<Mouth> Live => Game.State<List<Mouth>>();

    public void SetupOwner(Character character) => owner = character;

    public void SetupOwner(Pet pet) => ownerPet = pet;

    public void Swallow(Item item)
    {
        // The look is copied before the flight, because PlayParticles is handed on as a callback
        // and reads these properties instead of the item, which Take may have destroyed by then.
        CurParticleColor = item.Trashable.FoodPrimary;
        CurSubparticleColor = item.Trashable.FoodSecondary;
        PostEatParticles = item.Trashable.PostEatParticles;
        TemporaryFlyingObject.CubicCopyToTrash(item.Node, Node, SecondsToFlyIn, PlayParticles);
    }

    public void PlayParticles()
    {
        // The second colour goes in with Show. The first is then set without children, or it would
        // paint over the second. Alpha is forced to 1, so a see-through food colour still gives
        // solid crumbs.
        if (Makeover.Show(EatParticles, Node, CurSubparticleColor, CrumbsOffset) is { } crumbs)
            crumbs.Get<ParticleSystem>()?.SetColor(CurParticleColor with { A = 1f }, withChildren: false);
        Makeover.Show(PostEatParticles, Node);
    }

    /// <returns>Whether the caller is to remove the food.</returns>
    public virtual EnumPostEatAction ReactToEating(ComponentContainer thingBeingEaten)
    {
        var hatesIt = thingBeingEaten.HasAnyTag(HatedFood);
        FaceAnimator?.SetExpressionTemporarily(hatesIt ? Angry : Happy, hatesIt ? SecondsDisgusted : SecondsPleased);
        owner?.SetLastPlayedWithNow();

        (owner?.Health ?? ownerPet?.Health)?.FeelEffectsOf(thingBeingEaten);
        // Listeners run before the food is destroyed, so they can still read it, as SpawnOnEat
        // does with its CombineID.
        OnEat?.Invoke(thingBeingEaten);
        return EnumPostEatAction.Destroy;
    }

    public void ReactToDrinking(Liquid liquid)
    {
        // One draw picks between two faces for each kind of blend: 0.7 gives Surprised for a bad
        // one and Happy for a good one, while 0.5 or less gives Blink or Sleepy.
        var isLively = Game.Random.Value > 0.5f;
        var face = liquid.IsBadBlend ? (isLively ? Surprised : Blink) : (isLively ? Happy : Sleepy);
        FaceAnimator?.SetExpressionTemporarily(face, SecondsAfterDrink);
        Makeover.Play(ResourcePackageGeneral.Instance?.Sfx_Drink, Node);
        OnDrink?.Invoke(liquid);
    }

    public override void CheckContent(Action<string> complain)
    {
        base.CheckContent(complain);
        if (EatParticles is null) complain($"{Node.Name} is missing its eat particles in hierarchy {Node.Path}");
        if (Node.GetInChildren<CollisionArea>() is null) complain($"{Node.Name} needs a CollisionArea for food to touch.");
    }

    bool IAttachTarget.Wants(AttachableComponent thing) =>
        thing.Owner is Item { IsEdible: true } food && thing.Touches(MouthArea)
        && food.Trashable.CanBeThrownAway && thing.HasAllowingTagSet(this) && !thing.IsBlockedFrom(this);

    void IAttachTarget.Take(AttachableComponent thing)
    {
        // The cast relies on Wants, which accepts nothing but an edible Item.
        var food = (Item)thing.Owner;
        // Not destroyed here, because ReactToEating still needs the food and an override may keep
        // it.
        food.Trashable.ThrowAway(this, destroy: false);
        if (ReactToEating(food) == EnumPostEatAction.Destroy) OvraDestroyer.Destroy(food);
        food.Trashable.PlayChewSound();
    }

    protected override void Created()
    {
        MouthArea = Node.GetInChildren<CollisionArea>();
        base.Created();
    }

    protected override void TurnedOn()
    {
        base.TurnedOn();
        Live.Add(this);
        IDrinker.All.Add(this);
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        Live.Remove(this);
        IDrinker.All.Remove(this);
    }
}
