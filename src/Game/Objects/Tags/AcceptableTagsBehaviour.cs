namespace Quarn.Objects;

/// <summary>Makes a surface or container take only things with one of these tags.</summary>
public sealed class AcceptableTagsBehaviour : Component
{
    [Authored] public List<Tag> AcceptableTags = [];

    /// <summary>By default the container on the same node.</summary>
    [Authored] public ComponentContainer? Owner;

    protected override void Created()
    {
        Owner ??= Node.Get<ComponentContainer>();
        if (Owner is null) Log.Error($"{Node.Name}'s AcceptableTagsBehaviour is missing it's owner!");
        else Owner.AcceptableTagsBehaviour = this;
    }
}
