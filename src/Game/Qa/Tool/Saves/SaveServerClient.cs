using System.Text.Json;
using Quarn.Gifts;

namespace Quarn.Qa;

/// <summary>Uploads, lists, restores and removes whole saved worlds. Each operation is a routine of one request.</summary>
public sealed class SaveServerClient
{
    const int LargestWorld = 24 << 20;

    bool usesSecondAddress;
    bool isLoadingSaves;

    /// <summary>Raised when <see cref="Saves"/> is another list.</summary>
    public event Action? Changed;

    public string Address => (usesSecondAddress ? Settings.OvraAddressURL : Settings.LocalAddressURL).TrimEnd('/');

    public IReadOnlyList<SaveEntry> Saves { get; private set; } = [];

    /// <summary>The last thing that it logged.</summary>
    public string Status { get; private set; } = "";

    static SaveServerSettings Settings => SaveServerSettings.Instance;

    public void SwitchAddress()
    {
        usesSecondAddress = !usesSecondAddress;
        Show([]);
    }

    public IEnumerator<Wait> SaveToServerRoutine(string title)
    {
        var world = OvraSerialization.Instance;
        if (!world.IsLoaded && !world.IsWriting && Game.Platform.Data.List(FilePaths.ActiveStates) is [])
        {
            Tell("Active State folder hasn't been created yet since you haven't entered a scene yet");
            yield break;
        }

        world.SaveWorld(isPause: true);
        world.SaveOutsidePlaces();
        world.WaitUntilWritten();
        var json = WorldBundle.Pack(title).ToJsonString();
        if (json.Length > LargestWorld) Fail($"The world is larger than {LargestWorld >> 20} MB.");
        else yield return Ask("/saves", _ => Tell("Successfully saved to server"), json);
    }

    public IEnumerator<Wait> LoadListOfSavesFromServerRoutine()
    {
        if (isLoadingSaves) yield break;

        isLoadingSaves = true;
        Log.Info($"Loading from {Address}/saves");
        yield return Ask("/saves", answer =>
        {
            var entries = JsonSerializer.Deserialize<SaveEntry?[]>(answer, JsonSerializerOptions.Web) ?? [];
            Show([.. entries.OfType<SaveEntry>()]);
            Log.Info("Successfully loaded list of save files from server");
        });
        isLoadingSaves = false;
    }

    /// <summary>Replaces the world, avatars and gifts, and enters the scene anew. A faulty answer changes nothing.</summary>
    public IEnumerator<Wait> LoadSaveFromServer(string? saveID)
    {
        if (Escape(saveID) is not { } id) yield break;

        yield return Ask($"/saves/{id}", answer =>
        {
            LoadingManager.Transition(EnterAnewWith(WorldBundle.Unpack(answer)));
            Tell("Successfully loaded selected save file from server");
        });
    }

    public IEnumerator<Wait> RemoveFromServerRoutine(string? saveID)
    {
        if (Escape(saveID) is not { } id) yield break;

        Log.Info($"Remove: {saveID}");
        yield return Ask($"/saves/remove/{id}", _ =>
        {
            Tell("Successfully removed selected save file from server");
            Show([.. Saves.Where(save => save.Id != saveID)]);
        });
    }

    // The files are swapped between two scenes, where no thing is alive that could save itself into the restored world.
    static IEnumerator<Wait> EnterAnewWith(Dictionary<string, byte[]> files)
    {
        Game.Scenes.Unloaded += Swap;
        LoadingManager.Load(PlaysetPlugin.CurrentSceneName);
        yield break;

        void Swap(Scene left)
        {
            Game.Scenes.Unloaded -= Swap;
            OvraSerialization.Instance.ReplaceWorld(files);
            GiftServiceManager.Existing?.ClearUnlockableGifts();
            GiftServiceManager.Existing?.ForceNewGiftRequest();
        }
    }

    // Dots alone would be a step in the path, escaped or not.
    string? Escape(string? id)
    {
        if (id?.Trim('.') is { Length: > 0 }) return Uri.EscapeDataString(id);

        Fail("That save has no id.");
        return null;
    }

    Wait Ask(string path, Action<string> take, string? json = null)
    {
        var network = Web.Network.ForFilesAt(new(Address), LargestWorld);
        var download = network.Send(Address + path, Game.Time, Web.UsualTimeout, json);
        return Wait.Until(() =>
        {
            if (!download.IsDone) return false;

            using (network)
            using (download) Finish(download, take);
            return true;
        });
    }

    // Catches every exception: the readers of JSON, Base64 and save files throw many kinds at what is not theirs.
    void Finish(Download download, Action<string> take)
    {
        try
        {
            if (download.Error is { } error) Fail(error);
            else take(download.Text);
        }
        catch (Exception error)
        {
            Fail($"The answer is refused: {error.Message}");
        }
    }

    void Show(IReadOnlyList<SaveEntry> saves)
    {
        Saves = saves;
        Changed?.Invoke();
    }

    void Tell(string news)
    {
        Status = news;
        Log.Info(news);
    }

    void Fail(string reason)
    {
        Status = reason;
        Log.Error(reason, withStackTrace: false);
    }
}
