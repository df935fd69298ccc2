namespace Quarn.Substances;

/// <summary>The creature in a holder that can fish. The creature is saved as a child of the jar.</summary>
sealed class FishingJar(LiquidContainer holder)
{
    public bool HasCatch => FishedItem is not null;

    Item? FishedItem => holder.FishedItemParent?.Node.GetInChildren<Item>();

    /// <summary>An authored creature gets water to swim in.</summary>
    public void Start()
    {
        if (HasCatch && !holder.Filled) holder.LiquidComponent.ClearAmount = 1;
    }

    public void Catch(Template creature)
    {
        var parent = holder.FishedItemParent!.Node;
        var place = (holder.FishedItemPosition ?? parent).Position2D;
        if (ResourcePackageWater.Instance is { } package)
        {
            AudioManager.Play(AudioParams.Create(package.JarFill, holder.Node));
            package.PfxWaterPoof?.Instantiate(holder.Node).Position2D = place;
        }

        var caught = creature.SpawnUnique(place).Need<Item>();
        caught.AttachTo(parent);
        caught.Node.LocalAngle = 0f;
    }

    public void LetCatchGo() => OvraDestroyer.Destroy(FishedItem!);
}
