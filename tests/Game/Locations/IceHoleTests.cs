/*
 * Tests the ice hole, which freezes what is dropped into it, the frost hat that one stack of
 * crates turns into, and the ice throne's breath. Each test builds its own Household, runs scripts
 * through Do and reads the result from Hole.Contents or from the things themselves. A frozen thing
 * stays in existence but inactive, inside the WrappingComponent of its block. Some scripts restart
 * the game midway, so those results have to survive saving and loading too.
 */
using static Quarn.Tests.Household;

namespace Quarn.Tests.Locations;

public sealed class IceHoleTests
{
    /// <summary>
    /// The hole's stack is listed from the bottom up: red first, then green, which fits the data
    /// row where green is put on red and the hat comes out.
    /// </summary>
    const string Pond = """
        Hole: { is: "Ice hole", at: [10, -4.75], stack: ["House/Red", "House/Green"] }
        Red: { is: "Red fish crate", at: [5, -5] }
        Green: { is: "Green fish crate", at: [6.5, -5] }
        Cup: { is: "Red cup", at: [14, -5] }
        Hat: { is: "Frost hat", at: [15.5, -5] }
        """;

    /// <summary>
    /// Looked up at every use, so it also finds the new hole after a restart.
    /// </summary>
    static IceHole Hole => Things.Find("Hole/Water").Need<IceHole>();

    [Fact]
    public void A_thing_jumps_dives_and_comes_up_in_one_block_which_is_not_frozen_again()
    {
        using var home = new Household("", Pond);
        var cup = Thing("Cup");
        home.Do("drag 'Cup' 'Hole'");
        // The two waits fix the order: the cup must first rise above -3, well over the hole, and
        // only then vanish into its block.
        home.Play.WaitUntil("it has jumped", () => cup.Node.Y > -3f);
        home.Play.WaitUntil("it is frozen", () => !cup.Node.Active);
        home.Play.Step(90);

        var block = Assert.Single(Hole.Contents);
        Assert.Equal(-4.2f, block.Node.Y, 0.01f);
        Assert.Equal(0f, cup.Node.LocalY, 0.2f); // Or the block would be drawn far from where a finger holds it.
        var name = block.Node.AuthoredName;
        home.Do($"drag '{name}' world 14 -5; wait 1; drag '{name}' 'Hole'; wait 2");
        // The same block with the same cup in it: dropping a block back in must neither replace it
        // nor wrap it in a second one.
        Assert.Equal([block], Hole.Contents);
        Assert.Equal([cup], block.WrappingComponent.ContainedItems);
    }

    [Fact]
    public void Blocks_come_up_beside_each_other()
    {
        using var home = new Household("", Pond);
        // Both things are dropped at exactly the same point, so any distance between the blocks
        // comes from the hole itself.
        home.Do("drag 'Cup' world 10 -4; wait 3; drag 'Hat' world 10 -4; wait 3");

        var places = Hole.Contents.Select(block => block.Node.X).Order().ToList();
        Assert.True(places[1] - places[0] > 0.6f, $"One block hides the other: {string.Join(", ", places)}");
    }

    /// <summary>
    /// The first two names say which crate or cup is put on which. Red on green is the right pair
    /// in the wrong order, and a cup on red is the wrong pair; in both cases the bottom crate is
    /// frozen as itself.
    /// </summary>
    [Theory]
    [InlineData("Green", "Red", "Frost hat")]
    [InlineData("Red", "Green", "Green")]
    [InlineData("Cup", "Red", "Red")]
    public void Only_the_right_stack_becomes_the_hat(string top, string bottom, string frozen)
    {
        using var home = new Household("", Pond);
        // Only the bottom one is dragged to the hole, after a second in which the top one can
        // settle on it.
        home.Do($"drag '{top}' '{bottom}'; wait 1; drag '{bottom}' 'Hole'; wait 3; restart; goto 'House'");

        Assert.Equal(frozen, Assert.Single(Hole.Contents).WrappingComponent.ContainedItems.Single().Node.AuthoredName);
    }

    [Fact]
    public void The_hat_frosts_its_wearer_only_while_it_is_on_and_freezes_what_is_held_after_a_second()
    {
        using var home = new Household(Person("Mina", 18f), Pond);
        var own = Colours();
        home.Do("drag 'Hat' 'Mina/HatSpot'; wait 2.5");
        var halfway = Colours();
        home.Do("wait 3");
        Assert.Equal(Color.White, Colours().Hair);
        // Three different skin colours prove that the frost creeps in: at 2.5 seconds it is
        // neither the own colour nor the final one.
        Assert.Distinct([own.Skin, halfway.Skin, Colours().Skin]);

        // The hat is still on after the restart, and the hair must be white without another slow
        // change. The cup is unfrozen at 0.7 seconds and a block at 1.2, which encloses the delay
        // of one second.
        home.Do("restart; goto 'House'; drag 'Cup' 'Mina'; wait 0.7");
        Assert.Equal(Color.White, Colours().Hair);
        Assert.True(Thing("Cup").Node.Active);
        home.Do("wait 0.5; expect 'Ice block' held by 'Mina'; wait 1.5");
        Assert.Single(Things.Named("Ice block"));

        // With the hat gone, 1.5 seconds of holding would have been enough to freeze the crate, so
        // its staying itself shows that the effect has ended.
        home.Do("drag 'Hat' world 15 -5; drag 'Red' 'Mina'; wait 1.5; expect 'Red' held by 'Mina'");
        Assert.Equal(own, Colours());

        (Color? Hair, Color? Skin) Colours() => (
            home["Mina"].PartHelper.Rig[BodyPart.HairFront]!.Node.Need<SvgMeshInterface>().GetAlternateColor(UserType.Hair),
            home["Mina"].PartHelper.Rig[BodyPart.Head]!.Node.Need<SvgMeshInterface>().GetAlternateColor(UserType.Skin));
    }

    [Fact]
    public void Who_leaves_the_throne_breathes_no_more_snowflakes_and_a_floating_pet_never_does()
    {
        using var home = new Household(Person("Mina", 5f), """
            Throne: {
              is: "Ice throne", at: [10, -4]
              children: { Body: { children: { Seat: { AttachParticlesToAttachedObjects: { OnlyAttachToAirBreathers: true } } } } }
            }
            Floater: { is: Floater, at: [15, -5] }
            """, "Floater: { is: Hamster, Pet: { Water: { UseFloatBool: true, FloatsOnWater: true } } }");

        home.Do("drag 'Mina' 'Throne'; expect 'Mina/Snowflake breath' exists");
        home.Do("drag 'Mina' world 5 -5; expect 'Snowflake breath' missing");
        // The half second gives the throne time to start a breath wrongly before its absence is
        // checked.
        home.Do("drag 'Floater' 'Throne'; expect 'Floater' on 'Throne'; wait 0.5; expect 'Snowflake breath' missing");
    }
}
