namespace Quarn.Ui;

/// <summary>Views are anchored at the same nine points as texts.</summary>
public static class ViewAnchors
{
    extension(TextAnchor anchor)
    {
        /// <summary>0 0 is the lower left of a rectangle, 1 1 the upper right. An unknown anchor is the middle.</summary>
        public Vector2 Normalized => anchor.IsKnown ? new((int)anchor % 3 / 2f, 1f - (int)anchor / 3 / 2f) : new(0.5f);

        public bool IsKnown => anchor is >= TextAnchor.UpperLeft and <= TextAnchor.LowerRight;

        /// <summary>The same point for who reads from right to left.</summary>
        public TextAnchor Mirrored => anchor.IsKnown ? anchor + 2 - 2 * ((int)anchor % 3) : anchor;

        public Vector2 PointOf(Rect rect) => rect.Min + rect.Size * anchor.Normalized;
    }
}
