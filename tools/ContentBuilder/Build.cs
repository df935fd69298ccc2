using System.Diagnostics;
using System.IO.Compression;
using System.Text;
using Quarn.Places;
using Quarn.SoundMaker;
using Quarn.VectorArt;

namespace Quarn.ContentBuilder;

/// <summary>From what people author to the one file that the game opens.</summary>
sealed class Build(Project project, bool mayWriteLocks)
{
    readonly ContentProblems problems = new();
    readonly List<(string Name, Func<byte[]> Read)> defaultStates = [];

    public int Run()
    {
        // Taken first, so that a file which is saved during the build counts as changed at the next.
        var stamp = Stamp();
        if (File.Exists(project.PackFile) && stamp.SequenceEqual(project.Cache.TryRead("stamp") ?? [])) return 0;

        var clock = Stopwatch.StartNew();
        Log.Written += TakeAsProblem;
        Compile("art", ArtCompiler.Build);
        Compile("sounds", SoundCompiler.Build);
        if (!problems.Any) Check();
        Log.Written -= TakeAsProblem;
        if (!problems.Any) WritePack();

        foreach (var problem in problems.All) Console.Error.WriteLine(problem);
        if (problems.Any) return 1;

        project.Cache.Write("stamp", stamp);
        Console.WriteLine($"Content built in {clock.Elapsed.TotalSeconds:0.0} s.");
        return 0;
    }

    void Compile(string folder, Action<string, string, string, ContentProblems> compiler)
    {
        compiler(Within(project.Content), Within(project.Compiled), Within(project.Cache), problems);

        string Within(Folder parent) => parent.Sub(folder).Location;
    }

    void TakeAsProblem(LogEntry entry)
    {
        if (entry.IsError) problems.Add(new("content", 0), entry.Message);
    }

    void Check()
    {
        using var game = new Game(new(Gather(), project.Cache.Sub("data")) { IsPlaying = false, Problems = problems });
        ContentCheck.Run(Game.Content);
        if (problems.Any) return;

        foreach (var file in Game.Content.Locks.Where(file => file.IsOutOfDate))
        {
            if (mayWriteLocks) project.Content.Write(file.Name, Encoding.UTF8.GetBytes(file.Text));
            else problems.Add(new($"content/{file.Name}", 0), "This lock file is out of date. Run ./build and commit it.");
        }
        defaultStates.AddRange(DefaultStates.Make(Game.Content.SceneTitles));
    }

    void WritePack()
    {
        var (pack, unfinished) = (Gather().With(defaultStates), project.PackFile + ".unfinished");
        using (var archive = new ZipArchive(File.Create(unfinished), ZipArchiveMode.Create))
        {
            foreach (var name in pack.List())
            {
                using var entry = archive.CreateEntry(name, CompressionLevel.NoCompression).Open();
                entry.Write(pack.Read(name));
            }
        }
        File.Move(unfinished, project.PackFile, overwrite: true);
    }

    /// <summary>The pack as it would be now: the texts, their locks, and all that has been compiled.</summary>
    ContentPack Gather()
    {
        var texts = project.Content.List().Where(name => Path.GetExtension(name) is ".quarn" or ".lock");
        return new ContentPack().With(Files(project.Content, texts)).With(Files(project.Compiled, project.Compiled.List()));

        static IEnumerable<(string, Func<byte[]>)> Files(Folder folder, IEnumerable<string> names) =>
            names.Select(name => (name, new Func<byte[]>(() => folder.Read(name))));
    }

    /// <summary>Differs whenever a file of the content or the code has changed, come or gone.</summary>
    byte[] Stamp()
    {
        var files = new DirectoryInfo(project.Content.Location).EnumerateFiles("*", SearchOption.AllDirectories)
            .Concat(new DirectoryInfo(AppContext.BaseDirectory).EnumerateFiles("Quarn.*.dll"))
            .Select(file => $"{file.FullName} {file.Length} {file.LastWriteTimeUtc.Ticks}");
        return Encoding.UTF8.GetBytes(string.Join('\n', files.Order()));
    }
}
