/*
 * Feeds the base collider one corner per point, shifted by the offset; setting either property
 * makes the cached world corners stale.
 */
namespace Quarn.Engine;

/// <summary>A closed outline of any shape.</summary>
public sealed class PolygonCollider : Collider, IChecksContent
{
    [Authored] public Vector2 Offset { get; set => Reshape(ref field, value); }

    /// <summary>
    /// The copy keeps later changes to the caller's list from bypassing Reshape.
    /// </summary>
    [Authored] public IReadOnlyList<Vector2> Points { get; set => Reshape(ref field, value.ToArray()); } = Array.Empty<Vector2>();

    private protected override int CornerCount => Points.Count;

    public void CheckContent(Action<string> complain)
    {
        if (Points.Count < 3) complain("A polygon needs at least three points.");
    }

    private protected override Vector2 LocalCorner(int index) => Offset + Points[index];
}
