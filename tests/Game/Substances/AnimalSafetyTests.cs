/*
 * Checks that a snail in a mug protects it from coating and from boiling. Both tests also run the
 * same steps without the snail, to prove that the effect would otherwise happen.
 */
using static Quarn.Tests.Household;

namespace Quarn.Tests;

public sealed class AnimalSafetyTests
{
    const string Things = """
        Snail: { is: Snail, at: [3, -5.5] }
        Mug: { is: "Red cup", at: [5, -5.5] }
        Fire: { is: "Camp fire", at: [12, -4.5] }
        Frost: { is: "Frost hat", at: [19, -5.5] }
        Slime: { is: "Slime mask", at: [20.5, -5.5] }
        """;

    static Item Snail => Thing("Snail");

    [Theory]
    [InlineData("drag 'Frost' 'Mina/HatSpot'; wait 1; drag 'Mug' 'Mina/LeftHand'; wait 3")]
    [InlineData("drag 'Slime' 'Mina/MaskSpot'; wait 1; drag 'Mug' 'Mina/LeftHand'; wait 3")]
    public void No_hat_or_mask_coats_a_snail_in_a_mug(string script)
    {
        // The run without a snail is the control: there the mug must end up inactive, so the
        // expected ActiveInTree is simply hasSnail.
        foreach (var hasSnail in new[] { false, true })
        {
            using var home = new Household(Person("Mina", 16f), Things);
            home.Do($"{(hasSnail ? "drag 'Snail' 'Mug'; expect 'Snail' in 'Mug';" : "")} {script}");
            Assert.Equal(hasSnail, Thing("Mug").Node.ActiveInTree);
        }
    }

    [Fact]
    public void A_drink_with_a_snail_in_it_never_boils_over_a_fire()
    {
        using var home = new Household("", Things);
        var drink = Thing("Mug").LiquidHolder;
        drink.AddLiquid(new() { ClearAmount = 1 });
        home.Do("drag 'Snail' 'Mug'; expect 'Snail' in 'Mug'; drag 'Mug' world 12 -4.2; wait 1");
        Assert.False(drink.IsBoiling);

        // With the snail taken out, the mug is moved away and back to the same spot over the fire.
        // That it boils now shows that the snail was what prevented it.
        home.Do("drag 'Snail' world 3 -5.5; drag 'Mug' world 9 -5; drag 'Mug' world 12 -4.2; wait 1");
        Assert.True(drink.IsBoiling);
    }
}
