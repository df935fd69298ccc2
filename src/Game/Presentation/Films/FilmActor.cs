namespace Quarn.Presentation;

/// <summary>One moving piece of a <see cref="Film"/>. Each curve is a number, or keys: [[seconds, value], ...].</summary>
public sealed class FilmActor : IChecksContent
{
    /// <summary>Content writes [time, drawing], or just [time] to show nothing from then on.</summary>
    public readonly record struct Change([property: Authored] float Time, [property: Authored] Drawing? Drawing);

    /// <summary>Shown until the first of the <see cref="Changes"/>.</summary>
    [Authored] public Drawing? Drawing;

    [Authored] public Change[] Changes = [];
    [Authored] public Curve? X, Y, Angle, Scale;

    /// <summary>Above 1 the actor is taller and thinner, below 1 flatter and wider.</summary>
    [Authored] public Curve? Stretch;

    /// <summary>A factor on the width alone; -1 mirrors.</summary>
    [Authored] public Curve? Flip;

    /// <summary>If above 0, its own curves and changes begin again after so many seconds.</summary>
    [Authored] public float Every;

    /// <summary>Actors that move with this one, and are drawn in front of it.</summary>
    [Authored] public Dictionary<string, FilmActor> Parts = [];

    public IEnumerable<Drawing> AllDrawings => Changes.Select(change => change.Drawing).Prepend(Drawing).OfType<Drawing>();

    public void Pose(SVGMeshComponent puppet, float filmTime)
    {
        var time = Every > 0f ? filmTime % Every : filmTime;
        var shown = Drawing;
        foreach (var change in Changes)
            if (change.Time <= time) shown = change.Drawing;
        puppet.SetMesh(shown);

        var (scale, stretch) = (Scale?.Evaluate(time) ?? 1f, Stretch?.Evaluate(time) ?? 1f);
        puppet.Node.LocalXY = new(X?.Evaluate(time) ?? 0f, Y?.Evaluate(time) ?? 0f);
        puppet.Node.LocalAngle = Angle?.Evaluate(time) ?? 0f;
        puppet.Node.LocalScale = new(scale / stretch * (Flip?.Evaluate(time) ?? 1f), scale * stretch, 1f);
    }

    public void CheckContent(Action<string> complain)
    {
        if (Stretch?.Keys.Any(key => key.Value <= 0f) == true) complain("An actor's Stretch must stay above 0.");

        Curve?[] curves = [X, Y, Angle, Scale, Stretch, Flip];
        var timelines = curves.OfType<Curve>().Select(curve => curve.Keys.Select(key => key.Time))
            .Append(Changes.Select(change => change.Time));
        foreach (var (earlier, later) in timelines.SelectMany(times => times.Zip(times.Skip(1))))
            if (later <= earlier) complain($"An actor's key at {later} s comes after one at {earlier} s. Write them in order.");
    }
}
