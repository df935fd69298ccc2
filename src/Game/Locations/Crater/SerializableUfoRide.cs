/*
 * Saves the wheel's angle alone and loads it through RotateRide, so that the sticks and the couch
 * turn along with it.
 */
namespace Quarn.Locations;

public sealed class SerializableUfoRide : RecordOf<UfoRide>
{
    float rideRotationZ;

    public override int GetUniqueID() => 43;

    protected override void ExchangeOwn(SaveData file) => rideRotationZ = file.Float(rideRotationZ);

    protected override void Save(UfoRide ride) => rideRotationZ = ride.CurrentAngle;

    protected override void Load(UfoRide ride) => ride.RotateRide(rideRotationZ);
}
