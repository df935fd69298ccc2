namespace Quarn.Objects;

/// <summary>Marks the part of a seat or bed under which the hidden limbs of whoever uses it are sorted.</summary>
public sealed class OverrideSortBehaviour : Component, IChecksContent
{
    [Authored] public ComponentContainer? Owner;

    public void CheckContent(Action<string> complain)
    {
        if (Owner is null) complain($"{Node.Name}'s OverrideSortBehaviour is missing its owner!");
    }

    protected override void Created()
    {
        CheckContent(complaint => Log.Error(complaint));
        Owner?.OverrideSortBehaviour = this;
    }
}
