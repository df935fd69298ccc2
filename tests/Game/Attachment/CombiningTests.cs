/*
 * Checks how foods turn into other foods or into stacks of slices when one is dropped on another.
 * Two tests go through the recipe table and the town's contents; the others play drags in a
 * household stocked from one shared larder. Most of those restart the game on the way, so that a
 * dish or stack must come back from what was saved, with its place and the order of its slices.
 */
using static Quarn.Tests.Household;

namespace Quarn.Tests;

public sealed class CombiningTests
{
    const string Larder = """
        Bread: { is: Bread, at: [3, -5.5] }
        Cheese: { is: Cheese, at: [5, -5.5] }
        Tomato: { is: Tomato, at: [7, -5.5] }
        Lettuce: { is: Lettuce, at: [9, -5.5] }
        Bun: { is: "Burger bun", at: [11, -5.5] }
        Cream: { is: Cream, at: [13, -5.5] }
        Egg: { is: Egg, at: [15, -5.5] }
        Pot: { is: "Red pot", at: [17, -5.5] }
        Steak: { is: Steak, at: [1.5, -5.5] }
        """;

    const string Restart = "restart; goto 'House'";

    /// <summary>
    /// Searched anew at each use, because a restart replaces the items; those that are in no stack
    /// give null and are dropped by OfType.
    /// </summary>
    static IEnumerable<SliceStack> Stacks => Item.AllItemsInScene.Select(item => item.Combine.Stack).OfType<SliceStack>();

    /// <summary>
    /// Names run from the bottom slice to the top one, and the call fails unless exactly one stack
    /// exists.
    /// </summary>
    static string Layers => string.Join(", ", Assert.Single(Stacks).Slices.Select(slice => slice.GetTemplate()!.Name));

    [Fact]
    public void Every_recipe_is_reached_by_its_two_foods()
    {
        using var game = new TestGame();
        foreach (var recipe in CombinationTable.AllCombinations)
        {
            var first = recipe.ComboObject1TemplateReference!.Root.Need<Item>();
            var second = recipe.ComboObject2TemplateReference!.Root.Need<Item>();
            // The foods are handed over in the reverse of the recipe's order, so a lookup that
            // minds the order would fail.
            Assert.Equal(recipe.ResultTemplateReference, CombinationTable.GetResult(second, first));
        }
    }

    [Fact]
    public void The_foods_of_every_recipe_are_found_in_the_town()
    {
        using var game = new TestGame();
        // Comparing names instead of a count makes a failure tell which dishes cannot be made.
        Assert.Empty(Quarn.ContentBuilder.UnplacedKinds.UncookedRecipes().Select(recipe => recipe.ResultTemplateReference!.Name));
    }

    /// <summary>
    /// The place belongs to the food that was lying there: bread dropped on cheese gives a toastie
    /// at 5, cheese dropped on bread gives one at 3.
    /// </summary>
    [Theory]
    [InlineData("drag 'Bread' 'Cheese'", "expect 'Cheese toastie' at 5 -5.5")]
    [InlineData("drag 'Cheese' 'Bread'", "expect 'Cheese toastie' at 3 -5.5")]
    [InlineData("drag 'Tomato' 'Pot'; wait 1; drag 'Cream' 'Tomato'", "expect 'Tomato soup' in 'Pot'")]
    [InlineData("drag 'Egg' 'Pot'", "expect 'Fried egg' in 'Pot'")]
    [InlineData("drag 'Egg' 'Pot'; wait 1; drag 'Cheese' 'Fried egg'", "expect 'Omelette' in 'Pot'")]
    [InlineData("drag 'Cheese' 'Mina'; drag 'Bun' 'Mina'; wait 1; drag 'Egg' 'Cheese'", "expect 'Omelette' held by 'Mina'")]
    [InlineData("drag 'Tomato' 'Pot'; wait 1; drag 'Lettuce' 'Tomato'", "expect 'Stack of slices' in 'Pot'")]
    public void What_is_made_takes_the_place_of_the_food_below(string cook, string claim)
    {
        using var home = new Household(Person("Mina", 19.5f), Larder);
        // The claim is checked before and after the restart, so a dish that only looks right until
        // it is saved fails too.
        home.Do($"{cook}; {claim}; expect everything rests; {Restart}; {claim}; expect everything rests");
    }

    [Fact]
    public void Of_two_foods_the_one_in_front_is_taken()
    {
        using var home = new Household("", Larder + "\nJam: { is: \"Jam jar\", at: [5.1, -5.2] }");
        // The bread is let go about 0.2 from the jam's place and 0.5 from the cheese's, so
        // nearness alone would pick the wrong one.
        home.Do("drag 'Bread' world 5 -5; expect 'Cheese toastie' exists; expect 'Jam toast' missing");
    }

    [Fact]
    public void A_sandwich_survives_restarts_comes_apart_from_the_top_and_dissolves()
    {
        using var home = new Household("", Larder);
        // Set before the steak is cut, so that the check further down shows the slice took the
        // state over and kept it through two restarts.
        Thing("Steak").CookableComponent.SetCookState(Cookable.CookStates.Medium);
        home.Do("drag 'Steak' 'Bread'; wait 1; drag 'Lettuce' world 3 -5; wait 1; drag 'Bun' world 3 -4.8; wait 1");
        home.Do($"{Restart}; drag 'Stack of slices' world 9 -4.5; wait 1; {Restart}; expect 'Stack of slices' at 9 -4.5");
        Assert.Equal("Bread slice, Steak slice, Lettuce slice, Bun top", Layers);
        Assert.Equal(Cookable.CookStates.Medium, Thing("Steak slice").CookableComponent.CurCookState);

        // Slices are taken from the top down; two are left, which is still a stack.
        home.Do("drag 'Bun top' world 11 -5.5; drag 'Lettuce slice' world 3 -5.5");
        Assert.Equal("Bread slice, Steak slice", Layers);

        // With one slice left the stack dissolves, and the bread slice lies by itself where the
        // stack was.
        home.Do($"drag 'Steak slice' world 1.5 -5.5; expect 'Stack of slices' missing; {Restart}");
        // Dropping the bread on the steak starts a new stack, now with the steak at the bottom.
        home.Do("expect 'Bread slice' at 9 -4.5; drag 'Bread slice' world 1.5 -5.2; expect everything rests");
        Assert.Equal("Steak slice, Bread slice", Layers);
        Assert.Equal(2, Thing("Stack of slices").Combine.GetAllDeactivatedChildItems().Count);
    }

    [Fact]
    public void A_stack_on_a_stack_keeps_the_order()
    {
        using var home = new Household("", Larder);
        home.Do("drag 'Tomato' 'Bread'; wait 1; drag 'Bun' 'Lettuce'; wait 1");
        var upper = Thing("Lettuce slice").Combine.SliceCombo!;
        // Both stacks come from the same template and would share a name, so the robot needs this
        // one to tell them apart.
        upper.Node.Name = "Upper";
        home.Do($"drag 'Upper' world 3 -5; wait 1; {Restart}");
        Assert.Equal("Bread slice, Tomato slice, Lettuce slice, Bun top", Layers);
    }
}
