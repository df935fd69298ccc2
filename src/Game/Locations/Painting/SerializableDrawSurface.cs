/*
 * Carries a surface's picture between the board and the save data as raw pixel bytes, which are
 * empty when there is no picture.
 */
namespace Quarn.Locations;

public sealed class SerializableDrawSurface : RecordOf<DrawSurface>
{
    byte[] drawSurfacePixels = [];

    public override int GetUniqueID() => 5;

    protected override void ExchangeOwn(SaveData file) => drawSurfacePixels = file.Bytes(drawSurfacePixels);

    protected override void Save(DrawSurface board) => drawSurfacePixels = board.SavePicture();

    protected override void Load(DrawSurface board) => board.LoadPicture(drawSurfacePixels);
}
