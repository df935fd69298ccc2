namespace Quarn.Locations;

public sealed class SerializableFoodProductMachine : SerializableBaseCC
{
    int serializedRecipeIndex;

    FoodProductMachine Machine => (FoodProductMachine)Live;

    public override RecordType GetUniqueID() => RecordType.FoodProductMachine;

    public override void Write(SaveDataWriter writer)
    {
        writer.WriteInt(serializedRecipeIndex);
        base.Write(writer);
    }

    public override void Read(SaveDataReader reader)
    {
        serializedRecipeIndex = reader.ReadInt();
        base.Read(reader);
    }

    public override void Save()
    {
        serializedRecipeIndex = Machine.SelectedRecipeIndex;
        base.Save();
    }

    public override void Load()
    {
        Machine.SerializedRecipeIndex = serializedRecipeIndex;
        base.Load();
    }
}
