namespace Quarn.Navigation;

/// <summary>Bends all skewable objects below its node, late in each step, when they and the map have moved.</summary>
public sealed class SkewableMapObjectManager : Component, ILateUpdate
{
    [Authored] public GlobeMapScroller Scroller = null!;

    readonly List<SkewableMapObject> objects = [];

    public void LateUpdate(float dt)
    {
        foreach (var skewable in objects) skewable.UpdateSkew(Scroller.DeltaMovement, dt);
    }

    internal void Add(SkewableMapObject skewable) => objects.Add(skewable);

    internal void Drop(SkewableMapObject skewable) => objects.Remove(skewable);
}
