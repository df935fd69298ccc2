/*
 * Keeps a belt's speed and direction in a save, speed first.
 */
namespace Quarn.Behaviours;

public sealed class SerializableConveyorBelt : RecordOf<ConveyorBelt>
{
    ConveyorBelt.SpeedEnum currentSpeed;
    ConveyorBelt.MotionEnum motion;

    public override int GetUniqueID() => 33;

    protected override void ExchangeOwn(SaveData file)
    {
        currentSpeed = file.Enum(currentSpeed);
        motion = file.Enum(motion);
    }

    protected override void Save(ConveyorBelt belt)
    {
        currentSpeed = belt.CurrentSpeed;
        motion = belt.Motion;
    }

    protected override void Load(ConveyorBelt belt)
    {
        // An undefined speed becomes None, which the belt's Update raises to Slow if there is
        // power and a direction.
        belt.CurrentSpeed = Enum.IsDefined(currentSpeed) ? currentSpeed : default;
        // The sign alone counts, so a stored 5 loads as Forward.
        belt.Motion = (ConveyorBelt.MotionEnum)Math.Sign((int)motion);
    }
}
