/*
 * Keeps the last touched thing and writes its template, id, whereabouts and reported readings into
 * two text views. Update looks for touches at each call, but rewrites the texts only on every
 * tenth time step. The thing stays on show after the finger lifts, until another is touched or it
 * no longer exists.
 */
namespace Quarn.Qa;

/// <summary>Shows what the robot would report of the thing that was touched last.</summary>
[MadeByCode]
public sealed class ObjectDebugWindow : Component, IUpdate
{
    const int StepsBetweenReadings = 10;

    [Authored] public VornTextView Title = null!;
    [Authored] public VornTextView Values = null!;

    ComponentContainer? thing;

    public void Update(float dt)
    {
        // Runs before the step check below, so a short touch between two readings is not missed.
        // With several fingers down, the last parser in the list that holds a thing wins.
        foreach (var parser in TouchParserManager.Instance.AllParsers)
            if (parser.HoldsFinger && ComponentContainer.GetBaseObjectForTransform(parser.Node) is { } touched) thing = touched;

        if (World.Time.StepNumber % StepsBetweenReadings != 0) return;

        // The thing may have been destroyed since it was touched, so its existence is checked
        // before each use.
        Title.Text = thing.Exists() ? thing.Node.AuthoredName : "Object Debug";
        Values.Text = thing.Exists() ? string.Join('\n', Describe(thing)) : "Touch a thing.";
    }

    static IEnumerable<string> Describe(ComponentContainer thing) =>
    [
        $"{thing.GetTemplate()}, id {thing.Id}",
        Whereabouts.Describe(thing.Node),
        .. Reading.Of(thing.Node).Where(reading => reading.IsReported).Select(reading => $"{reading.Name}: {reading.Text}"),
    ];
}
