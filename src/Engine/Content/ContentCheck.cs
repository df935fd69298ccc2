using System.Collections;

namespace Quarn.Engine;

/// <summary>Reads every template, scene and setting, and lets each thing in them say what is wrong with it.</summary>
public sealed class ContentCheck
{
    readonly ContentLibrary content;
    readonly HashSet<object> seen = new(ReferenceEqualityComparer.Instance);

    ContentCheck(ContentLibrary content) => this.content = content;

    /// <summary>Mistakes go where the library sends its own.</summary>
    public static void Run(ContentLibrary content)
    {
        var check = new ContentCheck(content);
        var definitions = content.Pack.Definitions;

        foreach (var (name, text) in definitions.Settings)
            content.Attempt(text, () => check.Inspect(content.Settings<Asset>(name), name, text.Where));
        foreach (var names in definitions.TemplateNames.Where(names => names.Count() > 1))
            content.Report(definitions.Templates[names.Last()].Mistake(
                $"\"{names.Last()}\" and \"{names.First()}\" would be saved under one name. Give one of them another."));
        foreach (var template in content.Templates)
            content.Attempt(definitions.Templates[template.Name], () => check.Inspect(template.Root));
        foreach (var (title, text) in definitions.Scenes)
            content.Attempt(text, () => check.Inspect(content.AuthoredTree(title)));
    }

    void Inspect(Node tree)
    {
        foreach (var component in tree.GetAllInChildren<Component>(includeInactive: true))
            Inspect(component, component.Node.Path, component.Node.Source);
    }

    void Inspect(object? thing, string owner, SourceLine where)
    {
        if (thing is null or string || !seen.Add(thing)) return;

        (thing as IChecksContent)?.CheckContent(complaint => content.Report(new($"{owner}: {complaint}", where)));

        var parts = (thing as IDictionary)?.Values ?? thing as IEnumerable
            ?? FieldTable.Of(thing.GetType()).Fields.Where(field => !field.IsPlain).Select(field => field.Get(thing));
        foreach (var part in parts)
            if (part is not (Entity or Asset { Name: not "" })) Inspect(part, owner, where);
    }
}
