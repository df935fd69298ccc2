namespace Quarn.Navigation;

/// <summary>Motorbikes with their lamps on, whose riders wear the helmet that goes with the bike.</summary>
public sealed class StartScreenMotorBikes() : StartScreenVehicles(speed: 5f, secondsBetweenTurns: 2f)
{
    /// <summary>One for each vehicle.</summary>
    [Authored] public Template[] Helmets = [];

    readonly List<Item> helmets = [];

    protected override void MakeCopies()
    {
        base.MakeCopies();
        helmets.AddRange(Helmets.Select(template => Copy<Item>(template)));
        Current = Game.Random.Range(0, Vehicles.Length);
    }

    protected override void SetUp(Item vehicle)
    {
        base.SetUp(vehicle);
        vehicle.Node.GetInChildren<SceneLamp>()?.Tappable.TurnOn(silently: true, remotely: false);
    }

    // The handlebar is drawn where a grown-up's hand is.
    protected override Character? ChooseRider() =>
        People.GetCharacterFromWaitingList(static one => CanWearHelmet(one) && one.Age is AgeSetting.Adult or AgeSetting.Old)
        ?? People.GetCharacterFromWaitingList(CanWearHelmet);

    protected override void TakeRider()
    {
        base.TakeRider();
        Rider?.HatSpot.PutOn(helmets[Current]);
    }

    protected override void HandBackRider()
    {
        Park(helmets[Current]);
        base.HandBackRider();
    }

    static bool CanWearHelmet(Character one) => !one.IsFantasy && one.HatSpot.Worn.Count == 0;
}
