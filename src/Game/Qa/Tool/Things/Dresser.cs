/*
 * Works on the characters in place, without those on the shelf. Items come from the shared
 * ItemCatalogue and pass through PutOn, which sends clothing to the clothing spot and the rest to
 * a hat or mask spot. Only the haircut cursor is kept here.
 */
namespace Quarn.Qa;

/// <summary>Gives everybody in the place the next, or a random, haircut, outfit, hat or mask.</summary>
public sealed class Dresser
{
    static readonly CharacterHairCategoryEnum[] Styles =
        [CharacterHairCategoryEnum.Short, CharacterHairCategoryEnum.Crazy, CharacterHairCategoryEnum.Long];

    int nextHaircut;

    static ItemCatalogue Catalogue => Game.State<ItemCatalogue>();

    public static void PutNextOnEveryone(ItemType type)
    {
        // The cursor moves once for the whole group, so all get the same item. It is the
        // catalogue's own cursor, so its Current changes too. Null, when nothing matches, changes
        // nobody.
        var next = Catalogue.Move(1, type);
        foreach (var character in InScene.Characters) PutOn(character, next, type);
    }

    public static void RandomiseCharactersOnScene(bool withMasks)
    {
        ItemType[] types = withMasks ? [ItemType.Mask, ItemType.Hats, ItemType.Clothing] : [ItemType.Hats, ItemType.Clothing];
        foreach (var character in InScene.Characters)
        {
            var hair = character.FrontHairSpot;
            // The style is picked before the haircut, so a style is not favoured for having many
            // haircuts.
            hair.ChangeHair(Game.Random.Pick(Haircuts(Game.Random.Pick(Styles))), react: false);
            var model = Game.Random.Pick(Catalogue.Characters).Root.Need<Character>();
            hair.ChangeColor(model.FeatureSet.HairColor.Color, HairSpot.DyeTypeEnum.Real, react: false);
            foreach (var type in types) PutOn(character, Catalogue.GetRandomItem(type), type);
        }
    }

    /// <summary>Each call shows the next of all haircuts: the short ones, the crazy ones, the long ones.</summary>
    public void ChangeHairOnAllCharacters()
    {
        var all = Styles.SelectMany(Haircuts).ToList();
        foreach (var character in InScene.Characters) character.FrontHairSpot.ChangeHair(all[nextHaircut], react: true);
        nextHaircut = (nextHaircut + 1) % all.Count;
    }

    static List<CharacterFeatureHairAsset> Haircuts(CharacterHairCategoryEnum style) =>
        [.. CharacterFeatureHub.GetSharedInstance().Haircuts(style)];

    static void PutOn(Character character, Template? template, ItemType type)
    {
        if (template is null) return;

        if (type == ItemType.Clothing) PutClothingOn(character.MyClothingSpot, template);
        else Replace(type == ItemType.Hats ? character.HatSpot : character.MaskSpot, template);
    }

    static void Replace(WearSpot spot, Template template)
    {
        // Looped over a copy, since destroying what is worn may change the list.
        foreach (var old in spot.Worn.ToArray()) OvraDestroyer.Destroy(old);
        var item = template.SpawnUnique(spot.Node.Position2D).Need<Item>();
        // By the end of the frame the old item has left the spot and the new one has started.
        Spawning.AtEndOfFrame(item, () => item.AttachTo(spot.Node));
    }

    static void PutClothingOn(ClothingSpot spot, Template template)
    {
        // Asked of the template before anything is spawned, so a refusal leaves the old clothing
        // on.
        if (!spot.Accepts(template.Root.Need<Item>().ClothingComponent)) return;

        // Noted before PutOn gives the spot its new clothing, so that the old piece is the one
        // destroyed.
        var old = spot.CurrentClothingObject;
        spot.PutOn(template.SpawnUnique(spot.Node.Position2D).Need<Item>());
        if (old is not null) OvraDestroyer.Destroy(old);
    }
}
