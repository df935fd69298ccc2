/*
 * Carries the selected recipe of a machine through a save: Save reads SelectedRecipeIndex,
 * ExchangeOwn passes the number through the file, and Load hands it to SerializedRecipeIndex
 * instead.
 */
namespace Quarn.Locations;

public sealed class SerializableFoodProductMachine : RecordOf<FoodProductMachine>
{
    int serializedRecipeIndex;

    public override int GetUniqueID() => 24;

    protected override void ExchangeOwn(SaveData file) => serializedRecipeIndex = file.Int(serializedRecipeIndex);

    protected override void Save(FoodProductMachine machine) => serializedRecipeIndex = machine.SelectedRecipeIndex;

    protected override void Load(FoodProductMachine machine) => machine.SerializedRecipeIndex = serializedRecipeIndex;
}
