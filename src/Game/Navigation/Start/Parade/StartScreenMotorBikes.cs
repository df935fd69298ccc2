namespace Quarn.Navigation;

/// <summary>Motorbikes, whose riders wear the helmet that goes with the bike.</summary>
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

    protected override Character? ChooseRider() =>
        People.GetCharacterFromWaitingList(static rider => !rider.IsFantasy && rider.HatSpot.Worn.Count == 0);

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
}
