using Quarn.Online;
using Quarn.Server;

namespace Quarn.Desktop;

/// <summary>Chooses whom the game talks to: the stand-in in this process, unless a grown-up has given an address.</summary>
static class ServerChoice
{
    public static Network Connect(Uri? fromCommandLine, ContentPack content, Folder data) =>
        (fromCommandLine ?? Network.ParseTypedAddress(new Preferences(data).GetText(Web.AddressPreference))) is { } address
            ? Network.To(address)
            : Network.InProcess(new StandInServer(content, data.Sub(StandInServer.FolderName), () => Game.Time.Local));
}
