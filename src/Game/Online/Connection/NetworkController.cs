namespace Quarn.Online;

/// <summary>Finds out whether the server can be reached, with three probes at once of which the first good one wins.</summary>
public sealed class NetworkController : Singleton<NetworkController>
{
    const float Delay = 1f;

    static readonly string[] Probes = ["/probe/1", "/probe/2", "/probe/3"];

    Action<bool>? callbacks;

    /// <summary>A call while a check is under way joins that one, and its own timeout and delay do not count.</summary>
    /// <param name="delayed">Waits a moment first, for a network that has only just come back.</param>
    public void CheckInternetConnection(Action<bool> callback, float timeout, bool delayed)
    {
        var isChecking = callbacks is not null;
        callbacks += callback;
        if (!isChecking) Run(Check(timeout, delayed));
    }

    IEnumerator<Wait> Check(float timeout, bool delayed)
    {
        if (delayed) yield return Wait.RealSeconds(Delay);

        // A server in this process answers at once, and one good answer is enough.
        List<Download> fetches = [];
        foreach (var path in Probes)
            if (!fetches.Exists(IsGood)) fetches.Add(Web.Get(Web.Resolve(path), timeout));
        yield return Wait.Until(() => fetches.Exists(IsGood) || fetches.TrueForAll(fetch => fetch.IsDone));
        var isOnline = fetches.Exists(IsGood) && Web.Network.IsReachable;
        foreach (var fetch in fetches) fetch.Dispose();

        var waiting = callbacks;
        callbacks = null;
        Guarded.Raise(waiting, isOnline, "checking the connection");
    }

    static bool IsGood(Download fetch) => fetch is { IsDone: true, Error: null };
}
