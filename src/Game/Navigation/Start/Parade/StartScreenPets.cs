/*
 * Keeps a lane of tappable pets moving by using the same copies again and again. MakeCopies only
 * collects them; Begin switches them on where wanted, hands them to the roster and spreads a first
 * line over the lane. From then on Advance parks those that stopped walking and sends one from the
 * start, each time its timer runs out.
 */
namespace Quarn.Navigation;

/// <summary>Pets that waddle by in a lane of their own. They answer a tap.</summary>
public sealed class StartScreenPets : ParadeMember
{
    [Authored] public Template[] Pets = [];
    [Authored] public float DistanceBetweenPets = 3.8f;
    [Authored] public RangeFloat TimeUntilNextPet = new(2.5f, 3f);
    [Authored] public RangeFloat WalkSpeedRange = new(3.3f, 3.7f);

    /// <summary>Pets that a tap switches on and off set out switched on.</summary>
    [Authored] public bool PetsStartTapped;

    readonly Roster<Pet> roster = new();
    readonly List<Pet> pets = [];
    float secondsToNext;

    protected override void MakeCopies()
    {
        foreach (var template in Pets) pets.Add(Copy<Pet>(template, takesTaps: true));
    }

    protected override void Begin()
    {
        foreach (var pet in pets)
        {
            if (PetsStartTapped && pet.Tappable.Enabled) pet.Tappable.TurnOn(silently: false, remotely: false);
            roster.Add(pet);
        }
        foreach (var x in LinePlaces(DistanceBetweenPets)) Send(x);
    }

    protected override void Advance(float dt)
    {
        secondsToNext -= dt;
        if (secondsToNext > 0f || PlayWasPressed) return;

        // Set before anything is sent, so an empty roster costs a whole interval and is not asked
        // again every frame.
        secondsToNext = TimeUntilNextPet.GetRandomValueInRange();
        // Pets that have arrived stay where they stopped until this turn. Going backwards keeps
        // the indexes valid if PutBack shortens Visible.
        for (var i = roster.Visible.Count - 1; i >= 0; i--)
        {
            var pet = roster.Visible[i];
            if (pet.WalkingComponent.IsWalking) continue;

            Park(pet);
            roster.PutBack(pet);
        }
        // Counts only pets that really set out here, not the line placed by Begin.
        if (Send(StartPosition.X)) Departures++;
    }

    bool Send(float x)
    {
        if (roster.Take() is not { } pet) return false;

        Place(pet, x);
        pet.WalkingComponent.StepSeconds = new(0.3f, 0.4f);
        SendWalking(pet.WalkingComponent, WalkSpeedRange);
        return true;
    }
}
