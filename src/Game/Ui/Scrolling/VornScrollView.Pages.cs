namespace Quarn.Ui;

// Pages run downward if the view scrolls that way, else to the right.
public partial class VornScrollView
{
    const float PageChangeSpeedThreshold = 5f;
    const float OwnLength = -1f;

    [Authored] public bool IsPaged;

    /// <summary>A throw coasts until it is slower than <see cref="SnapToPageSpeedThreshold"/>, and snaps only then.</summary>
    [Authored] public bool IsPagedWithInertia;

    [Authored] public float SnapToPageSpeedThreshold = 10f;

    /// <summary>-1 for the length of this view.</summary>
    [Authored] public float PageSize = OwnLength;

    /// <summary>The page that it shows, or is on its way to.</summary>
    public int CurrentPage { get; private set; }

    /// <summary>The last page ends with the content, so it may overlap the one before.</summary>
    public int PageCount => (int)MathF.Ceiling(LastPagePosition - 1e-4f) + 1;

    /// <summary>In scroll positions.</summary>
    Vector2 PageDirection => ShouldScrollVertical ? -Vector2.UnitY : Vector2.UnitX;

    float PageLength => PageSize == OwnLength ? Vector2.Dot(Size, Vector2.Abs(PageDirection)) : PageSize;

    float LastPagePosition => InPages(Vector2.Dot(Travel * Axes, Vector2.Abs(PageDirection)));

    bool ShouldSnap => IsPaged && (!IsPagedWithInertia || IsSnapping || IsSlow);

    bool IsSlow => MathF.Abs(Vector2.Dot(ScrollVelocity, PageDirection)) < SnapToPageSpeedThreshold;

    /// <summary>The scroll position in pages and parts of one.</summary>
    public float GetPagePosition() => InPages(Vector2.Dot(GetScrollPosition(), PageDirection));

    /// <param name="adjustForSpeed">Content that moves quickly goes on to the next page in its way.</param>
    public int GetClosestPage(bool adjustForSpeed)
    {
        var position = GetPagePosition();
        var speed = adjustForSpeed ? Vector2.Dot(IsPagedWithInertia ? ScrollVelocity : UserScrollVelocity, PageDirection) : 0f;
        var lastButOne = PageCount - 2;
        return WithinPages((int)(
            speed > PageChangeSpeedThreshold ? MathF.Floor(position)
            : speed < -PageChangeSpeedThreshold ? MathF.Ceiling(position)
            : IsInfiniteScrolling || position <= lastButOne ? MathF.Round(position)
            : position > (lastButOne + LastPagePosition) / 2f ? lastButOne + 1 : lastButOne));
    }

    public void ScrollToPage(int page, bool animated)
    {
        CurrentPage = WithinPages(page);
        ScrollToPosition(PositionOfPage(CurrentPage), animated);
    }

    float InPages(float length) => PageLength > 0f ? length / PageLength : 0f;

    int WithinPages(int page) => IsInfiniteScrolling ? page : Math.Clamp(page, 0, PageCount - 1);

    Vector2 PositionOfPage(int page) =>
        PageDirection * PageLength * (IsInfiniteScrolling ? page : MathF.Min(page, LastPagePosition));

    Vector2 PageOverflow()
    {
        var offPage = (ContentPosition - TransformScrollToUIPosition(PositionOfPage(CurrentPage))) * Axes;
        return Vector2.Lerp(ContentOverflow(ContentPosition), offPage, Vector2.Abs(PageDirection));
    }
}
