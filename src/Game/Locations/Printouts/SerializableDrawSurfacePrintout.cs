/*
 * Carries a printout's pixels and size to and from a save. Saving borrows the printout's own
 * array, and loading goes through ApplyPixels, so bytes that don't match the size give an empty
 * picture.
 */
namespace Quarn.Locations;

public sealed class SerializableDrawSurfacePrintout : RecordOf<DrawSurfacePrintout>
{
    byte[] pixels = [];
    int width, height;

    public override int GetUniqueID() => 6;

    protected override void ExchangeOwn(SaveData file)
    {
        pixels = file.Bytes(pixels);
        width = file.Int(width);
        height = file.Int(height);
    }

    protected override void Save(DrawSurfacePrintout printout)
    {
        pixels = printout.GetPixels();
        (width, height) = printout.GetDimensions();
    }

    protected override void Load(DrawSurfacePrintout printout) => printout.ApplyPixels(pixels, width, height);
}
