namespace Quarn.Characters;

/// <summary>The record of a chameleon. Saved in the middle of a shift, it loads with the colours it was heading for.</summary>
public sealed class SerializableChameleonPet : SerializablePet
{
    Color32 primaryColor, secondaryColor;
    bool isRainbow;

    ChameleonPet Chameleon => (ChameleonPet)Live;

    public override RecordType GetUniqueID() => RecordType.ChameleonPet;

    public override void Write(SaveDataWriter writer)
    {
        writer.WriteColor32(primaryColor);
        writer.WriteColor32(secondaryColor);
        writer.WriteBool(isRainbow);
        base.Write(writer);
    }

    public override void Read(SaveDataReader reader)
    {
        primaryColor = reader.ReadColor32();
        secondaryColor = reader.ReadColor32();
        isRainbow = reader.ReadBool();
        base.Read(reader);
    }

    public override void Save()
    {
        primaryColor = (Color32)Chameleon.TargetPrimaryColor;
        secondaryColor = (Color32)Chameleon.TargetSecondaryColor;
        isRainbow = Chameleon.IsRainbow;
        base.Save();
    }

    public override void Load()
    {
        Chameleon.TargetPrimaryColor = primaryColor;
        Chameleon.TargetSecondaryColor = secondaryColor;
        Chameleon.IsRainbow = isRainbow;
        base.Load();
    }
}
