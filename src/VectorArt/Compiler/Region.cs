using System.Xml.Linq;
using Clipper2Lib;

namespace Quarn.VectorArt;

/// <summary>An area of one paint. Its outline has straight edges on the grid and never crosses itself.</summary>
sealed record Region(XElement Source, Paths64 Outline, Paint Paint, UserType UserType)
{
    public bool IsVisible => Outline.Count > 0 && Rgba.Alpha(Paint.Color) > 0;

    public Region Inside(Paths64 other) => this with { Outline = Clipper.Intersect(Outline, other, FillRule.NonZero) };

    public Region Outside(Paths64 other) => this with { Outline = Clipper.Difference(Outline, other, FillRule.NonZero) };
}
