namespace Quarn.Engine;

/// <summary>Builds the sleeping tree of a template or a scene from its text.</summary>
sealed class TreeReader(ContentLibrary content, Definitions definitions)
{
    const int DeepestTree = 64;

    static readonly string[] NodeKeys =
        ["is", "takes", "abstract", "at", "angle", "scale", "active", "layer", "tag", "under", "savedAs", "children"];

    readonly List<(Component Component, Map Text)> unfilled = [];
    readonly List<(Node Node, Value Parent)> moves = [];

    /// <summary>First all nodes and components, then their fields, so that any may refer to any.</summary>
    /// <param name="asWritten">Sees the whole tree before any node goes under another.</param>
    public Node Read(string name, Map text, Action<Node>? asWritten = null)
    {
        var root = new Node(content.World, name);
        Describe(root, text, text, 0);
        foreach (var (component, fields) in unfilled) new ValueReader(content, component.Node).Fill(component, fields);
        asWritten?.Invoke(root);

        // All parents are looked up before the first move, so that paths mean what they do in the text.
        var found = moves.ConvertAll(move => (move.Node, Path: move.Parent, Parent: move.Node.Find(move.Parent.AsText())));
        foreach (var (node, path, parent) in found) content.Attempt(path, () => MoveUnder(node, parent, path));
        return root;
    }

    static void MoveUnder(Node node, Node? parent, Value path)
    {
        if (parent is null) throw path.Mistake($"There is no \"{path.AsText()}\" for \"{node.Name}\" to go under.");
        if (parent.IsWithin(node)) throw path.Mistake($"\"{node.Name}\" cannot go under itself.");

        node.Link(parent, null);
    }

    /// <param name="own">The node's text beyond its template: from the author, or from its parents' templates.</param>
    /// <param name="authors">The part of it that stands in this tree's own text, if any.</param>
    void Describe(Node node, Map own, Map? authors, int depth)
    {
        if (depth > DeepestTree) throw own.Mistake($"\"{node.Name}\" holds itself.");

        var parameters = new Parameters(definitions.Inherit(own));
        if (parameters.Missing.FirstOrDefault() is { } missing)
            throw own.Mistake($"\"{node.Name}\" must be given its \"{missing}\".");

        var text = parameters.FillIn();
        node.Source = authors?.Where ?? node.Parent!.Source;
        node.Template = own["is"] is { } parent ? content.FindTemplate(parent.AsText()) : null;
        node.OwnText = own;

        foreach (var (key, value) in text.Entries.Where(entry => !entry.Value.IsNull && !IsKind(entry.Key)))
            content.Attempt(value, () => Apply(node, key, value, parameters));
        AddComponents(node, text);

        foreach (var (name, child) in (text["children"]?.AsMap().Entries ?? []).Where(entry => !entry.Value.IsNull))
        {
            var authorsChild = authors?["children"] is Map children ? children[name] as Map : null;
            content.Attempt(child, () => Describe(node.CreateChild(name), child.AsMap(), authorsChild, depth + 1));
        }
    }

    static bool IsKind(string key) => key is [>= 'A' and <= 'Z', ..];

    void Apply(Node node, string key, Value value, Parameters parameters)
    {
        switch (key)
        {
            case "at": node.LocalPosition = PlainValues.Vector(value, 3, 0f); break;
            case "angle": node.LocalAngles = value is Row ? PlainValues.Vector(value, 3, 0f) : new(0f, 0f, Number(value)); break;
            case "scale": node.LocalScale = Scale(value); break;
            case "active": node.Active = PlainValues.Truth(value); break;
            case "layer": node.Layer = Layer(value); break;
            case "under": moves.Add((node, value)); break;
            case "tag": node.Tag = value.AsText(); break;
            case var _ when NodeKeys.Contains(key) || parameters.Names.Contains(key): break;
            default:
                var hint = Spelling.Suggest(key, NodeKeys.Concat(parameters.Names));
                throw value.Mistake($"\"{node.Name}\" takes no \"{key}\".{hint}");
        }
    }

    static float Number(Value value) => (float)Formula.Evaluate(value);

    static Vector3 Scale(Value value) => value is Row ? PlainValues.Vector(value, 3, 1f) : new(new Vector2(Number(value)), 1f);

    static int Layer(Value value) =>
        Number(value) is >= 0 and < 32 and var layer ? (int)layer : throw value.Mistake("Layers are 0 to 31.");

    void AddComponents(Node node, Map text)
    {
        List<WrittenComponent> components = [];
        foreach (var (key, value) in text.Entries.Where(entry => !entry.Value.IsNull && IsKind(entry.Key)))
            content.Attempt(value, () => Gather(key, value, components));

        foreach (var (kind, _, fields) in components) unfilled.Add((node.Add((Component)FieldTable.Of(kind).Make()), fields));
    }

    void Gather(string key, Value fields, List<WrittenComponent> components)
    {
        var name = key.Split('#')[0];
        var kind = content.Kinds.Find(name, typeof(Component), fields);
        var written = new WrittenComponent(kind, key[name.Length..], fields.AsMap());
        var index = components.FindIndex(written.IsSameAs);
        if (index < 0) components.Add(written);
        else components[index] = written.Over(components[index]);
    }

    /// <summary>
    /// A component as written. A kind and one derived from it make one component of the derived kind, unless "#" marks differ.
    /// </summary>
    sealed record WrittenComponent(Type Kind, string Mark, Map Fields)
    {
        public bool IsSameAs(WrittenComponent other) =>
            Mark == other.Mark && (Kind.IsSubclassOf(other.Kind) || other.Kind.IsSubclassOf(Kind));

        public WrittenComponent Over(WrittenComponent earlier) =>
            new(Kind.IsSubclassOf(earlier.Kind) ? Kind : earlier.Kind, Mark, Map.Overlay(earlier.Fields, Fields).AsMap());
    }
}
