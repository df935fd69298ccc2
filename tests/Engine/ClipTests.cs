/*
 * Plays clips of a small sign and checks where their tracks, calls and blending leave it. The
 * clips are written in the scene's own format, the game is stepped at 60 steps a second, and
 * ClipListener notes the calls.
 */
namespace Quarn.Tests.Engine;

public sealed class ClipTests : IDisposable
{
    readonly TestGame game = TestGame.In("""
        Sign: {
          ClipListener: {}
          ClipAnimation: {
            Clips: {
              Leave: { Tracks: [[X, [[0, 0], [1, 4]]], [Alpha, [[0, 1], [0.5, 0]], Board], [Visible, [[0.9, 1], [1, 0]], Board]] }
              Tick: { Loops: true, Calls: [[0, ".:ClipListener.Hear", 1], [0.25, ".:ClipListener.Hear", 2]] }
              Once: { Calls: [[0.5, ".:ClipListener.Hear", 3]] }
              Lean: { Tracks: [[Angle, [[0, 10], [1, 10]]]] }
            }
          }
          children: { Board: { SpriteRenderer: { Size: [1, 1] } } }
        }
        """);

    ClipAnimation Animation => game.Get<ClipAnimation>("Sign");

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_clip_moves_its_own_tree_at_its_speed_and_leaves_the_last_values()
    {
        // Plays on a copy, to prove that the tracks find the board below the copy and not the
        // first one.
        var copy = game.World.Instantiate(game.Find("Sign")).Need<ClipAnimation>();
        var board = copy.Node.Children[0].Need<Renderer>();
        copy.Speed = 2f;

        copy.Play("Leave");
        // 15 steps are 0.25 s, or 0.5 s of the clip at double speed, so X is halfway to 4.
        game.Step(15);
        Assert.Equal(2f, copy.Node.X, 0.001f);
        game.WaitUntil("it ends", () => !copy.IsPlaying, seconds: 0.3f);

        Assert.Equal((4f, 0f, false), (copy.Node.X, board.Color.A, board.On));
        Assert.True(game.Get<Renderer>("Sign/Board").On);
    }

    [Theory]
    [InlineData("Tick", "1 2 1 2 1 2 1")]
    [InlineData("Once", "3")]
    public void Calls_come_once_a_round_also_at_the_very_beginning_and_end(string clip, string expected)
    {
        // 50 steps are 0.83 s, and Tick lasts 0.25 s, up to its last call. So three rounds end and
        // a fourth begins: 2 and the next 1 fall on the same moment.
        Animation.Play(clip);
        game.Step(50);

        Assert.Equal(expected, string.Join(' ', game.Get<ClipListener>("Sign").Heard));
    }

    [Fact]
    public void Blending_in_glides_the_shorter_way_from_where_the_node_is()
    {
        Animation.Node.LocalAngle = -30f;

        Animation.Play("Lean", blendSeconds: 0.1f);
        // Three steps are half the blend. From -30, which is 330, to 10 the shorter way is 40
        // upwards, so half of it gives 350.
        game.Step(3);

        Assert.Equal(350f, Animation.Node.LocalAngle, 0.01f);
    }
}

public sealed class ClipListener : Component
{
    public List<int> Heard { get; } = [];

    /// <summary>
    /// The clips name this method in their text, so renaming it or the class breaks them.
    /// </summary>
    [Operation]
    public void Hear(int number) => Heard.Add(number);
}
