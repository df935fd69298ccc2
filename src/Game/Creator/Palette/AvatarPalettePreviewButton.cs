namespace Quarn.Creator;

/// <summary>A cell with a live picture of its item, which can also be dragged out onto the figure.</summary>
public sealed class AvatarPalettePreviewButton : AvatarPaletteButton
{
    const float DragStartTime = 0.2f;

    /// <summary>The width of the cell's rim, which stays visible around its picture.</summary>
    const float Margin = 0.09f;

    [Authored] public Renderer Face = null!;
    [Authored] public AvatarPicture Picture = null!;
    [Authored] public Template DragCopyTemplate = null!;

    /// <summary>Marks the chosen one, also where a close-up covers the whole cell.</summary>
    [Authored] public Node Tick = null!;

    AvatarDragCopy? dragged;
    int? finger;

    public override void SetItem(AvatarPaletteItem item, int index, AvatarMenuGroup group)
    {
        Picture.UpdateStencilProperties(CreatorStencils.GetCompositeStencilReference(index));
        base.SetItem(item, index, group);
    }

    public override void SetSize(Vector2 size)
    {
        if (size == Size) return;

        base.SetSize(size);
        Picture.SetSize(size - new Vector2(2f * Margin));
    }

    public override void CleanUp()
    {
        base.CleanUp();
        Picture.Clear();
    }

    public override bool WantsTouch(Vector2 touchPosition) => finger is null;

    public override void TouchBegan(VornInternalTouch touch)
    {
        base.TouchBegan(touch);
        finger = touch.TouchID;
    }

    public override void TouchUpdated(VornInternalTouch touch)
    {
        if (finger != touch.TouchID) return;

        base.TouchUpdated(touch);
        if (touch.HasMovedOutsideTapThreshold && Game.Time.Unscaled - touch.StartTime >= DragStartTime) dragged ??= OnDragStart();
        dragged?.Follow(TransformTouchPosition(touch.Position));
    }

    public override void TouchEnded(VornInternalTouch touch)
    {
        if (finger != touch.TouchID) return; // The button was given another item meanwhile.

        if (dragged is null) base.TouchEnded(touch);
        else OnDroppedOnTarget(TransformTouchPosition(touch.Position));
        EndTouch();
    }

    protected override void SetSelected(bool selected)
    {
        Face.Color = selected ? Group.SelectedItemColor : Group.CellColor;
        Tick.Active = selected;
    }

    protected override void UpdatePreview() => Item.ShowIn(Picture);

    protected override void EndTouch()
    {
        base.EndTouch();
        dragged.OrNull()?.GlideHome();
        dragged = null;
        finger = null;
    }

    AvatarDragCopy OnDragStart()
    {
        var copy = DragCopyTemplate.Instantiate().Need<AvatarDragCopy>();
        copy.Lift(Item, from: Rect.GetWorldCenter());
        return copy;
    }

    void OnDroppedOnTarget(Vector2 point)
    {
        if (Item.GetDroppedFeatureSet(Creator.Mannequin, point) is not { } change)
        {
            // A feature that is dropped on the wrong part of the figure makes a sound, and glides back.
            if (Creator.Mannequin.Covers(point)) AudioManager.Play(Creator.Sounds.SFX_ItemDrop);
            return;
        }

        dragged!.Vanish();
        dragged = null;
        Apply(change, Creator.Sounds.SFX_ItemDrop);
    }
}
