namespace Quarn.Locations;

/// <summary>Scissors or a razor: an item that shortens the hair, or takes off the beard, that it is held to.</summary>
public sealed class HairTrimmer : Component, IUpdate
{
    const float SecondsToTrim = 0.7f; // Longer than it takes to carry it past a head.

    /// <summary>What must touch the hair, or the face.</summary>
    [Authored] public CollisionArea Blade = null!;

    /// <summary>Ever shorter haircuts. Long hair is cut to the first, and any other short hair to the second.</summary>
    [Authored] public CharacterFeatureHairAsset[] Haircuts = [];

    [Authored] public bool Shaves;

    /// <summary>An effect, which takes the hair's colour.</summary>
    [Authored] public Template? Clippings;

    HairSpot? touched;
    float secondsTouched;

    Item Tool => field ??= Node.Need<Item>();

    public void Update(float dt)
    {
        var hair = Tool.Drag.IsDragging ? FindFrontmostToTrim() : null;
        if (hair != touched)
        {
            secondsTouched = 0f;
            if (hair is not null) Tool.StatelessTappable.OnTap(); // Snips or buzzes, to show that it has begun.
        }
        touched = hair;
        if (hair is null) return;

        secondsTouched += dt;
        if (secondsTouched >= SecondsToTrim) Trim(hair);
    }

    HairSpot? FindFrontmostToTrim()
    {
        HairSpot? found = null;
        foreach (var hair in HairSpot.AllHairSpots)
            if (WouldTrim(hair) && (found is null || hair.Node.Z <= found.Node.Z)) found = hair;
        return found;
    }

    bool WouldTrim(HairSpot hair) => Shaves
        ? hair.Hairdo.Beard is not null && Blade.Touches(hair.Node.GetInParents<Character>()!.MaskSpot.Node.Get<CollisionArea>())
        : Blade.Touches(hair.Hairea) && ShorterThan(hair.Hairdo.Hair) is not null;

    // What takes no dye is no hair to cut: a bald head, or a scarf.
    CharacterFeatureHairAsset? ShorterThan(CharacterFeatureHairAsset? haircut)
    {
        if (haircut is not { CanDye: true }) return null;

        var place = Array.IndexOf(Haircuts, haircut);
        var next = place >= 0 ? place + 1 : haircut.HairCategory == CharacterHairCategoryEnum.Short ? 1 : 0;
        return next < Haircuts.Length ? Haircuts[next] : null;
    }

    void Trim(HairSpot hair)
    {
        touched = null;
        Makeover.Show(Clippings, Shaves ? hair.Node.Parent! : hair.Node, hair.CurrentColor);
        if (Shaves) hair.ChangeBeard(null, react: true);
        else hair.ChangeHair(ShorterThan(hair.Hairdo.Hair), react: true);
    }
}
