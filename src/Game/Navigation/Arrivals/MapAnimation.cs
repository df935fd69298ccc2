namespace Quarn.Navigation;

/// <summary>Something that appears on the map. It does nothing until the <see cref="MapAnimationManager"/> runs it.</summary>
public abstract class MapAnimation : Component
{
    /// <summary>Seconds still to wait before it starts.</summary>
    [Authored] public float Delay;

    protected List<MapAnimation> SubAnimations { get; } = [];

    /// <summary>1 or more when the animation itself is done.</summary>
    public abstract float Progress { get; }

    public bool IsComplete => Progress >= 1f && SubAnimations.TrueForAll(static animation => animation.IsComplete);

    protected MapAnimationManager Manager => Node.Root.Need<MapAnimationManager>();

    /// <summary>Hides what is to appear.</summary>
    public virtual void PrepareAnimation() { }

    public abstract void UpdateAnimation(float dt);

    public virtual void Finish()
    {
        foreach (var animation in SubAnimations) animation.Finish();
    }
}
