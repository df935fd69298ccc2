/*
 * Checks what happens after something enters a mouth: crumbs, faces, and the beast that returns
 * food in bundles. Things are fed by a scripted drag or by calling the mouth's reaction directly.
 * The beast's tests share one scene text and the Bundles count, which they poll to catch the
 * moment between two bundles.
 */
using static Quarn.Characters.FaceExpressionEnum;
using static Quarn.Tests.Household;

namespace Quarn.Tests.Characters;

public sealed class MouthTests
{
    /// <summary>
    /// Both foods are placed under the platter's top, so feeding the platter feeds them together.
    /// </summary>
    const string BeastAndPlatter = """
        Beast: { is: "Munching beast", at: [14, -4.6] }
        Platter: { is: "Leaf platter", at: [6, -5.4] }
        Pear: { is: Pear, under: "/Platter/Body/Top", at: [-0.4, 0] }
        Tomato: { is: Tomato, under: "/Platter/Body/Top", at: [0.4, 0] }
        """;

    /// <summary>
    /// Counted anew at each reading, which lets WaitUntil poll it.
    /// </summary>
    static int Bundles => Item.AllItemsInScene.Count(item => item.WrappingComponent.Enabled);

    [Fact]
    public void Crumbs_have_the_two_colours_of_the_food()
    {
        using var home = new Household(Person("Mina", 5f), """Apple: { is: "Red apple", at: [9, -5] }""");
        // Taken before the meal, because the apple is missing from the scene afterwards.
        var food = Thing("Apple").Trashable;

        home.Do("drag 'Apple' 'Mina/MouthMiddle'; expect 'Apple' missing");
        home.Play.WaitUntil("crumbs fall", () => home["Mina"].MyMouth.Node.GetInChildren<ParticleSystem>() is { Count: > 0 });

        var crumbs = home["Mina"].MyMouth.Node.GetAllInChildren<ParticleSystem>();
        Assert.Equal([food.FoodPrimary, food.FoodSecondary], crumbs.Select(system => system.Color));
    }

    [Theory]
    [InlineData(3, Happy, Sleepy)]
    [InlineData(4, Blink, Surprised)]
    public void A_drink_pleases_unless_too_much_was_blended(int amount, FaceExpressionEnum one, FaceExpressionEnum other)
    {
        using var home = new Household(Person("Mina", 5f));
        // The set drops repeats and sorts by enum value. The two faces in the test data must
        // therefore stand in enum order, and a third face within the 30 sips would fail the test.
        SortedSet<FaceExpressionEnum> faces = [];
        for (var sip = 0; sip < 30; sip++)
        {
            home["Mina"].MyMouth.ReactToDrinking(new() { ClearAmount = amount });
            faces.Add(home["Mina"].FaceAnimator.Expression);
        }
        Assert.Equal([one, other], faces);
    }

    [Fact]
    public void The_beast_gives_two_foods_back_wrapped_half_a_second_apart()
    {
        using var home = new Household("", BeastAndPlatter);
        home.Do("drag 'Platter' 'Beast/MouthMiddle'; expect 'Platter' missing");

        home.Play.WaitUntil("one bundle is out", () => Bundles == 1);
        var first = Game.Time.Now;
        home.Play.WaitUntil("both are out", () => Bundles == 2);

        // Half a second, with a little room because time advances in steps.
        Assert.InRange(Game.Time.Now - first, 0.48f, 0.54f);
        home.Do("expect 'Pear' on 'Red bundle'; expect 'Tomato' on 'Green bundle'; expect everything rests");
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void Quitting_while_the_beast_digests_loses_nothing(int bundlesOut)
    {
        using var home = new Household("", BeastAndPlatter);
        home.Do("drag 'Platter' 'Beast/MouthMiddle'");
        // With 0 the game is left before a bundle is out, with 1 between the two. Either way
        // exactly two must exist after loading, so nothing is lost or handed out twice.
        home.Play.WaitUntil("the time has come", () => Bundles == bundlesOut);

        home.Do("restart; goto 'House'; expect everything rests");

        Assert.Equal(2, Bundles);
        home.Do("expect 'Pear' on 'Red bundle'; expect 'Tomato' on 'Green bundle'");
    }
}
