/*
 * Fetches the promotion in two posts, one after the other, as a routine on the runner. The state
 * goes from Unknown to Loading and ends at Complete or Error; only Clear leads back to Unknown,
 * which Load requires. Each failure passes through Fail, which keeps its text, and OnComplete is
 * raised on success alone. Controller reads State and Timestamp to judge whether the result has
 * expired.
 */
using System.Text.Json;

namespace Quarn.Bramkit;

public enum ServiceState { Unknown = 0, Loading = 1, Complete = 2, Error = 3 }

/// <summary>One of the maker's apps.</summary>
public sealed record App(
    string BundleId, string Name = "", bool Installed = false, string UrlScheme = "", string CompanyName = "");

public sealed record ServicePromoData(
    string ImageUrl, string PageUrl, string? CampaignId = null, string? CampaignName = null, string? PromoId = null);

/// <summary>Loads the promotion for the start screen's tile: first the maker's apps, then the tile's picture and page.</summary>
/// <param name="runner">Runs the loads.</param>
public sealed class Service(Component runner)
{
    const string BaseUrlPreference = "VornBramkitBaseUrl";
    const string ShippedFolderMark = "%streamingAssetsPath%";

    /// <summary>
    /// Used for requests and replies alike. The last two options make a reply fail to parse if it
    /// lacks a required value such as ImageUrl, or has null for it, so that no half-filled record
    /// gets through.
    /// </summary>
    static readonly JsonSerializerOptions Naming = new()
    {
        PropertyNamingPolicy = new UnderscoreNaming(),
        DictionaryKeyPolicy = new UnderscoreNaming(),
        RespectNullableAnnotations = true,
        RespectRequiredConstructorParameters = true,
    };

    /// <summary>
    /// Kept so that Clear can stop the routine.
    /// </summary>
    IEnumerator<Wait>? load;

    public event Action? OnComplete;

    public ServiceState State { get; private set; }

    public IReadOnlyList<App>? Apps { get; private set; }

    public ServicePromoData? PromoData { get; private set; }

    public string? Error { get; private set; }

    /// <summary>The real time at which the last load completed.</summary>
    public float Timestamp { get; private set; }

    /// <summary>
    /// Null, for the mode Unknown, makes the load fail. In the mode Local a stored preference can
    /// replace the root, but only while the network is remote.
    /// </summary>
    static string? BaseUrl => PlaysetPlugin.CurrentApp.Product.CrossPromoAPI switch
    {
        PromoAPIMode.Unknown => null,
        PromoAPIMode.Local when Web.Network.IsRemote => Game.Preferences.GetText(BaseUrlPreference, Web.Network.Root),
        _ => Web.Network.Root,
    };

    /// <summary>Does nothing unless the service is new or cleared.</summary>
    public void Load()
    {
        // This also holds after an error, so a new try needs Clear first.
        if (State != ServiceState.Unknown) return;

        State = ServiceState.Loading;
        load = LoadAsync();
        runner.Run(load);
    }

    public void Clear()
    {
        // Stopped before the reset, or the old load could still write its results into the cleared
        // service.
        runner.StopRoutine(load);
        State = ServiceState.Unknown;
        Apps = null;
        PromoData = null;
        Error = null;
        Timestamp = 0f;
    }

    // All that is sent is which app asks: nothing about the device, its person or the other apps on it.
    IEnumerator<Wait> LoadAsync()
    {
        if (BaseUrl is not { } root)
        {
            yield return Wait.NextStep; // Like every other failure, this one comes after the call.
            Fail("Could not retrieve a valid ConfigUrl");
            yield break;
        }

        var device = Facade.DeviceInfo;
        using var appList = Post($"{root}/api/appList", new { device.Platform, device.VornbramkitSdkVersion });
        yield return appList.End;
        Apps = Read<App[]>(appList, "config");
        // Read has already set the error by now. The second post does not use the list, yet is not
        // sent without it.
        if (Apps is null) yield break;

        var product = new { device.BundleId, device.BundleVersion, device.Platform, device.VornbramkitSdkVersion };
        using var titleTile = Post($"{root}/api/titleTile", product);
        yield return titleTile.End;
        if (Read<ServicePromoData>(titleTile, "promo") is not { } promo) yield break;

        // Data, state and time are all set before the event, because its handler reads PromoData
        // at once.
        PromoData = promo with { ImageUrl = FillIn(promo.ImageUrl), PageUrl = FillIn(promo.PageUrl) };
        State = ServiceState.Complete;
        Timestamp = Game.Time.Real;
        OnComplete?.Invoke();
    }

    static Download Post(string url, object body) => Web.Post(url, JsonSerializer.Serialize(body, Naming));

    /// <summary>
    /// An address with the mark points into the shipped folder: "%streamingAssetsPath%/a.png"
    /// becomes the shipped root and "/a.png". Others stay as they are.
    /// </summary>
    static string FillIn(string url) => url.Replace(ShippedFolderMark, Web.ShippedRoot);

    static string Describe(IEnumerable<KeyValuePair<string, IEnumerable<string>>>? headers)
    {
        if (headers is null) return "No response headers. ";

        var lines = headers.Select(each => $"\t{each.Key} = {string.Join(", ", each.Value)}\n");
        return $"Response Header: {{\n{string.Concat(lines)}}}\n";
    }

    /// <summary>
    /// Call it only after the download has ended. A null result means that Fail has been called, so
    /// the caller just stops.
    /// </summary>
    T? Read<T>(Download download, string what) where T : class
    {
        try
        {
            // The JSON text "null" parses without an error but gives no object, so it is thrown
            // into the same catch as malformed text.
            if (download.Error is null) return JsonSerializer.Deserialize<T>(download.Text, Naming) ?? throw new JsonException();

            Fail($"Could not download {what} data.\n-> {Describe(download.Headers)}\n->Actual Error: {download.Error}");
        }
        catch (JsonException error)
        {
            Fail($"Could not parse {what} data: {error.Message}");
        }
        return null;
    }

    /// <summary>
    /// Raises no event. Controller notices the error at its next reload, where it counts as expired
    /// and leads to a new load.
    /// </summary>
    void Fail(string error)
    {
        State = ServiceState.Error;
        Error = error;
    }
}
