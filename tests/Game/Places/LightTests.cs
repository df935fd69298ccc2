/*
 * Checks how much of a lamp's light reaches things, their parts, copies and particles at night.
 * Night builds a scene with a dim blue ambient light and one lamp at the origin, inside a room
 * whose wall stands at x -1. A thing's position therefore gives its distance from the lamp, and
 * the tests compare the red channel with NightRed plus what the lamp should add.
 */
namespace Quarn.Tests;

public class LightTests
{
    /// <summary>
    /// Equals the red of MinLightColor in Night; the two must change together.
    /// </summary>
    const float NightRed = 0.2f;

    /// <summary>
    /// The lamp's red of 0.4 falls with the squared distance over LightRangeSquared: at x 2 it is
    /// 0.4 * (1 - 4/16) = 0.3, and at 4.1 nothing is left, as 16.81 exceeds 16. Brightness 9 adds
    /// only 0.8, because the sum stops at 1. The cone points up; the point (1.732, 1) is also 2
    /// away, but lies 60 degrees off its axis and gets half of 0.3.
    /// </summary>
    [Theory]
    [InlineData("", "at: [0, 0]", "", 0.4f)]
    [InlineData("", "at: [2, 0]", "", 0.3f)]
    [InlineData("", "at: [4.1, 0]", "", 0f)]
    [InlineData("", "at: [4, 0]", "LightTransformRadius: 1.6", 0.2f)]
    [InlineData("", "at: [0, 0]", "UseObjectLighting: false", 0f)]
    [InlineData("", "at: [-2, 0]", "", 0f)] // Behind the wall.
    [InlineData("", "at: [9, 0]", "MinimumBrightness: 0.8", 0.2f)]
    [InlineData("Brightness: 9", "at: [0, 0]", "", 0.8f)]
    [InlineData("IsTurnedOn: false", "at: [0, 0]", "", 0f)]
    [InlineData("LightCone: true", "at: [0, 2]", "", 0.3f)]
    [InlineData("LightCone: true", "at: [0, -2]", "", 0f)]
    [InlineData("LightCone: true, ConeSize: 1", "at: [1.732, 1]", "", 0.15f)]
    public void At_night_a_thing_takes_the_light_of_its_place(string lamp, string placing, string lit, float added)
    {
        using var game = Night(lamp, $$"""
            Thing: { {{placing}}, SvgMeshInterface: { Drawing: "Test/square", Lit: { {{lit}} } } }
            """);

        Assert.Equal(NightRed + added, game.Get<Renderer>("Thing").Light.R, 0.002f);
    }

    [Fact]
    public void A_part_is_lit_like_the_thing_that_it_belongs_to_wherever_that_goes()
    {
        using var game = Night("", """
            Thing: { ComponentContainer: { DepthSorting: { SortingType: Base } }, CollisionArea: {}, children: {
              Part: { at: [5, 0], ComponentContainer: {}, SvgMeshInterface: { Drawing: "Test/square" } } } }
            """);
        var part = game.Get<Renderer>("Part");
        // The part stands at x 5, beyond the lamp's reach, yet has the full 0.4 because its owner
        // stands at the lamp. With the owner at x 2 it gets 0.3.
        Assert.Equal(NightRed + 0.4f, part.Light.R, 0.002f);

        game.Find("Thing").X = 2f;
        game.Step();

        Assert.Equal(NightRed + 0.3f, part.Light.R, 0.002f);
    }

    [Fact]
    public void A_copy_of_what_was_never_drawn_takes_the_light_of_its_place()
    {
        using var game = Night("", """
            Case: { active: false, children: { Thing: { SvgMeshInterface: { Drawing: "Test/square" } } } }
            Copy: {}
            """);
        game.Find("Copy").MakeVisualCopy(game.Find("Case"));
        game.Step();

        Assert.Equal(NightRed + 0.4f, game.Find("Copy").GetInChildren<Renderer>()!.Light.R, 0.002f);
    }

    [Fact]
    public void Pools_that_overlap_are_never_brighter_than_the_middle_of_one()
    {
        using var game = Night("", """
            Other: { at: [2, 0], LightSource: { LightColor: [0.4, 0.4, 0, 1], LightRangeSquared: 16, SceneBrightnessMax: 0 } }
            Thing: { at: [1, 0], SvgMeshInterface: { Drawing: "Test/square" } }
            """);

        // Each lamp alone gives 0.4 * (1 - 1/16) = 0.375 here. A plain sum would be 0.75, but the
        // result must stay within 0.4.
        Assert.InRange(game.Get<Renderer>("Thing").Light.R, NightRed + 0.39f, NightRed + 0.4f);
    }

    [Fact]
    public void Steam_beside_a_lamp_takes_its_light()
    {
        using var game = Night("", "");
        var globals = game.World.Stage.Globals;

        Assert.Equal(NightRed + 0.3f, globals.ParticleLightAt(new(2f, 0f)).R, 0.002f);
        Assert.Equal(globals.ParticleLight, globals.ParticleLightAt(new(9f, 0f)));
    }

    [Theory]
    [InlineData("Mina")]
    [InlineData("Beagle")]
    public void A_face_keeps_its_warmth_far_from_any_lamp(string creature)
    {
        using var game = Night("", $"Face: {{ is: {creature}, at: [-6, 0] }}");

        // The face is behind the wall and out of range, so a red above 0.7 cannot come from the
        // lamp; the night alone gives 0.2.
        Assert.True(game.Find("Face").GetAllInChildren<SvgMeshInterface>().Exists(part => part.Light.R is > 0.7f and < 1f));
    }

    [Fact]
    public void Black_with_a_least_brightness_is_grey() =>
        Assert.Equal(new(0.5f, 0.5f, 0.5f), PlaysetLitObject.SetMinBrightness(Color.Black, 0.5f));

    // The night falls before the place loads: it must open dark, without a dusk.
    static TestGame Night(string lamp, string things)
    {
        var game = new TestGame(("scenes/Test.quarn", $$"""
            Camera: { at: [0, 0, -20], Camera: {}, SceneLighting: { MinLightColor: [0.2, 0.2, 0.4, 1] } }
            Room: { LightRoom: { Inside: [[-1, -9], [9, 9]] } }
            Lamp: { LightSource: { LightColor: [0.4, 0.4, 0, 1], LightRangeSquared: 16, SceneBrightnessMax: 0, {{lamp}} } }
            {{things}}
            """));
        Sun.SetIsDay(false);
        Game.Scenes.Load("Test");
        game.Step();
        return game;
    }
}
