namespace Quarn.Objects;

/// <summary>
/// Switches an item whenever something comes onto the surface on this node, and back whenever something leaves.
/// </summary>
public sealed class WorldSurfaceExtender : Component
{
    public enum BoolEnum { Nope, True, False }

    [Authored] public Item? ItemToAffect;

    /// <summary>The state that an arrival switches the item to.</summary>
    [Authored] public BoolEnum SetTappable;

    [Authored] public float ParticleOffsetY;

    WorldSurface surface = null!;

    protected override void Created()
    {
        surface = Node.Need<WorldSurface>();
        surface.ParticleOffsetY = ParticleOffsetY;
    }

    protected override void TurnedOn()
    {
        surface.OnAttachPost += Arrived;
        surface.OnDetachPost += Left;
    }

    protected override void TurnedOff()
    {
        surface.OnAttachPost -= Arrived;
        surface.OnDetachPost -= Left;
    }

    void Arrived(ComponentContainer thing) => Switch(SetTappable == BoolEnum.True, thing);

    void Left(ComponentContainer thing) => Switch(SetTappable == BoolEnum.False, thing);

    void Switch(bool on, ComponentContainer cause)
    {
        if (SetTappable != BoolEnum.Nope) ItemToAffect?.Tappable.SetOn(on, silently: cause.IsSettling);
    }
}
