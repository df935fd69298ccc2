namespace Quarn.Core;

/// <summary>Makes its scene a play scene: one that is found as it was left, and saved when the app pauses or quits.</summary>
public sealed class LoadWorldHandler : Component
{
    bool hasLoaded;

    /// <summary>The active scene's handler; null outside play scenes.</summary>
    public static LoadWorldHandler? Current => OnePerScene<LoadWorldHandler>.Find();

    protected override int StepOrder => StepOrders.WorldLoader;

    /// <summary>Saves the world, unless the place was never loaded: that would overwrite what the child made.</summary>
    public void Save(bool isPause)
    {
        if (hasLoaded) GameManager.Instance.WorldSave.SaveWorld(isPause);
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
