namespace Quarn.Qa;

/// <summary>Draws the frame rate as bars from its node to the right, and begins again when the row is full.</summary>
public sealed class VertGraphUpdater : FrameReadout
{
    const float BarShare = 0.75f;
    const float TallestBar = 1.1f;

    [Authored] public int GraphPoints = 99;

    /// <summary>The frames that make one bar. With 0 none is drawn.</summary>
    [Authored] public int UpdateFrame = 5;

    /// <summary>The width of all bars, and the height of one at 60 frames a second.</summary>
    [Authored] public Vector2 Size = Vector2.One;

    [Authored] public Color Color = Color.White;

    int graphIndex;
    int frames;
    float frameTime;

    protected override void NoteFrame(float seconds)
    {
        frameTime += seconds;
        if (++frames != UpdateFrame) return;

        ShowBar(graphIndex, frames / frameTime);
        graphIndex = (graphIndex + 1) % GraphPoints;
        frames = 0;
        frameTime = 0f;
    }

    void ShowBar(int index, float rate)
    {
        if (index == Node.Children.Count) Node.CreateChild("Bar").Add(new SpriteRenderer { Size = Vector2.One, Color = Color });

        var bar = Node.Children[index];
        var pitch = Size.X / GraphPoints;
        var height = Size.Y * MathF.Min(rate / Clock.StepsPerSecond, TallestBar);
        bar.LocalXY = new((index + 0.5f) * pitch, height / 2f);
        bar.LocalScaleXY = new(pitch * BarShare, height);
    }
}
