namespace Quarn.Presentation;

/// <summary>Hears what an animator does. A component beside the animator is found by itself.</summary>
public interface IMeshAnimatorDelegate
{
    void OnMeshAnimatorFrame(MeshAnimator animator) { }

    void OnMeshAnimatorPlay(MeshAnimator animator) { }

    void OnMeshAnimatorStop(MeshAnimator animator) { }
}
