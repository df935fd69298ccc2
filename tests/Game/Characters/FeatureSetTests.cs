/*
 * Checks a character's look in two ways: its stored bytes, whose order and length saved games
 * depend on, and the rules for laying one look over another. Both end by comparing whole looks, so
 * a field that changed unasked fails as well.
 */
using Category = Quarn.Characters.CharacterFeatureCategoryEnum;

namespace Quarn.Tests;

public sealed class FeatureSetTests
{
    static readonly Color32 Red = new(200, 10, 20);
    static readonly Color32 Blue = new(10, 20, 200);

    [Fact]
    public void A_look_is_stored_in_177_bytes_without_its_floating()
    {
        CharacterFeatureSet look = new()
        {
            Age = AgeSetting.Old,
            SkinColor = Red,
            FacialHairColor = Blue,
            TorsoBackID = new(77),
        };
        // Each category gets its own number, so a swapped pair would show. TorsoBackID keeps its
        // 77 and is therefore no part of this loop.
        foreach (var category in Enum.GetValues<Category>()) look.SetFeatureByCategory(category, new(100 + (int)category));

        var file = new MemoryStream();
        (look with { IsFloating = true }).Save(new(file));
        var bytes = file.ToArray();

        Assert.Equal(177, bytes.Length);
        Assert.Equal([4, 108, 77, 127], new[] { bytes[0], bytes[1], bytes[65], bytes[113] }); // Age, hair, torso's back, mask.
        Assert.Equal([1, 200, 10, 20, 255, 1, 200, 10, 20, 255], bytes[117..127]);
        Assert.Equal([1, 10, 20, 200, 255], bytes[172..]);

        bytes[118] = 0; // Of the skin's two slots, the second counts.
        // Load must leave the bob height alone, and the floating that was set when saving must not
        // come back.
        var read = new CharacterFeatureSet { FloatingBobHeight = 2f };
        read.Load(new(new MemoryStream(bytes)));
        Assert.Equal(look with { FloatingBobHeight = 2f }, read);
    }

    [Fact]
    public void A_look_laid_over_another_keeps_replaces_and_clears()
    {
        CharacterFeatureSet look = new()
        {
            Age = AgeSetting.Kid,
            HairID = new(1),
            EyesID = new(2),
            NoseID = new(3),
            SkinColor = Red,
        };

        look.OverrideWithFeatureSet(new()
        {
            EyesID = new(9),
            NoseID = FeatureId.Clear,
            SkinColor = new(false, Blue),
            HairColor = Blue,
            IsFloating = true,
        });

        // An unset hair keeps 1, eyes become 9, Clear empties the nose, a colour flagged false
        // leaves the red skin, and floating is not carried over.
        Assert.Equal(new() { Age = AgeSetting.Kid, HairID = new(1), EyesID = new(9), SkinColor = Red, HairColor = Blue }, look);
    }
}
