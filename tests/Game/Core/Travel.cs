/*
 * Sets up a game with a few places to move between and stands in for its world save, so that tests
 * can see when saving, loading and destroying are asked for. The constructor builds the game and
 * makes itself the GameManager's WorldSave; from then on each request adds a line to Asked, mostly
 * with the name of the current scene. Enter, Tap and PressEscape act as the player would, and
 * Arrive waits for the next place to open.
 */
namespace Quarn.Tests;

/// <summary>A small product with two locations, whose world save only writes down what it is asked.</summary>
public sealed class Travel : IWorldSave, IDisposable
{
    const string Product = """
        product: { kind: ProductInfo, Scenes: [Intro, Start, GlobalMap, "Locations/Park", "Locations/Shop", "Locations/Unbuilt"] }
        """;

    /// <summary>
    /// Both Park and Shop use this text, so in either of them the Door leads to Park and the Sign
    /// to Shop.
    /// </summary>
    const string Location = """
        Camera: { Camera: {} }
        Basics: { is: "Play scene basics" }
        Toy: { ComponentContainer: {}, CollisionArea: {}, TouchInputParser: { CBArea: "." } }
        Door: {
          at: [5, 0], CollisionArea: {}, TouchInputParser: { CBArea: "." }
          EffectObject: { StatelessTappable: { Enabled: true } }, LoadSceneButton: { SceneName: Park }
        }
        Signs: { Canvas: {}, children: {
          Sign: {
            is: View, anchor: UpperRight, width: 2, height: 2
            VornButton: {}, LoadSceneButtonListener: { SceneName: Shop }
          }
        } }
        """;

    /// <param name="files">Replace those of the same name.</param>
    public Travel(params (string Name, string Text)[] files)
    {
        Game = new([
            ("settings/product.quarn", Product), ("scenes/Park.quarn", Location), ("scenes/Shop.quarn", Location), .. files]);
        // Only possible once the game exists; what it asks during its own construction is not
        // recorded.
        GameManager.Instance.WorldSave = this;
    }

    public TestGame Game { get; }

    public List<string> Asked { get; } = [];

    public string? SavedWorldKey { get; set; }

    public bool SavingFails { get; set; }

    public void Enter(string title)
    {
        SceneExit.EnterAsFromMap(title);
        Arrive();
    }

    /// <summary>Waits until a place takes touches, and tells which.</summary>
    public string Arrive()
    {
        // Lets a requested change of place begin first, as the place being left could otherwise
        // end the wait at once.
        Game.Step();
        Game.WaitUntil("a place takes touches", () => LoadingManager.PlaceTakesTouches);
        return PlaysetPlugin.CurrentSceneName;
    }

    public void Tap(float x, float y)
    {
        // Down and up arrive before the same step, making the shortest possible tap.
        Game.World.Input.FingerDown(9, new(x, y));
        Game.World.Input.FingerUp(9, new(x, y));
        Game.Step(2);
    }

    public void PressEscape()
    {
        Game.World.Input.KeyChanged(Key.Escape, true);
        Game.World.Input.KeyChanged(Key.Escape, false);
        Game.Step(2);
    }

    public void Dispose() => Game.Dispose();

    void IWorldSave.LoadWorld() => Asked.Add($"load {PlaysetPlugin.CurrentSceneName}");

    void IWorldSave.SaveWorld(bool isPause)
    {
        // Thrown before the entry is added, so a failed save does not show up in Asked.
        if (SavingFails) throw new IOException("The disk is full");

        Asked.Add($"{(isPause ? "pause" : "save")} {PlaysetPlugin.CurrentSceneName}");
    }

    IEnumerator<Wait> IWorldSave.SaveDuringPlay()
    {
        // Being an iterator, this runs only when the caller first advances it; a mere call leaves
        // no entry.
        Asked.Add($"quiet save {PlaysetPlugin.CurrentSceneName}");
        yield break;
    }

    void IWorldSave.DestroyWorldData(bool withJoinedFiles) => Asked.Add(withJoinedFiles ? "destroy all" : "destroy");
}
