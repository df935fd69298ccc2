namespace Quarn.Objects;

/// <summary>Gives a thing its tags.</summary>
public sealed class TagBehaviour : Component
{
    [Authored] public List<Tag> Tags = [];

    /// <summary>By default the container on the same node.</summary>
    [Authored] public ComponentContainer? Owner;

    /// <summary>The thing hangs only on hooks that ask for one of its tags.</summary>
    [Authored] public bool StrictHangable;

    public bool MatchesTagInSet(IReadOnlyList<Tag> tagSet)
    {
        for (var i = 0; i < tagSet.Count; i++)
            if (Tags.Contains(tagSet[i])) return true;
        return false;
    }

    /// <summary>The factor on gravity for a fall of this thing, and for a fall of another onto it.</summary>
    public float GetGravityMod()
    {
        var share = 1f;
        foreach (var tag in Tags)
            share *= tag == Tag.Gravityx05 ? 0.5f : tag == Tag.Gravityx02 ? 0.2f : tag == Tag.Gravityx001 ? 0.01f : 1f;
        return share;
    }

    protected override void Created() => (Owner ??= Node.Get<ComponentContainer>())?.TagBehaviour = this;
}
