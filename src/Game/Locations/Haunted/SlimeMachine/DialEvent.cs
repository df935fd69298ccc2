namespace Quarn.Locations;

/// <summary>A needle that climbs and trembles while it is on, and sinks back in a second.</summary>
public class DialEvent : MachineEvent
{
    const float SecondsToSink = 1f;

    [Authored] public Node Dial = null!;
    [Authored] public float StartLocalEulerZ, TargetLocalEulerZ;
    [Authored] public float MinToMaxTime = 1f;

    /// <summary>Degrees that are added at random in each step.</summary>
    [Authored] public RangeFloat Flickering;

    public override void Run(bool on, bool instantly) => Begin(on ? Climb(instantly) : Sink(instantly));

    IEnumerator<Wait> Climb(bool instantly)
    {
        for (var time = instantly ? MinToMaxTime : 0f; ; time += Game.Time.Delta)
        {
            var angle = Maths.Lerp(StartLocalEulerZ, TargetLocalEulerZ, time / MinToMaxTime);
            Dial.LocalAngle = angle + Flickering.GetRandomValueInRange();
            yield return Wait.NextStep;
        }
    }

    IEnumerator<Wait> Sink(bool instantly)
    {
        var from = StartLocalEulerZ + Maths.DeltaAngle(StartLocalEulerZ, Dial.LocalAngle);
        for (var time = 0f; !instantly && time < SecondsToSink; time += Game.Time.Delta)
        {
            Dial.LocalAngle = Maths.Lerp(from, StartLocalEulerZ, time / SecondsToSink);
            yield return Wait.NextStep;
        }
        Dial.LocalAngle = StartLocalEulerZ;
    }
}
