/*
 * Takes a request through cache, network and error handling to one Response. SendRequest answers
 * from VornServerCache or with NoConnection at once, and otherwise starts RequestRoutine, which
 * adds the token, waits for the download and passes it to ReadAndCache. A 401 leads through
 * CreateAccount, which stores a new token in the provider, to a second run of the routine. The
 * provider's token is the state that requests share.
 */
using System.Net;
using System.Text.Json.Nodes;

namespace Quarn.Online;

/// <summary>The client of the game server: JSON over HTTP with a bearer token. Every request calls back exactly once.</summary>
public sealed partial class VornServerAPI(IVornServerTokenProvider tokenProvider)
{
    const string AccountsPath = "/accounts";
    /// <summary>
    /// GetHeadersString leaves this header out by its name, so a new token does not change a
    /// request's cache identifier.
    /// </summary>
    const string Authorization = "Authorization";
    const int Ok = (int)HttpStatusCode.OK;
    const int ServerErrorWithMessage = 1001;

    public static string BaseURL => Web.Resolve("/api");

    public IVornServerTokenProvider TokenProvider => tokenProvider;

    public void SendRequest(string endpointPath, Action<Response> callback, int useCacheMaxAge = 0) =>
        SendRequest(new Request(endpointPath), callback, useCacheMaxAge);

    /// <param name="useCacheMaxAge">Above 0, a cached answer of at most so many seconds will do.</param>
    public void SendRequest(Request request, Action<Response> callback, int useCacheMaxAge = 0)
    {
        // The cache comes before the network check, so a fresh entry also serves while offline. In
        // both of these cases the callback runs before SendRequest returns.
        if (useCacheMaxAge > 0
            && VornServerCache.GetCachedJSONResponse(request.GetCacheIdentifier(), useCacheMaxAge) is { } cached)
            callback(new(Ok, cached));
        else if (!Web.Network.IsReachable) callback(Response.Failed(new(ErrorCode.NoConnection, "No connection")));
        else RoutineBehaviour.Instance.Run(RequestRoutine(request, callback, mayRetry: request.EndpointPath != AccountsPath));
    }

    /// <summary>Never asks the server. A negative age accepts an entry of any age.</summary>
    public static Response GetCachedResponse(Request request, int useCacheMaxAge) =>
        VornServerCache.GetCachedJSONResponse(request.GetCacheIdentifier(), useCacheMaxAge) is { } cached
            ? new(Ok, cached)
            : Response.Failed(new(ErrorCode.NoCacheEntry, "No valid cache entry found"));

    /// <summary>Forgets the answer to a GET of the same path too, because a POST makes that stale.</summary>
    public static void ClearCacheResponse(Request request)
    {
        VornServerCache.ClearCache(request.GetCacheIdentifier());
        // The copy shares the Headers, so its identifier differs only in having no body. For a GET
        // both calls name the same entry.
        VornServerCache.ClearCache((request with { PostData = null }).GetCacheIdentifier());
    }

    public void CreateAccountIfNeeded(Action<Error?> callback)
    {
        if (tokenProvider.GetToken() == "") CreateAccount(callback);
        else callback(null);
    }

    public void CreateAccount(Action<Error?> callback)
    {
        JsonObject body = new() { ["name"] = "", ["password"] = "", ["email"] = "", ["deviceId"] = tokenProvider.GetDeviceId() };
        SendRequest(new Request(AccountsPath, body), response =>
        {
            if (response.Error is { } error) Log.Warning(error.Message);
            else if (response.Body.ValueOr("token", "") is not "" and var token)
            {
                Log.Info("Setting a new token");
                tokenProvider.SetToken(token);
            }
            callback(response.Error);
        });
    }

    IEnumerator<Wait> RequestRoutine(Request request, Action<Response> callback, bool mayRetry)
    {
        // The token is read here and not when the request is made, so a retry overwrites the
        // header with the one that CreateAccount has just stored.
        if (tokenProvider.GetToken() is not "" and var token) request.Headers[Authorization] = $"Bearer {token}";
        using var download =
            Web.Network.Send(request.Url, Game.Time, Web.UsualTimeout, request.PostData?.ToJsonString(), request.Headers);
        yield return download.End;

        // A 401 for the accounts path, or on the second run, goes to ReadAndCache like other
        // answers. Without mayRetry, a server that keeps refusing would be asked for new accounts
        // endlessly.
        if (download.HasTimedOut) callback(TimedOut());
        else if (download.Status == (int)HttpStatusCode.Unauthorized && mayRetry) CreateNewTokenAndRetry(request, callback);
        else callback(ReadAndCache(request, download));
    }

    void CreateNewTokenAndRetry(Request request, Action<Response> callback)
    {
        Log.Warning("Token was invalid, creating new one and retrying");
        CreateAccount(error =>
        {
            if (error is not null) callback(Response.Failed(error));
            else RoutineBehaviour.Instance.Run(RequestRoutine(request, callback, mayRetry: false));
        });
    }

    static Response TimedOut()
    {
        var error = new Error(ErrorCode.Timeout, $"Request timed out after {Web.UsualTimeout} seconds");
        Log.Warning(error.ToString());
        return Response.Failed(error);
    }

    static Response ReadAndCache(Request request, Download download)
    {
        var (status, text) = (download.Status, download.Text);
        // Parsing comes before the failure check because a failed answer may explain itself:
        // status 500 with code 1001 gives the server's message, while 500 with another code, or
        // none, gives Error(500, failure). Such an error also replaces a ParseError.
        var response = text == "" ? new(status, []) : Parse(request, status, text);
        if (download.Error is { } failure)
        {
            Log.Info($"Vorn Server Response {request.Url}: {(HttpStatusCode)status} {failure}");
            var hasMessage = status == (int)HttpStatusCode.InternalServerError
                && response.Body.ValueOr("code", 0) == ServerErrorWithMessage;
            return response with
            {
                Error = hasMessage ? new(ServerErrorWithMessage, response.Body.ValueOr("message", "")) : new(status, failure),
            };
        }

        // Good answers are stored even if the caller asked for no caching, so GetCachedResponse
        // can find them later. An empty one is returned as a success but not stored, and the
        // accounts answer stays out because it carries the token.
        if (!response.HasError && text != "" && request.EndpointPath != AccountsPath)
            VornServerCache.CacheJSONResponse(request.GetCacheIdentifier(), response.Body);
        return response;
    }

    // The answer's text is never logged: it may hold the token.
    static Response Parse(Request request, int status, string text)
    {
        if (JsonExtensions.TryParseObject(text, out var body, out var problem)) return new(status, body);

        Log.Warning($"Failed to parse json of request {request.Url}\nerror:{problem}\nheaders:{request.GetHeadersString()}");
        return new(status, [], new(ErrorCode.ParseError, $"Failed to parse json with error {problem}"));
    }

    /// <summary>Runs the requests, so that they outlast a change of scene.</summary>
    sealed class RoutineBehaviour : Singleton<RoutineBehaviour>;
}
