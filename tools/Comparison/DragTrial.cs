namespace Quarn.Comparison;

/// <summary>Plays a script in a place as it was, and tells where all things are then.</summary>
static class DragTrial
{
    const float LongestFall = 5f, Hop = 0.8f;
    const float LeastShare = 0.3f;

    /// <returns>One line: "Apple (14 -3): Kitchen table/Body/Top 14.2 -3.1 hidden; ...".</returns>
    public static string Play(string place, string script)
    {
        using var start = new Start(place);
        var names = Start.Carriables.ToDictionary(thing => thing, NameOf);
        try
        {
            start.Robot.Play(script.Replace("; ", "\n"));
        }
        catch (RobotException failure)
        {
            return $"robot: {failure.Message.ReplaceLineEndings(" ")}";
        }
        start.Rest(LongestFall, Hop);
        return string.Join("; ", names.Select(thing => $"{thing.Value}: {SightOf(thing.Key)}"));
    }

    // By where it was, since some things share a name.
    static string NameOf(PlaysetObject thing) =>
        FormattableString.Invariant($"{thing.Node.AuthoredName} ({thing.Node.X:0} {thing.Node.Y:0})");

    static string SightOf(PlaysetObject thing)
    {
        if (!thing.IsLive) return "gone";

        var seen = Drawn.ShareInView(thing is IPerson person ? person.Face : thing.Node);
        return FormattableString.Invariant($"{thing.Holder?.Node.Path ?? "free"} {thing.Node.X:0.0} {thing.Node.Y:0.0}")
            + (seen < LeastShare ? " hidden" : "");
    }
}
