namespace Quarn.Engine;

/// <summary>How particles begin. A pair of numbers is a range that each particle draws its own value from.</summary>
public sealed class ParticleBirth
{
    /// <summary>The width and height of the ellipse in which particles appear. The node's scale stretches it.</summary>
    [Authored] public Vector2 Area { get; set; }

    /// <summary>Degrees in the node's space: 0 is to the right, 90 up.</summary>
    [Authored] public float Direction { get; set; } = 90f;

    /// <summary>The width of the fan around the direction, in degrees; 360 is all round.</summary>
    [Authored] public float Spread { get; set; }

    [Authored] public Vector2 Speed { get; set; } = Vector2.One;

    /// <summary>Seconds.</summary>
    [Authored] public Vector2 Life { get; set; } = Vector2.One;

    /// <summary>1 is the size of the shape. The node's scale does not change it.</summary>
    [Authored] public Vector2 Size { get; set; } = Vector2.One;

    [Authored] public Vector2 Angle { get; set; }

    /// <summary>Degrees a second.</summary>
    [Authored] public Vector2 Spin { get; set; }

    /// <summary>Each particle takes one of these, which multiplies the shape's colours; empty means white.</summary>
    [Authored] public Color[] Colors { get; set; } = [];

    /// <summary>Multiplies the colour of the particles that are born from now on.</summary>
    public Color Tint { get; set; } = Color.White;

    /// <summary>A particle whose position is measured from the node.</summary>
    /// <param name="share">Which of equal slices of the fan it flies in, so that even a small burst looks round.</param>
    internal Particle Make(Node node, Chance chance, (int Slice, int Of) share)
    {
        var heading = Direction + Spread * ((share.Slice + chance.Value) / share.Of - 0.5f);
        return new()
        {
            Position = node.VectorToWorld(chance.InsideUnitCircle * Area / 2f),
            Velocity = node.VectorToWorld(Vector2.UnitX.Turned(heading)).Normalized * Within(Speed),
            Angle = Within(Angle),
            Spin = Within(Spin),
            Size = Within(Size),
            Color = Colors.Length == 0 ? Tint : Tint * chance.Pick(Colors),
            Life = MathF.Max(Within(Life), Clock.StepSeconds),
            Phase = chance.Value,
        };

        float Within(Vector2 range) => chance.Range(range.X, range.Y);
    }
}
