/*
 * Checks the start screen from the first launch to the tap that leads to the map: the play button,
 * the music and what moves to it, the globe and the Escape key. Fingers go through the robot's
 * scripts, with places given as shares of the window from the top left, while focus, pause and
 * keys are set directly on the game's world.
 */
namespace Quarn.Tests;

public sealed class StartScreenTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_finger_that_slips_off_the_play_button_starts_nothing_even_if_it_comes_back()
    {
        // The finger is lifted over the button, but it left it in between, and that alone must
        // cancel the press.
        game.Robot.Play("goto \"Start\"\ndown 1 0.5 0.45\nmove 1 0.9 0.45 0.1\nmove 1 0.5 0.45 0.1\nup 1");
        Assert.False(game.Get<PlayButton>("Play button").HasBeenPressed);
        game.Robot.Play("tap 0.5 0.45\ntap 0.5 0.45\nexpect place \"GlobalMap\"");
    }

    [Fact]
    public void Two_taps_and_less_than_fifteen_seconds_of_play_put_a_character_in_a_new_player_s_hand()
    {
        // Launches as a player would instead of going straight to a scene, so the clock at the end
        // includes the start itself.
        game.Session.Launch();
        game.WaitUntil("it can start", () => PlaysetPlugin.IsStartSceneCurrentScene && LoadingManager.PlaceTakesTouches);
        game.Robot.Play("tap \"Play button\"\nexpect place \"GlobalMap\"\nexpect \"Map\" state IsIdle true");
        game.Robot.Play("tap 0.5 0.45\nwait 1\nexpect place \"Home\"");

        var view = Game.MainCamera!.WorldRect;
        // Only somebody in view can be reached by a finger, so the others in the scene are passed
        // over.
        var someone = Game.Scenes.FindAll<Character>().Select(character => character.Node)
            .First(node => view.Contains(node.Position2D));
        game.Robot.Play($"down 1 \"{someone.AuthoredName}\"\nmove 1 0.5 0.3 0.3");
        Assert.True(Things.IsDragged(someone));
        Assert.InRange(Game.Time.Now, 0f, 15f);
    }

    [Fact]
    public void Escape_quits()
    {
        game.Robot.Play("goto \"Start\"");
        game.World.Input.KeyChanged(Key.Escape, true);
        // The key is only noted when it changes; a step has to run before the game reacts to it.
        Game.Current.Step();
        Assert.True(game.World.App.WantsToQuit);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Button_and_emblem_move_to_the_music_if_there_is_any(bool hasMusic)
    {
        Game.Preferences.Set(AudioManager.MusicPreference, hasMusic ? 1 : 0);
        game.Robot.Play("goto \"Start\"\nwait 2");
        var (button, emblem) = (game.Find("Play button"), game.Find("Emblem"));

        Assert.Equal(hasMusic, game.Get<SoundSource>("Music").IsPlaying);
        // StepUntil gives false when the time runs out, so one comparison covers both cases: with
        // music the movement must come, without it three seconds must pass in stillness.
        Assert.Equal(hasMusic, game.Session.StepUntil(() => button.LocalScaleX > 1.05f, 3f));
        Assert.Equal(hasMusic, game.Session.StepUntil(() => emblem.LocalAngle == 3f, 3f));
        // 357 degrees is 3 degrees the other way, so the emblem must rock to both sides.
        Assert.Equal(hasMusic, game.Session.StepUntil(() => emblem.LocalAngle == 357f, 3f));
    }

    [Fact]
    public void The_music_obeys_a_switch_that_was_thrown_while_the_game_was_away()
    {
        game.Robot.Play("goto \"Start\"\nwait 2");
        var music = game.Get<SoundSource>("Music");
        foreach (var isOn in new[] { false, true })
        {
            game.World.App.SetPaused(true);
            // Changed during the pause, so the music can only follow if the setting is read again
            // on return. Off comes first, then on, to try stopping and starting.
            Game.Preferences.Set(AudioManager.MusicPreference, isOn ? 1 : 0);
            game.World.App.SetPaused(false);
            game.Robot.Play("wait 5");
            Assert.Equal(isOn, music.IsPlaying);
        }
    }

    [Fact]
    public void The_globe_spins_the_way_it_is_dragged_and_coasts_down_to_its_resting_speed()
    {
        game.Robot.Play("goto \"Start\"\ndown 1 0.33 0.09\nmove 1 0.41 0.09 0.1\nup 1");
        var globe = game.Get<DragRotator>("Globe");
        // Dragging to the right gives a negative speed. It must be a real throw, beyond 100, yet
        // stay within the limit.
        Assert.InRange(globe.AngularVelocity, -globe.MaxSpeed, -100f);
        game.Robot.Play("wait 10");
        Assert.Equal(-globe.MaxRestingSpeed, globe.AngularVelocity, 0.5f);
    }
}
