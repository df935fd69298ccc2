/*
 * Grows crops in a field patch, from sowing and watering to picking by hand, basket or tractor.
 * The Soil property finds the CropGrower again at each use, which keeps it valid after a restart
 * has loaded the scene anew. A plant needs seed first and then water, and the helpers Pour, Water
 * and WithRipePlant bring the soil into the state that a test starts from. Scripts do what a
 * player would do, while fertiliser flags, water and room in a basket are sometimes set directly
 * to save time.
 */
using static Quarn.Tests.Household;

namespace Quarn.Tests;

public sealed class CropTests
{
    const string Garden = """
        Patch: { is: "Field patch", at: [8, -4.5] }
        Packet: { is: "Tomato seeds", at: [3, -5.5] }
        Sack: { is: "Fertiliser sack", at: [5, -5.5] }
        Basket: { is: "Harvest basket", at: [14, -5.5] }
        Block: { is: Cherries, at: [11, -5.5] }
        """;

    const string Restart = "restart; goto 'House'";

    static CropGrower Soil => Things.Find("Patch/Soil").Need<CropGrower>();

    /// <summary>
    /// Counts the slots that still carry something; a ripe tomato plant has three.
    /// </summary>
    static int Tomatoes => Soil.ProduceTransforms.Count(slot => CropGrower.ProduceOn(slot) is not null);

    /// <summary>
    /// Holds the item above the patch for half a second and takes it aside before letting go, so
    /// that it pours but is not dropped on the soil.
    /// </summary>
    static string Pour(string what) =>
        $"down 1 '{what}'; move 1 world 8.6 -3.6 0.3; wait 0.5; move 1 world 4 -5.5 0.1; up 1; wait 1";

    /// <summary>
    /// The result tells whether the soil took the water; it refuses when nothing is sown or a stage
    /// is already growing.
    /// </summary>
    static bool Water() => Soil.LiquidHolder.AddLiquid(new() { ClearAmount = 1 });

    /// <summary>
    /// Seed and fertiliser go in before the single watering that leads to produce. The caller
    /// disposes of the household.
    /// </summary>
    static Household WithRipePlant()
    {
        var home = new Household("", Garden);
        home.Do($"{Pour("Packet")}; {Pour("Sack")}");
        Water();
        home.Do("expect 'Patch/Soil' state HasProduce true");
        return home;
    }

    [Fact]
    public void Each_watering_grows_a_stage_and_a_restart_in_mid_growth_loses_nothing()
    {
        using var home = new Household("", Garden);
        Assert.False(Water());
        home.Do($"{Pour("Packet")}; {Restart}");
        foreach (var frame in new[] { 5, 11 })
        {
            // The second watering comes while the first still takes effect and must be refused.
            // The animation then rests at frame 5 after the first stage and at 11 after the
            // second.
            Assert.Equal((true, false), (Water(), Water()));
            home.Do("wait 1");
            Assert.Equal(frame, Soil.CropAnimator.CurrentFrame);
        }

        Water();
        // The restart comes 0.1 seconds into the last stage; the second one checks that the state
        // just loaded is saved again. The plant must still reach frame 17 with 3 tomatoes, and
        // then takes no more water.
        home.Do($"wait 0.1; {Restart}; {Restart}");
        Assert.Equal((17, 3, false), (Soil.CropAnimator.CurrentFrame, Tomatoes, Water()));
    }

    [Fact]
    public void The_last_pick_frees_the_hole_and_the_last_bite_returns_the_seed()
    {
        using var home = WithRipePlant();
        home.Do($"discard 'Tomato'; wait 0.1; discard 'Tomato'; {Restart}; tap 'Patch/Soil'; wait 0.2");
        // One of three tomatoes is left, so the tap must not open the hole, and the packet still
        // lacks the seed that was sown.
        Assert.Equal((1, false, 5), (Tomatoes, Soil.Tappable.IsOn, Thing("Packet").SpawnerComponent.RemainingSpawnCount));

        // The last tomato is picked and then discarded. Only now does a tap open the hole, and the
        // packet goes from 5 seeds back to 6.
        home.Do("down 1 'Tomato'; wait 0.5; up 1; wait 1; expect 'Tomato' on 'Floor'; discard 'Tomato'");
        home.Do("tap 'Patch/Soil'; expect 'Patch/Soil' state IsOn true; expect 'Packet' state RemainingSpawnCount 6");
    }

    [Fact]
    public void A_shut_hole_takes_only_seeds_and_an_open_one_buries_anything_but_animals()
    {
        using var home = new Household("", Garden + "\nSnail: { is: Snail, at: [17, -5.5] }");
        // The block is refused while the hole is shut and accepted once it is open; the snail is
        // refused even by the open hole.
        home.Do("drag 'Block' world 8 -4; expect 'Block' not in 'Patch'; drag 'Block' world 11 -5.5; tap 'Patch/Soil'");
        home.Do("drag 'Snail' world 8 -4; expect 'Snail' not in 'Patch'; drag 'Snail' world 17 -5.5");
        home.Do("drag 'Block' world 8 -4; expect 'Block' in 'Patch'; wait 1");
        Assert.Equal((false, false), (Water(), Soil.SownMark!.Active));

        // Shutting the hole hides the block and shows the sown mark. Opening it after the restart
        // must bring the block back.
        Soil.Tappable.SwitchState();
        home.Do($"{Restart}; expect 'Block' state Active false");
        Assert.True(Soil.SownMark!.Active);
        home.Do("tap 'Patch/Soil'; expect 'Block' state Active true");
    }

    [Fact]
    public void A_potato_in_the_ground_does_not_combine()
    {
        // The layout sets crop and growth stage directly, so nothing has to be sown or watered
        // first.
        using var home = new Household("", """
            Patch: {
              is: "Field patch", at: [8, -4.5]
              children: { Body: { children: { Soil: { CropGrower: { CropCacheIndex: 2, CurrentGrowthStage: 2 } } } } }
            }
            Cheese: { is: Cheese, at: [3, -5.5] }
            """);
        home.Do("drag 'Cheese' world 8 -4.2; expect 'Cheese' on 'Floor'; expect 'Cheese' state Active true");
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_tractor_ploughs_sows_and_harvests_the_patch_that_it_passes(bool isDrivenLeft)
    {
        using var home = new Household("", """
            Patch: { is: "Field patch", at: [10.5, -4.9] }
            Sounds: { is: "Field package" }
            Tractor: { is: Tractor, at: [6, -4.5] }
            Plough: { is: Plough, at: [3, -5.8] }
            Sower: { is: Sower, at: [16, -5.8] }
            Harvester: { is: Harvester, at: [19.5, -5.8] }
            """);
        // Either way the pass crosses the patch at X 10.5, from 7 to 18 or from 14 to 3.
        var (from, to) = isDrivenLeft ? (14, 3) : (7, 18);

        DriveWith("Plough");
        Assert.True(Soil.Tappable.IsOn);
        DriveWith("Sower");
        Assert.NotNull(Soil.Seed);

        // Ploughing and sowing are done by the tractor, but fertiliser and water are given
        // directly, so that the harvester finds ripe produce.
        Soil.HasBeenFertilized = true;
        Water();
        home.Do("expect 'Patch/Soil' state HasProduce true");
        DriveWith("Harvester");
        home.Do("expect 'Patch/Soil' state HasProduce false; expect 'Corn' on 'Floor'; expect everything rests");

        void DriveWith(string tool)
        {
            home.Do($"drag '{tool}' 'Tractor/Hitch'; expect '{tool}' on 'Tractor/Hitch'; wait 0.5; down 1 'Tractor'");
            // The tractor is lifted to Y 1 before it moves sideways, so that it meets the patch at
            // ground height only during the slow three-second pass.
            home.Do($"move 1 world 10 1 0.05; move 1 world {from} 1 0.1; move 1 world {from} -4.9 0.05");
            home.Do($"move 1 world {to} -4.9 3; move 1 world 10 1 0.05; move 1 world 6 1 0.1; up 1; wait 1");
        }
    }

    /// <summary>
    /// After 0.7 seconds nothing is picked, whatever the room. After 1.1 seconds room for 6 takes
    /// all 3 tomatoes, room for 2 leaves 1, and room for 0 leaves 3.
    /// </summary>
    [Theory]
    [InlineData(0.7f, 6, 3)]
    [InlineData(1.1f, 6, 0)]
    [InlineData(1.1f, 2, 1)]
    [InlineData(1.1f, 0, 3)]
    public void A_basket_picks_after_a_second_what_it_has_room_for(float seconds, int room, int left)
    {
        using var home = WithRipePlant();
        Thing("Basket").MyContainers[0].MaxContainedCount = room;
        // The basket comes down in 0.02 seconds and leaves as fast, so the wait decides the time
        // over the plant. Invariant formatting keeps the decimal point that the script needs in
        // any culture.
        home.Do(FormattableString.Invariant($"down 1 'Basket'; move 1 world 8 1 0.3; move 1 world 8 -3.5 0.02; wait {seconds}"));
        home.Do("move 1 world 8 1 0.02; move 1 world 14 -5.5 0.3; up 1; wait 1");
        Assert.Equal((left, 3 - left), (Tomatoes, Thing("Basket").MyContainers[0].Contents.Count));
    }
}
