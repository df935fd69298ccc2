/*
 * Switches the owner's toggle from the surface's attach and detach events, which it listens to
 * between Enable and Disable.
 */
namespace Quarn.Behaviours;

/// <summary>Keeps a piece of scenery switched on while somebody sits or stands on a surface.</summary>
public sealed class RemoteControlled : VornComponent
{
    [Authored] public bool Enabled;
    [Authored] public WorldSurface? Surface;

    TappableObject Tappable => ((SceneObject)Owner).Tappable;

    public void Enable()
    {
        if (!Enabled || Surface is null) return;

        Surface.DepthSorting.OnAttachPost += OnAttach;
        Surface.DepthSorting.OnDetachPost += OnDetach;
    }

    public void Disable()
    {
        // Needs no check of Enabled, because removing a handler that was never added does nothing.
        Surface?.DepthSorting.OnAttachPost -= OnAttach;
        Surface?.DepthSorting.OnDetachPost -= OnDetach;
    }

    void OnAttach(ComponentContainer thing)
    {
        // A person seated by a load switches it silently.
        if (thing is IPerson) Tappable.TurnOn(silently: thing.LoadedThis == LoadType.LOADING);
    }

    void OnDetach(ComponentContainer thing)
    {
        if (thing is IPerson && Tappable.IsOn) Tappable.TurnOff();
    }
}
