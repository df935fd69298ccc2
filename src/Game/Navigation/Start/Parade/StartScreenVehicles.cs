namespace Quarn.Navigation;

/// <summary>Vehicles that take turns to cross the screen, each time with another of the parade's people.</summary>
public abstract class StartScreenVehicles(float speed, float secondsBetweenTurns) : ParadeMember
{
    [Authored] public Template[] Vehicles = [];

    readonly List<Item> vehicles = [];
    float timer;

    /// <summary>The index of the vehicle whose turn it is.</summary>
    protected int Current { get; set; }

    /// <summary>None when nobody was waiting.</summary>
    protected Character? Rider { get; private set; }

    protected virtual float EndX => EndPosition.X;

    protected override void MakeCopies() => vehicles.AddRange(Vehicles.Select(template => Copy<Item>(template)));

    protected override void Begin()
    {
        foreach (var vehicle in vehicles) SetUp(vehicle);
        TakeRider();
    }

    protected override void Advance(float dt)
    {
        timer += dt;
        if (timer < secondsBetweenTurns) return;

        var vehicle = vehicles[Current];
        vehicle.Node.LocalX += speed * dt;
        OnDriving();
        if (vehicle.Node.LocalX < EndX) return;

        timer = 0f;
        Departures++;
        Park(vehicle);
        HandBackRider();
        Current = (Current + 1) % vehicles.Count;
        TakeRider();
    }

    protected virtual void SetUp(Item vehicle) => vehicle.Node.GetInChildren<MeshAnimator>()?.PlayForever(0);

    protected virtual Character? ChooseRider() => People.GetCharacterFromWaitingList();

    protected virtual void OnDriving() { }

    protected virtual void TakeRider()
    {
        Rider = ChooseRider();
        if (Rider is not null) vehicles[Current].Carry(Rider);
    }

    protected virtual void HandBackRider()
    {
        if (Rider is not null) People.PutBackInWaitingList(Rider);
    }
}

public sealed class StartScreenOfficeChairs() : StartScreenVehicles(speed: 5f, secondsBetweenTurns: 1.5f);

public sealed class StartScreenSkateboards() : StartScreenVehicles(speed: 8f, secondsBetweenTurns: 1.5f)
{
    // A board's frames are no turning wheels: they show it on its edge and upright.
    protected override void SetUp(Item vehicle) { }

    protected override Character? ChooseRider() => People.GetCharacterFromReservedWaitingList();
}
