/*
 * Absorbs small float differences between vectors: 1.23456 becomes 1.235.
 */
namespace Quarn.Tests;

public static class Rounding
{
    extension(Vector2 vector)
    {
        /// <summary>To thousandths, for comparing.</summary>
        public Vector2 Rounded => Vector2.Round(vector * 1000f) / 1000f;
    }
}
