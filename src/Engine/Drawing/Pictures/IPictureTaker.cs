namespace Quarn.Engine;

/// <summary>Paints what a camera sees off screen, within the step, and reads it back.</summary>
public interface IPictureTaker
{
    /// <summary>An opaque picture of this very moment. The camera may be off; it should have the picture's aspect.</summary>
    Texture Take(Camera camera, int width, int height);
}

/// <summary>For a game without a window: every picture is filled with its camera's background.</summary>
public sealed class FlatPictureTaker : IPictureTaker
{
    public Texture Take(Camera camera, int width, int height)
    {
        var picture = new Texture(width, height);
        picture.Fill((Color32)((camera.Background ?? Color.Black) with { A = 1f }));
        return picture;
    }
}
