using static Quarn.Attachment.TemporaryFlyingObject;

namespace Quarn.Locations;

/// <summary>One picture of food that a <see cref="FoodLauncher"/> throws again and again.</summary>
sealed class FlyingFood(Node node)
{
    const float FastestSpin = 400f; // Degrees a second.

    readonly SvgMeshInterface picture = node.CreateChild("Drawing").Add<SvgMeshInterface>();
    Vector2 start, control, goal;
    float seconds, elapsed, spin;

    public Node Node => node;

    /// <summary>The item of the food's template, which never wakes.</summary>
    public Item Food { get; private set; } = null!;

    public bool IsFlying => picture.Drawing is not null;

    public void Throw(Item food, Vector3 from, Vector2 to, float heightOffset, float flyTime)
    {
        Food = food;
        picture.Drawing = food.ScaleComponent.ScaleTransform!.Need<SvgMeshInterface>().Drawing;
        picture.Node.LocalXY = -food.WorldCollisionDetector.GroundCollisionBox!.LocalRect.Center; // It spins about its middle.
        node.Position = from;
        node.LocalAngle = 0f;

        (start, goal) = (from.XY, to);
        control = (start + goal) / 2f + new Vector2(0f, heightOffset);
        seconds = Motions.SecondsOfThrow(start, control, goal, flyTime);
        elapsed = 0f;
        spin = Game.Random.Range(-FastestSpin, FastestSpin);
    }

    /// <returns>Whether it has now landed, and is no longer shown.</returns>
    public bool FlyOn(float dt)
    {
        elapsed += dt;
        node.Position2D = BezierPos(start, control, goal, Maths.Clamp01(elapsed / seconds));
        node.LocalAngle += spin * dt;
        if (elapsed >= seconds) picture.ResetMesh();
        return !IsFlying;
    }
}
