using Silk.NET.OpenGL;
using Texture = Quarn.Engine.Texture;

namespace Quarn.Desktop;

/// <summary>Paints on a target of its own, so that the window's picture is left alone.</summary>
sealed class PictureTaker(GL gl, Painter painter, int mostSamples) : IPictureTaker
{
    readonly PaintTarget target = new(gl, mostSamples);
    readonly Picture picture = new();

    public Texture Take(Camera camera, int width, int height)
    {
        var size = new Vector2(width, height);
        camera.World.Stage.PrepareDrawing(camera);
        picture.Compose(camera);
        target.Begin(size);
        painter.Paint(picture, new(Vector2.Zero, size));
        return target.ReadBack();
    }
}
