/*
 * Checks that a ComponentContainer finds the parts in its authored fields, however nested, and
 * becomes their owner, and that a part without an owner refuses to play.
 */
namespace Quarn.Tests.Core;

public sealed class PartTests
{
    [Fact]
    public void A_container_wakes_all_parts_in_its_authored_fields()
    {
        using var game = TestGame.In("Box: { MusicBox: { Keys: [{}, {}], Trick: { kind: LoudTrick, Bang: pop } } }");
        var box = game.Get<MusicBox>("Box");
        // Fields of the base class come first, then arrays item by item, then parts inside a plain
        // object such as Trick. The cast also proves that the kind in the text chose the subclass.
        VornComponent[] own = [box.Hum, .. box.Keys, ((LoudTrick)box.Trick).Bang];

        Assert.Equal(own, box.MyComponents[^own.Length..]);
        // The clicks lie one level deeper, inside the keys, so only their owner is checked and not
        // their place in the list.
        Assert.All([.. own, .. box.Keys.Select(key => key.Click)], part => Assert.Same(box, part.Owner));
    }

    [Fact]
    public void A_sound_that_belongs_to_nobody_says_so()
    {
        var error = Assert.Throws<InvalidOperationException>(() => new PlayRandomClip { Enabled = true }.Play());
        Assert.Contains("PlayRandomClip", error.Message);
    }

    class Toy : ComponentContainer
    {
        [Authored] public PlayRandomClip Hum = new();
    }

    sealed class MusicBox : Toy
    {
        [Authored] public Key[] Keys = [];
        [Authored] public Trick Trick = new();
    }

    sealed class Key : VornComponent
    {
        [Authored] public PlayRandomClip Click = new();
    }

    /// <summary>
    /// Not a component itself, so Bang is found only if the search also goes through ordinary
    /// objects.
    /// </summary>
    class Trick;

    sealed class LoudTrick : Trick
    {
        [Authored] public PlayRandomClip Bang = new();
    }
}
