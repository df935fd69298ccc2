/*
 * Checks the first location from inside the running game: its items and their surfaces, the
 * mirror's drawing passes, the music switch and the sounds of day and night. The constructor opens
 * Home, and as xUnit creates the class anew for each test, none sees what another has changed.
 */
namespace Quarn.Tests.Places;

/// <summary>What the robot's scripts in Robot/home cannot say about the first location.</summary>
public sealed class HomeTests : IDisposable
{
    readonly TestGame game = new();

    public HomeTests() => game.Robot.Play("goto \"Home\"");

    public void Dispose() => game.Dispose();

    [Fact]
    public void There_is_plenty_to_drag_and_all_of_it_stands_on_its_surface()
    {
        var items = Things.All.Where(Things.CanBeDragged).Select(node => node.Get<Item>()).OfType<Item>().ToList();

        Assert.InRange(items.Count, 120, int.MaxValue);
        Assert.InRange(items.Count(item => !item.Attachable.AttachToHand), 25, int.MaxValue);
        Assert.All(items, item =>
        {
            // Items held by anything but a surface, such as a hand or a container, have no top to
            // be compared with.
            if (item.Holder is not WorldSurface { SurfaceCollider.Collider.Bounds: var top }) return;

            var foot = item.Footprint;
            Assert.InRange(foot.Center.X, top.Min.X, top.Max.X);
            Assert.InRange(foot.Min.Y, top.Min.Y - 0.02f, top.Max.Y + 0.02f);
        });
    }

    [Fact]
    public void The_mirror_is_a_hole_over_a_picture_that_shows_who_stands_before_it_reversed()
    {
        game.Robot.Play("drag \"Bruno\" world 54.6 -4.9 2\nwait 1");
        var picture = new Picture();
        picture.Compose(Game.World);

        var (reflection, main) = (picture.Passes[0], picture.Passes[1]);
        Assert.NotNull(reflection.Background);
        Assert.Null(main.Background);
        // The hole has to come before the first opaque batch of the main pass, which would
        // otherwise cover the reflection drawn earlier.
        Assert.Contains(picture.BatchesOf(main).ToArray().TakeWhile(batch => batch.Stroke != Stroke.Opaque),
            batch => batch.Stroke == Stroke.Hole);

        var view = Things.Find("Mirror/Reflection").Need<Camera>().WorldToView(Things.Find("Bruno/Head").Position2D);
        var glass = Things.Find("Mirror/Glass").Need<Renderer>().Bounds.Rect;
        // The head's place in the mirror camera's view is carried over to the main camera, which
        // gives the point in the world where the player sees it. That point must lie in the glass
        // and to the left of Bruno.
        var seenAt = Game.MainCamera!.ViewToWorld(view);
        Assert.True(glass.Contains(seenAt) && seenAt.X < Things.Find("Bruno").X, $"Bruno is reflected at {seenAt}.");
    }

    [Fact]
    public void The_tune_obeys_the_music_switch()
    {
        var tune = game.Get<SoundSource>("Music");
        game.WaitUntil("the tune plays", () => tune.IsPlaying);

        Game.Preferences.Set(AudioManager.MusicPreference, 0);
        game.WaitUntil("the tune has stopped", () => !tune.IsPlaying);
    }

    [Fact]
    public void Crickets_take_over_from_the_birds_at_night()
    {
        var outdoors = game.Get<AmbienceDayAndNight>("Outdoors");
        // Kept from before nightfall, because Current is another source afterwards while this one
        // still has to fall silent.
        var birds = outdoors.Current!;
        Assert.True(birds.IsPlaying && birds.Clip == outdoors.DayAmbienceClip);

        Sun.SetIsDay(false);
        game.WaitUntil("the birds are silent", () => !birds.IsPlaying);
        Assert.True(outdoors.Current!.IsPlaying && outdoors.Current.Clip == outdoors.NightAmbienceClip);
    }
}
