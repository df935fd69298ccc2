/*
 * Holds the clips the creator plays, such as SFX_SlotClear when a slot is emptied; each may be
 * null.
 */
namespace Quarn.Creator;

/// <summary>The creator's sounds.</summary>
public sealed class ResourcePackageCharacterCreatorUI : Asset
{
    [Authored] public SoundClip? SFX_ButtonCategoryPress, SFX_SubCategoryOpen, SFX_ButtonBack, SFX_ButtonRandom;
    [Authored] public SoundClip? SFX_ItemSelect, SFX_ItemDrop, SFX_ButtonResetSelection;
    [Authored] public SoundClip? SFX_SlotEnter, SFX_SlotClear;
}
