/*
 * Lets a client prove which account it has without any list of issued tokens. Issue signs the
 * encoded header and payload with HMAC-SHA256, and AccountIdIn computes that signature again and
 * reads the payload only if the two agree.
 */
using System.Buffers.Text;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Quarn.Server;

/// <summary>Issues and checks JSON Web Tokens, signed with a key that is made when it is first needed.</summary>
sealed class Tokens(ServerFiles files)
{
    const string KeyFile = "signing-key";
    const int KeyLength = 32;

    /// <summary>
    /// Read or made once, then kept in memory. A stored key that is missing or not 32 bytes long is
    /// replaced, after which tokens signed with the former key no longer match.
    /// </summary>
    byte[] Key => field ??= files.TryRead(KeyFile) is { Length: KeyLength } stored ? stored : MakeKey();

    public string Issue(Account account)
    {
        var signed = $"{Encode(new { alg = "HS256", typ = "JWT" })}.{Encode(new { account.AccountId, account.ProfileId })}";
        return $"{signed}.{SignatureOf(signed)}";
    }

    /// <summary>Null unless this server signed the token.</summary>
    public string? AccountIdIn(string? token)
    {
        if (token?.Split('.') is not [var header, var payload, var signature]) return null;

        var expected = SignatureOf($"{header}.{payload}");
        return CryptographicOperations.FixedTimeEquals(Encoding.UTF8.GetBytes(signature), Encoding.UTF8.GetBytes(expected))
            ? (string?)JsonNode.Parse(Base64Url.DecodeFromChars(payload))?["accountId"]
            : null;
    }

    /// <summary>
    /// The web options write AccountId as "accountId", the name that AccountIdIn looks up.
    /// </summary>
    static string Encode(object part) =>
        Base64Url.EncodeToString(JsonSerializer.SerializeToUtf8Bytes(part, JsonSerializerOptions.Web));

    string SignatureOf(string text) => Base64Url.EncodeToString(HMACSHA256.HashData(Key, Encoding.UTF8.GetBytes(text)));

    byte[] MakeKey()
    {
        var key = RandomNumberGenerator.GetBytes(KeyLength);
        files.Write(KeyFile, key);
        return key;
    }
}
