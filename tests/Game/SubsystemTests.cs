using System.Text.RegularExpressions;

namespace Quarn.Tests;

public sealed class SubsystemTests
{
    /// <summary>
    /// The compiler already refuses such a class, for <c>Usings.cs</c> leaves Locations out. This also finds a using line, and
    /// the class's name in an enum, a text or a comment.
    /// </summary>
    [Theory]
    [InlineData("Core")]
    [InlineData("Objects")]
    [InlineData("Attachment")]
    [InlineData("Behaviours")]
    [InlineData("Substances")]
    public void General_code_names_no_class_of_a_single_place(string subsystem)
    {
        var ofPlaces = typeof(Game).Assembly.GetTypes()
            .Where(type => type is { Namespace: "Quarn.Locations", IsNested: false } && type.Name.Count(char.IsUpper) > 1)
            .Select(type => type.Name); // One word alone, such as Band, may mean something else.
        var mention = new Regex($@"\b(Quarn\.Locations|{string.Join('|', ofPlaces)})\b");

        var folder = Path.Join(TestGame.Project.Root, "src", "Game", subsystem);
        var mentions =
            from file in Directory.EnumerateFiles(folder, "*.cs", SearchOption.AllDirectories)
            from line in File.ReadLines(file).Index()
            from match in mention.Matches(line.Item)
            select $"{Path.GetRelativePath(folder, file)}, line {line.Index + 1}: {match.Value}";

        Assert.True(!mentions.Any(), $"""
            {subsystem} serves every place, and must know none. Let it raise an event or ask an interface or virtual member of its
            own, which the place's class answers, as WorldSurface.LetsBounce and IAttachTarget do:
            {string.Join('\n', mentions)}
            """);
    }
}
