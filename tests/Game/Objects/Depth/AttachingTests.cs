/*
 * Checks how DepthSort tells of attaching and detaching and how it lists what a holder carries.
 * The constructor subscribes to the events of three holders, and what they tell is written to
 * heard in order. Tests move things with Put, let steps pass, and then compare heard, the result
 * of Carried or the order from front to back. The Pre events are heard during the call itself and
 * the Post events in the next step, so a test must step before it expects a Post event.
 */
namespace Quarn.Tests;

public sealed class AttachingTests : IDisposable
{
    readonly TestGame game = TestGame.In("""
        Table: { is: "Test whole" }, Shelf: { is: "Test whole", at: [0, 1] }, Plate: { is: "Test whole", at: [0, 2] }
        Cup: { is: "Test whole", at: [0, 3] }, Jug: { is: "Test whole", at: [0, 4] }
        """, DepthSortTests.Templates);

    readonly List<string> heard = [];

    public AttachingTests()
    {
        // Cup and Jug are not listened to, because here they are loads and not holders.
        foreach (var name in (string[])["Table", "Shelf", "Plate"])
        {
            var sorter = this[name];
            sorter.OnAttachPre += Hear($"{name} will hold");
            sorter.OnAttachPost += Hear($"{name} holds");
            sorter.OnDetachPre += Hear($"{name} will lose");
            sorter.OnDetachPost += Hear($"{name} lost");
            sorter.OnAttachedToChildPost += Hear($"{name} carries");
            sorter.OnDetachedFromChildPre += Hear($"{name} will drop");
        }
    }

    DepthSort this[string name] => game.Get<ComponentContainer>(name).DepthSorting;

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData("Plate", "Plate will hold | Plate holds, Table carries")]
    [InlineData("Plate | -", "Plate will hold | Plate holds, Table carries, Plate will lose, Table will drop | Plate lost")]
    [InlineData("Table -", "Table will hold, Table will lose | Table lost")]
    [InlineData("Table | Shelf", "Table will hold | Table holds, Table will lose, Shelf will hold | Shelf holds, Table lost")]
    [InlineData("Table | Shelf -",
        "Table will hold | Table holds, Table will lose, Shelf will hold, Shelf will lose | Table lost, Shelf lost")]
    [InlineData("Table | - Table", "Table will hold | Table holds, Table will lose, Table will hold | Table lost, Table holds")]
    public void Holders_hear_of_the_cup_in_order(string moves, string expected)
    {
        // With the plate on the table beforehand, a cup put on the plate is also told to the
        // table, as "Table carries". The step and Clear take away what the plate's own arrival
        // caused.
        Put("Plate", "Table");
        game.Step();
        heard.Clear();

        // A name puts the cup there, "-" takes it off, and "|" ends a step. The bar added at the
        // end gives the last move its step too, so "Table -" is played as put, detach, step, and
        // "Table holds" is not heard since the cup has already gone.
        foreach (var move in $"{moves} |".Split(' '))
        {
            if (move == "-") this["Cup"].DetachFromParentDepthSorter();
            else if (move != "|") Put("Cup", move);
            else
            {
                heard.Add("|");
                game.Step();
            }
        }
        Assert.Equal(expected, string.Join(", ", heard).Replace(", |,", " |").Replace(" Cup", ""));
    }

    [Fact]
    public void What_a_listener_attaches_is_told_in_the_next_step()
    {
        // This listener runs while the first step tells of the cup, so the jug's own event waits
        // for the second step.
        this["Table"].OnAttachPost += _ => Put("Jug", "Shelf");
        Put("Cup", "Table");
        game.Step(2);
        Assert.Contains("Shelf holds Jug", heard);
    }

    [Fact]
    public void A_failing_listener_costs_no_other_thing_its_turn()
    {
        this["Table"].OnAttachPost += _ => throw new InvalidOperationException("broken prop");
        Put("Jug", "Shelf");
        Put("Cup", "Table");
        game.Step();
        Assert.Contains("Shelf holds Jug", heard);
        // The exception does not come out of Step but is collected, and has to be the one error
        // found.
        Assert.Contains("broken prop", Assert.Single(game.TakeErrors()));
    }

    [Fact]
    public void A_load_goes_with_its_carrier_and_is_forgotten_when_destroyed()
    {
        Put("Cup", "Plate");
        Put("Plate", "Table");
        Put("Jug", "Plate");
        // No step is needed here: the list changes with the call. It is flat, so the table also
        // lists the cup, which came along with the plate, and the jug, which was put on the plate
        // later.
        Assert.Equal("Plate Cup Jug", Carried("Table"));

        Put("Plate", "Shelf");
        game.Step();
        Assert.Equal(("", "Plate Cup Jug"), (Carried("Table"), Carried("Shelf")));
        // The base sorter is the outermost holder, the shelf, and not the plate directly beneath
        // the cup.
        Assert.Equal(this["Shelf"], this["Cup"].CurrentBaseSorter);
        Assert.Equal("Table Jug Cup Plate Shelf", DepthSortTests.FrontToBack());

        game.Find("Cup").Destroy();
        game.Step();
        Assert.Equal("Plate Jug", Carried("Shelf"));
    }

    [Theory]
    [InlineData(DepthSort.SortOrder.AheadParent, "Plate Cup Jug Table Shelf")]
    [InlineData(DepthSort.SortOrder.BehindParent, "Table Plate Cup Jug Shelf")]
    public void On_a_counter_the_lowest_is_in_front_whenever_it_came(DepthSort.SortOrder side, string expected)
    {
        this["Table"].SortKidsInto = side;
        this["Table"].SortAttachedBasesBy = DepthSort.SortBasesBy.Height;
        // The jug comes before the cup although it is higher, at 4 against 3, so sorting by
        // arrival would give another order than sorting by height.
        foreach (var thing in (string[])["Plate", "Jug", "Cup"]) Put(thing, "Table");
        game.Step();
        Assert.Equal(expected, DepthSortTests.FrontToBack());
    }

    [Fact]
    public void A_disabled_handler_keeps_what_waited_and_drops_what_comes()
    {
        Put("Cup", "Table");
        SceneDepthHandler.Instance.Disable();
        Put("Jug", "Shelf");
        game.Step();
        Assert.DoesNotContain("Table holds Cup", heard);

        SceneDepthHandler.Instance.Enable();
        game.Step();
        // Searching for "holds" passes over the Pre events, which say "will hold" and do come
        // while the handler is disabled.
        Assert.Equal(["Table holds Cup"], heard.Where(word => word.Contains("holds")));
    }

    AttachDelegate Hear(string what) => thing => heard.Add($"{what} {thing.Node.Name}");

    void Put(string thing, string on) => this[thing].AttachToParentDepthSorter(game.Find(on));

    string Carried(string name) => string.Join(' ', this[name].AttachedBases.Select(thing => thing.Node.Name));
}
