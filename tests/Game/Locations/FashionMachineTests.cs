/*
 * Tests the washing machine and the sewing machine of the MallFashion place. Most steps go through
 * Do, which runs a robot script, and the results are read from the nodes or checked by the script
 * itself. SparklesWhenTakenOut both asks and acts: it leaves the thing outside the machine, so the
 * order of calls matters.
 */
namespace Quarn.Tests;

public sealed class FashionMachineTests : IDisposable
{
    readonly TestGame game = new();

    public FashionMachineTests() => Do("goto 'MallFashion'");

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_wash_goes_on_until_the_next_tap_and_each_washed_thing_sparkles_once()
    {
        Do("drag 'Drying shirt' 'Spare stripes/Top'; wait 1; expect 'Drying shirt' on 'Spare stripes'");
        // The wash is still going a minute after the second tap, so no timer ends it; the tap on
        // the next line does.
        Do("tap 'Washing machine'; tap 'Washing machine'; wait 60; expect 'Washing machine' state IsShaking true");
        Do("tap 'Washing machine'; wait 1");

        string[] load = ["Drying shirt", "Spare stripes", "Dotty sock"];
        Assert.All(load, name => Assert.True(SparklesWhenTakenOut(name), name));
        foreach (var name in load)
        {
            // Back in the drum without another wash, the thing must come out plain.
            Do($"drag '{name}' 'Washing machine/Drum'; wait 2; expect '{name}' in 'Washing machine'");
            Assert.False(SparklesWhenTakenOut(name), name);
        }
    }

    [Theory]
    [InlineData("wait 0.2")]
    [InlineData("wait 1")]
    [InlineData("wait 1; tap 'Washing machine'; wait 0.1")]
    public void A_save_at_any_point_of_a_wash_leaves_the_machine_open_and_ready(string untilThen)
    {
        Do($"tap 'Washing machine'; {untilThen}");
        // The three cases save shortly after the start, later in the wash and just after the tap
        // that ends it. Each time the drum must be back at full size and usable, and a single tap
        // must start a new wash.
        OvraSerialization.Instance.SaveWorld(isPause: true);

        var machine = Things.Find("Washing machine").Need<WashingMachine>();
        Assert.True(machine is { IsShaking: false, Tappable.IsOn: false });
        Assert.True(machine.Contents is { IsEnabled: true, Node: { Active: true, LocalScaleX: 1f } });
        Do("wait 1; expect 'Drum' state Active true; tap 'Washing machine'; expect 'Washing machine' state IsShaking true");
    }

    [Fact]
    public void The_needle_keeps_its_stroke_and_stays_where_it_is_switched_off()
    {
        var needle = Things.Find("Needle bar/Needle");
        Do("tap 'Sewing machine'");
        // ToList takes the 60 steps once; without it Min and Max would each step the game again.
        var heights = Enumerable.Range(0, 60).Select(_ => HeightAfter(steps: 1)).ToList();
        Assert.Equal(-0.2f, heights.Min(), 0.001f);
        Assert.Equal(0.1f, heights.Max(), 0.001f);

        Do("tap 'Sewing machine'");
        Assert.Equal(HeightAfter(steps: 1), HeightAfter(steps: 10));

        float HeightAfter(int steps)
        {
            game.Step(steps);
            return needle.LocalXY.Y;
        }
    }

    bool SparklesWhenTakenOut(string name)
    {
        var thing = Things.Find(name);
        Do($"down 1 '{name}'; move 1 0.4 0.9 0.2");
        // Looked up while the finger still holds the thing, before it is let go.
        var sparkles = thing.Children.Any(child => child.AuthoredName == "Sparkles");
        // The name's length spreads the things out: 12, 13 and 10 letters give x 47, 48 and 46.
        Do($"up 1; wait 1; drag '{name}' world {40 + name.Length * 0.6f:0} -4.2; wait 1");
        return sparkles;
    }

    /// <summary>
    /// Semicolons become line breaks and single quotes double ones, so scripts fit in ordinary C#
    /// strings.
    /// </summary>
    void Do(string script) => game.Robot.Play(script.Replace(';', '\n').Replace('\'', '"'));
}
