using System.Text.Json.Nodes;

namespace Quarn.Online;

public sealed partial class VornServerAPI
{
    /// <summary>The client's own codes. Every other code is an HTTP status, -1 for none, or the server's 1001.</summary>
    public enum ErrorCode { Timeout = 2000, ParseError = 2001, LoginFailed = 2002, NoConnection = 2003, NoCacheEntry = 2004 }

    /// <param name="EndpointPath">Begins with a slash.</param>
    /// <param name="PostData">With it the request is a POST, without it a GET.</param>
    public sealed record Request(string EndpointPath, JsonObject? PostData = null)
    {
        public OrderedDictionary<string, string> Headers { get; } = new() { ["Content-Type"] = "application/json" };

        public string Url => BaseURL + EndpointPath;

        /// <summary>Without the token, which must reach neither the log nor the cache.</summary>
        public string GetHeadersString() =>
            string.Concat(Headers.Where(header => header.Key != Authorization).Select(header => $"{header.Key}:{header.Value} "));

        public string GetCacheIdentifier() =>
            $"{Url} headers: {GetHeadersString()}{(PostData is null ? "" : $" body:{PostData.ToJsonString()}")}";
    }

    /// <param name="HttpStatusCode">0 if no answer came, -1 if it had no status.</param>
    /// <param name="Body">Empty unless the answer was a JSON object.</param>
    public sealed record Response(int HttpStatusCode, JsonObject Body, Error? Error = null)
    {
        public bool HasError => Error is not null;

        internal static Response Failed(Error error) => new(0, [], error);
    }

    public sealed record Error(int Code, string Message)
    {
        public Error(ErrorCode code, string message) : this((int)code, message) { }

        public override string ToString() => $"ERROR code: {Code}, message: {Message}";
    }
}
