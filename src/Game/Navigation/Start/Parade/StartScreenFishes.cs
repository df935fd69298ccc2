/*
 * Moves the fish itself, by adding speed times time to each one's position, where people are sent
 * off to walk. Begin mirrors the fish, puts them into the water and spreads the first along the
 * lane. From then on Advance parks those past the end and sends a waiting one when the timer runs
 * out. It needs the people's WaterCollider to be set.
 */
namespace Quarn.Navigation;

/// <summary>Animals that swim by in the swimmers' water, each at a speed of its own. They answer a tap.</summary>
public sealed class StartScreenFishes : ParadeMember
{
    const float DistanceBetweenFishes = 5.7f;

    static readonly RangeFloat SwimSpeed = new(2.5f, 4f), TimeUntilNextFish = new(1.5f, 3f);

    [Authored] public Template[] LeftFacingFish = [], RightFacingFish = [];

    readonly Roster<Pet> roster = new();
    readonly List<Pet> fishes = [];
    float secondsToNext = 3f;

    protected override void MakeCopies()
    {
        foreach (var template in LeftFacingFish.Concat(RightFacingFish)) fishes.Add(Copy<Pet>(template, takesTaps: true));
    }

    protected override void Begin()
    {
        foreach (var (index, fish) in fishes.Index())
        {
            // Left-facing fish were copied first, so with two of them the indexes 0 and 1 are
            // mirrored and the rest are not.
            fish.ScaleComponent.Mirror(index < LeftFacingFish.Length);
            fish.Water.FloatsOnWater = true;
            fish.Water.AttachToWater(People.WaterCollider!.SurfaceCollider);
            fish.SwimSpeed = SwimSpeed.GetRandomValueInRange();
            roster.Add(fish);
        }
        foreach (var x in LinePlaces(DistanceBetweenFishes)) Send(x);
    }

    protected override void Advance(float dt)
    {
        // Backwards, because PutBack removes the fish from the list being walked.
        for (var i = roster.Visible.Count - 1; i >= 0; i--)
        {
            var fish = roster.Visible[i];
            fish.Node.LocalX += fish.SwimSpeed * dt;
            if (fish.Node.LocalX < EndPosition.X) continue;

            Park(fish);
            roster.PutBack(fish);
        }

        secondsToNext -= dt;
        // Send is tried last and only when due. If no fish waits, the timer stays run out and the
        // next frame tries again.
        if (secondsToNext > 0f || PlayWasPressed || !Send(StartPosition.X)) return;

        secondsToNext = TimeUntilNextFish.GetRandomValueInRange();
        Departures++;
    }

    bool Send(float x)
    {
        if (roster.Take() is not { } fish) return false;

        Place(fish, x);
        fish.SetupForStartScreen();
        return true;
    }
}
