namespace Quarn.Characters;

/// <summary>Where breath shows at the mouths of characters and pets: clouds in the cold, bubbles under water.</summary>
public sealed class BreathArea : EventAreaBase
{
    [Authored] public Template BreathParticles = null!;

    /// <summary>Those who are in water breathe here. In an ordinary area they do not.</summary>
    [Authored] public bool IsUnderwaterArea;

    /// <summary>If set, only those attached below this node breathe here: in a tank, but not in front of it.</summary>
    [Authored] public Node? RequiredParent;

    readonly Dictionary<Mouth, Node> attachedMouths = [];

    [Reported] public int BreathingCount => attachedMouths.Keys.Count(mouth => mouth.Exists());

    public override void EnterEvent(PlaysetObject thing)
    {
        if (RequiredParent is not null && !thing.Node.IsWithin(RequiredParent))
        {
            ExitEvent(thing);
            return;
        }

        base.EnterEvent(thing);
        if (IsUnderwaterArea ? !AlwaysFloats(thing) : !thing.IsInWater) Attach(MouthOf(thing));
        foreach (var carried in thing.DepthSorting.AttachedBases)
            if (carried is Pet || !IsUnderwaterArea) Attach(MouthOf(carried));
    }

    public override void ExitEvent(PlaysetObject thing)
    {
        base.ExitEvent(thing);
        Detach(MouthOf(thing));
        foreach (var carried in thing.DepthSorting.AttachedBases) Detach(MouthOf(carried));
    }

    internal static Mouth? MouthOf(ComponentContainer thing) => (thing as Character)?.MyMouth ?? (thing as Pet)?.MyMouth;

    internal static bool AlwaysFloats(ComponentContainer thing) =>
        thing is Pet { Water: { UseFloatBool: true, FloatsOnWater: true } };

    protected override void Start()
    {
        foreach (var character in Character.AllInScene) character.CheckForEventAreas(forceExit: false);
    }

    protected override void TurnedOff()
    {
        foreach (var breath in attachedMouths.Values) breath.OrNull()?.Destroy();
        attachedMouths.Clear();
        base.TurnedOff();
    }

    void Attach(Mouth? mouth)
    {
        if (mouth is not null && !attachedMouths.ContainsKey(mouth))
            attachedMouths[mouth] = Makeover.Show(BreathParticles, mouth.Node)!;
    }

    void Detach(Mouth? mouth)
    {
        if (mouth is not null && attachedMouths.Remove(mouth, out var breath)) breath.OrNull()?.Destroy();
    }
}
