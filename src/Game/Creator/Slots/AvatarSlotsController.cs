namespace Quarn.Creator;

/// <summary>The slots as numbers: whose each is, what it holds, and which has the focus.</summary>
public sealed class AvatarSlotsController
{
    public const int NoSlot = -1;

    readonly List<IDcomponent> ids = UserCreatedCharacterReferences.GetSharedInstance().References.ConvertAll(slot => slot.Id!);

    public event Action<int>? OnFocusedSlotChanged;

    public int SlotCount => ids.Count;

    public int FocusedSlot { get; private set; }

    public bool AreAllEmpty => !ids.Exists(Avatars.HasSaveDataForCharacter);

    static AvatarSerializationManager Avatars => AvatarSerializationManager.GetSharedInstance();

    public IDcomponent CharacterID(int slot) => ids[slot];

    public int SlotOf(IDcomponent characterID) => ids.IndexOf(characterID);

    public AvatarFeatureSet? FeatureSet(int slot) => Avatars.GetSaveDataForCharacterID(ids[slot]);

    public bool IsOccupied(int slot) => slot != NoSlot && Avatars.HasSaveDataForCharacter(ids[slot]);

    /// <summary>The first empty slot from this one on, walking by the step; else <see cref="NoSlot"/>.</summary>
    public int NearestEmpty(int from, int step)
    {
        for (var slot = from; slot >= 0 && slot < SlotCount; slot += step)
            if (!IsOccupied(slot)) return slot;
        return NoSlot;
    }

    public void SetFocusedSlot(int slot)
    {
        if (slot < 0 || slot >= SlotCount) slot = NoSlot;
        if (slot == FocusedSlot) return;

        FocusedSlot = slot;
        OnFocusedSlotChanged?.Invoke(slot);
    }

    /// <summary>The first tap on a slot focuses it, and the second opens it.</summary>
    public void SelectSlot(int slot, bool forceSelect)
    {
        var creator = AvatarInterfaceManager.Instance;
        if (creator.State != InterfaceState.Slots || creator.IsTransitioning) return;

        var opens = forceSelect || slot == FocusedSlot;
        SetFocusedSlot(slot);
        if (opens) creator.TransitionToCustomizationScreen(slot);
        AudioManager.Play(opens ? creator.Sounds.SFX_SlotEnter : creator.Sounds.SFX_ButtonCategoryPress);
    }
}
