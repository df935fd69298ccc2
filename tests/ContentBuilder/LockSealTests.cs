/*
 * Checks that LockSeal.Check notices a missing, altered or needless lock file: a temporary copy of
 * the shipped scenes is spoiled in one place, checked, and must yield a single problem that names
 * the spoiled file.
 */
using System.Text;
using Quarn.ContentBuilder;

namespace Quarn.Tests.ContentBuilder;

public sealed class LockSealTests
{
    [Theory]
    [InlineData("scenes/Home.lock", null, "is lost")]
    [InlineData("scenes/Home.lock", "1 Fridge\n2 Home/Floor\n", "changed or made anew")]
    [InlineData("scenes/Beach.lock", "1 Ball\n", "need no lock file")]
    [InlineData("scenes/locks.sha256", null, "is lost")]
    public void A_lost_or_remade_lock_file_is_refused(string name, string? text, string message)
    {
        using var copy = new TemporaryFolder();
        var shipped = TestGame.Project.Content;
        // The shipped content itself stays untouched, and since the rest of the copy is intact,
        // the one problem can come from the spoiled file alone.
        foreach (var file in shipped.List("scenes")) copy.Folder.Write(file, shipped.Read(file));
        if (text is null) copy.Folder.Delete(name);
        else copy.Folder.Write(name, Encoding.UTF8.GetBytes(text));

        var problems = new ContentProblems();
        LockSeal.Check(copy.Folder, problems);

        Assert.StartsWith($"content/{name}: ", Assert.Single(problems.All));
        Assert.Contains(message, problems.All[0]);
    }
}
