using System.Net.NetworkInformation;

namespace Quarn.Engine;

/// <summary>The game's one HTTP client, and the address of its server.</summary>
public sealed class Network : IDisposable
{
    public const int LargestDownload = 4 << 20;

    static readonly Uri InProcessRoot = new("http://stand-in.invalid");

    readonly HttpMessageHandler? handler;
    readonly HttpClient? client;

    // Follows redirects, so it is only for requests that carry nothing: pages and pictures.
    readonly HttpClient? readingClient;

    readonly List<Download> underWay = [];
    volatile bool hasConnection;

    Network(
        HttpMessageHandler? handler, Uri root, int largestDownload = LargestDownload, bool ownsHandler = true,
        HttpMessageHandler? readingHandler = null)
    {
        this.handler = handler;
        Root = root.GetLeftPart(UriPartial.Path).TrimEnd('/');
        if (handler is null) return;

        client = ClientOf(handler);
        readingClient = readingHandler is null ? client : ClientOf(readingHandler);
        hasConnection = true;

        HttpClient ClientOf(HttpMessageHandler way) =>
            new(way, ownsHandler) { Timeout = Timeout.InfiniteTimeSpan, MaxResponseContentBufferSize = largestDownload };
    }

    /// <summary>The server's address, without a slash at its end.</summary>
    public string Root { get; }

    /// <summary>Whether requests go through sockets, and so take real time.</summary>
    public bool IsRemote { get; private init; }

    /// <summary>As if the cable were pulled.</summary>
    public bool IsSwitchedOff { get; set; }

    public bool IsReachable => hasConnection && !IsSwitchedOff;

    /// <summary>For tools: never reachable.</summary>
    public static Network None() => new(null, InProcessRoot);

    /// <summary>The handler answers every request, whatever its host, and no socket is opened.</summary>
    public static Network InProcess(HttpMessageHandler server) => new(server, InProcessRoot);

    public static Network To(Uri server)
    {
        var forReading = Sockets(server, mayRedirect: true);
        var network = new Network(Sockets(server), server, readingHandler: forReading) { IsRemote = true };
        if (server.IsLoopback) return network;

        network.hasConnection = NetworkInterface.GetIsNetworkAvailable();
        NetworkChange.NetworkAvailabilityChanged += (_, change) => network.hasConnection = change.IsAvailable;
        return network;
    }

    /// <summary>
    /// A second client, for large answers from another server, which follows no redirects. A server in this process goes on
    /// answering for this machine.
    /// </summary>
    public Network ForFilesAt(Uri server, int largestDownload)
    {
        var isInProcess = !IsRemote && server.IsLoopback;
        var way = isInProcess ? handler : Sockets(server);
        return new(way, server, largestDownload, ownsHandler: !isInProcess)
        {
            IsRemote = !isInProcess,
            IsSwitchedOff = IsSwitchedOff,
        };
    }

    /// <summary>Null unless the text is an absolute http or https address.</summary>
    public static Uri? ParseAddress(string? text) =>
        Uri.TryCreate(text, UriKind.Absolute, out var address) && address.Scheme is "http" or "https" ? address : null;

    /// <summary>The same for what a person has typed, who may leave out the "http://".</summary>
    public static Uri? ParseTypedAddress(string text) =>
        ParseAddress(text.Contains("://") ? text.Trim() : $"http://{text.Trim()}");

    /// <summary>
    /// A GET, or with a body a POST of JSON. Only a GET without headers follows a redirect.
    /// It never throws: what goes wrong is the download's error.
    /// </summary>
    public Download Send(
        string url, Clock clock, float timeout, string? json = null, IEnumerable<KeyValuePair<string, string>>? headers = null)
    {
        if (ParseAddress(url) is not { } address) return Download.Failed("The address is not valid");

        var way = json is null && headers is null ? readingClient : client;
        if (way is null || !IsReachable) return Download.Failed("No connection");

        var request = new HttpRequestMessage(json is null ? HttpMethod.Get : HttpMethod.Post, address);
        if (json is not null) request.Content = new StringContent(json, null, "application/json");
        foreach (var (name, value) in headers ?? []) request.Headers.TryAddWithoutValidation(name, value);

        var download = new Download(way, request, clock, timeout);
        underWay.RemoveAll(other => other.HasAnswer);
        if (IsRemote) underWay.Add(download);
        return download;
    }

    /// <summary>For games that step faster than real time: gives each new request real time in which to be answered.</summary>
    public void WaitForAnswers(TimeSpan patience)
    {
        foreach (var download in underWay) download.WaitForAnswer(patience);
        underWay.Clear();
    }

    public void Dispose()
    {
        client?.Dispose();
        readingClient?.Dispose();
    }

    static SocketsHttpHandler Sockets(Uri server, bool mayRedirect = false) =>
        new() { UseProxy = !server.IsLoopback, AllowAutoRedirect = mayRedirect };
}
