/*
 * Sends usage events through Facade for one visit to the creator. Start notes the time and reports
 * the entry, and Removed reports the exit with the time spent. In between, AvatarInterfaceManager
 * calls the two tracking methods when it stores or deletes a character, and this component reads
 * the manager's defaults and slots to describe that character.
 */
using Category = Quarn.Characters.CharacterFeatureCategoryEnum;
using Quarn.Navigation;

namespace Quarn.Creator;

/// <summary>Reports visits to the creator, and the characters that are stored and deleted in it.</summary>
public sealed class CreatorToolsEventTracker : Component
{
    const string ToolName = "Character Creator Tool";
    const string Customization = "Character Customization";

    /// <summary>
    /// Entries are reported in this order. Skin is absent, for it has a colour but no feature here,
    /// and is added before the loop.
    /// </summary>
    static readonly (string Key, Category Category, AvatarColorCategory Colors)[] ReportedFeatures =
    [
        ("Arm Left", Category.ArmLeft, AvatarColorCategory.None),
        ("Arm Right", Category.ArmRight, AvatarColorCategory.None),
        ("Leg Left", Category.LegLeft, AvatarColorCategory.None),
        ("Leg Right", Category.LegRight, AvatarColorCategory.None),
        ("Hair", Category.Hair, AvatarColorCategory.Hair),
        ("Facial Hair", Category.Beard, AvatarColorCategory.FacialHair),
        ("Nose", Category.Nose, AvatarColorCategory.Nose),
        ("Eyebrows", Category.Eyebrows, AvatarColorCategory.Eyebrows),
        ("Freckles", Category.Freckles, AvatarColorCategory.Freckles),
        ("Blush", Category.Blush, AvatarColorCategory.Blush),
        ("Wrinkles", Category.Wrinkles, AvatarColorCategory.Wrinkles),
        ("Eyes", Category.Eyes, AvatarColorCategory.None),
        ("Mouth", Category.Mouth, AvatarColorCategory.None),
        ("Clothing", Category.Clothes, AvatarColorCategory.None),
        ("Hat", Category.Hat, AvatarColorCategory.None),
        ("Mask", Category.Mask, AvatarColorCategory.None),
    ];

    float startTime;

    AvatarInterfaceManager Creator => Node.Need<AvatarInterfaceManager>();

    /// <summary>The usual limbs, and features that the character does not have, are left out.</summary>
    public void TrackSaveCharacterEvent(AvatarFeatureSet avatar)
    {
        List<(string, object)> info = [("Action", "Save"), SlotOf(avatar.CharacterID), ("Body Type", $"{avatar.Age}")];
        AddColor("Skin", AvatarColorCategory.Skin);
        // The defaults depend on age, so a limb is compared with the one that a new character of
        // the same age begins with.
        var usual = Creator.Defaults.For(avatar.Age);
        foreach (var (key, category, colors) in ReportedFeatures)
        {
            var id = avatar.CharacterFeatureSet.GetFeatureByCategory(category);
            if (category.IsLimb() && id == usual.GetFeatureByCategory(category)) continue;
            // Leaving here also skips AddColor, so a colour still selected for a missing feature
            // is not reported.
            if (CharacterFeatureHub.GetSharedInstance().GetCharacterFeature(id) is not { } feature) continue;

            info.Add((key, feature.Name));
            AddColor(key, colors);
        }
        Facade.TrackEvent(Customization, [.. info]);

        void AddColor(string key, AvatarColorCategory colors)
        {
            // A category with no selected colour adds nothing; a chosen hair colour goes in under
            // "Hair Color".
            if (avatar.GetSelectedColorByCategory(colors) is { } chosen) info.Add(($"{key} Color", chosen.ColorSwatch.ID));
        }
    }

    public void TrackDeleteCharacterEvent(IDcomponent characterID) =>
        Facade.TrackEvent(Customization, ("Action", "Delete"), SlotOf(characterID));

    protected override void Start()
    {
        startTime = Game.Time.Now;
        var progress = KeepBannerInfoAcrossScenes.GetCCBannerLastSavedProgressAsString();
        var entryPoint = $"{LoadingManager.PreviousSceneName} ({progress})";
        Facade.TrackEvent("Tool Entry", ("Tool Name", ToolName), ("Entry Point", entryPoint));
    }

    /// <summary>
    /// The cast drops the fraction, so 75.9 seconds of game time are reported as "75".
    /// </summary>
    protected override void Removed() =>
        Facade.TrackEvent("Tool Exit", ("Tool Name", ToolName), ("Duration", $"{(int)(Game.Time.Now - startTime)}"));

    /// <summary>Counted from 1, or -1 for a character without a slot.</summary>
    (string, object) SlotOf(IDcomponent characterID)
    {
        // The first slot has index 0 and is reported as "Slot 1"; an index of -1 is kept, giving
        // "Slot -1".
        var index = Creator.SlotsController.SlotOf(characterID);
        return ("Character Slot", $"Slot {(index < 0 ? index : index + 1)}");
    }
}
