namespace Quarn.Attachment;

/// <summary>Makes an item a tool for a <see cref="TractorSpot"/>: behind a tractor, it acts as if it were held itself.</summary>
public sealed class TractorTool : Component
{
    public enum KindEnum { Harvester, Sower, Plow }

    [Authored] public KindEnum Kind;

    /// <summary>Goes round while the tool works.</summary>
    [Authored] public MeshAnimator? Animator;

    [Authored] public ParticleSystem? WhileWorkingParticles;

    [Reported] public bool IsWorking { get; private set; }

    Item Item => field ??= Node.Need<Item>();

    /// <summary>Called in every step in which the tractor is held.</summary>
    public void Work()
    {
        if (Kind == KindEnum.Plow) Item.DiggerComponent.OnHold();
        else if (Kind == KindEnum.Sower) Item.SpawnerComponent.OnTouching();
        else Item.DoComponentsOnHold(); // What collects crops is an add-on, which listens to the item.

        if (IsWorking) return;

        IsWorking = true;
        Animator?.PlayForever(0);
        WhileWorkingParticles?.Play();
        Item.OnHoldSound.Play();
    }

    public void Rest()
    {
        if (!IsWorking) return;

        if (Kind == KindEnum.Plow) Item.DiggerComponent.OnRelease();
        else if (Kind == KindEnum.Sower) Item.SpawnerComponent.OnRelease();
        else Item.DoComponentsOnRelease();

        IsWorking = false;
        Animator?.Stop(0);
        WhileWorkingParticles?.Stop();
        Item.OnHoldSound.Stop();
    }
}
