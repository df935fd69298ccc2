/*
 * Enters the theatre in a test game and checks what its props show after counted steps. xUnit
 * makes a new instance for each test case, so the constructor loads the place afresh and Dispose
 * ends that game. The tests switch props through their components, then step the clock.
 */
namespace Quarn.Tests;

/// <summary>The timings of the theatre's lights and of its peacock. The robot plays the rest.</summary>
public sealed class TheatreTests : IDisposable
{
    readonly TestGame game = new();

    public TheatreTests()
    {
        game.Step();
        SceneExit.EnterAsFromMap("Theatre");
        game.WaitUntil("the theatre is open", () => Game.Scenes.Active.Title == "Theatre" && LoadingManager.PlaceTakesTouches);
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void Beams_fade_from_where_they_are_and_change_colour_only_when_fully_lit()
    {
        var lights = game.Get<ColoredSpotlightController>("Spotlight button");
        var (button, pace, beam) = (lights.ButtonObject.Tappable, lights.PaceAnimator, lights.OuterSvgs[0]);
        pace.Stop();
        button.TurnOff();
        game.Step(30);
        button.TurnOn();
        game.Step(15);
        button.TurnOff();
        game.Step(6);
        // The numbers fit a fade of 1/30 a step: 15 steps up give 0.5, and 6 down leave 0.3.
        Assert.Equal(0.3f, beam.Color.A, 0.01f);

        button.TurnOn();
        game.Step(17);
        var first = lights.ColorIndex;
        // 17 steps up from 0.3 reach about 0.87, short of 0.9, so this jump must not change the
        // colour.
        pace.Jump(1);
        Assert.Equal(first, lights.ColorIndex);

        game.Step(2);
        Assert.Equal(0.9f, beam.Color.A);
        lights.On = false;
        lights.On = true;
        var palette = lights.SpotLightColors;
        for (var change = 1; change <= palette.Length; change++)
        {
            // The lamp must have its colour at once, the beam after 31 steps. The last round wraps
            // to palette[first].
            pace.Jump(change % 2);
            var wanted = palette[(first + change) % palette.Length];
            Assert.Equal(wanted, lights.InnerLamps[0].LightComponent!.LightColor);
            game.Step(31);
            Assert.Equal(0f, Vector4.Distance((wanted with { A = 0.8f }).Channels, beam.Color.Channels), 0.001f);
        }
    }

    [Fact]
    public void The_floor_flashes_every_045_seconds_and_lights_only_some_tiles()
    {
        var floor = game.Get<DiscoPixelPartyManager>("Dance floor/Lights");
        var before = floor.FlashCount;
        game.Step(9 * Clock.StepsPerSecond);
        // Nine seconds hold 20 flashes of 0.45; depending on where the count starts, 19 may fall
        // inside.
        Assert.InRange(floor.FlashCount - before, 19, 20);
        Assert.InRange(floor.Node.GetAllInChildren<SvgMeshInterface>().Count(tile => tile.On), 1, 26);
    }

    [Theory]
    [InlineData(5, 0, "#FF0000")]
    [InlineData(5, 2, "#00FF00")]
    [InlineData(5, 4, "#0000FF")]
    [InlineData(1, 0, "#FF0000")]
    public void The_ball_s_light_follows_its_frames(int frames, int shown, string color)
    {
        var syncer = game.Get<AnimationLightSyncer>("Mirror ball");
        syncer.Colors = [Color.Parse("#FF0000"), Color.Parse("#00FF00"), Color.Parse("#0000FF")];
        // Of five frames, 0, 2 and 4 give the first, middle and last colour. A single frame has no
        // span to spread over and gives the first.
        syncer.Animator.Hold(new() { Frames = syncer.Animator.Animation!.Frames[..frames] }, shown);
        game.Step();
        Assert.Equal(Color.Parse(color), game.Get<SceneLamp>("Mirror ball").LightComponent!.LightColor);
    }

    [Fact]
    public void The_peacock_shivers_only_when_it_opens()
    {
        var toggle = game.Get<SceneObject>("Peacock").Tappable;
        List<int> shown = [];
        toggle.Animator!.OnSwitchFrame += shown.Add;
        toggle.TurnOff();
        game.Step(60);
        toggle.TurnOn();
        game.Step(60);
        // Closing runs from 4 down to 0; frames 5 to 8 appear just on opening.
        Assert.Equal([4, 3, 2, 1, 0, 0, 1, 2, 3, 4, 5, 6, 7, 8], shown);
    }
}
