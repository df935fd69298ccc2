/*
 * Draws a rectangle with rounded corners over its node's collision area, as the shape that
 * ViewMasks has written into the stencil. ViewMasks calls FollowView in its update, which drops
 * the mesh once the area differs from drawnFor, and MakeMesh notes the area that it builds for.
 */
namespace Quarn.Ui;

/// <summary>Cuts what is drawn below its view to the view's rectangle, unless it has a stencil of its own.</summary>
public sealed class ViewMask : Renderer, IChecksContent
{
    const int StepsPerCorner = 8;

    [Authored] public float CornerRadius;

    Rect drawnFor;

    Rect Area => Node.Get<CollisionArea>()?.LocalRect ?? default;

    public void CheckContent(Action<string> complain)
    {
        if (Node.Get<VornView>() is null) complain("A ViewMask needs a view on the same node.");
    }

    internal void FollowView()
    {
        if (drawnFor != Area) Mesh = null;
    }

    protected override void TurnedOn() => VornUIManager.Instance.Masks.Add(this);

    protected override void TurnedOff() => VornUIManager.Existing?.Masks.Remove(this);

    protected override Mesh? MakeMesh()
    {
        drawnFor = Area;
        if (drawnFor is not { Width: > 0f, Height: > 0f }) return null;

        // At most half the shorter side, or the corners would overlap: 30 on an area of 100 by 40
        // becomes 20.
        var radius = MathF.Min(CornerRadius, MathF.Min(drawnFor.Width, drawnFor.Height) / 2f);
        List<Vector3> outline = [];
        for (var corner = 0; corner < 4; corner++)
        {
            var middle = drawnFor.Center + (drawnFor.Size / 2f - new Vector2(radius)) * Vector2.One.Turned(90f * corner);
            for (var step = 0; step <= StepsPerCorner; step++)
                outline.Add((middle + new Vector2(radius, 0f).Turned(90f * (corner + (float)step / StepsPerCorner))).WithZ(0f));
        }

        // The outline is convex, so triangles from its first point fill it: 36 points give 34
        // triangles.
        var fan = Enumerable.Range(1, outline.Count - 2).SelectMany(i => (ushort[])[0, (ushort)i, (ushort)(i + 1)]).ToArray();
        return new() { Vertices = [.. outline], Indices = fan, Submeshes = [new(0, fan.Length, Material.Opaque)] };
    }
}
