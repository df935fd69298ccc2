/*
 * Lets a tester pick a character from the catalogue, spawn one or the whole cast, and change the
 * looks of those present. The chosen character is an index kept in the page, which the counter
 * moves and the spawn button reads at the tap. Changes of looks go through Dresser, either once
 * per tap or repeatedly while the page's Repetition runs.
 */
namespace Quarn.Qa;

/// <summary>The page that spawns characters, and dresses all who are in the place.</summary>
public sealed class PeoplePage : QAPage
{
    const float DistanceBetweenCharacters = 2.5f;
    const float SecondsBetweenRandomLooks = 2f;

    readonly Dresser dresser = new();
    readonly Repetition randomising = new();
    /// <summary>
    /// An index into Cast, which must not be empty: the counter's text and the spawn button both
    /// index it directly.
    /// </summary>
    int currentCharacter;

    static List<Template> Cast => Game.State<ItemCatalogue>().Characters;

    protected override void Build(QAHelper list)
    {
        if (!RequirePlace(list)) return;

        list.Heading("Catalogue");
        list.MakeCounter("Character", ShowNextCharacter, () => Cast[currentCharacter].Name);
        list.Row(3);
        list.QAButton("Spawn", () => Spawning.InRow([Cast[currentCharacter]]), ToolColors.Green);
        // The spacing of 2.5 is passed for the whole cast, while a single character takes InRow's
        // default.
        list.QAButton("Spawn everyone", () => Spawning.InRow(Cast, DistanceBetweenCharacters), ToolColors.Red);
        list.QAButton("Gather everyone", () => Spawning.Gather(InScene.Characters));

        list.Heading("Looks");
        list.Row(2);
        list.QAButton("Change Hair on everyone", dresser.ChangeHairOnAllCharacters);
        list.QAButton("Change Clothes on everyone", () => Dresser.PutNextOnEveryone(ItemType.Clothing));
        list.QAButton("Change Hats on everyone", () => Dresser.PutNextOnEveryone(ItemType.Hats));
        list.QAButton("Change Masks on everyone", () => Dresser.PutNextOnEveryone(ItemType.Mask));
        list.QAButton("Randomise everyone", () => Dresser.RandomiseCharactersOnScene(withMasks: true));
        list.QAButton("Keep randomising", RepeatRandomCharacterCustomization).ChosenWhile(() => randomising.IsRunning);
    }

    /// <summary>
    /// Adding Count keeps the sum from going negative when stepping down: with 5 characters, index
    /// 0 and step -1 give (0 - 1 + 5) % 5 = 4, the last one.
    /// </summary>
    void ShowNextCharacter(int step) => currentCharacter = (currentCharacter + step + Cast.Count) % Cast.Count;

    void RepeatRandomCharacterCustomization()
    {
        // The same button starts and stops the repetition. The repeated change leaves masks out,
        // unlike the single one above.
        if (randomising.IsRunning) randomising.Stop();
        else randomising.Start(Tool, SecondsBetweenRandomLooks, () => Dresser.RandomiseCharactersOnScene(withMasks: false));
    }
}
