namespace Quarn.Engine;

/// <summary>What a track sets: a node's local values, or those of its renderer.</summary>
public enum ClipValue
{
    X,
    Y,
    Angle,
    ScaleX,
    ScaleY,

    /// <summary>Scales x and y together.</summary>
    Scale,
    Red,
    Green,
    Blue,
    Alpha,

    /// <summary>The renderer is on from 0.5 up.</summary>
    Visible,
}

/// <summary>One value over time. Content writes [value, curve], and then a node if that is not the animation's own.</summary>
public readonly record struct ClipTrack(
    [property: Authored] ClipValue Value,
    [property: Authored] Curve Curve,
    [property: Authored] Node? Target = null)
{
    internal bool NeedsRenderer => Value >= ClipValue.Red;

    internal float Read(Node node) => Value switch
    {
        ClipValue.X => node.LocalPosition.X,
        ClipValue.Y => node.LocalPosition.Y,
        // The angle is given within 180 degrees of the curve's start, so that blending takes the shorter way.
        ClipValue.Angle => Curve.Evaluate(0f) + Maths.DeltaAngle(Curve.Evaluate(0f), node.LocalAngle),
        ClipValue.ScaleX or ClipValue.Scale => node.LocalScale.X,
        ClipValue.ScaleY => node.LocalScale.Y,
        ClipValue.Visible => node.Need<Renderer>().On ? 1f : 0f,
        _ => node.Need<Renderer>().Color.Channels[Value - ClipValue.Red],
    };

    internal void Write(Node node, float value)
    {
        switch (Value)
        {
            case ClipValue.X: node.LocalPosition = node.LocalPosition with { X = value }; break;
            case ClipValue.Y: node.LocalPosition = node.LocalPosition with { Y = value }; break;
            case ClipValue.Angle: node.LocalAngle = value; break;
            case ClipValue.ScaleX: node.LocalScale = node.LocalScale with { X = value }; break;
            case ClipValue.ScaleY: node.LocalScale = node.LocalScale with { Y = value }; break;
            case ClipValue.Scale: node.LocalScale = node.LocalScale with { X = value, Y = value }; break;
            case ClipValue.Visible: node.Need<Renderer>().On = value >= 0.5f; break;
            default:
                var renderer = node.Need<Renderer>();
                renderer.Color = Color.From(renderer.Color.Channels.WithElement(Value - ClipValue.Red, value));
                break;
        }
    }
}
