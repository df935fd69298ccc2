namespace Quarn.Locations;

/// <summary>A picture of the real scene. Screens and prints share its bytes, which never change.</summary>
/// <param name="Pixels">Red, green, blue and alpha, in rows from the bottom.</param>
public sealed record Photo(byte[] Pixels, int Width, int Height)
{
    /// <summary>A photo's height, as a share of the screen's.</summary>
    public const float UsualScreenShare = 0.2f;

    /// <summary>What the camera sees at this moment, from the main camera's depth and through its layers.</summary>
    /// <param name="shape">Only its width and height count: they give the photo's aspect.</param>
    public static Texture Expose(Camera camera, CollisionArea shape, float screenShare = UsualScreenShare)
    {
        var rows = Game.Screen.Height * screenShare;
        var (width, height) = ((int)(shape.BoxTestRect.Width * rows / shape.BoxTestRect.Height), (int)rows);
        var ownZ = camera.Node.Z;
        if (Game.MainCamera is { } main)
        {
            camera.Node.Z = main.Node.Z;
            camera.Near = main.Near;
            camera.Far = main.Far;
            camera.LayerMask = main.LayerMask;
        }
        camera.OwnAspect = width / (float)height;
        var seen = Game.Platform.PictureTaker.Take(camera, width, height);
        camera.Node.Z = ownZ; // A flash on the camera's node would be out of sight back there.
        return seen;
    }

    public static Photo ShownOn(DrawSurfacePrintout screen)
    {
        var (width, height) = screen.GetDimensions();
        return new(screen.GetPixels(), width, height);
    }

    public void ShowOn(DrawSurfacePrintout screen) => screen.ApplyPixels(Pixels, Width, Height);

    public void PrintOn(Item paper)
    {
        if (paper.Node.GetInChildren<DrawSurfacePrintout>() is { } printout) ShowOn(printout);
        else Log.Error($"{paper} was expected to contain a DrawSurfacePrintout-component, but did not!");
    }
}
