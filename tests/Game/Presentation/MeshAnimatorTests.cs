/*
 * Follows a five-frame animator through playing, looping, reversing and completing by writing down
 * what it reports. Its events and delegate calls append to one string, so a single comparison
 * checks both what happened and in which order. Some tests call Update by hand for exact times,
 * others step the whole game.
 */
namespace Quarn.Tests;

public sealed class MeshAnimatorTests : IDisposable, IMeshAnimatorDelegate
{
    const float OneFrame = 0.125f;

    readonly TestGame game = TestGame.In("""
        Leader: { MeshAnimator: { Animation: "Test/count" } }
        Follower: {
          MeshAnimator: { Animation: { Frames: ["Test/square", "Test/face", "Test/panel"] }, DefaultFrame: 1 }
          SyncMeshAnimator: { AnimatorToSyncWith: "/Leader" }
        }
        """);

    readonly MeshAnimator animator;
    string story = "";

    public MeshAnimatorTests()
    {
        animator = game.Get<MeshAnimator>("Leader");
        // The frames are named "count.0" to "count.4", so the last character is the frame's
        // number.
        animator.OnSwitchFrame += _ => story += animator.SvgMeshInterface.Drawing!.Info.Name[^1];
        animator.OnPlayComplete += () => story += "!";
    }

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(0, false, 0, "01234!", 4)]
    [InlineData(1, false, 0, "0123401234!", 9)]
    [InlineData(0, true, 99, "43210!", 0)]
    [InlineData(-5, false, 3, "3401234012340", 0)]
    [InlineData(-1, true, 1, "1043210432104", 9)]
    public void One_long_step_passes_through_every_frame(int loop, bool reversed, int from, string shown, int counter)
    {
        animator.Loop = loop;
        if (reversed) animator.PlayReversed(from, 2f);
        else animator.Play(from, 2f);

        // Six frame times at double speed are twelve frames: an endless play shows its first frame
        // and twelve more.
        animator.Update(6 * OneFrame);

        // The counter runs on through repeats: with one extra round it ends at 9, not 4. A start
        // at 99 is brought back to the last frame.
        Assert.Equal((shown, counter), (story, animator.CurrentFrame));
        Assert.Equal((loop >= 0, loop < 0), (animator.IsComplete, animator.IsPlaying));
    }

    [Fact]
    public void Playing_anew_stops_first()
    {
        animator.Delegate = this;
        animator.Play();
        animator.Play(2, 1f);

        Assert.Equal("(.)2(.", story);
    }

    [Fact]
    public void A_play_that_begins_at_the_end_of_another_starts_on_time()
    {
        animator.OnPlayComplete += () => animator.PlayReversed();
        animator.Play(4, 1f);

        // Frame 4 uses one of the three frame times. The other two must not run into the reversed
        // play, or more than "3" would follow.
        animator.Update(3 * OneFrame);
        animator.Update(OneFrame);

        Assert.Equal("4!3", story);
    }

    [Theory]
    [InlineData(0f, 0f, "")]
    [InlineData(0f, 2.5f, "12")]
    [InlineData(3f, 2.5f, "123")]
    public void The_rate_or_else_the_duration_sets_the_pace(float rate, float duration, string shown)
    {
        (animator.Animation!.FPS, animator.Animation.Duration) = (rate, duration);
        animator.Play();

        // 65 steps are 1.08 seconds: 2.5 seconds over five frames gives two switches, a rate of 3
        // gives three and overrules the duration.
        game.Step(65);

        Assert.Equal(shown, story);
    }

    [Fact]
    public void A_follower_keeps_to_its_own_frames()
    {
        var follower = game.Get<SvgMeshInterface>("Follower");
        Assert.Equal("face", follower.Drawing!.Info.Name);

        animator.Jump(4);

        // Frame 4 is beyond the follower's three, so it holds its last one; wrapping round would
        // show "face".
        Assert.Equal("panel", follower.Drawing.Info.Name);
    }

    void IMeshAnimatorDelegate.OnMeshAnimatorPlay(MeshAnimator played) => story += "(";

    void IMeshAnimatorDelegate.OnMeshAnimatorFrame(MeshAnimator played) => story += ".";

    void IMeshAnimatorDelegate.OnMeshAnimatorStop(MeshAnimator played) => story += ")";
}
