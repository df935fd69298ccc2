namespace Quarn.Behaviours;

/// <summary>A box, hook or surface, and what must lie or hang there to please a <see cref="CombinationLock"/>.</summary>
public sealed class WinCondition
{
    [Authored] public ComponentContainer Container = null!;

    /// <summary>Anything made from it will do.</summary>
    [Authored] public Template? CorrectTemplate;

    /// <summary>Shines while the right thing is there.</summary>
    [Authored] public StepLight? RightLight;

    /// <summary>In place of a template: one placed thing, whose twin won't do.</summary>
    [Authored] public ThingReference? CorrectItemID;

    internal bool Check()
    {
        // Asks the node, because a container lists its contents only after the first step.
        var isRight = Container.Node.GetAllInChildren<Item>().Exists(IsRight);
        RightLight?.Show(isRight);
        return isRight;
    }

    bool IsRight(Item item) => item.Node.Parent == Container.Node
        && (CorrectItemID is null ? item.GetTemplate() == CorrectTemplate : CorrectItemID.Is(item));
}
