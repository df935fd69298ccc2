using Quarn.Serve;

namespace Quarn.Tests;

/// <summary>A game with an ear on its server, its host and its log.</summary>
sealed class OnlineGame : IDisposable
{
    WebServer? web;

    /// <param name="overSockets">The stand-in runs behind a real web server on 127.0.0.1.</param>
    public OnlineGame(bool overSockets = false, params (string Name, string Text)[] files)
    {
        Log.Written += Note;
        Test = new(
            (platform, server) =>
            {
                web = overSockets ? new(server, port: 0) : null;
                return platform with { Host = Host, Network = web is null ? platform.Network : Network.To(web.Address) };
            },
            files);
        Test.Server.Asked += request =>
        {
            if (request != "POST /orders") Requests.Add(request);
        };
    }

    public TestGame Test { get; }

    public ListeningHost Host { get; } = new();

    public List<string> Requests { get; } = [];

    public List<string> Logged { get; } = [];

    public void Play(string script) => Test.Robot.Play(script);

    public void Dispose()
    {
        Log.Written -= Note;
        Game.Platform.Network.Dispose();
        web?.Dispose();
        Test.Dispose();
    }

    void Note(LogEntry entry) => Logged.Add(entry.Message);
}
