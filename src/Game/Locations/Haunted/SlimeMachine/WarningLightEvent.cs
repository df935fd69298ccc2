namespace Quarn.Locations;

/// <summary>A lamp that blinks or shines, and sounds whenever it comes on.</summary>
public sealed class WarningLightEvent : MachineEvent
{
    const float Steady = -1f;

    [Authored] public SceneLamp Lamp = null!;

    /// <summary>The seconds between two switches, or -1 for a steady light.</summary>
    [Authored] public float BlinkLength = Steady;

    [Authored] public PlayRandomClip Sound = new();

    /// <summary>The end of a blinking leaves the lamp as it is.</summary>
    public override void Run(bool on, bool instantly)
    {
        End();
        if (instantly || BlinkLength == Steady) Switch(on, instantly);
        else if (on) Begin(UpdateBlink());
    }

    IEnumerator<Wait> UpdateBlink()
    {
        while (true)
        {
            Switch(!Lamp.Tappable.IsOn, silently: false);
            yield return Wait.Seconds(BlinkLength);
        }
    }

    void Switch(bool on, bool silently)
    {
        Lamp.Tappable.SetOn(on, silently);
        if (!on) Sound.Stop();
        else if (!silently) Sound.PlayAt(Owner.Node);
    }
}
