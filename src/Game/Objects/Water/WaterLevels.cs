namespace Quarn.Objects;

/// <summary>
/// The world heights of a water at one thing. A water is a patch of the picture, as a floor is: the thing's foot stays above
/// the patch's bottom, and its water line below the patch's top.
/// </summary>
/// <param name="Body">The thing's ground box, measured upright.</param>
/// <param name="Draught">How far the water line lies above the foot where there is room for that.</param>
readonly record struct WaterLevels(Rect Body, float Bottom, float Top, float Draught, bool Floats)
{
    const float AboveBottom = 0.01f; // Keeps a foot on the bottom clearly inside the water, also after a save.

    /// <summary>In water shallower than the draught, the thing stands on the bottom and the line lies at the top.</summary>
    public float Line => MathF.Min(MathF.Max(Body.Min.Y, Bottom) + Draught, Top);

    public static WaterLevels Of(PlaysetObject thing, SurfaceCollider water)
    {
        var body = thing.UprightFootprint;
        var (bottom, top) = water.SpanUnder(body);
        var floats = thing.Water.ShouldIFloat();
        var (depth, afloat) = (water.WorldSurface!.WaterDepth, body.Height * thing.Water.WaterFloatHeight);
        var draught = !floats ? depth : water.IsShallow ? MathF.Min(depth, afloat) : afloat;
        return new(body, bottom + AboveBottom, top, draught, floats);
    }

    /// <summary>Where a fall to this point ends: for a floater at its draught, for any other thing at the water's top.</summary>
    /// <param name="draught">How far above its foot the thing is sorted on its way.</param>
    public static Vector2 LandingPoint(PlaysetObject thing, SurfaceCollider water, Vector2 point, out float draught)
    {
        // A packed raft is measured as it will be once it has unfolded.
        var detector = thing.WorldCollisionDetector;
        var ownBox = thing.WorldCollisionDetector.GroundCollisionBox;
        detector.GroundCollisionBox = thing.Node.Get<RaftAttachToWater>()?.AlternateWorldCollisionArea ?? ownBox;

        using var trial = new Trial(thing.Node);
        var landing = thing.StandingPlace(water.Collider, point);
        thing.Node.Position2D = landing;
        var levels = Of(thing, water);
        detector.GroundCollisionBox = ownBox;
        var foot = levels.Body.Min.Y;
        draught = levels.Floats ? levels.Draught : 0f;

        landing.Y += MathF.Max(MathF.Min(foot, levels.Top - draught), levels.Bottom) - foot;
        return landing;
    }
}
