using System.Text;

namespace Quarn.Online;

/// <summary>The id by which the server knows this installation. It is random, and says nothing about the machine.</summary>
public sealed class QuarnNative
{
    // Not a preference: those may be lost, and the account with its gifts must outlast that.
    const string FileName = "device-id";

    readonly Guid deviceId = Guid.NewGuid();

    public QuarnNative()
    {
        var data = Game.Platform.Data;
        try
        {
            if (Guid.TryParse(data.TryRead(FileName), out var stored)) deviceId = stored;
            else data.Write(FileName, Encoding.UTF8.GetBytes($"{deviceId}"));
        }
        catch (Exception error) when (Folder.IsOutOfReach(error))
        {
            Log.Warning($"The device id lasts only for this run: {error.Message}");
        }
    }

    public static string GetDeviceId() => $"{Game.State<QuarnNative>().deviceId}";
}
