/*
 * Checks that a reference to a thing authored in one place still finds it once its record has
 * moved to another. The test visits Shop to note the prize's record and part ids, moves the record
 * while neither place is in play, then loads Park, where a twin from the same template must not be
 * taken for the prize.
 */
namespace Quarn.Tests;

public sealed class TravellerTests
{
    [Fact]
    public void A_thing_from_another_place_is_made_and_recognised_without_reading_that_place()
    {
        const string place = """Place: { is: "Play scene", right: 26 }""";
        using var game = new TestGame(
            ("settings/product.quarn",
                """product: { kind: ProductInfo, Scenes: [Intro, Start, "Locations/Shop", "Locations/Park"] }"""),
            ("scenes/Shop.quarn", place + """, Prize: { is: "Red cup", at: [5, -5] }"""),
            ("scenes/Park.quarn",
                place + """, Twin: { is: "Red cup", at: [5, -5] }, Judge: { Referrer: { Thing: "Shop/Prize" } }"""));
        Game.Scenes.Load("Shop");
        game.Step(3);
        var prize = game.Get<Item>("Prize");
        var (record, parts) = ((SerializableBaseCC)prize.MySICC!, ThingParts.Of(prize).ConvertAll(part => part.Id));
        Game.Scenes.Load("Empty");
        game.Step();
        OvraSerialization.Instance.Records.Move(record, "Park", new(8f, -5f));

        // Listening starts only now, because Shop was loaded earlier; its title in this set would
        // mean that its content was read again.
        var read = new HashSet<string>();
        Game.Content.SceneAskedFor += title => read.Add(title);
        Game.Scenes.Load("Park");
        game.Step(3);

        var reference = game.Get<Referrer>("Judge").Thing!;
        Assert.Same(game.Get<Item>("Prize"), reference.FindInPlay());
        Assert.Equal((true, false), (reference.Is(game.Get<Item>("Prize")), reference.Is(game.Get<Item>("Twin"))));
        Assert.Equal(parts, ThingParts.Of(game.Get<Item>("Prize")).ConvertAll(part => part.Id));
        Assert.Equal(["Park"], read);
    }
}
