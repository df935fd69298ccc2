/*
 * Builds the buttons by which a tester walks the item catalogue and puts items into the open
 * place. Build wires each control to a delegate that reads the catalogue's current item or filter
 * at the tap, not when the page is built. The catalogue is game state, so the counter, the filter
 * button and the spawn buttons act on the same current item. The random filling runs on between
 * taps through a Repetition that the page holds, started by one button and stopped by another.
 */
namespace Quarn.Qa;

/// <summary>The page that browses all items, and spawns, stacks and combines them.</summary>
public sealed class ItemsPage : QAPage
{
    const int ItemsInARow = 3;
    const int NextItemsInARow = 10;
    const int Stacks = 2;
    const float SecondsBetweenRandomItems = 0.5f;

    [Authored] public Template PlufPuzzleItemsLoaderTemplate = null!;

    readonly Repetition filling = new();
    readonly CombinationParade combinations = new();

    static ItemCatalogue Catalogue => Game.State<ItemCatalogue>();

    protected override void Build(QAHelper list)
    {
        // Without a place nothing below is added, so no spawn button is offered where RequirePlace
        // says no.
        if (!RequirePlace(list)) return;

        list.Heading("Catalogue");
        list.Row(2);
        list.QAButton("Filter", Catalogue.ToggleFilter).Reads(() => $"Filter: {Catalogue.Filter}");
        list.QAInputField("Find by name", Catalogue.GoToNamed);
        list.MakeCounter("Item", step => Catalogue.Move(step, Catalogue.Filter), () => Catalogue.Current.Name);
        list.Row(3);
        list.QAButton("Spawn", () => Spawning.InRow([Catalogue.Current]), ToolColors.Green);
        list.QAButton($"Spawn {ItemsInARow}", SpawnObjectsInRow, ToolColors.Green);
        list.QAButton($"Spawn next {NextItemsInARow}", SpawnNextObjectsInRow, ToolColors.Green);

        list.Heading("In Game Debug");
        list.Row(2);
        list.QAButton("Gather all items", () => Spawning.Gather(InScene.DraggableItems));
        list.QAButton("Put all items into hand", Heaps.PutAllItemsOnOneCharacter);
        list.QAButton("Stack items", () => Heaps.StackObjects(Stacks));
        list.QAButton("Next combination", combinations.SpawnCombinable);
        list.QAButton("Fill scene with random items", FillSceneWithRandomItems, ToolColors.Red)
            .ChosenWhile(() => filling.IsRunning);
        list.QAButton("Stop scene being filled", filling.Stop, ToolColors.Red);
        list.QAButton("Spawn Pluf puzzle items", () => PlufPuzzleItemsLoaderTemplate.Instantiate());
    }

    static void SpawnObjectsInRow() => Spawning.InRow(Enumerable.Repeat(Catalogue.Current, ItemsInARow));

    /// <summary>
    /// Each Move steps the shared catalogue, so a second tap goes on where the first one ended. The
    /// sequence is lazy: the steps happen as InRow enumerates it, and enumerating it twice would
    /// move twenty steps instead of ten. OfType drops a null answer, so fewer than ten may appear.
    /// </summary>
    static void SpawnNextObjectsInRow() =>
        Spawning.InRow(Enumerable.Range(0, NextItemsInARow).Select(_ => Catalogue.Move(1, Catalogue.Filter)).OfType<Template>());

    /// <summary>
    /// One random item is dropped per half second, about two a second, until Stop is tapped.
    /// </summary>
    void FillSceneWithRandomItems() => filling.Start(Tool, SecondsBetweenRandomItems, () =>
        Spawning.Drop(Catalogue.GetRandomItem(ItemType.None)!, Spawning.GetRandomPositionOnScreen()));
}
