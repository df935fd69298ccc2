namespace Quarn.Presentation;

/// <summary>Cycles the drawing on its node through some frames for ever, never skipping one.</summary>
public sealed class SpriteAnimation : Component, IUpdate
{
    [Authored] public List<Drawing> Frames = [];
    [Authored] public float FrameDuration;

    SvgMeshInterface shown = null!;
    float nextFrameTime;
    int index;

    protected override void Created() => shown = Node.Need<SvgMeshInterface>();

    // Begins anew each time: catching up after a rest would flicker 60 times a second, which is dangerous for some children.
    protected override void TurnedOn() => nextFrameTime = World.Time.Now - FrameDuration;

    public void Update(float dt)
    {
        if (Frames.Count == 0 || World.Time.Now <= nextFrameTime) return;

        nextFrameTime += FrameDuration;
        index = (index + 1) % Frames.Count;
        shown.SetMesh(Frames[index]);
    }
}
