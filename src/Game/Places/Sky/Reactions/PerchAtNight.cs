namespace Quarn.Places;

/// <summary>Brings its node down to a perch while the night falls, and up again in the morning: a butterfly.</summary>
public sealed class PerchAtNight : Component, IUpdate
{
    [Authored] public Node Perch = null!;

    Vector2 home;

    protected override void Created() => home = Node.LocalXY;

    public void Update(float dt)
    {
        var shareOfWay = Maths.SmoothStep(0f, 1f, Sun.DayToNight);
        Node.Position2D = Vector2.Lerp(Node.Parent!.PointToWorld(home), Perch.Position2D, shareOfWay);
    }
}
