/*
 * Ends visits at awkward moments and checks that people and things are where they belong
 * afterwards. The constructor starts a game in the home and moves the teddy away; tests then
 * interrupt play by a restart, held fingers, a reset or a pause, and return through ComeBack,
 * which restarts and lets things settle. Holders gives the snapshot compared before and after. The
 * slide test instead checks the depth order in running play.
 */
namespace Quarn.Tests;

/// <summary>The real home, with its people and all they hold, ended at the worst moments.</summary>
public sealed class InterruptedVisitTests : IDisposable
{
    readonly TestGame game = new();

    /// <summary>
    /// The reset test expects the teddy back with Mina, so this drag gives it something to undo.
    /// </summary>
    public InterruptedVisitTests() => game.Robot.Play("""
        goto "Home"
        drag "Teddy" world 20 -4.8
        wait 3
        """);

    public void Dispose() => game.Dispose();

    [Fact]
    public void Quitting_in_any_step_of_a_load_changes_nothing()
    {
        var before = Holders();
        for (var steps = 0; steps <= 3; steps++)
        {
            game.Session.Restart();
            Game.Scenes.Load("Home");
            game.Step(steps);
        }
        ComeBack();
        Assert.Equal(before, Holders());
    }

    [Fact]
    public void What_is_under_a_finger_when_the_game_ends_does_not_stay_in_the_air()
    {
        // No finger is lifted, so the restart finds both the teddy and Mina held.
        game.Robot.Play("""
            down 1 "Teddy"
            move 1 0.5 0.2 0.5
            down 2 "Mina"
            move 2 0.3 0.3 0.5
            """);
        ComeBack();
        game.Robot.Play("expect everything rests");
    }

    [Fact]
    public void A_reset_puts_what_people_hold_back_into_their_hands_and_nowhere_else()
    {
        var first = OvraSerialization.Instance.ComponentContainersInPlay.Count;
        OvraSerialization.Instance.DestroyWorldData();
        ComeBack();
        game.Robot.Play("""expect "Teddy" held by "Mina" """);
        Assert.Equal(first, OvraSerialization.Instance.ComponentContainersInPlay.Count);
    }

    [Fact]
    public void Only_a_pause_saves_in_the_middle_of_a_visit_and_play_goes_on_after_it()
    {
        var saves = new List<bool>();
        OvraSerialization.Instance.GoingToSaveWorld += saves.Add;
        game.Robot.Play("wait 35");
        Assert.Empty(saves);

        var before = Holders();
        game.World.App.SetPaused(true);
        game.World.App.SetPaused(false);
        // One entry for the pair shows that resuming does not save again.
        Assert.Equal([true], saves);
        Assert.Equal(before, Holders());
        game.Robot.Play("""drag "Teddy" "Bruno" """);
        ComeBack();
        game.Robot.Play("""expect "Teddy" held by "Bruno" """);
    }

    [Fact]
    public void What_came_down_the_slide_is_sorted_by_where_it_rests_as_it_will_be_after_a_load()
    {
        game.Robot.Play("""
            goto "Yard"
            drag "Carton" world 66.5 -2
            wait 4
            """);
        var carton = game.Find("Carton");
        // Walks the linked depth list to the carton's entry, whose key must match the height where
        // it came to rest, not where it was dropped.
        var entry = SceneDepthHandler.Instance.BaseDepthHandlers.First!;
        while (entry.Value.Node != carton) entry = entry.Next!;
        Assert.Equal(71f, carton.X, 0.01f);
        Assert.Equal(carton.Y, entry.Key, 0.002f);
    }

    /// <summary>
    /// A thing's path names its holders, so a change of hands changes its line; positions are not
    /// compared.
    /// </summary>
    static string[] Holders() =>
        [.. SavedWorld.Things.Select(thing => $"{thing.Node.Path} {thing.Node.ActiveInTree}").Order()];

    void ComeBack() => game.Robot.Play("""
        restart
        goto "Home"
        wait 3
        """);
}
