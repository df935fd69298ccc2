/*
 * Start and each return from a pause lead to FollowSwitch, which acts only when the stored
 * preference differs from the value it last acted on. It then clears away the old routine and
 * button and, if the switch is on, runs Fetch. Fetch downloads the settings, then the picture they
 * name, and makes the button once both are good. A failure logs a warning, and this component does
 * not try again until the switch changes, because wasEnabled is already set.
 */
namespace Quarn.Online;

/// <summary>Asks the server for the picture and the size of the start screen's news button, and makes the button.</summary>
public sealed class OvraMixSettingsFetcher : Component
{
    public const string EnabledKey = "ovramix_enabled";

    const string SettingsPath = "/api/settings";

    [Authored] public Template OvraMixButtonTemplate = null!;

    Node? button;

    /// <summary>Null until the switch has first been read.</summary>
    bool? wasEnabled;

    /// <summary>
    /// Any number but 0 is on, and so is a preference that was never stored.
    /// </summary>
    static bool OvraMixEnabledInSettings => Game.Preferences.GetInt(EnabledKey, 1) != 0;

    protected override void Start() => FollowSwitch();

    protected override void Paused(bool paused)
    {
        if (!paused && HasStarted) FollowSwitch();
    }

    void FollowSwitch()
    {
        // Null equals neither true nor false, so the first call gets past this even when the
        // switch is off.
        if (wasEnabled == OvraMixEnabledInSettings) return;

        wasEnabled = OvraMixEnabledInSettings;
        // A fetch that still waits for a download could otherwise make its button after the switch
        // went off.
        StopRoutines();
        button.OrNull()?.Destroy();
        if (OvraMixEnabledInSettings) Run(Fetch());
    }

    IEnumerator<Wait> Fetch()
    {
        using var settings = Web.Get(Web.Resolve(SettingsPath));
        yield return settings.End;
        if (Read(settings) is not var (imageUrl, size)) yield break;

        using var image = Web.Get(imageUrl);
        yield return image.End;
        if (image.Error is not null || PictureFile.TryDecode(image.Bytes) is not { } picture)
        {
            Log.Warning($"Failed to download image with error {image.Error ?? "Not a picture, or too large"}");
            yield break;
        }

        button = OvraMixButtonTemplate.Instantiate();
        button.Need<OvraMixButton>().SetUpForSize(size, picture);
    }

    static (string ImageUrl, OvraMixButton.Size Size)? Read(Download download)
    {
        if (download.Error is not null) return Refuse($"Failed to download Ovra MIX settings with error {download.Error}");
        if (!JsonExtensions.TryParseObject(download.Text, out var settings, out var problem))
            return Refuse($"Failed to parse Ovra MIX settings: {problem}");

        var imageUrl = TextOf("icon_image");
        if (!Web.IsValid(imageUrl)) return Refuse($"Image url {imageUrl} is not valid");

        // The word "Large" in quotation marks loses them in TextOf and its capital here, and so
        // matches.
        return TextOf("icon_size").ToLowerInvariant() switch
        {
            "small" => (imageUrl, OvraMixButton.Size.Small),
            "medium" => (imageUrl, OvraMixButton.Size.Medium),
            "large" => (imageUrl, OvraMixButton.Size.Large),
            var word => Refuse($"Faulty Ovra Mix image size setting: {word}"),
        };

        // The server may put quotation marks around a text.
        string TextOf(string key) => settings.ValueOr(key, "").Replace("\"", "");
    }

    static (string, OvraMixButton.Size)? Refuse(string why)
    {
        Log.Warning(why);
        return null;
    }
}
