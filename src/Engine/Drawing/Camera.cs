namespace Quarn.Engine;

/// <summary>Looks flat along +z. Its conversions follow pan, zoom and turn at once.</summary>
/// <remarks>Screen units and view fractions (0 to 1) count from the lower left. Depth is distance from the camera.</remarks>
public sealed class Camera : Component
{
    /// <summary>Half the height of the view, in world units.</summary>
    [Authored] public float Size { get; set; } = 6f;

    [Authored] public float Near { get; set; }

    [Authored] public float Far { get; set; } = 1300f;

    /// <summary>
    /// The colour to clear to; null keeps what earlier cameras drew. The main camera's darkens with the global light.
    /// </summary>
    [Authored] public Color? Background { get; set; }

    [Authored] public LayerMask LayerMask { get; set; } = LayerMask.All;

    /// <summary>A camera with a higher order draws later, over the others.</summary>
    [Authored] public int Order { get; set; }

    /// <summary>
    /// True for the camera that the child plays through; false for those of canvases, mirrors and photos.
    /// </summary>
    [Authored] public bool IsMain { get; set; } = true;

    /// <summary>Applied last, to a picture that runs from -1 to 1 both ways: a mirror scales x by -1.</summary>
    public Matrix3x2 Projection { get; set; } = Matrix3x2.Identity;

    /// <summary>Width over height, for a camera whose picture has another shape than the screen.</summary>
    public float? OwnAspect { get; set; }

    public float Aspect => OwnAspect ?? World.Screen.Aspect;

    public Vector2 HalfSize => new(Size * Aspect, Size);

    /// <summary>The upright rectangle around the part of the world that it shows.</summary>
    public Rect WorldRect => new Rect(-Vector2.One, Vector2.One).Transformed(PictureToWorld);

    /// <summary>From the world to a picture that runs from -1 to 1 both ways.</summary>
    public Matrix3x2 WorldToPicture =>
        Matrix3x2.CreateTranslation(-Node.Position2D) * Matrix3x2.CreateRotation(-Radians)
        * Matrix3x2.CreateScale(Vector2.One / HalfSize) * Projection;

    Matrix3x2 PictureToWorld =>
        (Matrix3x2.Invert(Projection, out var back) ? back : Matrix3x2.Identity)
        * Matrix3x2.CreateScale(HalfSize) * Matrix3x2.CreateRotation(Radians) * Matrix3x2.CreateTranslation(Node.Position2D);

    float Radians => float.DegreesToRadians(Node.Angle);

    public Vector2 ViewToWorld(Vector2 view) => Vector2.Transform(view * 2f - Vector2.One, PictureToWorld);

    public Vector3 ViewToWorld(Vector2 view, float depth) => new(ViewToWorld(view), Node.Z + depth);

    public Vector2 WorldToView(Vector2 world) => (Vector2.Transform(world, WorldToPicture) + Vector2.One) / 2f;

    public Vector2 ScreenToView(Vector2 screen) => screen / World.Screen.Size;

    public Vector2 ViewToScreen(Vector2 view) => view * World.Screen.Size;

    public Vector2 ScreenToWorld(Vector2 screen) => ViewToWorld(ScreenToView(screen));

    public Vector2 WorldToScreen(Vector2 world) => ViewToScreen(WorldToView(world));

    protected internal override void TurnedOn() => World.Stage.Add(this);

    protected internal override void TurnedOff() => World.Stage.Remove(this);
}
