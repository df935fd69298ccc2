namespace Quarn.Objects;

/// <summary>
/// What a surface forbids while something lies on it: opening a lid, touching a prop, or attaching an item elsewhere.
/// </summary>
sealed class SurfaceLocks(WorldSurface surface)
{
    TappableObject? Lid => (surface.ToggleLid as SceneObject)?.Tappable;

    public void Close()
    {
        surface.TouchParserToLockWhenHasItems?.SetTouchBusy(this, true);
        surface.AttachableToDisable?.Attachable.Suspension.Set(this, true);
        if (Lid is { IsOn: false } lid) lid.MyEnabled = false;
    }

    public void Open()
    {
        // The lid is freed as soon as any thing leaves, even if others remain.
        Lid?.MyEnabled = true;
        if (surface.AttachedThings.Count > 0) return;

        surface.TouchParserToLockWhenHasItems?.SetTouchBusy(this, false);
        surface.AttachableToDisable?.Attachable.Suspension.Set(this, false);
    }
}
