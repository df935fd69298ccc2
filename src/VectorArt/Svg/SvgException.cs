using System.Xml;
using System.Xml.Linq;

namespace Quarn.VectorArt;

/// <summary>
/// An element that can't become triangles. The complaint continues a sentence that starts with the element: "has no ...".
/// </summary>
sealed class SvgException(XElement element, string complaint) : Exception($"{Describe(element)} {complaint}")
{
    public int Line { get; } = ((IXmlLineInfo)element).LineNumber;

    static string Describe(XElement element) =>
        element.Attribute("id") is { } id ? $"<{element.Name.LocalName} {id}>" : $"<{element.Name.LocalName}>";
}
