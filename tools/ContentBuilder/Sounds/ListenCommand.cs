/*
 * Has SoundSheet write the chosen sounds into out/listen, then prints the problems it gathered;
 * any of them makes the exit code 1, though the files are written all the same.
 */
namespace Quarn.ContentBuilder;

/// <summary>Writes the contact sheet of the sounds.</summary>
static class ListenCommand
{
    public static int Run(Project project, string filter)
    {
        var problems = new ContentProblems();
        var folder = Path.Join(project.Root, "out", "listen");
        SoundSheet.Write(project.Content.Sub("sounds").Location, folder, filter, problems);

        foreach (var problem in problems.All) Console.Error.WriteLine(problem);
        Console.WriteLine($"all.wav, waveforms.png and report.txt are in {folder}.");
        return problems.Any ? 1 : 0;
    }
}
