namespace Quarn.Ui;

/// <summary>Gives each live mask a bit of its camera's stencil, so that masks may overlap and lie inside each other.</summary>
sealed class ViewMasks
{
    const int FirstBit = 128;

    readonly List<ViewMask> masks = [];
    readonly List<Renderer> masked = [];
    readonly Dictionary<Node, int> bitsUsedByCamera = [];
    int? appliedAt;

    public void Add(ViewMask mask)
    {
        masks.Add(mask);
        appliedAt = null;
    }

    public void Remove(ViewMask mask)
    {
        masks.Remove(mask);
        appliedAt = null;
    }

    public void Update(World world)
    {
        foreach (var mask in masks) mask.FollowView();
        if (appliedAt == world.TreeVersion) return;

        appliedAt = world.TreeVersion;
        foreach (var renderer in masked)
            if (IsGivenHere(renderer.Stencil)) renderer.Stencil = new();
        masked.Clear();
        bitsUsedByCamera.Clear();

        foreach (var mask in masks) GiveBit(mask);
        foreach (var mask in masks)
            if (!LiesInAMask(mask.Node.Parent)) MaskBelow(mask.Node, 0);
    }

    // Authored stencils have a write mask. A copy of a row comes with the stencil that its original was given.
    static bool IsGivenHere(Stencil stencil) => stencil is { Use: StencilUse.Masked, WriteMask: 0 };

    static bool LiesInAMask(Node? node) =>
        node is not null && (node.Get<ViewMask>() is { IsLive: true } || LiesInAMask(node.Parent));

    // Beyond the eighth, masks share the last bit: each then shows its content in the others' rectangles too.
    void GiveBit(ViewMask mask)
    {
        var camera = mask.Node.GetInParents<Canvas>()?.Node ?? VornUIManager.Instance.Node;
        var used = bitsUsedByCamera.GetValueOrDefault(camera);
        var bit = FirstBit >> Math.Min(used, 7);
        bitsUsedByCamera[camera] = used + 1;
        mask.Stencil = new(StencilUse.Writes, Reference: bit, WriteMask: bit);
    }

    void MaskBelow(Node node, int bits)
    {
        foreach (var component in node.Components)
        {
            if (bits == 0 || component is not Renderer renderer) continue;
            if (renderer.Stencil.Use != StencilUse.None && !IsGivenHere(renderer.Stencil)) continue;

            renderer.Stencil = new(StencilUse.Masked, Reference: bits, ReadMask: bits, WriteMask: 0);
            masked.Add(renderer);
        }

        if (node.Get<ViewMask>() is { IsLive: true } mask) bits |= mask.Stencil.Reference;
        foreach (var child in node.Children)
            if (child.Active) MaskBelow(child, bits);
    }
}
