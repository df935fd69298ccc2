using static Quarn.Tests.Household;

namespace Quarn.Tests;

public sealed class HookTests
{
    [Fact]
    public void Angles_add_up_and_the_loop_is_on_the_tip_also_after_quitting_on_the_way()
    {
        using var home = new Household("", """
            Peg: { is: "Wall hook", turn: 90, at: [8, 0] }
            Keys: { is: Tilted, at: [5, -5] }
            """, "Tilted: { is: Keys, turn: 10 }");

        home.Do("drag 'Keys' world 8.3 -0.5; wait 0.05");
        Assert.True(Thing("Keys").Falling);
        home.Do("restart; goto 'House'");

        Assert.Equal(100f, Thing("Keys").Node.Angle, 1);
        Assert.Equal(0f, Vector2.Distance(new(8f, 0.12f), Thing("Keys").Attachable.HangTransform!.Position2D), 2);
    }

    [Theory]
    [InlineData("Raincoat", "others: false", "", true)]
    [InlineData("Keys", "others: false", "", false)]
    [InlineData("Raincoat", "clothes: false", "", false)]
    [InlineData("Rosette", "", "", false)]
    [InlineData("Rosette", "", "AcceptableTagsBehaviour: { AcceptableTags: [Bridle] }", false)]
    [InlineData("Rosette", "", "AcceptableTagsBehaviour: { AcceptableTags: [Rosette] }", true)]
    public void A_hook_takes_only_its_kinds(string template, string kinds, string tags, bool hangs)
    {
        using var home = new Household("", $$"""
            Peg: { is: "Wall hook", at: [8, 0], children: { Body: { children: { Hook: { {{kinds}} {{tags}} } } } } }
            Toy: { is: {{template}}, at: [5, -5] }
            """, "Rosette: { is: Keys, TagBehaviour: { Tags: [Rosette], StrictHangable: true } }");

        home.Do("drag 'Toy' 'Peg'");
        Assert.Equal(hangs, Thing("Toy").Holder is Hook);
    }

    [Theory]
    [InlineData("Keys", "Wall hook", -3f)]
    [InlineData("Snow shovel", "Wall hook", -1f)] // Its handle would look out over her head.
    [InlineData("Heart magnet", "Fridge", -5f)]
    [InlineData("Raincoat", "Wall hook", -1.2f, -1.6f)]
    public void What_is_let_go_on_somebody_does_not_vanish_behind_her(
        string template, string prop, float height, float letGoAt = -3f)
    {
        using var home = new Household(
            Person("Mina", 16f), $"Prop: {{ is: \"{prop}\", at: [8, {height}] }}\nToy: {{ is: \"{template}\", at: [5, -5.5] }}");
        var hangUp = FormattableString.Invariant($"drag 'Toy' world 8 {letGoAt}; wait 1");
        home.Do($"{hangUp}; expect 'Toy' on 'Prop'");

        home.Do($"drag 'Toy' world 4 -5; drag 'Mina' world 8 -5.2; {hangUp}; expect 'Toy' not on 'Prop'");
    }

    [Fact]
    public void A_shovel_behind_somebody_stays_there_when_its_handle_is_pulled_a_little()
    {
        using var home = new Household(Person("Mina", 16f), """
            Peg: { is: "Wall hook", at: [8, -1] }
            Shovel: { is: "Snow shovel", at: [5, -5.5] }
            """);

        home.Do("drag 'Shovel' 'Peg'; drag 'Mina' world 8 -5.2; drag 'Shovel' world 8.2 -2.4; wait 1; expect 'Shovel' on 'Peg'");
    }

    [Fact]
    public void A_laden_skateboard_is_pulled_along_but_hangs_nowhere()
    {
        using var home = new Household("", """
            Board: { is: Skateboard, at: [8, -5] }
            Cup: { is: "Red cup", under: "/Board/Body/Deck" }
            Peg: { is: "Wall hook", at: [8, 0] }
            """);

        home.Do("drag 'Board' 'Peg'; wait 1; expect 'Board' not on 'Peg'; expect 'Cup' on 'Board'");
        home.Do("drag 'Cup' world 4 -5; drag 'Board' 'Peg'; expect 'Board' on 'Peg'");
        home.Do("expect 'Board' state ToggleableItemSurface.State Off");
    }

    [Fact]
    public void A_skateboard_with_a_pet_on_it_stays_off_shelves()
    {
        using var home = new Household("", """
            Board: { is: Skateboard, at: [8, -5] }
            Cat: { is: Cat, at: [4, -5] }
            Shelf: { is: "Wave shelf", at: [12, 0] }
            """);

        home.Do("drag 'Cat' 'Board'; expect 'Cat' on 'Board'; drag 'Board' 'Shelf'; wait 1; expect 'Board' not on 'Shelf'");
        home.Do("expect 'Cat' on 'Board'; drag 'Cat' world 4 -5; drag 'Board' 'Shelf'; expect 'Board' on 'Shelf'");
    }

    [Fact]
    public void A_board_that_is_not_lifted_with_its_load_stays_put_until_it_is_empty()
    {
        using var home = new Household("", """
            Board: { is: "Heavy board", at: [8, -5] }
            Cup: { is: "Red cup", under: "/Board/Body/Deck" }
            """, "\"Heavy board\": { is: Skateboard, lifts: false }");
        Assert.True(Thing("Board").TouchParser!.TouchBusy);

        home.Do("drag 'Cup' world 4 -5; down 1 'Board'; wait 0.5");
        Assert.Equal((true, false), (Thing("Board").HoldStart, Thing("Board").ItemSurface!.Node.Active));
        home.Do("up 1; expect 'Board' state ToggleableItemSurface.State On");
    }

    [Fact]
    public void A_hat_and_a_filled_bag_count_as_playing_with_somebody()
    {
        using var home = new Household(
            Person("Mina", 8f) + "Bag: { is: \"Shopping bag\", under: \"/Mina/Body/ArmRight/RightHand\" }",
            "Cap: { is: Cap, at: [3, -5] }\nPear: { is: Pear, at: [13, -5] }");
        var mina = home["Mina"];

        foreach (var play in new[] { "drag 'Cap' 'Mina/HatSpot'", "drag 'Pear' 'Bag/Inside'; expect 'Pear' in 'Bag'" })
        {
            var before = mina.InteractedWithTimeStamp;
            home.Do(play);
            Assert.True(mina.InteractedWithTimeStamp > before, play);
        }
    }
}
