namespace Quarn.Presentation;

/// <summary>
/// Is told what a <see cref="MeshAnimator"/> does. The animator finds such a component on its own node by itself.
/// </summary>
public interface IMeshAnimatorDelegate
{
    void OnMeshAnimatorFrame(MeshAnimator animator) { }

    void OnMeshAnimatorPlay(MeshAnimator animator) { }

    void OnMeshAnimatorStop(MeshAnimator animator) { }
}
