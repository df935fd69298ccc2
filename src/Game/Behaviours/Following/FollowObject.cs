namespace Quarn.Behaviours;

/// <summary>Keeps its node at another's place, but at its own depth.</summary>
public sealed class FollowObject : Component, ILateUpdate
{
    [Authored] public Node? ObjectToFollow;

    public void SetObjectToFollow(Node? node) => ObjectToFollow = node;

    public void LateUpdate(float dt)
    {
        if (ObjectToFollow.Exists()) Node.Position2D = ObjectToFollow.Position2D;
    }
}
