/*
 * Plays the water park's slide, octopus puzzle and eel pool in the loaded place. The robot does
 * what a finger would do, while Put places things straight into the puzzle's buckets. Sounds and
 * states are read between steps, so the order of waiting and checking matters.
 */
namespace Quarn.Tests;

public sealed class WaterParkTests
{
    /// <summary>
    /// The caller owns the returned game and must dispose of it.
    /// </summary>
    static TestGame InThePark()
    {
        var game = new TestGame();
        game.Robot.Play("goto \"WaterPark\"");
        return game;
    }

    /// <summary>
    /// Takes the node rather than a name, since a twin made from the template can't be told from
    /// the first by name. The two steps let the bucket notice its new content.
    /// </summary>
    static void Put(TestGame game, Node thing, string place)
    {
        thing.Position2D = game.Find(place).Position2D;
        thing.Need<PlaysetObject>().AttachTo(game.Find(place));
        game.Step(2);
    }

    /// <summary>
    /// A clip that is listed but no longer playing does not count.
    /// </summary>
    static bool IsOctopusHeard() => AudioManager.AllActiveParams.Any(sound =>
        sound is { IsPlaying: true, Clip.Name: "octopus-wins" or "octopus-likes" or "octopus-sighs" or "ta-da" });

    [Fact]
    public void Three_who_slide_one_after_the_other_come_up_side_by_side()
    {
        using var game = InThePark();
        game.Robot.Play("""
            drag "Makena" world 29.4 0.6
            drag "Nalu" world 29.4 0.6
            shelf take "Ada" world 29.4 0.6
            expect everything rests
            """);

        var places = ((string[])["Makena", "Nalu", "Ada"]).Select(name => game.Find(name).X).Order().ToList();
        // The places are sorted, so gaps above 1 between neighbours prove it for all three.
        Assert.All(places.Zip(places.Skip(1)), pair => Assert.True(pair.Second - pair.First > 1f));
    }

    [Fact]
    public void The_octopus_refuses_a_twin_wins_only_once_and_is_found_solved_in_silence()
    {
        using var game = InThePark();
        var octopus = game.Get<AmusementParkOctopusPuzzle>("Octopus");
        Put(game, game.Find("Starry ring"), "Octopus/Body/Ring bucket/Inside");
        Put(game, game.Find("Striped hat"), "Octopus/Body/Hat bucket/Inside");
        // The real spade is fetched before its twin enters the scene, while the name still has one
        // owner.
        var spade = game.Find("Golden spade");
        Put(game, Game.Content.Template("Golden spade").Instantiate(), "Octopus/Body/Spade bucket/Inside");
        // Three buckets are filled, yet the twin does not count.
        Assert.Equal(2, octopus.FulfilledCount);

        Put(game, spade, "Octopus/Body/Spade bucket/Inside");
        Assert.True(octopus.OnWinShake!.IsShaking);
        game.WaitUntil("the shake is over", () => !octopus.OnWinShake.IsShaking);
        Put(game, game.Find("Crab"), "Octopus/Body/Hat bucket/Inside");
        Assert.False(octopus.OnWinShake.IsShaking);

        // Sounds left from the win must end first, or they would be taken for sounds of the next
        // visit.
        game.WaitUntil("the octopus is quiet", () => !IsOctopusHeard());
        SceneExit.EnterAsFromMap("WaterPark");
        // Once the old octopus is gone, the loop listens through three seconds of the newly loaded
        // park.
        game.WaitUntil("the park is left", () => !octopus.Exists());
        for (var step = 0; step < 3 * Clock.StepsPerSecond; step++)
        {
            Assert.False(IsOctopusHeard());
            game.Step();
        }
        Assert.True(game.Get<EffectObject>("Octopus/Body/Chest").Tappable.IsOn);
    }

    [Fact]
    public void An_eel_in_a_swimmers_hand_powers_the_party_whose_tune_replaces_the_parks()
    {
        using var game = InThePark();
        var (tank, music) = (game.Get<ElectricEelTank>("Eel pool/Body/Water"), game.Get<DayAndNightMusic>("Music"));
        var volume = music.MaxVolume;

        game.Robot.Play("drag \"Eel\" \"Philippa\"\nexpect \"Eel\" held by \"Philippa\"");
        game.WaitUntil("the party begins", () => tank.IsPoolParty, seconds: 3.4f);
        // The park's music is turned down to 0 rather than stopped, so its volume must come back
        // when the bar is empty.
        Assert.Equal((true, 0f), (tank.DiscoLoop.IsPlaying, music.MaxVolume));

        game.Robot.Play("discard \"Eel\"");
        game.WaitUntil("the bar is empty", () => tank.Level == 0, seconds: 1f);
        Assert.Equal((false, volume), (tank.DiscoLoop.IsPlaying, music.MaxVolume));
    }
}
