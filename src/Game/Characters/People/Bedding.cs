namespace Quarn.Characters;

/// <summary>
/// The blanket of a bed: flat while the bed is empty, humped over a sleeper. It sits on the mattress's node, and keeps the
/// sleeper's face free: what lies on the pillow, or falls there, moves on to the cover.
/// </summary>
public sealed class Bedding : Component
{
    const int FlatFrame = 0, HumpedFrame = 1;

    [Authored] public MeshAnimator Blanket = null!;

    /// <summary>The surface on top of the blanket, which rises with it.</summary>
    [Authored] public WorldSurface? Cover;

    [Authored] public WorldSurface? Pillow;
    [Authored] public float HumpHeight;

    WorldSurface mattress = null!;
    float flatCoverY;

    protected override void Created() => (mattress, flatCoverY) = (Node.Need<WorldSurface>(), Cover?.Node.LocalY ?? 0f);

    protected override void TurnedOn()
    {
        mattress.OnAttachPost += Arrived;
        mattress.OnObjectLandedOnThis += TuckIn;
        mattress.OnDetachPost += Smooth;
        Pillow?.OnAttachPost += ClearPillow;
    }

    protected override void TurnedOff()
    {
        mattress.OnAttachPost -= Arrived;
        mattress.OnObjectLandedOnThis -= TuckIn;
        mattress.OnDetachPost -= Smooth;
        Pillow?.OnAttachPost -= ClearPillow;
    }

    // Whoever falls into bed is drawn whole until the landing. A loaded sleeper lies there already.
    void Arrived(ComponentContainer sleeper)
    {
        if (!sleeper.Falling) TuckIn(sleeper);
    }

    void TuckIn(ComponentContainer sleeper)
    {
        (sleeper as Character)?.Sleep.TuckIn(Blanket.Node);
        Show(isHumped: true);
        foreach (var thing in Pillow?.AttachedThings.ToArray() ?? []) ClearPillow(thing);
    }

    void Smooth(ComponentContainer sleeper) => Show(isHumped: mattress.AttachedThings.Count > 0);

    void Show(bool isHumped)
    {
        Blanket.Jump(isHumped ? HumpedFrame : FlatFrame);
        Cover?.Node.LocalY = flatCoverY + (isHumped ? HumpHeight : 0f);
        mattress.Restack();
    }

    void ClearPillow(ComponentContainer thing)
    {
        if (mattress.AttachedThings.Count == 0 || thing is not PlaysetObject { IsSettling: false } item) return;

        var top = Cover!.SurfaceCollider.Collider.Bounds;
        var spot = item.Node.Position2D with { Y = top.Max.Y };
        if (SurfaceChoice.Takes(item, Cover, spot)) item.MoveToCollider(spot, Cover.SurfaceCollider);
        else item.Fall.BeginBefore(mattress.GetBaseObject()!);
    }
}
