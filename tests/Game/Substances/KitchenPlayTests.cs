/*
 * Plays whole scenes with food and drink, mostly as robot scripts whose "expect" steps are the
 * assertions. Most tests open the same kitchen with Mina in it, and the shared script pieces make
 * a sandwich, restart into the house or take Mina to the park. Many restart halfway, so that a
 * result has to hold in the saved game as well as on the screen.
 */
using static Quarn.Tests.Household;

namespace Quarn.Tests;

/// <summary>Food, drink and presents where they meet people, pets, water, the shelf and a second finger.</summary>
public sealed class KitchenPlayTests
{
    const string Kitchen = """
        Stove: { is: Stove, at: [3, -3.7] }
        Pan: { is: Pan, under: "/Stove/Body/Top" }
        Bread: { is: Bread, at: [1.5, -5.5] }
        Tomato: { is: Tomato, at: [3, -5.5] }
        Juice: { is: Juice, at: [4.5, -5.5] }
        Jar: { is: "Cookie jar", at: [6, -5.5] }
        Pool: { is: "Paddling pool", left: 8.5, right: 12, front: -5.2, back: -3.9 }
        Table: { is: "Wrapping table", at: [14.5, -4] }
        Cat: { is: Cat, at: [16.5, -5.5] }
        """;

    const string Restart = "restart; goto 'House'";
    const string MakeSandwich = "drag 'Tomato' 'Bread'; wait 1";
    /// <summary>
    /// The shelf carries Mina to the other place, and what she holds travels with her.
    /// </summary>
    const string TakeMinaToThePark = "shelf put 'Mina'; goto 'Park'; shelf take 'Mina'; shelf close; wait 1";

    /// <summary>
    /// Each call builds a fresh household, which the calling test disposes of.
    /// </summary>
    static Household Open() => new(Person("Mina", 19f), Kitchen);

    [Theory]
    [InlineData("Mina")]
    [InlineData("Cat")]
    public void People_and_pets_drink_and_the_ingredients_of_what_they_eat_come_back(string eater)
    {
        using var home = Open();
        home.Do($"down 1 'Juice'; move 1 '{eater}/MouthMiddle' 0.4; expect 'Juice' state Filled false; up 1");
        // The restart between making and eating means that the slices must remember their whole
        // ingredients through a save.
        home.Do($"{MakeSandwich}; {Restart}; drag 'Stack of slices' '{eater}/MouthMiddle'; expect 'Bread' missing");
        // Bread returns whole to its starting place, and no slice may remain beside it, or food
        // would multiply.
        home.Do($"{Restart}; expect 'Bread' at 1.5 -5.5; expect 'Tomato' on 'Floor'; expect 'Bread slice' missing");
    }

    [Fact]
    public void A_cookie_that_is_eaten_in_another_place_goes_back_into_its_jar()
    {
        using var home = Open();
        home.Do($"tap 'Jar'; wait 1; drag 'Cookie' 'Mina'; {TakeMinaToThePark}; drag 'Cookie' 'Mina/MouthMiddle'");
        // The cookie is eaten in the park while the jar is in the house, so the jar's count can
        // only be checked after going back.
        home.Do("expect 'Cookie' missing; goto 'House'; expect 'Jar' state RemainingSpawnCount 5");
    }

    [Fact]
    public void A_wrapped_pet_travels_and_comes_out_after_a_restart()
    {
        using var home = Open();
        // The cat is dropped above the wrapping table, which gets two seconds to wrap it. The
        // restart in the park then checks that the carton still holds the cat.
        home.Do($"drag 'Cat' world 14.5 -2.1; wait 2; drag 'Pet carton' 'Mina'; {TakeMinaToThePark}; restart; goto 'Park'");
        home.Do("tap 'Pet carton'; expect 'Cat' state Active true; expect everything rests");
    }

    [Fact]
    public void Only_the_slices_that_stay_in_a_hot_pan_go_on_cooking()
    {
        using var home = Open();
        home.Do($"{MakeSandwich}; tap 'Stove/Knobs'; drag 'Stack of slices' 'Pan'; expect 'Tomato slice' state IsCooking true");
        // Taking one slice out must end its cooking alone; the bread left in the pan goes on.
        home.Do("wait 1; drag 'Tomato slice' world 3 -5.5; expect 'Tomato slice' state IsCooking false");
        home.Do("expect 'Bread slice' in 'Pan'; expect 'Bread slice' state IsCooking true");
    }

    /// <summary>
    /// The two orders of grabbing differ: either the stack is already in the air when the second
    /// finger takes a slice, or the slice is held before the stack is grabbed.
    /// </summary>
    [Theory]
    [InlineData("down 1 'Stack of slices'; move 1 world 5 -1 0.4; down 2 'Tomato slice'")]
    [InlineData("down 2 'Tomato slice'; down 1 'Stack of slices'")]
    public void Two_fingers_pull_a_sandwich_apart_and_lose_nothing(string grab)
    {
        using var home = Open();
        // The fingers move to opposite sides before either lets go, which forces the stack to
        // split while both hold it.
        home.Do($"{MakeSandwich}; {grab}; move 2 world 7 -2 0.4; move 1 world 1 0 0.3; up 2; up 1; expect everything rests");
        home.Do($"{Restart}; expect 'Bread slice' on 'Floor'; expect 'Tomato slice' on 'Floor'");
    }

    [Fact]
    public void The_last_slice_of_a_floating_sandwich_stays_in_the_water()
    {
        using var home = Open();
        // Once the tomato is gone, a single slice is left of the stack, and it must still count as
        // in the water.
        home.Do($"{MakeSandwich}; drag 'Stack of slices' 'Pool'; wait 2; drag 'Tomato slice' world 3 -5.5; wait 1");
        home.Do("expect 'Bread slice' state IsInWater true; expect 'Tomato slice' on 'Floor'");
    }

    [Fact]
    public void A_bowl_takes_cereal_and_milk_and_both_can_be_had()
    {
        using var home = new Household(Person("Mina", 15f), """
            Bowl: { is: "Blue bowl", at: [5.5, -5.3] }
            Cereal: { is: Cereal, at: [8, -5.3] }
            Milk: { is: Milk, at: [10, -5.3] }
            """);
        // The bowl stands at X 5.5, so pouring from 6.1 keeps the packet beside it, and putAway
        // releases it well clear.
        const string overBowl = "move 1 world 6.1 -4.4 0.4", putAway = "move 1 world 3 -5 0.2; up 1";
        home.Do($"down 1 'Cereal'; {overBowl}; expect 'Cereal rings' in 'Bowl'; {putAway}");
        home.Do($"down 1 'Milk'; {overBowl}; expect 'Bowl' state Filled true; {putAway}; {Restart}");
        // The cereal is eaten on its own first; then the bowl is drunk from, which shows that the
        // milk was still there.
        home.Do("drag 'Cereal rings' 'Mina/MouthMiddle'; expect 'Cereal rings' missing");
        home.Do("down 1 'Bowl'; move 1 'Mina/MouthMiddle' 0.4; expect 'Bowl' state Filled false");
    }

    [Fact]
    public void A_drink_that_was_left_on_the_hob_boils_on_after_a_restart()
    {
        using var home = Open();
        // The pan is moved off the stove first to make room for the juice.
        home.Do($"tap 'Stove/Knobs'; drag 'Pan' world 6 -4.5; drag 'Juice' 'Stove/Top'; wait 1; {Restart}");
        home.Do("expect 'Juice' state IsBoiling true; wait 2; expect 'Juice' state Filled false");
    }
}
