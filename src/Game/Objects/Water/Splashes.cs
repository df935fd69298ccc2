/*
 * Plays the one-off effects of a thing crossing a water's surface, and lays the rings that Wake
 * also uses while dragging. Effects are placed by the thing's water line, so Immersion sets that
 * line before a landing and calls OnLeaving before it clears its water state. Without the water
 * resource package nothing is shown.
 */
namespace Quarn.Objects;

/// <summary>What is seen and heard when a thing enters or leaves water. Every effect removes itself.</summary>
static class Splashes
{
    const float SplashSpeed = 10f;
    const float CrownWidening = 1.1f, NarrowestCrown = 2f, CrownHeight = 2.55f, CrownLift = 0.435f;
    const float BeforeWater = 0.005f;

    /// <summary>The middle of the thing's water line.</summary>
    public static Vector2 MiddleOf(PlaysetObject thing) =>
        new(thing.WorldCollisionDetector.GetWidthTestArea()!.GetWorldCenter().X, thing.Water.WaterLineHeight);

    public static void OnLanding(PlaysetObject thing, SurfaceCollider water, float speed)
    {
        if (LoadingManager.ScreenIsFading || ResourcePackageWater.Instance is not { } package) return;

        var point = MiddleOf(thing);
        var detector = thing.WorldCollisionDetector;
        // Comes after the early return, so a landing during a screen fade is silent too.
        thing.PlayDropSound();
        Ripple(package.SplashRipple, water, point);
        if (thing.Water.HasSunk) package.PfxSinkingBubbles?.Instantiate(thing.Node).Position2D = point;
        // Effects add up with speed: 8 gives rings only, 12 adds the splash, and 30 also passes
        // PlungeSpeed and gets the crown below.
        if (speed > SplashSpeed) package.PfxSplash?.BurstAt(point);
        if (speed <= Floating.PlungeSpeed) return;

        // A load 3 wide gives a crown of 3.3; one 1 wide would give 1.1 and is raised to 2.
        var width = MathF.Max(CrownWidening * detector.BoxWithLoad.Width, NarrowestCrown);
        package.WaterLineDetach?.BurstAt(point + new Vector2(0f, CrownLift)).LocalScale = new(width, CrownHeight, 1f);
        package.PfxSinkingBubblesSort?.Instantiate(thing.Node).Position2D = point with { Y = detector.Footprint.Min.Y };
    }

    public static void OnLeaving(PlaysetObject thing, SurfaceCollider water)
    {
        if (ResourcePackageWater.Instance is not { } package) return;

        // A dragged thing may already be past the water's edge, so the point is pulled back into
        // its bounds.
        var point = water.Collider.Bounds.Clamp(MiddleOf(thing));
        if (package.WaterLineDetach?.BurstAt(point) is { } crown)
            crown.LocalScale = crown.LocalScale with { X = thing.WorldCollisionDetector.BoxWithLoad.Width };
        Ripple(package.SplashRipple, water, point);
    }

    /// <summary>Lays rings on the water, behind all that is in it.</summary>
    public static void Ripple(Template? rings, SurfaceCollider water, Vector2 point, bool isMirrored = false)
    {
        if (rings?.Instantiate(water.Node) is not { } node) return;

        node.Position = point.WithZ(water.Node.Z - BeforeWater);
        node.LocalScale = new(isMirrored ? -1f : 1f, 1f, 1f);
    }
}
