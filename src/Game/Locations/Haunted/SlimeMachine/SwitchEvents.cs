/*
 * Hands a show's switch directly to particles, a sound, a glow or a lamp, without starting a
 * routine; each class settles for itself what an instant run leaves out.
 */
namespace Quarn.Locations;

// The events that only pass their switch on.

public sealed class ParticleEvent : MachineEvent
{
    [Authored] public ParticleSystem[] Particles = [];

    public override void Run(bool on, bool instantly)
    {
        // An instant run leaves particles as they are, for off as well as on.
        if (instantly) return;

        foreach (var system in Particles)
        {
            if (on) system.Play();
            else system.Stop();
        }
    }
}

public sealed class PlaySoundEvent : MachineEvent
{
    [Authored] public PlayRandomClip Sound = new();

    public override void Run(bool on, bool instantly)
    {
        // Off stops the sound even in an instant run.
        if (!on) Sound.Stop();
        else if (!instantly) Sound.PlayAt(Owner.Node);
    }
}

public sealed class SetGlowInTheDark : MachineEvent
{
    [Authored] public GlowInTheDark Glow = null!;
    [Authored] public float FlickerDuration;

    public override void Run(bool on, bool instantly)
    {
        // Only a switch to on that is played out flickers.
        if (on && !instantly) Glow.SetGlowWithFlicker(true, FlickerDuration);
        else Glow.SetGlow(on);
    }
}

public sealed class SetSceneLamp : MachineEvent
{
    [Authored] public SceneLamp Lamp = null!;

    public override void Run(bool on, bool instantly) => Lamp.Tappable.SetOn(on, silently: instantly);
}
