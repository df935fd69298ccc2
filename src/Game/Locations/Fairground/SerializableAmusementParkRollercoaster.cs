/*
 * Keeps each car's distance along the circuit. Load only hands the list over: the coaster's Start
 * reads it when it builds the car positions, so Load has to come first.
 */
namespace Quarn.Locations;

public sealed class SerializableAmusementParkRollercoaster : PartRecordOf<AmusementParkRollercoaster>
{
    List<float> carsDistFromStart = [];

    public override int GetUniqueID() => 41;

    protected override void ExchangeOwn(SaveData file) =>
        carsDistFromStart = file.ShortList(carsDistFromStart, static (file, distance) => (float)file.Double(distance));

    protected override void Save(AmusementParkRollercoaster coaster) => carsDistFromStart = [.. coaster.GetCarsDistFromStart()];

    protected override void Load(AmusementParkRollercoaster coaster) => coaster.LoadedCarsDistFromStart = [.. carsDistFromStart];
}
