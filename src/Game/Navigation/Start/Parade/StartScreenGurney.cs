/*
 * Adds an illness and a following doctor to the ride of a vehicle. Rider and doctor both come from
 * the people's roster: TakeRider borrows them, OnDriving keeps the doctor walking, and
 * HandBackRider returns them, the doctor in their own clothes.
 */
namespace Quarn.Navigation;

/// <summary>A gurney with somebody ill on it, and a doctor who hurries after it.</summary>
public sealed class StartScreenGurney() : StartScreenVehicles(speed: 5f, secondsBetweenTurns: 2f)
{
    const float WayBeyondEnd = 5f;

    [Authored] public float DoctorWalkSpeed = 10f;
    [Authored] public float DoctorDistance = 2.4f;
    [Authored] public Template? DoctorClothes;

    Character? doctor;
    CharacterFeatureClothesAsset? ownClothes;

    protected override float EndX => EndPosition.X + WayBeyondEnd;

    protected override void TakeRider()
    {
        base.TakeRider();
        Rider?.Health.AddHealthState(HealthComponent.GetRandomOrdinaryDisease(), silently: true);
        doctor = People.GetCharacterFromWaitingList(static one => one.Age is AgeSetting.Adult or AgeSetting.Old);
        if (doctor is null) return;

        Place(doctor, StartPosition.X - DoctorDistance);
        // Must be read before the coat goes on, or the coat would be taken for the doctor's own
        // clothes.
        ownClothes = doctor.MyClothingSpot.CurrentClothingObject?.ClothingComponent.Outfit;
        if (ParadeStylist.OutfitOf(DoctorClothes) is { } coat) doctor.MyClothingSpot.ShowOutfit(coat);
        // Under this node the doctor's shadow follows the gurney's lane, not the people's.
        doctor.Node.SetParent(Node);
    }

    protected override void OnDriving()
    {
        // Only a doctor who stands still is sent off, so a walk under way is not restarted. Equal
        // ends of the range give a fixed speed.
        if (doctor is { WalkingComponent: { IsWalking: false } walking })
            SendWalking(walking, new(DoctorWalkSpeed, DoctorWalkSpeed));
    }

    protected override void HandBackRider()
    {
        base.HandBackRider();
        if (doctor is null) return;

        if (ownClothes is not null) doctor.MyClothingSpot.ShowOutfit(ownClothes);
        People.PutBackInWaitingList(doctor);
    }
}
