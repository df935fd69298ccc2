using System.Reflection;

namespace Quarn.Engine;

/// <summary>The classes that content may name: the engine's own, and those of the assemblies given.</summary>
public sealed class ContentKinds(params Assembly[] assemblies)
{
    readonly ILookup<string, Type> kinds = assemblies.Append(typeof(ContentKinds).Assembly).Distinct()
        .SelectMany(assembly => assembly.GetTypes())
        .Where(type => type is { IsClass: true, IsAbstract: false, IsGenericType: false })
        .ToLookup(type => type.Name);

    /// <summary>All classes of a family, by name.</summary>
    public IEnumerable<Type> AllOf(Type family) =>
        kinds.SelectMany(named => named).Where(family.IsAssignableFrom).OrderBy(kind => kind.FullName, StringComparer.Ordinal);

    internal Type Find(string name, Type family, Value where)
    {
        var kind = kinds[name].FirstOrDefault(family.IsAssignableFrom);
        if (kind is not null) return kind;

        var known = kinds.Where(named => named.Any(family.IsAssignableFrom)).Select(named => named.Key);
        throw where.Mistake($"There is no {family.Name} of the kind \"{name}\".{Spelling.Suggest(name, known)}");
    }
}
