namespace Quarn.Objects;

/// <summary>What a surface forbids while something lies on it: opening its lid, touching or stowing its owner.</summary>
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
        // Any one thing that leaves frees the lid.
        Lid?.MyEnabled = true;
        if (surface.AttachedThings.Count > 0) return;

        surface.TouchParserToLockWhenHasItems?.SetTouchBusy(this, false);
        surface.AttachableToDisable?.Attachable.Suspension.Set(this, false);
    }
}
