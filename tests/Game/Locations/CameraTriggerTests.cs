/*
 * Checks that two souvenir stands sharing one camera keep their photos apart, and that a printer
 * with a single print left loses its button after use. The scene is built from text, the photo is
 * requested through the left stand's CameraTrigger, and the robot taps the printer.
 */
namespace Quarn.Tests.Locations;

public class CameraTriggerTests
{
    [Fact]
    public void Only_the_stand_that_asked_shows_the_photo_and_its_button_goes_with_the_last_print()
    {
        using var game = TestGame.In("""
            Hall: { is: "Play scene", right: 26 }
            Lens: { is: "Souvenir camera", width: 5.2, height: 4 }
            Left: {
              is: "Souvenir stand", camera: "/Lens", at: [5, -4]
              children: { Body: { children: { Printer: { count: 1 } } } }
            }
            Right: { is: "Souvenir stand", camera: "/Lens", at: [10, -4] }
            """);
        var (screen, printer) = (game.Get<DrawSurfacePrintout>("Left/Body/Screen"), game.Get<Item>("Left/Body/Printer"));
        Assert.False(screen.Node.Active || printer.Node.Active);

        game.Get<CameraTrigger>("Left").TakePhoto(new(20f, 1f));
        game.WaitUntil("the screen shows the photo", () => screen.HasTexture);
        // The size fits 54 pixels per unit: 4 × 54 = 216, and 5.2 × 54 = 280.8, cut to 280.
        Assert.Equal((280, 216), screen.GetDimensions());
        Assert.Equal(new(20f, 1f), game.Find("Lens").Position2D);
        Assert.False(game.Find("Right/Body/Screen").Active || game.Find("Lens/Bulb/Flash").Active);

        Item? print = null;
        printer.SpawnerComponent.OnSpawnedItem += item => print = item;
        game.Robot.Play("tap \"Left/Printer\"", "test");
        game.WaitUntil("the print is out", () => print is not null);
        // Same, not Equal: the print must share the screen's pixel array rather than hold a copy.
        Assert.Same(screen.GetPixels(), print!.Node.GetInChildren<DrawSurfacePrintout>()!.GetPixels());
        Assert.False(printer.StatelessTappable.Animator!.SvgMeshInterface.On);
    }
}
