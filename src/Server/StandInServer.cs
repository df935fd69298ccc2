/*
 * Answers the game's HTTP requests itself instead of passing them on. SendAsync reads the body and
 * hands it to Answer, which under one lock raises Asked, applies a fault ordered for the path, or
 * else lets Route pick the handler. Signing in gives out a token, which a request for gifts must
 * bring back as its bearer token. Accounts, key and worlds live in the data folder, while
 * settings, pages and pictures come from the content pack.
 */
using System.Net;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Quarn.Server;

/// <summary>Stands in for all servers that the game talks to, in the game's process or behind "./serve".</summary>
/// <param name="data">Where it keeps its accounts, its signing key and saved worlds.</param>
/// <param name="now">The local date and time, by which gifts fall due.</param>
public sealed class StandInServer(ContentPack content, Folder data, Func<DateTime> now) : HttpMessageHandler
{
    /// <summary>The name of its folder in the game's data folder, and in the content.</summary>
    public const string FolderName = "server";

    /// <summary>
    /// Accounts, orders and the lazily made key have no locking of their own and rely on this.
    /// Answer holds it for the whole request, listeners of Asked included, so a slow listener holds
    /// up the other requests.
    /// </summary>
    readonly Lock gate = new();
    readonly Accounts accounts = new(new(data));
    readonly Tokens tokens = new(new(data));
    readonly Orders orders = new();
    readonly SavedWorlds worlds = new(data.Sub("saves"));

    /// <summary>Raised with the method and the path of every request, such as "GET /api/gifts".</summary>
    public event Action<string>? Asked;

    protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken abandoned)
    {
        // Read before Answer takes the lock, because nothing can be awaited inside one.
        var body = request.Content is null ? "" : await request.Content.ReadAsStringAsync(abandoned).ConfigureAwait(false);
        if (Answer(request, body) is { } answer) return answer;

        // Silence lasts until the caller cancels or times out, which makes the delay throw. The
        // wait is outside the lock, so other requests are still answered meanwhile.
        await Task.Delay(Timeout.Infinite, abandoned).ConfigureAwait(false);
        throw new OperationCanceledException();
    }

    /// <summary>Null is silence.</summary>
    HttpResponseMessage? Answer(HttpRequestMessage request, string body)
    {
        lock (gate)
        {
            var path = request.RequestUri!.AbsolutePath;
            Asked?.Invoke($"{request.Method} {path}");
            try
            {
                // The fault is looked up before the body is parsed, so a broken body cannot hide
                // it. An empty body, or JSON that is not an object, counts as an empty object;
                // malformed JSON throws and becomes a 400 below, as does a field of the wrong
                // type.
                return orders.FaultFor(path) switch
                {
                    Fault.Fail => Json(new { code = 1001, message = "Failing on order" }, HttpStatusCode.InternalServerError),
                    Fault.Junk => Json(new[] { "junk" }),
                    Fault.Reject => new(HttpStatusCode.Unauthorized),
                    Fault.Silence => null,
                    _ => Route(request, path, body == "" ? [] : JsonNode.Parse(body) as JsonObject ?? []),
                };
            }
            catch (Exception error) when (error is JsonException or InvalidOperationException or ArgumentException)
            {
                return new(HttpStatusCode.BadRequest);
            }
            catch (Exception error) when (Folder.IsOutOfReach(error))
            {
                return new(HttpStatusCode.InternalServerError);
            }
        }
    }

    /// <summary>
    /// The guards of the "/saves/" arms do the work themselves: TryRemove has already deleted the
    /// world when its arm is chosen. An unknown id fails the guard and falls through to the 404.
    /// </summary>
    HttpResponseMessage Route(HttpRequestMessage request, string path, JsonObject body) => (request.Method.Method, path) switch
    {
        ("POST", "/api/accounts") => SignIn((string?)body["deviceId"]),
        ("GET" or "POST", "/api/gifts") => HandOutGifts(request, body["gifts"]?.AsArray().GetValues<string>() ?? []),
        ("POST", "/api/version") => Json(new { updateExists = orders.UpdateExists }),
        ("GET", "/api/settings") => Shipped(request, "/settings.json"),
        ("POST", "/api/appList") => Shipped(request, "/apps.json"),
        ("POST", "/api/titleTile") => Shipped(request, "/promotion.json"),
        ("POST", Orders.Path) => orders.TryTake(body) ? Json(new { }) : new(HttpStatusCode.BadRequest),
        ("POST", "/saves") => Json(worlds.Add(body, now())),
        ("GET", "/saves") => Json(worlds.List()),
        ("GET", _) when path.Split('/') is ["", "saves", "remove", var id] && worlds.TryRemove(id) => Json(new { }),
        ("GET", _) when path.Split('/') is ["", "saves", var id] && worlds.Find(id) is { } world => JsonText(world),
        ("GET", "/probe/1" or "/probe/2" or "/probe/3") => new(HttpStatusCode.OK),
        ("GET", _) when path.StartsWith("/pages/") || path.StartsWith("/pictures/") => Shipped(request, path),
        _ => new(HttpStatusCode.NotFound),
    };

    HttpResponseMessage SignIn(string? deviceId) => string.IsNullOrEmpty(deviceId)
        ? new(HttpStatusCode.BadRequest)
        : Json(new { token = tokens.Issue(accounts.OfDevice(deviceId, now())) });

    HttpResponseMessage HandOutGifts(HttpRequestMessage request, IEnumerable<string> claims)
    {
        var token = request.Headers.Authorization is { Scheme: "Bearer" } bearer ? bearer.Parameter : null;
        // A missing header, another scheme, a bad signature and an unknown account all end here as
        // a 401.
        if (accounts.Find(tokens.AccountIdIn(token)) is not { } account) return new(HttpStatusCode.Unauthorized);

        var ids = JsonSerializer.Deserialize<string[]>(content.Read($"{FolderName}/gifts.json")) ?? [];
        // Intersect drops unknown ids and repeats, which matters because NoteVisit moves the first
        // day by the number of claims. It must run before the calendar is made, since it may
        // change the days and the claims read below.
        accounts.NoteVisit(account, now(), claims.Intersect(ids));
        // With five ids, a first day of 10 May and no claims, the gifts start on 10 March, 10
        // April, 10 May, 11 May and 12 May; on 10 May the first three are offered.
        var gifts = GiftCalendar.For(ids, account.FirstDay).ToLookup(gift => account.Claimed.Contains(gift.GiftId));
        return Json(new
        {
            unlockableGifts = gifts[false].Where(gift => gift.StartDate <= account.LatestDay),
            unlockedGifts = gifts[true],
        });
    }

    // In a JSON file "%server%" stands for the address under which the server was reached.
    HttpResponseMessage Shipped(HttpRequestMessage request, string path)
    {
        // The path brings its own leading slash, so "/settings.json" is read from
        // "server/settings.json".
        if (content.TryRead(FolderName + path) is not { } file) return new(HttpStatusCode.NotFound);
        if (path.EndsWith(".png"))
            return new() { Content = new ByteArrayContent(file) { Headers = { ContentType = new("image/png") } } };

        // Scheme, host and port without a closing slash, so the text after the placeholder has to
        // supply one.
        var root = request.RequestUri!.GetLeftPart(UriPartial.Authority);
        return JsonText(System.Text.Encoding.UTF8.GetString(file).Replace("%server%", root));
    }

    /// <summary>
    /// The web options turn GiftId into "giftId". Lazy sequences are enumerated here, still under
    /// the lock of Answer.
    /// </summary>
    static HttpResponseMessage Json(object body, HttpStatusCode status = HttpStatusCode.OK) =>
        JsonText(JsonSerializer.Serialize(body, JsonSerializerOptions.Web), status);

    static HttpResponseMessage JsonText(string text, HttpStatusCode status = HttpStatusCode.OK) =>
        new(status) { Content = new StringContent(text, null, "application/json") };
}
