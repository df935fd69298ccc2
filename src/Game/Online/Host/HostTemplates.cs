/*
 * Holds the authored templates that the host's tiles, page viewer, settings page and gate are
 * instantiated from, read through Instance.
 */
namespace Quarn.Bramkit;

/// <summary>What the host makes its screens from.</summary>
public sealed class HostTemplates : Asset
{
    [Authored] public Template Tiles = null!;
    [Authored] public Template PageViewer = null!;
    [Authored] public Template SettingsPage = null!;
    [Authored] public Template Gate = null!;

    public static HostTemplates Instance => Game.Content.Settings<HostTemplates>("Data/HostTemplates");
}
