namespace Quarn.Objects;

/// <summary>Gives an item three poses, lying, held and hanging, which its containers and surfaces follow.</summary>
public sealed class ItemAnimator : ComponentContainer
{
    /// <summary>The number is the frame.</summary>
    public enum StateEnum { Default, Held, Hanging }

    /// <summary>The pose may change while something is in the item.</summary>
    [Authored] public bool ContentAllowed;

    [Authored] public bool ContentAllowedWhileHanging;

    /// <summary>The poses, where the animator on this node also shows other things.</summary>
    [Authored] public MeshAnimationAsset? Animation;

    [Reported] public StateEnum State { get; private set; }

    Item Item =>
        field ??= Node.GetInParents<Item>() ?? throw new ContentException($"{Node.Path} is no part of an item.", Node.Source);

    /// <summary>With fewer frames than poses, the last frame's pose holds.</summary>
    public void Animate(StateEnum state)
    {
        var animator = Node.Need<MeshAnimator>();
        if ((Animation ?? animator.Animation) is { } poses) animator.Hold(poses, (int)state);
        State = (StateEnum)animator.CurrentFrame;

        if (!ContentAllowedWhileHanging)
            foreach (var surface in Node.GetAllInChildren<WorldSurface>(includeInactive: true))
                surface.Node.Active = State != StateEnum.Hanging;

        var isAtRest = State == StateEnum.Default || (State == StateEnum.Hanging && ContentAllowedWhileHanging);
        Item.SetContainerEnabled(isAtRest);
        if (isAtRest) Item.TouchParser?.ActivateDefaultTouchArea();
        else Item.TouchParser?.ActivateAlternativeArea();
    }

    protected override void Created()
    {
        base.Created();
        Item.Animator = this;
    }
}
