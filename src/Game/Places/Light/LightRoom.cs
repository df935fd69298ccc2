namespace Quarn.Places;

/// <summary>A room whose walls keep in the light of every lamp that stands in it.</summary>
public sealed class LightRoom : Component
{
    /// <summary>In its node's own space.</summary>
    [Authored] public Rect Inside;

    /// <summary>How far the light of a lamp at this point may go.</summary>
    public static Rect Around(Vector2 point)
    {
        foreach (var room in Game.State<List<LightRoom>>())
        {
            var walls = room.Inside.Transformed(room.Node.ToWorld);
            if (walls.Contains(point)) return walls;
        }
        return Lamp.Everywhere;
    }

    protected override void TurnedOn() => Game.State<List<LightRoom>>().Add(this);

    protected override void TurnedOff() => Game.State<List<LightRoom>>().Remove(this);
}
