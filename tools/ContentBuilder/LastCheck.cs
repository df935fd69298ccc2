using System.Text;
using Quarn.Presentation;
using Quarn.VectorArt;

namespace Quarn.ContentBuilder;

/// <summary>
/// What the last flawless check rested on. Of most drawings it asks only whether they exist, so redrawing one of those
/// changes neither its verdict nor the default states that it made.
/// </summary>
sealed class LastCheck(Project project, Sources sources)
{
    readonly Folder memory = project.Cache.Sub("check");

    /// <summary>Under the names that they have in the pack.</summary>
    public Folder DefaultStates => memory.Sub("states");

    public bool StillHolds => memory.TryRead("stamp") is { } stamp && stamp.SequenceEqual(Stamp());

    public void Forget()
    {
        memory.Delete("stamp");
        memory.Delete("states");
    }

    public void Remember(IEnumerable<Drawing> lookedInto)
    {
        memory.Write("looked-into", Encoding.UTF8.GetBytes(string.Join('\n', lookedInto.Select(drawing => drawing.Info.Name))));
        memory.Write("stamp", Stamp());
    }

    byte[] Stamp()
    {
        var lookedInto = Encoding.UTF8.GetString(memory.Read("looked-into")).Split('\n').Select(WithoutFrame).ToHashSet();
        var files = sources.Stamp(name => Path.GetExtension(name) != ".svg" || lookedInto.Contains(WithoutFrame(name)));
        return [.. files, .. Encoding.UTF8.GetBytes(string.Join('\n', project.Compiled.List("art").Select(TableOfContents)))];
    }

    string TableOfContents(string bundle) =>
        string.Join(' ', new SvgBundle(project.Compiled.Read(bundle)).Drawings.Select(drawing => drawing.Name).Prepend(bundle));

    static string WithoutFrame(string name) => name.Split('.')[0];
}
