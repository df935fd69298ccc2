namespace Quarn.Places;

/// <summary>Draws the place reversed, beneath the main picture. A mirror is a hole in the wall that shows it.</summary>
/// <remarks>The main camera must have no background. The template Mirror has the hole and this camera.</remarks>
public sealed class MirrorCamera : Component
{
    /// <summary>The colour of the glass by day, where it reflects nothing.</summary>
    [Authored] public Color MaxColor = new(0.8509f, 0.8745f, 0.8823f);

    /// <summary>The hole in the wall.</summary>
    [Authored] public SVGMeshComponent Glass = null!;

    static readonly Matrix3x2 ReversedAndNarrowed = Matrix3x2.CreateScale(-0.9f, 1f);

    Vector2 start;

    /// <summary>What shows where the glass reflects nothing. In a lit room it is light at night, too.</summary>
    public Color Background => MaxColor * World.Stage.Globals.ParticleLightAt(Glass.Bounds.Center.XY);

    protected override void Created()
    {
        var camera = Node.Need<Camera>();
        camera.IsMain = false;
        camera.Order = -1;
        camera.Background = MaxColor;
        camera.Projection = ReversedAndNarrowed;
        start = Node.Position2D;
    }

    protected override void TurnedOn() => World.Stage.AboutToDraw += FollowMainCamera;

    protected override void TurnedOff() => World.Stage.AboutToDraw -= FollowMainCamera;

    void FollowMainCamera()
    {
        Node.Need<Camera>().Background = Background;
        if (Game.MainCamera is { Node: var main }) Node.Position2D = start + new Vector2(-main.X, main.Y);
    }
}
