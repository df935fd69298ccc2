namespace Quarn.Objects;

/// <summary>Makes the surface or container on its node refuse things with any of these tags.</summary>
public sealed class UnAcceptableTagsBehaviour : Component
{
    [Authored] public List<Tag> UnAcceptableTags = [];

    protected override void Created() => Node.Need<ComponentContainer>().UnAcceptableTagsBehaviour = this;
}
