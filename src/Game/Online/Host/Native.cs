namespace Quarn.Bramkit;

public enum WebViewKind { General, Promo, Parents }

/// <summary>The host's side: its tiles, page viewer and settings page, which on a desktop are drawn by the game.</summary>
/// <remarks>They are made in the scene that is open, and go with it.</remarks>
/// <param name="send">Takes the host's messages.</param>
public sealed class Native(Action<HostMessage, string> send)
{
    HostTiles? tiles;
    Node? sheet;
    bool isGuiEnabled = true;

    public bool IsSheetOpen => sheet.Exists();

    /// <summary>While false the tiles are away, and they come back as they were.</summary>
    public void SetGuiEnabled(bool isEnabled)
    {
        isGuiEnabled = isEnabled;
        tiles.OrNull()?.Node.Active = isEnabled;
    }

    public void ToggleSettings(bool isShown) => Tiles(isShown)?.Settings.Node.Active = isShown;

    public void ToggleGrownups(bool isShown) => Tiles(isShown)?.Parents.Node.Active = isShown;

    /// <param name="imageUrl">Null hides the tile.</param>
    public void TogglePromo(string? imageUrl) => Tiles(imageUrl is not null)?.ShowPromo(imageUrl);

    public void HideAllTiles()
    {
        ToggleSettings(false);
        ToggleGrownups(false);
        TogglePromo(null);
    }

    public void OpenWebView(string url, WebViewKind kind) =>
        OpenSheet<PageViewer>(HostTemplates.Instance.PageViewer)?.Open(url, kind, send);

    public void ShowSettings(string settingsString) =>
        OpenSheet<SettingsPage>(HostTemplates.Instance.SettingsPage)?.Show(settingsString);

    T? OpenSheet<T>(Template template) where T : HostSheet
    {
        if (IsSheetOpen) return null;

        sheet = template.Instantiate();
        return sheet.Need<T>();
    }

    HostTiles? Tiles(bool isNeeded)
    {
        if (tiles.Exists() || !isNeeded) return tiles.OrNull();

        tiles = HostTemplates.Instance.Tiles.Instantiate().Need<HostTiles>();
        tiles.Tapped += message => send(message, "");
        SetGuiEnabled(isGuiEnabled);
        return tiles;
    }
}
