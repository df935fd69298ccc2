namespace Quarn.Engine;

public static class Vectors
{
    extension(Vector3 vector)
    {
        public Vector2 XY => new(vector.X, vector.Y);
    }

    extension(Vector2 vector)
    {
        /// <summary>The unit vector in this direction; zero for a zero vector.</summary>
        public Vector2 Normalized => vector.LengthSquared() > 1e-12f ? Vector2.Normalize(vector) : Vector2.Zero;

        /// <summary>Degrees from the x axis, counter-clockwise, -180 to 180.</summary>
        public float Angle => float.RadiansToDegrees(MathF.Atan2(vector.Y, vector.X));

        public Vector2 Turned(float degrees)
        {
            if (degrees == 0f) return vector;

            var (sin, cos) = float.SinCosPi(degrees / 180f);
            return new(vector.X * cos - vector.Y * sin, vector.X * sin + vector.Y * cos);
        }

        public Vector3 WithZ(float z) => new(vector, z);
    }
}
