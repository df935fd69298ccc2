/*
 * Saves the angle of the wheel's frame alone, since the wheel's Start hangs the baskets from their
 * slots.
 */
namespace Quarn.Locations;

public sealed class SerializableFerrisWheel : RecordOf<FerrisWheel>
{
    float wheelFrameRotationZ;

    public override int GetUniqueID() => 39;

    protected override void ExchangeOwn(SaveData file) => wheelFrameRotationZ = file.Float(wheelFrameRotationZ);

    protected override void Save(FerrisWheel wheel) => wheelFrameRotationZ = wheel.WheelFrame.Angle;

    protected override void Load(FerrisWheel wheel) => wheel.WheelFrame.Angle = wheelFrameRotationZ;
}
