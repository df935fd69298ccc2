namespace Quarn.Navigation;

/// <summary>A plant on the tractor's way. It only looks like a crop: a real one would make produce that is saved.</summary>
public sealed class TractorStop : Component
{
    const float SecondsBare = 4f;

    [Authored] public MeshAnimator Plant = null!;
    [Authored] public Node Produce = null!;
    [Authored] public Template? OnCollectParticles;

    [Reported] public bool IsFullyGrown { get; private set; }

    public void Harvest()
    {
        OnCollectParticles?.BurstAt(Produce.Position2D);
        IsFullyGrown = Produce.Active = false;
        Plant.Stop(0);
        Run(Grow(after: SecondsBare));
    }

    protected override void Start() => Run(Grow(after: 0f));

    IEnumerator<Wait> Grow(float after)
    {
        yield return Wait.Seconds(after);
        Plant.Play();
        yield return Wait.Until(() => !Plant.IsPlaying);
        IsFullyGrown = Produce.Active = true;
        Node.Need<ComponentContainer>().DepthSorting.CalculateBaseThickness();
    }
}
