/*
 * Keeps a stock of people circulating along the lane. Copies are made and dressed first, then
 * Begin spreads some along the lane, and Advance sends another from the start whenever the timer
 * runs out. Each such turn first takes back those who have arrived, so they can be drawn again.
 * Horses and vehicles borrow from the same rosters and must return whom they took, or that person
 * never appears again. If the parade has horses, nobody is sent on foot and all wait to ride.
 */
namespace Quarn.Navigation;

/// <summary>The people of the parade. They walk or swim by without end, and are lent to horses and vehicles as riders.</summary>
public sealed class StartScreenCharacters : ParadeMember, IHasPoofVolume
{
    /// <summary>Somebody in the parade, and what they have on besides their usual look.</summary>
    public sealed class StartScreenCharacterStrings
    {
        [Authored] public Template Character = null!;
        [Authored] public Template? Hat, Mask, Clothes, RightHandItem, LeftHandItem;
        [Authored] public Template[] AdditionalMasks = [];
    }

    const int OneIllAmong = 5;

    static readonly RangeFloat WalkSpeed = new(2.8f, 3.2f);

    // By the number of props that are under way.
    static readonly float[] PropChances = [1f, 0.8f, 0.75f, 0.5f];

    [Authored] public StartScreenCharacterStrings[] CharacterStrings = [];

    /// <summary>These never walk: they are kept for the skateboards.</summary>
    [Authored] public Template[] ReservedCharacters = [];

    [Authored] public Template[] PropStrings = [];
    [Authored] public float DistanceBetweenCharacters = 3.8f;
    [Authored] public RangeFloat TimeUntilNextCharacter = new(2.5f, 3f);

    /// <summary>The water in which the people swim. Without it they walk.</summary>
    [Authored] public WorldSurface? WaterCollider;

    [Authored] public bool InfectPeople, PropsOnRandomCharacters;

    /// <summary>What the walkers hold acts as if a child were dragging them along.</summary>
    [Authored] public bool SimulateDragging;

    [Authored] public bool UpdateClothing = true;
    [Authored] public ParadeStylist Stylist = new();

    /// <summary>
    /// A person belongs to one of these two for good, and Take and PutBack only move them between
    /// waiting and visible within it.
    /// </summary>
    readonly Roster<Character> roster = new(), reserved = new();
    /// <summary>
    /// The first holds everybody made from CharacterStrings, reserved people too; the second only
    /// those sent on foot and not yet taken back.
    /// </summary>
    readonly List<Character> characters = [], walkers = [];
    readonly Queue<Item> freeProps = [];
    /// <summary>
    /// Only props lent from freeProps are noted here. Items from a person's own outfit are not, and
    /// so stay with them when they are taken back.
    /// </summary>
    readonly Dictionary<Character, Item> heldProps = [];
    /// <summary>
    /// Starts at zero, so the first Advance sends somebody at once.
    /// </summary>
    float secondsToNext;
    bool allRide;

    public ListView<Character> Characters => new(characters);

    public ListView<Character> Walkers => new(walkers);

    public bool Swimming => WaterCollider is not null;

    public float PoofVolume { get => Stylist.PoofVolume; set => Stylist.PoofVolume = value; }

    /// <summary>Lends somebody who waits, until <see cref="PutBackInWaitingList"/>. Null when nobody fits.</summary>
    public Character? GetCharacterFromWaitingList(Predicate<Character>? fits = null) => roster.Take(fits);

    public Character? GetCharacterFromReservedWaitingList() => reserved.Take();

    /// <summary>Takes back a walker or a rider, who then waits awake, well and upright in the list that it came from.</summary>
    public void PutBackInWaitingList(Character character)
    {
        // Takes a rider off the mount before anything else, and sets them upright at the start of
        // the lane.
        Park(character);
        character.WakeUpRemotely();
        character.Health.AddHealthState(HealthState.CureAllDiseases, silently: true);
        // Both lists can be told, because PutBack ignores a figure that it has not handed out.
        roster.PutBack(character);
        reserved.PutBack(character);
    }

    /// <summary>Makes somebody who is in neither list.</summary>
    public Character Make(StartScreenCharacterStrings who)
    {
        // The caller keeps track of the copy. Its clothes and items follow one step later, so it
        // is still undressed on return.
        var character = Copy<Character>(who.Character);
        Run(DressWhenStarted(character, who));
        return character;
    }

    protected override void MakeCopies()
    {
        allRide = Node.Parent!.GetInChildren<StartScreenHorses>() is not null;
        foreach (var who in CharacterStrings)
        {
            characters.Add(Make(who));
            (ReservedCharacters.Contains(who.Character) ? reserved : roster).Add(characters[^1]);
        }
        foreach (var prop in PropStrings) freeProps.Enqueue(Copy<Item>(prop));
    }

    protected override void Begin()
    {
        if (allRide) return;

        // When the roster runs dry, Send returns null and the remaining places stay empty.
        foreach (var x in LinePlaces(DistanceBetweenCharacters)) Send(x);
        if (InfectPeople && walkers.Count > 0) Infect(walkers[Game.Random.Range(0, walkers.Count)]);
    }

    protected override void Advance(float dt)
    {
        // Stands before the timer's early return because the drag has to act in every frame.
        if (SimulateDragging)
            foreach (var dragged in walkers) dragged.PublicOnMove(default);

        secondsToNext -= dt;
        if (secondsToNext > 0f || PlayWasPressed || allRide) return;

        // Reset before anybody is drawn, so an empty roster costs a full interval and is not asked
        // again in each frame.
        secondsToNext = TimeUntilNextCharacter.GetRandomValueInRange();
        // Comes before Send, so that those who have just arrived can be drawn in this same turn.
        RecycleArrivals();
        if (UpdateClothing) Stylist.ChangeSomebody(Walkers, Characters);
        if (Send(StartPosition.X) is not { } walker) return;

        // Counts only those who set out from the start, not the ones whom Begin placed along the
        // lane.
        Departures++;
        if (InfectPeople && Game.Random.Range(0, OneIllAmong) == 0) Infect(walker);
    }

    static void Infect(Character walker) =>
        walker.Health.AddHealthState(HealthComponent.GetRandomOrdinaryDisease(), silently: true);

    IEnumerator<Wait> DressWhenStarted(Character character, StartScreenCharacterStrings who)
    {
        // Gives the copy a step to run its own Start. Begin waits two steps, so the people from
        // MakeCopies are dressed before they walk.
        yield return Wait.NextStep;
        if (WaterCollider is { } water) character.Water.AttachToWater(water.SurfaceCollider);
        character.SetupForStartMenu(Swimming);
        if (ParadeStylist.OutfitOf(who.Clothes) is { } outfit) character.MyClothingSpot.ShowOutfit(outfit);
        Give(who.Hat, character.HatSpot);
        Give(who.LeftHandItem, character.Arms.Left?.Hand);
        Give(who.RightHandItem, character.Arms.Right?.Hand);
        // The main mask goes on first. It may be null, and Give then skips it.
        foreach (var mask in who.AdditionalMasks.Prepend(who.Mask)) Give(mask, character.MaskSpot);
    }

    void Give(Template? item, ComponentContainer? spot)
    {
        if (item is not null && spot is not null) Copy<Item>(item).AttachTo(spot.Node);
    }

    Character? Send(float x)
    {
        if (roster.Take() is not { } walker) return null;

        walkers.Add(walker);
        // The place must be set before the walk begins, as the walk leads from there to the end of
        // the lane.
        Place(walker, x);
        SendWalking(walker.WalkingComponent, WalkSpeed);
        GiveCharacterProp(walker);
        return walker;
    }

    void GiveCharacterProp(Character walker)
    {
        // With no prop under way the chance is 1, with one 0.8, with three 0.5. From four on
        // ElementAtOrDefault gives 0, so no more are handed out. Without PropsOnRandomCharacters
        // only free props and hands set the limit.
        if (PropsOnRandomCharacters && Game.Random.Value >= PropChances.ElementAtOrDefault(heldProps.Count)) return;
        // The hand is tested before the queue, or a prop would be dequeued for somebody who cannot
        // hold it, and be lost.
        if (walker.Arms.Left?.Hand is not { IsVacant: true } hand || !freeProps.TryDequeue(out var prop)) return;

        heldProps[walker] = prop;
        // Brings the prop to the hand first, since it has been waiting at the start of the lane.
        prop.Node.Position2D = hand.Node.Position2D;
        prop.AttachTo(hand.Node);
    }

    void RecycleArrivals()
    {
        // Runs backwards because RemoveAt shifts the later entries.
        for (var i = walkers.Count - 1; i >= 0; i--)
        {
            var walker = walkers[i];
            if (walker.WalkingComponent.IsWalking) continue;

            walkers.RemoveAt(i);
            PutBackInWaitingList(walker);
            if (!heldProps.Remove(walker, out var prop)) continue;

            // The prop would otherwise stay in the waiting walker's hand. It joins the end of the
            // queue, so props take turns.
            Park(prop);
            freeProps.Enqueue(prop);
        }
    }
}
