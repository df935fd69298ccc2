using System.Buffers.Text;
using System.Text;
using System.Text.Json.Nodes;

namespace Quarn.Online;

/// <summary>Keeps the token in memory only: the same device gets the same account again in every run.</summary>
public sealed class QuarnTokenProvider : IVornServerTokenProvider
{
    string token = "";

    /// <summary>Those of the first good token, for the rest of the run.</summary>
    JsonObject Ids => field ??= ReadIds();

    public string GetToken() => token;

    // A line break in it would let the server write headers of its own into the game's requests.
    public void SetToken(string token) => this.token = token.Any(char.IsControl) ? "" : token;

    public string GetDeviceId() => QuarnNative.GetDeviceId();

    public string? GetAccountId() => Ids.ValueOr<string?>("accountId", null);

    public string? GetProfileId() => Ids.ValueOr<string?>("profileId", null);

    JsonObject ReadIds()
    {
        if (token == "") throw new FormatException("Token is null or empty");

        return token.Split('.') is [_, var payload, _]
            && JsonExtensions.TryParseObject(Encoding.UTF8.GetString(Base64Url.DecodeFromChars(payload)), out var ids, out _)
                ? ids
                : throw new FormatException("Token is not valid JWT");
    }
}
