/*
 * Checks that a skater and a block of ice, dragged to just before two trunks, are still nearer
 * than these after a restart has loaded and sorted the scene anew.
 */
using static Quarn.Tests.Household;

namespace Quarn.Tests;

/// <summary>What a thing wears or holds may give it another foot, by which it is then sorted.</summary>
public sealed class FootTests
{
    [Fact]
    public void A_skater_and_a_block_of_ice_are_found_before_the_trunks_that_they_were_put_before()
    {
        using var home = new Household(Person("Mina", 3f, look: "Skater"), """
            Trunk: { is: "Test trunk", at: [6, -5] }
            "Other trunk": { is: "Test trunk", at: [12, -5] }
            Fish: { is: "Frozen fish", at: [16, -5] }
            """, """
            "Test trunk": {
              is: Furniture, drawing: "Playset/block-red", movable: false, CollisionArea: { BoxTestRect: [[-0.5, 0], [0.5, 1]] }
            }
            """);
        // At -5.05 they stand only 0.05 lower than the trunks at -5, so a small error in the foot
        // would put them behind.
        home.Do("drag 'Mina' world 6 -5.05; drag 'Ice block' world 12 -5.05; wait 1; restart; goto 'House'; wait 0.5");

        Assert.True(Things.Find("Mina").Z < Things.Find("Trunk").Z, "the skater");
        Assert.True(Things.Find("Ice block").Z < Things.Find("Other trunk").Z, "the block");
    }
}
