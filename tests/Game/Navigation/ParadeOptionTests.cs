/*
 * Builds a small parade from settings text and checks two of its options: pets that start switched
 * on, and held things that behave as if dragged.
 */
namespace Quarn.Tests;

public sealed class ParadeOptionTests
{
    [Fact]
    public void A_parade_can_switch_its_pets_on_and_drag_what_its_walkers_hold()
    {
        using var game = TestGame.In("""
            Sounds: { is: "General package" }
            Parade: { children: {
              People: { StartScreenCharacters: {
                EndPosition: [3, 0], CharacterStrings: [{ Character: Mina }], PropStrings: Sponge, SimulateDragging: true
              } }
              Pets: { StartScreenPets: { EndPosition: [3, 0], Pets: "Switching dog", PetsStartTapped: true } }
            } }
            """, """
            "Switching dog": { is: Beagle, Pet: { StatelessTappable: { Enabled: false }, Tappable: { Enabled: true } } }
            """);
        game.Step(5);
        // Counting starts after five steps of settling. Simulated dragging must then report the
        // sponge as carried along once a step, hence ten times in ten steps.
        var moves = 0;
        var sponge = (Item)Game.Scenes.Find<StartScreenCharacters>()!.Walkers[0].Arms.Left!.Hand.CurrentObject!;
        sponge.OnCarriedAlong += _ => moves++;
        game.Step(10);
        Assert.Equal(10, moves);
        Assert.True(Game.Scenes.Find<Pet>()!.Tappable.IsOn);
    }
}
