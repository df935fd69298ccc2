namespace Quarn.Substances;

/// <summary>Makes the item above it a harvester: carried over a ripe plant for a moment, it picks all of that plant.</summary>
public sealed class CropCollector : Component, IChecksContent
{
    /// <summary>A plant is under the tool when one of its produce slots lies in this area.</summary>
    [Authored] public CollisionArea? CollectArea;

    [Authored] public Container? CollectContainer;

    /// <summary>The produce falls to the ground, and no container is needed.</summary>
    [Authored] public bool JustCollectThePlant;

    [Authored] public float CollectTime = 1f;

    /// <summary>Each marks one plant that is about to be picked, so their number limits how many are picked at once.</summary>
    [Authored] public ParticleSystem[] PreCollectParticles = [];

    [Authored] public Template? OnCollectParticles;

    readonly List<(CropGrower Crop, float Since, ParticleSystem Marker)> trackedCrops = [];

    Item Tool => field ??= Node.GetInParents<Item>()!;

    bool HasRoom => JustCollectThePlant || CollectContainer!.HasRoomForSomething;

    public void CheckContent(Action<string> complain)
    {
        if (Node.GetInParents<Item>() is null || CollectArea is null || PreCollectParticles.Length == 0)
            complain("A CropCollector belongs to an item, and needs a CollectArea and PreCollectParticles.");
        if (!JustCollectThePlant && CollectContainer is null) complain("This CropCollector needs a CollectContainer.");
    }

    protected override void TurnedOn()
    {
        Tool.OnCarriedStill += OnHold;
        Tool.OnCarriedAlong += OnMove;
        Tool.OnCarryEnded += OnRelease;
    }

    protected override void TurnedOff()
    {
        Tool.OnCarriedStill -= OnHold;
        Tool.OnCarriedAlong -= OnMove;
        Tool.OnCarryEnded -= OnRelease;
        OnRelease();
    }

    void OnMove(Touch touch) => OnHold();

    void OnHold()
    {
        for (var i = trackedCrops.Count - 1; i >= 0; i--)
        {
            var (crop, since, marker) = trackedCrops[i];
            var isDue = Game.Time.Now >= since + CollectTime;
            marker.Node.Position2D = crop.OrNull()?.Node.Position2D ?? marker.Node.Position2D;
            if (IsAboveRipePlant(crop) && !isDue) continue;

            if (IsAboveRipePlant(crop)) Collect(crop);
            marker.Stop();
            trackedCrops.RemoveAt(i);
        }

        foreach (var crop in CropGrower.AllGrowers)
            if (HasRoom && IsAboveRipePlant(crop)) Track(crop);
    }

    void OnRelease()
    {
        foreach (var (_, _, marker) in trackedCrops) marker.Stop();
        trackedCrops.Clear();
    }

    bool IsAboveRipePlant(CropGrower crop)
    {
        if (!crop.IsLive || !crop.IsFullyGrown()) return false;

        foreach (var slot in crop.ProduceTransforms)
            if (slot.Node.Children.Count > 0 && CollectArea!.Contains(slot.Node.Position2D)) return true;
        return false;
    }

    void Track(CropGrower crop)
    {
        foreach (var tracked in trackedCrops)
            if (tracked.Crop == crop) return;
        if (Array.Find(PreCollectParticles, static marker => !marker.IsPlaying) is not { } free) return;

        free.Node.Position2D = crop.Node.Position2D;
        free.Play();
        trackedCrops.Add((crop, Game.Time.Now, free));
    }

    // What does not fit stays on the plant, and the container shakes.
    void Collect(CropGrower crop)
    {
        var hasCollected = false;
        foreach (var produce in crop.ProduceTransforms.Select(CropGrower.ProduceOn).OfType<Item>())
        {
            if (produce.IsBeingTouched || (!JustCollectThePlant && !CollectContainer!.HasRoomFor(produce))) continue;

            produce.OnFirstTouch.OnTouch();
            produce.Detach();
            if (JustCollectThePlant) produce.BoxCastDown();
            else produce.AttachTo(CollectContainer!.Node);
            hasCollected = true;
        }
        if (hasCollected) OnCollectParticles?.BurstAt(crop.Node.Position2D);
    }
}
