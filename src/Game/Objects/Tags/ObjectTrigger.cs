/*
 * Keeps a symmetric record of which live triggers of the same ID touch one another, and runs a
 * particle effect from it. Triggers enter the shared Live list when turned on and leave it when
 * turned off. In Update each one writes itself into its partners' touched lists, so a trigger's
 * own list is filled by the others.
 */
namespace Quarn.Objects;

/// <summary>Notices other triggers of its kind that touch it, and sparkles while they do.</summary>
public class ObjectTrigger : Component, IUpdate
{
    public enum IDEnum { Ouija, Ice }

    [Authored] public IDEnum ID;
    [Authored] public CollisionArea TriggerArea = null!;
    [Authored] public ParticleSystem? OnTriggerParticles;

    readonly List<ObjectTrigger> touched = [];
    bool isEmitting;

    public static ListView<ObjectTrigger> AllTriggers => new(Live);

    public ListView<ObjectTrigger> CurrentTriggersTouched => new(touched);

    static List<ObjectTrigger> Live => Game.State<List<ObjectTrigger>>();

    /// <summary>Whether the first other trigger of this kind touches this one. Meant for kinds that come in pairs.</summary>
    public bool IsTouchingTriggerArea()
    {
        foreach (var other in Live)
            if (IsPartner(other)) return TriggerArea.Touches(other.TriggerArea);
        return false;
    }

    public void Update(float dt)
    {
        // Turns true only for a partner that already lists this trigger. The step that first finds
        // a contact just records it, so particles start on the next step; they stop in the step
        // that finds no contact left.
        var touchLasts = false;
        foreach (var other in Live)
        {
            if (!IsPartner(other)) continue;

            if (!TriggerArea.Touches(other.TriggerArea)) other.touched.Remove(this);
            else if (other.touched.Contains(this)) touchLasts = true;
            else other.touched.Add(this);
        }

        if (touchLasts == isEmitting) return;

        isEmitting = touchLasts;
        if (isEmitting) OnTriggerParticles?.Play();
        else OnTriggerParticles?.Stop();
    }

    protected override void TurnedOn() => Live.Add(this);

    protected override void TurnedOff()
    {
        Live.Remove(this);
        // Partners no longer meet this trigger in Live, so their lists would keep it for good.
        foreach (var other in Live) other.touched.Remove(this);
        touched.Clear();
    }

    bool IsPartner(ObjectTrigger other) => other != this && other.ID == ID;
}
