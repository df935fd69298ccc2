/*
 * Drives one tractor with its harvester past a list of stops, over and over. Advance does nothing
 * while standFor runs down, then ends a pending harvest, moves on and checks the next stop.
 * ReachStop starts either a harvest, which FinishHarvest completes after the halt, or an
 * unloading. The crops gathered in between are held in load, and BeginAgain starts the next round.
 */
namespace Quarn.Navigation;

/// <summary>A tractor with a driver of its own, which harvests each ripe plant on its way and halts to unload.</summary>
public sealed class StartScreenTractor : ParadeMember
{
    const float TractorSpeed = 3f;
    const string Hopper = "Body/Hopper"; // The harvester's part in which the produce is heaped.
    const float StandStillTime = 1.5f;
    const float SecondsBeforeFirstTurn = 2f, SecondsBetweenTurns = 1f;

    [Authored] public Template Tractor = null!, Harvester = null!;
    [Authored] public StartScreenCharacters.StartScreenCharacterStrings Driver = new();

    /// <summary>In driving order.</summary>
    [Authored] public TractorStop[] TractorStops = [];

    readonly List<ParadeCrop> load = [];
    Item tractor = null!, harvester = null!;
    Character driver = null!;
    TractorSpot hitch = null!;
    float standFor = SecondsBeforeFirstTurn;
    /// <summary>
    /// Only the stop at this index is compared with the harvester, which is why the stops must be
    /// in driving order.
    /// </summary>
    int stopIndex;
    ParadeCrop? beingHarvested;

    [Reported] public int PlantsLoaded => load.Count;

    protected override void MakeCopies()
    {
        tractor = Copy<Item>(Tractor);
        harvester = Copy<Item>(Harvester);
        hitch = tractor.Node.GetInChildren<TractorSpot>()!;
        driver = People.Make(Driver);
    }

    protected override void Begin()
    {
        harvester.AttachTo(hitch.Node);
        tractor.Carry(driver);
    }

    protected override void Advance(float dt)
    {
        standFor -= dt;
        if (standFor > 0f) return;

        // Runs in the first frame after the halt: a harvest begun in ReachStop ends about 1.5
        // seconds later, just before the tractor moves.
        if (beingHarvested is { } crop) FinishHarvest(crop);
        if (hitch.Wheels is { IsPlaying: false } wheels) wheels.PlayForever(0);
        tractor.Node.LocalX += TractorSpeed * dt;

        // Measured at the harvester, not the tractor, so that the tool stands at the plant.
        if (stopIndex < TractorStops.Length && harvester.Node.X >= TractorStops[stopIndex].Node.X) ReachStop();
        else if (tractor.Node.LocalX >= EndPosition.X) BeginAgain();
    }

    void ReachStop()
    {
        // The index moves on even if the plant is unripe, so the tractor passes it without halting
        // and does not test it again this round.
        var stop = TractorStops[stopIndex++];
        if (stop.Grower is { IsFullyGrown: false }) return;

        standFor = StandStillTime;
        hitch.Wheels?.Stop(0);
        beingHarvested = stop.Grower;
        if (beingHarvested is null) Unload(stop);
        else harvester.Node.Need<TractorTool>().Work();
    }

    void FinishHarvest(ParadeCrop crop)
    {
        beingHarvested = null;
        harvester.Node.Need<TractorTool>().Rest();
        // The layer is the count before adding: the first crop gets 0, the second 1.
        crop.Harvest(harvester.Node.Find(Hopper)!, layer: load.Count);
        load.Add(crop);
    }

    void Unload(TractorStop stop)
    {
        // Reverses the layers of the hopper: of three crops, the first loaded gets layer 2 and the
        // last gets 0.
        for (var i = 0; i < load.Count; i++) load[i].Deliver(stop.Heap ?? stop.Node, layer: load.Count - 1 - i);
        load.Clear();
    }

    void BeginAgain()
    {
        Place(tractor, StartPosition.X);
        stopIndex = 0;
        standFor = SecondsBetweenTurns;
        Departures++;
    }
}
