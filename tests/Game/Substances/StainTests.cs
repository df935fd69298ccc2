/*
 * Checks how stains come, go and last: food that lands leaves a decal on the floor, a sponge wears
 * it off move by move, and pets soil a litter tray. The floor tests share one kitchen text, whose
 * $size must be replaced before a household reads it, and judge by the decals that the stain
 * maker's receiver holds. Some tests drag things as a player does; others call CreateStain or
 * OnMove directly, to choose the exact spot and count.
 */
using static Quarn.Tests.Household;

namespace Quarn.Tests;

public sealed class StainTests
{
    const string Kitchen = """
        Mess: { is: "Floor stains", on: "/Place/Floor", StainMaker: { StainReceiver: { StainSize: $size } } }
        Tomato: { is: Tomato, at: [8, -5.5] }
        Sponge: { is: Sponge, at: [18, -5.5] }
        """;

    /// <summary>
    /// Looked up anew at each call, so it also finds the receiver that exists after a restart.
    /// </summary>
    static StainReceiver Floor(Household home) => home.Play.Get<StainMaker>("Mess").StainReceiver;

    [Fact]
    public void Dropped_food_stains_in_its_colour_and_thirteen_wipes_remove_that()
    {
        using var home = new Household(Person("Mina", 3f), Kitchen.Replace("$size", "1"));
        home.Do("drag 'Mina' world 4 -3; drag 'Sponge' world 17 -3; drag 'Tomato' world 12 -2; wait 1");
        var (stain, tomato) = (Assert.Single(Floor(home).PlacedDecals), Thing("Tomato"));
        // Rotation counts quarter turns. Turning the size by it and dropping the signs gives the
        // extent as seen on the floor: a decal of (w, h) with one quarter turn covers h across and
        // w up.
        var size = Vector2.Abs(stain.Size.Turned(90f * stain.Rotation));
        Assert.Equal(1.2f * tomato.WorldCollisionDetector.GroundCollisionBox!.GetWidth(), size.X, 0.01f);
        Assert.Equal(0.4f, size.Y, 0.001f);
        Assert.Equal(tomato.Trashable.FoodPrimary with { A = 0.8f }, stain.Color);

        // The stain lies where the tomato came down, so the sponge has to be there for its moves
        // to count.
        Thing("Sponge").Node.Position2D = tomato.Node.Position2D;
        for (var move = 0; move < 12; move++) Thing("Sponge").StainRemover.OnMove();
        Assert.Equal(1, Floor(home).StainCount);
        Thing("Sponge").StainRemover.OnMove();
        Assert.Equal(0, Floor(home).StainCount);
    }

    [Fact]
    public void A_stain_at_the_front_does_not_run_off_the_floor()
    {
        using var home = new Household("", Kitchen.Replace("$size", "1"));
        var (mess, floor) = (home.Play.Get<StainMaker>("Mess"), (WorldSurface)home.Play.Get<StainMaker>("Mess").StainSurface!);
        // Puts the tomato on the floor's front edge, where a stain centred on it would hang half
        // over.
        Thing("Tomato").Node.Y = floor.SurfaceCollider.Collider.Bounds.Min.Y;

        mess.CreateStain(Thing("Tomato"), didFall: true, sfx: null);

        var middle = mess.Node.PointToWorld(Assert.Single(Floor(home).PlacedDecals).Position.XY);
        // At StainSize 1 a stain is 0.4 high, so its middle must lie at least half of that, 0.2,
        // inside the edge.
        Assert.Equal(floor.SurfaceCollider.Collider.Bounds.Min.Y + 0.2f, middle.Y, 0.001f);
    }

    [Fact]
    public void Pets_wet_a_litter_tray_and_leave_a_dropping_in_turn()
    {
        using var home = new Household("", """
            Cat: { is: Cat, at: [3, -5.5] }
            Duck: { is: Duck, at: [18, -5.5] }
            Tray: { is: "Litter tray", at: [10, -5.5] }
            """);
        // Each pet is taken away after its visit, so that the next drag is a new arrival. One
        // visit by the duck and three by the cat make four.
        home.Do("drag 'Duck' 'Tray'; wait 1; drag 'Duck' world 18 -5.5");
        home.Do("repeat 3; drag 'Cat' 'Tray'; wait 1; drag 'Cat' world 3 -5.5; end");
        home.Do("expect 'Tray/Sand' state StainCount 2");
        home.Do("expect 'Pet dropping' in 'Tray'; expect 'Tray' state RemainingSpawnCount 1");
    }

    [Fact]
    public void The_newest_twenty_stay_as_they_are_through_wiping_and_restarts()
    {
        using var home = new Household("", Kitchen.Replace("$size", "1.5"));
        for (var x = 1; x <= 21; x++) StainAt(x);
        // Of the 21 stains, at x from 1 to 21, the oldest has made way: 2 to 21 are left, still in
        // the order they were made.
        Assert.Equal(Enumerable.Range(2, 20), Floor(home).PlacedDecals.Select(stain => (int)MathF.Round(stain.Position.X)));

        Thing("Sponge").Node.Position2D = new(10f, -5.5f);
        for (var move = 0; move < 13; move++) Thing("Sponge").StainRemover.OnMove();
        StainAt(1.5f);
        var before = Stains();
        // The second restart reads what was saved after the first loading, so a loss or drift in
        // either direction shows.
        home.Do("restart; goto 'House'; restart; goto 'House'");
        // Without the count, two empty lists would pass as equal below.
        Assert.Equal(19, before.Count);
        Assert.Equal(before, Stains());
        Assert.Single(home.Play.Get<Decals>("Mess").Mesh!.Submeshes);

        void StainAt(float x)
        {
            Thing("Tomato").Node.X = x;
            home.Play.Get<StainMaker>("Mess").CreateStain(Thing("Tomato"), didFall: false, sfx: null);
        }

        // Copies the decals with Index set to 0, so the comparison covers everything but the
        // index.
        List<Decals.Decal> Stains() => Floor(home).PlacedDecals.ConvertAll(stain => stain with { Index = 0 });
    }
}
