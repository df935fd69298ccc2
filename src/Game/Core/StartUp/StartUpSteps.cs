namespace Quarn.Core;

/// <summary>At start-up: resets the world for a new version or on request, and reports a crash.</summary>
public sealed class StartUpSteps(Preferences preferences, IWorldSave worldSave)
{
    public const string HasRunKey = "OvraHasRunPreviously";
    public const string ResetRequestedKey = "reset_button_enabled";
    public const string ShowResetButtonKey = "show_reset_button";
    public const string CrashKey = "appCrashedEvent";

    public void Run(string worldKey)
    {
        BeginNewVersion(worldKey);
        CarryOutReset();
        ReportCrash();
        preferences.Set("recording_enabled", 0);
        preferences.Flush();
    }

    void BeginNewVersion(string worldKey)
    {
        if (preferences.GetInt(HasRunKey + worldKey) == 0)
        {
            Log.Info("RUNNING FOR THE FIRST TIME!");
            VornServerCache.ClearAllCaches();
        }
        preferences.Set(HasRunKey + worldKey, 1);

        // Only the saves themselves can tell: preferences that are lost or damaged must not cost the child's world.
        if (worldSave.SavedWorldKey is { } saved && saved != worldKey) worldSave.DestroyWorldData();
    }

    void CarryOutReset()
    {
        if (preferences.GetInt(ResetRequestedKey) == 1)
        {
            worldSave.DestroyWorldData(withJoinedFiles: true);
            VornServerCache.ClearAllCaches();
        }
        preferences.Delete(ResetRequestedKey); // A stored 0 would be one flipped bit away from the next reset.
    }

    void ReportCrash()
    {
        if (!preferences.Has(CrashKey)) return;

        Facade.TrackEvent("App Crashed", ("reason", preferences.GetText(CrashKey)));
        preferences.Delete(CrashKey);
    }
}
