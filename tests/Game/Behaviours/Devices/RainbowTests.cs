/*
 * Checks colour cycling on props, on a listed-colour sign, on lamp beams and on a particle stream.
 * The tests count steps to reach a known point of the cycle and then compare colours, mostly
 * exactly. Changing the cycle speed or the step rate therefore moves the expected values.
 */
namespace Quarn.Tests;

public sealed class RainbowTests
{
    static readonly Color Red = new(1f, 0f, 0f), Green = new(0f, 1f, 0f), Blue = new(0f, 0f, 1f), Magenta = new(1f, 0f, 1f);

    [Fact]
    public void The_wand_goes_round_the_hues_while_it_is_on_and_is_white_when_off()
    {
        using var game = PropScene.With("""Wand: { is: "Rainbow wand", at: [0, -5] }""");
        var (wand, star, halo) = (game.Get<Item>("Wand"), game.Get<Renderer>("Body/Star"), game.Get<Renderer>("Bulb/Halo"));
        // The halo takes the hue but must keep its own transparency, so that is noted before the
        // wand is switched on.
        var haloAlpha = halo.Color.A;

        wand.Tappable.SwitchState();
        game.Step(51);
        Assert.Equal((Blue, Blue, Blue with { A = haloAlpha }), (star.Color, wand.LightComponent!.LightColor, halo.Color));

        wand.Tappable.SwitchState();
        game.Step(10);
        Assert.Equal(Color.White, star.Color);

        wand.Tappable.SwitchState();
        // If 51 steps are a sixth of the wheel, five more sixths from blue, through cyan, green,
        // yellow and red, end on magenta. The hue thus goes on from where it was when the wand
        // went off.
        game.Step(5 * 51);
        Assert.Equal(Magenta, star.Color);
    }

    [Fact]
    public void Listed_colours_blend_halfway_and_then_jump()
    {
        using var game = TestGame.In("""
            Sign: {
              SvgMeshInterface: { Drawing: "Playset/asteroid" }
              RainbowEffect: { Svgs: ".", Colors: ["#FF0000", "#00FF00", "#0000FF"] }
            }
            """);
        var sign = game.Get<Renderer>("Sign");

        game.WaitUntil("it is red again", () => sign.Color == Red);
        // A full blend over 60 steps would stand at 29/60 = 0.48 here, within the tolerance; the
        // next step jumps to pure green.
        game.Step(29);
        Assert.Equal(0.5f, sign.Color.G, 0.02f);
        game.Step();
        Assert.Equal(Green, sign.Color);
    }

    [Fact]
    public void The_beams_of_a_lamp_that_is_off_stay_faded_out()
    {
        using var game = PropScene.With("""Disco: { is: "Disco lamp", at: [0, 4] }""");
        var beams = game.Get<Renderer>("Beams");
        // The lamp starts off, and each round checks before it switches, so the expected alphas
        // alternate.
        foreach (var alpha in (float[])[0f, 1f, 0f])
        {
            game.Step(60);
            Assert.Equal(alpha, beams.Color.A);
            game.Get<SceneLamp>("Disco").Tappable.SwitchState();
        }
    }

    [Fact]
    public void A_rainbow_stream_falls_in_bands_of_real_colours()
    {
        using var game = PropScene.With("""
            Fountain: { is: "Rainbow fountain", at: [0, 0], children: { Stream: { RainbowParticles: { Speed: 20 } } } }
            """);
        var stream = game.Get<ParticleSystem>("Stream");
        HashSet<Color> seen = [];
        for (var step = 0; step < 8 * Clock.StepsPerSecond; step++)
        {
            game.Step();
            seen.Add(stream.Birth.Tint);
        }

        Assert.Superset(new HashSet<Color> { Blue, Green, Red }, seen);
        Assert.All(seen, color => Assert.Equal(Vector4.Clamp(color.Channels, Vector4.Zero, Vector4.One), color.Channels));
        // Blue is zeroed before comparing, so drops that differ only in blue count as one.
        Assert.True(stream.Particles.ToArray().DistinctBy(drop => drop.Color with { B = 0f }).Count() > 3);
    }
}
