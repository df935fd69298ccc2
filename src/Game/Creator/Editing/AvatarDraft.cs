namespace Quarn.Creator;

/// <summary>
/// The character that is being edited. It has a look as a baby and one for all other ages,
/// which share hair, headwear and colours.
/// </summary>
public sealed class AvatarDraft(AvatarDefaults defaults)
{
    AvatarFeatureSet babyFeatureSet, adultFeatureSet;
    bool isBaby;

    public event Action<AvatarFeatureSet>? OnChanged;

    public AvatarDefaults Defaults => defaults;

    public AvatarRandomization Randomizer { get; } = new(defaults);

    /// <summary>The look that is shown.</summary>
    public AvatarFeatureSet FrontFeatureSet => Front;

    /// <summary>It differs from what is stored, or may. A new character counts as changed.</summary>
    public bool IsFeatureSetChanged { get; private set; }

    ref AvatarFeatureSet Front => ref isBaby ? ref babyFeatureSet : ref adultFeatureSet;

    ref AvatarFeatureSet Back => ref isBaby ? ref adultFeatureSet : ref babyFeatureSet;

    /// <summary>Opens the stored avatar as it looks in play by now, or else a new one of random age and colours.</summary>
    public void LoadCharacterForEditing(IDcomponent characterID)
    {
        ResetFeatureSets(characterID);
        var stored = AvatarSerializationManager.GetSharedInstance().GetSaveDataForCharacterID(characterID);
        var avatar = stored ?? Randomizer.RandomizeColors(new(defaults.For(AvatarRandomization.RandomAge())));
        avatar.ApplyCurrentOverrides();
        ApplyFeatureSet(avatar);
        IsFeatureSetChanged = stored is null;
    }

    public AvatarFeatureSet GetFeatureSet(AgeSetting age) =>
        age switch { AgeSetting.None => Front, AgeSetting.Baby => babyFeatureSet, _ => adultFeatureSet };

    public FeatureId GetSelectedFeatureID(CharacterFeatureCategoryEnum category) =>
        Front.CharacterFeatureSet.GetFeatureByCategory(category);

    /// <summary>The one way in which the character changes. The set need name only what is to change.</summary>
    public void ApplyFeatureSet(AvatarFeatureSet change)
    {
        if (change.Age != AgeSetting.None) isBaby = change.Age == AgeSetting.Baby;
        Front.OverrideWithFeatureSet(change);
        Back.TransferAgeIndependentFeatures(from: Front);
        IsFeatureSetChanged = true;
        OnChanged?.Invoke(Front);
    }

    /// <summary>The other age group gets a random look too.</summary>
    public void ApplyRandomizedFeatureSet(AvatarFeatureSet random)
    {
        isBaby = random.Age == AgeSetting.Baby;
        var otherAge = isBaby ? Game.Random.Pick([AgeSetting.Kid, AgeSetting.Adult]) : AgeSetting.Baby;
        Back.OverrideWithFeatureSet(Randomizer.RandomizeFeatureSet(otherAge));
        ApplyFeatureSet(random);
    }

    /// <summary>Stores the character if it was changed, which sends it back to the sidewalk at the next save.</summary>
    public void SaveCustomizationChanges()
    {
        if (!IsFeatureSetChanged) return;

        IsFeatureSetChanged = false;
        AvatarSerializationManager.GetSharedInstance().SaveAvatarData(Front, resetInstantiatedAvatar: true);
    }

    void ResetFeatureSets(IDcomponent characterID)
    {
        babyFeatureSet = new(defaults.For(AgeSetting.Baby)) { CharacterID = characterID };
        adultFeatureSet = new(defaults.For(AgeSetting.Adult)) { CharacterID = characterID };
    }
}
