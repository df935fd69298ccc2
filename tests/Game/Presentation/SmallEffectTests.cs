/*
 * Covers small pieces of presentation that need little setup: fades, easing curves, the loading of
 * sounds by path and the loading overlay. Each test stands alone and makes its own game if it
 * needs one.
 */
namespace Quarn.Tests;

public sealed class SmallEffectTests
{
    [Fact]
    public void A_fade_tells_whether_it_was_completed()
    {
        using var game = TestGame.In("Quad: { SpriteRenderer: {}, FadeQuad: {} }");
        var quad = game.Get<FadeQuad>("Quad");
        List<(bool, float)> told = [];
        void Note(bool isCompleted, float alpha) => told.Add((isCompleted, MathF.Round(alpha, 1)));

        quad.FadeIn(1f, 0f, Note);
        // Begins just as the fade in ends. At 1.5 seconds it is half done, so the next fade cuts
        // it off and its callback hears false at 0.5.
        quad.FadeOut(1f, delay: 1f, Note);
        game.Session.Wait(1.5f);
        quad.FadeOut(1f, 0f, Note);
        game.Session.Wait(2f);
        Assert.Equal([(true, 1f), (false, 0.5f), (true, 0f)], told);
    }

    /// <summary>
    /// By hand: 0.5^5 = 0.03125; 1 - 0.5^5 / 2 = 0.984375; and the square root of 1 - 0.6^2 = 0.8.
    /// </summary>
    [Theory]
    [InlineData(Ease.QuintIn, 0.5f, 0.03125f)]
    [InlineData(Ease.QuintInOut, 0.75f, 0.984375f)]
    [InlineData(Ease.CircOut, 0.4f, 0.8f)]
    public void The_steep_eases_follow_their_curves(Ease ease, float time, float way) => Assert.Equal(way, ease.At(time), 1e-5f);

    [Theory]
    [InlineData(8000, AudioImportance.None, true)]
    [InlineData(2000, AudioImportance.Low, false)]
    [InlineData(2000, AudioImportance.High, true)]
    public void A_small_device_loads_only_important_sounds_by_path(int megabytes, AudioImportance importance, bool loads)
    {
        var host = new ListeningHost { SystemMemoryMegabytes = megabytes };
        using var game = new TestGame((platform, _) => platform with { Host = host });
        var sound = AudioParams.Create(emitter: null, new() { AudioClipPath = "button", Importance = importance });
        // A sound that is held back still yields its parameters, only with no clip in them.
        Assert.Equal(loads ? "button" : null, sound.Clip?.Name);
    }

    [Fact]
    public void A_transition_may_leave_the_overlay_closed()
    {
        using var game = new TestGame();
        game.Robot.Play("goto \"Yard\"");
        LoadingManager.Transition(LoadingManager.LoadSceneTimed("Playroom"), skipFadeout: true);
        game.Robot.Play("expect place \"Playroom\"");
        Assert.True(LoadingManager.IsLoadingScreenClosed);
    }
}
