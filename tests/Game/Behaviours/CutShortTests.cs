/*
 * Compares where things end up when their movement runs its course with where they are found after
 * a lid or a restart cuts it short. The test framework creates a new instance for each case, so
 * the scene in the field is fresh each time and Dispose ends it. Hop starts a movement, and
 * ShutAndOpen or Restart interrupts it.
 */
namespace Quarn.Tests;

/// <summary>Lids that shut and games that end while things are still moving.</summary>
public sealed class CutShortTests : IDisposable
{
    readonly TestGame game = PropScene.With("""
        Box: { is: "Toy box", at: [-5, -5], Item: { Tappable: { State: On } } }
        Bucket: { is: "Red bucket", under: "/Box/Body/Inside", at: [0.3, 0.7] }
        Chute: { is: Chute, at: [4, -2] }
        Cabinet: { is: "Sliding cabinet", at: [0, 1] }
        Lemon: { is: Lemon, at: [-2, -5] }
        """);

    /// <summary>
    /// Found anew at each use, because a restart replaces the items; Single throws unless exactly
    /// one lemon exists.
    /// </summary>
    Item Lemon => Item.AllItemsInScene.Single(item => item.Node.Template?.Name == "Lemon");

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData("Box", true)]
    [InlineData("Box", false)]
    [InlineData("Bucket", false)]
    public void A_thing_that_hops_in_is_found_where_it_would_have_landed(string into, bool quits)
    {
        var inside = game.Get<Item>(into).MyContainers[0];
        // The undisturbed hop gives the expected pose; the second is cut off after four steps.
        var landed = Hop(inside, steps: 120);
        Lemon.Detach();
        Hop(inside, steps: 4);

        if (quits) Restart();
        else ShutAndOpen();

        Assert.Equal(landed, Pose());
    }

    [Fact]
    public void A_lid_that_shuts_on_a_shake_leaves_nothing_in_the_air()
    {
        var bucket = game.Find("Bucket");
        var rest = bucket.Y;
        game.Get<Item>("Box").MyContainers[0].PlayShakeAnimation();
        game.WaitUntil("it hops", () => bucket.Y > rest + 0.1f);

        ShutAndOpen();

        Assert.Equal(rest, bucket.Y, 0.001f);
    }

    [Fact]
    public void What_was_hopping_into_a_chute_does_not_stick_in_it()
    {
        Hop(game.Get<Item>("Chute").MyContainers[0], steps: 4);
        Restart();
        game.WaitUntil("it lies on the floor", () => Lemon.Node.Y < -4f && Lemon.Holder is not Container);
    }

    [Fact]
    public void A_door_that_was_sliding_is_found_at_its_end()
    {
        game.Get<EffectObject>("Cabinet").Tappable.TurnOn();
        game.Step(3);
        Restart();
        Assert.Equal(0.56f, game.Find("Cabinet/Body/Door").X, 0.001f);
    }

    /// <summary>
    /// Starts from the same offset and tilt above the container each time, so two hops are
    /// comparable.
    /// </summary>
    string Hop(Container into, int steps)
    {
        (Lemon.Node.Position2D, Lemon.Node.Angle) = (into.Node.Position2D + new Vector2(0f, 2f), 30f);
        Lemon.AttachTo(into.Node);
        game.Step(steps);
        return Pose();
    }

    /// <summary>
    /// Rounding to hundredths and whole degrees hides tiny differences between the two ways of
    /// landing.
    /// </summary>
    string Pose() => $"{Lemon.Node.X:0.00} {Lemon.Node.Y:0.00} {Lemon.Node.Angle:0}";

    void ShutAndOpen()
    {
        game.Get<Item>("Box").Tappable.TurnOff();
        game.Get<Item>("Box").Tappable.TurnOn();
        game.Step(Clock.StepsPerSecond);
    }

    void Restart()
    {
        game.Session.Restart();
        Game.Scenes.Load("Test");
        game.Step(Clock.StepsPerSecond);
    }
}
