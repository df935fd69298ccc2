namespace Quarn.Qa;

/// <summary>Something that the tool does over and over, also while it is hidden. It rests outside places.</summary>
sealed class Repetition
{
    Routine? routine;

    public bool IsRunning => routine is { IsRunning: true };

    public void Start(QAToggler tool, float seconds, Action action)
    {
        if (!IsRunning) routine = tool.Run(Repeat(seconds, action));
    }

    public void Stop() => routine?.Stop();

    static IEnumerator<Wait> Repeat(float seconds, Action action)
    {
        while (true)
        {
            yield return Wait.Seconds(seconds);
            if (LoadWorldHandler.Current is not null && LoadingManager.PlaceTakesTouches) action();
        }
    }
}
