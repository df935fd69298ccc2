/*
 * Keeps one particle node per mouth for the characters and pets attached to a holder. While turned
 * on, it listens to the holder's depth sorting: attaching shows the particles, detaching destroys
 * them. The attachedMouths dictionary links the two, so a detach finds exactly the node that its
 * attach made.
 */
namespace Quarn.Characters;

/// <summary>Shows particles at the mouth of whoever is on a surface or in a container.</summary>
public sealed class AttachParticlesToAttachedObjects : Component, IChecksContent
{
    [Authored] public Template Particles = null!;

    /// <summary>By default the surface on this node, or else its container.</summary>
    [Authored] public WorldSurface? Surface;

    [Authored] public Container? Container;

    /// <summary>Leaves out pets that always float.</summary>
    [Authored] public bool OnlyAttachToAirBreathers;

    readonly Dictionary<Mouth, Node> attachedMouths = [];

    [Reported] public int BreathingCount => attachedMouths.Keys.Count(mouth => mouth.Exists());

    /// <summary>
    /// A WorldSurface on this node wins even over an authored Container.
    /// </summary>
    ComponentContainer? Holder =>
        Surface ?? Node.Get<WorldSurface>() ?? (ComponentContainer?)(Container ?? Node.Get<Container>());

    public void CheckContent(Action<string> complain)
    {
        if (Holder is null) complain("AttachParticlesToAttachedObjects is lacking a WorldSurface or Container!");
    }

    protected override void TurnedOn()
    {
        Holder?.DepthSorting.OnAttachPost += Attach;
        Holder?.DepthSorting.OnDetachPost += Detach;
    }

    protected override void TurnedOff()
    {
        Holder?.DepthSorting.OnAttachPost -= Attach;
        Holder?.DepthSorting.OnDetachPost -= Detach;
    }

    void Attach(ComponentContainer thing)
    {
        // Detach needs no such test, since removing a mouth that was never added does nothing.
        if (OnlyAttachToAirBreathers && BreathArea.AlwaysFloats(thing)) return;

        if (BreathArea.MouthOf(thing) is { } mouth && !attachedMouths.ContainsKey(mouth))
            attachedMouths[mouth] = Makeover.Show(Particles, mouth.Node)!;
    }

    void Detach(ComponentContainer thing)
    {
        // The particles may already be gone, for instance destroyed along with the mouth's node,
        // hence OrNull.
        if (BreathArea.MouthOf(thing) is { } mouth && attachedMouths.Remove(mouth, out var breath)) breath.OrNull()?.Destroy();
    }
}
