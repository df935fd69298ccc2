/*
 * Holds the game's templates to what their names and drawings promise. Most tests hand
 * AssertServes a list of nouns, a condition and the exceptions; it takes the noun out of each
 * template's name with NounOf and tests the matching items. The exceptions are checked both ways,
 * so an entry that is no longer needed fails as well. Two tests look at the art itself: one
 * searches the SVG files for eyes, the other measures with Browning how much cooking changes a
 * food's colours.
 */
using System.Text.RegularExpressions;

namespace Quarn.Tests;

/// <summary>
/// What a thing is called, it is drawn as, and as that it must serve. What cannot stands in a short list with its reason.
/// </summary>
public sealed class PromiseTests
{
    const float LeastBrowning = 0.08f;

    // An eye is a small ellipse of ink, which a drawing's file holds as two curves.
    static readonly Regex Eye = new("""fill="#3B2545"[^>]*?["Z]M[^CLMZ]+C[^CLMZ]+C[^CLMZ]+Z""");

    [Fact]
    public void What_looks_at_you_is_alive_or_made()
    {
        // Each entry is compared with whole words of a template's name in lower case, split at
        // spaces only. That is why singular and plural both appear, and why "home-made" is one
        // word.
        var made = """
            award ballerina balloon bank bin blob block book bottle bunny cactus camera can capsule car card carton clay clockwork
            cuddly cup cushion die dinosaur disc dish diver doll drone duck duster eye eyes feed felt fireworks flakes float
            friend germ globe gnome golden guitar hand handbag head hobby home-made iron jar kennel lure magazine magnet monster
            paddle patched patchwork peepers pincushion planet plush portrait posted pot potty present prize puppet raft record
            resurfacer robot rock rocket rocking roly-poly rover satellite saucer shampoo skating skittle snapshot souvenir sponge
            spouting squawking squirter stand stapler star syringe teapot teddy teeth tinned tooth toothbrush train umbrella van
            visitor wagon walkie-talkie wand whistle wooden
            """.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
        var art = Path.Join(TestGame.Project.Root, "content", "art");
        // Drawings are known by file name without folder, the same key that the query below takes
        // from the last part of a layer's path. Drawings of one name in two folders therefore
        // count as one.
        var looking = Directory.EnumerateFiles(art, "*.svg", SearchOption.AllDirectories)
            .Where(file => Eye.IsMatch(File.ReadAllText(file))).Select(Path.GetFileNameWithoutExtension).ToHashSet();

        using var game = new TestGame();
        // Suspects are things that can be dragged but are not alive, edible or worn, and that have
        // at least one layer with an eye. Hidden layers count too, since they may be shown later.
        var creatures = Game.Content.Templates
            .Where(template => template.Root.Get<Item>() is { Drag.Enabled: true, IsAlive: false, IsEdible: false } thing
                && !IsWorn(thing)
                && thing.Node.GetAllInChildren<SvgMeshInterface>(includeInactive: true)
                    .Exists(layer => looking.Contains(layer.Drawing?.ToString().Split('/')[^1])))
            .Select(template => template.Name).Where(name => !name.ToLowerInvariant().Split(' ').Intersect(made).Any());
        Assert.Empty(creatures); // Write "alive: true" at the template, or the word for what it is made as above.
    }

    [Fact]
    public void What_has_a_handle_is_carried_and_what_has_a_ring_is_hung_up()
    {
        // Being held, having a handle and being hung up are separate properties, so each has its
        // own nouns and exceptions. A thing that fails two of them, such as the waste basket, must
        // be excused in both.
        AssertServes(
            "suitcase briefcase bag handbag satchel basket bucket pail lantern umbrella sledge skis snowboard tube ring blanket",
            thing => thing.Attachable.AttachToHand, new() { ["Waste basket"] = "a bin" });
        AssertServes(
            "suitcase briefcase satchel handbag rucksack basket bucket pail kettle cowbell medal lead",
            thing => thing.Attachable.Handle is not null,
            new()
            {
                ["Waste basket"] = "a bin",
                ["Cat basket"] = "a bed",
                ["Laundry basket"] = "has no handle",
                ["Popcorn bucket"] = "has no handle",
                ["Sticky bucket"] = "has no handle",
                ["Pail of snowballs"] = "has no handle",
            });
        AssertServes(
            "lantern umbrella towel whistle cowbell lead keys satchel handbag briefcase", thing => thing.Attachable.Hangable,
            new()
            {
                ["Orange pumpkin lantern"] = "has no ring",
                ["White pumpkin lantern"] = "has no ring",
                ["Green pumpkin lantern"] = "has no ring",
            });
    }

    /// <summary>
    /// Nouns must match exactly, so "shoe" does not cover "shoes"; a new plural has to be added to
    /// the list.
    /// </summary>
    [Fact]
    public void A_garment_can_be_worn() => AssertServes(
        """
        hat cap beret helmet crown tiara mask glasses goggles shades wig hood ears antlers scarf necklace pearls chain medal
        shirt dress frock gown jacket coat suit robe apron costume jumper cardigan romper pyjamas overalls uniform
        shoe shoes sneaker slipper slippers boot boots welly skate flipper snowshoe sock mitten glove bands
        """,
        IsWorn,
        new()
        {
            ["Magic hat"] = "a conjurer's: rabbits live in it",
            ["Pickled sock"] = "is in a jar",
            ["Odd sock"] = "a part of a toy that is to be made",
            ["Green slime coat"] = "is put on by the slime machine",
            ["Pink slime coat"] = "is put on by the slime machine",
            ["Violet slime coat"] = "is put on by the slime machine",
        });

    /// <summary>
    /// Any one way of holding or giving something is enough: a container, a spawner, a surface, a
    /// trash or being edible. Inactive children are searched because the inside of a closed thing
    /// may be switched off.
    /// </summary>
    [Fact]
    public void A_container_takes_something() => AssertServes(
        """
        bag basket briefcase suitcase case chest satchel backpack rucksack bucket pail sack stocking bowl goblet trunk crate tray
        carton handbag trolley barrow tub barrel
        """,
        thing => thing.Node.GetInChildren<Container>(includeInactive: true) is not null
            || thing.SpawnerComponent.Enabled || thing.IsEdible || thing.MyWorldSurfaces.Count > 0
            || thing.Node.GetInChildren<WorldSurface>(includeInactive: true) is not null
            || thing.Node.GetInChildren<Trash>(includeInactive: true) is not null,
        new()
        {
            ["Pet carton"] = "wraps a pet",
            ["False trunk"] = "an elephant's, to wear",
            ["Ice bag"] = "cools a head",
        });

    /// <summary>
    /// The surface must be of a type made for sitting or lying. A bench with only a plain surface
    /// to work at fails, and so needs its exception.
    /// </summary>
    [Fact]
    public void A_seat_or_bed_takes_somebody() => AssertServes(
        "chair stool sofa bench throne pouffe cradle bed cot sledge hammock deckchair",
        thing => thing.Node.GetAllInChildren<WorldSurface>(includeInactive: true)
            .Exists(surface => surface.Type is SurfaceType.Chair or SurfaceType.Sofa or SurfaceType.Bed),
        new()
        {
            ["Pencil bench"] = "to work at",
            ["Laboratory bench"] = "to work at",
            ["Lab bench"] = "to work at",
            ["Raised bed"] = "for vegetables",
            ["Doll's bed"] = "for the doll",
        });

    /// <summary>
    /// Pets and spawners pass without being edible, so a fish that is a pet needs no exception. The
    /// entries below must fail all three conditions, or AssertServes asks for their removal.
    /// </summary>
    [Fact]
    public void Food_can_be_eaten() => AssertServes(
        """
        apple banana strawberry cherries orange lemon grapes peach melon coconut tomato tomatoes potato carrot corn peas garlic
        bread loaf bun toast sandwich pizza pie cake cakes cupcake biscuit biscuits doughnut waffle pudding jelly custard
        cheese butter honey jam egg eggs sausage fish soup noodles chips crisps popcorn sweet toffee lolly chocolate flakes cereal
        """,
        thing => thing.IsEdible || thing.IsPet || thing.SpawnerComponent.Enabled,
        new()
        {
            ["Prize banana"] = "of plush",
            ["Prize strawberry"] = "of plush",
            ["Soap flakes"] = "wash",
            ["Dragon's egg"] = "hatches",
            ["Mint speckled egg"] = "of a wild bird",
            ["Pink speckled egg"] = "of a wild bird",
            ["Cream speckled egg"] = "of a wild bird",
            ["Posted fish"] = "the shape of a parcel",
            ["Puffer fish"] = "alive",
            ["Pond fish"] = "alive",
        });

    /// <summary>
    /// Drinks are listed beside vessels, and those that are edible pass without a LiquidHolder. The
    /// last two exceptions are needed because the noun of "Ship in a bottle" is "bottle".
    /// </summary>
    [Fact]
    public void A_drinking_vessel_takes_a_drink() => AssertServes(
        "cup mug tumbler beaker goblet jug flask bottle teapot kettle juice milk cocoa soda fizz",
        thing => thing.LiquidHolder.Enabled || thing.IsEdible,
        new()
        {
            ["Gold riding cup"] = "a prize",
            ["Silver riding cup"] = "a prize",
            ["Perfume bottle"] = "sprays",
            ["Mist bottle"] = "sprays",
            ["Glue bottle"] = "holds glue",
            ["Hot-water bottle"] = "warms",
            ["Message in a bottle"] = "is corked",
            ["Ship in a bottle"] = "is corked",
        });

    [Fact]
    public void What_a_kitchen_bakes_or_fries_browns_in_plain_sight()
    {
        // Things that are not edible pass here, so a toy or a living animal with the name of a
        // food needs no exception.
        AssertServes(
            """
            pizza pie tart bread loaf bun roll baguette dough toast toastie sandwich burger biscuit biscuits cake cupcake muffin
            scone croissant pretzel waffle pancakes doughnut strudel omelette egg steak chicken sausage sausages meatballs fish
            fingers chips fries potato carrot leek beetroot turnip cabbage tomato pumpkin mushroom
            """,
            thing => thing.CookableComponent.Enabled || !thing.IsEdible,
            new() { ["Chocolate egg"] = "would melt" });

        using var game = new TestGame();
        // Being cookable is not enough: the change must also be seen. This goes through all
        // templates, whatever their names, and leaves out slice combos.
        var alike = Game.Content.Templates.Select(template => template.Root.Get<Item>()).OfType<Item>()
            .Where(food => food is { CookableComponent.Enabled: true, Combine.IsSliceCombo: false }
                && Browning(food) < LeastBrowning);
        Assert.Empty(alike.Select(food => food.Node.Name));
    }

    /// <summary>How far the food's colours move from raw to well cooked, on average: 1 from black to white.</summary>
    static float Browning(Item food)
    {
        // The last colour stage is the tint of the well cooked food; the sums below weigh each
        // triangle by its area, so that a large crust counts for more than a crumb.
        var (tint, change, size) = (food.CookableComponent.ColorStages[^1].Channels, 0f, 0f);
        foreach (var mesh in food.Node.GetAllInChildren<SvgMeshInterface>(includeInactive: true).Select(drawing => drawing.Mesh))
        {
            // A drawing without a mesh is skipped, since comparing with null is false. Indices
            // come in threes, one triangle each.
            for (var i = 0; i < mesh?.Indices.Length; i += 3)
            {
                var (a, b, c) = (Corner(i), Corner(i + 1), Corner(i + 2));
                // This is twice the triangle's area, which does no harm because the factor cancels
                // out in change / size.
                var area = MathF.Abs(Vector2.Cross(b - a, c - a));
                // The colour of the first corner stands for the whole triangle.
                Color color = mesh.Colors![mesh.Indices[i]];
                // Cooking multiplies the colour by the tint. White under a tint of 0.5 in each
                // channel moves by 0.5 * sqrt(3), and the division makes that 0.5; a colour that
                // is already dark moves less under the same tint.
                change += area * (color.Channels - color.Channels * tint).Length() / MathF.Sqrt(3f);
                size += area;
            }

            Vector2 Corner(int index) => mesh!.Vertices[mesh.Indices[index]].XY;
        }
        return change / size;
    }

    // A target asks for one of these, and must find it on each thing of the kind, whatever place it comes from.
    [Fact]
    public void A_thing_does_its_work_in_every_place()
    {
        AssertServes("coin coins notes banknote", thing => thing.Trashable.Cashable && Has(thing, new("Money")), []);
        AssertServes("toothbrush", thing => thing.Node.Get<GiantToothbrush>() is not null, []);
        // Cleaning tools and painting tools share the DrawSurfaceEraser; only Paint tells them
        // apart. It must be null here and set for the brushes and pencils below.
        AssertServes(
            "sponge duster mop",
            thing => thing.StainRemover.Enabled && thing.Node.Get<DrawSurfaceEraser>() is { Paint: null }, []);
        AssertServes("paintbrush pencil", thing => thing.Node.Get<DrawSurfaceEraser>() is { Paint: not null }, []);
        AssertServes("skateboard snowboard skis sledge skate", thing => Has(thing, Tag.CanUseSkiSlope), []);
    }

    /// <param name="nouns">The thing is one of these: "Coat rail" is a rail, and "Bag of flour" a bag.</param>
    /// <param name="exceptions">Templates that may look so and not serve, each with the reason.</param>
    static void AssertServes(string nouns, Predicate<Item> serves, Dictionary<string, string> exceptions)
    {
        // Each call starts a game of its own, because the templates are read from the running
        // game's content.
        using var game = new TestGame();
        var wanted = nouns.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries).ToHashSet();
        // Templates without an Item are passed over, even if their name holds a wanted noun.
        var idle = Game.Content.Templates
            .Where(template => template.Root.Get<Item>() is { } thing && wanted.Contains(NounOf(template.Name)) && !serves(thing))
            .Select(template => template.Name).ToList();

        // Liars fail without being excused. Reformed are exceptions that were not found idle: they
        // serve by now, or no template of that name and noun exists any more.
        var (liars, reformed) = (idle.Except(exceptions.Keys).ToList(), exceptions.Keys.Except(idle).ToList());
        Assert.True(liars.Count == 0, $"These look so and don't serve: {string.Join(", ", liars)}.");
        Assert.True(reformed.Count == 0, $"These serve by now. Take them off the list: {string.Join(", ", reformed)}.");
    }

    /// <summary>
    /// Used by two tests: it decides what passes as a garment and also frees worn things from the
    /// search for eyes, so a change here moves both.
    /// </summary>
    static bool IsWorn(Item thing) =>
        thing.ClothingComponent.Enabled || thing.Attachable.AttachToHead || thing.Attachable.AttachToFace;

    /// <summary>
    /// A thing without a TagBehaviour gives null, which is not true, and so has no tag.
    /// </summary>
    static bool Has(Item thing, Tag tag) => thing.Node.Get<TagBehaviour>()?.Tags.Contains(tag) == true;

    /// <summary>
    /// Cuts at the first " of " and takes the last word before it: "Pail of snowballs" gives "pail"
    /// and "Gold riding cup" gives "cup". Other joining words do not cut.
    /// </summary>
    static string NounOf(string name) => name.Split(" of ")[0].Split(' ')[^1].ToLowerInvariant();
}
