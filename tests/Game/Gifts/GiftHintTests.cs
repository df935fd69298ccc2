/*
 * Checks the speech bubbles that point players to their gifts, one in the gift machine's room and
 * one by the play button on Start. Both tests drive a GiftGame with robot scripts, then read the
 * scene's nodes for exact scale, size and visibility.
 */
namespace Quarn.Tests;

public sealed class GiftHintTests : IDisposable
{
    readonly GiftGame game = new();

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(4, true)]
    [InlineData(5, false)]
    public void The_machines_bubble_is_for_newcomers_and_goes_at_a_claim(int received, bool shows)
    {
        // Numbers run from 10 upwards so that no gift repeats; a player with four still gets the
        // bubble, and a fifth gift ends it.
        for (var gift = 0; gift < received; gift++) GiftGame.AddLost(10 + gift, new(2025, 1, 1));
        game.EnterAndOpenTheLid();
        game.Do("wait 1.5");
        var bubble = Things.Find("Hint/Bubble");
        Assert.Equal(shows, bubble.Active && bubble.LocalScaleX == 1f);

        game.Do("tap 'Claim button'; wait 0.5");
        // Switched off or shrunk to scale 0 both count as gone.
        Assert.False(bubble.Active && bubble.LocalScaleX > 0f);
    }

    [Fact]
    public void The_play_buttons_bubble_fits_its_language_and_starts_the_game_as_its_present_does()
    {
        game.Do("goto 'Start'; wait 2; expect 'Gift notice' state Active false");
        game.Do("goto 'GlobalMap'; goto 'Start'; expect 'Gift notice/Bubble' state Active true; wait 1");
        var area = Things.Find("Gift notice/Bubble").Need<CollisionArea>();
        var english = area.LocalRect;

        game.Do("language nl; wait 0.1");
        // The wider Dutch text may stretch the touch area only away from its minimum corner, which
        // must stay put.
        Assert.Equal(english.Min, area.LocalRect.Min);
        Assert.True(area.LocalRect.Width > english.Width + 1f);

        game.Do("tap 'Gift notice/Icon'; expect place 'GlobalMap'; goto 'Start'; wait 1");
        var icon = Things.Find("Gift notice/Icon").Need<Renderer>();
        Assert.True(icon.On);
        game.Do("network off; wait 0.1");
        Assert.False(icon.On);
        game.Do("tap 'Gift notice/Bubble'; wait 2; expect place 'GlobalMap'");
    }
}
