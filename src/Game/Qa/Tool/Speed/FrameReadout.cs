namespace Quarn.Qa;

/// <summary>Something that measures the pictures that the window draws. Steps cannot tell: all are equally long.</summary>
[MadeByCode]
public abstract class FrameReadout : Component
{
    protected abstract void NoteFrame(float seconds);

    protected override void TurnedOn() => World.Time.FrameShown += NoteFrame;

    protected override void TurnedOff() => World.Time.FrameShown -= NoteFrame;
}
