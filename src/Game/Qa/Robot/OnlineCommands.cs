using System.Text.Json.Nodes;
using Quarn.Gifts;

namespace Quarn.Qa;

/// <summary>The robot's say over the network, the server and the remote values.</summary>
static class OnlineCommands
{
    public static void SwitchNetwork(Session session, ScriptLine line)
    {
        Web.Network.IsSwitchedOff = line.Word() switch
        {
            "on" => false,
            "off" => true,
            _ => throw new RobotException("The network is switched on or off."),
        };
        session.Step();
    }

    /// <summary>Sent over HTTP like any request, so that it reaches "./serve" too.</summary>
    public static void OrderServer(Session session, ScriptLine line)
    {
        JsonObject order = new() { ["order"] = line.Word(), ["path"] = line.IsAtName ? line.Name() : "" };
        using var download = Web.Post(Web.Resolve("/orders"), order.ToJsonString());
        session.StepUntil(() => download.IsDone, Web.UsualTimeout);
        if (download.Error is { } error) throw new RobotException($"The server did not take the order: {error}.");

        VornServerCache.ClearAllCaches();
    }

    /// <summary>Asks the game server as the game does: a GET, or a POST of the given gifts.</summary>
    public static void Ask(Session session, ScriptLine line)
    {
        var path = line.Name();
        JsonArray gifts = [];
        while (line.IsAtName) gifts.Add(line.Name());

        VornServerAPI.Response? response = null;
        var request = new VornServerAPI.Request(path, gifts.Count > 0 ? new() { ["gifts"] = gifts } : null);
        var client = GameManager.Instance.ServerAPI;
        client.CreateAccountIfNeeded(_ => client.SendRequest(request, answer => response = answer));
        session.StepUntil(() => response is not null, 3 * Web.UsualTimeout);
        if (response is not { HasError: false }) throw new RobotException($"It was answered with {response?.Error}.");

        // So that the game learns of the claims now, and not when its last answer has grown old.
        VornServerAPI.ClearCacheResponse(request);
        GiftServiceManager.Existing?.ForceNewGiftRequest();
    }

    public static void SetRemoteValue(ScriptLine line)
    {
        var isReset = line.Skip("reset");
        if (isReset) MockupRemoteConfigs.ResetToDefaults();
        else MockupRemoteConfigs.RefreshConfigValue(line.Name(), line.Word());
        RemoteConfigManager.Instance.SetToMockupMode(!isReset, refresh: true);
    }
}
