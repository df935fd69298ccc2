namespace Quarn.Objects;

/// <summary>Cuts the drawings of a thing, and of all that it carries, off at its water line.</summary>
static class WaterCut
{
    const float Murk = 0.28f; // What has sunk still shows, this much in the water's colour, so that the child finds it again.

    /// <summary>Called at every step, so that it also reaches what was put on or made since.</summary>
    public static void Apply(PlaysetObject thing, SurfaceCollider water, Node? foam)
    {
        Color? tint = thing.Water.HasSunk ? water.WorldSurface!.WaterContents.LiquidColor with { A = Murk } : null;
        Set(thing.Node, thing.Water.WaterLineHeight, tint, foam, sparesHeld: water.IsShallow);
    }

    /// <summary>Hides all below a world y, as for what sinks into the ground.</summary>
    public static void CutBelow(Node node, float line) => Set(node, line, null, null, sparesHeld: false);

    /// <summary>Shows all below a world y as if it had sunk in water of this colour.</summary>
    public static void DimBelow(Node node, float line, Color water) =>
        Set(node, line, water with { A = Murk }, null, sparesHeld: false);

    public static void Clear(Node node) => Set(node, null, null, null, sparesHeld: false);

    static void Set(Node node, float? line, Color? tint, Node? foam, bool sparesHeld)
    {
        if (node == foam) return;
        if (sparesHeld && node.Get<Hand>() is not null) line = null;

        if (node.Get<SvgMeshInterface>() is { } drawing) drawing.SetWater(line, tint);
        else if (node.Get<MeshRenderer>() is { } copy) (copy.WaterLine, copy.WaterTint) = (line, tint); // As in a block of ice.
        foreach (var child in node.Children) Set(child, line, tint, foam, sparesHeld);
    }
}
