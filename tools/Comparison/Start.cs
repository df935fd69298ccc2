using Quarn.ContentBuilder;
using Quarn.SaveTrials;

namespace Quarn.Comparison;

/// <summary>The real game without a window, just after entering a place.</summary>
sealed class Start : IDisposable
{
    const float SecondsToSettle = 0.5f;

    static readonly ContentPack Content = ContentPack.Open(Project.Find().PackFile);

    readonly string data = Directory.CreateTempSubdirectory("quarn-comparison").FullName;
    readonly Session session;

    /// <param name="place">Its title. With a "+" behind it, the place is as untidy as it is in the kept world.</param>
    public Start(string place)
    {
        var folder = new Folder(data);
        if (place.EndsWith('+')) KeptWorld.Unpack(folder);
        session = new(new(Content, folder));
        Robot = new(session, (_, _) => { });
        session.Launch();
        Robot.Play($"goto \"{place.TrimEnd('+')}\"");
        session.Wait(SecondsToSettle);
    }

    public Robot Robot { get; }

    /// <summary>Whatever can be carried.</summary>
    public static IEnumerable<PlaysetObject> Carriables => Item.AllItemsInScene.Concat<PlaysetObject>(Character.AllInScene)
        .Where(thing => thing is { IsLive: true, Drag.Enabled: true });

    /// <summary>Waits until nothing is under way, and for its last hop.</summary>
    public void Rest(float longest, float hop)
    {
        session.StepUntil(() => Carriables.All(thing => Whereabouts.IsAtRest(thing.Node)), longest);
        session.Wait(hop);
    }

    public void Dispose()
    {
        session.Dispose();
        Directory.Delete(data, recursive: true);
    }
}
