namespace Quarn.Online;

/// <summary>Fetches from the game's server, or from what was shipped with the game.</summary>
public static class Web
{
    public const float UsualTimeout = 20f;

    /// <summary>The server's address, if a grown-up has given one. It counts from the next start.</summary>
    public const string AddressPreference = "server_address";

    /// <summary>Addresses that begin so name files of content/server. They are looked up in the pack, not on the disk.</summary>
    public const string ShippedRoot = "shipped:";

    public static Network Network => Game.Platform.Network;

    /// <summary>An address that begins with a slash is one on the game's server.</summary>
    public static string Resolve(string address) => address.StartsWith('/') ? Network.Root + address : address;

    public static bool IsValid(string? url) => url is not null && (IsShipped(url) || Network.ParseAddress(url) is not null);

    public static Download Get(string url, float timeout = UsualTimeout)
    {
        if (!IsShipped(url)) return Network.Send(url, Game.Time, timeout);

        return Game.Content.Pack.TryRead($"server{url[ShippedRoot.Length..]}") is { } file
            ? Download.Of(file)
            : Download.Failed("No such file was shipped");
    }

    public static Download Post(string url, string json) => Network.Send(url, Game.Time, UsualTimeout, json);

    static bool IsShipped(string url) => url.StartsWith($"{ShippedRoot}/", StringComparison.Ordinal);
}
