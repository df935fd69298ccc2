/*
 * Feeds one drawing time again and again to a DrawingPace: 13 ms counts as too slow at the fifth
 * picture, 2 ms as time to spare at the thirtieth.
 */
using Quarn.Desktop;

namespace Quarn.Tests.Desktop;

public sealed class DrawingPaceTests
{
    [Theory]
    [InlineData(13.0, 4, "Fine")]
    [InlineData(13.0, 5, "TooSlow")]
    [InlineData(8.0, 500, "Fine")]
    [InlineData(2.0, 29, "Fine")]
    [InlineData(2.0, 30, "HasTimeToSpare")]
    public void Judges_only_what_lasts(double milliseconds, int pictures, string expected)
    {
        var pace = new DrawingPace();
        // The pictures before the last must be judged fine, so a verdict that comes too early
        // fails as well.
        for (var i = 0; i < pictures - 1; i++) Assert.Equal(Pace.Fine, pace.Judge(milliseconds));

        Assert.Equal(expected, $"{pace.Judge(milliseconds)}");
    }
}
