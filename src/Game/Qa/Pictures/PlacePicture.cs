/*
 * Photographs the open place in window-sized pieces and joins them into one texture. Paint
 * measures the area with Extent, builds a second camera modelled on the main one, and moves it in
 * steps of one window, left to right and then upwards, while Paste copies each shot to its spot.
 * The marks are drawn before the first shot, and both they and the camera are destroyed after the
 * last.
 */
namespace Quarn.Qa;

/// <summary>Paints the whole of the open place as one wide picture, joined from as many windowfuls as it takes.</summary>
public static class PlacePicture
{
    const int CurveSamples = 100;

    /// <summary>A world unit gets as many pixels as it has in the window.</summary>
    public static Texture Paint(Marks marks)
    {
        var main = Game.MainCamera ?? throw new RobotException("There is no camera here.");
        var extent = Extent(main);
        var window = Game.Screen.WindowSize;
        // Size is half the height in view, so a window 720 pixels high with Size 5 gives 720 / 10
        // = 72 pixels per unit.
        var pixelsPerUnit = window.Y / (2f * main.Size);
        var whole = new Texture((int)(extent.Width * pixelsPerUnit), (int)MathF.Round(extent.Height * pixelsPerUnit));

        var camera = CameraLike(main, window.X / window.Y);
        var markings = Markings.Draw(marks, main);
        for (var y = 0; y < whole.Height; y += (int)window.Y)
        {
            for (var x = 0; x < whole.Width; x += (int)window.X)
            {
                // The node marks the middle of the view and x, y the piece's lower left corner,
                // hence the half window.
                camera.Node.Position2D = extent.Min + (new Vector2(x, y) + window / 2f) / pixelsPerUnit;
                Paste(Game.Platform.PictureTaker.Take(camera, (int)window.X, (int)window.Y), whole, x, y);
            }
        }
        markings.DestroyAtOnce();
        camera.Node.DestroyAtOnce();
        return whole;
    }

    /// <summary>All that scrolling can show, with the hidden part and the whole of a slope.</summary>
    static Rect Extent(Camera main)
    {
        if (ScrollingBackground.GetInstance() is not { } background) return main.WorldRect;

        var range = background.TouchArea.WorldRect;
        if (background.AlternativeTouchArea is { } hidden) range = range.Including(hidden.WorldRect);
        // 101 samples include both ends of the curve. Heights from 0 to 3 with Size 5 give a
        // picture from -5 to 8; without a curve the height is 0.
        var heights = Enumerable.Range(0, CurveSamples + 1)
            .Select(sample => background.CameraPosYCurve?.Evaluate(sample / (float)CurveSamples) ?? 0f).ToList();
        return new(new(range.Min.X, heights.Min() - main.Size), new(range.Max.X, heights.Max() + main.Size));
    }

    static Camera CameraLike(Camera main, float aspect)
    {
        var node = Game.World.CreateNode("Picture camera");
        node.Z = main.Node.Z;
        // A null background stays null when multiplied by the light, so the mirror camera's colour
        // or else black replaces it.
        return node.Add(new Camera
        {
            On = false,
            Size = main.Size,
            Near = main.Near,
            Far = main.Far,
            LayerMask = main.LayerMask,
            Background = main.Background * Game.World.Stage.Globals.Light
                ?? Game.Scenes.Find<MirrorCamera>()?.Background ?? Color.Black,
            IsMain = false,
            OwnAspect = aspect,
        });
    }

    static void Paste(Texture piece, Texture whole, int left, int bottom)
    {
        // The last piece may overhang: with 3000 pixels in all and a window of 1280, the piece at
        // 2560 gives 440 columns.
        var width = Math.Min(piece.Width, whole.Width - left);
        for (var row = 0; row < Math.Min(piece.Height, whole.Height - bottom); row++)
            piece.Pixels.AsSpan(row * piece.Width, width).CopyTo(whole.Pixels.AsSpan((bottom + row) * whole.Width + left));
    }
}
