/*
 * Reads the authored pose in Start, moves the node away from it, and tweens progress from 0 to 1
 * to bring it back.
 */
namespace Quarn.Core;

/// <summary>Brings its node to the authored place, size and angle from somewhere else, once, when it starts.</summary>
public sealed class Entrance : Component
{
    [Authored] public float Delay;
    [Authored] public float Seconds = 0.4f;
    [Authored] public Ease Ease = Ease.BackOut;
    /// <summary>
    /// Left at zero, the node grows from nothing.
    /// </summary>
    [Authored] public Vector2 FromScale;
    [Authored] public Vector2 FromOffset;
    [Authored] public float FromTurn;

    protected override void Start()
    {
        var (place, scale, angle) = (Node.LocalXY, Node.LocalScaleXY, Node.LocalAngle);
        // Applied at once because the tween waits for Delay, during which the authored pose would
        // show.
        Show(0f);
        Node.Tween(nameof(Entrance), static () => 0f, Show, 1f, Seconds).With(Ease).After(Delay);

        void Show(float progress)
        {
            Node.LocalXY = place + FromOffset * (1f - progress);
            Node.LocalScaleXY = Vector2.Lerp(FromScale, scale, progress);
            Node.LocalAngle = angle + FromTurn * (1f - progress);
        }
    }
}
