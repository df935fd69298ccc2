using System.Security.Cryptography;
using System.Text;

namespace Quarn.Engine;

/// <summary>A thing that can be made any number of times. Content refers to it by its name.</summary>
public sealed class Template : IFromText<Template>
{
    readonly Lazy<Node> root;

    internal Template(string name, Map text, Func<Node> read)
    {
        Name = name;
        Guid = GuidOf(name, text);
        root = new(read, isThreadSafe: false);
    }

    public string Name { get; }

    /// <summary>32 lower-case hex digits, made from the template's first name.</summary>
    public string Guid { get; }

    /// <summary>The tree that copies are made from. Never change it.</summary>
    public Node Root => root.Value;

    public static Template FromText(string text, ContentLibrary content) => content.Template(text);

    /// <inheritdoc cref="World.Instantiate"/>
    public Node Instantiate(Node? parent = null, Action<Node>? prepare = null) => Root.World.Instantiate(Root, parent, prepare);

    public override string ToString() => Name;

    internal static string GuidOf(string name, Value text)
    {
        var firstName = text is Map map && map["savedAs"] is Word savedAs ? savedAs.Text : name;
        return Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(firstName)));
    }
}
