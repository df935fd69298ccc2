namespace Quarn.Qa;

/// <summary>The two addresses at which the tool can keep saved worlds.</summary>
public sealed class SaveServerSettings : Asset, IChecksContent
{
    const string OwnMachine = "http://127.0.0.1:3000";

    /// <summary>The first choice: meant for a server that the team shares.</summary>
    [Authored] public string LocalAddressURL = OwnMachine;

    [Authored] public string OvraAddressURL = OwnMachine;

    public static SaveServerSettings Instance => Game.Content.Settings<SaveServerSettings>("Data/SaveServer");

    public void CheckContent(Action<string> complain)
    {
        if (Network.ParseAddress(LocalAddressURL) is null || Network.ParseAddress(OvraAddressURL) is null)
            complain($"A save server's address reads like \"{OwnMachine}\".");
    }
}
