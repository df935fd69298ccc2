/*
 * Checks what a bin accepts, from how far, and how the thrown thing flies in. The first tests
 * place a thing above the opening by hand, start its fall and look after one step whether it still
 * exists. The others let the robot drag it or call the throwing code directly, then follow the
 * flying copy, which is a child of the bin's opening while the thing itself is gone or going.
 */
using static Quarn.Tests.Household;

namespace Quarn.Tests;

public sealed class BinTests : IDisposable
{
    /// <summary>
    /// The treasure is a pear that may not be trashed, and it starts inside the basket, which makes
    /// the basket unthrowable as well.
    /// </summary>
    readonly Household home = new("", """
        Bin: { is: "Pedal bin", at: [10, -5] }
        Pear: { is: Pear, at: [4, -5] }
        Basket: { is: "Fruit bowl", at: [6, -5] }
        Treasure: { is: Treasure, under: "/Basket/Body/Inside", at: [0, 0.3] }
        Sunhat: { is: "Ringed hat", at: [2, -5] }
        """, "Treasure: { is: Pear, Item: { Trashable: { Enabled: false } } }");

    Trash Bin => home.Play.Get<Trash>("Opening");

    public void Dispose() => home.Dispose();

    [Theory]
    [InlineData("Pear", 0.25f, true)]
    [InlineData("Pear", 0.26f, false)]
    [InlineData("Treasure", 0.1f, false)]
    [InlineData("Basket", 0.1f, false)] // The treasure is in it.
    public void A_bin_catches_what_may_go_and_falls_from_close_above(string name, float height, bool isCaught)
    {
        var thing = Thing(name);
        thing.Detach();
        // Height is measured from the top of the opening's collider; 0.25 is still caught and 0.26
        // is not.
        thing.Node.Position2D = new(10f, Bin.Surface.Collider.Bounds.Max.Y + height);
        thing.BoxCastDown();
        home.Play.Step();

        Assert.Equal(isCaught, !thing.Exists());
    }

    [Theory]
    [InlineData(0f, 0.25f, true)]
    [InlineData(0.4f, -0.3f, true)]
    [InlineData(0f, 0.3f, false)]
    [InlineData(0.7f, 0f, false)]
    public void A_wide_hat_goes_into_a_narrow_bin_from_right_above(float aside, float height, bool isCaught)
    {
        var hat = Thing("Sunhat");
        // Shifts the hat by the gap between its bottom middle and the wanted point, since its node
        // need not sit at the foot of its footprint.
        hat.Node.Position2D += new Vector2(10f + aside, Bin.Surface.Collider.Bounds.Max.Y + height)
            - hat.Footprint.Center with { Y = hat.Footprint.Min.Y };
        hat.BoxCastDown();
        home.Play.Step();

        Assert.Equal(isCaught, !hat.Exists());
    }

    [Fact]
    public void A_bin_takes_what_is_let_go_on_it_unless_that_holds_something_unthrowable()
    {
        home.Do("drag 'Basket' world 10 -4.3; expect 'Basket' on 'Floor'; drag 'Basket' world 6 -5");
        // Once the treasure is out, the same drop on the same spot destroys the basket.
        home.Do("drag 'Treasure' world 2 -5; drag 'Basket' world 10 -4.3; expect 'Basket' missing; expect 'Treasure' exists");
    }

    [Fact]
    public void A_copy_flies_in_for_a_quarter_of_a_second_and_follows_the_bin()
    {
        Thing("Pear").Trashable.ThrowAway(Bin, destroy: true);
        var copy = Bin.Node.GetInChildren<TemporaryFlyingObject>()!.Node;
        Assert.True(Bin.TouchParser!.TouchBusy);
        var gulp = ResourcePackageGeneral.Instance!.Sfx_Trash;
        // The sound is queued at once and held back for 0.3 seconds, a little longer than the
        // flight.
        Assert.Equal(0.3f, AudioManager.AllActiveParams.Single(sound => sound.Clip == gulp).Parameters.Delay);

        // The bin moves while the copy is in the air, so a flight to a fixed point would end 2
        // units away.
        Thing("Bin").Node.X += 2f;
        var (steps, lastPlace, lastSize) = (0, Vector2.Zero, 0f);
        for (; copy.Exists(); steps++)
        {
            // Place and size are read before the step because the copy is gone after the last one.
            lastPlace = copy.Position2D;
            lastSize = copy.LocalScale.X;
            home.Play.Step();
        }

        // A quarter of a second is 15 steps at 60 a second, with one to spare.
        Assert.InRange(steps, 15, 16);
        Assert.Equal(0.1f, lastSize, 3);
        Assert.InRange(Vector2.Distance(lastPlace, Bin.Node.Position2D), 0f, 0.1f); // The bin is squishing.
        Assert.False(Bin.TouchParser.TouchBusy);
        home.Do("expect 'Pear' missing; restart; goto 'House'; expect 'Pear' at 4 -5");
    }

    [Fact]
    public void A_straight_flight_tells_of_its_arrival_once()
    {
        var arrivals = 0;
        TemporaryFlyingObject.CubicCopyToTrash(Thing("Pear").Node, Bin.Node, 0.2f, () => arrivals++);
        // The flight of 0.2 seconds takes about 12 steps: after 10 it is still under way, after 20
        // it is over.
        home.Play.Step(10);
        Assert.Equal(0, arrivals);

        home.Play.Step(10);
        Assert.Equal((1, 0), (arrivals, Bin.Node.Children.Count));
    }
}
