namespace Quarn.Online;

/// <summary>Tells the host of a failure that the game has survived, with the trail that led to it.</summary>
public static class ErrorHandlingUtils
{
    /// <summary>Never throws: it is called in the middle of loads and saves.</summary>
    public static void SendDiagnosticsEvent(string title, string customMessage, Exception? exception = null)
    {
        try
        {
            Facade.TrackEvent(
                "Diagnostic",
                ("Title", title),
                ("Description", PrivatePaths.Strip(customMessage)),
                ("Error Message", PrivatePaths.Strip(exception?.Message)),
                ("Stack Trace", PrivatePaths.Strip(exception?.StackTrace)),
                ("Time spent", LogTrail.GetTimeSpent()),
                ("Migration Info", LogTrail.GetMigrationInfo()),
                ("Last Loaded Scenes", LogTrail.GetLastScenesLoaded()),
                ("Last Touched Objects", LogTrail.GetLastObjectsTouched()));
        }
        catch (Exception error)
        {
            Log.Warning($"\"{title}\" could not be reported: {error.Message}");
        }
    }
}
