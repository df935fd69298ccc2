namespace Quarn.Engine;

public static class TreeBounds
{
    /// <summary>The world box around all that a node and those below it draw; null if that is nothing.</summary>
    /// <remarks>The node itself may be inactive, or a template's.</remarks>
    /// <param name="includeInactive">Also counts children and renderers that are switched off.</param>
    public static Bounds? DrawnBounds(this Node node, bool includeInactive = false, bool includeParticles = false)
    {
        Bounds? box = null;
        foreach (var component in node.Components)
            if (component is Renderer { Mesh: not null } renderer && (includeInactive || renderer.On)
                && (includeParticles || renderer.IsSolid))
                box = Join(box, renderer.Bounds);

        foreach (var child in node.Children)
            if ((includeInactive || child.Active) && child.DrawnBounds(includeInactive, includeParticles) is { } below)
                box = Join(box, below);
        return box;
    }

    static Bounds Join(Bounds? box, Bounds more) => box?.Including(more) ?? more;
}
