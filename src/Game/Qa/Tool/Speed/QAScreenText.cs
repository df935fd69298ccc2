/*
 * Keeps the durations of the latest drawn frames in a queue and rewrites the text and its colour
 * at each new one.
 */
namespace Quarn.Qa;

/// <summary>The line at the foot of the tool: frame rate and memory, green, yellow or red by the frame rate.</summary>
public sealed class QAScreenText : FrameReadout
{
    const int FramesAveraged = 30;
    const float RedBelow = 15f, YellowBelow = 30f;

    public static readonly Color Red = Pale(new(1f, 0f, 0f)), Yellow = Pale(new(1f, 1f, 0f)), Green = Pale(new(0f, 1f, 0f));

    readonly Queue<float> frameTimes = [];

    protected override void NoteFrame(float seconds)
    {
        if (frameTimes.Count == FramesAveraged) frameTimes.Dequeue();
        frameTimes.Enqueue(seconds);

        // The inverse of the mean duration, so long frames weigh more: 29 frames of 0.01 s and one
        // of 0.31 s average 0.02 s, which gives 50.
        var rate = 1f / frameTimes.Average();
        var view = Node.Need<VornTextView>();
        view.Text = $"FPS: {rate:F0} GC Memory: {PerformanceMetrics.GetGCMemoryUsage(false):F2}"
            + $" Total Memory: {PerformanceMetrics.GetMemoryUsage():F2}"
            + $" Memory Warned: {LoadingManager.Instance.Memory.LowMemoryWarned}";
        // The limits belong to the better colour: 15 is yellow, 30 is green.
        view.SetInk(rate < RedBelow ? Red : rate < YellowBelow ? Yellow : Green);
    }

    static Color Pale(Color color) => Color.Lerp(Color.White, color, 0.25f);
}
