/*
 * Sends saddled horses across the start screen and uses them again once they arrive. Begin fills
 * the line at once, then Advance lets one more set out whenever its timer runs down. Send draws a
 * horse, a saddle, a bridle and perhaps a rider from their pools and records them together in
 * underWay. RecycleArrivals reads that record to return the same set, so each Take needs its entry
 * there.
 */
namespace Quarn.Navigation;

/// <summary>Saddled horses that carry the parade's people, who then do not walk. Now and then one gallops by alone.</summary>
public sealed class StartScreenHorses : ParadeMember
{
    const float ChanceOfNoRider = 0.2f;

    static readonly RangeFloat WalkSpeed = new(2.8f, 3.2f), GallopSpeed = new(5.5f, 6.5f), TimeAfterGallop = new(1f, 3f);

    /// <summary>Each horse that is under way needs a saddle and a bridle.</summary>
    [Authored] public Template[] HorseStrings = [], SaddleStrings = [], BridleStrings = [];

    [Authored] public float InitialHorseDistance = 8f;
    [Authored] public RangeFloat TimeUntilNextHorse = new(2.5f, 3f);

    readonly Roster<Pet> horses = new();
    readonly Roster<Item> saddles = new(), bridles = new();
    readonly List<(Pet Horse, Item Saddle, Item Bridle, Character? Rider)> underWay = [];
    float secondsToNext;

    protected override void MakeCopies()
    {
        foreach (var template in HorseStrings) horses.Add(Copy<Pet>(template));
        foreach (var template in SaddleStrings) saddles.Add(Copy<Item>(template));
        foreach (var template in BridleStrings) bridles.Add(Copy<Item>(template));
    }

    protected override void Begin()
    {
        foreach (var x in LinePlaces(InitialHorseDistance)) Send(x, withRider: true);
    }

    protected override void Advance(float dt)
    {
        secondsToNext -= dt;
        if (secondsToNext > 0f || PlayWasPressed) return;

        // Comes before Send, so that a set which has just arrived can leave again in this same
        // turn.
        RecycleArrivals();
        // A value of 0.15 gives a gallop, 0.6 a rider: about one horse in five goes alone.
        var withRider = Game.Random.Value > ChanceOfNoRider;
        // Drawn even if Send then fails, so a failed turn is tried again only after a full pause.
        secondsToNext = (withRider ? TimeUntilNextHorse : TimeAfterGallop).GetRandomValueInRange();
        if (Send(StartPosition.X, withRider)) Departures++;
    }

    bool Send(float x, bool withRider)
    {
        // Take comes last because it removes the horse from those waiting; a missing saddle or
        // bridle must end the method before that.
        if (!saddles.HasWaiting || !bridles.HasWaiting || horses.Take() is not { } horse) return false;

        var (saddle, bridle) = (saddles.Take()!, bridles.Take()!);
        // Also null when nobody is waiting. That horse still walks, since depth and speed follow
        // withRider and not the rider.
        var rider = withRider ? People.GetCharacterFromWaitingList() : null;
        underWay.Add((horse, saddle, bridle, rider));

        Place(horse, x);
        horse.DepthSorting.Sort(horse.Node.Y - (withRider ? 0f : 1f)); // One that gallops overtakes in front.
        horse.Node.GetInChildren<SaddleSpot>()!.PutOn(saddle);
        horse.Node.GetInChildren<MaskSpot>()!.PutOn(bridle);
        if (rider is not null) horse.Carry(rider);
        horse.WalkingComponent.StepSeconds = new(0.25f, 0.35f);
        SendWalking(horse.WalkingComponent, withRider ? WalkSpeed : GallopSpeed);
        return true;
    }

    void RecycleArrivals()
    {
        // Backwards, because RemoveAt shifts the later entries down.
        for (var i = underWay.Count - 1; i >= 0; i--)
        {
            var (horse, saddle, bridle, rider) = underWay[i];
            if (horse.WalkingComponent.IsWalking) continue;

            underWay.RemoveAt(i);
            Park(horse);
            horses.PutBack(horse);
            Park(saddle);
            saddles.PutBack(saddle);
            Park(bridle);
            bridles.PutBack(bridle);
            if (rider is not null) People.PutBackInWaitingList(rider);
        }
    }
}
