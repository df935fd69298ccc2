namespace Quarn.Creator;

/// <summary>The picture of an item in a bubble, which trails the finger. Let go beside the figure, it glides back.</summary>
public sealed class AvatarDragCopy : Component, IUpdate
{
    /// <summary>The share of the remaining way that it covers in a step.</summary>
    const float DragSpeed = 0.25f;

    const float HomeDistance = 0.1f;

    [Authored] public AvatarPicture Picture = null!;

    Vector2 home, target;
    bool isGoingHome;

    public void Lift(AvatarPaletteItem item, Vector2 from)
    {
        Node.Position2D = home = target = from;
        Picture.UpdateStencilProperties(CreatorStencils.DragCopy);
        item.ShowIn(Picture);
    }

    public void Follow(Vector2 finger) => target = finger;

    public void GlideHome()
    {
        target = home;
        isGoingHome = true;
    }

    public void Vanish()
    {
        Picture.Clear();
        Node.Destroy();
    }

    public void Update(float dt)
    {
        Node.Position2D = Vector2.Lerp(Node.Position2D, target, DragSpeed);
        if (isGoingHome && Vector2.Distance(Node.Position2D, home) < HomeDistance) Vanish();
    }
}
