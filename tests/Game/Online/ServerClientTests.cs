/*
 * Drives the game's server client against a local server and checks error codes, token renewal,
 * caching and the course of the gifts. Most tests build an OnlineGame, send through Ask, which
 * steps the game until the callback has run, and then look at the answer and at the requests that
 * OnlineGame noted. Where a theory takes overSockets, the same steps run in process and through a
 * real web server. Time moves by PassRealTime, and faults are switched on by robot commands such
 * as "server fail". The tests work on static state such as Game.Time and GameManager.Instance, so
 * each disposes its game at its end.
 */
using System.Net;
using System.Text;
using System.Text.Json.Nodes;

namespace Quarn.Tests;

public sealed class ServerClientTests
{
    /// <summary>
    /// Five gifts, so that two are left to come on later days after the first three.
    /// </summary>
    static readonly (string, string) Gifts = ("server/gifts.json", """["a", "b", "c", "d", "e"]""");

    /// <summary>
    /// Looked up at each use and not held, so after a "restart" the tests ask whatever instance
    /// GameManager has then.
    /// </summary>
    static VornServerAPI Client => GameManager.Instance.ServerAPI;

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_rejected_token_is_replaced_once_and_is_written_nowhere(bool overSockets)
    {
        using var game = new OnlineGame(overSockets, Gifts);
        Client.TokenProvider.SetToken("a.forged.token");
        Assert.False(Ask(game).HasError);
        // The forged token is refused, the client opens an account for a new one and repeats the
        // request: three requests for one call.
        Assert.Equal(["GET /api/gifts", "POST /api/accounts", "GET /api/gifts"], game.Requests);

        game.Play("server reject \"/api/gifts\"");
        // Now the path is rejected with the new token too, so the 401 must reach the caller
        // instead of starting another round.
        Assert.Equal(401, Ask(game).Error?.Code);
        game.Play("server reject");
        game.Requests.Clear();
        Assert.Equal(401, Ask(game).Error?.Code);
        // With everything rejected the account request fails as well, so the gifts aren't asked
        // for a second time.
        Assert.Equal(["GET /api/gifts", "POST /api/accounts"], game.Requests);

        game.Play("server mend");
        Ask(game);
        // The last of the token's three dot-separated parts. Searching for it alone also finds a
        // token that was written without its beginning.
        var (data, signature) = (Game.Platform.Data, Client.TokenProvider.GetToken().Split('.')[2]);
        // Makes sure that the search below has a cached answer to read, and that both good answers
        // to this request share one entry.
        Assert.Single(data.List(VornServerCache.FolderName));
        var written = data.List().Select(file => Encoding.UTF8.GetString(data.Read(file)));
        Assert.DoesNotContain(written.Concat(game.Logged), text => text.Contains(signature));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Every_failure_has_its_code_even_while_game_time_stands_still(bool overSockets)
    {
        using var game = new OnlineGame(overSockets, Gifts);
        // Set before any request, so a timeout that counted scaled time would never come.
        Game.Time.Scale = 0f;
        Assert.Equal(404, Ask(game, new("/nothing")).Error?.Code);
        game.Play("server fail");
        Assert.Equal(new(1001, "Failing on order"), Ask(game).Error);
        game.Play("server junk");
        Assert.Equal(2001, Ask(game).Error?.Code);
        // None of the three failed answers above may have been stored.
        Assert.Empty(Game.Platform.Data.List(VornServerCache.FolderName));

        game.Play("server silence");
        var began = Game.Time.Unscaled;
        Assert.Equal(new(2000, "Request timed out after 20 seconds"), Ask(game).Error);
        // Ask steps on a little after the callback, which the tolerance has to cover.
        Assert.Equal(20f, Game.Time.Unscaled - began, 0.05f);

        game.Play("network off");
        // Cleared so that the empty list below proves that nothing was sent while the network was
        // off.
        game.Requests.Clear();
        Assert.Equal(2003, Ask(game).Error?.Code);
        Assert.Empty(game.Requests);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Three_gifts_wait_and_one_comes_each_day_and_claims_outlast_a_reset(bool overSockets)
    {
        using var game = new OnlineGame(overSockets, Gifts);
        var offered = Ask(game).Body["unlockableGifts"]!.AsArray();
        Assert.Equal([4, 5, 6], offered.Select(gift => ((DateTime)gift!["startDate"]!).Month));
        var account = Client.TokenProvider.GetAccountId();

        // Claims b twice and a gift that doesn't exist: b must be listed once and the unknown one
        // nowhere.
        var claim = new VornServerAPI.Request("/gifts", new() { ["gifts"] = new JsonArray("b", "b", "unknown") });
        VornServerAPI.ClearCacheResponse(claim);
        Assert.Equal("ac / b", Lists(Ask(game, claim)));
        // The first answer, with b still waiting, is younger than 600 seconds. A caller that
        // accepts such an age must see the claim all the same.
        Assert.Equal("ac / b", Lists(Ask(game, maxAge: 600)));

        // The reset is only requested here; it is the restart below that has to act on it, and the
        // account and claims must outlast it.
        Game.Preferences.Set(StartUpSteps.ResetRequestedKey, 1);
        Game.Time.PassRealTime(TimeSpan.FromDays(1).TotalSeconds);
        game.Play("restart");
        Assert.Equal("acd / b", Lists(Ask(game)));
        Assert.Equal(account, Client.TokenProvider.GetAccountId());

        // One day forward and nine back puts the clock eight days before the first start. The gift
        // d, once offered, must not be withdrawn.
        Game.Time.PassRealTime(-TimeSpan.FromDays(9).TotalSeconds);
        Assert.Equal("acd / b", Lists(Ask(game)));
    }

    [Fact]
    public void A_new_server_on_the_same_folder_knows_the_old_token_and_the_claims()
    {
        using var game = new OnlineGame(files: Gifts);
        game.Play("ask \"/gifts\" \"a\"");
        // Works on the folder that the game's own server has written to, so all it knows of the
        // token and the claim comes from there.
        var server = new Server.StandInServer(Game.Content.Pack, Game.Platform.Data.Sub("server"), () => Game.Time.Local);
        using var network = Network.InProcess(server);
        KeyValuePair<string, string> bearer = new("Authorization", $"Bearer {Client.TokenProvider.GetToken()}");
        // Sent past the client, which would answer a rejected token by fetching a new one and so
        // hide the failure. Status and text are read without a wait, which relies on the
        // in-process network having answered when Send returns.
        using var download = network.Send($"{network.Root}/api/gifts", Game.Time, 1f, headers: [bearer]);
        Assert.Equal("bc / a", Lists(new(download.Status, JsonNode.Parse(download.Text)!.AsObject())));
    }

    [Fact]
    public void When_the_clock_was_ahead_at_the_first_start_the_gifts_go_on_from_today()
    {
        using var game = new OnlineGame(files: Gifts);
        Assert.Equal("abc / ", Lists(Ask(game)));
        // If the gifts still counted from the first start, d would now be some 4000 days away
        // instead of one.
        Game.Time.PassRealTime(-TimeSpan.FromDays(4000).TotalSeconds);
        Assert.Equal("abc / ", Lists(Ask(game)));
        Game.Time.PassRealTime(TimeSpan.FromDays(1).TotalSeconds);
        Assert.Equal("abcd / ", Lists(Ask(game)));
    }

    [Fact]
    public void After_the_server_lost_its_accounts_the_next_gift_comes_a_day_later()
    {
        using var game = new OnlineGame(files: Gifts);
        // A fresh server is told of four claims at once, one more than it offers on a first day.
        // It takes them all over and offers nothing until e comes a day later.
        Assert.Equal(" / abcd", Lists(Ask(game, new("/gifts", new() { ["gifts"] = new JsonArray("a", "b", "c", "d") }))));
        Game.Time.PassRealTime(TimeSpan.FromDays(1).TotalSeconds);
        Assert.Equal("e / abcd", Lists(Ask(game)));
    }

    [Fact]
    public void An_answer_with_half_a_letter_is_an_error()
    {
        // In a raw string literal the escape reaches the file as it is typed. It is a high
        // surrogate without its low half: the JSON grammar allows it, but it can't become valid
        // text.
        using var game = new OnlineGame(files: ("server/settings.json", """{ "text": "\ud83d" }"""));
        Assert.Equal((int)VornServerAPI.ErrorCode.ParseError, Ask(game, new("/settings")).Error?.Code);
    }

    /// <summary>
    /// The limit is inclusive: 600 seconds pass at a limit of 600 and 600.5 don't. A limit of -1
    /// accepts any age.
    /// </summary>
    [Theory]
    [InlineData(600, 600, true)]
    [InlineData(600.5, 600, false)]
    [InlineData(1e6, -1, true)]
    public void A_cached_answer_is_used_up_to_its_age(double age, int maxAge, bool isUsed)
    {
        using var game = new OnlineGame();
        VornServerCache.CacheJSONResponse("request", []);
        Game.Time.PassRealTime(age);
        Assert.Equal(isUsed, VornServerCache.GetCachedJSONResponse("request", maxAge) is not null);
    }

    /// <summary>
    /// Each row spoils one thing: the version, the request that the entry names, the name of a
    /// field, or the JSON itself.
    /// </summary>
    [Theory]
    [InlineData("\"cacheVersion\":1", "\"cacheVersion\":2")]
    [InlineData("\"request\"", "\"another\"")]
    [InlineData("cachedJSON", "lost")]
    [InlineData("{", "?")]
    public void A_foreign_or_damaged_cache_entry_is_a_miss(string text, string damage)
    {
        using var game = new OnlineGame();
        VornServerCache.CacheJSONResponse("request", []);
        var (data, file) = (Game.Platform.Data, Game.Platform.Data.List(VornServerCache.FolderName).Single());
        // If the text weren't in the file, Replace would change nothing and the entry would still
        // be found, so a row that has gone stale fails.
        data.Write(file, Encoding.UTF8.GetBytes(Encoding.UTF8.GetString(data.Read(file)).Replace(text, damage)));
        // Asks with no limit of age, so only the damage can cause the miss.
        Assert.Null(VornServerCache.GetCachedJSONResponse("request", -1));
    }

    [Fact]
    public void Version_callers_share_one_request_and_only_a_good_answer_is_kept()
    {
        using var game = new OnlineGame();
        List<string> told = [];
        // The "server" put before each order covers its first line only, so the second line brings
        // its own.
        foreach (var order in new[] { "junk", "mend\nserver update", "mend" })
        {
            game.Play($"server {order}");
            // Both callers ask before the game steps, so the second finds the first one's request
            // still under way.
            foreach (var caller in "AB")
            {
                GameManager.Instance.VersionStateManager.GetVersionCheckState(
                    (state, error) => told.Add($"{caller} {state.UpdateExists}{error?.Code}"));
            }
            game.Test.Step(2);
        }
        // Junk isn't kept, so the second round asks again and learns of the update. The third is
        // told of it still, although the server is mended, because the good answer was kept: two
        // requests for six calls.
        Assert.Equal(["A False2001", "B False2001", "A True", "B True", "A True", "B True"], told);
        Assert.Equal(2, game.Requests.Count);
    }

    /// <summary>
    /// Browsers set these headers themselves. The foreign Host is what arrives when a page's own
    /// domain name points to this machine, "null" is the origin of a page without one, such as a
    /// sandboxed frame, and "none" marks an address that the user opened directly.
    /// </summary>
    [Theory]
    [InlineData("Host", "evil.example", 403)]
    [InlineData("Origin", "https://evil.example", 403)]
    [InlineData("Origin", "null", 403)]
    [InlineData("Sec-Fetch-Site", "cross-site", 403)]
    [InlineData("Sec-Fetch-Site", "none", 200)]
    public void A_web_page_cannot_reach_the_server_of_this_machine(string header, string value, int status)
    {
        using var game = new OnlineGame(overSockets: true);
        // Drops what the start of the game may have asked, so that only the request below is
        // counted.
        game.Requests.Clear();
        using var download = Web.Network.Send($"{Web.Network.Root}/saves", Game.Time, 20f, headers: [new(header, value)]);
        Web.Network.WaitForAnswers(TimeSpan.FromSeconds(20));
        // A refused request must not show up in Requests either, so it has to be stopped before
        // the server raises Asked.
        Assert.Equal((status, status == 200 ? 1 : 0), (download.Status, game.Requests.Count));
    }

    /// <summary>
    /// A 307 asks for the same method and body at the new address. A GET has no body and is
    /// followed to the 200; a POST would hand its body on, so the 307 itself is the result.
    /// </summary>
    [Theory]
    [InlineData(true, 307)]
    [InlineData(false, 200)]
    public void Only_a_request_that_carries_nothing_is_redirected(bool isPost, int status)
    {
        using var web = new Serve.WebServer(new Redirecting(), port: 0);
        using var network = Network.To(web.Address);
        // Needed for Game.Time, which Send takes as its clock.
        using var game = new TestGame();
        using var download = network.Send($"{network.Root}/from", Game.Time, 20f, isPost ? "{}" : null);
        network.WaitForAnswers(TimeSpan.FromSeconds(20));
        Assert.Equal(status, download.Status);
    }

    [Fact]
    public void A_download_that_is_too_large_fails()
    {
        // One space more than the limit allows.
        using var game = new OnlineGame(files: ("server/pages/huge.json", new string(' ', Network.LargestDownload + 1)));
        using var download = Web.Get(Web.Resolve("/pages/huge.json"));
        Assert.Equal((true, 0), (download.Error is not null, download.Bytes.Length));
    }

    /// <summary>
    /// Sends the request and steps the game until the answer is there. The limit of 21 seconds
    /// leaves room for the client's own timeout of 20, and the two further steps give a wrong
    /// second callback the chance to come, which Assert.Single would then catch.
    /// </summary>
    static VornServerAPI.Response Ask(OnlineGame game, VornServerAPI.Request? request = null, int maxAge = 0)
    {
        List<VornServerAPI.Response> responses = [];
        Client.SendRequest(request ?? new("/gifts"), responses.Add, maxAge);
        game.Test.WaitUntil("it calls back", () => responses.Count > 0, seconds: 21f);
        game.Test.Step(2);
        return Assert.Single(responses);
    }

    /// <summary>
    /// Answers /from with a 307 and any other path with a 200. The location is relative, so whoever
    /// follows it has to resolve it against the address it asked.
    /// </summary>
    sealed class Redirecting : HttpMessageHandler
    {
        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken abandoned)
        {
            var isOld = request.RequestUri!.AbsolutePath == "/from";
            return Task.FromResult(new HttpResponseMessage(isOld ? HttpStatusCode.TemporaryRedirect : HttpStatusCode.OK)
            {
                Headers = { Location = new("/to", UriKind.Relative) },
            });
        }
    }

    /// <summary>
    /// Writes the ids of the waiting gifts, a slash and the ids of the claimed ones: "ac / b" means
    /// that a and c wait and b is claimed. An empty list leaves its side empty, and an answer
    /// without the lists throws.
    /// </summary>
    static string Lists(VornServerAPI.Response response) => string.Join(" / ", new[] { "unlockableGifts", "unlockedGifts" }
        .Select(list => string.Concat(response.Body[list]!.AsArray().Select(gift => gift!["giftId"]))));
}
