namespace Quarn.Places;

/// <summary>The screen button that opens and closes the shelf. It wiggles now and then, until it is first used.</summary>
public sealed class SideWalkButton : Component, IUpdate
{
    const float BigScale = 1.2f;
    const float SquashedScale = 0.8f;
    const float GrowthRate = 5f;

    [Authored] public Drawing Closed = null!, Open = null!;
    [Authored] public RepeatedAnimation WiggleAnimation = new();

    PointerTarget target = null!;
    SvgMeshInterface face = null!;

    public void Update(float dt)
    {
        Node.LocalScale = Maths.Lerp(Node.LocalScale, new(target.IsPointedAt ? BigScale : 1f), dt * GrowthRate);
        face.SetMesh(SideWalkToggleController.ShowSidewalk ? Open : Closed);
        if (!SidewalkCategory.Instance.HasOpened) WiggleAnimation.Update(dt);
    }

    protected override void Created()
    {
        face = Node.Need<SvgMeshInterface>();
        target = Node.Need<PointerTarget>();
        target.Clicked += OnRelease;
    }

    void OnRelease()
    {
        if (LoadingManager.LockGuiInteractions || SideWalkToggleController.Instance is not { SignTouchLocked: false } shelf) return;

        SidewalkCategory.Instance.HasOpened = true;
        Node.LocalScale = new(SquashedScale);
        if (shelf.IsOpen) AudioManager.Play(ResourcePackageGeneral.Instance?.Sfx_GUIButtonBack);
        shelf.ToggleSideWalk();
    }
}
