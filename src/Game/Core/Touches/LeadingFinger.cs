namespace Quarn.Core;

/// <summary>
/// Of all fingers that could move one thing, the one that does. The first to move leads, until it lifts, or rests while another
/// moves: so an arm that lies on the screen stops nobody.
/// </summary>
public sealed class LeadingFinger
{
    const float SecondsToYield = 0.4f;

    int? finger;
    Vector2 restsAt;
    float movedAt;

    /// <summary>Whether a finger leads and has moved lately, so that no other can take over.</summary>
    public bool IsMoving => finger is not null && Game.Time.Now - movedAt < SecondsToYield;

    public bool HasLifted => finger is { } index && !TouchParserManager.HasTouchIndex(index);

    public bool Is(Touch touch) => touch.Finger == finger;

    /// <summary>To be asked in each step of each finger: whether it leads. One that moves does if no other is moving.</summary>
    public bool TryLead(Touch touch)
    {
        if (!Is(touch))
        {
            if (IsMoving || touch.Movement == default) return false;

            finger = touch.Finger;
            NoteMove(touch);
        }

        // An arm is never quite still.
        if (Vector2.Distance(touch.Position, restsAt) >= Input.Slack) NoteMove(touch);
        return true;
    }

    public void Forget() => finger = null;

    void NoteMove(Touch touch)
    {
        restsAt = touch.Position;
        movedAt = Game.Time.Now;
    }
}
