namespace Quarn.Core;

/// <summary>The careful way out of a place: fingers let go, things come to rest, and the world is saved.</summary>
public sealed class SceneExit
{
    const float LongestWait = 3f;

    /// <summary>Raised when the wait for the place to settle begins: long-running routines should stop now.</summary>
    public event Action? WaitForSceneStart;

    public static SceneExit Instance => Game.State<SceneExit>();

    static bool IsSettled => CountedBehaviour.AmountOfRunningRoutines == 0 && !SceneDepthHandler.Instance.IsDirty;

    public static void LeaveFor(string title, LoadArgs? args = null) => LoadingManager.Transition(Leave(title), args);

    /// <summary>Enters a scene of the catalogue as if the map led there, from anywhere: even before the intro.</summary>
    /// <exception cref="ArgumentException">The catalogue has no such scene.</exception>
    public static void EnterAsFromMap(string title)
    {
        var scene = PlaysetPlugin.CurrentApp.FindScene(title)
            ?? throw new ArgumentException($"There is no scene \"{title}\" among those that the settings \"product\" list.");

        GameManager.Instance.StartUp();
        if (scene.IsLocation) LoadingManager.PrepareEnterLocation();
        LoadingManager.Transition(Leave(title, pretendFrom: scene.IsLocation ? PlaysetPlugin.GlobalMapTitle : null));
    }

    /// <summary>
    /// Waits until no counted routine runs and all depths are sorted. After the timeout, it stops the routines.
    /// </summary>
    public static Wait WaitForScene(float timeout)
    {
        Guarded.Raise(Instance.WaitForSceneStart, "waiting for the place to settle");
        var giveUpAt = Game.Time.Now + timeout;
        return Wait.Until(() =>
        {
            if (IsSettled) return true;
            if (Game.Time.Now <= giveUpAt) return false;

            CountedBehaviour.StopAllCountedRoutines();
            return true;
        });
    }

    static IEnumerator<Wait> Leave(string title, string? pretendFrom = null)
    {
        TouchParserManager.Instance.ReleaseAll();
        yield return Wait.NextStep;
        yield return WaitForScene(LongestWait);

        // If saving throws, the place stays open and the child can try again.
        LoadWorldHandler.Current?.Save(isPause: false);
        LoadingManager.Load(title);
        if (pretendFrom is not null) LoadingManager.PreviousSceneName = pretendFrom;
    }
}
