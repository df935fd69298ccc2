/*
 * Destroys a box with a toy in it while hooks of their probes interfere, and checks the order in
 * which both go. The probes of box and toy write their calls into Diary, and Expect compares it
 * with the expected text. A node's end has two parts, off and removed, and a hook can strike in
 * either.
 */
namespace Quarn.Tests.Engine;

/// <summary>Hooks that change a tree while it is being destroyed.</summary>
public sealed class BurialTests : BareWorld
{
    readonly Probe box;
    readonly Probe toy;
    readonly Probe shelf;

    public BurialTests()
    {
        box = World.CreateNode("box").Add(new Probe(Diary));
        toy = box.Node.CreateChild("toy").Add(new Probe(Diary));
        // The shelf writes into a list of its own, so its calls never show in the expected texts.
        shelf = World.CreateNode("shelf").Add(new Probe([]));
        // Lets everything start, so that the diary of a test begins with the destruction.
        Step();
        Diary.Clear();
    }

    [Theory]
    [InlineData("off", "switches the box on")]
    [InlineData("off", "moves the box")]
    [InlineData("off", "destroys the box at once")]
    [InlineData("removed", "switches the box on")]
    [InlineData("removed", "moves the box")]
    [InlineData("removed", "moves itself")]
    [InlineData("removed", "puts the shelf in")]
    public void What_has_begun_to_go_goes_and_takes_nothing_else_along(string hook, string meddling)
    {
        if (hook == "off") toy.WhenTurnedOff = Meddle;
        else toy.WhenRemoved = Meddle;

        box.Node.DestroyAtOnce();
        // The step would show a late update or a second removal, if the meddling had caused one.
        Step();
        Expect("box off, toy off, box removed, toy removed");
        Assert.False(box.Exists() || toy.Exists());
        Assert.True(shelf.IsLive);

        void Meddle()
        {
            // Off and then on, in this order, so that there is a real change whatever the state
            // was.
            if (meddling == "switches the box on") (box.Node.Active, box.Node.Active) = (false, true);
            if (meddling == "moves the box") box.Node.SetParent(shelf.Node);
            if (meddling == "moves itself") toy.Node.SetParent(shelf.Node);
            if (meddling == "puts the shelf in") shelf.Node.SetParent(toy.Node);
            if (meddling == "destroys the box at once") box.Node.DestroyAtOnce();
        }
    }

    [Fact]
    public void Each_is_turned_off_before_it_is_removed_even_when_a_hook_hurries_things()
    {
        // The box's hook runs before the toy has been turned off, so the box is removed first; the
        // toy must still be turned off before its own removal.
        box.WhenTurnedOff = box.Node.DestroyAtOnce;
        box.Node.Active = false;
        Expect("box off, box removed, toy off, toy removed");
    }

    [Fact]
    public void A_parent_may_hand_its_child_on_as_it_goes()
    {
        // The toy is off by now but its own removal has not begun, so it can still be saved: on
        // the shelf it comes on again and is updated.
        box.WhenRemoved = () => toy.Node.SetParent(shelf.Node);
        box.Node.DestroyAtOnce();
        Step();
        Expect("box off, toy off, box removed, toy on, toy update, toy late");
    }

    [Fact]
    public void A_removed_component_cannot_turn_itself_on_again()
    {
        toy.WhenRemoved = () => (toy.On, toy.On) = (false, true);
        toy.Remove();
        // The box's component goes off at once, but the removed toy lives to the end of the step.
        // The second step shows that its hook did not bring it back.
        box.On = false;
        Step(2);
        Expect("box off, toy update, toy late, toy off, toy removed");
    }

    [Fact]
    public void What_is_made_under_a_destroyed_node_is_gone_too()
    {
        box.Node.DestroyAtOnce();
        Assert.False(toy.Node.CreateChild("spark").Exists());
    }
}
