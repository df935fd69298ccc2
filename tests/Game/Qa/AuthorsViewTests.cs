/*
 * Checks two things that authors rely on when they change content: how edited places meet a saved
 * game, and which kinds of component no place leads to. The first test changes a saved world,
 * edits the text of its Kitchen and starts again. The second lays small files over the shipped
 * content and asks UnplacedKinds what remains.
 */
namespace Quarn.Tests;

public class AuthorsViewTests
{
    [Fact]
    public void What_was_moved_in_the_file_stands_there_and_all_else_stays_where_the_child_left_it()
    {
        using var world = new SavedWorld();
        world.Put("Cup", null, 8, -1);
        world.Put("Jug", "Lower", -3, 0);
        world.Enter("Garden");
        // The Tray's record now lies in the Garden, so the author's edit below competes with a
        // move to another place and not just within the Kitchen.
        world.Records.Move((SerializableBaseCC)world.Records["Kitchen"].Records.Single(IsTray), "Garden", Vector2.Zero);

        // The Cupboard goes from -3 to -6 and the Tray from [4, -3] to [5, -2]. Cup and Jug are
        // not edited, so they must keep what was saved.
        world.Author(SavedWorld.Kitchen.Replace("[-3, 0]", "[-6, 0]").Replace("[4, -3]", "[5, -2]"));
        world.StartWithChangedContent();

        Assert.Equal(new(-6, 0), world["Cupboard"].Node.Position2D);
        Assert.Equal(new(5, -2), world["Tray"].Node.Position2D);
        Assert.Equal(new(8, -1), world["Cup"].Node.Position2D);
        Assert.Equal(world["Lower"], world["Jug"].Holder);
        world.Enter("Garden");
        // The Tray is back in the Kitchen, so its record here has to be gone, or there would be
        // two.
        Assert.False(SavedWorld.Has("Tray"));

        static bool IsTray(SerializableInternalCC record) => record.Id.FindPlaced()?.Name == "Tray";
    }

    [Fact]
    public void A_kind_is_placed_once_a_house_leads_to_it_even_through_a_door_and_a_spawner()
    {
        // The chain is House, Porch, the door to Cellar, the spawner in its Box, and Glass, which
        // carries the LanguageButton. If one link is not followed, the kind is reported as
        // unplaced.
        const string porch = """Door: { is: Prop, drawing: "Playset/picture-cat", LoadSceneButton: { SceneName: Cellar } }""";
        const string places = """
            "Locations/Porch": { kind: PlaysetSceneMetadata }
            "Locations/Cellar": { kind: PlaysetSceneMetadata }
            """;
        const string house = """House: { MapLocationButton: { SceneTitle: Porch } }""";

        // Only a trying room has such a button.
        Assert.Contains(typeof(LanguageButton), Unplaced("Sea: {}"));
        Assert.DoesNotContain(typeof(LanguageButton), Unplaced(house));

        // Just the map differs between the two calls. The list is filled before the game is
        // disposed of, and the game goes before the folder that holds its data.
        static List<Type> Unplaced(string map)
        {
            using var data = new TemporaryFolder();
            var content = TestGame.With(
                TestGame.Shipped,
                ("settings/places/test.quarn", places),
                ("scenes/GlobalMap.quarn", map),
                ("scenes/Porch.quarn", porch),
                ("scenes/Cellar.quarn", """Box: { Item: { SpawnerComponent: { SpawnObjectTemplateReferences: Glass } } }"""),
                ("templates/test.quarn", "Glass: { LanguageButton: {} }"));
            using var game = new Game(new(content, data.Folder) { IsPlaying = false });
            return [.. Quarn.ContentBuilder.UnplacedKinds.Find()];
        }
    }
}
