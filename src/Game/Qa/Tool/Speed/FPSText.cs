namespace Quarn.Qa;

/// <summary>Shows the live, mean and lowest frame rate in the text view beside it, counted in game time.</summary>
public sealed class FPSText : FrameReadout
{
    [Authored] public float UpdateInterval = 0.5f;

    (double Rates, int Frames) interval, total;
    float elapsed;
    double lowestFPS = 60.0;

    protected override void NoteFrame(float seconds)
    {
        elapsed += seconds;
        interval = (interval.Rates + World.Time.Scale / seconds, interval.Frames + 1);
        if (elapsed < UpdateInterval) return;

        total = (total.Rates + interval.Rates, total.Frames + interval.Frames);
        var (live, mean) = (interval.Rates / interval.Frames, total.Rates / total.Frames);
        lowestFPS = Math.Min(lowestFPS, live);
        Node.Need<VornTextView>().Text = $"{live:F2} Live FPS\n{mean:F2} Mean FPS\n{lowestFPS:F2} Lowest FPS";
        interval = default;
        elapsed = 0f;
    }
}
