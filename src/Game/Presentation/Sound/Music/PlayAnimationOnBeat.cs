namespace Quarn.Presentation;

/// <summary>Plays its node's clip with the beat.</summary>
public sealed class PlayAnimationOnBeat : OnBeat
{
    protected override void Act() => Node.Need<ClipAnimation>().Play();
}
