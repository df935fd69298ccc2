namespace Quarn.Qa;

/// <summary>The window in which a session can be watched.</summary>
public interface IDisplay
{
    int Draws { get; }

    int Triangles { get; }

    /// <summary>Hands the world what the window reported.</summary>
    /// <exception cref="OperationCanceledException">The window was closed.</exception>
    void Pump(World world);

    /// <summary>Draws without waiting for the screen. False when it passed over this step to catch up.</summary>
    bool TryDraw(World world);

    /// <summary>Shows what was drawn, which may wait for the screen.</summary>
    void Present();

    void SavePicture(World world, string path);

    void Save(Texture picture, string path);
}
