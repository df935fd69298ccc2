namespace Quarn.Behaviours;

/// <summary>Makes an item a rake: while it is held, it switches each <see cref="IDiggable"/> that it stays over, once.</summary>
public sealed class MassTapper : VornComponent
{
    const float SecondsBetweenLooks = 0.1f;

    [Authored] public bool Enabled;
    [Authored] public CollisionArea? TapperArea;

    /// <summary>Seconds that the tool must stay over a pot.</summary>
    [Authored] public float TapTime = 1f;

    /// <summary>Markers for pots that are about to be switched. Their number limits how many the tool works on at once.</summary>
    [Authored] public ParticleSystem[] PreTapParticles = [];

    [Authored] public ParticleSystem[] OnTapParticles = [];

    readonly List<TrackedTappable> tracked = [];
    readonly List<TappableObject> tappedInThisHold = [];
    Routine? tapRoutine;

    public void OnHold()
    {
        if (!Enabled) return;

        if (tapRoutine is not { IsRunning: true }) tapRoutine = Owner.Run(DoTaps());
        foreach (var diggable in IDiggable.All)
        {
            var pot = diggable.Toggle;
            if (!pot.IsEnabled || tappedInThisHold.Contains(pot)) continue;

            var index = IndexOf(pot);
            if (index >= 0 && !IsOver(pot)) Forget(index);
            else if (index < 0 && IsOver(pot) && tracked.Count < PreTapParticles.Length)
                tracked.Add(new(pot, Game.Time.Now, PlayParticlesForTappable(PreTapParticles, pot)));
        }
    }

    public void OnRelease()
    {
        tapRoutine?.Stop();
        while (tracked.Count > 0) Forget(0);
        tappedInThisHold.Clear();
    }

    static ParticleSystem? PlayParticlesForTappable(ParticleSystem[] choices, TappableObject pot)
    {
        if (Array.Find(choices, static choice => !choice.IsAlive()) is not { } free) return null;

        free.Node.Active = true;
        free.Node.Position2D = pot.Node.Position2D;
        free.Play();
        return free;
    }

    bool IsOver(TappableObject pot) => pot.Owner.IsLive && pot.TouchParser?.CBArea?.Touches(TapperArea) == true;

    int IndexOf(TappableObject pot)
    {
        var index = tracked.Count - 1;
        while (index >= 0 && tracked[index].Pot != pot) index--;
        return index;
    }

    void Forget(int index)
    {
        tracked[index].Marker?.Stop();
        tracked.RemoveAt(index);
    }

    IEnumerator<Wait> DoTaps()
    {
        for (var nextLook = Game.Time.Now; ;)
        {
            // The markers are parts of the tool, and would move along with it.
            foreach (var (pot, _, marker) in tracked) marker?.Node.Position2D = pot.Node.Position2D;
            if (Game.Time.Now >= nextLook)
            {
                nextLook = Game.Time.Now + SecondsBetweenLooks;
                TapThoseDue();
            }
            yield return Wait.NextStep;
        }
    }

    void TapThoseDue()
    {
        for (var i = 0; i < tracked.Count; i++)
        {
            var (pot, since, _) = tracked[i];
            if (!IsOver(pot) || Game.Time.Now - since < TapTime) continue;

            Forget(i--);
            tappedInThisHold.Add(pot);
            pot.SwitchState();
            PlayParticlesForTappable(OnTapParticles, pot);
        }
    }

    readonly record struct TrackedTappable(TappableObject Pot, float TimeHoldStart, ParticleSystem? Marker);
}
