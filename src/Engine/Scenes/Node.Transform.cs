namespace Quarn.Engine;

// x goes right, y up, and smaller z is nearer. Angles are degrees, counter-clockwise, and read back as 0 to 360.
// World values are worked out when asked for, so every change counts at once.
public sealed partial class Node
{
    Vector3 localPosition;
    Vector3 localAngles;
    Vector3 localScale = Vector3.One;

    bool isStale = true;
    Matrix3x2 toWorld;
    float worldZ;
    float worldAngle;
    Vector3 worldScale;
    int placeVersion;

    public Vector3 LocalPosition
    {
        get => localPosition;
        set => Change(ref localPosition, value);
    }

    public Vector3 LocalScale
    {
        get => localScale;
        set => Change(ref localScale, value);
    }

    /// <summary>About x, y and z. Seen from the front, a turn about x or y only makes a thing narrower.</summary>
    public Vector3 LocalAngles
    {
        get => localAngles;
        set => Change(ref localAngles, new(Maths.WrapAngle(value.X), Maths.WrapAngle(value.Y), Maths.WrapAngle(value.Z)));
    }

    public float LocalAngle
    {
        get => localAngles.Z;
        set => LocalAngles = localAngles with { Z = value };
    }

    public Vector3 Position
    {
        get => new(Fresh.toWorld.Translation, worldZ);
        set => LocalPosition = Parent?.PointToLocal(value) ?? value;
    }

    /// <summary>The world place without depth. Setting it leaves z exactly as it is.</summary>
    public Vector2 Position2D
    {
        get => Fresh.toWorld.Translation;
        set => LocalPosition = new(Parent?.PointToLocal(value) ?? value, localPosition.Z);
    }

    public float X
    {
        get => Fresh.toWorld.M31;
        set => Position2D = Position2D with { X = value };
    }

    public float Y
    {
        get => Fresh.toWorld.M32;
        set => Position2D = Position2D with { Y = value };
    }

    public float Z
    {
        get => Fresh.worldZ;
        set => LocalPosition = localPosition with { Z = Parent?.DepthToLocal(value) ?? value };
    }

    /// <summary>The world angle: the sum of the local angles up the tree. Mirroring does not affect it.</summary>
    public float Angle
    {
        get => Fresh.worldAngle;
        set => LocalAngle = value - (Parent?.Angle ?? 0f);
    }

    /// <summary>The world scale: the product of the local scales up the tree.</summary>
    public Vector3 Scale
    {
        get => Fresh.worldScale;
        set
        {
            var above = Parent?.Scale ?? Vector3.One;
            LocalScale = new(
                above.X == 0f ? localScale.X : value.X / above.X,
                above.Y == 0f ? localScale.Y : value.Y / above.Y,
                above.Z == 0f ? localScale.Z : value.Z / above.Z);
        }
    }

    /// <summary>Where its own right points to in the world, mirrored with it. Its length is 1.</summary>
    public Vector2 Right => VectorToWorld(Vector2.UnitX).Normalized;

    /// <summary>Where its own up points to in the world, mirrored with it. Its length is 1.</summary>
    public Vector2 Up => VectorToWorld(Vector2.UnitY).Normalized;

    /// <summary>Takes local x and y to the world. Depth goes apart: <see cref="Z"/> plus the scaled local z.</summary>
    public Matrix3x2 ToWorld => Fresh.toWorld;

    /// <summary>Differs whenever the world place, angle or scale may have changed, so that others can cache by it.</summary>
    public int PlaceVersion => Fresh.placeVersion;

    Node Fresh => isStale ? Recompute() : this;

    public Vector2 PointToWorld(Vector2 local) => Vector2.Transform(local, ToWorld);

    public Vector3 PointToWorld(Vector3 local) => new(PointToWorld(local.XY), worldZ + local.Z * worldScale.Z);

    public Vector2 PointToLocal(Vector2 world) => VectorToLocal(world - Position2D);

    public Vector3 PointToLocal(Vector3 world) => new(PointToLocal(world.XY), DepthToLocal(world.Z));

    public Vector2 VectorToWorld(Vector2 local) => Vector2.TransformNormal(local, ToWorld);

    /// <summary>A node that is scaled to nothing gives zero.</summary>
    public Vector2 VectorToLocal(Vector2 world) =>
        Matrix3x2.Invert(ToWorld, out var toLocal) ? Vector2.TransformNormal(world, toLocal) : Vector2.Zero;

    float DepthToLocal(float z) => Scale.Z == 0f ? 0f : (z - worldZ) / worldScale.Z;

    void Change(ref Vector3 value, Vector3 next)
    {
        if (value == next) return;
        if (!float.IsFinite(next.X + next.Y + next.Z))
            throw new ArgumentException($"{Path} cannot be placed, turned or scaled by {next}.");

        value = next;
        MarkMoved();
    }

    void MarkMoved()
    {
        // Everything below a stale node is stale already.
        if (isStale) return;

        isStale = true;
        foreach (var child in children) child.MarkMoved();
    }

    Node Recompute()
    {
        var size = localScale.XY;
        if (localAngles.X != 0f || localAngles.Y != 0f)
            size *= Vector2.Cos(Vector2.DegreesToRadians(new(localAngles.Y, localAngles.X)));

        var right = Vector2.UnitX.Turned(localAngles.Z);
        toWorld = new(right.X * size.X, right.Y * size.X, -right.Y * size.Y, right.X * size.Y, localPosition.X, localPosition.Y);
        (worldZ, worldAngle, worldScale) = (localPosition.Z, localAngles.Z, localScale);

        if (Parent?.Fresh is { } above)
        {
            toWorld *= above.toWorld;
            worldZ = above.worldZ + worldZ * above.worldScale.Z;
            worldAngle = Maths.WrapAngle(worldAngle + above.worldAngle);
            worldScale *= above.worldScale;
        }

        placeVersion++;
        isStale = false;
        return this;
    }
}
