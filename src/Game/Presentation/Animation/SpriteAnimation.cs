namespace Quarn.Presentation;

/// <summary>A flip-book of sprites, for the sprite renderer beside it.</summary>
public sealed class SpriteAnimation : Component, IUpdate
{
    [Authored] public float FrameDuration;

    SpriteRenderer renderer = null!;
    float nextFrameTime;
    int index;

    public IReadOnlyList<Sprite> Frames { get; set; } = [];

    protected override void Created() => renderer = Node.Need<SpriteRenderer>();

    protected override void Start() => nextFrameTime = World.Time.Now - FrameDuration;

    public void Update(float dt)
    {
        if (Frames.Count == 0 || World.Time.Now <= nextFrameTime) return;

        nextFrameTime += FrameDuration;
        index = (index + 1) % Frames.Count;
        renderer.Sprite = Frames[index];
    }
}
