namespace Quarn.VectorArt;

/// <summary>How finely a drawing's curves are cut into straight edges.</summary>
public enum SVGToleranceLevel
{
    Default,
    HighDetail,
}
