/*
 * Tests the timing of the roof's haircut machine and photo booth, each in a scene with just these
 * machines. The wheel is timed from one change of its Center to the next, and the prints are
 * collected through the spawner's event and compared with what the booth's screen showed.
 */
namespace Quarn.Tests.Locations;

public class MallRoofTests
{
    const string Machines = """
        Hall: { is: "Play scene", right: 26, start: 13 }
        Package: { is: "Salon package" }
        Machine: { is: "Haircut machine", x: 10 }
        Booth: { is: "Photo booth", at: [18, -3.7] }
        """;

    [Fact]
    public void A_held_button_turns_the_wheel_ever_faster_and_begins_slowly_again()
    {
        using var game = TestGame.In(Machines);
        var wheel = game.Get<HaircutMachine>("Machine").SelectionWheel;

        // The second press must repeat the first one's times, so the speed gained may not outlive
        // the release. Each wait is about 0.88 of the last: 0.4, 0.352, 0.31.
        foreach (var press in (string[])["first", "second"])
        {
            game.Robot.Play("down 1 \"Next style\"", press);
            foreach (var seconds in (float[])[0.4f, 0.352f, 0.31f])
            {
                var (shown, since) = (wheel.Center, Game.Time.Now);
                game.WaitUntil("the wheel turns", () => wheel.Center != shown);
                Assert.Equal(seconds, Game.Time.Now - since, tolerance: 0.02f);
            }
            game.Robot.Play("up 1", press);
        }
        // A wheel that ran on after a release, or turned two styles at once, would end at another
        // number.
        Assert.Equal(8, wheel.Center);

        wheel.Center = -1000; // As a damaged save might say.
        Assert.InRange(wheel.Center, 0, wheel.AllImages.Frames.Count - 1);
    }

    [Fact]
    public void Two_quick_photos_are_each_printed_with_their_own_picture()
    {
        using var game = TestGame.In(Machines);
        var booth = game.Get<PhotoBooth>("Booth");
        List<Item> prints = [];
        // Subscribed before the first photo, so that prints are listed in the order they appear.
        booth.PhotoSpawner.SpawnerComponent.OnSpawnedItem += prints.Add;

        List<byte[]> shown = [];
        for (var i = 0; i < 2; i++)
        {
            game.Robot.Play("tap \"Shutter\"", "test");
            game.Step(2);
            shown.Add(booth.PictureScreen!.GetPixels());
            // Changes the filter between the photos, so the two pictures differ and a mix-up can
            // be seen.
            booth.SetCurrentFilter(PhotoFilter.Inverted);
        }
        // Both photos are taken before the first print is out; without this the prints could not
        // get in each other's way.
        Assert.Empty(prints);
        game.WaitUntil("both are printed", () => prints.Count == 2);

        Assert.NotEqual(shown[0], shown[1]);
        Assert.Equal(shown, prints.Select(print => print.Node.GetInChildren<DrawSurfacePrintout>()!.GetPixels()));
    }
}
