namespace Quarn.Navigation;

/// <summary>Lets its children, a pool of clouds, pass by while the map scrolls: the far ones small, slow and pale.</summary>
public sealed class GlobeMapCloudController : Component, ILateUpdate
{
    /// <param name="ScrollSpeedMod">The share of the map's movement that the cloud follows.</param>
    /// <param name="Whiteness">0 is the sky's colour, 1 is white.</param>
    /// <param name="Probability">That this distance or one before it in the list is chosen.</param>
    public readonly record struct FakeDistanceSettings(
        [property: Authored] float LocalPosY,
        [property: Authored] float Scale,
        [property: Authored] float ScrollSpeedMod,
        [property: Authored] float Whiteness,
        [property: Authored] float Probability);

    [Authored] public GlobeMapScroller Scroller = null!;
    [Authored] public GlobeMapSky Sky = null!;
    [Authored] public float TrySpawnInterval = 1f;
    [Authored] public List<FakeDistanceSettings> DistanceVariations = [];

    const float VisibleRadius = GlobeDistrict.Width;
    const float SpawnRadius = VisibleRadius - 0.1f;
    const float DepthPerHeight = -0.1f;

    readonly List<Renderer> available = [];
    readonly List<(Renderer Cloud, FakeDistanceSettings Distance)> inUse = [];
    float nextSpawnAt;

    protected override void Created()
    {
        foreach (var cloud in Node.GetAllInChildren<Renderer>()) Park(cloud);
    }

    public void LateUpdate(float dt)
    {
        if (Game.Time.Now > nextSpawnAt && available.Count > 0 && DistanceVariations.Count > 0) Spawn();

        for (var i = inUse.Count - 1; i >= 0; i--)
        {
            var (cloud, distance) = inUse[i];
            cloud.Node.LocalX += distance.ScrollSpeedMod * Scroller.DeltaMovement;
            cloud.Color = Color.Lerp(Sky.ColorAt(cloud.Node.Y), Color.White, distance.Whiteness);
            if (MathF.Abs(cloud.Node.LocalX) <= VisibleRadius) continue;

            inUse.RemoveAt(i);
            Park(cloud);
        }
    }

    // Spawns a cloud at the edge that the movement brings into view. While the map rests, new clouds wait there.
    void Spawn()
    {
        var cloud = Game.Random.Pick(available);
        var distance = PickDistance();
        var x = Scroller.DeltaMovement >= 0f ? -SpawnRadius : SpawnRadius;
        cloud.On = true;
        cloud.Node.LocalScaleXY = new(distance.Scale);
        cloud.Node.LocalPosition = new(x, distance.LocalPosY, (distance.LocalPosY + Game.Random.Value) * DepthPerHeight);
        available.Remove(cloud);
        inUse.Add((cloud, distance));
        nextSpawnAt = Game.Time.Now + TrySpawnInterval;
    }

    void Park(Renderer cloud)
    {
        cloud.On = false;
        available.Add(cloud);
    }

    FakeDistanceSettings PickDistance()
    {
        var draw = Game.Random.Value;
        foreach (var distance in DistanceVariations)
            if (draw <= distance.Probability) return distance;
        return DistanceVariations[^1];
    }
}
