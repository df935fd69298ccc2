namespace Quarn.Behaviours;

/// <summary>Keeps a part, such as a number, readable when the node above it is mirrored. Its scale must be 1.</summary>
public sealed class NegateMirroring : Component, IUpdate, IChecksContent
{
    [Authored] public Node MirrorTransform = null!;

    public void CheckContent(Action<string> complain)
    {
        if (MirrorTransform is null) complain("MirrorTransform cannot be null!");
    }

    public void Update(float dt)
    {
        var isMirrored = MirrorTransform.LocalScaleX < 0f;
        if (isMirrored != Node.LocalScaleX < 0f) Node.LocalScale = new(isMirrored ? -1f : 1f, 1f, 1f);
    }
}
