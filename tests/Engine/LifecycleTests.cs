/*
 * Pins the order in which nodes and components are created, turned on, started, updated and
 * removed, and what the world does on pause, scene change and closing. Probes write their calls
 * into Diary. Expect compares the calls noted since the last look, so several in a row each cover
 * one stretch of a test. Tests that care only about later steps take one first and clear the
 * diary.
 */
namespace Quarn.Tests.Engine;

public sealed class LifecycleTests : BareWorld
{
    [Fact]
    public void A_tree_is_created_whole_before_anything_in_it_is_turned_on_and_only_once()
    {
        var box = World.CreateNode("box");
        box.Active = false;
        box.Add(new Probe(Diary));
        box.CreateChild("lid").Add(new Probe(Diary));
        // While the box is off, adding probes calls none of their hooks, so the tree can be put
        // together in peace.
        Expect("");

        box.Active = true;
        Expect("box created, lid created, box on, lid on");
        // Going off and on again creates nothing twice, and both starts wait for the step.
        box.Active = false;
        box.Active = true;
        Step();
        Expect("box off, lid off, box on, lid on, box start, lid start, box update, lid update, box late, lid late");
    }

    [Fact]
    public void Step_order_beats_the_order_of_turning_on_and_a_newcomer_is_ready_in_its_first_step()
    {
        var last = World.CreateNode("last").Add(new Probe(Diary, order: 1));
        World.CreateNode("first").Add(new Probe(Diary, order: -1));
        Step();
        Diary.Clear();

        // The newcomer has order 0 and is made during the update of order 1, yet it still gets its
        // own update in this step. The late calls then follow the step order, so it comes before
        // last.
        last.WhenUpdated = () => World.CreateNode("new").Add(new Probe(Diary));
        Step();
        Expect("first update, last update, new created, new on, new start, new update, first late, new late, last late");
    }

    [Fact]
    public void A_destroyed_node_is_whole_until_the_end_of_the_step_and_harmless_afterwards()
    {
        var shelf = World.CreateNode("shelf");
        var cup = shelf.CreateChild("cup").Add(new Probe(Diary));
        Step();
        Diary.Clear();

        // Destroy waits for the end of the step, so the cup still gets its update and late call.
        cup.Node.Destroy();
        Assert.True(cup.Exists());
        Step();
        Expect("cup update, cup late, cup off, cup removed");
        Assert.False(cup.Exists());
        Assert.Empty(shelf.Children);

        // Whoever still holds the dead cup may call these; nothing must come of them.
        cup.Node.SetParent(World.CreateNode("tray"));
        cup.Node.Active = true;
        cup.Node.DestroyAtOnce();
        Step();
        Expect("");
    }

    [Fact]
    public void A_node_may_switch_itself_off_while_it_is_created_and_starts_when_first_switched_on()
    {
        var node = World.CreateNode("shy");
        // Turned off in its creation hook, the node must not be turned on after it; on and start
        // wait until it is made active.
        node.Add(new Probe(Diary) { WhenCreated = () => node.Active = false });
        Step();
        Expect("shy created");

        node.Active = true;
        Step();
        Expect("shy on, shy start, shy update, shy late");
    }

    [Fact]
    public void An_error_ends_only_its_own_call()
    {
        World.CreateNode("broken").Add(new Probe(Diary) { WhenUpdated = () => throw new InvalidOperationException("snap") });
        World.CreateNode("sound").Add(new Probe(Diary));
        Step();
        Diary.Clear();

        Step();
        // The failed update costs the broken probe neither its late call nor its neighbour's
        // update.
        Expect("broken update, error Probe on broken: snap, sound update, broken late, sound late");
    }

    [Fact]
    public void Closing_saves_after_the_destroyed_have_gone_and_before_the_rest_goes()
    {
        World.CreateNode("toy").Add(new Probe(Diary));
        // No step follows, so the crumb is still waiting to go when the world closes. It must be
        // gone before saving, or it would be saved too.
        World.CreateNode("crumb").Add(new Probe(Diary)).Node.Destroy();
        // The first handler fails on purpose; the second, which stands for the saving, must run
        // all the same.
        World.App.CameToRest += () => throw new InvalidOperationException("snap");
        World.App.CameToRest += () => Diary.Add("saved");
        Diary.Clear();

        World.Dispose();
        Expect("toy paused, crumb paused, crumb off, crumb removed, "
            + "error pausing: snap, saved, toy quitting, toy off, toy removed");
    }

    [Fact]
    public void Lost_focus_is_a_pause_only_after_half_a_minute()
    {
        World.App.SetFocused(false);
        // 60 steps are a second: no pause after 29 seconds, but one after 31.
        Step(29 * 60);
        Assert.False(World.App.IsPaused);
        Step(2 * 60);
        Assert.True(World.App.IsPaused);

        World.App.SetFocused(true);
        Assert.False(World.App.IsPaused);
    }

    [Fact]
    public void A_scene_change_waits_for_the_step_and_spares_survivors()
    {
        var (toy, survivor) = (World.CreateNode("toy"), World.CreateNode("survivor"));
        survivor.SurviveSceneChanges();
        // Only asks for the change. The toy lives on until the step, so code that is running does
        // not lose its scene.
        World.Scenes.Load(SceneLoader.EmptyTitle);
        Assert.True(toy.Exists());

        Step();
        Assert.Equal((false, true), (toy.Exists(), survivor.Exists()));
    }

    [Fact]
    public void Each_step_takes_the_windows_shape_within_limits()
    {
        // A square window would make the screen 1080 wide, but 1440 is the least. The picture is
        // then 800 by 600 pixels, with bars of 100 above and below, so the window's point (0, 100)
        // is the top left corner of the screen, (0, 1080).
        World.Screen.WindowSize = new(800f, 800f);
        Step();
        Assert.Equal(1440f, World.Screen.Width);
        Assert.Equal(new(0f, 1080f), Vector2.Round(World.Screen.FromWindow(new(0f, 100f))));
    }
}
