/*
 * Tests the food machine from the ingredients in its sucking zone to the product it delivers. Put
 * places things in the zone or in one another, Start begins a run and returns its product, and
 * WaitForTheEnd steps the game until the run is over. Ingredients that were used end up as
 * children of the product, which is how the tests tell what was taken. Several tests disturb a run
 * with a save, a shut lid or a destroyed box.
 */
using Quarn.Locations;

namespace Quarn.Tests;

/// <summary>What the robot's script in Robot/food-factory cannot say about the food machine.</summary>
public sealed class FoodFactoryTests : IDisposable
{
    readonly TestGame game = new();
    readonly FoodProductMachine machine;

    public FoodFactoryTests()
    {
        // Discarding the tomato leaves the tests to choose the ingredients themselves.
        Do("goto 'FoodFactory'; discard 'Waiting tomato'; wait 0.1");
        machine = Things.Find("Jumbo").Need<FoodProductMachine>();
    }

    public void Dispose() => game.Dispose();

    Node Zone => machine.SuckingZone.Node;

    /// <summary>
    /// Only a semicolon followed by a space breaks the line here.
    /// </summary>
    void Do(string script) => game.Robot.Play(script.Replace('\'', '"').Replace("; ", "\n"));

    Item Put(string template, Node on)
    {
        var item = Game.Content.Template(template).SpawnUnique(on.Position2D).Need<Item>();
        item.AttachTo(on);
        // Half a second for the thing to settle and the machine to notice it.
        game.Step(30);
        return item;
    }

    Item Start()
    {
        machine.StartMachine();
        // Null if no run has begun, so call this only with ingredients that fit a recipe.
        return machine.Production.ProducedItem!;
    }

    void WaitForTheEnd() => game.WaitUntil("the run has ended", () => !machine.Production.IsRunning);

    [Fact]
    public void A_tomato_is_found_on_a_plate_in_a_bowl_and_only_it_is_taken()
    {
        var bowl = Put("Blue bowl", Zone);
        var plate = Put("Yellow plate", bowl.MyContainers[0].Node);
        Assert.Equal((0, SuckingZonePlatformState.Error), (machine.CandidateCount, machine.Platform.Light));

        var tomato = Put("Tomato", plate.MyContainers[0].Node);
        // One tomato gives a count of 2, so CandidateCount is not the number of things in the
        // zone.
        Assert.Equal((2, SuckingZonePlatformState.Success), (machine.CandidateCount, machine.Platform.Light));

        var jam = Start();
        WaitForTheEnd();
        Assert.Same(jam.Node, tomato.Node.Parent);
        // The dishes stay behind, still stacked in the zone.
        Assert.True(plate.Node.IsWithin(bowl.Node) && bowl.Node.Parent == Zone);
        Assert.Equal(0, machine.CandidateCount);
    }

    [Fact]
    public void What_is_under_a_shut_lid_does_not_count()
    {
        var inside = Put("Butter carton", Zone).MyContainers[0];
        Put("Corn", inside.Node);

        inside.SetLidOpen(false);
        // No step in between: the count must follow the lid at once.
        Assert.Equal(0, machine.CandidateCount);
        inside.SetLidOpen(true);
        Assert.Equal(1, machine.CandidateCount);
    }

    [Fact]
    public void A_bowl_of_milk_is_no_ingredient_while_an_animal_sits_in_it()
    {
        var bowl = Put("Blue bowl", Zone);
        bowl.LiquidHolder.AddLiquid(new() { ClearAmount = 1, CombineID = CombineIDEnum.Milk });
        game.Step(30);
        Assert.NotEqual(0, machine.CandidateCount);

        Put("Snail", bowl.MyContainers[0].Node);
        Assert.Equal(0, machine.CandidateCount);
    }

    [Fact]
    public void Ingredients_reach_the_pipe_in_turn_and_a_second_start_is_refused()
    {
        Item[] ingredients = [Put("Egg", Zone), Put("Chocolate", Zone)];
        machine.RotateSelectedRecipe(RecipePanel.Direction.Next);
        // The time is read before Start runs, because a tuple's parts are evaluated from left to
        // right.
        var (began, product) = (Game.Time.Now, Start());
        Assert.Same(product, Start());

        // Both times count from the start: the egg arrives after 0.6 seconds, the chocolate 0.2
        // later.
        foreach (var (ingredient, seconds) in ingredients.Zip([0.6f, 0.8f]))
        {
            game.WaitUntil("it is in the product", () => ingredient.Node.Parent == product.Node);
            Assert.Equal(seconds, Game.Time.Now - began, 0.02f);
        }
        Assert.False(product.Node.Active);
    }

    [Theory]
    [InlineData("shut", false)]
    [InlineData("shut", true)]
    [InlineData("binned", true)]
    public void The_run_ends_well_whatever_happens_to_the_box_of_a_flying_ingredient(string fate, bool saves)
    {
        var carton = Put("Butter carton", Zone);
        var corn = Put("Corn", carton.MyContainers[0].Node);
        var product = Start();
        // At 0.2 seconds the corn is still on its way, as a first ingredient takes about 0.6.
        game.Step(12);

        if (fate == "shut") carton.MyContainers[0].SetLidOpen(false);
        else OvraDestroyer.Destroy(carton);
        game.Step(6);
        if (saves) OvraSerialization.Instance.SaveWorld(isPause: true);
        WaitForTheEnd();
        Assert.True(product.IsLive);
        // Corn destroyed along with its box is accepted; corn that still exists must be in the
        // product.
        Assert.True(!corn.Exists() || corn.Node.Parent == product.Node);
    }

    [Fact]
    public void A_sandwich_that_has_both_ingredients_flies_once_and_leaves_only_those()
    {
        Do("drag 'Larder loaf' world 31 -4.8");
        foreach (var filling in (string[])["Sugar silo/Sugar", "Strawberry silo/Strawberry"])
            Do($"drag '{filling}' world 31 -4.5; wait 0.7");
        Do("drag 'Stack of slices' 'Jumbo/Zone'; wait 0.5");

        var jam = Start();
        WaitForTheEnd();
        var hidden = jam.Combine.GetAllDeactivatedChildItems().Select(item => item.Combine.CombineID);
        // Sorted by enum value, so the order of adding plays no part; a filling taken twice would
        // make the list longer.
        Assert.Equal([CombineIDEnum.Strawberry, CombineIDEnum.Sugar], hidden.Order());
        Do("expect 'Stack of slices' missing; expect 'Larder loaf' missing");
    }

    [Fact]
    public void One_tomato_serves_for_tomato_and_tomato()
    {
        var tomato = machine.Recipes[0].Ingredients[0];
        // The recipe asks for tomato twice, yet a single item must satisfy both.
        Assert.True(new FoodProductRecipe { Ingredients = [tomato, tomato] }.Match([Put("Tomato", Zone)]).IsFullMatch);
    }

    [Fact]
    public void The_make_button_does_not_light_after_its_ingredient_is_gone()
    {
        var corn = Put("Corn", Zone);
        machine.RotateSelectedRecipe(RecipePanel.Direction.Next);
        // The corn goes right after the recipe was turned, before any step, so a lighting already
        // under way must not finish.
        OvraDestroyer.Destroy(corn);
        game.Step(12);
        Assert.False(machine.Panel.MakeProductButtonUnpressed.Node.Active);
    }

    [Fact]
    public void A_save_delivers_at_once_ends_no_other_tween_and_the_show_does_not_take_the_product_back()
    {
        var corn = Put("Corn", Zone);
        // An unrelated timer on the same machine; the save must finish the run without ending this
        // one too.
        var other = machine.CallAfter(9f, () => { });
        var popcorn = Start();

        OvraSerialization.Instance.SaveWorld(isPause: true);
        Assert.Same(popcorn.Node, corn.Node.Parent);
        Assert.Same(machine.Production.ConveyorBeltSurface, popcorn.Holder);
        Assert.True(other.IsRunning);

        // The product is moved off the belt while the rest of the run plays; its end must leave it
        // where it was put.
        popcorn.AttachTo(Zone);
        WaitForTheEnd();
        Assert.Same(Zone, popcorn.Node.Parent);
    }

    [Fact]
    public void The_larder_has_every_ingredient_and_takes_it_back_when_the_product_is_gone()
    {
        List<Item> offered = [.. Item.AllItemsInScene.Where(item => item.DispensedComponent.IsWaiting)];
        // Each recipe is matched against everything waiting in the dispensers, so a recipe with an
        // ingredient the larder lacks fails here.
        Assert.All(machine.Recipes, recipe => Assert.True(recipe.Match(offered).IsFullMatch));

        Do("drag 'Corn silo/Corn' 'Jumbo/Zone'; expect 'Corn silo/Stock' state NumberOfDispenseObjects 10");
        var popcorn = Start();
        WaitForTheEnd();
        // The corn is inside the popcorn, so destroying the product must return it to the silo: 10
        // becomes 11.
        OvraDestroyer.Destroy(popcorn);
        Do("expect 'Corn silo/Stock' state NumberOfDispenseObjects 11");
    }
}
