/*
 * Walks content objects through their authored fields and reports missing required fields and
 * whatever the objects complain of. Run takes settings and templates first, then each scene, every
 * one inside Attempt, so that a failure is reported and the rest still gets checked. ReferencesOf
 * is a separate walk over the same kinds of parts, which collects nodes instead of mistakes.
 */
using System.Collections;

namespace Quarn.Engine;

/// <summary>Reads every template, scene and setting, and lets each thing in them say what is wrong with it.</summary>
public sealed class ContentCheck
{
    readonly ContentLibrary content;
    /// <summary>
    /// Compares by identity, so equal records are each checked, while a shared object is checked
    /// once and circular references come to an end.
    /// </summary>
    readonly HashSet<object> seen = new(ReferenceEqualityComparer.Instance);

    ContentCheck(ContentLibrary content) => this.content = content;

    /// <summary>Checks all content, reporting mistakes where the library reports its own.</summary>
    public static void Run(ContentLibrary content)
    {
        RunOnTemplatesAndSettings(content);
        foreach (var title in content.SceneTitles) RunOnScene(content, title);
    }

    public static void RunOnTemplatesAndSettings(ContentLibrary content)
    {
        var check = new ContentCheck(content);
        var definitions = content.Pack.Definitions;

        foreach (var (name, text) in definitions.Settings)
            content.Attempt(text, () => check.Inspect(content.Settings<Asset>(name), name, text.Where));
        // One report for each group of clashing names, placed at the last of them.
        foreach (var names in definitions.TemplateNames.Where(names => names.Count() > 1))
            content.Report(definitions.Templates[names.Last()].Mistake(
                $"\"{names.Last()}\" and \"{names.First()}\" would be saved under one name. Give one of them another."));
        foreach (var template in content.Templates)
            content.Attempt(definitions.Templates[template.Name], () => check.Inspect(template.Root));
    }

    /// <summary>A scene whose text could not be parsed at all has been reported already.</summary>
    public static void RunOnScene(ContentLibrary content, string title)
    {
        // Each scene gets its own check, because the set of seen things would otherwise keep every
        // scene's tree in memory.
        if (content.Pack.Definitions.Scenes.TryGetValue(title, out var text))
            content.Attempt(text, () => new ContentCheck(content).Inspect(content.AuthoredTree(title)));
    }

    /// <summary>The nodes that a component's authored fields point at, also from inside lists and records.</summary>
    public static List<(string Field, Node Target)> ReferencesOf(Component component)
    {
        List<(string, Node)> found = [];
        foreach (var field in FieldTable.Of(component.GetType()).Fields)
            if (!field.IsPlain) Follow(field.Name, field.Get(component));
        return found;

        void Follow(string field, object? value)
        {
            // An entity is noted and not entered, a component as its node. Strings are left out
            // because they would be walked letter by letter.
            if (value is Entity entity) found.Add((field, entity as Node ?? ((Component)entity).Node));
            else if (value is not (null or string or Asset))
                foreach (var part in PartsOf(value)) Follow(field, part);
        }
    }

    /// <summary>
    /// Dictionaries come first: they are enumerable too, but would yield key and value pairs. What
    /// is no collection yields its field values.
    /// </summary>
    static IEnumerable PartsOf(object thing) => (thing as IDictionary)?.Values ?? thing as IEnumerable
        ?? FieldTable.Of(thing.GetType()).Fields.Where(MayComplain).Select(field => field.Get(thing));

    static bool MayComplain(Field field) => !field.IsPlain || field.Type.IsAssignableTo(typeof(IChecksContent));

    void Inspect(Node tree)
    {
        foreach (var component in tree.GetAllInChildren<Component>(includeInactive: true))
            Inspect(component, component.Node.Path, component.Node.Source);
    }

    void Inspect(object? thing, string owner, SourceLine where)
    {
        if (thing is null or string || !seen.Add(thing)) return;

        // A missing field is only reported, so the thing's own check still runs and must cope with
        // null there.
        foreach (var field in FieldTable.Of(thing.GetType()).Required)
            if (field.Get(thing) is null) content.Report(new($"{owner}: {thing.GetType().Name} needs its {field.Name}.", where));

        (thing as IChecksContent)?.CheckContent(complaint => content.Report(new($"{owner}: {complaint}", where)));

        // Entities and named assets have their own turn in the loops over trees and settings. An
        // asset written in place has an empty name, so it is checked here under its owner.
        foreach (var part in PartsOf(thing))
            if (part is not (Entity or Asset { Name: not "" })) Inspect(part, owner, where);
    }
}
