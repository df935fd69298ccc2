namespace Quarn.Core;

/// <summary>
/// Makes its scene a play scene: one that is found as it was left. It is saved when the app pauses or quits, and when nobody has
/// touched it for a minute: the power may go before the child does.
/// </summary>
public sealed class LoadWorldHandler : Component, IUpdate
{
    const int StepsOfQuiet = 60 * Clock.StepsPerSecond;

    bool hasLoaded;
    int quietSteps;
    Routine? quietSave;

    /// <summary>The active scene's handler; null outside play scenes.</summary>
    public static LoadWorldHandler? Current => OnePerScene<LoadWorldHandler>.Find();

    protected override int StepOrder => StepOrders.WorldLoader;

    /// <summary>Saves the world, unless the place was never loaded: that would overwrite what the child made.</summary>
    public void Save(bool isPause)
    {
        if (hasLoaded) GameManager.Instance.WorldSave.SaveWorld(isPause);
    }

    public void Update(float dt)
    {
        if (World.Input.Touches.Count > 0)
        {
            quietSteps = 0;
            quietSave?.Stop();
        }
        else if (++quietSteps == StepsOfQuiet) quietSave = Run(GameManager.Instance.WorldSave.SaveDuringPlay());
    }

    protected override void Start()
    {
        GameManager.Instance.WorldSave.LoadWorld();
        hasLoaded = true;
    }

    protected override void TurnedOn() => World.App.CameToRest += SaveForPause;

    protected override void TurnedOff() => World.App.CameToRest -= SaveForPause;

    void SaveForPause()
    {
        Save(isPause: true);
        Game.Preferences.Flush(); // Flushed now, because the app may not run another step.
    }
}
