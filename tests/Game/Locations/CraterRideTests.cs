/*
 * Counts the souvenir photos that the saucer and comet rides cause. Each test builds a small park
 * in which a ride is linked by path to its button or desk and to a stand, which in turn names the
 * camera. A counter on the camera's ScreenshotTaken event is attached before the ride starts, so
 * every photo from then on is counted.
 */
namespace Quarn.Tests.Locations;

public class CraterRideTests
{
    [Fact]
    public void The_saucer_has_one_photo_taken_for_each_start_however_often_it_goes_round()
    {
        using var game = TestGame.In("""
            Park: { is: "Play scene", right: 26 }
            Lens: { is: "Souvenir camera", width: 5.2, height: 4 }
            Stand: { is: "Souvenir stand", camera: "/Lens", at: [18, -4] }
            Desk: { is: "Ride desk with two buttons", speed: 1, at: [3, -4] }
            Ride: { is: "Saucer ride", desk: "/Desk", stand: "/Stand", at: [10, -3.8] }
            """);
        var photos = 0;
        game.Get<ScreenshotCamera>("Lens").ScreenshotTaken += (_, _) => photos++;

        game.Robot.Play("wait 1", "test"); // Until the place takes touches.
        for (var start = 1; start <= 2; start++)
        {
            // Eight seconds of riding give the saucer time to go round, and the three after the
            // pause let a late photo show up. The counter is not reset, so it must equal the
            // number of starts.
            game.Robot.Play("tap \"Desk/Play\"\nwait 8\ntap \"Desk/Pause\"\nwait 3", "test");
            Assert.Equal(start, photos);
        }
    }

    [Fact]
    public void The_comet_has_one_photo_taken_at_the_top_under_the_sky_of_the_hour()
    {
        using var game = TestGame.In("""
            Park: { is: "Play scene", right: 26 }
            Lens: { is: "Souvenir camera", width: 5.2, height: 4 }
            Stand: { is: "Souvenir stand", camera: "/Lens", at: [18, -4] }
            Button: { is: "Launch button", at: [3, -4] }
            Space: { is: "Comet's space", at: [10, 23] }
            Comet: { is: "Comet crater", button: "/Button", stand: "/Stand", sky: "/Space/Sky", view: "/Space", at: [10, -3.9] }
            """);
        var comet = game.Get<CometCrater>("Comet");
        var photos = 0;
        game.Get<ScreenshotCamera>("Lens").ScreenshotTaken += (_, _) => photos++;

        // The button is free again after the crash, but starts nothing until the comet has settled.
        game.Robot.Play("night\nwait 3\ntap \"Button\"", "test");
        game.WaitUntil("the comet has crashed", () => comet.State == CometCrater.CometCraterState.MovingBackUp);
        // These taps come while the comet is rising again. A second launch would raise the count
        // to 2 or leave the comet away from its resting height after the eight seconds.
        game.Robot.Play("tap \"Button\"\ntap \"Button\"\nwait 8", "test");

        Assert.Equal(1, photos);
        Assert.Equal(comet.DefaultPosition, comet.CouchHeight, tolerance: 0.01f);
        Assert.False(comet.PlayButton.Tappable.IsOn);
        // The first vertex colour stands for the sky, which must have taken the night colour set
        // by the script.
        Assert.Equal((Color32)Sun.GetInstance()!.Colors.SkyColorNight, comet.Sky.Mesh!.Colors![0]);
    }
}
