using System.Text;

namespace Quarn.Tests.VectorArt;

/// <summary>Small drawings, written in place.</summary>
static class Svgs
{
    public const string Square = """<rect width="90" height="90"/>""";

    /// <summary>A whole file whose second line is the body.</summary>
    public static string File(string body) => $"<svg xmlns=\"http://www.w3.org/2000/svg\">\n{body}\n</svg>";

    public static byte[] Bundle(string body, string name = "thing") =>
        SvgCompiler.Compile($"{name}.svg", Encoding.UTF8.GetBytes(File(body)));

    public static CompiledDrawing Drawing(string body, SVGToleranceLevel level = SVGToleranceLevel.Default) =>
        new SvgBundle(Bundle(body)).Read(Crc32.Of("thing"), level)!;
}
