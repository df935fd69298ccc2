/*
 * Spawns whatever content templates can be dragged and carried between places, in a bare outdoor
 * scene, and checks that saved items return after a reload. The theory deals the templates out by
 * index over six cases, each with a game of its own. Within a case they go in batches: spawn, tap
 * and drag, wait, note the ids, load the place again, compare, and clear it for the next batch.
 */
namespace Quarn.Tests;

/// <summary>Whatever a child can carry off works far from the place that it was made for.</summary>
public sealed class TravellingThingsTests
{
    const int Shares = 6, AtOnce = 40;

    public static TheoryData<int> EachShare => [.. Enumerable.Range(0, Shares)];

    [Theory]
    [MemberData(nameof(EachShare))]
    public void Every_kind_can_be_tapped_carried_and_saved_in_an_empty_room(int share)
    {
        using var game = new TestGame(
            ("scenes/Bare.quarn", """
                Bare: { is: "Play scene", right: 170 }
                Lawn: { is: Outdoors, left: 0, right: 170, ground: "Kit/ground-lawn" }
                """),
            ("settings/places/bare.quarn", "\"Locations/Bare\": { kind: PlaysetSceneMetadata }"));
        game.Robot.Play("goto \"Bare\"");
        var names = Game.Content.Templates.Where((_, index) => index % Shares == share)
            .Where(template => template.Root.Get<Item>() is
            { Drag.Enabled: true, IsTransferableBetweenLocationsThroughCharacter: true })
            .Select(template => template.Name).ToList();
        Assert.NotEmpty(names);

        foreach (var batch in names.Chunk(AtOnce))
        {
            // The last of 40 things stands at x = 5 + 4 * 39 = 161, still inside the right end of
            // 170.
            var things = batch
                .Select((name, index) => Game.Content.Template(name).SpawnUnique(new(5f + 4f * index, -5f))).ToList();
            game.Step(2);
            foreach (var thing in things) Use(game, thing);
            game.Session.Wait(2f);

            var left = Ids();
            game.Robot.Play("goto \"Bare\"");
            // Checks one way only: an id that is gone fails, while a new one from a tap does not.
            Assert.Empty(left.Except(Ids()));
            foreach (var item in Item.AllItemsInScene.Where(item => item.Node.Parent is null).ToList())
                OvraDestroyer.Destroy(item.Node);
        }
    }

    static void Use(TestGame game, Node thing)
    {
        if (thing.OrNull() is not { ActiveInTree: true }) return; // It has wrapped itself, or burst.

        // The camera has to move first, as the finger's place below is in screen coordinates.
        ScrollingBackground.GetInstance()!.SetCameraPosClampedToScene(thing.X, 0f);
        var (fingers, place) = (new Fingers(game.Session), Game.MainCamera!.WorldToScreen(Things.BoxOf(thing).Center));
        fingers.Down(1, place);
        fingers.Up(1);
        fingers.Down(1, place);
        fingers.Move(1, () => place + new Vector2(30f, 60f), 0.1f);
        fingers.Up(1);
    }

    static List<string> Ids() =>
        [.. Item.AllItemsInScene.Where(item => item.MySaveState.IsSaved)
            .Select(item => $"{item.Node.AuthoredName} {item.Id}")];
}
