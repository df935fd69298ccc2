/*
 * Checks what containers accept and what they do to their contents: room, shaking, shutting,
 * puffs, plates and cooking. Each test attaches things straight to a container and steps the game
 * as far as the case needs, one step for a thing still on its way and 60 or more for one that has
 * settled. The scene is built anew for each test, so changes to a box or plate do not spread.
 */
namespace Quarn.Tests;

public sealed class ContainerTests : IDisposable
{
    /// <summary>
    /// The box is open at the start and holds two, which the tests on room and on shutting rely on.
    /// </summary>
    readonly TestGame game = PropScene.With("""
        Box: { is: "Toy box", at: [-5, -5], holds: 2, Item: { Tappable: { State: On } } }
        Plate: { is: "Red plate", at: [0, -5] }
        Saucer: { is: "Blue plate", at: [2, -5] }
        Pot: { is: "Red pot", at: [4, -5] }
        Apple: { is: "Red apple", at: [-2, -5] }
        Pear: { is: Pear, at: [-3, -5] }
        Egg: { is: Egg, at: [6, -5] }
        Bowl: { is: "Red bowl", at: [8, -5] }
        Cup: { is: "Red cup", at: [10, -5] }
        Slice: { is: "Leek slice", at: [12, -5] }
        """);

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_thing_that_is_still_on_its_way_in_takes_up_room_but_not_its_own()
    {
        Put("Apple", "Box");
        game.Step();
        Put("Pear", "Box");

        // Both places are spoken for, so the egg is refused; the pear holds one of them itself and
        // must not be counted against its own entry.
        Assert.Equal((true, false), (Of("Box").HasRoomFor(Item("Pear")), Of("Box").HasRoomFor(Item("Egg"), forceNoShake: true)));
    }

    [Fact]
    public void A_thing_that_is_destroyed_makes_room_and_one_that_leaves_a_shake_is_unlocked()
    {
        Put("Apple", "Box");
        Put("Pear", "Box");
        game.Step(120);
        // This refusal, unlike the one with forceNoShake, shakes the contents, and what shakes is
        // locked against touch.
        Assert.False(Of("Box").HasRoomFor(Item("Egg")));
        Assert.True(Item("Pear").TouchParser!.TouchBusy);

        // The pear leaves in the middle of the shake, so its lock has to be undone although the
        // box no longer holds it.
        Item("Pear").Detach();
        OvraDestroyer.Destroy(Item("Apple"));
        game.WaitUntil("the pear can be taken", () => !Item("Pear").TouchParser!.TouchBusy);

        Assert.Equal((false, true), (Of("Box").HasContent, Of("Box").Floor.On));
    }

    [Fact]
    public void Only_what_was_in_the_wash_comes_out_with_a_puff()
    {
        Of("Box").OnRemoveParticles = Game.Content.Template("Poof");
        Put("Apple", "Box");
        game.Step(60);
        // Marks only what is inside at this moment; the pear comes in later and must leave without
        // a puff.
        Of("Box").GiveRemoveParticlesToContentsOnce();
        Put("Pear", "Box");
        game.Step(60);

        Assert.Equal((false, true), (PuffsWhenTaken("Pear"), PuffsWhenTaken("Apple")));

        bool PuffsWhenTaken(string name)
        {
            Item(name).Detach();
            return Item(name).Node.GetAllInChildren<ParticleSystem>().Count > 0;
        }
    }

    [Fact]
    public void A_shut_box_stays_shut_when_it_is_lifted_and_when_the_game_pauses()
    {
        Put("Apple", "Box");
        game.Step(60);
        // Shutting switches off both the container and the apple; neither the lift nor the save
        // may switch them on again.
        Item("Box").Tappable.TurnOff();

        game.Robot.Play("drag \"Box\" world -7 -5");
        OvraSerialization.Instance.SaveWorld(true);

        Assert.Equal((false, false), (Of("Box").IsEnabled, Item("Apple").Node.Active));
    }

    [Fact]
    public void No_plate_goes_on_food_and_nothing_between_two_plates()
    {
        // Room for three plates makes sure that the saucer is refused because of the food and not
        // because the stack is full.
        Of("Plate").MaxStackCount = 3;
        Item("Apple").Trashable.Edible = true;
        Put("Apple", "Plate");
        game.Step();
        Assert.Equal((false, true), (Of("Plate").HasRoomFor(Item("Saucer")), Of("Plate").HasRoomFor(Item("Pear"))));

        Item("Apple").Detach();
        Put("Saucer", "Plate");
        game.Step();
        // Now the saucer is the content, and the pear may not go under it.
        Assert.False(Of("Plate").HasRoomFor(Item("Pear")));
    }

    [Fact]
    public void Food_sizzles_in_a_hot_pot_until_it_is_taken_out()
    {
        var (pear, pot) = (Item("Pear").CookableComponent, Of("Pot"));
        Put("Pear", "Pot");
        // Two seconds in a cold pot must not start the cooking.
        game.Step(120);
        Assert.False(pear.IsCooking);

        pot.TurnOnCooking(true);
        // No step is needed: heat reaches what is already in the pot within the call, and taking
        // the pear out ends cooking and sound just as directly.
        Assert.Equal((true, true), (pear.IsCooking, pot.OnContainedSoundLoop.IsPlaying));

        Item("Pear").Detach();
        Assert.Equal((false, false), (pear.IsCooking, pot.OnContainedSoundLoop.IsPlaying));
    }

    [Theory]
    [InlineData("Bowl")]
    [InlineData("Cup")]
    public void A_slice_looks_out_of_its_vessel(string vessel)
    {
        Put("Slice", vessel);
        game.Step(120);

        // At least three tenths of the slice must stay visible once it has settled, so a vessel's
        // front may not hide it.
        Assert.InRange(Drawn.ShareInView(game.Find("Slice")), 0.3f, 1f);
    }

    Item Item(string name) => game.Get<Item>(name);

    Container Of(string name) => Item(name).MyContainers[0];

    /// <summary>
    /// Attaching only starts the way in, so callers step the game before they look at a settled
    /// thing.
    /// </summary>
    void Put(string thing, string into) => Item(thing).AttachTo(Of(into).Node);
}
