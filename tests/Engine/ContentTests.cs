/*
 * Reads small pieces of content and checks the trees, numbers and error messages that come of
 * them. WorldWith builds a world from the Templates below and the files of a test, and mistakes
 * gather in the shared field problems, which tests then read. The component classes at the end
 * exist to be named in that content: they offer fields to fill, an operation to bind and rules to
 * break. Their names and members appear in the texts and messages, so they must change together.
 */
namespace Quarn.Tests.Engine;

public sealed class ContentTests
{
    /// <summary>
    /// Toy has an optional height and a required colour. "Red toy" builds on it: FineGadget takes
    /// the place of the Gadget it derives from and keeps its values, and null removes the Label.
    /// </summary>
    const string Templates = """
        Toy: {
          takes: { height: 1, colour: required }
          Gadget: { Colour: $colour, Spring: { Range: [1, ($height * 2)] }, Partner: "Key", Wind: ".:Gadget.Rattle" }
          children: { Key: { at: [0, $height], Gadget: {} }, Label: {} }
        }
        "Red toy": { is: Toy, colour: "#FF0000", FineGadget: { Spring: { Stiffness: 5 } }, children: { Label: null } }
        """;

    /// <summary>
    /// xUnit makes a new instance of the class for each case, so no problem is carried over from
    /// another.
    /// </summary>
    readonly ContentProblems problems = new();

    [Fact]
    public void A_placed_thing_says_only_what_differs_from_its_templates()
    {
        using var world = WorldWith(
            ("scenes/Room.quarn", """Top: { is: "Red toy", height: 3, at: [5, 0], children: { Key: { angle: 90 } } }"""));
        var top = world.Content.AuthoredTree("Room").Find("Top")!;

        var gadget = Assert.IsType<FineGadget>(Assert.Single(top.Components));
        Assert.Equal(new Color(1f, 0f, 0f), gadget.Colour);
        // The range comes from Toy with height 3, so 3 * 2 = 6, and the stiffness from "Red toy":
        // a record is merged field by field, not replaced.
        Assert.Equal((new Vector2(1f, 6f), 5f), (gadget.Spring.Range, gadget.Spring.Stiffness));
        var key = Assert.Single(top.Children);
        // The key lies at (0, 3) in the toy and the toy at (5, 0), which makes (5, 3).
        Assert.Equal((new Vector2(5f, 3f), 90f, "Red toy"), (key.Position2D, key.Angle, top.Template?.Name));
        Assert.Empty(problems.All);
    }

    [Fact]
    public void A_copy_has_its_own_records_and_references_and_none_of_the_run_time_state()
    {
        using var world = WorldWith();
        var first = world.Content.Template("Red toy").Instantiate().Need<Gadget>();
        // Changes an authored value, which the copy takes over, and then a count made at run time,
        // which it does not.
        first.Spring.Stiffness = 9f;
        first.Wind!.Invoke();

        var second = world.Instantiate(first.Node).Need<Gadget>();
        Assert.Equal((1, 0, 9f), (first.Rattles, second.Rattles, second.Spring.Stiffness));
        Assert.NotSame(first.Spring, second.Spring);
        // Pocket is a struct, so plainly assigning it would leave both gadgets with one list and
        // one clasp.
        Assert.NotSame(first.Pocket.Coins, second.Pocket.Coins);
        Assert.NotSame(first.Pocket.Clasp, second.Pocket.Clasp);
        // The reference must lead to the key in the copy's own tree, not to the first one's.
        Assert.Same(second.Node, second.Partner!.Node.Parent);
        // Nor may the change to the first toy reach the template it was made from.
        Assert.Equal(5f, world.Content.Template("Red toy").Root.Need<Gadget>().Spring.Stiffness);
    }

    // The figures are pinned, because saved games hold them.
    [Theory]
    [InlineData("Old: { Gadget: {} }", "Old", 7u)]
    [InlineData("Renamed: { savedAs: Old, Gadget: {} }", "Renamed", 7u)]
    [InlineData("Box: { children: { Old: { savedAs: \"/Old\", Gadget: {} } } }", "Box/Old", 7u)]
    [InlineData("Top: { is: \"Red toy\" }", "Top/Key", 1174364299u)]
    [InlineData("First: { Gadget: {} }, Top: { is: \"Red toy\", under: \"/First\" }", "First/Top/Key", 1174364299u)]
    [InlineData("Spinner: { is: \"Red toy\", savedAs: Top }", "Spinner/Key", 1174364299u)]
    [InlineData("Cabin: { savedAs: 2, Gadget: {} }", "Cabin", 2u)]
    public void A_number_is_locked_or_chosen_or_follows_from_the_first_name(string scene, string path, uint number)
    {
        // The lock gives 7 to the name Old. A name without a lock yields a number made from the
        // first path: Top/Key keeps its number when Top moves under First, or is renamed Spinner
        // but saved as Top. The slash in "/Old" leaves out the parent, Box. A savedAs that is a
        // number is taken as it is.
        using var world = WorldWith(("scenes/Room.quarn", scene), ("scenes/Room.lock", "# Heading\n7 Old"));

        // Looking up by number and comparing the path also shows that no other node has taken the
        // number.
        Assert.Equal($"Room/{path}", world.Content.FindPlaced("Room", number)?.Path);
        Assert.Empty(problems.All);
    }

    [Fact]
    public void A_renamed_template_keeps_its_guid_and_does_not_hand_it_down()
    {
        // Wok builds on Skillet. If it inherited savedAs as well, two templates would be saved
        // under one name, which is a problem.
        using var world = WorldWith(("templates/new.quarn", "Skillet: { savedAs: Pan }, Wok: { is: Skillet }"));

        Assert.Equal("Skillet", world.Content.TemplateByGuid("f6d4a17b27da35c2d90ce13801f36782")?.Name);
        Assert.Empty(problems.All);
    }

    [Theory]
    [InlineData("A: { is: \"Red tyo\" }", "There is no template \"Red tyo\". Did you mean \"Red toy\"?")]
    [InlineData("A: { Gadgit: {} }", "Did you mean \"Gadget\"?")]
    [InlineData("A: { Gadget: { Color: \"#FFFFFF\" } }", "Gadget has no field \"Color\". Did you mean \"Colour\"?")]
    [InlineData("A: { Gadget: { Colour: red } }", "\"red\" is no colour")]
    [InlineData("A: { Gadget: { Partner: \"../B\" } }", "No node lies at \"../B\"")]
    [InlineData("A: { Gadget: { Wind: \".:Gadget.Remove\" } }", "Gadget has no operation \"Remove\"")]
    [InlineData("A: { Gadget: { Colour: $tint } }", "No template here takes $tint")]
    [InlineData("A: { Gadget: { Spring: { Stiffness: -1 } } }", "Room/A: This spring pushes the wrong way")]
    [InlineData("A: { Crank: {} }", "Room/A: Crank needs its Handle")]
    [InlineData("A: { is: Toy }", "must be given its \"colour\"")]
    [InlineData("A: { is: \"Red toy\", hieght: 2 }", "Did you mean \"height\"?")]
    [InlineData("A: { takes: { x: $x }, angle: $x }", "given by itself")]
    [InlineData("A: { at: [1] }", "2 or 3 numbers")]
    [InlineData("A: { angle: (1 / 0) }", "divides by zero")]
    [InlineData("A: { Gadget: {}, Gadget#2: {} }", "would share one number")]
    [InlineData("A: { Gadget: {} }, B: { savedAs: A, Gadget: {} }", "Room/B would share the number of Room/A")]
    [InlineData("A: { savedAs: 0, Gadget: {} }", "Choose a number from 1")]
    [InlineData("A: {}, A: {}", "stands here twice")]
    [InlineData("A: { at: [1, 2]\n\n", "lacks its closing }")]
    [InlineData("Red cup: {}", "lack its quotes")]
    public void A_mistake_is_said_with_its_file_and_line(string scene, string message)
    {
        using var world = WorldWith(("scenes/Room.quarn", "// The first line.\n" + scene));
        ContentCheck.Run(world.Content);

        // Exactly one: a mistake must not bring further complaints along.
        var problem = Assert.Single(problems.All);
        Assert.StartsWith("content/scenes/Room.quarn, line 2: ", problem);
        Assert.Contains(message, problem);
    }

    [Theory]
    [InlineData("scenes/Room.lock", "1 Gone", "Saved games know \"Gone\" by the number 1")]
    [InlineData("templates/twins.quarn", "Cup: {}, Mug: { savedAs: Cup }", "would be saved under one name")]
    [InlineData("templates/loop.quarn", "Egg: { is: Egg }", "descends from itself")]
    [InlineData("templates/loop.quarn", "Doll: { children: { Inner: { is: Doll } } }", "holds itself")]
    public void Doubles_and_circles_are_refused(string file, string text, string message)
    {
        // A chooses the number 1, which is fine by itself and clashes only with the lock that
        // keeps 1 for Gone. In the other rows the added template file is at fault.
        using var world = WorldWith(("scenes/Room.quarn", "A: { savedAs: 1, Gadget: {} }"), (file, text));
        ContentCheck.Run(world.Content);
        Assert.Contains(message, Assert.Single(problems.All));
    }

    /// <summary>
    /// Content can name the classes below because their assembly is given as kinds. The fixed seed
    /// and date keep a run from depending on chance or the day.
    /// </summary>
    World WorldWith(params (string, string)[] files) => new(
        TestGame.With(new(), [("templates/toys.quarn", Templates), .. files]), seed: 1, DateTimeOffset.UnixEpoch,
        kinds: new(typeof(Gadget).Assembly), problems: problems);

    class Gadget : Component, ISceneNumbered
    {
        [Authored] public Color Colour { get; set; }

        /// <summary>
        /// Has no setter, so content fills the Spring that is already there.
        /// </summary>
        [Authored] public Spring Spring { get; } = new();

        [Authored] public Pocket Pocket { get; set; } = new([], new());

        /// <summary>
        /// May be null, so a gadget without a partner is no mistake, unlike a Crank without its
        /// Handle.
        /// </summary>
        [Authored] public Gadget? Partner { get; set; }

        [Authored] public Binding? Wind { get; set; }

        /// <summary>
        /// Not authored, so a copy starts again at 0.
        /// </summary>
        public int Rattles { get; private set; }

        [Operation] public void Rattle() => Rattles++;

        /// <summary>
        /// Nothing is kept, because the tests ask the content for numbers.
        /// </summary>
        public void TakeSceneNumber(string sceneTitle, uint number) { }
    }

    readonly record struct Pocket([property: Authored] List<string> Coins, [property: Authored] Spring Clasp);

    sealed class FineGadget : Gadget;

    sealed class Crank : Component
    {
        /// <summary>
        /// Not nullable, though it starts as null: content that leaves it out is reported.
        /// </summary>
        [Authored] public Node Handle { get; set; } = null!;
    }

    sealed class Spring : IChecksContent
    {
        [Authored] public Vector2 Range { get; set; }

        [Authored] public float Stiffness { get; set; }

        /// <summary>
        /// States only the fault; the place, such as "Room/A: ", is put before it by the caller.
        /// </summary>
        public void CheckContent(Action<string> complain)
        {
            if (Stiffness < 0f) complain("This spring pushes the wrong way.");
        }
    }
}
