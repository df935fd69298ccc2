using System.Xml;
using System.Xml.Linq;

namespace Quarn.VectorArt;

/// <summary>The elements of one SVG file, with their styles and the references between them.</summary>
sealed class SvgFile
{
    /// <summary>How deep elements may be nested. Reading them is recursive, so there has to be a limit.</summary>
    public const int MaxDepth = 100;

    static readonly XNamespace Svg = "http://www.w3.org/2000/svg";
    static readonly XNamespace XLink = "http://www.w3.org/1999/xlink";

    readonly Dictionary<string, XElement> elementsById = [];

    public SvgFile(Stream content)
    {
        // Some editors write a DOCTYPE. It is never followed.
        using var xml = XmlReader.Create(content, new XmlReaderSettings { DtdProcessing = DtdProcessing.Ignore });
        Root = XDocument.Load(xml, LoadOptions.SetLineInfo).Root!;
        if (!IsSvg(Root) || Root.Name.LocalName != "svg")
            throw new SvgException(Root, "is not the <svg> that a drawing begins with.");

        foreach (var element in Root.DescendantsAndSelf())
        {
            if (element.Ancestors().Count() > MaxDepth) throw new SvgException(element, $"is nested more than {MaxDepth} deep.");
            if (element.Attribute("id") is { } id) elementsById.TryAdd(id.Value, element);
        }

        Sheet = new SvgStyleSheet(Root.Descendants().Where(element => element.Name.LocalName == "style"));
    }

    public XElement Root { get; }

    public SvgStyleSheet Sheet { get; }

    /// <summary>The children that viewers look at: without what editors keep in namespaces of their own.</summary>
    public static IEnumerable<XElement> ChildrenOf(XElement element) =>
        element.Elements().Where(child => IsSvg(child) && child.Name.LocalName is not ("title" or "desc" or "metadata"));

    /// <summary>The element that its "href" names, if it has one.</summary>
    public XElement? LinkOf(XElement element) =>
        (element.Attribute("href") ?? element.Attribute(XLink + "href")) is { } link ? Find(link.Value, element) : null;

    /// <summary>The element that a value like "url(#sky)" names.</summary>
    public XElement FindByUrl(string url, XElement asker) =>
        url.StartsWith("url(") && url.IndexOf(')') is > 0 and var end
            ? Find(url[4..end].Trim(' ', '"', '\''), asker)
            : throw new SvgException(asker, $"has \"{url}\" where url(#id) is expected.");

    /// <summary>The style of an element where it stands, for those that are reached by reference.</summary>
    public SvgStyle StyleInPlace(XElement element) =>
        new(element, Sheet, element.Parent is { } parent ? StyleInPlace(parent) : null);

    static bool IsSvg(XElement element) => element.Name.Namespace == Svg || element.Name.Namespace == XNamespace.None;

    XElement Find(string link, XElement asker) =>
        link.StartsWith('#') && elementsById.TryGetValue(link[1..], out var found)
            ? found
            : throw new SvgException(asker, $"refers to \"{link}\", which is not in this file.");
}
