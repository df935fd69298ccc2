/*
 * Checks the sound compiler from recipe text to playable clip. Build writes the text to test.sound
 * in a temporary folder and compiles it into "out", with "cache" beside it; Make also insists on
 * no problems and wraps the clip named "a". A second Build in one test finds what the first left
 * behind, which shows what is made again and what is kept. The test of night tunes reads the
 * game's own recipes instead.
 */
using Quarn.Engine;
using Quarn.SoundMaker;

namespace Quarn.Tests;

public sealed class SoundMakerTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("quarn-sounds").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Theory]
    [InlineData("sound a\n  kazoo", 2, "no instrument \"kazoo\"")]
    [InlineData("sound a\n\n  # quiet\n  sine pich=300", 4, "no option \"pich\"")]
    [InlineData("sound a\n  sine pitch=H4", 2, "\"H4\" is no note")]
    [InlineData("sound a\n  sine length=-1", 2, "should be a number")]
    [InlineData("sound a\n  like b", 2, "no sound \"b\"")]
    [InlineData("sound a\n  sine\nsound a\n  sine", 3, "already")]
    [InlineData("sound a", 1, "Nothing is played")]
    [InlineData("sine", 1, "begins with")]
    [InlineData("sound a\n  sine pitch=7000", 1, "shrill")]
    [InlineData("sound a\n  sine level=0", 1, "below its kind")]
    [InlineData("tune a\n  chords C Hm", 2, "\"Hm\" is no chord")]
    [InlineData("tune a\n  part bass\n    C3\n    1", 4, "no \"chords\"")]
    [InlineData("tune a\n  chords 2* C | F\n  part bass\n    3* 1", 3, "3 bars of this part do not go into the tune's 4")]
    public void A_broken_recipe_is_reported_with_file_and_line_in_every_build(string text, int line, string complaint)
    {
        // This result is dropped on purpose: the next build finds the output and cache of this
        // one, and must still tell the problem.
        Build(text);
        var problem = Assert.Single(Build(text));

        Assert.Contains($"test.sound, line {line}: ", problem);
        Assert.Contains(complaint, problem);
    }

    [Fact]
    public void Only_changed_sounds_and_those_made_like_them_are_made_again()
    {
        const string Others = "sound echo\n  like drip shift=3\nsound hiss\n  noise band=900 vary=3\n";
        Assert.Empty(Build("sound drip\n  sine pitch=500\n" + Others + "sound spare\n  wood"));
        var (echo, hiss) = (File.ReadAllBytes(ClipFile("echo")), File.ReadAllBytes(ClipFile("hiss")));
        // The single byte is a marker. It outlasts the next build only if hiss, whose recipe stays
        // the same, is not written again.
        File.WriteAllBytes(ClipFile("hiss"), [1]);

        Build("sound drip\n  sine pitch=600\n" + Others);
        Assert.NotEqual(echo, File.ReadAllBytes(ClipFile("echo")));
        Assert.Equal([1], File.ReadAllBytes(ClipFile("hiss")));
        Assert.False(File.Exists(ClipFile("spare")));

        File.Delete(ClipFile("hiss"));
        Build("sound drip\n  sine pitch=600\n" + Others);
        Assert.Equal(hiss, File.ReadAllBytes(ClipFile("hiss")));
    }

    [Fact]
    public void A_tune_plays_its_notes_and_chords_on_the_beat()
    {
        // At tempo 120 a beat lasts half a second, so eight beats take four seconds. A number
        // picks a note of the chord then playing: "1" over Am is A at 440 hertz, "5" over G is D
        // at 587. "-" holds F#4 for another beat, and "." is silent.
        var clip = Make("tune a tempo=120 room=0\n  chords Am | F G\n  part sine from=C4\n    1 3 F#4 - | 1 . 5 C5");
        int[] hertz = [440, 523, 370, 370, 349, 0, 587, 523];

        Assert.Equal((8, 4f), (clip.Beats, clip.Length));
        for (var beat = 0; beat < hertz.Length; beat++)
        {
            var quarterSecond = clip.Samples.Slice(beat * clip.SampleRate / 2 + 4000, clip.SampleRate / 4).ToArray();
            // Counts the rises through 100, one to a wave. With a threshold above zero, faint
            // noise in the silent beat is not counted.
            var waves = quarterSecond.Zip(quarterSecond.Skip(1)).Count(pair => pair is { First: < 100, Second: >= 100 });
            // A quarter of a second holds 110 waves of 440 hertz. One wave more or less changes
            // the result by 4, which the margin of 5 allows.
            Assert.InRange(4 * waves, hertz[beat] - 5, hertz[beat] + 5);
        }
    }

    [Theory]
    [InlineData("sound a room=0\n  sine pitch=100 length=0.5")]
    [InlineData("sound a loop=0.5\n  sine pitch=100")]
    public void A_deep_sound_is_heard_on_a_tablet_which_plays_no_bass(string text)
    {
        var samples = Make(text).Samples[4410..13230].ToArray();
        var power = samples.Average(sample => (double)sample * sample);

        // These are overtones of the 100 hertz in the recipe. They must carry 15 to 50 percent of
        // the power.
        Assert.InRange(new[] { 400, 600, 800 }.Sum(PowerAt) / power, 0.15, 0.5);

        double PowerAt(int hertz)
        {
            var turn = Math.Tau * hertz / Mixer.SampleRate;
            // Comparing with both sine and cosine makes the phase irrelevant. A wave of amplitude
            // A gives squares that add up to A²/4, and twice that is its mean power, A²/2.
            return 2 * (Math.Pow(samples.Select((sample, i) => sample * Math.Sin(turn * i)).Average(), 2)
                + Math.Pow(samples.Select((sample, i) => sample * Math.Cos(turn * i)).Average(), 2));
        }
    }

    [Fact]
    public void Every_night_tune_is_as_long_as_its_day_tune()
    {
        var problems = new ContentProblems();
        var sounds = SoundCompiler.ReadRecipes(Path.Join(TestGame.Project.Root, "content", "sounds"), problems);
        var nights = sounds.FindAll(sound => sound.Name.EndsWith("-night-tune"));

        // Assert.All passes on an empty list, so without this line a changed naming scheme would
        // go unnoticed.
        Assert.NotEmpty(nights);
        Assert.All(nights, night => Assert.Equal(
            sounds.Single(day => day.Name == night.Name.Replace("-night", "")).Loop, night.Loop));
    }

    [Theory]
    [InlineData("sound a loop=1\n  sine pitch=200")]
    [InlineData("sound a loop=1\n  noise band=1500")]
    [InlineData("sound a loop=1\n  sine pitch=333 at=0.5 length=0.95")]
    public void A_loop_goes_over_its_seam_without_a_step_or_a_dip(string text)
    {
        var samples = Make(text).Samples.ToArray();
        var largestStep = samples.Zip(samples.Skip(1), (a, b) => Math.Abs(a - b)).Max();
        var powers = samples.Chunk(4410).Select(tenth => tenth.Average(sample => (double)sample * sample)).ToList();

        Assert.InRange(Math.Abs(samples[0] - samples[^1]), 0, largestStep);
        // The tenth-size chunks on both sides of the seam are held against the eighth, which lies
        // well away from it.
        Assert.All(powers[..3].Append(powers[^1]), power => Assert.InRange(power / powers[7], 0.65, 1.5));
    }

    SoundClip Make(string text)
    {
        Assert.Empty(Build(text));
        return new SoundClip("a", () => File.ReadAllBytes(ClipFile("a")));
    }

    IReadOnlyList<string> Build(string text)
    {
        var problems = new ContentProblems();
        File.WriteAllText(Path.Combine(folder, "test.sound"), text);
        SoundCompiler.Build(folder, Path.Combine(folder, "out"), Path.Combine(folder, "cache"), problems);
        return problems.All;
    }

    string ClipFile(string name) => Path.Combine(folder, "out", name + SoundClip.Extension);
}
