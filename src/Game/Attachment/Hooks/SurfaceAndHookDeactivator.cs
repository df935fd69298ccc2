/*
 * Passes the on and off events of the Activator's Tappable to the listed surfaces and hooks,
 * through Allow. It listens only between TurnedOn and TurnedOff, and subscribing sets nothing by
 * itself: the flags keep their values until the next event.
 */
namespace Quarn.Attachment;

/// <summary>Lets surfaces and hooks take items only while a prop is on, as a locker's open door. Clothes still hang.</summary>
public sealed class SurfaceAndHookDeactivator : Component, IChecksContent
{
    [Authored] public EffectObject? Activator;
    [Authored] public WorldSurface[] Surfaces = [];
    [Authored] public Hook[] Hooks = [];

    public void CheckContent(Action<string> complain)
    {
        if (Activator is null) complain($"SurfaceAndHookDeactivator: {Node.Path} is missing its activator!");
    }

    protected override void TurnedOn()
    {
        Activator?.Tappable.OnTurnedOn += AllowItems;
        Activator?.Tappable.OnTurnedOff += DisallowItems;
    }

    protected override void TurnedOff()
    {
        Activator?.Tappable.OnTurnedOn -= AllowItems;
        Activator?.Tappable.OnTurnedOff -= DisallowItems;
    }

    void AllowItems(bool silently, bool remotely) => Allow(true);

    void DisallowItems(bool silently, bool remotely) => Allow(false);

    void Allow(bool isAllowed)
    {
        foreach (var surface in Surfaces) surface.IsEnabled = isAllowed;
        // Hook.Accepts reads this flag only for items that are not clothes. An item that hangs
        // already is not detached here.
        foreach (var hook in Hooks) hook.CanHangMisc = isAllowed;
    }
}
