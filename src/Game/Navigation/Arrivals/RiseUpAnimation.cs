/*
 * Sinks the node by RiseDistance in PrepareAnimation, then lifts it back to its recorded height as
 * share.Y goes from 0 to 1.
 */
namespace Quarn.Navigation;

/// <summary>Rises from behind the horizon: a skyline, far mountains.</summary>
public sealed class RiseUpAnimation : BasicAppearAnimation
{
    [Authored] public float RiseDistance = 10f;
    [Authored] public bool NoSFX;

    const float SecondsOfSound = 3.5f;

    float fullHeight;

    public override void PrepareAnimation()
    {
        base.PrepareAnimation();
        fullHeight = Node.LocalY;
        Node.LocalY -= RiseDistance;
    }

    protected override void Show(Vector2 share)
    {
        Node.LocalY = Maths.Lerp(fullHeight - RiseDistance, fullHeight, share.Y);
        // Goes by the time left, not the height: the sound starts below 3.5 seconds.
        if (HasPlayedSound || NoSFX || SecondsLeft >= SecondsOfSound) return;

        HasPlayedSound = true;
        Manager.PlaySkylineSound();
    }
}
