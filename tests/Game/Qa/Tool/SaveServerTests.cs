/*
 * Checks how whole worlds travel to the save server and back. One test goes the full round through
 * the tool's page: upload, change, load, restart and remove. Others send a spoiled bundle, call
 * the client with missing names or ids, and let a bare socket answer with a redirect. Layout and
 * WorldFiles turn the items in the scene and the stored files into lists, so that before and after
 * can be compared.
 */
using System.Net;
using System.Net.Sockets;
using System.Text.Json.Nodes;

namespace Quarn.Tests;

public sealed class SaveServerTests
{
    static AvatarSerializationManager Avatars => AvatarSerializationManager.GetSharedInstance();

    static Folder Data => Game.Platform.Data;

    [Fact]
    public void A_restore_brings_back_the_uploaded_world_with_its_avatars_and_gifts()
    {
        using var game = new TestGame();
        List<string> requests = [];
        game.Server.Asked += requests.Add;
        game.OpenTool("Home", "Saves");
        // Opening the page must not ask the server by itself; the list comes with the first press
        // of a button.
        Assert.DoesNotContain(requests, request => request.Contains("/saves"));

        var giftID = (string)JsonNode.Parse(Game.Content.Pack.Read("server/gifts.json"))![0]!;
        MakeAvatar(slot: 0);
        GiftSerializationManager.Instance.SaveGift(giftID, GiftSaveState.GiftState.Unopened, Game.Time.Local, isReset: true);
        game.Robot.Play("goto \"Yard\"");
        SpawnCog(game);
        game.Press("Save states");
        var uploaded = Layout();

        // From here on everything the upload holds is changed: one cog goes and two come, the gift
        // is opened, a second avatar is made and the Playroom gets a visit.
        OvraDestroyer.Destroy(ToolVisit.ItemsOf("Odd cog")[0]);
        GiftSerializationManager.Instance.UnwrapGift(giftID);
        MakeAvatar(slot: 1);
        game.Robot.Play("goto \"Playroom\"\ngoto \"Yard\"");
        SpawnCog(game);
        SpawnCog(game);
        game.Press("Unnamed Save");
        // If the layout were still the same, the comparison after the load would prove nothing.
        Assert.NotEqual(uploaded, Layout());

        game.Press("Load");
        game.Robot.Play("expect place \"Yard\"");
        ExpectUploadedWorld();
        // The world is checked again after a restart, so the restore must have reached the files
        // and not just the running game.
        game.Robot.Play("restart\ngoto \"Yard\"");
        ExpectUploadedWorld();

        game.Robot.Play("key LeftShift+F12");
        game.Press("Tabs/Saves", "Refresh list", "Unnamed Save", "Remove", "Refresh list");
        game.Robot.Play("expect \"Unnamed Save\" missing");

        // Slot 0 was filled before the upload and slot 1 after it, hence true and false. The
        // Playroom was first visited after the upload, so its file must be removed and not merely
        // left alone.
        void ExpectUploadedWorld()
        {
            Assert.Equal(uploaded, Layout());
            Assert.True(GiftSerializationManager.Instance.IsWrapped(giftID));
            Assert.Equal([true, false], Enumerable.Range(0, 2).Select(CreatorVisit.Slot).Select(Avatars.HasSaveDataForCharacter));
            Assert.False(Data.Exists(FilePaths.ActiveStatePathForScene("Playroom")));
        }
    }

    /// <summary>
    /// A row spoils one entry of a good bundle: its content, a name that leads out of the folder, a
    /// wrong ending, a null or another version number.
    /// </summary>
    [Theory]
    [InlineData("Home.dat", "\"not Base64!\"")]
    [InlineData("Home.dat", "\"AAAA\"")]
    [InlineData("../x.dat", "\"AAAA\"")]
    [InlineData("Home.dat.exe", "\"AAAA\"")]
    [InlineData("save_meta_data.dat", "null")]
    [InlineData("binaryVersionNumber", "99")]
    public void A_faulty_world_changes_no_file(string key, string value)
    {
        using var game = new TestGame();
        game.Robot.Play("goto \"Yard\"\ngoto \"GlobalMap\"");
        // Waits for the files of the visited places, so that neither the bundle nor the checksums
        // taken later catch a save that is still being written.
        OvraSerialization.Instance.WaitUntilWritten();
        var bundle = WorldBundle.Pack("Faulty");
        bundle[key] = JsonNode.Parse(value);
        // The bundle is posted directly and not through the client, so the fault is met when the
        // world is loaded.
        using var upload = Web.Post(Web.Resolve("/saves"), bundle.ToJsonString());
        game.WaitUntil("it is uploaded", () => upload.IsDone);
        var before = WorldFiles();

        game.Robot.Play("key LeftShift+F12");
        game.Press("Tabs/Saves", "Refresh list", "Faulty", "Load");
        game.Session.Wait(2f);
        Assert.StartsWith("The answer is refused", Assert.Single(game.TakeErrors()));
        // The list was taken after the upload, so a difference could come only from the refused
        // load.
        Assert.Equal(before, WorldFiles());
    }

    [Fact]
    public void Nothing_is_asked_without_a_world_or_an_id_or_twice_at_once()
    {
        using var game = new TestGame();
        // The server gives no answer to this path, which keeps the first listing open while the
        // second is asked for.
        game.Robot.Play("server silence \"/saves\"");
        List<string> requests = [];
        game.Server.Asked += requests.Add;
        var (client, node) = (new SaveServerClient(), game.World.CreateNode("Asker"));

        node.Run(client.SaveToServerRoutine(""));
        node.Run(client.LoadSaveFromServer(""));
        node.Run(client.RemoveFromServerRoutine(".."));
        // Three calls leave two errors, and the list of requests below shows that none of them
        // reached the server.
        Assert.Equal(2, game.TakeErrors().Length);

        var listing = node.Run(client.LoadListOfSavesFromServerRoutine());
        node.Run(client.LoadListOfSavesFromServerRoutine());
        game.WaitUntil("it gives up", () => !listing.IsRunning, Web.UsualTimeout + 1f);
        // Two listings were started but one request went out, because the first was still running.
        Assert.Equal(["GET /saves"], requests);
        Assert.Equal(["Request timed out"], game.TakeErrors());
    }

    [Fact]
    public void A_redirect_is_not_followed()
    {
        // Port 0 lets the system choose a free one. Its number is known after Start, so the
        // address is built from the listener below it.
        using var listener = new TcpListener(IPAddress.Loopback, port: 0);
        listener.Start();
        var address = new Uri($"http://{listener.LocalEndpoint}/saves");
        using var remote = Network.To(address);
        using var network = remote.ForFilesAt(address, Network.LargestDownload);
        using var download = network.Send($"{address}", new(default), timeout: 1f);

        // The request must already be under way, as AcceptSocket blocks this thread until somebody
        // connects.
        using var connection = listener.AcceptSocket();
        connection.Receive(new byte[1024]);
        connection.Send("HTTP/1.1 302 Found\r\nLocation: /elsewhere\r\nContent-Length: 0\r\n\r\n"u8);
        network.WaitForAnswers(TimeSpan.FromSeconds(10));
        Assert.Equal("302 Found", download.Error);
    }

    static void MakeAvatar(int slot) => Avatars.SaveAvatarData(
        new(new() { Age = AgeSetting.Kid }) { CharacterID = CreatorVisit.Slot(slot) }, resetInstantiatedAvatar: true);

    static void SpawnCog(TestGame game)
    {
        Spawning.InRow([Game.Content.Template("Odd cog")]);
        game.Session.Wait(1f);
    }

    /// <summary>
    /// Sorted, so the order in which items were made does not count. Two decimals of X hide tiny
    /// differences; a change in height alone would not show.
    /// </summary>
    static List<string> Layout() => [.. Item.AllItemsInScene.Select(item => $"{item.Id} {item.Node.X:F2}").Order()];

    /// <summary>
    /// Contains also catches a name like "Home.dat.exe", which a test for the ending would miss.
    /// Names with checksums show files that were added, removed or changed.
    /// </summary>
    static List<(string, uint)> WorldFiles() =>
        [.. Data.List().Where(name => name.Contains(".dat")).Select(name => (name, RecordTable.Checksum(Data.Read(name))))];
}
