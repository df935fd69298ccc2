/*
 * Lets one looping tune drive a chimney, a sign and a drum, and checks on which beats each of them
 * acts. Two more tests cover the lean of an emblem and the joint fading of music and poofs. The
 * tune has a beat every 30 steps, and the scene's props pick theirs by interval and offset.
 */
namespace Quarn.Tests;

public sealed class BeatPropTests : IDisposable
{
    const int StepsPerBeat = 30;

    readonly TestGame game = TestGame.In("""
        Music: { SoundSource: { Clip: radio-tune, Loop: true, PlaysWhenTurnedOn: true }, MusicBeats: {} }
        Chimney: { ParticleSystem: { Emission: { Loops: true, Duration: 1 }, Birth: { Life: [9, 9] } }
          EmitParticleOnBeat: { EveryNthBeat: 2 } }
        Sign: { SvgMeshInterface: {}, SpriteAnimationOnBeat: { Frames: ["Test/square", "Test/panel", "Test/face"] } }
        Drum: { ClipAnimation: { Clips: { Hop: { Tracks: [[Y, [[0, 1], [0.3, 0]]]] } } }
          PlayAnimationOnBeat: { EveryNthBeat: 4, BeatOffset: 2 } }
        Emblem: { BeatSway: {} }
        """);

    public void Dispose() => game.Dispose();

    [Fact]
    public void Each_prop_acts_on_its_own_beats()
    {
        List<(int Puffs, string Sign, bool Hops)> beats = [];
        // Moves the readings a little past each beat, so that the props have acted by then.
        game.Step(5);
        for (var beat = 0; beat < 4; beat++)
        {
            var sign = game.Get<SvgMeshInterface>("Sign").Drawing!.Info.Name;
            beats.Add((game.Get<ParticleSystem>("Chimney").Count, sign, game.Get<ClipAnimation>("Drum").IsPlaying));
            game.Step(StepsPerBeat);
        }

        // Puffs come on beats 0 and 2 and live long enough to be counted together. The drum hops
        // on beat 2 alone, and its 0.3 seconds are over before the next reading.
        Assert.Equal([(1, "panel", false), (1, "face", false), (2, "square", true), (2, "panel", false)], beats);
    }

    [Fact]
    public void An_emblem_leans_over_in_a_few_steps_and_stays()
    {
        var emblem = game.Get<BeatSway>("Emblem");
        emblem.Sway(left: true);
        game.Step();
        // Under way after one step; it then rests at 357, which is three degrees past zero.
        Assert.InRange(emblem.Node.Angle, 358f, 359f);

        game.Step(10);
        Assert.Equal(357f, emblem.Node.Angle, 0.01f);
    }

    [Fact]
    public void Music_and_poofs_fade_out_to_nothing_and_come_back_at_once()
    {
        var poofs = game.Find("Sign").Add(new Poofs { PoofVolume = 0.4f });
        var source = Game.World.CreateNode("Title music").Add(new SoundSource { Clip = game.Get<SoundSource>("Music").Clip });
        var fader = source.Node.Add<FadingMusic>();
        source.Play();
        AssertAfterASecond(music: 0.5f, poof: 0.4f);

        // The fader sits on another node than the poofs and silences them as well.
        fader.FadeOut(2f);
        AssertAfterASecond(music: 0f, poof: 0f);

        fader.FadeIn(0.25f);
        AssertAfterASecond(music: 0.25f, poof: 0.25f);

        void AssertAfterASecond(float music, float poof)
        {
            game.Step(Clock.StepsPerSecond);
            Assert.Equal(music, source.Volume, 0.01f);
            Assert.Equal(poof, poofs.PoofVolume, 0.01f);
        }
    }

    /// <summary>
    /// Holds a volume and makes no sound, so the test sees just what the fader sets.
    /// </summary>
    sealed class Poofs : Component, IHasPoofVolume
    {
        public float PoofVolume { get; set; }
    }
}
