/*
 * Carries the last x-ray picture through a saved game: Save copies set and frame from the dentist,
 * ExchangeOwn passes them through the file, and Load returns them for Start to bring into range.
 */
namespace Quarn.Locations;

public sealed class SerializableXRayDentist : RecordOf<XRayDentist>
{
    XRayDentist.PictureSet set;
    int frame;

    public override int GetUniqueID() => 44;

    protected override void ExchangeOwn(SaveData file)
    {
        set = file.Enum(set);
        frame = file.Int(frame);
    }

    protected override void Save(XRayDentist dentist)
    {
        set = dentist.ShownSet;
        frame = dentist.ShownFrame;
    }

    protected override void Load(XRayDentist dentist)
    {
        dentist.ShownSet = set;
        dentist.ShownFrame = frame;
    }
}
