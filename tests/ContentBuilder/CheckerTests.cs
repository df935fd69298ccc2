/*
 * Runs the checker on a small project in a temporary folder, changes some files and checks again.
 * The constructor, which xUnit calls anew for each test case, writes a sound project and checks it
 * once, so that a test's own check comes after an earlier one. Each Check builds a new checker and
 * a new list of problems; only the project, with its folder and cache, carries over.
 */
using System.Text;
using Quarn.ContentBuilder;

namespace Quarn.Tests.ContentBuilder;

/// <summary>A check of only what has changed must give the same result as a check of everything.</summary>
public sealed class CheckerTests : IDisposable
{
    const string Loader = "Loader: { LoadWorldHandler: {} }\n";

    readonly TemporaryFolder checkout = new();
    readonly Project project;

    public CheckerTests()
    {
        project = new(checkout.Folder.Location);
        Write("settings/product.quarn",
            """product: { kind: ProductInfo, Scenes: ["Locations/A", "Locations/B", "Locations/C"] }""");
        Write("templates/things.quarn",
            "Box: { CollisionArea: {}, ComponentContainer: { DepthSorting: { SortingType: Base } } }");
        Write("scenes/A.quarn", Loader + """Lock: { Referrer: { Thing: "B/Key" } }""");
        Write("scenes/B/1.quarn", Loader + "Key: { is: Box }");
        Write("scenes/C.quarn", Loader + "Crate: { is: Box }");
        Assert.Empty(Check().Problems);
    }

    public void Dispose() => checkout.Dispose();

    /// <summary>
    /// In order: the target of A's reference is renamed, B gets a second Key, C no longer parses,
    /// and the template loses the Box that C uses. In the first and last case the problem is told
    /// of a file that wasn't written.
    /// </summary>
    [Theory]
    [InlineData("scenes/B/1.quarn", Loader + "Renamed: { is: Box }", "scenes/A.quarn, line 2")]
    [InlineData("scenes/B/2.quarn", "Key: {}", "scenes/B/2.quarn, line 1")]
    [InlineData("scenes/C.quarn", "Crate: {", "scenes/C.quarn, line 1")]
    [InlineData("templates/things.quarn", "Chest: {}", "scenes/C.quarn, line 2")]
    public void A_change_is_followed_to_all_that_it_breaks_and_told_until_it_is_mended(string file, string text, string where)
    {
        Write(file, text);

        Assert.Contains(Check().Problems, problem => problem.Contains(where));
        // Nothing was written since the check above, so this fails if a problem is told only right
        // after the change.
        Assert.Contains(Check().Problems, problem => problem.Contains(where));
    }

    [Theory]
    [InlineData("House: { kind: MapHous }", "There is no Asset of the kind \"MapHous\".")]
    [InlineData("Menu: { kind: CombinationTable, Combinations: [[Soup, Cheese, Stew]] }", "Give \"Soup\" one as its \"food\".")]
    public void A_mistake_in_the_settings_is_told_once_and_of_nothing_that_asks_for_them(string settings, string message)
    {
        Write("templates/askers.quarn", """
            Cheese: { is: Box, Item: { Combine: { Enabled: true, CombineID: Cheese, IsSliced: true } } }
            Soup: { is: Box, Item: { Combine: { Enabled: true, CombineID: Dish } } }
            Stew: { is: Soup }
            Lantern: { RemoteConfigObjectToggle: {} }
            """);
        Write("settings/new.quarn", settings);

        // The askers depend on the settings too, but Single allows them no problem of their own.
        var problem = Assert.Single(Check().Problems);
        Assert.StartsWith("content/settings/new.quarn, line 1: ", problem);
        Assert.Contains(message, problem);
    }

    [Fact]
    public void The_states_after_one_scene_changed_are_those_of_a_check_from_nothing()
    {
        const string shelved = "{ is: Box, ComponentContainer: { MySaveState: { SideWalkCategory: Kids } } }";
        Write("scenes/B/2.quarn", $"Doll: {shelved}");
        Check();
        Write("scenes/C.quarn", Loader + $"Crate: {{ is: Box, at: [3, 0] }}, Puppet: {shelved}");
        var states = Check().States;

        project.Cache.Delete("");
        // Arrays in a tuple are compared by reference, so the bytes are turned into hex text to
        // compare their contents.
        Assert.Equal(Check().States.Select(file => (file.Name, Convert.ToHexString(file.Bytes))),
            states.Select(file => (file.Name, Convert.ToHexString(file.Bytes))));
        var cast = states.Single(file => file.Name.Contains("SideWalk"));
        // One record is for Doll in B, which was not written again, and one for Puppet in C.
        Assert.Equal(2, SceneFile.Read(cast.Bytes, cast.Name).Records.Count);
    }

    void Write(string name, string text) => project.Content.Write(name, Encoding.UTF8.GetBytes(text));

    (List<ShippedFile> States, IReadOnlyList<string> Problems) Check()
    {
        var folder = project.Content;
        var content = new ContentPack().With(folder.List().Select(name => (name, new Func<byte[]>(() => folder.Read(name)))));
        var problems = new ContentProblems();
        var states = new Checker(project, new(project), problems).Run(new(content, project.Cache) { Kinds = TestGame.Kinds });
        return (states, problems.All);
    }
}
