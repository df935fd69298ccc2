/*
 * Turns a tap into opening or closing the shelf through SideWalkToggleController, and redraws its
 * face from that controller's state in each update.
 */
namespace Quarn.Places;

/// <summary>The screen button that opens and closes the shelf. It wiggles now and then, until it is first used.</summary>
public sealed class SideWalkButton : Component, IUpdate, IVornButtonListener
{
    [Authored] public SvgMeshInterface Face = null!;
    [Authored] public Drawing Closed = null!, Open = null!;
    [Authored] public RepeatedAnimation WiggleAnimation = new();

    public void Update(float dt)
    {
        Face.SetMesh(SideWalkToggleController.ShowSidewalk ? Open : Closed);
        if (!SidewalkCategory.Instance.HasOpened) WiggleAnimation.Update(dt);
    }

    public void ButtonTapped(VornButton button)
    {
        if (LoadingManager.LockGuiInteractions) return;
        // Without a shelf, or while its sign is locked, a tap changes nothing, not even HasOpened.
        if (SideWalkToggleController.Instance is not { SignTouchLocked: false } shelf) return;

        SidewalkCategory.Instance.HasOpened = true;
        button.SpringBack();
        // Read before the toggle, so the sound goes with closing only.
        if (shelf.IsOpen) AudioManager.Play(ResourcePackageGeneral.Instance?.Sfx_GUIButtonBack);
        shelf.ToggleSideWalk();
    }

    protected override void Created() => Node.Need<VornButton>().AddListener(this);
}
