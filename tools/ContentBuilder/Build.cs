using Quarn.Objects;
using Quarn.Places;

namespace Quarn.ContentBuilder;

/// <summary>From what people author to the one file that the game opens.</summary>
sealed class Build(Project project)
{
    readonly ContentProblems problems = new();

    public int Run()
    {
        // Taken first, so that a file which is saved during the build counts as changed at the next.
        var sources = new Sources(project);
        var stamp = sources.Stamp(_ => true);
        if (stamp == StampOfPack()) return 0;

        var time = new BuildTime("Content");
        Log.Written += TakeAsProblem;
        LockSeal.Check(project.Content, problems);
        foreach (var clash in RecordFactory.FindClashes(RecordFactory.AllClasses)) problems.Add(new("records", 0), clash);
        time.Measure("Media", () => Media.Compile(project, sources, problems));
        var defaultStates = problems.Any ? [] : new Checker(project, sources, problems) { Time = time }.Run(Unpacked());
        Log.Written -= TakeAsProblem;
        if (!problems.Any) time.Measure("Pack", () => WritePack(defaultStates, stamp));

        foreach (var problem in problems.All) Console.Error.WriteLine(problem);
        if (problems.Any) return 1;

        File.WriteAllText(Path.Join(project.Root, "out", "build-times.txt"), time.Report());
        Console.WriteLine($"Content built in {time.Seconds:0.0} s.");
        return 0;
    }

    /// <summary>Of the sources that the pack was made from. None when it is missing or damaged.</summary>
    string? StampOfPack()
    {
        try
        {
            using var archive = new PackArchive(project.PackFile);
            return archive.Stamp;
        }
        catch (Exception error) when (error is IOException or InvalidDataException)
        {
            return null;
        }
    }

    void TakeAsProblem(LogEntry entry)
    {
        if (entry.IsError) problems.Add(new("content", 0), entry.Message);
    }

    Platform Unpacked() => new(
        new ContentPack().With(Files().Select(file => (file.Name, new Func<byte[]>(() => file.In.Read(file.Name))))),
        project.Cache.Sub("data"));

    void WritePack(List<ShippedFile> defaultStates, string stamp)
    {
        var unfinished = project.PackFile + ".unfinished";
        PackArchive.Write(unfinished, stamp, Files().Select(file => (file.Name, file.In.Read(file.Name)))
            .Concat(defaultStates.Select(file => (file.Name, file.Bytes))));
        File.Move(unfinished, project.PackFile, overwrite: true);
    }

    /// <summary>The texts, their locks, what the stand-in server hands out, and all that has been compiled.</summary>
    IEnumerable<(Folder In, string Name)> Files() =>
        AllOf(project.Content).Where(file => Path.GetExtension(file.Name) is ".quarn" or ".lock" or ".json")
            .Concat(AllOf(project.Compiled));

    static IEnumerable<(Folder In, string Name)> AllOf(Folder folder) => folder.List().Select(name => (folder, name));
}
