/*
 * Visits every shipped place and holds a muddy pet and a head with chalked hair in each tap,
 * shower, pool and mud-removing tub. Each trial soils both, brings them to the water and lets
 * Judge step the game and note what went wrong. Complaints gather in one list, checked at the end,
 * so a failing place names all its faulty waters at once.
 */
using static Quarn.Characters.HairSpot;

namespace Quarn.Tests;

public sealed class WetnessTests
{
    const float SecondsToWash = 4f;

    public static TheoryData<string> Places => [.. Titles.OfPlaces(TestGame.Shipped)];

    /// <summary>
    /// A copy, not the live collection, so that a later call can be compared with it.
    /// </summary>
    static List<LiquidSource> Sources => [.. LiquidSource.AllLiquidSources];

    [Theory]
    [MemberData(nameof(Places))]
    public void All_water_of_a_place_washes_pets_and_rinses_chalk_but_no_drink_does(string place)
    {
        using var game = new TestGame();
        game.Robot.Play($"goto \"{place}\"");
        var pet = Game.Content.Template("Duckling").Instantiate().Need<Pet>();
        var head = Game.Content.Template("Kid").Instantiate().Need<Character>();
        var hair = head.FrontHairSpot;
        List<string> wrong = [];
        // Taken before any shower runs: whatever source a shower adds is found as the difference
        // from this list.
        var taps = Sources;

        foreach (var tap in taps)
        {
            tap.TurnOn();
            // Soiling steps the game for a second, so the tap is already running when the two are
            // held under it.
            Soil();
            HoldUnder(tap);
            Judge(tap.Node, washes: tap.LiquidComponent.IsWater);
            tap.TurnOff();
        }

        foreach (var shower in All<SpawnParticleObjectOnTap>())
        {
            Soil();
            shower.Button.StatelessTappable.OnTap();
            game.Step(2);
            if (Sources.Except(taps).FirstOrDefault() is not { } spray) continue; // Fish, bubbles or confetti.

            HoldUnder(spray);
            Judge(shower.Node);
        }

        foreach (var pool in All<WorldSurface>().Where(surface => surface.Type == SurfaceType.Water))
        {
            Soil();
            pet.MoveToCollider(pool.SurfaceCollider.Collider.Bounds.Center, pool.SurfaceCollider);
            head.MoveToCollider(pool.SurfaceCollider.Collider.Bounds.Center, pool.SurfaceCollider);
            Judge(pool.Node);
        }

        foreach (var tub in All<ComponentContainer>().Where(holder => holder.HasTag(Tag.RemoveMud)))
        {
            Soil();
            pet.AttachTo(tub.Node);
            head.AttachTo(tub.Node);
            Judge(tub.Node);
        }
        Assert.Empty(wrong);

        void Soil()
        {
            foreach (var thing in (PlaysetObject[])[pet, head])
            {
                // Either may still hang on the last tub or be busy with a routine, so both are
                // freed before they are set aside.
                thing.StopAllRoutinesAndCleanDelegates();
                thing.Detach();
                thing.Node.Position2D = new(0f, 20f);
            }
            game.Step(Clock.StepsPerSecond); // Hair takes no new colour so soon.
            pet.Dirtiness.MakeDirty(silently: true);
            hair.ChangeColor(new(255, 0, 0), DyeTypeEnum.Washable, react: false);
        }

        void HoldUnder(LiquidSource source)
        {
            pet.Node.Position2D = source.ContainerArea!.GetWorldCenter();
            // Shifts the head by the distance from its hair to the pet, so that the hair, not the
            // head's own origin, is in the middle of the water. If the hair sits 1 above the
            // origin, the origin ends 1 below that middle.
            head.Node.Position2D += pet.Node.Position2D - hair.Hairea!.GetWorldCenter();
        }

        void Judge(Node water, bool washes = true)
        {
            // Water ends the wait as soon as both are clean; a drink that rightly changes nothing
            // takes the full four seconds.
            game.Session.StepUntil(() => !pet.Dirtiness.IsDirty && !hair.IsDyed, SecondsToWash);
            // Equality is the fault in both directions: still dirty under water that washes, or
            // clean under a drink that must not.
            if (pet.Dirtiness.IsDirty == washes) wrong.Add($"{water.Path} {(washes ? "leaves" : "takes off")} mud.");
            if (hair.IsDyed == washes) wrong.Add($"{water.Path} {(washes ? "leaves" : "rinses out")} chalk.");
            // A drink leaves the chalk in, so it is taken out here before the next trial dyes the
            // hair again.
            hair.RevertColor();
        }
    }

    static List<T> All<T>() where T : Component => [.. Game.Scenes.Active.Roots.SelectMany(root => root.GetAllInChildren<T>())];
}
