namespace Quarn.Objects;

/// <summary>Makes a surface or container take only things with one of these tags.</summary>
public sealed class AcceptableTagsBehaviour : Component
{
    [Authored] public List<Tag> AcceptableTags = [];

    protected override void Created()
    {
        if (Node.Get<ComponentContainer>() is { } owner) owner.AcceptableTagsBehaviour = this;
        else Log.Error($"{Node.Name}'s AcceptableTagsBehaviour is missing it's owner!");
    }
}
