namespace Quarn.ContentBuilder;

/// <summary>Where things lie in the checkout.</summary>
public sealed class Project(string root)
{
    public string Root => root;

    public Folder Content => new(Path.Join(root, "content"));

    /// <summary>What was compiled for the pack, under the names that it has there.</summary>
    public Folder Compiled => new(Path.Join(root, "out", "content", "compiled"));

    public Folder Cache => new(Path.Join(root, "out", "content", "cache"));

    public string PackFile => Path.Join(root, "out", "content", "quarn.pack");

    /// <summary>The checkout in which this program was built.</summary>
    public static Project Find()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder is not null; folder = folder.Parent)
            if (File.Exists(Path.Join(folder.FullName, "Quarn.slnx"))) return new(folder.FullName);
        throw new InvalidOperationException("This tool must be run from inside the project's checkout.");
    }
}
