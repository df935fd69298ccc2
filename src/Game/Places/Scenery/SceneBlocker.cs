namespace Quarn.Places;

/// <summary>A piece of scenery that stands in front: nothing can be put on or into what lies behind its area.</summary>
public sealed class SceneBlocker : VornComponent
{
    /// <summary>Which points of a thing's bottom edge must lie in the area for the thing to be hidden.</summary>
    public enum TestTypeEnum { Center, Corners }

    [Authored] public CollisionArea? BlockerArea;

    /// <summary>Used while the owner's toggle is on, such as what an open door still hides.</summary>
    [Authored] public CollisionArea? AlternativeArea;

    [Authored] public TestTypeEnum TestType;

    CollisionArea? activeArea;

    static List<SceneBlocker> SceneBlockers => Game.State<List<SceneBlocker>>();

    /// <summary>Whether a blocker nearer than the given depth hides the foot of the area.</summary>
    /// <param name="excludeHierarchy">Blockers on or below this node do not count: a thing never hides itself.</param>
    /// <param name="hidingAreas">When given, receives the area of every blocker that hides it.</param>
    public static bool DoesOverlapWithSceneBlockers(
        CollisionArea testArea, float depthTest, Node? excludeHierarchy = null, ICollection<CollisionArea>? hidingAreas = null)
    {
        var foot = testArea.WorldRect;
        var isHidden = false;
        foreach (var blocker in SceneBlockers)
        {
            if (blocker.Node.Z >= depthTest || !blocker.Covers(foot.Min, foot.Min with { X = foot.Max.X })) continue;
            if (excludeHierarchy is not null && blocker.Node.IsWithin(excludeHierarchy)) continue;

            isHidden = true;
            hidingAreas?.Add(blocker.activeArea!);
        }
        return isHidden;
    }

    /// <summary>Whether a blocker nearer than the given depth hides the point.</summary>
    public static bool Hides(Vector2 point, float depth) =>
        SceneBlockers.Exists(blocker => blocker.Node.Z < depth && blocker.Covers(point, point));

    public void Enable()
    {
        if (BlockerArea is null) return;

        SceneBlockers.Add(this);
        ActivateDefaultArea();
    }

    public void Disable() => SceneBlockers.Remove(this);

    public void ActivateDefaultArea() => activeArea = BlockerArea;

    public void ActivateAlternativeArea() => activeArea = AlternativeArea ?? activeArea;

    bool Covers(Vector2 left, Vector2 right) => activeArea.Exists() && TestType switch
    {
        TestTypeEnum.Center => activeArea.Contains((left + right) / 2f),
        _ => activeArea.Contains(left) || activeArea.Contains(right),
    };
}
