using Quarn.SoundMaker;

namespace Quarn.ContentBuilder;

/// <summary>Prints the names of the sounds and tunes, a line for each file of recipes.</summary>
static class SoundList
{
    /// <summary>Takes those with <paramref name="filter"/> in their own name or that of their file.</summary>
    public static int Print(Project project, string filter)
    {
        var problems = new ContentProblems();
        var sounds = SoundCompiler.ReadRecipes(project.Content.Sub("sounds").Location, problems)
            .Select(recipe => (recipe.Name, recipe.Loop, File: Path.GetFileNameWithoutExtension(recipe.Where.File)))
            .Where(sound => sound.Name.Contains(filter) || sound.File == filter).ToList();

        foreach (var file in sounds.GroupBy(sound => sound.File, sound => sound.Loop > 0 ? $"{sound.Name} (loop)" : sound.Name))
            Console.WriteLine($"{file.Key}: {string.Join(", ", file)}");
        Console.WriteLine($"{sounds.Count} sounds.");

        foreach (var problem in problems.All) Console.Error.WriteLine(problem);
        return problems.Any ? 1 : 0;
    }
}
