/*
 * Builds a POST to the version endpoint from the device's data, sends it through VornServerAPI and
 * turns the answer into a VersionCheckState or an error. VornServerAPI may answer from its cache,
 * so the callback can run before GetVersionCheckState returns. The device's data is part of the
 * cache identifier, so a new game version is asked about afresh.
 */
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Quarn.Online;

/// <summary>Asks the game server whether a newer version of the game exists.</summary>
public static class OvraServerAPI
{
    const string VersionEndpointPath = "/version";
    const int VersionCacheMaxAge = 3600;

    public sealed record VersionCheckState(bool UpdateExists);

    /// <param name="callback">Gets either a state or an error.</param>
    public static void GetVersionCheckState(Action<VersionCheckState?, VornServerAPI.Error?> callback)
    {
        var device = Facade.DeviceInfo;
        var request = new VornServerAPI.Request(VersionEndpointPath, new JsonObject
        {
            ["platform"] = device.Platform.ToLowerInvariant(),
            ["version"] = device.BundleVersion,
            ["os"] = device.OperatingSystem,
            ["osVersion"] = device.OperatingSystemVersion,
        });
        GameManager.Instance.ServerAPI.SendRequest(request, Answer, VersionCacheMaxAge);

        void Answer(VornServerAPI.Response response)
        {
            var (state, error) = response.HasError ? (null, response.Error) : Read(response.Body);
            if (error is not null) VornServerAPI.ClearCacheResponse(request); // Or a malformed answer would stay for an hour.
            callback(state, error);
        }
    }

    /// <summary>
    /// RequiredValue throws a JsonException both for a missing member and for one of the wrong
    /// type, so either ends as a ParseError and never as a state.
    /// </summary>
    static (VersionCheckState?, VornServerAPI.Error?) Read(JsonObject body)
    {
        try
        {
            return (new(body.RequiredValue<bool>("updateExists")), null);
        }
        catch (JsonException error)
        {
            Log.Warning($"{error.Message}:\n while parsing response {body.ToJsonString()}");
            return (null, new(VornServerAPI.ErrorCode.ParseError, $"Failed parsing with error {error.Message}"));
        }
    }
}
