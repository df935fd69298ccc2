namespace Quarn.Characters;

/// <summary>The record of a chameleon. Saved in the middle of a shift, it loads with the colours it was heading for.</summary>
public sealed class SerializableChameleonPet : SerializablePet
{
    Color32 primaryColor, secondaryColor;
    bool isRainbow;

    ChameleonPet Chameleon => (ChameleonPet)Live;

    public override int GetUniqueID() => 37;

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

    protected override void Exchange(SaveData file)
    {
        primaryColor = file.Color32(primaryColor);
        secondaryColor = file.Color32(secondaryColor);
        isRainbow = file.Bool(isRainbow);
        base.Exchange(file);
    }
}
