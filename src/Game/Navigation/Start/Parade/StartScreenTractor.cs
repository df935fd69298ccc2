namespace Quarn.Navigation;

/// <summary>A tractor with a driver of its own, which halts to harvest each ripe plant on its way.</summary>
public sealed class StartScreenTractor : ParadeMember
{
    const float TractorSpeed = 3f;
    const float StandStillTime = 1.5f;
    const float SecondsBeforeFirstTurn = 2f, SecondsBetweenTurns = 1f;

    [Authored] public Template Tractor = null!, Harvester = null!;
    [Authored] public StartScreenCharacters.StartScreenCharacterStrings Driver = new();

    /// <summary>In driving order.</summary>
    [Authored] public TractorStop[] TractorStops = [];

    Item tractor = null!, harvester = null!;
    Character driver = null!;
    TractorSpot hitch = null!;
    float standFor = SecondsBeforeFirstTurn;
    int stopIndex;
    bool isHarvesting;

    protected override void MakeCopies()
    {
        tractor = Copy<Item>(Tractor);
        harvester = Copy<Item>(Harvester);
        hitch = tractor.Node.GetInChildren<TractorSpot>()!;
        driver = People.Make(Driver);
    }

    protected override void Begin()
    {
        harvester.DepthSorting.AttachToParentDepthSorter(hitch.Node);
        tractor.Carry(driver);
    }

    protected override void Advance(float dt)
    {
        standFor -= dt;
        if (standFor > 0f) return;

        if (isHarvesting) FinishHarvest();
        if (hitch.Wheels is { IsPlaying: false } wheels) wheels.PlayForever(0);
        tractor.Node.LocalX += TractorSpeed * dt;

        if (stopIndex < TractorStops.Length && harvester.Node.X >= TractorStops[stopIndex].Node.X) ReachStop();
        else if (tractor.Node.LocalX >= EndPosition.X) BeginAgain();
    }

    void ReachStop()
    {
        if (!TractorStops[stopIndex].IsFullyGrown)
        {
            stopIndex++;
            return;
        }

        isHarvesting = true;
        standFor = StandStillTime;
        hitch.Wheels?.Stop(0);
        harvester.Node.Need<TractorTool>().Work();
    }

    void FinishHarvest()
    {
        isHarvesting = false;
        harvester.Node.Need<TractorTool>().Rest();
        TractorStops[stopIndex++].Harvest();
    }

    void BeginAgain()
    {
        Place(tractor, StartPosition.X);
        stopIndex = 0;
        standFor = SecondsBetweenTurns;
        Departures++;
    }
}
