namespace Quarn.Creator;

/// <summary>Shows one item of the palette, and applies it on a tap.</summary>
public abstract class AvatarPaletteButton : VornButton
{
    public AvatarPaletteItem Item { get; private set; } = null!;

    /// <summary>The item's place in the list; null while it shows none.</summary>
    public int? Index { get; private set; }

    [Reported] public bool IsSelected => Item.IsSelected();

    protected static AvatarInterfaceManager Creator => AvatarInterfaceManager.Instance;

    protected AvatarMenuGroup Group { get; private set; } = null!;

    public virtual void SetItem(AvatarPaletteItem item, int index, AvatarMenuGroup group)
    {
        EndTouch();
        Node.Active = true;
        Index = index;
        Item = item;
        Group = group;
        Node.Name = item.Name;
        OnMannequinChanged();
    }

    public virtual void SetSize(Vector2 size) => Size = size;

    /// <summary>Shows the item anew, for the character has changed.</summary>
    public void OnMannequinChanged()
    {
        SetSelected(IsSelected);
        UpdatePreview();
    }

    /// <summary>Hides it until it is given another item.</summary>
    public virtual void CleanUp()
    {
        EndTouch();
        Node.Active = false;
        Index = null;
    }

    // An upright pan is the list's.
    public override TouchType GetRespondsToTouchTypesMask() => TouchType.Tap | TouchType.HorizontalPan;

    public override void TouchEnded(VornInternalTouch touch)
    {
        Apply(Item.GetFeatureSet(), GetTappedSoundEffect());
        base.TouchEnded(touch);
    }

    protected abstract void SetSelected(bool selected);

    protected abstract void UpdatePreview();

    // A finger may still be down when another has gone back to the slots, and the character is stored.
    protected static void Apply(AvatarFeatureSet change, SoundClip? sound)
    {
        if (Creator.State != InterfaceState.Customization) return;

        Creator.Draft.ApplyFeatureSet(change);
        AudioManager.Play(sound);
    }

    SoundClip? GetTappedSoundEffect() =>
        Item is AvatarPaletteResetItem ? Creator.Sounds.SFX_ButtonResetSelection : Creator.Sounds.SFX_ItemSelect;
}
