/*
 * Tests the ground floor of the mall: smoothie robot, waffle maker, waiter, dishwasher and card
 * reader. The constructor enters the place before each test, so a test starts with its first tap
 * or drag. The finds the component to check and Do runs the robot's script. Most tests interrupt
 * something halfway or use up a supply, then look at what the player would see.
 */
using Quarn.Locations;

namespace Quarn.Tests;

/// <summary>What the robot's scripts in Robot/market cannot say about the mall's ground floor.</summary>
public sealed class MallGroundTests : IDisposable
{
    readonly TestGame game = new();

    public MallGroundTests() => Do("goto 'MallGround'");

    public void Dispose() => game.Dispose();

    static T The<T>(string name) where T : class => Things.Find(name).Need<T>();

    /// <summary>
    /// The separator is a semicolon with a space after it; a semicolon without one stays in the
    /// script.
    /// </summary>
    void Do(string script) => game.Robot.Play(script.Replace('\'', '"').Replace("; ", "\n"));

    [Fact]
    public void The_last_smoothie_locks_the_robot_until_one_comes_back()
    {
        var robot = The<SmoothieRobot>("Smoothie robot");
        // With a supply of one, the first mix uses it up and the second tap must start nothing.
        robot.Spawner.SpawnerComponent.SetNumberOfObjects(1);
        Do("tap 'Belt/Stop'; tap 'Smoothie robot/Mix'; expect 'Strawberry smoothie' on 'Belt'; tap 'Smoothie robot/Mix'");

        Assert.False(robot.IsMixing);
        // The three values are the empty screen, the visible mix button and the locked flavour
        // button. All three must flip together once the smoothie is gone.
        Assert.Equal((true, false, true), Looks());
        Do("discard 'Strawberry smoothie'; wait 0.1");
        Assert.Equal((false, true, false), Looks());

        (bool EmptyScreen, bool MixButton, bool FlavourLocked) Looks() =>
            (robot.EmptyScreen.On, The<Renderer>("Smoothie robot/Mix").On, robot.SelectionButton.TouchParser!.TouchBusy);
    }

    [Fact]
    public void A_waffle_maker_that_is_turned_off_while_it_bakes_is_ready_again_and_shows_when_its_batter_is_gone()
    {
        var (maker, item) = (The<WaffleMaker>("Waffle maker"), The<Item>("Waffle maker"));
        item.SpawnerComponent.SetNumberOfObjects(1);
        Do("tap 'Waffle maker'; wait 0.5");
        // Switched off half a second into the baking, with one step for the game to notice it. The
        // next tap bakes only if the maker has not stayed in its baking state.
        maker.Node.Active = false;
        game.Step();
        maker.Node.Active = true;

        Do("wait 0.1; tap 'Waffle maker'; expect 'Waffle' in 'Waffle maker'; wait 5");
        // The waffle is moved away but still exists, so the supply of one stays used up and this
        // tap may not bake.
        Do("drag 'Waffle' world 53 -5; tap 'Waffle maker'");
        Assert.False(maker.IsBaking);
        Assert.Same(maker.ButtonOffAnimation, item.StatelessTappable.Animator!.Animation);
    }

    /// <summary>
    /// The second row shuts the head 0.4 seconds into the sinking, which hides the crumpet, and
    /// opens it again. Both rows must end at the same depth.
    /// </summary>
    [Theory]
    [InlineData("wait 1.5")]
    [InlineData("wait 0.4; tap 'Waiter/Head'; expect 'Crumpet' state Active false; tap 'Waiter/Head'")]
    public void The_crumpet_sinks_the_whole_way_also_when_the_head_is_shut_over_it(string then)
    {
        var crumpet = The<Item>("Crumpet");
        Do($"drag 'Crumpet' 'Waiter/Head/Slot' 1; {then}; wait 0.1");

        var floor = The<Container>("Waiter/Head/Slot").Floor.Bounds.Max.Y;
        // Measured from the crumpet's lower edge to the slot's floor: it ends 0.4 below it.
        Assert.Equal(-0.4f, crumpet.Footprint.Min.Y - floor, 0.01f);
    }

    [Fact]
    public void All_on_the_rack_and_in_it_shimmers_once_and_the_sparkles_go()
    {
        Do("tap 'Dishwasher/Hood'; wait 1");
        // Counted first, because the place may have particle systems of its own; only the
        // difference belongs to the dishwasher.
        var before = Effects();
        Do("tap 'Dishwasher/Hood'");
        Assert.Equal(before + 4, Effects()); // A plate with a cup, and a bowl with a strawberry.

        Do("wait 2");
        Assert.Equal(before, Effects());

        static int Effects() => Game.Scenes.FindAll<AutoKillParticleSystem>().Count();
    }

    [Fact]
    public void Only_a_card_that_stays_widens_the_place_and_entering_again_moves_no_camera()
    {
        // The card is pulled out again after 0.2 seconds, before the reader has accepted it. The
        // later pause would reveal a widening that was still under way.
        Do("drag 'Star card' 'Reader/Slot'; wait 0.2; down 1 'Star card'; move 1 world 63 -5 0.1; up 1");
        Do("expect 'Star card' not in 'Reader'; wait 0.3");
        Assert.False(ScrollingBackground.GetInstance()!.ShouldUseAlternativeAreas);

        Do("wait 0.5; drag 'Star card' 'Reader/Slot'; wait 2");
        Assert.InRange(Game.MainCamera!.WorldRect.Max.X, 70f, 75f);

        Do("restart; goto 'MallGround'");
        // Read directly after entering. The exact comparison two seconds later fails if the camera
        // makes even a small move for the card that is already in the reader.
        var x = Game.MainCamera!.Node.X;
        Do("wait 2");
        Assert.True(ScrollingBackground.GetInstance()!.ShouldUseAlternativeAreas);
        Assert.Equal(x, Game.MainCamera.Node.X);
    }
}
