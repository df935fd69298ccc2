namespace Quarn.Online;

using Answer = (OvraServerAPI.VersionCheckState State, VornServerAPI.Error? Error);

/// <summary>Shares one version request among all who ask, and keeps the first good answer for the rest of the run.</summary>
public sealed class VersionStateManager
{
    OvraServerAPI.VersionCheckState? versionCheckState;
    Action<Answer>? callbacks;

    /// <param name="callback">With an error, its state says that there is no update.</param>
    public void GetVersionCheckState(Action<OvraServerAPI.VersionCheckState, VornServerAPI.Error?> callback)
    {
        if (versionCheckState is not null)
        {
            callback(versionCheckState, null);
            return;
        }

        var isRequestInProgress = callbacks is not null;
        callbacks += answer => callback(answer.State, answer.Error);
        if (!isRequestInProgress) OvraServerAPI.GetVersionCheckState(TellAll);
    }

    void TellAll(OvraServerAPI.VersionCheckState? state, VornServerAPI.Error? error)
    {
        var waiting = callbacks;
        callbacks = null;
        versionCheckState = state;
        Guarded.Raise(waiting, (state ?? new(UpdateExists: false), error), "checking the version");
    }
}
