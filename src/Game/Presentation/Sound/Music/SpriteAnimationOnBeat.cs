namespace Quarn.Presentation;

/// <summary>Shows its next drawing with each beat, round and round.</summary>
public sealed class SpriteAnimationOnBeat : OnBeat
{
    [Authored] public List<Drawing> Frames = [];

    int shown;

    protected override void Act()
    {
        if (Frames.Count == 0) return;

        shown = (shown + 1) % Frames.Count;
        Node.Need<SvgMeshInterface>().SetMesh(Frames[shown]);
    }
}
