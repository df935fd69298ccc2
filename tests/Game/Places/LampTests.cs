/*
 * Checks how light sources fade, stutter, flicker and come back when a place is loaded again, and
 * what they add to the scene's light level. AtNight builds a place from the given things, sets the
 * night and calls Enter, which loads the place; some tests call Enter again to return to it. The
 * tests move time on with game.Step, so the number of steps decides whether a fade is seen midway
 * or at its end.
 */
namespace Quarn.Tests;

public class LampTests
{
    const string SlowLamp = """
        Lamp: {
          is: "Ceiling lamp"
          children: { Body: { children: { Bulb: { LightSource: { ToggleTime: 1, SceneBrightnessMax: 20 } } } } }
        }
        """;

    static float Level => SceneLighting.Instance!.GlobalLightLevel;

    [Fact]
    public void A_lamp_raises_the_level_as_it_fades_shows_its_halo_at_the_end_and_is_loaded_without_a_fade()
    {
        using var game = AtNight(SlowLamp);
        game.Get<SceneLamp>("Lamp").Tappable.SwitchState();
        // After 50 steps the fade is still under way, short of 0.38 and without a halo. The next
        // 15 bring it to its end.
        game.Step(50);
        Assert.InRange(Level, 0.25f, 0.37f);
        Assert.False(game.Find("Halo").Active);

        game.Step(15);
        Assert.Equal(0.38f, Level, 0.005f);
        Assert.True(game.Find("Halo").Active);

        // The first round saves the lit lamp and the second saves it just after it was switched
        // off, before a step could fade it. Both must load at their final level, which shows that
        // the state is kept and not the progress of the fade.
        foreach (var level in (float[])[0.38f, 0f])
        {
            OvraSerialization.Instance.SaveWorld(isPause: true);
            Enter(game);
            Assert.Equal(level, Level, 0.005f);
            Assert.Equal(level > 0f, game.Find("Halo").Active);
            game.Get<SceneLamp>("Lamp").Tappable.SwitchState();
        }
    }

    [Fact]
    public void A_new_fade_stops_the_old_one()
    {
        using var game = AtNight(SlowLamp);
        var lamp = game.Get<SceneLamp>("Lamp");
        lamp.Tappable.TurnOn();
        game.Step(30);

        lamp.Tappable.TurnOff();
        // If the fade to bright were still running, it would raise the level in some step, so each
        // step is compared with the one before.
        for (var step = 0; step < 70; step++)
        {
            var before = Level;
            game.Step();
            Assert.True(Level <= before && !lamp.LightComponent!.IsTurnedOn);
        }
        Assert.Equal(0f, Level);
    }

    [Fact]
    public void A_torch_that_is_put_away_in_the_middle_of_a_fade_comes_out_lit()
    {
        using var game = AtNight("Torch: { is: Torch }");
        var light = game.Get<LightSource>("Bulb");
        light.TurnOn();
        game.Step(2);

        light.Node.Active = false;
        Assert.Equal(0f, Level);
        light.Node.Active = true;

        // No step runs after the torch is active again, so the full share must be there at once
        // and not through the rest of the fade.
        Assert.Equal((true, 1f), (light.IsTurnedOn, light.Share));
    }

    [Theory]
    [InlineData(1f)]
    [InlineData(-1f)] // In a left hand.
    public void A_torch_lights_what_it_points_to(float way)
    {
        using var game = AtNight(
            $"Torch: {{ is: Torch, at: [15, 0], scale: [{way}, 1], Item: {{ Tappable: {{ State: On }} }} }}");
        var globals = game.World.Stage.Globals;

        // The negative scale turns the torch round: with way -1 the lit point is x 12 and the dark
        // one x 18.
        Assert.True(globals.ParticleLightAt(new(15f + 3f * way, 0.2f)).R > globals.ParticleLight.R);
        Assert.Equal(globals.ParticleLight, globals.ParticleLightAt(new(15f - 3f * way, 0.2f)));
    }

    [Fact]
    public void A_neon_tube_is_lit_when_its_stutter_ends_however_often_it_was_switched_off()
    {
        using var game = AtNight("""Tube: { is: "Neon tube", starts: On }""");
        var (tappable, light) = (game.Get<SceneLamp>("Tube").Tappable, game.Get<LightSource>("Bulb"));
        // The second call meets a tube that is already off. It must not disturb the stutter of the
        // later TurnOn.
        tappable.TurnOff();
        tappable.TurnOff();
        Assert.Equal(0f, light.Share);
        game.Step(60);

        tappable.TurnOn();
        // Twenty steps fall within the stutter, where the share is partial and the light does not
        // yet count as turned on. At 54 steps both must be complete.
        game.Step(20);
        Assert.True(light is { IsTurnedOn: false, Share: > 0f and < 1f });
        game.Step(34);
        Assert.True(light is { IsTurnedOn: true, Share: 1f });
    }

    [Fact]
    public void All_lights_go_out_at_the_first_try_in_a_second_place_too()
    {
        using var game = AtNight("""
            Lamp: { is: "Ceiling lamp", starts: On }
            Lantern: { is: Lantern, Item: { Tappable: { State: On } } }
            """);
        for (var visit = 0; visit < 2; visit++)
        {
            // Enter loads the place anew, so the lamps are looked up again on each visit.
            TappableObject[] lights = [game.Get<SceneLamp>("Lamp").Tappable, game.Get<Item>("Lantern").Tappable];
            foreach (var light in lights) light.TurnOn();

            LightController.ToggleLights(alsoSetConstantLights: false, Vector2.Zero);

            Assert.DoesNotContain(lights, light => light.IsOn);
            Enter(game);
        }
    }

    /// <summary>
    /// Without any light source, Average gives the full level 1 but AdditiveWithDiminishingReturns
    /// gives 0. Disabled stays at 1 even with a light that is turned off.
    /// </summary>
    [Theory]
    [InlineData("Average", "", 1f)]
    [InlineData("Average", "A: { LightSource: {} }, B: { LightSource: { IsTurnedOn: false, SceneBrightnessMax: 60 } }", 0.25f)]
    [InlineData("AdditiveWithDiminishingReturns", "", 0f)]
    [InlineData("AdditiveWithDiminishingReturns", "A: { LightSource: { SceneBrightnessMax: 90 } }", 1f)]
    [InlineData("Disabled", "A: { LightSource: { IsTurnedOn: false } }", 1f)]
    public void The_level_follows_the_method(string method, string lights, float level)
    {
        using var game = TestGame.In($"Camera: {{ SceneLighting: {{ Method: {method} }} }}\n{lights}");

        Assert.Equal(level, Level, 0.001f);
    }

    [Fact]
    public void A_flicker_begins_with_the_old_state_and_ends_in_the_new()
    {
        using var game = TestGame.In("""Ghost: { SvgMeshInterface: { Drawing: "Test/square" }, GlowInTheDark: {} }""");
        var ghost = game.Get<SvgMeshInterface>("Ghost");

        game.Get<GlowInTheDark>("Ghost").SetGlowWithFlicker(true, 1f);
        Assert.False(ghost.IsUnlit);
        game.Step(65);
        Assert.True(ghost.IsUnlit);
    }

    static TestGame AtNight(string things)
    {
        var game = new TestGame(("scenes/Test.quarn", """Place: { is: "Play scene", right: 30 }""" + $"\n{things}"));
        // The night must be set before Enter, so that the place is already dark when it loads.
        Sun.SetIsDay(false);
        Enter(game);
        return game;
    }

    static void Enter(TestGame game)
    {
        Game.Scenes.Load("Test");
        // Two steps are far too few for the slow lamp's fade, so a level read after Enter is the
        // one that was loaded.
        game.Step(2);
    }
}
