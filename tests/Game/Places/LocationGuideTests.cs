using System.Text;
using System.Text.RegularExpressions;

namespace Quarn.Tests;

/// <summary>Newcomers copy the guide "Make a location" to the letter, so this does too.</summary>
public sealed partial class LocationGuideTests
{
    const string Drawing = "content/art/Playset/starfish.svg", Script = "tests/Robot/beach.robot";

    [Fact]
    public void The_guide_s_beach_is_built_and_played_without_a_complaint()
    {
        var files = FilesOf(File.ReadAllText(Path.Join(TestGame.Project.Root, "content", "scenes", "README.md")));
        SvgCompiler.Compile(Drawing, Encoding.UTF8.GetBytes(files[Drawing]));

        // Compiling the whole bundle anew would take long, so a drawing that it has takes the new one's place.
        (string, string)[] content =
        [
            .. files.Where(file => file.Key.EndsWith(".quarn"))
                .Select(file => (file.Key["content/".Length..], file.Value.Replace("Playset/starfish", "Playset/shell"))),
        ];
        Assert.Empty(PlaceProblems.Of(TestGame.With(TestGame.Shipped, content), "Beach"));

        using var game = new TestGame(content);
        game.Session.Launch();
        game.Robot.Play(files[Script], Script);
        Assert.Empty(GoodPlace.Lacks());
        Assert.Empty(Sunless.Views(game));
        game.Robot.Play("goto \"GlobalMap\"");
        Assert.NotNull(Things.Find("Beach house").Get<MapLocation>());
    }

    /// <summary>Each block of code belongs to the file that was named last before it.</summary>
    static Dictionary<string, string> FilesOf(string guide)
    {
        Dictionary<string, string> files = [];
        var name = "";
        foreach (Match match in NameOrBlock().Matches(guide))
        {
            if (match.Groups["name"].Success) name = match.Groups["name"].Value;
            else files[name] = files.GetValueOrDefault(name) + match.Groups["text"].Value;
        }
        return files;
    }

    [GeneratedRegex(@"```\w*\n(?<text>.*?)```|`(?<name>(content|tests)/[^`\s]+\.\w+)`", RegexOptions.Singleline)]
    private static partial Regex NameOrBlock();
}
