/*
 * Slides all MoveObjects together between two authored local heights. Run picks the direction and
 * hands Move to Begin, which stops a move that is still under way.
 */
namespace Quarn.Locations;

/// <summary>Raises nodes from one height to another, and lowers them again.</summary>
public sealed class MoveEvent : MachineEvent
{
    [Authored] public Node[] MoveObjects = [];
    [Authored] public float StartLocalPosY, TargetLocalPosY;
    [Authored] public float MoveTime = 1f;
    [Authored] public PlayRandomClip SoundOnEnabled = new(), SoundOnDisabled = new();

    public override void Run(bool on, bool instantly)
    {
        if (!instantly) (on ? SoundOnEnabled : SoundOnDisabled).PlayAt(Owner.Node);
        var (from, to) = on ? (StartLocalPosY, TargetLocalPosY) : (TargetLocalPosY, StartLocalPosY);
        Begin(Move(from, to, instantly ? 0f : MoveTime));
    }

    IEnumerator<Wait> Move(float from, float to, float seconds)
    {
        // With 0 seconds, as in an instant run, the loop is skipped, so nothing is divided by
        // zero.
        for (var time = 0f; time < seconds; time += Game.Time.Delta)
        {
            Put(Maths.Lerp(from, to, time / seconds));
            yield return Wait.NextStep;
        }
        // The loop ends before time reaches seconds, so this sets the exact final height.
        Put(to);
    }

    void Put(float y)
    {
        foreach (var node in MoveObjects) node.LocalY = y;
    }
}
