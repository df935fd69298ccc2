using System.Xml.Linq;
using Clipper2Lib;

namespace Quarn.VectorArt;

/// <summary>What is left of an SVG element once styles, references and transforms are worked out.</summary>
abstract record Figure(XElement Source);

/// <summary>A fill or a stroke.</summary>
sealed record PaintedFigure(XElement Source, Contours Contours, Paint Paint, UserType UserType) : Figure(Source);

/// <param name="Clip">The children show only where one of these is; null when they are not clipped.</param>
/// <param name="Frame">The only frame that it belongs to; null when it is in all.</param>
sealed record FigureGroup(XElement Source, Figure[] Children, float Opacity, Contours[]? Clip, int? Frame) : Figure(Source)
{
    public IEnumerable<FigureGroup> SelfAndGroupsBelow =>
        Children.OfType<FigureGroup>().SelectMany(group => group.SelfAndGroupsBelow).Prepend(this);
}

/// <summary>Closed curves in the drawing's space, and the rule that tells inside from outside.</summary>
sealed record Contours(Bezier[][] Loops, FillRule Rule);
