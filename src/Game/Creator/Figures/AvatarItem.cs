namespace Quarn.Creator;

/// <summary>A real hat or mask, made for show: it looks as if worn, and takes no touches.</summary>
public sealed class AvatarItem
{
    readonly List<SvgMeshInterface> meshInterfaces;
    readonly List<ParticleSystem> particleSystems;

    public AvatarItem(CharacterFeatureItemAsset asset, Node parent)
    {
        Asset = asset;
        Item = asset.TemplateReference.Instantiate(parent).Need<Item>();
        Item.Node.Name += " for show"; // The palette's button has the plain name.
        Item.Node.GetInChildren<ContactShadow>()?.Node.Active = false;
        Item.TouchParser?.On = false;
        Item.StartWrappedTemplateReference = null;
        Item.Attachable.ShowAsMask(isWorn: true);
        Item.Attachable.Hatimate(ItemAnimator.StateEnum.Held);
        Item.Attachable.SafeAnimate(ItemAnimator.StateEnum.Held);

        meshInterfaces = Item.Node.GetAllInChildren<SvgMeshInterface>();
        particleSystems = Item.Node.GetAllInChildren<ParticleSystem>();
        foreach (var mesh in meshInterfaces) mesh.IsUnlit = true;
        var drawn = Item.Node.DrawnBounds()!.Value.Rect;
        LocalBounds = new(Item.Node.PointToLocal(drawn.Min), Item.Node.PointToLocal(drawn.Max));
        Item.On = false; // It only has to be seen. Coming and going, it would take and leave its place among the world's things.
    }

    public CharacterFeatureItemAsset Asset { get; }

    public Item Item { get; }

    /// <summary>Around all that it draws.</summary>
    public Rect LocalBounds { get; }

    public Rect GetWorldBounds() => new(Item.Node.PointToWorld(LocalBounds.Min), Item.Node.PointToWorld(LocalBounds.Max));

    public void SetSVGTolerance(SVGToleranceLevel level)
    {
        foreach (var mesh in meshInterfaces) mesh.ToleranceLevel = level;
    }

    /// <summary>Masks it, and cuts it off below a world y. Particles cannot be masked, so they stop meanwhile.</summary>
    public void UpdateMasking(Stencil stencil, float? cutBelow = null)
    {
        foreach (var mesh in meshInterfaces)
        {
            mesh.Stencil = stencil;
            mesh.WaterLine = cutBelow;
        }
        foreach (var particles in particleSystems) particles.On = stencil.Use != StencilUse.Masked;
    }

    /// <summary>Puts it at a node's origin, in that node's size.</summary>
    public void AttachTo(Node parent)
    {
        Item.AttachTo(parent);
        Item.Node.LocalPosition = Vector3.Zero;
        Item.Node.LocalAngle = 0f;
        Item.Node.LocalScale = Vector3.One;
    }
}
