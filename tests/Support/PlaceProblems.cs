/*
 * Builds a throwaway game around the content and gathers the problems of one scene.
 */
namespace Quarn.Tests;

/// <summary>What the build says about a place.</summary>
static class PlaceProblems
{
    public static IReadOnlyList<string> Of(ContentPack content, string title)
    {
        using var data = new TemporaryFolder();
        var problems = new ContentProblems();
        using var game = new Game(new(content, data.Folder) { IsPlaying = false, Problems = problems, Kinds = TestGame.Kinds });
        ContentCheck.RunOnScene(Game.Content, title);
        // Problems found so far end the work here, before the scene is opened and its default
        // state saved.
        if (problems.Any) return problems.All;

        DefaultStates.OpenAndSave(title);
        CheckedPlace.RunChecks(problems);
        return problems.All;
    }
}
