/*
 * Covers wrapping and unwrapping: the table that wraps what lands on it, presents that start out
 * with something inside, and the scraps, sound and ice that go with them. A wrapped thing is an
 * inactive child of its wrapper, so the tests tell its state from its holder, from whether it is
 * active, and from what a tap brings out. Several restart in between, because what is wrapped must
 * be saved and must not be wrapped or unwrapped twice. The last two tests call the wrapping code
 * directly, without the table.
 */
using static Quarn.Tests.Household;

namespace Quarn.Tests;

public sealed class WrappingTests
{
    /// <summary>
    /// Ends in a line break so that a test can append its own things.
    /// </summary>
    const string Table = "Table: { is: \"Wrapping table\", at: [12, -4.3] }\n";

    /// <summary>
    /// The table is given only the dotty paper, yet the cat comes out in a pet carton: what is
    /// wrapped can overrule the table's papers.
    /// </summary>
    [Theory]
    [InlineData("Pear", "world 12 -2.4", "Dotty present")] // Over the middle it hops there,
    [InlineData("Pear", "world 13.2 -1.5", "Dotty present")] // and elsewhere it falls.
    [InlineData("Cat", "world 12 -2.4", "Pet carton")]
    public void The_table_wraps_what_lands_on_it_for_good(string template, string spot, string paper)
    {
        using var home = new Household("", $$"""
            Table: { is: "Wrapping table", papers: "Dotty present", at: [12, -4.3] }
            Gift: { is: {{template}}, at: [5, -5] }
            """);

        home.Do($"drag 'Gift' {spot}; wait 2; restart; goto 'House'");
        // Read after the restart, so the wrapper must have been saved. If nothing holds the gift,
        // the name is null and the comparison fails.
        Assert.Equal(paper, (Thing("Gift").Holder as Item)?.Node.Template!.Name);
        home.Do($"drag '{paper}' world 6 -5; wait 1; tap '{paper}'; expect 'Gift' on 'Floor'");
    }

    [Fact]
    public void A_present_is_not_wrapped_again()
    {
        using var home = new Household("", Table + """
            Present: { is: Present, at: [5, -5] }
            Pear: { is: Pear, under: "/Present", active: false }
            """);

        // One tap must bring out the pear. Had the table added a second layer, that tap would open
        // only the outer one.
        home.Do("drag 'Present' 'Table'; wait 2; expect 'Present' on 'Table'; tap 'Present'; expect 'Pear' exists");
    }

    [Fact]
    public void A_seat_is_not_wrapped_with_its_sitter()
    {
        using var home = new Household(Person("Pip", 2f), Table + "Stool: { is: \"Travel seat\", at: [6, -5] }", """
            "Travel seat": { is: "Blue stool", Item: { ForceTransferableBetweenLocations: true } }
            """);
        // Shows that the stool alone could be wrapped, so that below only its sitter can be what
        // prevents it.
        Assert.True(Thing("Stool").CanBeWrapped);

        home.Do("drag 'Pip' 'Stool'; expect 'Pip' on 'Stool'; drag 'Stool' 'Table'; wait 2");
        // Had the stool been wrapped, Pip would be inactive along with it.
        Assert.True(home["Pip"].Node.ActiveInTree);
    }

    [Fact]
    public void A_present_travels_with_both_its_things_and_a_hand_keeps_one_of_them()
    {
        using var home = new Household(Person("Mina", 8f), """
            Present: { is: Present, at: [4, -5] }
            Pear: { is: Pear, under: "/Present", active: false }
            Teddy: { is: Teddy, under: "/Present", active: false }
            """);

        home.Do("drag 'Present' 'Mina'; expect 'Present' held by 'Mina'; goto 'Park'");
        var records = OvraSerialization.Instance.Records;
        // Moves Mina's record from the sidewalk into the park by hand, at x 8. Single fails unless
        // exactly one character waits there. The restart that follows then loads her, with the
        // present and its contents, from the records.
        records.Move(records.Sidewalk.Records.OfType<SerializableCharacter>().Single(), "Park", new(8f, Floor));
        home.Do("restart; goto 'Park'; tap 'Present'; expect 'Present' missing");
        // Her hand takes the pear and the teddy falls. Looking for the teddy in the house as well
        // makes sure that travelling left no second one behind.
        home.Do("expect 'Pear' held by 'Mina'; expect 'Teddy' on 'Floor'; goto 'House'; expect 'Teddy' missing");
    }

    [Fact]
    public void A_thing_that_starts_wrapped_does_so_only_once()
    {
        // The gift's template names a wrapper to start in, so it is inside a present as soon as
        // the household opens.
        using var home = new Household("", "Gift: { is: Surprise, at: [5, -5] }",
            "Surprise: { is: Teddy, Item: { StartWrappedTemplateReference: Present } }");

        // The first restart comes while the gift is wrapped, the second after it was opened. Only
        // the second could show the template's start wrapper being applied again.
        home.Do("expect 'Gift' state Active false; restart; goto 'House'; tap 'Present'; expect 'Present' missing");
        home.Do("restart; goto 'House'; expect 'Present' missing; expect 'Gift' on 'Floor'");
    }

    [Fact]
    public void The_tearing_of_paper_is_heard_after_the_present_has_gone()
    {
        using var home = new Household("", "Gift: { is: Surprise, at: [5, -5] }",
            "Surprise: { is: Teddy, Item: { StartWrappedTemplateReference: Present } }");

        // A tenth of a second after the present is gone its sound must still play, so the sound
        // cannot depend on the present's own node.
        home.Do("tap 'Present'; expect 'Present' missing; wait 0.1");
        Assert.Contains(AudioManager.AllActiveParams, sound => sound is { IsPlaying: true, Clip.Name: "unwrap" });
    }

    [Fact]
    public void There_is_never_a_sixth_scrap_and_scraps_are_remembered()
    {
        using var home = new Household("", "Pear: { is: Pear, at: [5, -5] }");
        // Forty unwrappings are far more than the five scraps that may stay, so the limit is met
        // many times over.
        for (var i = 0; i < 40; i++)
        {
            var paper = Game.Content.Template("Present");
            var pear = Thing("Pear");
            var present = WrappingSpot.CreateWrapper(pear, paper, delayed: false, useItemRotation: false, playFx: false)!;
            home.Play.Step();
            Assert.True(present.WrappingComponent.UnWrap());
            home.Play.Step();
        }

        home.Do("expect everything rests; restart; goto 'House'");
        // Exactly five: more would break the limit, and fewer would mean that the restart lost
        // some.
        Assert.Equal(5, Item.AllItemsInScene.Count(item => item.TrashCounter.Enabled));
    }

    [Fact]
    public void Ice_fits_what_is_in_it_and_shows_it_once()
    {
        using var home = new Household("", "Pear: { is: Pear, at: [5, -5] }");
        Game.Content.Template("Ice block").SpawnUnique(new(5f, -5f)).Name = "Ice";
        // Enclosing the same pear twice must replace its picture, not add a second one on top.
        for (var i = 0; i < 2; i++)
        {
            Thing("Ice").WrappingComponent.Enclose(Thing("Pear"));
            home.Play.Step();
        }

        var pear = Thing("Pear").Node.DrawnBounds()!.Value.Rect;
        // The ice is 0.3 wider than the pear as drawn, whatever size the ice had before.
        Assert.Equal(pear.Width + 0.3f, Thing("Ice").Footprint.Width, 2);
        Assert.Single(home.Play.Find("Picture").GetAllInChildren<Renderer>(), renderer => renderer.On);
    }
}
